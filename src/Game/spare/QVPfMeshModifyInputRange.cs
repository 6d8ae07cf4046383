using System.Numerics;
using Engine;

namespace Game;

/// <summary>The range in which a mesh is shaped by hand: its middle is the object, its ends are marked on one side each.</summary>
public sealed class QVPfMeshModifyInputRange : Component
{
    public SceneObject? _inputXEnd, _inputYEnd;

    public Vector3 GetCenterPosition() => Object.Position;
    public Vector3 GetXEndPosition() => _inputXEnd!.Position;
    public Vector3 GetXStartPosition() => 2 * GetCenterPosition() - GetXEndPosition();
    public Vector3 GetYEndPosition() => _inputYEnd!.Position;
    public Vector3 GetYStartPosition() => 2 * GetCenterPosition() - GetYEndPosition();
}
