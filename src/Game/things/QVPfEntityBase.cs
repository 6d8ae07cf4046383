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
    /// <summary>What aims and taps meet; the first collider on the object when it is left empty.</summary>
    public Collider? _colliderInteractable;

    QVOutlineBase? _outline;
    Body? _rigid;
    MeshRenderer[] _seen = [];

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
        _outline = Object.Get<QVOutlineBase>();
        _outline?.EnableOutline(false);
        _entityOccupier = Object.Get<QVPfEntityOccupier>();
        if (!EntityType.HasValue()) return;
        _colliderInteractable ??= Object.Get<Collider>();
        _rigid = _colliderInteractable?.Object.Get<Body>();
        var roots = Object.FindOwnRow("_rootVisualRenderer");
        _seen = [.. (roots.Length > 0 ? roots : [Object]).SelectMany(static root => root.GetAllBelow<MeshRenderer>(inactive: true))];
        TryToSetInteractable(_setInteractableAtAwake);
        EnableGravity(_setEnableGravityAtAwake);
    }

    protected override void OnFirstFrame()
    {
        if (_outline is not null && Design.ColorOption is { OutlineInteractableColorOverride: true } option)
            _outline.SetOutlineColor(option.OutlineInteractableColor);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _entityOccupier?.Cleanup();
        TryToSetInteractable(_setInteractableAtAwake);
        EnableGravity(_setEnableGravityAtAwake);
        ShowOutline(false, false);
        AfxGlobal.StopRigidbody(_rigid);
    }

    public virtual bool CanPickUp(bool isByPlayer) => false;
    public virtual void OnPickUp(bool isByPlayer) { }
    public virtual void OnDrop(bool isByPlayer) { }

    public virtual void EnableGravity(bool enable) => _rigid?.IsKinematic = !enable;

    public virtual void AddForce(Vector3 force) => _rigid?.Push(force);

    /// <summary>Whether aims and taps meet it.</summary>
    public virtual void TryToSetInteractable(bool interactable)
    {
        _VerifyAwake();
        _colliderInteractable?.Enabled = interactable;
    }

    public Collider? GetInteractableCollider()
    {
        _VerifyAwake();
        return _colliderInteractable;
    }

    /// <summary>Whether somebody sees the thing itself there, not what stands behind it; where it has no shape, its collider is all there is.</summary>
    public virtual bool IsSeenAlong(Vector3 from, Vector3 direction)
    {
        foreach (var part in _seen)
        {
            if (!part.Object.IsActive || part.Materials.Count > 0 && part.Materials[0].Kind == MaterialKind.Ghost) continue;
            var start = part.Object.ToLocal(from);
            if (part.Mesh?.IsMetBy(start, part.Object.ToLocal(from + direction) - start) == true) return true;
        }
        return _seen.Length == 0;
    }

    public virtual void OnEnterRaycastTarget() { }
    public virtual void OnExitRaycastTarget() { }
    public virtual string GetDescriptionWhatToDo() => _keyWhatToDo == "" ? "" : QVLocaleHandler.Instance.GetLocalizedString(_keyWhatToDo);

    public virtual void ShowOutline(bool show, bool forceIfShowing)
    {
        if (!show) _outline?.EnableOutline(false);
        else if (forceIfShowing || _showOutlineAtAiming) _outline?.EnableOutline(true);
    }

    public virtual bool IsOutlingShowing() => _outline?.IsEnabled() ?? false;

    public QVTransformValue GetCurrentTransformValue() =>
        new() { OriginalPosition = Position, OriginalRotation = Rotation, OriginalScale = LocalScale };

    public virtual ActionMenus? GetActionMenusForHolding(QVPfEntityBase? aimingTarget) => null;
    public virtual ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) => null;

    /// <summary>Where the arrow of a goal hangs, and whether it points up or down.</summary>
    public virtual SceneObject GetIndicatorPoint() => Object;
    public virtual QVDirectionType.QVDirection GetIndicatorDirection() => QVDirectionType.QVDirection.Down;
}
