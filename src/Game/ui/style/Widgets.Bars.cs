/*
 * Builds what shows an amount: two kinds of bars, the counter of a currency and the row of stars.
 * Each method makes an area on the parent, lays its parts on it from the back to the front, and
 * returns the component that gets these parts and moves them later. The order of creation matters,
 * since a later part covers an earlier one.
 */
using System.Numerics;
using Engine;

namespace Game;

static partial class Widgets
{
    /// <summary>A groove that fills from the left.</summary>
    public static QVPfUIProgressBarEx Bar(this SceneObject parent, string name, Shade shade, Vector2 place, Vector2 offset, Vector2 size, float border = 5)
    {
        var root = parent.Area(name, place, offset, size);
        // Half the height makes the ends round. The fill is inset by the border and its radius is
        // smaller by as much: at a height of 36 the groove has 18 and the fill 13, again half of
        // its own 26.
        float radius = size.Y / 2;
        root.Over("Groove").Plate(Look.Well, radius, 3);
        var fill = root.Over("Fill", border, border, border, border).Plate(shade, radius - border);
        return root.Add<QVPfUIProgressBarEx>(bar => (bar._pivot, bar._imageFill) = (root, fill));
    }

    /// <summary>The same for a bar that is uncovered from one side. A second fill runs ahead of the first, and a text stands on both.</summary>
    public static QVPfUIProgressBarMaskFill MaskBar(this SceneObject parent, string name, Shade shade, Vector2 place, Vector2 offset, Vector2 size, Shade? second = null)
    {
        const float Border = 5;
        var root = parent.Area(name, place, offset, size);
        // The smaller side decides, so the ends are round on an upright bar too.
        float radius = MathF.Min(size.X, size.Y) / 2;
        root.Over("Groove").Plate(Look.Well, radius, 3);
        QVPfUIProgressBarMaskFill._QVMaskFillData Filled(string fill, Shade colours)
        {
            // The window has the size of the bar and masks the fill, which keeps its full size and
            // its round ends while more or less of it is uncovered.
            var window = root.Over(fill);
            return new(window.Add<RectangleMask>(), window.Over("Fill", Border, Border, Border, Border).Plate(colours, radius - Border));
        }
        // Made before the main fill and so behind it: only the part that runs ahead is seen.
        // Without a second shade it stays null.
        QVPfUIProgressBarMaskFill._QVMaskFillData? ahead = second is { } colours ? Filled("Second", colours) : null;
        var main = Filled("Main", shade);
        var text = root.Over("_textCustom", 12, 0, 12, 0)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (MathF.Min(size.Y * 0.66f, 34), 12, Look.Middle))
            .Outlined(2.5f, Colour.Of(shade.Edge));
        return root.Add<QVPfUIProgressBarMaskFill>(bar => (bar._pivot, bar._maskFill, bar._maskFillSecond, bar._textCustom) = (root, main, ahead, text));
    }

    /// <summary>An amount of a currency on a pill, behind its icon.</summary>
    /// <param name="hasPlus">A button at its end leads to where more can be had.</param>
    public static QVPfUIMoney Counter(this SceneObject parent, string name, Vector2 place, Vector2 offset, float width, QVPurchaseMethodType.QVType currency, bool hasPlus = false, float floatsAt = 0)
    {
        const float Height = 76;
        var root = parent.Area(name, place, offset, new(width, Height));
        root.Shadow(Height / 2, 4, 10, 0.2f);
        root.Over("Plate").Plate(Look.Paper, Height / 2, 4);
        // With a plus the text ends 82 before the end: the button takes 9 + 58 = 67, and 15 stay
        // free.
        var text = root.Over("_textMoney", 74, 2, hasPlus ? 82 : 26, 2)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (42, 20, Look.Right, Look.Ink));
        // What floats by never covers the number.
        var below = root.Area("_centerTextMoney", Look.Middle, new(floatsAt, -48), default);
        var icon = root.Icon("_imgMoneyIcon", Look.Left, new(-8, 2), 84, Icons.Of(currency));
        // Stays null without a plus, and so does the field of the counter.
        var plus = hasPlus ? root.Button("_buttonAdd", Look.Go, Look.Right, new(-9, 0), new(58), icon: Icons.Plus) : null;
        return root.Add<QVPfUIMoney>(counter =>
            (counter._textMoney, counter._centerTextMoney, counter._imgMoneyIcon, counter._buttonAdd) = (text, below, icon, plus));
    }

    /// <summary>Five stars; each is grey until it fills.</summary>
    public static QVPfUIStarProgress Stars(this SceneObject parent, string name, Vector2 place, Vector2 offset, float size)
    {
        const int Count = 5;
        var row = parent.Area(name, place, offset, new(size * Count, size));
        var stars = new Image[Count];
        for (int i = 0; i < Count; i++)
        {
            var star = row.Area("Star", Look.Left, new(i * size, 0), new(size));
            star.Over("Empty")
                .Add<Image>(image => (image.Sprite, image.IsGrey, image.Colour) = (Icons.Of(Icons.Sign.Star), true, Colour.White.WithCover(0.35f)));
            // The full star lies on the grey one and starts with a fill of 0, so only grey is seen
            // at first.
            stars[i] = star.Over("Full").Add<Image>(image => (image.Sprite, image.Fill) = (Icons.Of(Icons.Sign.Star), 0));
        }
        // The array runs from left to right, so index 0 is the star that stands first.
        return row.Add<QVPfUIStarProgress>(progress => progress._images = stars);
    }
}
