/*
 * Resets an ingredient entry to no type with a count of 1, and stores it as type, count and
 * reserved space.
 */
namespace Game;

public partial struct QVDataTypeIngredientType
{
    /// <summary>
    /// Used by both loading and saving, so the two cannot differ.
    /// </summary>
    const int Reserved = 3;

    public void Reset() => (EntityType, EntityCount) = (QVEntityTypeContainer.None, 1);

    public void _OnLoad(BinaryReader reader)
    {
        EntityType._OnLoad(reader);
        EntityCount = reader.ReadInt32();
        reader.ReadReserved(Reserved);
    }

    public readonly void _OnSave(BinaryWriter writer)
    {
        EntityType._OnSave(writer);
        writer.Write(EntityCount);
        writer.WriteReserved(Reserved);
    }
}
