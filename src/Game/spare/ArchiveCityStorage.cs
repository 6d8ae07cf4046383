namespace Game;

/// <summary>A second storage beside the silo, in the same form.</summary>
public sealed class ArchiveCityStorage : ArchiveCityIngredientStorage;
