namespace Game;

/// <summary>A single ingredient.</summary>
public sealed partial class ArchiveCityWrapper
{
    public bool Silo_ConsumeIngredient(QVDataTypeIngredientType ingredientType, bool updateArchive) => Silo_ConsumeIngredients([ingredientType], updateArchive);
}
