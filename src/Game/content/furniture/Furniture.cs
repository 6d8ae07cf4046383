/*
 * Maps a type of interactable to the pieces it is drawn with, by calling the builder method for
 * that type when it is first asked for. The result stays in a dictionary for the life of the
 * program, so later calls get the same array and meshes; callers must not change them.
 */
using System.Collections.Concurrent;
using static Game.QVInteractableType;

namespace Game;

/// <summary>What everything that is installed looks like.</summary>
static class Furniture
{
    /// <summary>
    /// Null is stored too, so a type without pieces is looked up just once. When threads ask for a
    /// new type together, GetOrAdd may run the builder more than once but keeps one result for all
    /// of them, so builders must have no side effects.
    /// </summary>
    static readonly ConcurrentDictionary<QVType, Piece[]?> known = [];

    /// <summary>None for what is not installed. Any thread may ask.</summary>
    public static Piece[]? PiecesOf(QVType type) => known.GetOrAdd(type, static type => type switch
    {
        QVType.Table_TableAnd2Chair_1 => Fittings.TableForTwo(),
        QVType.Table_TableAnd4Chair_1 => Fittings.RoundTable(),
        QVType.Table_TableAnd4Chair_2 => Fittings.LongTable(),
        QVType.BoxShelf_BoxShelf => Fittings.BoxShelf(),
        QVType.ServingStation_ServingStation => Fittings.ServingStation(),
        QVType.FarmSilo_Silo => Fittings.Silo(),
        QVType.Sprinkler_Sprinkler => Fittings.Sprinkler(),
        QVType.FarmProcessUnit_Mill => Mills.Mill(),
        QVType.FarmProcessUnit_CheeseMaker => Mills.CheeseMaker(),
        QVType.FarmProcessUnit_SausageMaker => Mills.SausageMaker(),
        QVType.FarmProcessUnit_CoffeeMaker => Mills.CoffeeRoaster(),
        QVType.Cooker_Pan => Cookers.Pan(),
        QVType.Cooker_Oven => Cookers.Oven(),
        QVType.Cooker_CookingPot => Cookers.CookingPot(),
        QVType.Cooker_Fryer => Cookers.Fryer(),
        QVType.Cooker_Juicer => Cookers.Juicer(),
        QVType.Cooker_CoffeeMachine => Cookers.CoffeeMachine(),
        QVType.Decorator_Pot_1 => PottedPlants.Fern(),
        QVType.Decorator_Pot_2 => PottedPlants.RubberPlant(),
        QVType.Decorator_Pot_3 => PottedPlants.Flowers(),
        QVType.Decorator_Pot_4 => PottedPlants.Cactus(),
        QVType.Decorator_Pot_5 => PottedPlants.Palm(),
        QVType.FarmField_Crop => Fields.CropBed(),
        QVType.FarmField_Fruits => Fields.FruitBed(),
        QVType.FarmField_CageChicken => Fields.ChickenCage(),
        QVType.FarmField_CageCow => Fields.CowCage(),
        QVType.FarmField_CagePig => Fields.PigCage(),
        _ => null,
    });
}
