using System.Numerics;
using Engine;

namespace Game;

/// <summary>The size and the pivot of meshes.</summary>
public static partial class MyHelper
{
    public static void CalculateMeshBounds(Mesh? mesh, out Vector3 meshMin, out Vector3 meshMax, out Vector3 meshSize)
    {
        UtilMesh._CalculateVertexMinMax(mesh?.Corners ?? [], out meshMin, out meshMax);
        meshSize = meshMax - meshMin;
    }

    /// <summary>
    /// Moves the mesh round its pivot: at 0 its middle lies there, at 1 all of it lies to the right or above, at -1 to the
    /// left or below; in depth it is always the middle. The thing stays where it was. Others that show the same mesh move.
    /// </summary>
    public static bool ChangeMeshPivot(SceneObject? meshObject, Vector3 pivot)
    {
        if (meshObject?.Get<MeshRenderer>()?.Mesh is not { Corners.Count: > 0 } mesh) return false;
        CalculateMeshBounds(mesh, out var min, out var max, out var size);
        var offset = pivot * size / 2 * new Vector3(1, 1, 0) - (min + max) / 2;
        for (int i = 0; i < mesh.Corners.Count; i++) mesh.Corners[i] += offset;
        mesh.Changed();
        meshObject.LocalPosition -= Vector3.Transform(meshObject.LocalScale * offset, meshObject.LocalRotation);
        return true;
    }
}
