/*
 * Counts customer cars per city and drops a city's report on reset, which saves only if there was
 * one to drop.
 */
namespace Game;

using City = DescriptorElement.QVCityType;

public sealed partial class ArchiveGlobalDailyReport
{
    public bool HasCityData(City cityType) => _dailyReportData.ContainsKey(cityType);

    public void AddCustomerCarCount(City cityType, bool updateArchive) => _Change(cityType, updateArchive, static day => day.CustomerCarCount++);

    public void TryToResetDailyReportFor(City cityType, bool updateArchive) => SaveIf(_dailyReportData.Remove(cityType) && updateArchive);
}
