/*
 * Holds three things in memory: a set of owned cities, the city being played and a count of passes
 * for each fishing tool. Changes refuse senseless input first, then alter the state and save if
 * asked. _OnSave and _OnLoad go through the three in the same order, which is the file format.
 */
namespace Game;

using City = DescriptorElement.QVCityType;

/// <summary>The cities that the player owns, the one that is played, and the passes for fishing tools.</summary>
public sealed partial class ArchiveGlobalItems : FileArchiveBase
{
    const int Signature = 0x00DE32F3;

    readonly HashSet<City> _retainedCity = [];
    readonly Dictionary<QVEntityTypeContainer, int> _retainedFishingTool = [];

    /// <summary>
    /// City1 is the value before anything is loaded and again after _OnClear; None is kept out by
    /// SetCurrentCity.
    /// </summary>
    public City CurrentCity { get; private set; } = City.City1;

    public void SetCurrentCity(City city, bool updateArchive)
    {
        if (city == City.None) return;
        CurrentCity = city;
        SaveIf(updateArchive);
    }

    /// <summary>
    /// Hands out the live set, not a copy: a later AddRetainedCity shows in it, and adding while
    /// someone loops over it breaks that loop.
    /// </summary>
    public IReadOnlySet<City> GetAllRetainedCityTypes() => _retainedCity;

    public bool AddRetainedCity(City city, bool updateArchive)
    {
        // Add answers false for a city already owned, so buying it twice changes nothing, saves
        // nothing and returns false.
        if (city == City.None || !_retainedCity.Add(city)) return false;
        SaveIf(updateArchive);
        return true;
    }

    public int FishingNet_GetPurchasedCount(QVEntityTypeContainer toolType) => _retainedFishingTool.GetValueOrDefault(toolType);

    public void FishingNet_AddPurchasedCount(QVEntityTypeContainer toolType, int count, bool updateArchive)
    {
        if (count <= 0) return;
        _retainedFishingTool[toolType] = FishingNet_GetPurchasedCount(toolType) + count;
        SaveIf(updateArchive);
    }

    public void FishingNet_ConsumePurchasedCount(QVEntityTypeContainer toolType, int count, bool updateArchive)
    {
        // A tool without an entry is left without one and nothing is saved.
        if (count <= 0 || !_retainedFishingTool.TryGetValue(toolType, out int owned)) return;
        // Stops at 0: with 2 owned and 5 consumed, 0 remain, and the caller is not told of the
        // missing 3. The entry itself stays.
        _retainedFishingTool[toolType] = Math.Max(owned - count, 0);
        SaveIf(updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _retainedCity.Clear();
        CurrentCity = City.City1;
        _retainedFishingTool.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        reader.ReadAll(_retainedCity);
        CurrentCity = (City)reader.ReadInt32();
        reader.ReadMap(_retainedFishingTool);
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteAll(_retainedCity);
        writer.Write((int)CurrentCity);
        writer.WriteMap(_retainedFishingTool);
        writer.WriteReserved(5);
    }
}
