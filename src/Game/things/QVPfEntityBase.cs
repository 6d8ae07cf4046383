using System.Numerics;
using Engine;

namespace Game;

/// <summary>A thing of the city that has a kind and an id, by which the saves know it.</summary>
public abstract partial class QVPfEntityBase : QVPfTweenObjectBase
{
    /// <summary>What it is from the start and after each return to the pool.</summary>
    public bool _setInteractableAtAwake, _setEnableGravityAtAwake;
    public bool _showOutlineAtAiming = true;
    public string _keyWhatToDo = "";

    /// <summary>The template sets it, and it stays.</summary>
    public QVEntityTypeContainer EntityType { get; set; }
    /// <summary>From 1 to 1000 for what stands in the city from the start.</summary>
    public ulong EntityID { get; set; }
    /// <summary>Aims and touches go through it.</summary>
    public bool IgnoreInteractableTarget { get; set; }
    public float ScaleInContainerBox { get; set; } = 1;

    protected override void _SetUp()
    {
        base._SetUp();
        _entityOccupier = Object.Get<QVPfEntityOccupier>();
    }

    public virtual bool CanPickUp(bool isByPlayer) => false;
    public virtual void OnPickUp(bool isByPlayer) { }
    public virtual void OnDrop(bool isByPlayer) { }
    public virtual void EnableGravity(bool enable) { }
    public virtual void AddForce(Vector3 force) { }
    /// <summary>Whether aims and taps meet it.</summary>
    public virtual void TryToSetInteractable(bool interactable) { }
    public Collider? GetInteractableCollider() => null;
    public virtual void OnEnterRaycastTarget() { }
    public virtual void OnExitRaycastTarget() { }
    public virtual string GetDescriptionWhatToDo() => "";
    public virtual void ShowOutline(bool show, bool forceIfShowing) { }
    public virtual bool IsOutlingShowing() => false;
    public QVTransformValue GetCurrentTransformValue() =>
        new() { OriginalPosition = Position, OriginalRotation = Rotation, OriginalScale = LocalScale };

    /// <summary>What a hand that holds this may aim at; none for everything.</summary>
    public virtual Dictionary<QVInteractableType.QVType, bool>? GetAvailableAimingTypesOnHolding() => null;
    public virtual ActionMenus? GetActionMenusForHolding(QVPfEntityBase? aimingTarget) => null;
    public virtual ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) => null;
}
