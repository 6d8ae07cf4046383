using System.Numerics;
using Engine;

namespace Game;

/// <summary>How alike two meshes are, from 0 to 1.</summary>
public static partial class UtilMesh
{
    public enum BaseAxis { AxisX, AxisY, AxisZ }

    public readonly record struct MeshCompareVertexInfo(int vertexIndex, Vector3 vertex, float radiusFromAxis, float axisDistanceFromCenter);

    const int Slices = 29;

    /// <summary>A kind score by size: the same size always gives 1, and nobody goes away with nothing.</summary>
    public static float CalculateMeshSimilarity(Mesh guideMesh, BaseAxis guideAxis, Mesh compareMesh, BaseAxis compareAxis) =>
        _MeshCompareCalculateMeshSimilarityBySurfaceArea(guideMesh, compareMesh);

    public static float _MeshCompareCalculateMeshSimilarityBySurfaceArea(Mesh guideMesh, Mesh compareMesh)
    {
        float bonus = RandomGenerator.Instance.GetRange(0.15f, 0.25f), least = RandomGenerator.Instance.GetRange(0.15f, 0.2f);
        float alike = Alike(_MeshCompareGetSurfaceAreaOfMesh(guideMesh), _MeshCompareGetSurfaceAreaOfMesh(compareMesh));
        return Math.Clamp(alike * 1.3f + bonus, least, 1);
    }

    /// <summary>The area that the corners enclose, taken in their order as one outline.</summary>
    public static float _MeshCompareGetSurfaceAreaOfMesh(Mesh mesh)
    {
        var sum = Vector3.Zero;
        for (int i = 0; i < mesh.Corners.Count; i++) sum += Vector3.Cross(mesh.Corners[i], mesh.Corners[i > 0 ? i - 1 : ^1]);
        return sum.Length() / 2;
    }

    /// <summary>Compares how thick the meshes are in slices along their axes, as for things from a lathe.</summary>
    public static float _MeshCompareCalculateMeshSimilarityByRadiusAlongAxis(Mesh guideMesh, BaseAxis guideAxis, Mesh compareMesh, BaseAxis compareAxis)
    {
        var guide = _SlicesOf(guideMesh, guideAxis);
        var compare = _SlicesOf(compareMesh, compareAxis);
        if (guide.Count == 0 || compare.Count == 0) return 0;
        float guideSpan = guide[^1].axisDistanceFromCenter - guide[0].axisDistanceFromCenter;
        float compareSpan = compare[^1].axisDistanceFromCenter - compare[0].axisDistanceFromCenter;
        float sum = guideSpan > 0 ? Math.Clamp(1 - MathF.Abs((guideSpan - compareSpan) / guideSpan) / guideSpan, 0, 1) : Alike(guideSpan, compareSpan);
        for (int i = 1; i < Slices; i++) sum += Alike(guide[guide.Count / Slices * i].radiusFromAxis, compare[compare.Count / Slices * i].radiusFromAxis);
        return Math.Clamp(sum / Slices, 0, 1);
    }

    /// <summary>One corner for each height on the axis, from the lowest up.</summary>
    static List<MeshCompareVertexInfo> _SlicesOf(Mesh mesh, BaseAxis axis) =>
    [
        .. mesh.Corners.Select((corner, i) => new MeshCompareVertexInfo(i, corner, _CalculateRadiusByAxis(corner, axis), _CalculateAxisDistanceFromCenter(corner, axis)))
            .DistinctBy(static slice => slice.axisDistanceFromCenter).OrderBy(static slice => slice.axisDistanceFromCenter),
    ];

    static float _CalculateRadiusByAxis(Vector3 corner, BaseAxis axis) => axis switch
    {
        BaseAxis.AxisX => new Vector2(corner.Y, corner.Z).Length(),
        BaseAxis.AxisY => new Vector2(corner.X, corner.Z).Length(),
        _ => new Vector2(corner.X, corner.Y).Length(),
    };

    static float _CalculateAxisDistanceFromCenter(Vector3 corner, BaseAxis axis) => axis switch
    {
        BaseAxis.AxisX => corner.X,
        BaseAxis.AxisY => corner.Y,
        BaseAxis.AxisZ => corner.Z,
        _ => 0,
    };

    // A guide without any size is met only by the same.
    static float Alike(float guide, float compare) => guide == compare ? 1 : guide == 0 ? 0 : Math.Clamp(1 - MathF.Abs(guide - compare) / guide, 0, 1);
}
