using System.Numerics;

namespace Game;

public sealed partial class QVPfUIMenuServeTableAppItem
{
    public Vector3 GetCenterPosition() => GetCenterPoint().Rectangle?.Centre ?? Vector3.Zero;
    public bool GetVisibleClickable() => _fade is { Cover: 1 };
}
