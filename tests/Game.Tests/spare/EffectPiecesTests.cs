/*
 * Tests effects and scene pieces one at a time: debris, hit flashes, a pouring bottle, roads,
 * reward texts, outlines, colour gradients, baked light, sparks and moving obstacles. Each test
 * builds its own small objects, sets the component's fields by hand and calls it directly. Those
 * that change with time are then moved on by Frames and compared at chosen moments, while the
 * others are checked at once. No state is shared between the tests.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class EffectPiecesTests : GameTest
{
    [Fact]
    public void Pieces_fly_apart_once_and_are_gone_after_a_while()
    {
        var thing = new SceneObject("Jar") { Position = new(0, 2, 0) };
        var pieces = Enumerable.Range(0, 2).Select(i => new SceneObject($"Shard {i}", thing) { LocalPosition = new(i - 0.5f, 0, 0) }).ToList();
        foreach (var piece in pieces)
        {
            piece.Add<BoxCollider>().Size = new(0.1f);
            piece.Add<Body>();
        }
        int told = 0;
        // The fields are set before the component is added, so it finds its debris from the start.
        // Automatic destruction is off, and the pieces are still there to be reset at the end.
        var blast = new QVRigidExplosion { _rootDebris = thing, _explodingCenter = thing, _autoDestroy = false, _debrisDisappearTime = 1, OnAllMeshDestroyed = () => told++ };
        thing.Add(blast, null);
        Frames(10);
        // Until the blast the bodies must hang where they are and not fall.
        Assert.Equal(2, pieces[0].Position.Y, 3);
        blast.Explode();
        float speed = pieces[0].Get<Body>()!.Velocity.Length();
        // A second call while the pieces fly must not push them again, or their speed would
        // change.
        blast.Explode();
        Assert.Equal(speed, pieces[0].Get<Body>()!.Velocity.Length());
        Frames(12);
        // Each piece has gone more than 0.3 m outwards in 12 frames, a fifth of a second.
        Assert.True(pieces[0].Position.X < -0.8f && pieces[1].Position.X > 0.8f);
        // Together with the 12 frames before, this makes 1.2 seconds, past the disappearing time
        // of 1.
        Frames(60);
        Assert.Equal((1, false), (told, pieces[0].IsSwitchedOn));
        blast.ResetRigidExplosion();
        Assert.Equal((true, new Vector3(-0.5f, 0, 0)), (pieces[0].IsSwitchedOn, pieces[0].LocalPosition));
    }

    [Fact]
    public void A_thing_that_was_hit_gets_its_own_materials_back()
    {
        var renderer = new SceneObject("Crate").Add<MeshRenderer>(it => it.Mesh = new Mesh("Crate"));
        var hit = renderer.Object.Add<QVHitEffectByMaterial>(it => it._renderer = [renderer]);
        hit.ShowHitEffect(Colour.White, 3, 0.1f, 0, 2);
        Assert.Equal(2, renderer.Materials.Count);
        Frames(3);
        Assert.InRange(renderer.Materials[1].ColourOf(Material.BaseColour).A, 0.1f, 1);
        Frames(60);
        // The flash only fades: the overlay stays on the renderer as its second material, with an
        // alpha of 0, until it is cleared.
        Assert.Equal(0, renderer.Materials[1].ColourOf(Material.BaseColour).A, 3);
        hit.ClearOverlayMaterial();
        // The renderer began without materials, so getting its own back means having none.
        Assert.Empty(renderer.Materials);
    }

    [Fact]
    public void A_bottle_draws_its_line_across_the_dish()
    {
        var bottle = new SceneObject("Bottle").Add<QVPfVisualEffectSauceBottleSpread>();
        bottle.StartVisualEffect(Vector3.Zero, new(1, 0, 0), default, Quaternion.Identity, Vector3.UnitX, 0, 1);
        List<float> places = [];
        for (int i = 0; i < 15; i++)
        {
            Frames(1, 0.1f);
            places.Add(bottle.Position.X);
        }
        // The bottle passes 0.035 short of the end point and comes to rest no more than 0.035
        // beyond it. The places are kept frame by frame, because the first is only passed on the
        // way.
        Assert.Contains(places, static x => MathF.Abs(x - 0.965f) < 0.001f);
        Assert.InRange(places[^1], 1, 1.035f);
        Frames(4, 0.1f);
        // After 1.9 seconds in all the bottle has given itself back to the pool.
        Assert.True(bottle.IsObjectPooled());
    }

    [Fact]
    public void A_road_is_laid_anew_and_its_ways_join()
    {
        // The template builds nothing, since only the names and places of the pieces are looked
        // at.
        Templates.Register("Road", static _ => { });
        var road = new SceneObject("Road").Add<QVPfRoadMap>(it => (it._prefabRoad, it._rootRoad, it._roadPieceCount) = ("Road", new SceneObject("Pieces"), 3));
        Assert.True(road.BuildRoad());
        // The second build has to replace the first; otherwise six pieces would lie there instead
        // of three, 8 apart.
        Assert.True(road.BuildRoad());
        Assert.Equal([(0, "Road[1]"), (8, "Road[2]"), (16, "Road[3]")], road._rootRoad!.Children.Select(static piece => (piece.LocalPosition.Z, piece.Name)));

        var way = new QVRoadPath();
        var bend = new SceneObject("Bend") { Position = new(10, 0, 0) }.Add<QVPfRoadPathElement>(it => it._roadPath = [new(0, 0, 0), new(0, 0, 10)]);
        // The bend's points are local to its object at x = 10, so its way runs from (10, 0, 0) to
        // (10, 0, 10) and starts where the first one ends.
        Assert.True(way.BuildPath([[new(0, 0, 0), new(10, 0, 0)], bend.RoadPath]));
        Assert.Equal((new Vector3(0, 0, 0), new Vector3(10, 0, 10)), (way.Points[0], way.Points[^1]));
        // The shared point is kept exactly and only once; a double would give a step of length
        // zero, which has no direction to compare below.
        Assert.Single(way.Points, static point => point == new Vector3(10, 0, 0));
        for (int i = 2; i < way.Points.Count; i++)
        {
            var (a, b) = (Vector3.Normalize(way.Points[i - 1] - way.Points[i - 2]), Vector3.Normalize(way.Points[i] - way.Points[i - 1]));
            // A dot product of 0.9999 allows about 0.8 degrees between two steps, so the right
            // angle at the join has to be spread over a hundred or so small ones.
            Assert.True(Vector3.Dot(a, b) > 0.9999f, $"a bend at {way.Points[i - 1]}");
        }
    }

    /// <summary>
    /// A part below 1 is written as a percentage in green, with a decimal only where needed. A
    /// certain reward shows its amount in yellow, and a plus when the most is above the least, so 3
    /// to 5 becomes 3+.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 0.25f, "<#00ff00>25%</color>")]
    [InlineData(1, 1, 0.125f, "<#00ff00>12.5%</color>")]
    [InlineData(3, 3, 1, "<#ffff00>3</color>")]
    [InlineData(3, 5, 1, "<#ffff00>3+</color>")]
    public void A_reward_says_how_much_or_how_probable_it_is(int least, int most, float part, string written) =>
        Assert.Equal(written, QVPfUIDialogRewardInfoItem.Written(new(QVRewardType.QVReward.Money, default, least, most, part)));

    [Fact]
    public void Only_a_flat_thing_gets_a_line_that_grows_from_its_middle()
    {
        static MeshRenderer Plate(float height) => new SceneObject("Card").Add<MeshRenderer>(it => it.Mesh = new MeshBuilder("Card").Box(0, 0, 0, 1, height, 1, 0).Build(0));
        MeshRenderer[] plates = [Plate(0.0005f), Plate(0.2f)];
        var line = new SceneObject("Line").Add<QVOutlineQuickOutline2DMesh>(it => it._targetMeshFilters = plates);
        line.EnableOutline(true);
        // The plate half a millimetre thick gets a child that carries the line, the one of 0.2
        // gets none.
        Assert.Equal([1, 0], plates.Select(static plate => plate.Object.Children.Count));
        var grown = plates[0].Object.Children[0].Get<MeshRenderer>()!;
        Assert.Equal(2, grown.Materials.Count);
        // The fourth coordinate set holds a direction for each corner, which must lie flat and
        // have length 1, so that the line is equally wide all round.
        Assert.All(grown.Mesh!.Coordinates[3], static way => Assert.Equal((0, 1), (way.Y, MathF.Round(way.Length(), 3))));
    }

    /// <summary>
    /// The letters stand for six pixels of a row. With a spread of 0.05 around the stop at 0.5,
    /// colours mix from 0.475 to 0.525: pixel 121 lies at about 0.474 and is still red, 128 is
    /// mixed, and 135 at about 0.529 is blue. In the cases with w, the pixels before the first stop
    /// stay white.
    /// </summary>
    [Theory]
    [InlineData("rrrmbb", 0.05f, 0f, 0.5f)]
    [InlineData("rrrmbb", 0.05f, 0.2f, 0.5f)]       // the first of two reaches back
    [InlineData("wrrmbg", 0.05f, 0.2f, 0.5f, 0.8f)]
    [InlineData("wrrbbb", 0f, 0.2f, 0.5f)]
    [InlineData("rrrrrr", 0.05f, 0.5f)]
    [InlineData("rmmmmm", -1f, 0f, 1f)]                // smooth
    public void Bands_of_colour_melt_into_each_other(string expected, float spread, params float[] stops)
    {
        Colour[] colours = [new(1, 0, 0), new(0, 0, 1), new(0, 1, 0)];
        var renderer = new SceneObject("Board").Add<MeshRenderer>();
        // A negative spread only selects the smooth maker and is not handed on to it.
        var maker = spread < 0 ? new QVTextureGradientMakerBaseByGradient() : new QVTextureGradientMakerMesh { _spread = spread };
        renderer.Object.Add(maker, null);
        maker._renderer = renderer;
        maker.ApplyGradient([.. stops.Select((at, i) => new QVGradientColorItem(at, colours[i]))], bVertical: false);
        byte[] pixels = renderer.Materials[0].Textures[Material.BaseMap].Picture.Pixels;
        // Each pixel has four bytes, of which the first three are compared; whatever is not one of
        // the pure colours counts as mixed.
        Assert.Equal(expected, string.Concat(new[] { 0, 100, 121, 128, 135, 255 }.Select(i => (pixels[i * 4], pixels[i * 4 + 1], pixels[i * 4 + 2]) switch
        {
            (255, 255, 255) => 'w',
            (255, 0, 0) => 'r',
            (0, 255, 0) => 'g',
            (0, 0, 255) => 'b',
            _ => 'm',
        })));
    }

    [Theory]
    [InlineData(0, -1, false)]      // two lights for one size: the later one counts
    [InlineData(1, 4, true)]
    [InlineData(2, -1, false)]
    public void What_takes_baked_light_on_a_truck_stands_still(int size, int map, bool isStill)
    {
        var truck = new SceneObject("Truck");
        var renderer = new SceneObject("Door", truck).Add<MeshRenderer>();
        var setter = renderer.Object.Add<QVLightMapSetter>(it => it._lightMapData = [new(0, 3, default), new(0, -1, default), new(1, 4, default)]);
        // Size 2 has no entry and leaves the renderer without a map, at -1 and free to move, yet
        // applying it still reports success.
        Assert.True(truck.Add<QVFoodTruckLightmapApplier>().ApplyLightMapInRenderer(size));
        Assert.Equal((map, isStill), (setter.Applied.LightMapIndex, renderer.IsStill));
    }

    [Fact]
    public void Sparks_of_one_hit_still_fly_when_the_next_one_comes()
    {
        var hit = new SceneObject("Hit").Add<QVPfEffectBulletHit>(it => it._particle =
            new SceneObject("Sparks", it.Object).Add<ParticleSystem>(sparks => sparks.Settings = new() { Seconds = 0.5f, Bursts = [(0, 5)], Life = (2, 2) }));
        for (int i = 1; i <= 2; i++)
        {
            hit.SetParticlePosition(new(i, 0, 0));
            hit.StartEffect();
            Frames(20);
            // Sparks live for 2 seconds, so the first five are still there when the second five
            // start; restarting must not clear them, though the emitter has moved.
            Assert.Equal((5 * i, i), (hit._particle!.Count, hit._particle.Object.Position.X));
        }
        Frames(20);
        Assert.False(hit.IsObjectPooled());
        Frames(10);
        // The effect goes back between 40 and 50 frames after its last start, well before its
        // sparks have lived out their 2 seconds.
        Assert.True(hit.IsObjectPooled());
    }

    [Fact]
    public void Steps_can_be_taken_away_while_they_are_gone_through()
    {
        var board = new SceneObject("Board").Add<MeshRenderer>();
        var mover = board.Object.Add<ObstacleMoveBetweenTwoPoint>(it => it._isPingPongLoop = false);
        for (int i = 0; i < 3; i++) mover.AddFrame(new(new(i, 0, 0), new(i + 1, 0, 0)));
        mover.StartMove();
        // Each step takes a second, so 2.5 seconds end halfway through the third. An eighth of a
        // second has no rounding error in binary, which allows the exact comparison.
        Frames(20, 0.125f);
        Assert.Equal((2.5f, 0.5f), (board.Object.Position.X, mover.GetPositionInFrame()));
        // The step being walked is the one removed; a second try finds nothing at that index and
        // changes nothing.
        Assert.Equal((true, false, 2), (mover.RemoveFrameKey(2), mover.RemoveFrameKey(2), mover.GetFrameCount()));
        Frames(1, 0.1f);
        // With its step gone the mover begins again at the first one instead of reading past the
        // end of the list.
        Assert.InRange(board.Object.Position.X, 0, 0.1f);
    }
}
