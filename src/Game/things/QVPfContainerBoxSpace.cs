/*
 * Keeps the units of a box as a stack in _currentItemTypes, with one scene entity,
 * _lastVisualItem, to show the top. Pushing, restoring, popping and cleanup all change the list
 * first and then call _UpdateVisualLastItem, which compares the shown entity with the new top.
 * Code that changes the list without that call leaves the wrong thing in view. Scene parts are
 * looked up once, on creation or at first use.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The units in a box, of which the top one is shown.</summary>
public sealed partial class QVPfContainerBoxSpace : BehaviourProperty
{
    public bool _canContainDifferentItemTypes;
    /// <summary>
    /// Limits pushing; Restore does not look at it.
    /// </summary>
    public int _maxCount = 12;
    public Vector3 _localOffset;

    // The last one lies on top and is taken first.
    readonly List<QVEntityIdentifier> _currentItemTypes = [];
    SceneObject? _parentEntity;
    QVPointOfEntityType? _entityTypePoints;
    QVPfEntityBase? _lastVisualItem;
    bool _awakeVerified;

    protected override void OnCreate() => _VerifyAwake();

    void _VerifyAwake()
    {
        if (_awakeVerified) return;
        // Whichever comes first, OnCreate or a question about a place, does the lookup; later
        // calls return at once.
        _awakeVerified = true;
        _parentEntity = Object.FindOwn("_parentEntity");
        _entityTypePoints = Object.FindOwn("_entityTypePoints")?.Get<QVPointOfEntityType>();
        _parentEntity?.LocalPosition = _localOffset;
    }

    SceneObject _Parent
    {
        get
        {
            _VerifyAwake();
            return _parentEntity ?? Object;
        }
    }

    SceneObject? _PointOf(QVEntityTypeContainer type)
    {
        _VerifyAwake();
        return _entityTypePoints?.PointOf(type);
    }

    QVEntityIdentifier _Top => _currentItemTypes is [.., var top] ? top : QVEntityIdentifier.None;

    public bool IsFull() => _currentItemTypes.Count >= _maxCount;
    public bool IsEmpty() => _currentItemTypes.Count == 0;
    public bool CanContainDifferentType() => _canContainDifferentItemTypes;
    public int GetCurrentOccupyCount() => _currentItemTypes.Count;
    public QVEntityTypeContainer PeekInventoryItemType() => _Top.IsEntityValid() ? _Top.EntityType : QVEntityTypeContainer.None;

    /// <summary>Only one kind of thing lies in a box; all fish are one.</summary>
    public bool CanPushItem(QVEntityIdentifier entityToPush) => entityToPush.IsEntityValid() && !IsFull()
        && (_canContainDifferentItemTypes || !_Top.IsEntityValid() || QVEntityTypeContainer.CanStoreTogetherInContainerBox(_Top.EntityType, entityToPush.EntityType));

    public bool TryToPushInventoryItem(QVEntityIdentifier entity, float delay, float duration, bool useSpawnPoint, Vector3 spawnPoint,
        Quaternion spawnRotation)
    {
        if (!CanPushItem(entity)) return false;
        _currentItemTypes.Add(entity);
        _UpdateVisualLastItem();
        // The unit is already in the list, so the result is true even when no copy can be made.
        // The copy is only for the flight and is destroyed on landing, while the shown top unit
        // stays.
        if (duration <= 0 || _CreateEntity(entity.EntityType, null) is not { } copy) return true;
        if (useSpawnPoint) copy.Object.SetPose(spawnPoint, spawnRotation);
        copy.DO_LocalMove(_Parent, delay, duration, true, LocalPositionOf(entity.EntityType), true, LocalRotationOf(entity.EntityType), true, LocalScaleOf(entity.EntityType),
            yParabola: Managers.Instance!.AnimCurves.GetAnimationCurveFor(AnimationCurveManager.QVAnimationCurveType.PlacePatternCommon), destroyOnComplete: true);
        return true;
    }

    public void Restore(QVArchiveTypeContainerBox saved)
    {
        // Adds the units in saved order, so the last saved one ends on top. Neither room nor kind
        // is checked and the list is not cleared first: called on a box that holds 3 units, a
        // record of 5 would make 8.
        for (int i = 0; i < saved.GetStockCount(); i++)
            if (saved.StockOf(i) is var unit && unit.IsEntityValid()) _currentItemTypes.Add(unit);
        _UpdateVisualLastItem();
    }

    public List<QVEntityIdentifier>? TryToPopupEntityItem(int countToPopup)
    {
        // All or nothing. From A, B, C, D, E a count of 2 copies D, E, turns them round to E, D
        // and leaves A, B, C; a count of 6 gives null and changes nothing.
        if (!_Top.IsEntityValid() || countToPopup <= 0 || countToPopup > _currentItemTypes.Count) return null;
        var taken = _currentItemTypes.GetRange(_currentItemTypes.Count - countToPopup, countToPopup);
        taken.Reverse();
        _currentItemTypes.RemoveRange(_currentItemTypes.Count - countToPopup, countToPopup);
        _UpdateVisualLastItem();
        return taken;
    }

    public void Cleanup()
    {
        // With the list empty the top has no type, so the update below removes the shown entity.
        _currentItemTypes.Clear();
        _UpdateVisualLastItem();
    }

    /// <summary>Furniture is larger than its box and never shows.</summary>
    void _UpdateVisualLastItem()
    {
        var type = PeekInventoryItemType();
        if (QVInteractableType.CanInstallInteractableTypeAtPlace(type)) type = QVEntityTypeContainer.None;
        // Going from 12 to 11 units of one kind keeps the entity; it is exchanged only when the
        // type on top differs.
        if (_lastVisualItem.IsAlive() && _lastVisualItem.EntityType == type) return;
        if (_lastVisualItem.IsAlive())
        {
            // A box in the player's hand is shown in front again after each change, so the
            // departing entity is set back before it goes.
            _lastVisualItem.Object.ShowInFront(false);
            _lastVisualItem.DestroySelf();
        }
        _lastVisualItem = type.HasValue() ? _CreateEntity(type, _Parent) : null;
        if (_lastVisualItem is null) return;
        (_lastVisualItem.LocalPosition, _lastVisualItem.LocalRotation, _lastVisualItem.LocalScale) = (LocalPositionOf(type), LocalRotationOf(type), LocalScaleOf(type));
    }

    static QVPfEntityBase? _CreateEntity(QVEntityTypeContainer type, SceneObject? parent)
    {
        if (Pool.PopupEntity<QVPfEntityBase>(type, parent) is not { } entity) return null;
        (entity.LocalPosition, entity.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        // The entity is only a picture of a unit in the list, so it must not be usable by itself.
        entity.TryToSetInteractable(false);
        entity.SetLocalScale(new(entity.ScaleInContainerBox));
        (entity as QVPfFarmSourceBase)?.BeginToGrow();
        return entity;
    }

    /// <summary>
    /// A type without a point of its own lies at the parent's origin, unturned and at scale one.
    /// </summary>
    public Vector3 LocalPositionOf(QVEntityTypeContainer entityType) => _PointOf(entityType)?.LocalPosition ?? Vector3.Zero;
    public Quaternion LocalRotationOf(QVEntityTypeContainer entityType) => _PointOf(entityType)?.LocalRotation ?? Quaternion.Identity;
    public Vector3 LocalScaleOf(QVEntityTypeContainer entityType) => _PointOf(entityType)?.LocalScale ?? Vector3.One;

    // Where the top unit lies; the floor of an empty box.
    public Vector3 PeekPosition() => _Top.IsEntityValid() ? _Parent.ToWorld(LocalPositionOf(_Top.EntityType)) : _Parent.Position;
    /// <summary>
    /// The parent's turn stands on the left, which carries the local turn into the world;
    /// quaternion factors cannot be swapped.
    /// </summary>
    public Quaternion PeekRotation() => _Top.IsEntityValid() ? _Parent.Rotation * LocalRotationOf(_Top.EntityType) : _Parent.Rotation;
}
