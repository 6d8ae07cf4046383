/*
 * Tells water from the other feed types by one comparison.
 */
namespace Game;

public static partial class QVFeedType
{
    public static bool IsTypeWater(QVType type) => type == QVType.Water;
}
