/*
 * Wraps the bounds getters so that a caller can tell a real footprint from an empty one; the out
 * values are filled in either way.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>These say no for a footprint without corners.</summary>
public sealed partial class QVPfInstallArea
{
    public bool TryGetBoundsInLocal(out Bounds localBounds)
    {
        localBounds = GetBoundsInLocal();
        return GetAreaEdges().Count > 0;
    }

    public bool TryGetBoundsInWorld(out Bounds worldBounds)
    {
        worldBounds = GetBoundsInWorld();
        return GetAreaEdges().Count > 0;
    }

    public bool TryGetLocalXZRange(out float minX, out float maxX, out float minZ, out float maxZ)
    {
        var bounds = GetBoundsInLocal();
        // Bounds of size zero become default wherever they lie, so the ranges come out as zeros
        // and the result is false.
        if (bounds.Size == Vector3.Zero) bounds = default;
        (minX, maxX, minZ, maxZ) = (bounds.Low.X, bounds.High.X, bounds.Low.Z, bounds.High.Z);
        return bounds != default;
    }
}
