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

    protected void ReturnNow() => base.DestroySelf();

    public override void InitializeObjectPool() => Reset();
    public override void CleanupObjectPool() => Reset();

    protected virtual void Reset()
    {
        CancelReturn();
        (Position, Rotation, LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }
}
