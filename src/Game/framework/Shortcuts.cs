global using static Game.Shortcuts;

namespace Game;

/// <summary>
/// Short ways to what everybody needs: the whole game writes <c>Wallet.ChangeMoney(-5)</c>. The first scenes bring it all
/// for the rest of the run, so nobody asks whether it is there.
/// </summary>
public static class Shortcuts
{
    /// <summary>Every price, recipe, duration and limit.</summary>
    public static QVStaticData Design => QVStaticData.Instance!;

    public static ArchiveManager Saves => Managers.Instance!.Archive;
    public static ArchiveItems Wallet => Saves.Items;
    /// <summary>What is saved of the city that is played.</summary>
    public static ArchiveCityWrapper CityRecord => Saves.CurrentCityData()!;

    /// <summary>The running city and its managers.</summary>
    public static QVGameManager Hub => QVGameManager.Instance!;
    /// <summary>The store's clock.</summary>
    public static QVGameManagerDayAndNight Clock => Hub.DayAndNight;
    /// <summary>All that stands and lies in the city.</summary>
    public static QVGameManagerStock Stock => Hub.Stock;

    public static ObjectPoolManager Pool => Managers.Instance!.ObjectPool;
    public static AudioManager Audio => Managers.Instance!.Audio;
    public static HapticManager Haptic => Managers.Instance!.Haptic;
}
