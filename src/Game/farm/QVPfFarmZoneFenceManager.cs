/*
 * Turns a list of plots into a map of grid cells, and keeps the standing fence pieces in step with
 * what that map and the purchases call for. IndexMap_Rebuild has to run first, since RebuildFences
 * and both lookups read the dictionaries it fills. RebuildFences compares the wanted pieces with
 * those standing and touches only the difference. Purchases are read at the time of that call, so
 * a newly bought plot shows only after the next one.
 */
using Engine;

namespace Game;

/// <summary>Knows where each plot of the farm lies on its grid, and fences what is bought off from what is wild.</summary>
public sealed class QVPfFarmZoneFenceManager : BehaviourProperty
{
    public bool _installFence = true, _installFenceAtOutmostBoundary, _installFenceAtHoleBorder;
    public SceneObject? _rootFence;

    readonly Dictionary<(int X, int Y), QVPfZoneFarm> _zoneByIndex = [];
    readonly Dictionary<QVInteractableType.QVType, (int X, int Y)> _indexByZoneType = [];
    readonly List<QVPfFarmZoneFence> _allFences = [];

    /// <summary>The plot to the left and to the front is 0, 0. Of two on one place the first counts.</summary>
    public bool IndexMap_Rebuild(List<QVPfZoneFarm>? zones)
    {
        _zoneByIndex.Clear();
        _indexByZoneType.Clear();
        if (zones is not { Count: > 0 }) return false;
        float left = zones.Min(static zone => zone.Position.X), front = zones.Min(static zone => zone.Position.Z);
        foreach (var zone in zones)
        {
            // The distance from the lowest X and Z is rounded to whole plots: at 1.1 plot sizes
            // from the left a plot gets column 1, so small misplacements do no harm.
            var index = (Step(zone.Position.X - left), Step(zone.Position.Z - front));
            if (_zoneByIndex.TryAdd(index, zone)) _indexByZoneType[zone.EntityType.InteractableType] = index;
        }
        return true;

        static int Step(float metres) => (int)MathF.Round(metres / QVFarmZoneFenceBuilder.FarmZoneSizeMeters);
    }

    public bool IndexMap_TryGet(QVInteractableType.QVType farmZoneType, out (int X, int Y) index)
    {
        if (_indexByZoneType.TryGetValue(farmZoneType, out index)) return true;
        // The failed lookup left 0, 0 here, which would pass for a real cell.
        index = (-1, -1);
        return false;
    }

    public bool IndexMap_TryGetFarmZone((int X, int Y) index, out QVPfZoneFarm? zone) => _zoneByIndex.TryGetValue(index, out zone);

    /// <summary>Where a fence stood already, the old pieces sink and the new ones rise.</summary>
    public bool RebuildFences()
    {
        // Without mapped plots the standing pieces stay as they are. With fences switched off it
        // goes on with nothing wanted, and all of them sink.
        if (_installFence && _zoneByIndex.Count == 0) return false;
        var wanted = _installFence ? QVFarmZoneFenceBuilder.BuildFenceInfo(_zoneByIndex.ToDictionary(static it => it.Key, static it => new QVFarmZoneFenceBuilder.Plot(
            it.Value.EntityType.InteractableType, it.Value.Position, CityRecord.GlobalItems.FarmZone_IsPurchased(it.Value.EntityType.InteractableType))),
            _installFenceAtOutmostBoundary, _installFenceAtHoleBorder) : [];
        // Taken before the loop removes pieces: when none stood, the new ones appear without sound
        // and without rising.
        bool isChange = _allFences.Count > 0;
        foreach (var piece in _allFences.ToList())
        {
            // A piece that may stay takes its info out of wanted, so what is left after the loop
            // is just what has to be put up.
            if (wanted.Remove(piece.Info)) continue;
            _allFences.Remove(piece);
            piece.Sink();
        }
        if (isChange && wanted.Count > 0) Audio.PlaySfxFenceRaised();
        foreach (var info in wanted)
        {
            // An info for which the pool gives nothing is not entered in _allFences, so the next
            // call tries it again.
            if (Pool.PopupFarmZoneFense<QVPfFarmZoneFence>(info.FenceType, _rootFence) is not { } piece) continue;
            piece.Stand(info);
            if (isChange) piece.Rise();
            _allFences.Add(piece);
        }
        return true;
    }

    public void Cleanup()
    {
        foreach (var piece in _allFences) piece.DestroySelf();
        _allFences.Clear();
    }

    protected override void OnDestroy() => Cleanup();
}
