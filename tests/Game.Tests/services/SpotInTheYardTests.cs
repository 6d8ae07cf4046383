/*
 * Checks in the yard scene that an open reward card keeps all input from the player behind it. The
 * player is first placed before a box that the E key would pick up, then the card is shown and a
 * script walks, looks, presses keys and drags two pointers. Position, view and empty hands must be
 * as before.
 */
using static Game.QVRewardElement;

namespace Game.Tests;

public sealed class SpotInTheYardTests() : YardTest(HandsGallery.Scene)
{
    [Fact]
    public void Nothing_behind_a_spot_can_be_touched_and_the_view_stays()
    {
        Play(1, 60, "0 face ContainerBox_FarmProduce 1.6");
        var (place, view) = (Player.GetPosition(), Engine.Camera.Main!.Object.Rotation);
        int told = 0;
        Managers.Instance!.ShowRewardADWrapper(QVRewardADType.CollectTipBox, null, (_, _, _, _) => told++);
        Play(3, 60, """
            0.2 key W down
            0.8 look 300 0
            1 key Tab down
            1.1 key Tab up
            1.2 key R down
            1.3 key R up
            1.5 pointer 0 down 700 800
            1.6 pointer 0 move 900 400
            1.8 pointer 0 up 900 400
            2 pointer 1 down 300 200
            2.2 pointer 1 move 500 300
            2.4 pointer 1 up 500 300
            2.6 key V down
            2.7 key V up
            2.8 key W up
            """);
        Assert.Equal(0, told);
        // The press that thanks for it is no press on what lies behind.
        Play(2, 60, "0 key E down\n0.1 key E up");
        // The same key that closes the card would take the box, so the hands are checked right
        // after it.
        Assert.Equal((1, null), (told, Player.GetHoldingContainerBox()));
        AssertNear(place, Player.GetPosition(), 0.001f);
        Assert.True(Engine.Maths.Angle(view, Engine.Camera.Main!.Object.Rotation) < 0.1f);

        // With the card gone the same press takes the box, which proves that it was in reach all
        // the time.
        Play(1, 60, "0.1 key E down\n0.2 key E up");
        Assert.NotNull(Player.GetHoldingContainerBox());
    }
}
