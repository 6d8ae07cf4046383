using System.Numerics;
using Engine;

namespace Game;

/// <summary>Something that shows for a moment and then gives itself back to the pool.</summary>
public abstract class PassingEffect : QVObjectPoolItemBase
{
    Routine? _pendingReturn;

    protected bool IsReturning => _pendingReturn is { IsRunning: true };

    protected void ReturnAfter(float seconds)
    {
        if (!IsReturning) _pendingReturn = StartRoutine(_ReturnLater(seconds));
    }

    IEnumerator<Wait> _ReturnLater(float seconds)
    {
        yield return Wait.Seconds(seconds);
        _pendingReturn = null;
        ReturnNow();
    }

    protected void CancelReturn()
    {
        _pendingReturn?.Stop();
        _pendingReturn = null;
    }

    /// <summary>Where a point of the world shows; what lies behind the player comes up from the lower edge.</summary>
    protected static Vector3 OnScreen(Vector3 place)
    {
        var point = MyHelper.WorldToScreenPoint(place);
        return point.Z < 0 ? new(Screen.Width / 2, 0, 0) : point with { Z = 0 };
    }

    protected void ReturnNow() => base.DestroySelf();

    public override void InitializeObjectPool() => Reset();
    public override void CleanupObjectPool() => Reset();

    protected virtual void Reset()
    {
        CancelReturn();
        (Position, Rotation, LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }
}
