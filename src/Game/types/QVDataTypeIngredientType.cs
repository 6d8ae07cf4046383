namespace Game;

/// <summary>So many of one thing, as a recipe asks for it.</summary>
[System.Text.Json.Serialization.JsonConverter(typeof(DesignText.IngredientText))]
public partial struct QVDataTypeIngredientType(QVEntityTypeContainer entityType, int entityCount = 1)
{
    public QVEntityTypeContainer EntityType = entityType;
    public int EntityCount = entityCount;

    public readonly bool HasValue() => EntityType.HasValue() && EntityCount > 0;
}
