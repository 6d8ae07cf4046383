namespace Game;

/// <summary>So many of one thing, as a recipe asks for it.</summary>
[System.Text.Json.Serialization.JsonConverter(typeof(DesignText.IngredientText))]
public struct QVDataTypeIngredientType(QVEntityTypeContainer entityType, int entityCount = 1)
{
    public QVEntityTypeContainer EntityType = entityType;
    public int EntityCount = entityCount;
    int _reserved1, _reserved2, _reserved3;

    public readonly bool HasValue() => EntityType.HasValue() && EntityCount > 0;
    public void Reset() => (EntityType, EntityCount) = (QVEntityTypeContainer.None, 1);

    public void _OnLoad(BinaryReader reader)
    {
        EntityType._OnLoad(reader);
        (EntityCount, _reserved1, _reserved2, _reserved3) = (reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
    }

    public readonly void _OnSave(BinaryWriter writer)
    {
        EntityType._OnSave(writer);
        writer.Write(EntityCount);
        writer.Write(_reserved1);
        writer.Write(_reserved2);
        writer.Write(_reserved3);
    }
}
