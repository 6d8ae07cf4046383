using System.Numerics;
using Engine;

namespace Game;

/// <summary>Whether a thing can stand where it is going to be put.</summary>
public sealed partial class QVPfCharacterPlayer
{
    // Metres: edges are looked at from a little above and a little inside.
    const float _edgeHeight = 0.05f, _edgeInside = 0.02f, _edgeReach = 0.1f;

    // Metres from him to what he puts up: his eye must not get into it.
    public const float RoomForPlayer = 0.75f;

    // Seconds: on the way to its place nobody wants to read why it does not fit yet.
    const float _patienceWithoutFit = 0.8f;

    // At a wall or in a row of machines nobody aims better than that.
    static readonly Vector3[] _stepsBeside =
    [
        default, new(QVPfInstallableArea.SnapStep, 0, 0), new(-QVPfInstallableArea.SnapStep, 0, 0),
        new(0, 0, QVPfInstallableArea.SnapStep), new(0, 0, -QVPfInstallableArea.SnapStep),
    ];

    readonly List<Hit> _hitsUnderEdge = [];
    // For which spot it was looked round last, where the thing went, and whether it fits there: that takes a while.
    (QVPfInstallableObjectBase? Thing, Vector3 Spot, QVDirectionType.QVRotation Turn, Vector3 Place) _looked;
    bool _fits;
    // What stands there, or needs room there.
    (string Key, QVPfInteractableObjectBase About)? _inTheWay;
    // Somebody could not get to his work any more.
    bool _isInPeoplesWay;
    (string Key, QVPfInteractableObjectBase About)? _whyItDoesNotFit;
    float _secondsWithoutFit;

    /// <summary>Lets it glide to the spot, or one step beside it if only that is free. The answer is whether it fits.</summary>
    bool _TryToPutAt(QVPfInstallableObjectBase thing, QVPfInstallableArea area, Vector3 spot)
    {
        if (_looked != (thing, spot, thing.RotationType, thing.GetTargetPosition()))
        {
            thing.SetTargetRotation(area.GetInstallableRotationWith(thing.RotationType), false);
            area.LookRound(Object.Position);
            var halfSize = thing.GetInstallAreaBounds().HalfSize + new Vector3(_edgeInside, 0, _edgeInside);
            _fits = false;
            for (int i = 0; i < _stepsBeside.Length && !_fits; i++) _fits = PutAt(_stepsBeside[i]);
            // He reads why it does not fit where he aims.
            if (!_fits) PutAt(default);
            _looked = (thing, spot, thing.RotationType, thing.GetTargetPosition());

            bool PutAt(Vector3 beside)
            {
                thing.SetTargetPosition(thing.GetTargetPositionByInstallAreaCenter(area.MoveInside(spot + beside, halfSize), thing.GetTargetRotation()), true);
                return _IsInstallingObjectInstallable(thing, area);
            }
        }
        return _fits && !_IsAroundPlayer(thing, thing.GetInstallAreaBounds());
    }

    /// <summary>The banner says what is wrong with this place, as long as it is.</summary>
    void _TellWhyItDoesNotFit(QVPfInstallableObjectBase thing, bool isFree)
    {
        (string Key, QVPfInteractableObjectBase About)? why = isFree ? null : _WhyItDoesNotFit(thing);
        if (why != _whyItDoesNotFit)
        {
            if (why is null) QVPfUIWhatToDo.Instance?.HideWhatToDo(_hintFade);
            // What he reads stays until another reason has lasted too.
            (_whyItDoesNotFit, _secondsWithoutFit) = (why, why is null ? 0 : MathF.Min(_secondsWithoutFit, _patienceWithoutFit / 2));
        }
        if (why is not var (key, about)) return;
        if (_secondsWithoutFit >= _patienceWithoutFit)
        {
            QVPfUIWhatToDo.Instance?.KeepWhatToDo();
            return;
        }
        _secondsWithoutFit += Time.Delta;
        if (_secondsWithoutFit < _patienceWithoutFit) return;
        var texts = QVLocaleHandler.Instance;
        string name = about is not QVPfContainerBoxBase box ? texts.NameOfEntityType(about.EntityType)
            : box.IsBoxEmpty() ? texts.GetLocalizedString("Box_Empty") : texts.NameOfEntityType(box.PeekItemTypeInBox());
        QVPfUIWhatToDo.Instance?.ShowWhatToDo(texts.GetLocalizedString(key, name));
    }

    (string Key, QVPfInteractableObjectBase About) _WhyItDoesNotFit(QVPfInstallableObjectBase thing) => thing.EntityType.InteractableType switch
    {
        _ when _playerInteractables.CurrentInstallableArea is not null && _fits => (QVLocaleHandler.WhatToDoStepBack, thing),
        _ when _isInPeoplesWay => (QVLocaleHandler.WhatToDoKeepClear, thing),
        _ when _playerInteractables.CurrentInstallableArea is not null => _inTheWay ?? (QVLocaleHandler.MessageNoSpaceFormat, thing),
        _ when _groundOutOfReach is not null => (QVLocaleHandler.WhatToDoStepCloser, thing),
        var type when QVInteractableType.BelongsOnFarm(type) => (QVLocaleHandler.WhatToDoPlaceOnFarm, thing),
        _ when QVGameManager.Instance?.City?.Store?.GetCurrentStoreSection().Holds(thing.GetTargetPosition()) == true => (QVLocaleHandler.WhatToDoKeepClear, thing),
        var type when QVInteractableType.IsTypeTable(type) => (QVLocaleHandler.WhatToDoPlaceTable, thing),
        _ => (QVLocaleHandler.WhatToDoPlaceInStore, thing),
    };

    /// <summary>Over a bed or a pen he looks, also from within.</summary>
    bool _IsAroundPlayer(QVPfInstallableObjectBase thing, Bounds ground)
    {
        if (thing is QVPfFarmFieldBase) return false;
        var (way, room) = (Vector3.Abs(ground.Centre - Object.Position), ground.HalfSize + new Vector3(RoomForPlayer));
        return way.X < room.X && way.Z < room.Z;
    }

    /// <summary>The middle of ground of that size, moved forward until he no longer stands on it.</summary>
    Vector3 _KeepOffPlayer(QVPfInstallableObjectBase thing, Vector3 middle, Vector3 halfSize) => _IsAroundPlayer(thing, Bounds.Around(middle, halfSize))
        ? QVPfUIAim.LeaveBox(Bounds.Around(Object.Position, halfSize + new Vector3(RoomForPlayer)), middle, Object.Forward) : middle;

    bool _IsInstallingObjectInstallable(QVPfInstallableObjectBase thing, QVPfInstallableArea area)
    {
        (_inTheWay, _isInPeoplesWay) = (null, false);
        if (thing.EntityType.InteractableType == 0 || !_IsInstallingObjectInAttachArea(thing)) return false;
        var bounds = thing.GetInstallAreaBounds();
        Physics.OverlapBox(bounds.Centre, bounds.HalfSize, Quaternion.Identity, _found);
        foreach (var found in _found)
        {
            if (found.Object.IsWithin(thing.Object)) continue;
            var other = UtilComponentFinder.FindComponent<QVPfInteractableObjectBase>(found.Object);
            if (UtilComponentFinder.FindComponent<QVPfUnInstallableArea>(found.Object) is null && (other is null || other == thing || other.CanPlaceObject(thing))) continue;
            _inTheWay = other is null ? _WhoKeepsClear(found.Object) : (QVLocaleHandler.WhatToDoInTheWay, other);
            return false;
        }
        if (!_IsFrontFree(thing, bounds.Centre)) return false;
        _isInPeoplesWay = !area.KeepsWaysOpen(thing.EntityType, bounds, QVPfInstallableArea.FrontOf(thing.EntityType, thing.GetTargetRotation()));
        return !_isInPeoplesWay;
    }

    /// <summary>Whoever uses it must be able to stand before it.</summary>
    bool _IsFrontFree(QVPfInstallableObjectBase thing, Vector3 middle)
    {
        var front = QVPfInstallableArea.FrontOf(thing.EntityType, thing.GetTargetRotation());
        if (front == default) return true;
        Physics.OverlapBox(middle + front.Centre, front.HalfSize, Quaternion.Identity, _found);
        foreach (var found in _found)
        {
            if (found.Object.IsWithin(thing.Object) || !QVPfInstallableArea.ClosesFront(found.Object)) continue;
            _inTheWay = (QVLocaleHandler.WhatToDoRoomInFront, thing);
            return false;
        }
        return true;
    }

    /// <summary>The room behind a door is nobody's: people pass there.</summary>
    (string, QVPfInteractableObjectBase)? _WhoKeepsClear(SceneObject room)
    {
        if (room.GetAbove<QVPfInteractableObjectBase>() is { } owner) return (QVLocaleHandler.WhatToDoRoomInFront, owner);
        _isInPeoplesWay = true;
        return null;
    }

    /// <summary>All edges of its footprint lie on ground that takes it.</summary>
    bool _IsInstallingObjectInAttachArea(QVPfInstallableObjectBase thing)
    {
        if (thing.GetRaycastEdgeForInstall() is not { Count: > 0 } edges) return false;
        var (way, centre) = (thing.GetOffsetFromTargetPosition(), thing.GetInstallAreaBounds().Centre);
        foreach (var edge in edges)
        {
            var from = edge.Position + way + new Vector3(0, _edgeHeight, 0);
            from += Maths.Normalised((centre - from) with { Y = 0 }) * _edgeInside;
            if (_FindInstallableAreaAt(thing, from) is not { } area || !area.IsAreaActivated() || !area.CanInteractableTypeBeInstalled(thing.EntityType.InteractableType)) return false;
        }
        return true;
    }

    QVPfInstallableArea? _FindInstallableAreaAt(QVPfInstallableObjectBase thing, Vector3 from)
    {
        Physics.RayAll(from, -Vector3.UnitY, _edgeReach, _hitsUnderEdge);
        QVPfInstallableArea? area = null;
        foreach (var hit in _hitsUnderEdge)
        {
            if (UtilComponentFinder.FindComponent<QVPfUnInstallableArea>(hit.Collider.Object) is { } closed && !thing.IsUninstallableAreaOf(closed))
            {
                _inTheWay = _WhoKeepsClear(closed.Object);
                return null;
            }
            area ??= UtilComponentFinder.FindComponent<QVPfInstallableArea>(hit.Collider.Object);
        }
        return area;
    }

    /// <summary>No plot beside it is bought, so nobody could get there.</summary>
    static bool _IsFarmZoneIsolated(QVInteractableType.QVType farmZoneType)
    {
        if (QVGameManager.Instance?.City is not { } city || !city.FarmZoneFence_TryGetIndex(farmZoneType, out var place)) return false;
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, 0), (1, 0), (0, -1), (0, 1)])
            if (!city.FarmZoneFence_TryGetFarmZone((place.X + x, place.Y + y), out var beside) || beside is null || CityRecord.GlobalItems.FarmZone_IsPurchased(beside.EntityType.InteractableType))
                return false;
        return true;
    }
}
