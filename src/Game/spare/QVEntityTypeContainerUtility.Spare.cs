/*
 * Gets the localisation key of a pair's name from QVLocaleHandler.
 */
namespace Game;

public static partial class QVEntityTypeContainerUtility
{
    public static string GetLocalizeKeyOfEntityName(QVEntityTypeContainer pair) => QVLocaleHandler.KeyOfEntityType(pair);
}
