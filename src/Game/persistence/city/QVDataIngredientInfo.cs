/*
 * Keeps a count for each ingredient type and carries it through a binary save, where _OnLoad must
 * read the map and then the reserve of 3 just as _OnSave writes them.
 */
namespace Game;

/// <summary>How much of each ingredient an installed object holds.</summary>
public sealed partial class QVDataIngredientInfo
{
    readonly Dictionary<QVInteractableType.QVType, int> _ingredients = [];

    internal static QVDataIngredientInfo _OnLoad(BinaryReader reader)
    {
        var info = new QVDataIngredientInfo();
        reader.ReadMap(info._ingredients);
        reader.ReadReserved(3);
        return info;
    }

    internal static void _OnSave(BinaryWriter writer, QVDataIngredientInfo info)
    {
        writer.WriteMap(info._ingredients);
        writer.WriteReserved(3);
    }
}
