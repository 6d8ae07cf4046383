using Engine;

namespace Game;

/// <summary>Points at one thing on the screen at a time.</summary>
sealed class PointingHand
{
    QVPfUIHandClick? _hand;
    SceneObject? _target;

    /// <summary>None takes the hand away.</summary>
    public void PointAt(SceneObject? target)
    {
        if (_target == target && (target is null || _hand.IsAlive())) return;
        if (_hand.IsAlive()) _hand.DestroySelf();
        (_hand, _target) = (null, target);
        if (target is null) return;
        _hand = Pool.PopupObject<QVPfUIHandClick>(QVObjectPoolItemType.QVPfUIHandClick, target);
        _hand?.StartHandClick(target);
    }
}
