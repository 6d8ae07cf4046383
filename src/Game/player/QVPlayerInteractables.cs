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
    QVPfInstallableObjectBase? _currentInstallingObjectRef;
    QVPfInstallableArea? _currentInstallableAreaRef;
    (QVTransformValue Pose, QVDirectionType.QVRotation Turn)? _currentInstallingObjectTransform;

    public QVPfCharacterPlayer.QVPlayerCheckoutStatus PlayerCheckoutStatus;
    public Action<QVPfEntityBase?, QVPfEntityBase?>? OnAimTargetChanged;
    public Action<QVPfEntityBase>? OnAimTargetEnter, OnAimTargetExit;

    // Read as none as soon as the city has removed them or taken them back to the pool.
    public QVPfEntityBase? CurrentAimingTarget => Alive(_currentAimingTargetRef);
    public QVPfEntityBase? CurrentOccupyingEntity => Alive(_currentOccupyingEntityRef);
    public QVPfContainerBoxBase? CurrentHoldingBox => Alive(_currentHoldingBoxRef);
    /// <summary>What is being put up or carried to another place.</summary>
    public QVPfInstallableObjectBase? CurrentInstallingObject => Alive(_currentInstallingObjectRef);
    public QVPfInstallableArea? CurrentInstallableArea => Alive(_currentInstallableAreaRef);
    public QVPriceCondition CurrentInstallingObjectPriceCondition { get; } = new(QVPurchaseMethodType.QVType.None);

    static T? Alive<T>(T? thing) where T : Component => thing.IsAlive() && !(thing is QVObjectPoolItemBase item && item.IsObjectPooled()) ? thing : null;

    /// <summary>
    /// Moves the outline along and tells who listens; nothing for the target that it already has. One that has vanished is
    /// left like any other.
    /// </summary>
    public void CurrentAimingTarget_Set(QVPfEntityBase? obj)
    {
        var old = _currentAimingTargetRef;
        obj = Alive(obj);
        if (obj == old) return;
        if (old.IsAlive()) old.ShowOutline(false, false);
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
    public void CurrentInstallableArea_Set(QVPfInstallableArea? area) => _currentInstallableAreaRef = area;

    /// <summary>The price is paid when it is placed; without one it costs nothing.</summary>
    public void CurrentInstallingObject_Set(QVPfInstallableObjectBase? installable, QVPriceCondition? price)
    {
        _currentInstallingObjectRef = installable;
        CurrentInstallingObjectPriceCondition.CopyFrom(price);
        if (installable is null) _currentInstallingObjectTransform = null;
    }

    /// <summary>Remembers where it stood. That also tells a thing that is moved from a new one.</summary>
    public void CurrentInstallingObject_TryToSnapOriginalPosition() =>
        _currentInstallingObjectTransform = CurrentInstallingObject is { } thing ? (thing.GetCurrentTransformValue(), thing.RotationType) : null;
    public bool CurrentInstallingObject_IsOriginalPositionSnapped() => _currentInstallingObjectTransform is not null;

    public void CurrentInstallingObject_TryToRestore(Action? onComplete)
    {
        if (CurrentInstallingObject is not { } thing || _currentInstallingObjectTransform is not var (pose, turn)) return;
        thing.SetTargetPosition(pose.OriginalPosition, true, onComplete);
        thing.SetTargetRotation(pose.OriginalRotation, true);
        thing.RotationType = turn;
    }

    /// <summary>Listeners and the state of the checkout stay.</summary>
    public void Cleanup()
    {
        CurrentAimingTarget_Set(null);
        CurrentOccupyingEntity_Set(null);
        CurrentHoldingBox_Set(null);
        CurrentInstallingObject_Set(null, null);
        CurrentInstallableArea_Set(null);
    }
}
