using Engine;

namespace Game;

/// <summary>
/// What the player has to do with the things around: aims at, stands at, holds. The things belong to the city and may
/// be gone: every reader asks whether they are alive.
/// </summary>
public sealed class QVPlayerInteractables
{
    QVPfEntityBase? _currentAimingTargetRef, _currentOccupyingEntityRef;
    QVPfContainerBoxBase? _currentHoldingBoxRef;

    public QVPfCharacterPlayer.QVPlayerCheckoutStatus PlayerCheckoutStatus;
    public Action<QVPfEntityBase?, QVPfEntityBase?>? OnAimTargetChanged;
    public Action<QVPfEntityBase>? OnAimTargetEnter, OnAimTargetExit;

    // Read as none as soon as the city has removed them.
    public QVPfEntityBase? CurrentAimingTarget => Alive(_currentAimingTargetRef);
    public QVPfEntityBase? CurrentOccupyingEntity => Alive(_currentOccupyingEntityRef);
    public QVPfContainerBoxBase? CurrentHoldingBox => Alive(_currentHoldingBoxRef);

    static T? Alive<T>(T? thing) where T : Component => thing.IsAlive() ? thing : null;

    /// <summary>Moves the outline along and tells who listens; nothing for the target that it already has.</summary>
    public void CurrentAimingTarget_Set(QVPfEntityBase? obj)
    {
        var old = CurrentAimingTarget;
        obj = Alive(obj);
        if (obj == old) return;
        old?.ShowOutline(false, false);
        _currentAimingTargetRef = obj;
        if (old is not null) OnAimTargetExit?.Invoke(old);
        if (obj is not null)
        {
            obj.ShowOutline(true, false);
            OnAimTargetEnter?.Invoke(obj);
        }
        OnAimTargetChanged?.Invoke(old, obj);
    }

    public void CurrentOccupyingEntity_Set(QVPfEntityBase? entity) => _currentOccupyingEntityRef = entity;
    public void CurrentHoldingBox_Set(QVPfContainerBoxBase? box) => _currentHoldingBoxRef = box;

    /// <summary>Listeners and the state of the checkout stay.</summary>
    public void Cleanup()
    {
        CurrentAimingTarget_Set(null);
        CurrentOccupyingEntity_Set(null);
        CurrentHoldingBox_Set(null);
    }
}
