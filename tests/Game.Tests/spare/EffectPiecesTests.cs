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
        var blast = new QVRigidExplosion { _rootDebris = thing, _explodingCenter = thing, _autoDestroy = false, _debrisDisappearTime = 1, OnAllMeshDestroyed = () => told++ };
        thing.Add(blast, null);
        Frames(10);
        Assert.Equal(2, pieces[0].Position.Y, 3);
        blast.Explode();
        float speed = pieces[0].Get<Body>()!.Velocity.Length();
        blast.Explode();
        Assert.Equal(speed, pieces[0].Get<Body>()!.Velocity.Length());
        Frames(12);
        Assert.True(pieces[0].Position.X < -0.8f && pieces[1].Position.X > 0.8f);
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
        Assert.Equal(0, renderer.Materials[1].ColourOf(Material.BaseColour).A, 3);
        hit.ClearOverlayMaterial();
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
        Assert.Contains(places, static x => MathF.Abs(x - 0.965f) < 0.001f);
        Assert.InRange(places[^1], 1, 1.035f);
        Frames(4, 0.1f);
        Assert.True(bottle.IsObjectPooled());
    }

    [Fact]
    public void A_road_is_laid_anew_and_its_ways_join()
    {
        Templates.Register("Road", static _ => { });
        var road = new SceneObject("Road").Add<QVPfRoadMap>(it => (it._prefabRoad, it._rootRoad, it._roadPieceCount) = ("Road", new SceneObject("Pieces"), 3));
        Assert.True(road.BuildRoad());
        Assert.True(road.BuildRoad());
        Assert.Equal([(0, "Road[1]"), (8, "Road[2]"), (16, "Road[3]")], road._rootRoad!.Children.Select(static piece => (piece.LocalPosition.Z, piece.Name)));

        var way = new QVRoadPath();
        Assert.True(way.BuildPath([[new(0, 0, 0), new(10, 0, 0)], [new(10, 0, 0), new(10, 0, 10)]]));
        Assert.Equal((new Vector3(0, 0, 0), new Vector3(10, 0, 10)), (way.Points[0], way.Points[^1]));
        Assert.Single(way.Points, static point => point == new Vector3(10, 0, 0));
        for (int i = 2; i < way.Points.Count; i++)
        {
            var (a, b) = (Vector3.Normalize(way.Points[i - 1] - way.Points[i - 2]), Vector3.Normalize(way.Points[i] - way.Points[i - 1]));
            Assert.True(Vector3.Dot(a, b) > 0.9999f, $"a bend at {way.Points[i - 1]}");
        }
    }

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
        Assert.Equal([1, 0], plates.Select(static plate => plate.Object.Children.Count));
        var grown = plates[0].Object.Children[0].Get<MeshRenderer>()!;
        Assert.Equal(2, grown.Materials.Count);
        Assert.All(grown.Mesh!.Coordinates[3], static way => Assert.Equal((0, 1), (way.Y, MathF.Round(way.Length(), 3))));
    }
}
