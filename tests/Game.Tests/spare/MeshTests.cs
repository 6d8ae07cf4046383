/*
 * Tries the mesh tools on small sheets whose results can be worked out by hand. Most checks start
 * from Sheet, which builds two triangles over four corners. The tools are then asked for a
 * likeness, a new pivot, a copy with other texture channels, or coordinates for bare corners.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class MeshTests : GameTest
{
    /// <summary>A square sheet, bent up along its diagonal when a corner is lifted.</summary>
    static Mesh Sheet(float size, float lifted = 0)
    {
        var mesh = new Mesh("sheet");
        // Both triangles share the diagonal from corner 0 to corner 2, so lifting corner 2 tilts
        // both.
        mesh.Corners.AddRange([new(0, 0, 0), new(0, 0, size), new(size, lifted, size), new(size, 0, 0)]);
        mesh.Parts[0].AddRange([0, 1, 2, 0, 2, 3]);
        return mesh.Changed();
    }

    [Fact]
    public void A_mesh_is_like_itself_and_hardly_like_a_small_one()
    {
        Assert.Equal(1, UtilMesh.CalculateMeshSimilarity(Sheet(2), UtilMesh.BaseAxis.AxisX, Sheet(2), UtilMesh.BaseAxis.AxisY));
        Assert.InRange(UtilMesh.CalculateMeshSimilarity(Sheet(2), UtilMesh.BaseAxis.AxisX, Sheet(0.01f), UtilMesh.BaseAxis.AxisX), 0.15f, 0.26f);
    }

    [Fact]
    public void A_pivot_moves_without_moving_the_thing()
    {
        var mesh = Sheet(2, lifted: 1);
        var thing = new SceneObject("thing") { Position = new(3, 0, 1), Rotation = Maths.Euler(0, 90, 0), LocalScale = new(2, 1, 1) };
        thing.Add<MeshRenderer>().Mesh = mesh;
        var before = thing.ToWorld(mesh.Corners[2]);

        Assert.True(MyHelper.ChangeMeshPivot(thing, new(1, -1, 0)));

        // The bounds were (0, 0, 0) to (2, 1, 2). Pivot 1 means the low side, -1 the high side and
        // 0 the middle, so the old point (0, 1, 1) becomes the origin.
        Assert.Equal((new Vector3(0, -1, -1), new Vector3(2, 0, 1)), (mesh.Low, mesh.High));
        Assert.Equal(0, Vector3.Distance(before, thing.ToWorld(mesh.Corners[2])), 0.0001f);
    }

    [Fact]
    public void A_copy_gets_its_channels_dealt_out_and_the_original_keeps_its_own()
    {
        var source = Sheet(1);
        UtilMesh._UVMapCreateUV2(source);
        source.Coordinates[1].AddRange([Vector3.One, Vector3.One, Vector3.One, Vector3.One]);
        var generator = new UVGenerator { Source = source };

        var copy = generator.Generate()!;

        // The copy's first channel holds what the source had in its second.
        Assert.Equal(Vector3.One, copy.Coordinates[0][0]);
        Assert.Empty(copy.Coordinates[1]);
        Assert.Equal(new Vector3(1, 1, 0), source.Coordinates[0][2]);
        Assert.Same(copy, generator.Generate());
        Assert.Equal(source.Corners, copy.Corners);
    }

    [Fact]
    public void Textures_are_pressed_on_from_the_side_that_a_triangle_faces()
    {
        // Size 2 divides the coordinates: (4, 1, 4) faces up and gives (2, 2). The seventh corner
        // completes no triangle and gets (0, 1).
        Vector3[] corners = [new(0, 1, 0), new(0, 1, 4), new(4, 1, 4), new(0, 0, 3), new(0, 4, 3), new(4, 4, 3), new(9, 9, 9)];
        Assert.Equal([new(0, 0), new(0, 2), new(2, 2), new(0, 0), new(0, 2), new(2, 2), new(0, 1)], UVCalculator.CalculateUVs(corners, 2));
    }
}
