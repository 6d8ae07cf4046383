/*
 * Walks the player through the yard with scripted keys and checks where he ends up. Some tests
 * follow fixed routes at several frame rates; others set up boxes or a pen far from the yard, at z
 * = -30, and try many headings, collecting the failures so that one run shows them all.
 * SetPosition and SetHorizontalRotateAngle give a known start, and Play then holds the key for a
 * set time.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class WalkTests : YardTest
{
    /// <summary>Up the steps and down the ramp, round the pit, over the kerb beside its crate, into the room and out again.</summary>
    const string Round = """
        2 key A down
        3.7 key A up
        3.7 key W down
        6.5 note landing
        8.2 key W up
        8.3 look 320 0
        9.3 key W down
        13.5 key W up
        13.6 look 320 0
        14.6 key W down
        18 note kerb
        20.2 key W up
        20.3 key D down
        22.8 key D up
        22.8 key W down
        24.6 key W up
        24.6 note room
        24.6 key S down
        27.5 key S up
        """;

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(240)]
    public void A_round_over_every_obstacle_ends_where_it_began(int fps)
    {
        var seen = new Dictionary<string, Vector3>();
        // Adds a script command that stores where he is under the word that follows, so places
        // along the way can be checked after the run.
        Script.Commands["note"] = words => seen[words[0]] = Player.GetPosition();
        // Each "look 320 0" is a quarter turn to the right, 320 x 0.28125 = 90 degrees. W thus
        // leads along +z, then +x, then -z; D brings him back to x = 0 and S backwards to the
        // start.
        Play(28, fps, Round);

        // On the way two frame rates are never more than 5 cm apart: the run-up ends at a slightly different speed.
        AssertNear(new(-6, 1.08f, 9.9f), seen["landing"], 0.05f);
        AssertNear(new(8.83f, 0.14f, 3.87f), seen["kerb"], 0.05f);
        AssertNear(new(0, 0, -10.25f), seen["room"], 0.05f);
        // The end is held to 2 mm, much closer than the points on the way, because he comes to
        // rest where he began.
        AssertNear(Vector3.Zero, Player.GetPosition(), 0.002f);
    }

    [Fact]
    public void Who_walks_into_the_pit_gets_out_by_its_steps()
    {
        Player.SetPosition(new(2.5f, 0, 4));
        // Who was just put somewhere does not fall yet.
        Play(7, 60, "1 key W down\n3 key W up");
        // 1.2 m below the yard is the floor of the pit. It shows that he really went in before he
        // climbs out.
        Assert.Equal(-1.2f, Player.GetPosition().Y, 0.01f);
        Play(2, 60, "0 key D down\n1.5 key D up");
        Assert.Equal(0, Player.GetPosition().Y, 0.01f);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(240)]
    public void Who_falls_off_the_world_comes_back_to_safe_ground(int fps)
    {
        Player.SetPosition(new(-34, 0, 0));
        Play(5, fps, "2 key A down\n2.5 key A up");
        // He has left the edge and is below the ground. The next five seconds pass without any
        // input, so it is the game that brings him back.
        Assert.Equal(-1.7f, Player.GetPosition().Y, 0.15f);
        Play(5, fps, "");
        // He returns near the edge where he left, not to the place where the scene started him.
        AssertNear(new(-35.2f, 0, 0), Player.GetPosition(), 0.3f);
    }

    [Theory]
    [InlineData(0, 5.9f, 0, 0.03f)]
    [InlineData(0, 6.1f, 0, 6.1f)]         // too high for the ground to matter
    [InlineData(-6, -0.8f, 9, 1.11f)]      // under the landing: on top of it
    public void The_player_is_put_on_the_ground(float x, float y, float z, float feet)
    {
        // He is set 3 cm above what he stands on: 0.03 over the yard, and 1.11 over the landing,
        // where walking feet are at 1.08.
        Player.SetPosition(new(x, y, z));
        AssertNear(new(x, feet, z), Player.GetPosition(), 0.001f);
    }

    [Theory]
    [InlineData("key W down", "focus off")]
    [InlineData("key W down", "minimise on")]
    [InlineData("pad left 0 1", "pad gone")]
    [InlineData("pad left 0 1", "focus off")]
    [InlineData("pad up down", "pad gone")]
    [InlineData("pointer 1 down 270 350", "focus off")]
    public void Nothing_stays_pressed_that_can_no_longer_be_let_go(string push, string loss)
    {
        // Without this binding "pad up down" would not make him walk, and that case would test
        // nothing.
        Input.Bind("Walk forward", "W", "Pad up");
        // The push begins at 2 s and is never let go in the script. Only the loss can end it.
        Play(3, 60, "2 " + push);
        var walked = Player.GetPosition();
        Assert.True(walked.Z > 2);
        // Focus and window come back at 0.5 s. The half second after that shows whether something
        // still counts as pressed.
        Play(1, 60, $"0 {loss}\n0.5 focus on\n0.5 minimise off");
        AssertNear(walked, Player.GetPosition(), 0.001f);
    }

    /// <summary>At each angle, with the nearer end of the thing right before him.</summary>
    [Fact]
    public void Nobody_stands_still_before_what_he_could_walk_round()
    {
        List<string> held = [];
        var thing = new SceneObject("Machine") { Position = new(0, 0.5f, -30) };
        thing.Add<BoxCollider>().Size = Vector3.One;
        // 36 headings with two sides each make 72 walks past the same box.
        for (int heading = 0; heading < 360; heading += 10)
            foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            {
                var ahead = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, heading, 0));
                // The horizontal direction turned a quarter to the right: ahead (0, 0, 1) gives
                // (1, 0, 0).
                var right = new Vector3(ahead.Z, 0, -ahead.X);
                // Half as wide as it looks from there.
                float width = (MathF.Abs(ahead.X) + MathF.Abs(ahead.Z)) / 2;
                // He starts 1.5 m before the middle and 3 cm inside the edge, so walking straight
                // on he just meets it.
                var start = thing.Position with { Y = 0 } - 1.5f * ahead + side * (width - 0.03f) * right;
                Player.SetPosition(start);
                Player.SetHorizontalRotateAngle(heading);
                Play(1.5, 60, "0 key W down\n1.5 key W up");
                // 3 m along the heading takes him from 1.5 m before the box to 1.5 m behind it.
                // Sliding along its front sideways does not count.
                if (Vector3.Dot(Player.GetPosition() - start, ahead) < 3) held.Add($"{heading} {side}: {Player.GetPosition() - start:0.0}");
            }
        Assert.Empty(held);
    }

    [Theory]
    [InlineData(0.2f, false)]
    [InlineData(0.3f, true)]
    [InlineData(0.5f, true)]
    public void Whoever_sees_floor_between_two_machines_gets_through(float gap, bool isWideEnough)
    {
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
            new SceneObject("Machine") { Position = new(side * (1 + gap) / 2, 0.5f, -30) }.Add<BoxCollider>().Size = Vector3.One;
        for (int heading = -20; heading <= 20; heading += 10)
        {
            // Starts 0.9 m from the middle of the gap's near end, which is at z = -30.5. Every
            // heading from -20 to 20 thus points into the opening.
            Player.SetPosition(Vector3.Transform(new(0, 0, -0.9f), Maths.Euler(0, heading, 0)) + new Vector3(0, 0, -30.5f));
            Player.SetHorizontalRotateAngle(heading);
            Play(1.5, 60, "0 key W down\n1.5 key W up");
            // Not round them.
            var end = Player.GetPosition();
            // The far side of the boxes is at z = -29.5. Someone who had gone round them would end
            // farther out than 1.2 m, so that is no passage. Where the gap is too narrow, no
            // heading may get through.
            Assert.True((end.Z > -29 && MathF.Abs(end.X) < 1.2f) == isWideEnough, $"{heading}: {end}");
        }
    }

    [Theory]
    [InlineData(QVInteractableType.QVType.FarmField_CageChicken)]
    [InlineData(QVInteractableType.QVType.FarmField_CageCow)]
    [InlineData(QVInteractableType.QVType.FarmField_CagePig)]
    public void Whoever_stands_in_a_pen_leaves_it_on_every_side(QVInteractableType.QVType pen)
    {
        var place = new Vector3(0, 0, -30);
        Exhibit.Of(ObjectPoolManager.KeyOf((QVEntityTypeContainer)pen), null).Position = place;
        List<int> caught = [];
        for (int heading = 0; heading < 360; heading += 15)
        {
            // He starts off the middle, so the walls lie at different distances and he meets them
            // at different places.
            Player.SetPosition(place + new Vector3(0.6f, 0, 0.6f));
            Player.SetHorizontalRotateAngle(heading);
            Play(2.5, 60, "0 key W down\n2.5 key W up");
            var way = Vector3.Abs(Player.GetPosition() - place);
            // Out means more than 2.4 m along x or z. Taking the larger one lets him leave through
            // any side.
            if (MathF.Max(way.X, way.Z) < 2.4f) caught.Add(heading);
        }
        Assert.Empty(caught);
    }

    /// <summary>Walks and turns without sense for four minutes, as children do.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Nobody_gets_stuck_or_falls_through(int seed)
    {
        var chance = new Random(seed);
        // Places close to obstacles. Every fourth walk begins at one of them, and the three that
        // follow go on from wherever he got to.
        Vector3[] traps = [new(6, 0, -7.5f), new(-3, 0, -12.5f), new(0, 0, -8), new(4.5f, 0, 8), new(-6, 0, 5), new(8, 0, 4)];
        for (int i = 0; i < 120; i++)
        {
            if (i % 4 == 0) Player.SetPosition(traps[chance.Next(traps.Length)]);
            Player.SetHorizontalRotateAngle(chance.Next(360));
            Play(2, 60, "0 key W down\n2 key W up");
            // The floor of the pit, at -1.2, is the lowest place he can stand on; the extra
            // centimetre is for rounding.
            Assert.True(Player.GetPosition().Y > -1.21f, $"fell to {Player.GetPosition()}");
        }
        // From wherever it is, some direction is open.
        var place = Player.GetPosition();
        // The twelve short walks follow on from one another, but the distance is measured from the
        // first place. One that takes him more than 0.8 m away proves that he is not stuck.
        float farthest = 0;
        for (int heading = 0; heading < 360; heading += 30)
        {
            Player.SetHorizontalRotateAngle(heading);
            Play(0.5, 60, "0 key W down\n0.5 key W up");
            farthest = MathF.Max(farthest, Vector3.Distance(place, Player.GetPosition()));
        }
        Assert.True(farthest > 0.8f, $"stuck at {place}");
    }
}
