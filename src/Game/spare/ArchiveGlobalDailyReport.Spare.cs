namespace Game;

using City = DescriptorElement.QVCityType;

public sealed partial class ArchiveGlobalDailyReport
{
    public bool HasCityData(City cityType) => _dailyReportData.ContainsKey(cityType);

    public void AddCustomerCarCount(City cityType, bool updateArchive) => _Change(cityType, updateArchive, static day => day.CustomerCarCount++);

    public void TryToResetDailyReportFor(City cityType, bool updateArchive) => SaveIf(_dailyReportData.Remove(cityType) && updateArchive);

    /// <summary>The part of the expenses that stays: what the store itself cost.</summary>
    public float GetTotalInvested(City cityType) => _GetDailyReportData(cityType)?.Invested ?? 0;

    /// <summary>What the purse has gained since the morning, with tips and rewards; none for a day that an older version began.</summary>
    public float? GetMoneyGained(float money) => _moneyAtOpening == 0 ? null : money - _moneyAtOpening;
}
