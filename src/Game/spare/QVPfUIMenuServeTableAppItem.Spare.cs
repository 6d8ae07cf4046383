/*
 * Points a hand at this item and answers where it is.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVPfUIMenuServeTableAppItem
{
    PointingHand _HandClick => field ??= new();

    public void _ShowArrowIndicator(bool show = true) => _HandClick.PointAt(show ? GetCenterPoint() : null);

    public Vector3 GetCenterPosition() => GetCenterPoint().Rectangle?.Centre ?? Vector3.Zero;
    /// <summary>
    /// An item without a fade counts as clickable; only cover below 1 denies it.
    /// </summary>
    public bool GetVisibleClickable() => _fade is not { Cover: < 1 };
}
