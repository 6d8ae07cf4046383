/*
 * Puts a camera and guests into an empty scene, gives the guests speech bubbles from the pool and
 * checks what can be read on the screen. The tests show a menu or a talk, play some frames so that
 * the bubble can place or hide itself, and only then look at it. Whether it is read is told by its
 * pivot being active; where it lies is told by projecting the edges of its order plate through the
 * camera. The later tests add what competes for the same space, the delivery slide and the card
 * pad.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class BubbleTests : GameTest
{
    [Fact]
    public void A_bubble_is_read_past_those_who_stand_between_but_not_through_walls()
    {
        var eye = new SceneObject("Eye") { Position = new(0, 1.6f, 0) };
        eye.Add<Camera>();
        var guest = new SceneObject("Guest") { Position = new(1, 0, 6) };
        var bubble = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, guest)!;
        bubble.LocalPosition = new(0, 1.7f, 0);
        bubble.ShowChatDialogMenu([QVMenuType.QVType.Bread], null, 0);
        Frames(2);
        // The guest stands about six units away, yet the board has to hang 1.5 to 1.8 from the
        // eye. Being drawn that close is what lets it be read past people in between.
        var board = bubble._pivot!.Parent!;
        Assert.InRange(Vector3.Distance(eye.Position, board.Position), 1.5f, 1.8f);

        // At z = 4 the wall is in front of the guest but behind the board, so the bubble hides
        // only if the view is tested as far as the guest and not just to the board.
        var wall = new SceneObject("Wall") { Position = new(0, 0, 4), Layer = TagName.LayerOf(TagName.LayerObstacle) };
        wall.Add<BoxCollider>().Size = new(10, 10, 0.2f);
        Frames(2);
        Assert.False(bubble._pivot.IsActive);
    }

    [Fact]
    public void Of_two_that_speak_behind_each_other_the_nearer_one_is_read()
    {
        new SceneObject("Eye") { Position = new(0, 1.6f, 0) }.Add<Camera>();
        // From the eye, the second guest is almost in line with the first, 0.1 aside at a depth of
        // 5, while the third is 3 aside and covered by nobody.
        var (near, far, aside) = (Say(0, 3), Say(0.1f, 5), Say(3, 5));
        Frames(3);
        Assert.Equal((true, false, true), (IsRead(near), IsRead(far), IsRead(aside)));
        // With the nearer bubble gone the farther one has to come back by itself; nobody calls it
        // to show again.
        near.DestroySelf();
        Frames(2);
        Assert.True(IsRead(far));

        static bool IsRead(QVPfCustomerChatDialog bubble) => bubble._pivot!.IsActive;
        static QVPfCustomerChatDialog Say(float x, float z)
        {
            var bubble = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, new SceneObject("Guest") { Position = new(x, 0, z) })!;
            bubble.LocalPosition = new(0, 1.7f, 0);
            bubble.ShowChatDialogTalk("Hello?", null, null, 0);
            return bubble;
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void An_order_leaves_the_face_free(int dishes)
    {
        new SceneObject("Eye") { Position = new(0, 1.6f, 0) }.Add<Camera>();
        var guest = new SceneObject("Guest") { Position = new(0.3f, 0, 2.5f), LocalEuler = new(0, 180, 0) };
        var bubble = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, guest)!;
        // The guest is turned by 180 degrees to face the eye, so the offset of 0.52 points to the
        // left on the screen: 0.3 - 0.52 puts the bubble at x = -0.22.
        bubble.LocalPosition = new(0.52f, 1.22f, 0.1f);
        bubble.ShowChatDialogMenu([.. Enumerable.Repeat(QVMenuType.QVType.Bread, dishes)], null, 0);
        Frames(30);
        var plate = bubble._rootOrderMenu!.Rectangle!;
        float right = Camera.Main!.ToScreen(plate.Object.ToWorld(new(plate.High, 0))).X, face = Camera.Main.ToScreen(new(0.3f, 1.6f, 2.5f)).X;
        // The plate's right edge must stay at least 60 pixels left of the face, and not leave the
        // screen on the left, however many dishes it lists.
        Assert.InRange(right, 0, face - 60);
    }

    /// <summary>As at the till, where a delivery hangs below the goal.</summary>
    [Theory]
    [InlineData(1, 1280, 0, 24)]
    [InlineData(2, 1280, 0, 24)]
    [InlineData(4, 1280, 0, 24)]
    [InlineData(2, 960, 0, 24)]
    // Below the goal, where only the delivery is in its way.
    [InlineData(2, 1280, 0.2f, 14)]
    public void An_order_is_read_beside_the_delivery(int dishes, int width, float aside, float tilt)
    {
        Script.Parse([$"0 resize {width} 720"]).Play();
        var eye = new SceneObject("Eye") { Position = new(0, 1.75f, 1), LocalEuler = new(tilt, 180, 0) }.Add<Camera>();
        new SceneObject("Events").Add<EventSystem>();
        var hud = Screens.Hud(new SceneObject("Screen").Screen(Look.Hud));
        hud.ShowAllUI(true);
        var slide = hud.UICurrentOrder!._slide!;
        slide.Show(true, withEffect: false);
        // The slide needs an order to show, and it is opened without its effect so that it stands
        // in its final place at once.
        QVGameManager.Instance!.Order.AddNewOrder(QVInteractableType.QVType.Cooker_Pan, 1, true, 100);
        var delivery = slide.Object.Rectangle!;
        var bubble = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, new SceneObject("Guest") { Position = new(aside, 0, -0.9f) })!;
        bubble.LocalPosition = new(0.52f, 1.22f, 0.1f);
        bubble.ShowChatDialogMenu([.. Enumerable.Repeat(QVMenuType.QVType.Bread, dishes)], null, 0);
        Frames(30);
        // A hidden bubble would make the check of its place below meaningless.
        Assert.True(bubble._pivot!.IsActive);
        var plate = bubble._rootOrderMenu!.Rectangle!;
        Vector3 low = eye.ToScreen(plate.Object.ToWorld(new(plate.Low, 0))), high = eye.ToScreen(plate.Object.ToWorld(new(plate.High, 0)));
        // Screen Y grows upwards here. The plate may lie wholly to the right of the delivery or
        // wholly below it; one of the two is enough.
        Assert.True(low.X > delivery.Centre.X + delivery.Size.X / 2 || high.Y < delivery.Centre.Y - delivery.Size.Y / 2, $"{low} {high}");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void What_is_paid_for_by_card_shows_beside_the_pad(int dishes)
    {
        var eye = new SceneObject("Eye") { Position = new(0, 1.75f, 1), LocalEuler = new(24, 180, 0) }.Add<Camera>();
        new SceneObject("Events").Add<EventSystem>();
        var pad = Pool.PopupObject<QVPfUICheckoutCard>(QVObjectPoolItemType.QVPfUICheckoutCard, null)!;
        pad._pivot!.SetActive(true);
        var bubble = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, new SceneObject("Guest") { Position = new(0, 0, -0.9f) })!;
        bubble.LocalPosition = new(0.52f, 1.22f, 0.1f);
        bubble.ShowChatDialogMenu([.. Enumerable.Repeat(QVMenuType.QVType.Bread, dishes)], null, 0);
        Frames(30);
        Assert.True(bubble._pivot!.IsActive);
        var plate = bubble._rootOrderMenu!.Rectangle!;
        // The camera looks towards negative Z. The plate's left edge may reach at most 20 pixels
        // over the pad's right edge.
        Assert.True(eye.ToScreen(plate.Object.ToWorld(new(plate.Low, 0))).X > pad._pivot.Rectangle!.High.X - 20);
    }
}
