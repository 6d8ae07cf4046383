using Engine;

namespace Game;

static partial class Widgets
{
    /// <summary>A long list with a scroll bar on its right side; it covers its parent, less the margins.</summary>
    public static RecyclingList List(this SceneObject parent, string name, float left = 24, float low = 24, float right = 24, float high = 24)
    {
        const float BarWidth = 14;
        var root = parent.Over(name, left, low, right, high);
        root.Fill(Colour.Clear, isTouchable: true);
        var window = root.Over("Window", 0, 0, BarWidth + 10);
        window.Add<RectangleMask>();
        var content = window.Area("Content", Look.Top, default, default);
        (content.Rectangle!.AnchorLow, content.Rectangle.AnchorHigh) = (new(0, 1), new(1, 1));

        var bar = root.Area("Bar", Look.Right, default, default);
        (bar.Rectangle!.AnchorLow, bar.Rectangle.AnchorHigh, bar.Rectangle.SizeDelta) = (Look.BottomRight, Look.TopRight, new(BarWidth, 0));
        bar.Plate(Look.Well, BarWidth / 2, 2);
        var thumb = bar.Over("Thumb");
        thumb.Plate(Look.Buy, BarWidth / 2, isTouchable: true);

        var view = root.Add<ScrollView>(scroll => (scroll.Content, scroll.Thumb) = (content, thumb));
        return root.Add<RecyclingList>(list => list.View = view);
    }
}
