using System.Numerics;

namespace Game;

/// <summary>The store as a business: its clock and hours, how many come and how fast, and what a new level brings.</summary>
public sealed class QVStaticDataStoreOption : QVStaticDataBase
{
    /// <summary>Seconds of the store's clock in a second of the world. Half-grown crops in saves rely on it.</summary>
    public float TimeSpeedForStore { get; set; } = 60;
    public int OpeningHour { get; set; } = 8;
    public int ClosingHour { get; set; } = 21;

    public float CustomerMoveSpeed { get; set; } = 3.5f;
    public int MaximumCustomerToVisitStore { get; set; } = 20;
    public int CustomerMaxCountToWaitMenuByStoreSectionUpgrade { get; set; } = 3;
    public int ExtraCustomerCountPerStoreSectionLevel { get; set; } = 2;
    public float CustomerSpawnInitialDelay { get; set; } = 1;
    public int ExtraCustomerCountPerSectionLevel { get; set; } = 2;

    // The time between two customers gets shorter with the business level and with opened counters.
    public float CustomerFasterSpawnPeriodPerBusinessLevel { get; set; } = 0.1f;
    public int CustomerFasterSpawnMaxBusinessLevel { get; set; } = 50;
    public float CustomerFasterSpawnPeriodPerOpenedCounter { get; set; } = 1;
    public int CustomerFasterSpawnMaxOpenedCounter { get; set; } = 4;
    public float CustomerMinimumSpawningPeriod { get; set; } = 3;
    public Vector2 CustomerSpawningPeriodRange { get; set; } = new(10, 10);

    public int MaximumCitizenInCity { get; set; } = 30;
    public float CitizenSpawnInitialDelay { get; set; } = 1;
    public Vector2 CitizenSpawningPeriodRange { get; set; } = new(10, 20);

    public float EatingDurationAtTableMin { get; set; } = 15;
    public float EatingDurationAtTableMax { get; set; } = 15;

    public int RewardEnergyBase { get; set; } = 1;
    public float RewardEnergyIncreaseStep { get; set; } = 0.2f;
    public float RewardMoneyBase { get; set; } = 10;
    public float RewardMoneyIncreaseStep { get; set; } = 5;

    float _Speed => TimeSpeedForStore > 0 ? TimeSpeedForStore : 1;

    public float ConvertWorldSecondsToGameSeconds(float worldSeconds) => worldSeconds * _Speed;
    public float ConvertWorldConsumptionRateToGameRate(float worldRate) => worldRate / _Speed;
    public float ConvertGameSecondsToRealSeconds(float gameSeconds) => gameSeconds / _Speed;

    public bool IsTimeInStoreOpeningTime(TimeSpan currentTime) =>
        OpeningHour < ClosingHour && currentTime >= TimeSpan.FromHours(OpeningHour) && currentTime < TimeSpan.FromHours(ClosingHour);
}
