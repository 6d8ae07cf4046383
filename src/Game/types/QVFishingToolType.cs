/*
 * Sorts fishing tools into rods and nets by number block, so that tests can accept a whole family.
 */
namespace Game;

public static class QVFishingToolType
{
    public enum QVType
    {
        None = 0, FishingRod_Begin = 1000, FishingRod_Normal = 1001, FishingRod_End = 1999, FishingNet_Begin = 2000, FishingNet_Normal = 2001,
        FishingNet_End = 2999,
    }

    public enum QVKind { None = 0, FishingRod = 101, FishingNet = 201 }

    /// <summary>
    /// The lower mark belongs to its block and the upper one does not: 1000 and 1001 are rods, 1999
    /// gives None.
    /// </summary>
    public static QVKind KindOf(QVType type) => type switch
    {
        >= QVType.FishingRod_Begin and < QVType.FishingRod_End => QVKind.FishingRod,
        >= QVType.FishingNet_Begin and < QVType.FishingNet_End => QVKind.FishingNet,
        _ => QVKind.None,
    };

    public static bool IsTypeFishingRod(QVType type) => KindOf(type) == QVKind.FishingRod;
    public static bool IsTypeFishingNet(QVType type) => KindOf(type) == QVKind.FishingNet;
}
