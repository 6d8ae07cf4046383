/*
 * Checks what is prepared for drawing: simplified meshes, blocks merged from still things, the
 * materials a renderer reports, line ribbons, particle counts and the light map of lamps. The
 * tests build meshes or scene objects, run the part under test and read triangles, bounds, corners
 * or counts from it. Still things reach their blocks through StillBlocks.Refresh, so the block
 * tests call it after a change and before they look. StillBlocks, Scenes, Quality and Daylight are
 * static, so what a test sets there is shared state.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>What the renderer is given, without a graphics card.</summary>
public class DrawingTests : RunTest
{
    static readonly Mesh Ball = new MeshBuilder("Ball").Ball(0, 0.5f, 0, 0.5f, 0.5f, 0.5f, 24, 16).Build();
    static readonly Mesh Post = new MeshBuilder("Post").Cylinder(0, 0, 0, 0.05f, 3, 16).Ball(0, 3.2f, 0, 0.2f, 0.2f, 0.2f, 16, 12).Build();
    /// <summary>
    /// One unit wide and centred on x = 0, which the block tests count on: a crate at x = 1 reaches
    /// from 0.5 to 1.5.
    /// </summary>
    static readonly Mesh Crate = new MeshBuilder("Crate").Box(0, 0, 0, 1, 1, 1, 0.05f, 3).Build();

    public static readonly TheoryData<string, Mesh> Shapes = new() { { "ball", Ball }, { "thin post", Post }, { "rounded crate", Crate } };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void The_coarse_form_is_much_simpler_and_fills_the_same_space(string name, Mesh mesh)
    {
        var (fine, coarse) = (mesh.Packed, mesh.Packed.Coarse);

        Assert.True(coarse.Triangles < fine.Triangles / 2, $"{name}: {coarse.Triangles} of {fine.Triangles}");
        // Compares only the extents, against the diagonal of the fine form: a shape of 1 by 1 by 1
        // has a diagonal of 1.73, so the sizes may differ by about 0.26.
        Assert.True((Size(fine) - Size(coarse)).Length() < 0.15f * Size(fine).Length(), $"{name}: {Size(coarse)} instead of {Size(fine)}");

        // The folds start at -9 and 9, so the size is right only for corners between these limits;
        // the post, the tallest shape, ends at about 3.4.
        static Vector3 Size(CardMesh mesh) =>
            mesh.Corners.Aggregate(new Vector3(-9), (most, c) => Vector3.Max(most, c.Position)) - mesh.Corners.Aggregate(new Vector3(9), (least, c) => Vector3.Min(least, c.Position));
    }

    [Fact]
    public void A_new_mesh_gets_its_simpler_forms_while_the_game_goes_on()
    {
        // A mesh of its own, because a shared one may already have been simplified for another
        // test.
        var ball = new MeshBuilder("New").Ball(0, 0.5f, 0, 0.5f, 0.5f, 0.5f, 24, 16).Build().Packed;
        Assert.False(ball.IsSimplified);
        // No frame runs here, so the simpler forms must come about without the game loop.
        // SpinUntil gives false after 20 seconds.
        Assert.True(SpinWait.SpinUntil(() => ball.IsSimplified, TimeSpan.FromSeconds(20)));
        Assert.True(ball.Coarse.Triangles < ball.Triangles / 2);
    }

    [Fact]
    public void Still_things_melt_into_one_mesh_where_they_stand_and_leave_it_again()
    {
        var left = Still(Crate, new(1, 0, 0));
        // A different tint must not keep a crate out of the common block.
        left.Tint = new(0, 1, 0);
        var right = Still(Crate, new(3, 0, 0));
        Still(Crate, new(200, 0, 0));

        StillBlocks.Refresh();

        // The crates at 1 and 3 share a block; the one at 200 is too far away and has another.
        Assert.Equal(2, StillBlocks.All.Count);
        var block = left.Blocks.Single();
        Assert.Same(block, right.Blocks.Single());
        Assert.Equal(2 * Crate.Packed.Triangles, block.Forms[(int)BlockForm.Fine]!.Triangles);
        Assert.Equal(0.5f, block.Bounds.Low.X, 3);
        Assert.Equal(3.5f, block.Bounds.High.X, 3);

        // The block object outlives the loss of a crate, and its fine form shrinks to the
        // triangles of the one that is left.
        right.Object.Destroy();
        Frames(1);
        StillBlocks.Refresh();
        Assert.Equal(Crate.Packed.Triangles, block.Forms[(int)BlockForm.Fine]!.Triangles);

        // Against the rule, but it must not stay visible at its old place.
        left.Object.Position = new(5, 0, 0);
        for (int i = 0; i < 2; i++) StillBlocks.Refresh();
        Assert.Equal(5.5f, block.Bounds.High.X, 3);
    }

    [Fact]
    public void What_is_built_before_anybody_looks_is_there_at_once_and_again_for_a_new_window()
    {
        Quality.LongestFrame = 0.1f;
        var crate = Still(Crate, new(1, 0, 0));
        // Must come before Refresh: the single pass after it has to leave no form empty, with no
        // frame in between.
        StillBlocks.BuildAhead();
        StillBlocks.Refresh();
        var block = crate.Blocks.Single();
        Assert.DoesNotContain(null, block.Forms);

        // The graphics card of the old window has one of them.
        block.Forms[(int)BlockForm.Plain] = null;
        // The block is not fetched again, so Renew and Refresh must refill the emptied form in the
        // same object.
        StillBlocks.Renew();
        StillBlocks.Refresh();
        Assert.DoesNotContain(null, block.Forms);
    }

    [Fact]
    public void The_mesh_of_still_things_is_kept_when_a_scene_brings_the_same_again()
    {
        // The scene's builder reads this captured variable at each load, so a later change moves
        // the crate of the next day.
        float place = 1;
        Scenes.Register("yard", () => Still(Crate, new(place, 0, 0)));
        var block = NextDay();
        int version = block.Version;

        // The tuple is evaluated from left to right: the scene is loaded again before
        // block.Version is read, and an equal version means nothing was rebuilt.
        Assert.Equal((true, version), (NextDay().IsShown, block.Version));
        place = 2;
        // A crate at another place costs exactly one rebuild, in the same block, which now ends at
        // 2 + 0.5.
        Assert.Equal(version + 1, NextDay().Version);
        Assert.Equal(2.5f, block.Bounds.High.X, 3);

        static StillBlock NextDay()
        {
            Scenes.Load("yard");
            Frames(1);
            StillBlocks.Refresh();
            return StillBlocks.All.Single();
        }
    }

    static MeshRenderer Still(Mesh mesh, Vector3 at) =>
        new SceneObject("Crate") { Position = at }.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.IsStill) = (mesh, true));

    [Fact]
    public void A_large_still_thing_is_cut_into_blocks_without_losing_anything()
    {
        var builder = new MeshBuilder("Street");
        // A hundred boxes side by side reach from -50.5 to 49.5. Pieces shorter than 25 can cover
        // these 100 units only if there are at least five.
        for (int x = -50; x < 50; x++) builder.Box(x, 0, 3, 1, 0.1f, 1, 0);
        var street = builder.Build();
        new SceneObject("Street").Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.IsStill) = (street, true));

        StillBlocks.Refresh();

        // An equal sum shows that no triangle is lost or doubled at the cuts.
        Assert.Equal(street.Packed.Triangles, StillBlocks.All.Sum(block => block.Forms[(int)BlockForm.Fine]!.Triangles));
        Assert.All(StillBlocks.All, block => Assert.True(block.Bounds.Size.X < 25));
    }

    [Fact]
    public void An_outline_does_not_change_what_else_is_drawn()
    {
        var renderer = new SceneObject("Crate").Add<MeshRenderer>(renderer => renderer.Mesh = Crate);
        var (mask, fill, glass) = (new Material("Mask", MaterialKind.OutlineMask), new Material("Fill", MaterialKind.OutlineFill), new Material("Glass", MaterialKind.Glass));

        // Outline materials do not count as drawn. With nothing else set, one entry with the
        // painted material remains.
        renderer.Materials.Set(mask, fill);
        Assert.Equal((1, (-1, Material.Painted)), (renderer.DrawnCount, renderer.Drawn(0)));
        Assert.Contains(renderer, MeshRenderer.Outlined);

        renderer.Materials.Set(glass, glass, mask, fill);
        Assert.Equal((2, (0, glass)), (renderer.DrawnCount, renderer.Drawn(1)));

        renderer.Materials.Set(glass);
        Assert.DoesNotContain(renderer, MeshRenderer.Outlined);
    }

    [Fact]
    public void A_line_begins_before_the_feet_bends_softly_and_keeps_its_arrows_in_place()
    {
        var line = new SceneObject("Line").Add<LineRibbon>(line => (line.LiesFlat, line.Rounding, line.StartsAfter) = (true, 0.5f, 1));
        var (first, later) = (Drawn(new(0, 0, 0)), Drawn(new(2, 0, 0)));

        Assert.Equal((1, 3), (first[0].Position.X, later[0].Position.X));
        // The far ends agree in their coordinates too, so the pattern is measured from the goal
        // and does not slide along with the feet.
        Assert.Equal(first[^1], later[^1]);
        // Two metres on the way are two tiles.
        Assert.Equal(first[0].Coordinate.X + 2, later[0].Coordinate.X, 0.001f);
        Assert.DoesNotContain(first, corner => Vector3.Distance(corner.Position, new(6, 0, 0)) < 0.1f);
        // Compares the directions between every second corner. A dot product of 0.8 allows a turn
        // of about 37 degrees, while the unrounded right angle would give 0.
        for (int i = 2; i < first.Length - 4; i += 2)
            Assert.InRange(Vector3.Dot(Vector3.Normalize(first[i].Position - first[i - 2].Position), Vector3.Normalize(first[i + 2].Position - first[i].Position)), 0.8f, 1.001f);

        CardCorner[] Drawn(Vector3 feet)
        {
            line.SetPoints([feet, new(6, 0, 0), new(6, 0, 4)]);
            var faces = new Faces();
            line.Paint(faces, default);
            return faces.Corners.ToArray();
        }
    }

    [Fact]
    public void Particles_burst_stream_and_end()
    {
        var system = new SceneObject("Splash").Add<ParticleSystem>(system => system.Settings =
            new() { Seconds = 1, Rate = 10, Bursts = [(0, 5), (0.6f, 7)], Life = (10, 10), Gravity = 0, Speed = (1, 1), Spread = 0, Radius = 0 });

        // Half a second: the first burst of 5, and 10 a second for 0.5 seconds.
        Frames(2, 0.25f);
        Assert.Equal(5 + 5, system.Count);
        // At 1.5 seconds the stream has ended after its one second with 10 particles, and both
        // bursts are out. With a life of 10 seconds all 22 are still there.
        Frames(4, 0.25f);
        Assert.Equal(5 + 7 + 10, system.Count);
        Assert.True(system.IsPlaying);
        // At 11.5 seconds the last ones, born within the first second, are gone too.
        Frames(40, 0.25f);
        Assert.False(system.IsPlaying);

        system.Play();
        Frames(1);
        // Switching the object off must empty the system at once, without another frame.
        system.Object.SetActive(false);
        Assert.Equal(0, system.Count);
    }

    [Fact]
    public void Lamps_light_the_ground_round_them_and_rooms_to_their_walls()
    {
        Daylight.Evening = 1;
        new SceneObject("Lamp") { Position = new(10, 3, 10) }.Add<Lamp>(lamp => lamp.Reach = 5);
        new SceneObject("Room") { Position = new(-20, 2, 0) }.Add<Lamp>(lamp => lamp.Room = new(4, 3, 2));
        var map = new LampMap();
        Assert.True(map.Follow(default));
        Assert.False(map.Follow(new(1, 0, 0)), "nothing changed");

        // The lamp reaches 5 units: 3 away is dimmer than below it, 6 away is dark.
        Assert.True(At(10, 10) > At(13, 10) && At(13, 10) > 0);
        Assert.Equal(0, At(16, 10));
        // Room holds half sizes. A point 3 and 1.5 away lies inside the walls at 4 and 2 and is as
        // bright as the middle; 5 away is outside.
        Assert.Equal(At(-20, 0), At(-23, 1.5f));
        Assert.Equal(0, At(-25, 0));

        Daylight.Evening = 0;
        Assert.True(map.Follow(default));
        Assert.Equal(0, At(10, 10));

        // The map is stored row by row along z, and Origin.Y holds its z. The point must lie
        // within the map, as the index is not checked here.
        float At(float x, float z) => map.Light[(int)((z - map.Origin.Y) / LampMap.Cell) * LampMap.Cells + (int)((x - map.Origin.X) / LampMap.Cell)].X;
    }
}
