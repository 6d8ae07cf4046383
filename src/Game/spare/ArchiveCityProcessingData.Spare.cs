namespace Game;

public sealed partial class ArchiveCityProcessingData
{
    public float Util_GetFarmProcessingAndCookerBoosterRemainingSeconds() =>
        MathF.Max(_farmProcessingUnitBoosterRemainingWorldSeconds, _cookerBoosterRemainingWorldSeconds);

    public void Util_ApplyFarmProcessingUnitBooster(bool updateArchive) => _ApplyBoosters(farmProcessingUnits: true, cookers: false, updateArchive);

    public void Util_ApplyCookerBooster(bool updateArchive) => _ApplyBoosters(farmProcessingUnits: false, cookers: true, updateArchive);
}
