/*
 * Checks the hints that guide the player: the tapping hand, the clicking hand, the line to a
 * target and the arrow at the screen's edge. Most tests pop a hint from the pool, start it and let
 * frames run before they look at what is visible. The arrow's place is a pure calculation and is
 * checked with numbers alone. The constructor provides one button on a dialog screen as a target.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

public sealed class HintTests : GameTest
{
    readonly SceneObject button;

    public HintTests()
    {
        button = new SceneObject("Screen").Screen(Look.Dialogs).Button("Button", Look.Go, Look.Middle, new(300, 40), new(200, 100)).Object;
    }

    /// <summary>
    /// The hand object itself may be alive while it waits or hides; what the player sees is the
    /// moving part.
    /// </summary>
    static bool IsShown(QVPfUITutorialTap hand) => hand._moveObject!.IsActive;

    /// <summary>
    /// Ends without a frame after the release, so the caller has to run one before the release
    /// counts.
    /// </summary>
    static void Press()
    {
        Input.Send(InputEvent.Pointer(0, true, new(50, 50)));
        Frames(1);
        Input.Send(InputEvent.Pointer(0, false, new(50, 50)));
    }

    [Fact]
    public void A_hand_shows_as_often_as_it_may_and_ends_with_the_next_press()
    {
        const QVTutorialID.TutorialID Lesson = QVTutorialID.TutorialID.DailyReport_CloseButton;
        // At most 2 showings are allowed for this lesson. The call returns null once they are used
        // up.
        QVPfUITutorialTap? Show() => QVPfUITutorialTap.TryToShowOnce(Lesson, 2, button, isInWorld: false, endsByTouch: true);

        // The press that opens it is still going on.
        Input.Send(InputEvent.Pointer(0, true, new(50, 50)));
        QVPfUITutorialTap? hand = null;
        // Opens the hand from within a frame, while the pointer is already down.
        Tweens.Later(null, 0, () => hand = Show());
        Frames(2);
        Input.Send(InputEvent.Pointer(0, false, new(50, 50)));
        Frames(3);
        // The release of that older press must not end the hand. It takes a whole press of its
        // own.
        Assert.True(IsShown(hand!));

        bool isTold = false;
        hand!.OnExit = () => isTold = true;
        Press();
        Frames(1);
        Assert.True(isTold && !hand.IsAlive());
        // The first showing came from the tween and this is the second, so the third call gets
        // null.
        Assert.NotNull(Show());
        Assert.Null(Show());
    }

    [Fact]
    public void A_hand_goes_with_its_button_and_lies_below_what_opens_later()
    {
        var hand = Pool.PopupObject<QVPfUITutorialTap>(Key.QVPfUITutorialTap, null)!;
        hand.IsTargetInWorld = false;
        hand.SetTapTarget(button);
        // The delay is half a second: after 20 frames the hand still waits, after 40 it shows.
        hand.StartTutorial(0.5f);
        Frames(20);
        Assert.False(hand.IsStarted);
        Frames(20);
        Assert.True(IsShown(hand));
        var later = new SceneObject("Later").Screen(Look.Dialogs);
        // Canvases are listed from back to front: the button's screen, the hand above it, and the
        // screen opened afterwards on top.
        Assert.Equal([button.Parent!, hand.Object, later], Canvas.Shown.ToArray().Select(static canvas => canvas.Object));

        // The hand is hidden with its target and not ended, so it comes back when the button does.
        button.SetActive(false);
        Frames(1);
        Assert.False(IsShown(hand));
        button.SetActive(true);
        Frames(1);
        Assert.True(IsShown(hand));
    }

    /// <summary>In a column at the edge of the screen, in a row at its lower end, and in Arabic.</summary>
    [Theory]
    [InlineData(1850, 700, 0, -98, false)]
    [InlineData(70, 700, 0, -98, true)]
    [InlineData(1600, 80, 136, 0, false)]
    public void The_hand_touches_its_button_and_covers_neither_that_nor_the_next_one_nor_the_name_of_the_key(float x, float y, float nextX, float nextY, bool beginsRight)
    {
        new SceneObject("Events").Add<EventSystem>();
        Screen.BeginsRight = beginsRight;
        var screen = new SceneObject("Column").Screen(Look.Dialogs).KeepsSides();
        // The button is 84 wide, so 42 less puts its centre at (x, y). Place 0 is the wanted one,
        // 1 and -1 are its neighbours on both sides; a step of -98 leaves a gap of 14 between
        // them.
        QVPfUISimpleButton Place(int place) =>
            screen.Button("Button", Look.Go, Look.BottomLeft, new(x - 42 + place * nextX, y - 42 + place * nextY), new(84), icon: Icons.Tick).ForKey("Phone", restsWhilePointing: false);
        var (wanted, next) = (Place(0), Place(1));
        Place(-1);
        var hand = Pool.PopupObject<QVPfUIHandClick>(Key.QVPfUIHandClick, wanted.Object)!;
        Frames(2);
        // The first frames let the layout settle, so that the centre point is the real one.
        hand.StartHandClick(wanted.GetCenterPoint());
        Frames(2);
        var picture = hand._imageHand!.Object;
        // Knuckles, palm and cuff of the picture.
        foreach (var part in (ReadOnlySpan<Vector2>)[new(0.36f, 0.72f), new(0.48f, 0.52f), new(0.66f, 0.3f)])
        {
            // The parts are fractions of the picture counted from its low corner: (0.36, 0.72)
            // lies 36 percent along its width and 72 percent along its height.
            var at = picture.ToWorld(new(picture.Rectangle!.Low + part * picture.Rectangle.Size, 0));
            Assert.False(Covers(wanted.Object, at), $"{part} lies on what it shows");
            Assert.False(Covers(next.Object, at), $"{part} lies on the next button");
            Assert.False(Covers(wanted.Object.Get<KeyName>()!._cap!, at), $"{part} lies on the key");
        }
        // The hand's own position is the point that touches, and it must lie on the button.
        Assert.True(Covers(wanted.Object, hand.Position));

        // Compares the distance from the centre with half the size on both axes. A point right on
        // the border is not covered, and an element without a rectangle covers nothing.
        static bool Covers(SceneObject element, Vector3 at) => element.Rectangle is { Centre: var centre, Size: var size }
            && MathF.Abs(at.X - centre.X) < size.X / 2 && MathF.Abs(at.Y - centre.Y) < size.Y / 2;
    }

    [Fact]
    public void A_hint_that_was_switched_off_while_it_waited_can_start_again()
    {
        var hand = Pool.PopupObject<QVPfUITutorialTap>(Key.QVPfUITutorialTap, null)!;
        hand.StartTutorial(1);
        // Switching it off breaks the wait of one second. If the old start were still noted, the
        // second one would be ignored.
        hand.Object.SetActive(false);
        hand.Object.SetActive(true);
        hand.StartTutorial(0);
        Assert.True(hand.IsStarted);
    }

    [Fact]
    public void The_line_shows_what_is_near_and_free()
    {
        new SceneObject("Eye").Add<Camera>();
        var (player, thing) = (new SceneObject("Player"), new SceneObject("Thing") { Position = new(0, 0, 5) });
        var line = Pool.PopupObject<QVPfUITutorialDirectionToTarget>(Key.QVPfUITutorialDirectionToTarget, null)!;
        // The last argument is the reach. At a distance of 5 the line still shows, at 5.01 it does
        // not.
        line.ShowLineToTarget(null, player, thing, 5);
        bool IsShown()
        {
            // Moves and switches need frames before the line follows, so each question runs two
            // first.
            Frames(2);
            return line._pivot!.IsActive;
        }
        Assert.True(IsShown());
        thing.Position = new(0, 0, 5.01f);
        Assert.False(IsShown());
        thing.Position = new(0, 0, 4);
        // Stands at 2, between the player at 0 and the thing at 4, on the layer that blocks the
        // view.
        var wall = new SceneObject("Wall") { Position = new(0, 0, 2), Layer = TagName.LayerOf(TagName.LayerObstacle) };
        wall.Add<BoxCollider>();
        Assert.False(IsShown());
        wall.SetActive(false);
        Assert.True(IsShown());
        // Sold, it waits in the pool for its next use.
        thing.SetActive(false);
        Assert.False(IsShown());
    }

    // The screen is 1920 wide, and the arrow keeps 32 from its edges.
    [Theory]
    [InlineData(960, 540, 5, null)]
    [InlineData(32, 540, 5, null)]
    [InlineData(31, 540, 5, new float[] { 32, 540, 180 })]
    [InlineData(5000, 540, 5, new float[] { 1888, 540, 0 })]
    [InlineData(960, 4000, 5, new float[] { 960, 1048, 90 })]
    // What is behind shows mirrored: on the left side of the picture when it is on the right of the player.
    [InlineData(-900, 540, -3, new float[] { 1888, 540, 0 })]
    [InlineData(700, 540, -3, new float[] { 1888, 540, 0 })]
    [InlineData(1220, 540, -3, new float[] { 32, 540, 180 })]
    // Straight behind it stays where it is.
    [InlineData(980, 700, -3, new float[] { 1888, 380, 0 })]
    [InlineData(940, 700, -3, new float[] { 32, 380, 180 }, true)]
    public void The_arrow_stands_on_the_side_to_which_the_player_must_turn(float x, float y, float depth, float[]? expected, bool isLeft = false)
    {
        // Beyond an edge the place is clamped: 5000 becomes 1920 - 32 = 1888. Behind the player
        // both axes are mirrored: (700, 540) becomes (1220, 540), which is right of the middle, so
        // the arrow goes to the right edge. (980, 700) becomes (940, 380), barely left of the
        // middle, and the arrow keeps to the side given by isLeft.
        var place = QVPfUITargetIndicator.PlaceOf(new(x, y, depth), new(1920, 1080), 32, isLeft);
        Assert.Equal(expected is not null, place.HasValue);
        // Where no arrow is expected the check above has said all. The pattern also unpacks the
        // place for the lines below.
        if (expected is null || place is not { } arrow) return;
        Assert.Equal(expected[0], arrow.At.X, 0.1f);
        Assert.Equal(expected[1], arrow.At.Y, 0.1f);
        Assert.Equal(expected[2], MathF.Round(arrow.Degrees));
    }
}
