using System.Numerics;
using Engine;

namespace Game;

/// <summary>The footprint of a thing, shown while it is being placed.</summary>
public sealed class QVPfInstallArea : BehaviourProperty
{
    public List<SceneObject> GetAreaEdges() => [];
    public Vector3 GetCenterOffsetInLocal() => default;
    public Vector3 GetCenterInWorld() => Position;
    public Bounds GetBoundsInLocal() => default;
    public Bounds GetBoundsInWorld() => default;
}
