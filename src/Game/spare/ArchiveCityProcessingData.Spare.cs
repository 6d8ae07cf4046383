/*
 * Reads the seconds left on the two boosters and starts either one through _ApplyBoosters. A
 * booster counts as active only above LeastSeconds, so a remainder at or below it reads as
 * inactive although the seconds are still returned.
 */
namespace Game;

public sealed partial class ArchiveCityProcessingData
{
    public float Util_GetFarmProcessingUnitBoosterRemainingSeconds() => _farmProcessingUnitBoosterRemainingWorldSeconds;
    public float Util_GetCookerBoosterRemainingSeconds() => _cookerBoosterRemainingWorldSeconds;
    public bool Util_IsFarmProcessingUnitBoosterActive() => _farmProcessingUnitBoosterRemainingWorldSeconds > QVArchiveTypeProcessingData.LeastSeconds;
    public bool Util_IsCookerBoosterActive() => _cookerBoosterRemainingWorldSeconds > QVArchiveTypeProcessingData.LeastSeconds;

    /// <summary>
    /// The longer of the two, not their sum: 30 and 50 give 50.
    /// </summary>
    public float Util_GetFarmProcessingAndCookerBoosterRemainingSeconds() =>
        MathF.Max(_farmProcessingUnitBoosterRemainingWorldSeconds, _cookerBoosterRemainingWorldSeconds);

    public void Util_ApplyFarmProcessingUnitBooster(bool updateArchive) => _ApplyBoosters(farmProcessingUnits: true, cookers: false, updateArchive);

    public void Util_ApplyCookerBooster(bool updateArchive) => _ApplyBoosters(farmProcessingUnits: false, cookers: true, updateArchive);
}
