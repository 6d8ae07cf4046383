using System.Numerics;

namespace Engine.Tests;

/// <summary>What the renderer is given, without a graphics card.</summary>
public class DrawingTests : RunTest
{
    static readonly Mesh Ball = new MeshBuilder("Ball").Ball(0, 0.5f, 0, 0.5f, 0.5f, 0.5f, 24, 16).Build();
    static readonly Mesh Post = new MeshBuilder("Post").Cylinder(0, 0, 0, 0.05f, 3, 16).Ball(0, 3.2f, 0, 0.2f, 0.2f, 0.2f, 16, 12).Build();
    static readonly Mesh Crate = new MeshBuilder("Crate").Box(0, 0, 0, 1, 1, 1, 0.05f, 3).Build();

    public static readonly TheoryData<string, Mesh> Shapes = new() { { "ball", Ball }, { "thin post", Post }, { "rounded crate", Crate } };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void The_coarse_form_is_much_simpler_and_fills_the_same_space(string name, Mesh mesh)
    {
        var (fine, coarse) = (mesh.Packed, mesh.Packed.Coarse);

        Assert.True(coarse.Triangles < fine.Triangles / 2, $"{name}: {coarse.Triangles} of {fine.Triangles}");
        Assert.True((Size(fine) - Size(coarse)).Length() < 0.15f * Size(fine).Length(), $"{name}: {Size(coarse)} instead of {Size(fine)}");

        static Vector3 Size(CardMesh mesh) =>
            mesh.Corners.Aggregate(new Vector3(-9), (most, c) => Vector3.Max(most, c.Position)) - mesh.Corners.Aggregate(new Vector3(9), (least, c) => Vector3.Min(least, c.Position));
    }
}
