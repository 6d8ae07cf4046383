using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;

namespace Game;

/// <summary>Whether a thing can stand where it is going to be put.</summary>
public sealed partial class QVPfCharacterPlayer
{
    // Metres: edges are looked at from a little above and a little inside.
    const float _edgeHeight = 0.05f, _edgeInside = 0.02f, _edgeReach = 0.1f;

    // Metres: who aims so near a free place means it.
    const float _aimSlack = 1, _gridSlack = 0.45f;
    // Metres: who aims so near the place where the arrow hangs follows it.
    const float _arrowSlack = 1.5f;
    // Metres from him to what he puts up: his eye must not get into it.
    public const float RoomForPlayer = 0.75f;

    static readonly Vector3[] _placesNearby = _PlacesEvery(QVPfInstallableArea.SnapStep), _placesBetween = _PlacesEvery(0.05f);

    /// <summary>The nearest first.</summary>
    static Vector3[] _PlacesEvery(float step)
    {
        int most = (int)MathF.Round(_aimSlack / step);
        List<Vector3> places = [];
        for (int squared = 0; squared <= most * most; squared++)
            for (int x = -most; x <= most; x++)
                for (int z = -most; z <= most; z++)
                    if (x * x + z * z == squared) places.Add(new Vector3(x, 0, z) * step);
        return [.. places];
    }

    // Seconds: on the way to its place nobody wants to read why it does not fit yet.
    const float _patienceWithoutFit = 0.8f;

    readonly List<Hit> _hitsUnderEdge = [];
    // For what room was looked for last, where it led, and whether there was any: where all is full the search is long.
    (QVPfInstallableObjectBase? Thing, Vector3 Spot, QVDirectionType.QVRotation Turn, Vector3? Shown, Vector3 Place, bool IsOutOfView) _lastSearch;
    bool _hasFoundRoom, _takesLastRoom;
    // As he has turned it; where it fits only otherwise, it turns by itself.
    QVDirectionType.QVRotation _chosenTurn;
    // What stands at the place that was looked at last, or needs room there; after a search in vain, the same at the place nearest to the spot.
    (string Key, QVPfInteractableObjectBase About)? _inTheWay;
    // Somebody could not get to his work any more.
    bool _isInPeoplesWay;
    (string Key, QVPfInteractableObjectBase About)? _whyItDoesNotFit;
    float _secondsWithoutFit;

    /// <summary>Lets it glide to the place that he is shown or the free one nearest to the spot; without one it stays there, and the answer is false.</summary>
    bool _TryToPutNear(QVPfInstallableObjectBase thing, QVPfInstallableArea area, Vector3 spot)
    {
        var shown = _PlaceShownNear(thing, area, spot);
        if (_lastSearch == (thing, spot, _chosenTurn, shown, thing.GetTargetPosition(), _IsOutOfView(thing))) return _hasFoundRoom;
        area.LookRound(Object.Position);
        thing.RotationType = _chosenTurn;
        while (!(_hasFoundRoom = Fits()))
        {
            thing.RotateRotateType();
            if (thing.RotationType != _chosenTurn) continue;
            // He sees it as he has turned it, and reads why it does not fit so.
            Fits();
            break;
        }
        _takesLastRoom = _hasFoundRoom && area.ParentZoneRef is QVPfZoneFarm plot && plot.LosesRoomForPen(thing);
        _lastSearch = (thing, spot, _chosenTurn, shown, thing.GetTargetPosition(), _IsOutOfView(thing));
        return _hasFoundRoom;

        bool Fits()
        {
            thing.SetTargetRotation(area.GetInstallableRotationWith(thing.RotationType), false);
            if (shown is not { } place) return _FindRoomNear(thing, area, spot);
            thing.SetTargetPosition(thing.GetTargetPositionByInstallAreaCenter(place, thing.GetTargetRotation()), true);
            return _IsInstallingObjectInstallable(thing, area) || _FindRoomNear(thing, area, spot);
        }
    }

    /// <summary>
    /// Beside it a machine could close a way. Who moves or turns the thing has a place of his own in mind, and on a farm nothing closes the way.
    /// </summary>
    Vector3? _PlaceShownNear(QVPfInstallableObjectBase thing, QVPfInstallableArea area, Vector3 spot)
    {
        if (_chosenTurn != QVDirectionType.QVRotation.Rotation0 || _playerInteractables.CurrentInstallingObject_IsOriginalPositionSnapped()
            || QVInteractableType.BelongsOnFarm(thing.EntityType.InteractableType)) return null;
        return Stock.InstallArea_RoomShownFor(thing.EntityType) is { } place && Vector3.Distance(place, spot) <= _arrowSlack
            && area.MoveInside(place, default) == place ? place : null;
    }

    // Hundreds of places in one frame: the runtime would stop in the middle of the first search to compile it anew.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    bool _FindRoomNear(QVPfInstallableObjectBase thing, QVPfInstallableArea area, Vector3 spot)
    {
        var ownSize = thing.GetInstallAreaBounds().HalfSize;
        var halfSize = ownSize + new Vector3(_edgeInside, 0, _edgeInside);
        var inside = area.MoveInside(_KeepOffPlayer(thing, spot, halfSize), halfSize);
        (string, QVPfInteractableObjectBase)? nearest = null;
        bool closesWay = false;
        var front = QVPfInstallableArea.FrontOf(thing.EntityType, thing.GetTargetRotation());
        if (PutAt(spot)) return true;
        foreach (var way in _placesNearby)
        {
            // Rather close to where he aims than on the grid.
            if (way.Length() > _gridSlack) break;
            if (TryAt(inside + way)) return true;
            var atRim = area.MoveInside(inside + way, halfSize);
            if (Vector3.Distance(atRim, inside) <= _aimSlack && TryAt(atRim)) return true;
        }
        // It may just fit between two things that do not stand on the grid.
        foreach (var way in _placesBetween)
            if (IsFree(inside + way) && PutAt(inside + way)) return true;
        var before = _KeepOffPlayer(thing, inside, halfSize);
        if (PutAt(before)) return true;
        // Nothing else is there: it would fit if he did not stand there himself.
        if (before != inside) nearest ??= (QVLocaleHandler.WhatToDoStepBack, thing);
        (_inTheWay, _isInPeoplesWay) = (nearest, closesWay);
        return false;

        bool IsFree(Vector3 middle) => QVPfInstallableArea.IsFree(middle, ownSize, front);
        // The first reason is all that is told.
        bool TryAt(Vector3 middle) => (nearest is null || IsFree(middle)) && PutAt(middle);

        bool PutAt(Vector3 middle)
        {
            thing.SetTargetPosition(thing.GetTargetPositionByInstallAreaCenter(middle, thing.GetTargetRotation()), true);
            bool isFree = _IsInstallingObjectInstallable(thing, area);
            nearest ??= _inTheWay;
            closesWay |= _isInPeoplesWay;
            return isFree;
        }
    }

    /// <summary>The banner says what is wrong with this place, as long as it is.</summary>
    void _TellWhyItDoesNotFit(QVPfInstallableObjectBase thing, bool isFree)
    {
        (string Key, QVPfInteractableObjectBase About)? why = !isFree ? _WhyItDoesNotFit(thing)
            : _takesLastRoom ? (QVLocaleHandler.WhatToDoLastRoom, thing) : null;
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
        // Where nothing is free he need not look any further.
        string? noLand = !isFree && _playerInteractables.CurrentInstallableArea is not null
            && QVInteractableType.BelongsOnFarm(thing.EntityType.InteractableType) ? Stock.WhyNoPlaceFor(thing.EntityType) : null;
        QVPfUIWhatToDo.Instance?.ShowWhatToDo(noLand ?? QVLocaleHandler.Instance.GetLocalizedString(key, QVLocaleHandler.Instance.NameOfEntityType(about.EntityType)));
    }

    (string Key, QVPfInteractableObjectBase About) _WhyItDoesNotFit(QVPfInstallableObjectBase thing) => thing.EntityType.InteractableType switch
    {
        _ when _isInPeoplesWay => (QVLocaleHandler.WhatToDoKeepClear, thing),
        _ when _playerInteractables.CurrentInstallableArea is not null => _inTheWay ?? (QVLocaleHandler.MessageNoSpaceFormat, thing),
        _ when _groundOutOfReach is not null => (QVLocaleHandler.WhatToDoStepCloser, thing),
        var type when QVInteractableType.BelongsOnFarm(type) => (QVLocaleHandler.WhatToDoPlaceOnFarm, thing),
        _ when QVGameManager.Instance?.City?.Store?.GetCurrentStoreSection().Holds(thing.GetTargetPosition()) == true => (QVLocaleHandler.WhatToDoKeepClear, thing),
        var type when QVInteractableType.IsTypeTable(type) => (QVLocaleHandler.WhatToDoPlaceTable, thing),
        _ => (QVLocaleHandler.WhatToDoPlaceInStore, thing),
    };

    /// <summary>Close before something large, the next free place may be beside, behind or around him, or behind a wall, where he would not see it.</summary>
    bool _IsOutOfView(QVPfInstallableObjectBase thing)
    {
        // Of the way there, as much leads forward when it lies 60 degrees aside.
        const float Edge = 0.5f;
        var way = (thing.GetTargetPosition() - Object.Position) with { Y = 0 };
        return Vector3.Dot(way, Object.Forward) < Edge * way.Length() || _IsAroundPlayer(thing, thing.GetInstallAreaBounds())
            || QVPfInstallableArea.IsHidden(thing.GetTargetPosition(), Object.Position);
    }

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
        if (thing.EntityType.InteractableType == 0 || _IsOutOfView(thing) || !_IsInstallingObjectInAttachArea(thing)) return false;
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
