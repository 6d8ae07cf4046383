/*
 * Builds the object tree of a guest's speech bubble on a canvas in the world and hands its pieces
 * to QVPfCustomerChatDialog. Build makes one cloud for ordered dishes and two for talk, with and
 * without a face, all over one shared tip. Cloud draws the white plate and Line the text on it.
 * The dialog is added last, since its fields take objects that must exist by then.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The bubble over a guest's head. Its tip is where the object stands.</summary>
static class SpeechBubble
{
    /// <summary>
    /// Sizes below are in canvas units: the widest cloud, 560, comes to about 1.79 m, and the tip
    /// lifts the clouds by about 0.11 m.
    /// </summary>
    const float MetresAUnit = 0.0032f, Tip = 34;

    public static void Build(SceneObject root)
    {
        var board = new SceneObject("Board", root) { LocalScale = new(MetresAUnit) };
        board.Add<Rectangle>(area => area.SizeDelta = Vector2.Zero);
        board.Add<Canvas>(canvas => canvas.IsInWorld = true);
        // It swings out from the head that speaks.
        board.KeepsSides();
        var pivot = board.Area("_pivot", Look.Middle, default, default);

        var tip = pivot.Area("Tip", Look.Bottom, new(0, Tip), new(44));
        // Turned about its middle, the square of 44 reaches 31 units down from height 34, so its
        // corner ends just above the object's own position.
        tip.Rectangle!.Pivot = Look.Middle;
        tip.LocalEuler = new(0, 0, 45);
        tip.Fill(Look.White, 8);

        var menu = Cloud(pivot, "_rootOrderMenu", new(152, 140));
        const float Dish = 112;
        menu.Add<GridLayout>(grid => (grid.Cell, grid.Columns, grid.Side) = (new(Dish), QVPfCustomerChatDialog.DishesInRow, Look.Middle));
        Image[] icons = [.. Enumerable.Range(0, 4).Select(i => menu.Icon($"_iconMenus_{i}", Look.Middle, default, Dish))];

        var talk = pivot.Area("_rootTalk", Look.Bottom, default, default);
        talk.Rectangle!.FollowsReading = true;
        var withFace = Cloud(talk, "_rootWithEmoji", new(560, 150));
        var face = withFace.Icon("_iconEmoji", Look.Left, new(22, 0), 104);
        var noFace = Cloud(talk, "_rootNoEmoji", new(480, 150));
        // Text 0 goes with the face and text 1 without. The face ends at 22 + 104 = 126, so its
        // text starts at 138.
        Label[] texts = [Line(withFace, "_textTalks_0", 138), Line(noFace, "_textTalks_1", 26)];
        root.Add<QVPfCustomerChatDialog>(bubble =>
        {
            (bubble._pivot, bubble._rootOrderMenu, bubble._rootTalk, bubble._rootWithEmoji, bubble._rootNoEmoji) = (pivot, menu, talk, withFace, noFace);
            (bubble._iconMenus, bubble._iconEmoji, bubble._textTalks) = (icons, face, texts);
        });
    }

    /// <summary>A white plate over the tip.</summary>
    static SceneObject Cloud(SceneObject parent, string name, Vector2 size)
    {
        var cloud = parent.Area(name, Look.Bottom, new(0, Tip), size);
        var back = cloud.Over("Back");
        // The order menu has a grid on the cloud itself, which would otherwise give the plate a
        // cell among the dishes.
        back.Rectangle!.IgnoresLayout = true;
        back.Over("Plate").Plate(new(0xffffff, 0xfff8ea, 0xffffff), 44);
        return cloud;
    }

    static Label Line(SceneObject cloud, string name, float left) =>
        cloud.Over(name, left, 14, 26, 14)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour, label.Wraps) = (40, 20, Look.Middle, Look.Ink, true));
}
