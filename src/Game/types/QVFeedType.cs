/*
 * Names water and the three animal feeds, and tells which of them a feed bin holds.
 */
namespace Game;

/// <summary>What plants drink and animals eat.</summary>
public static partial class QVFeedType
{
    public enum QVType { None = 0, Water = 101, FeedChicken = 1101, FeedPig = 1201, FeedCow = 1301 }

    /// <summary>
    /// Water is left out, so this tells food for animals from drink: 101 gives false, 1101 gives
    /// true.
    /// </summary>
    public static bool IsTypeFeed(QVType type) => type is QVType.FeedChicken or QVType.FeedPig or QVType.FeedCow;

    /// <summary>What a trough or water bin holds.</summary>
    public static QVType FeedTypeForFeedBin(QVInteractableType.QVType feedBinType) => feedBinType switch
    {
        QVInteractableType.QVType.FarmFeedBin_Water => QVType.Water,
        QVInteractableType.QVType.FarmFeedBin_Feed_Chicken => QVType.FeedChicken,
        QVInteractableType.QVType.FarmFeedBin_Feed_Cow => QVType.FeedCow,
        QVInteractableType.QVType.FarmFeedBin_Feed_Pig => QVType.FeedPig,
        _ => QVType.None,
    };
}
