using System.Numerics;
using Engine;

namespace Game;

/// <summary>Marks a piece of road by the way along it.</summary>
public sealed class QVPfRoadPathElement : Component
{
    /// <summary>Measured from the piece, from its beginning to its end.</summary>
    public Vector3[] _roadPath = [];

    /// <summary>The same in the world, for <see cref="QVRoadPath.BuildPath"/>.</summary>
    public Vector3[] RoadPath => [.. _roadPath.Select(Object.ToWorld)];
}
