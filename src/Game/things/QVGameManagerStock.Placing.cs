using System.Numerics;
using Engine;

namespace Game;

/// <summary>The ground that takes furniture, and the sprinklers that must know where the fields are.</summary>
public sealed partial class QVGameManagerStock
{
    readonly HashSet<QVPfInstallableArea> _installAreas = [];
    readonly Dictionary<ulong, QVPfFarmSprinklerBase> _sprinklerCache = [];
    QVInteractableType.QVType _installAreaShowingType;
    SceneObject? _roomToPlace;
    QVEntityTypeContainer _typeToPlace;
    readonly List<Vector3> _wayToRoom = [];

    public void InstallableArea_TryToAdd(List<QVPfInstallableArea>? areas)
    {
        foreach (var area in areas ?? [])
            if (area.IsAlive() && area.Object.IsSwitchedOn) _installAreas.Add(area);
    }

    public void InstallableArea_RemoveAll() => _installAreas.Clear();

    /// <summary>Shows where such a thing may stand, and which room the others need.</summary>
    public void InstallArea_ShowFor(QVInteractableType.QVType type)
    {
        if (type == _installAreaShowingType || _installAreas.Count == 0) return;
        _installAreaShowingType = type;
        foreach (var area in _installAreas)
            if (area.IsAlive()) area.ShowGuide(area.CanInteractableTypeBeInstalled(type));
        foreach (var thing in _interactables.Values) thing.ShowRoomToKeep(!thing.IsRelocating);
    }

    public void InstallArea_Hide()
    {
        if (_installAreaShowingType == QVInteractableType.QVType.None) return;
        _installAreaShowingType = QVInteractableType.QVType.None;
        foreach (var area in _installAreas)
            if (area.IsAlive()) area.ShowGuide(false);
        foreach (var thing in _interactables.Values) thing.ShowRoomToKeep(false);
    }

    static bool _IsGroundFor(QVPfInstallableArea area, QVEntityTypeContainer type) =>
        area.IsAlive() && area.IsAreaActivated() && area.CanInteractableTypeBeInstalled(type.InteractableType);

    /// <summary>Whether such a thing still fits somewhere on the ground that the player has.</summary>
    public bool InstallArea_HasRoomFor(QVEntityTypeContainer type)
    {
        foreach (var area in _installAreas)
            if (_IsGroundFor(area, type) && area.HasRoomFor(type)) return true;
        return false;
    }

    /// <summary>The room for such a thing that is soonest reached on all ground that the player has, to lead him there.</summary>
    public SceneObject? InstallArea_FindRoomFor(QVEntityTypeContainer type, Vector3 from)
    {
        (Vector3 Middle, Quaternion Turn)? nearest = null;
        float shortest = float.MaxValue;
        // The arrow does not move on with every step.
        var shown = InstallArea_RoomShownFor(type);
        foreach (var area in _installAreas)
        {
            if (!_IsGroundFor(area, type) || area.FindRoomFor(type, from, shown ?? from, player: from) is not { } room
                || Vector3.Distance(room.Middle, from) >= shortest) continue;
            var corner = from;
            float walked = 0;
            if (Navigation.FindPath(from, room.Middle, _wayToRoom) && _wayToRoom.Count > 2)
            {
                for (int i = 1; i < _wayToRoom.Count - 1; i++) walked += Vector3.Distance(_wayToRoom[i - 1], _wayToRoom[i]);
                // Round a wall he does not have to go all the way back to where it was nearest.
                corner = _wayToRoom[^2];
                room = area.FindRoomFor(type, corner, shown ?? corner, player: from) ?? room;
            }
            if (walked + Vector3.Distance(room.Middle, corner) is var length && length < shortest) (nearest, shortest) = (room, length);
        }
        _typeToPlace = nearest is null ? default : type;
        if (nearest is not { } found) return null;
        if (!_roomToPlace.IsAlive()) _roomToPlace = new("Room", RootInteractableObject);
        _roomToPlace.SetPose(found.Middle, found.Turn);
        return _roomToPlace;
    }

    /// <summary>Where he was led with such a thing last.</summary>
    public Vector3? InstallArea_RoomShownFor(QVEntityTypeContainer type) => type == _typeToPlace && _roomToPlace.IsAlive() ? _roomToPlace.Position : null;

    public QVPfInstallableArea? InstallAreaGetNearestFrom(Vector3 pos)
    {
        var nearest = new Nearest<QVPfInstallableArea>(pos);
        foreach (var area in _installAreas)
            if (area.IsAlive()) nearest.Offer(area, area.Object.Position);
        return nearest.Best;
    }

    public void Sprinkler_NotifyFarmFieldRelocatingStart(QVPfFarmFieldBase? farmField)
    {
        if (!farmField.IsAlive()) return;
        foreach (var sprinkler in _sprinklerCache.Values)
            if (sprinkler.IsAlive()) sprinkler.OnFarmFieldRelocatingStart(farmField);
    }

    public void Sprinkler_NotifyFarmFieldRelocatingComplete(QVPfFarmFieldBase? farmField)
    {
        if (!farmField.IsAlive()) return;
        foreach (var sprinkler in _sprinklerCache.Values)
            if (sprinkler.IsAlive()) sprinkler.OnFarmFieldRelocatingComplete(farmField);
    }

    public void Sprinkler_RebuildAllWateringCache()
    {
        foreach (var sprinkler in _sprinklerCache.Values)
            if (sprinkler.IsAlive()) sprinkler.RebuildWateringCacheByExternalRequest();
    }

    public List<QVPfFarmFieldBase> Util_Find_FarmFieldsInRadius(Vector3 center, float radius, bool includeRelocating, float margin)
    {
        List<QVPfFarmFieldBase> found = [];
        foreach (var field in _farmFieldRefCache.Values)
            if (FarmField_IsInRadius(field, center, radius, includeRelocating, margin)) found.Add(field);
        return found;
    }

    /// <summary>Measured along the ground to the nearest edge of the field.</summary>
    public bool FarmField_IsInRadius(QVPfFarmFieldBase? farmField, Vector3 center, float radius, bool includeRelocating, float margin)
    {
        if (radius <= 0 || !farmField.IsAlive() || farmField.IsRelocating && !includeRelocating) return false;
        var bounds = farmField.GetFarmFieldBounds();
        var apart = (Vector3.Clamp(center, bounds.Low, bounds.High) - center) with { Y = 0 };
        float reach = MathF.Max(radius + margin, 0);
        return apart.LengthSquared() <= reach * reach;
    }
}
