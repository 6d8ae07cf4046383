/*
 * Builds lists and rows from the basic areas, plates, icons and labels of the same class. List
 * nests a clipped window with its content beside a bar with its thumb, hands these to a
 * ScrollView, and that view to the RecyclingList it returns. PictureRow and Locked derive their
 * inner measures from the given size and return the components that the caller still has to fill.
 */
using System.Numerics;
using Engine;

namespace Game;

static partial class Widgets
{
    /// <summary>A long list with a scroll bar on its right side; it covers its parent, less the margins.</summary>
    public static RecyclingList List(this SceneObject parent, string name, float left = 24, float low = 24, float right = 24, float high = 24)
    {
        const float BarWidth = 14;
        var root = parent.Over(name, left, low, right, high);
        // Invisible but touchable, so the gaps between rows take touches too.
        root.Fill(Colour.Clear, isTouchable: true);
        // The right margin of 24 is the bar's width and 10 of air.
        var window = root.Over("Window", 0, 0, BarWidth + 10);
        window.Add<RectangleMask>();
        // Anchored to both upper corners, the content takes the window's width and hangs from its
        // top edge; it has no height yet.
        var content = window.Area("Content", Look.Top, default, default);
        (content.Rectangle!.AnchorLow, content.Rectangle.AnchorHigh) = (new(0, 1), new(1, 1));

        var bar = root.Area("Bar", Look.Right, default, default);
        (bar.Rectangle!.AnchorLow, bar.Rectangle.AnchorHigh, bar.Rectangle.SizeDelta) = (Look.BottomRight, Look.TopRight, new(BarWidth, 0));
        bar.Plate(Look.Well, BarWidth / 2, 2);
        var thumb = bar.Over("Thumb");
        thumb.Plate(Look.Buy, BarWidth / 2, isTouchable: true);

        var view = root.Add<ScrollView>(scroll => (scroll.Content, scroll.Thumb, scroll.Bar) = (content, thumb, bar));
        return root.Add<RecyclingList>(list => list.View = view);
    }

    /// <summary>A card with a picture and two lines; what else it holds goes to its right end.</summary>
    public static (SceneObject Card, Image Picture, Label Title, Label Line) PictureRow(
        this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size, float reserved = 0)
    {
        var card = parent.Card(name, place, offset, size);
        // At 600 by 120 with 100 reserved, the picture plate is 100 wide, the text starts at 126
        // and has 600 - 126 - 20 - 100 = 354 left.
        float picture = size.Y - 20, start = picture + 26, width = size.X - start - 20 - reserved;
        var plate = card.Area("Plate", Look.Left, new(10, 0), new(picture));
        plate.Plate(Look.Well, 18, 2);
        var image = plate.Icon("Picture", Look.Middle, default, picture - 12);
        // It has no sprite yet and would be a white plate; Show enables it together with its
        // sprite.
        image.Enabled = false;
        var title = card.Write("Title", Look.Left, new(start, size.Y * 0.18f), new(width, size.Y * 0.42f), MathF.Min(size.Y * 0.3f, 36), Look.Ink);
        var line = card.Write("Line", Look.Left, new(start, size.Y * -0.2f), new(width, size.Y * 0.4f), MathF.Min(size.Y * 0.22f, 28), Look.SoftInk);
        return (card, image, title, line);
    }

    /// <summary>What can't be had yet: a lock, and the level at which it opens as the only value of the text.</summary>
    public static QVLocalizeWithParam Locked(this SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size)
    {
        var root = parent.Area(name, place, offset, size);
        root.Plate(Look.Off, MathF.Min(size.Y / 2, 30), 4);
        float sign = MathF.Min(size.Y - 16, 64);
        root.Icon("Lock", Look.Left, new(18, 0), sign, Icons.Lock);
        // The left margin clears the lock: 18 before it, its own size, then 8 of air.
        var text = root.Over("_textUnlockAt", sign + 26, 4, 20, 4)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (MathF.Min(size.Y * 0.4f, 34), 16, Look.Middle))
            .Outlined(2.5f, Colour.Of(Look.Off.Edge)).Wrapped();
        return text.Key("Common_UnlocksAtLevel").Object.Get<QVLocalizeWithParam>()!;
    }
}
