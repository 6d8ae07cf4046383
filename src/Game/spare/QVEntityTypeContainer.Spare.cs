/*
 * Saves, loads, empties and compares the pair of category and entity type; loading reads the two
 * integers in the order in which saving writes them, category first.
 */
namespace Game;

public partial struct QVEntityTypeContainer
{
    public void Clear() => this = None;

    public void _OnLoad(BinaryReader reader) => (_category, _entityType) = (reader.ReadInt32(), reader.ReadInt32());

    public readonly void _OnSave(BinaryWriter writer)
    {
        writer.Write(_category);
        writer.Write(_entityType);
    }

    public static bool operator <=(QVEntityTypeContainer a, QVEntityTypeContainer b) => a.CompareTo(b) <= 0;
    public static bool operator >=(QVEntityTypeContainer a, QVEntityTypeContainer b) => a.CompareTo(b) >= 0;
}
