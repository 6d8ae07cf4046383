using System.Numerics;
using Engine;

namespace Game;

/// <summary>What still fits between the things that stand here.</summary>
public sealed partial class QVPfInstallableArea
{
    static readonly List<Collider> _found = [];
    static readonly List<Bounds> _taken = [];

    /// <summary>The first room, or the preferred one if that is free, otherwise the nearest.</summary>
    public Vector3? FindRoomFor(QVEntityTypeContainer type, (Vector3 From, Vector3 Preferred)? wish = null)
    {
        const float Step = 0.2f, Slack = 0.05f, Same = 0.15f;
        var size = QVInteractableType.SizeOfEntity(type);
        Vector3 half = new(size.X / 2, 0.5f, size.Y / 2), looked = half - new Vector3(Slack, 0, Slack);
        var ground = GetWorldBounds();
        _FindTaken(ground);
        var (low, high) = (ground.Low + half, ground.High - half);
        Vector3? nearest = null;
        float least = float.MaxValue;
        for (float x = low.X; x <= high.X + Slack; x += Step)
            for (float z = low.Z; z <= high.Z + Slack; z += Step)
            {
                var room = new Vector3(x, 0, z);
                if (!_IsFree(Bounds.Around(room, looked))) continue;
                if (wish is not { } asked || Vector3.Distance(room, asked.Preferred) < Same) return room;
                if (Vector3.DistanceSquared(room, asked.From) is var distance && distance < least) (nearest, least) = (room, distance);
            }
        return nearest;
    }

    // Once for the whole ground: to ask the solid world at every place takes a millisecond.
    static void _FindTaken(Bounds ground)
    {
        _taken.Clear();
        Physics.OverlapBox(ground.Centre with { Y = 0 }, ground.HalfSize with { Y = 0.5f }, Quaternion.Identity, _found);
        foreach (var found in _found)
            if (UtilComponentFinder.FindComponent<QVPfUnInstallableArea>(found.Object) is not null
                || UtilComponentFinder.FindComponent<QVPfInteractableObjectBase>(found.Object) is QVPfInstallableObjectBase { IsRelocating: false })
                _taken.Add(found.Bounds);
    }

    static bool _IsFree(Bounds place)
    {
        foreach (var taken in _taken)
            if (taken.Low.X < place.High.X && taken.High.X > place.Low.X && taken.Low.Z < place.High.Z && taken.High.Z > place.Low.Z) return false;
        return true;
    }
}
