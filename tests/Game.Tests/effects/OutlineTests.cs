/*
 * Checks the directions that the outline component leaves in the mesh's coordinate set 3, grouped
 * by corner position.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class OutlineTests : GameTest
{
    [Fact]
    public void The_line_round_a_crate_stays_closed_at_its_edges()
    {
        var crate = new MeshBuilder("Crate").Box(0, 0, 0, 1, 1, 1, 0).Build(0);
        SceneObject.Build("Crate", null, root =>
        {
            root.Add<MeshRenderer>().Mesh = crate;
            root.Add<QVOutlineQuickOutline>()._rootRenderers = [root];
        });
        var ways = crate.Corners.Zip(crate.Coordinates[3]).ToLookup(corner => corner.First, corner => corner.Second);
        Assert.Equal(8, ways.Count);
        foreach (var corner in ways)
        {
            Assert.Single(corner.Distinct());
            // With edges of 1 a corner lies (0.5, 0.5, 0.5) from the centre: a unit vector along
            // that diagonal gives 0.87, a face normal only 0.5.
            Assert.True(Vector3.Dot(corner.First(), corner.Key - crate.Centre) > 0.8f, $"{corner.First()} leads away from the crate at {corner.Key}");
        }
    }
}
