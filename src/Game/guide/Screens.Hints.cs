/*
 * Builds the object trees of the hints that the components of the guide then move. A builder gives
 * its root a canvas with an order, hangs the parts below a pivot and hands their references to the
 * component that it adds; the component shows and hides that pivot while the root stays on.
 * HandAtButton is the exception without a canvas, since it sits on an element of another screen.
 * Hand and Line make the parts that several hints share, and both lessons go through Lesson. A new
 * part needs both its place in the tree and its reference in the component.
 */
using Engine;

namespace Game;

/// <summary>What shows a new player the way. Nothing of it takes a click from what lies below.</summary>
static partial class Screens
{
    const float PointerSize = 104;

    /// <summary>It stands on its fingertip, so that it pulses and turns about the point that it shows.</summary>
    static (SceneObject Place, Image Picture) Hand(this SceneObject parent, string name)
    {
        // Has no size: it is the point that the components move, scale and turn, while the picture
        // keeps its 104 units inside it.
        var place = parent.Area(name, Look.Middle, default, default).KeepsSides();
        var picture = place.Area("Hand", Look.Middle, default, new(PointerSize));
        picture.Rectangle!.Pivot = Icons.Fingertip;
        return (place, picture.Add<Image>(image => image.Sprite = Icons.PointingHand));
    }

    static void TapHand(SceneObject root)
    {
        // The order to begin with. SetTapTarget sets it again, to that of the target's own screen
        // if the target is not in the world.
        root.Screen(Look.Hints);
        var pivot = root.Over("_pivot");
        var (place, picture) = pivot.Hand("_moveObject");
        // Hangs on the place and not on the pivot, so it travels with the fingertip without being
        // moved itself.
        var ring = place.Icon("_ring", Look.Middle, default, 120, Icons.Ring);
        // Off until _SpreadRing first finds a tap that is over; otherwise it would show at full
        // strength before.
        ring.Enabled = false;
        root.Add<QVPfUITutorialTap>(hand => (hand._pivot, hand._moveObject, hand._ring) = (pivot, place, ring));
    }

    static void DragHand(SceneObject root)
    {
        root.Screen(Look.Hints);
        var pivot = root.Over("_pivot");
        var trail = pivot.Line("_trail", 26, Colour.White.WithCover(0.5f));
        var (place, _) = pivot.Hand("_moveObject");
        // The component's own click time is 0, which leaves out pressing and releasing. The 0.15
        // here makes the hand shrink before the drag and grow back after it.
        root.Add<QVPfUITutorialDrag>(hand => (hand._pivot, hand._moveObject, hand._trail, hand._clickTime) = (pivot, place, trail, 0.15f));
    }

    /// <summary>A bar that is stretched from one point to another.</summary>
    static SceneObject Line(this SceneObject parent, string name, float width, Colour colour)
    {
        // The length starts at 0 and is set by QVTutorialBase.Stretch, which keeps the width.
        // Stretch puts the line on its first point and turns it there, hence the pivot at the left
        // end.
        var line = parent.Area(name, Look.Middle, default, new(0, width));
        line.Rectangle!.Pivot = Look.Left;
        line.Fill(colour, width / 2);
        return line;
    }

    /// <summary>For films of the game: it lies over everything and follows the pointer.</summary>
    public static void HandForFilms(SceneObject root)
    {
        root.Screen(Look.Pointer);
        var pivot = root.Over("_pivot");
        var (place, _) = pivot.Hand("_moveObject");
        place.Rectangle!.At(Look.BottomLeft, default, default);
        root.Add<QVPfUIHandSimulator>(hand => (hand._pivot, hand._moveObject) = (pivot, place));
    }

    /// <summary>
    /// Hangs on a button as its child. It has no size, ignores the layout so that it does not push
    /// its neighbours, and is drawn last so that they do not cover it. The place of the hand is
    /// itself the pivot.
    /// </summary>
    static void HandAtButton(SceneObject root)
    {
        root.Add<Rectangle>(area => (area.SizeDelta, area.IgnoresLayout, area.IsDrawnLast) = (default, true, true));
        var (pivot, picture) = root.Hand("_pivot");
        root.Add<QVPfUIHandClick>(hand => (hand._pivot, hand._imageHand) = (pivot, picture));
    }

    static void LineToTarget(SceneObject root)
    {
        // Below the reticle, and its end at the player stays clear of the buttons.
        root.Screen(Look.Markers);
        var pivot = root.Over("_pivot");
        // The start circle swings between this cover of 0.7 and the 0.3 given below, by default
        // half a second each way.
        var dot = Colour.White.WithCover(0.7f);
        // Stays where it is, 196 above the lower edge; the component reads its position in each
        // frame as the beginning of the line.
        var start = pivot.Area("_rootForImage", Look.Bottom, new(0, 196), new(16));
        // The bar itself is clear and serves as a frame. The arrows lie over its whole area, so
        // they stretch with it, and the component works out from its length how many to show.
        var line = pivot.Line("_line", 28, Colour.Clear);
        var arrows = line.Over("_imageLineToTarget").Add<RawImage>(image =>
            (image.Texture, image.Colour) = (Icons.Chevron.Picture, Colour.White.WithCover(0.8f)));
        var circle = start.Fill(dot, 8);
        // Its place here does not matter, since the component moves it onto the target before it
        // shows the pivot.
        var mark = pivot.Area("_imageEndCircle", Look.Middle, default, new(16)).Fill(dot, 8);
        root.Add<QVPfUITutorialDirectionToTarget>(hint =>
        {
            (hint._pivot, hint._rootForImage, hint._line, hint._imageLineToTarget) = (pivot, start, line, arrows);
            (hint._imageAimCircle, hint._imageEndCircle) = (circle, mark);
            (hint._aimCircleColorStart, hint._aimCircleColorEnd) = (dot, dot.WithCover(0.3f));
        });
    }

    static void ArrowAtBorder(SceneObject root)
    {
        const float Size = 104;
        root.Screen(Look.Hints);
        var pivot = root.Over("_pivot");
        var arrow = pivot.Area("_arrowImage", Look.Middle, default, new(Size));
        // Position and turn go by the tip, so the tip stays on its point whichever way the arrow
        // faces.
        arrow.Rectangle!.Pivot = Icons.BorderArrowTip;
        arrow.Add<Image>(image => image.Sprite = Icons.BorderArrow);
        // A child of the arrow, so it is carried along when the arrow moves or turns.
        var mark = arrow.Write("_imageExclamation", Look.Middle, new(-6, 0), new(Size), 54, Look.White, "!").Outlined(3, Colour.Of(Look.Buy.Edge));
        root.Add<QVPfUITargetIndicator>(hint => (hint._pivot, hint._arrowImage, hint._imageExclamation) = (pivot, arrow, mark.Object));
    }

    static void CheckoutBubble(SceneObject root)
    {
        // Between the keys and the guest, who are where they are.
        root.Screen(Look.Hints).KeepsSides();
        var pivot = root.Over("_pivot");
        var line = pivot.Line("_line", 6, Look.Gold);
        var end = pivot.Area("_imageEndCircle", Look.Middle, default, new(26));
        var mark = end.Fill(Look.Gold, 13);
        var card = pivot.Area("_rootForImage", Look.BottomLeft, default, new(432, 262));
        // A point without size near the upper right corner of the card. As a child it keeps its
        // place there when the card is moved.
        var start = card.Area("_lineParent", Look.TopRight, new(-8, -60), default);
        card.Rectangle!.FollowsReading = true;
        card.Shadow(30);
        card.Over("Plate").Plate(Look.Paper, 30, 4);
        var icon = card.Icon("_iconPaymentType", Look.TopLeft, new(18, -26), 112);
        // Icon and text share the width of 432: the icon ends at 18 + 112 = 130, the text runs
        // from 140 to 412 and leaves 20 at the edge. The price below has the same margin, 392 + 2
        // * 20. Change these sizes together.
        var text = card.Write("_textDescription", Look.TopLeft, new(140, -18), new(272, 142), 34, Look.Ink).Wrapped();
        var price = card.Write("_textPrice", Look.Bottom, new(0, 18), new(392, 70), 46, Look.Gold);
        root.Add<QVPfUITutorialCheckoutChatDialog>(hint =>
        {
            (hint._pivot, hint._rootForImage, hint._lineParent, hint._line, hint._imageEndCircle) = (pivot, card, start, line, mark);
            (hint._iconPaymentType, hint._textDescription, hint._textPrice) = (icon, text, price);
        });
    }

    /// <summary>The phone by default, since it is the only button that is introduced.</summary>
    static void NewButton(SceneObject root)
    {
        // It waits for a press that must not do anything else.
        root.Screen(Look.Hints, needsPointer: true);
        // Clear but touchable, over the whole screen: it catches the press, so that no button
        // below gets it.
        root.Over("Touch").Fill(Colour.Clear, isTouchable: true);
        // Holds the dimming, the card and the prompt, so that one switch clears them all when the
        // icon flies. The icon hangs on the root and stays.
        var words = root.Over("_words");
        words.Over("Dim").Fill(Look.Dim);
        var card = words.Area("Card", Look.Middle, new(0, -210), new(860, 200));
        card.Shadow(34);
        card.Over("Plate").Plate(Look.Paper, 34, 4);
        var text = card.Write("_textDescription", Look.Middle, default, new(780, 160), 42, Look.Ink).Wrapped();
        var next = words.Write("_textTapToContinue", Look.Middle, new(0, -370), new(860, 60), 36, Look.White).Key("Common_ClickToContinue").Outlined(3, Look.Ink);
        var icon = root.Icon("_icon", Look.Middle, new(0, 110), 84, Icons.Of(Icons.Sign.Phone));
        // The icon pops up at 4 * 84 = 336 units and shrinks to 84 in its flight. Set this before
        // the component is added, because its OnCreate takes this scale as the size to grow to.
        icon.Object.LocalScale = new(4);
        root.Add<QVPfUITutorialMenuButton>(hint => (hint._icon, hint._words, hint._textDescription, hint._textTapToContinue) = (icon, words, text, next));
    }

    static void LookLesson(SceneObject root) => Lesson(root, new QVPfUITutorialInputControlRotate(), static keys =>
    {
        keys.Icon("Left", Look.Left, new(4, 0), 50, Icons.ArrowLeft).Colour = Look.SoftInk;
        keys.Icon("Right", Look.Right, new(-4, 0), 50, Icons.ArrowRight).Colour = Look.SoftInk;
        var mouse = keys.Icon("Mouse", Look.Middle, default, 110, Icons.Mouse);
        mouse.Colour = Look.Ink;
        Sway(mouse.Object);
    });

    static void WalkLesson(SceneObject root) => Lesson(root, new QVPfUITutorialInputControlMove(), static keys =>
    {
        (string Name, float X, float Y)[] caps = [("W", 0, 28), ("A", -58, -28), ("S", 0, -28), ("D", 58, -28)];
        for (int i = 0; i < caps.Length; i++)
        {
            // The caps are 52 wide and 58 apart, so 6 units stay between them. The row takes 2 *
            // 58 + 52 = 168 of the 190 that Lesson gives.
            var cap = keys.Area("Key", Look.Middle, new(caps[i].X, caps[i].Y), new(52));
            cap.Over("Plate").Plate(Look.Card, 12, 3);
            cap.Write("Name", Look.Middle, default, new(44), 30, Look.Ink, Input.CapOf(caps[i].Name));
            // The caps start after 0.4, 0.9, 1.4 and 1.9 seconds, one after the other in the order
            // of the array.
            cap.ScaleTo(0.82f, 0.25f).After(0.4f + i * 0.5f).Repeat(-1, swing: true);
        }
    });

    /// <summary>A small card low in the middle, which leaves the view free, above the name of what is aimed at. The goal says the words.</summary>
    static void Lesson(SceneObject root, QVPfUITutorialDialogBase lesson, Action<SceneObject> drawKeys)
    {
        root.Screen(Look.Hints);
        var card = root.Area("_pivot", Look.Bottom, new(0, 316), new(238, 170));
        card.Shadow(34);
        card.Over("Plate").Plate(Look.Paper, 34, 4);
        var keys = card.Area("_rootKeys", Look.Middle, default, new(190, 140)).KeepsSides();
        // The pictures for keys and for touch are both built, whatever the device is now. OnFrame
        // of the lesson shows one of them, so a change of device in the middle of a lesson is
        // followed.
        drawKeys(keys);
        var finger = card.Area("_rootFinger", Look.Middle, default, new(190, 140));
        var thumb = finger.Icon("Thumb", Look.Middle, default, 120, Icons.Thumb);
        thumb.Colour = Look.Ink;
        Sway(thumb.Object);
        (lesson._pivot, lesson._rootKeys, lesson._rootFinger) = (card, keys, finger);
        // Comes after the references are set: OnCreate hides the card through _pivot, and without
        // it the card would stand there from the beginning.
        root.Add(lesson, null);
    }

    /// <summary>
    /// Replaces the whole offset, so it suits pictures that were placed with an offset of zero, as
    /// both callers do; another offset would be lost.
    /// </summary>
    static void Sway(SceneObject picture) =>
        Tweens.Value(picture, -30, 30, 0.8f, x => picture.Rectangle!.Offset = new(x, 0)).With(Ease.InOutSine).Repeat(-1, swing: true);
}
