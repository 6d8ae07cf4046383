/*
 * Builds small bars by hand and checks what a set value does to the fill, size or padding of their
 * pictures. All parts hang under one root of 200 by 40, from which the expected numbers follow.
 * Only the soft bar needs Frames to reach its value; the other two are read straight after it is
 * set.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class ProgressBarTests : GameTest
{
    /// <summary>
    /// xUnit makes a new instance for each case, so no case sees the children that another one hung
    /// here.
    /// </summary>
    readonly SceneObject root = new SceneObject("Screen").Screen(Look.Hud).Area("Bar", Look.Middle, default, new(200, 40));

    [Fact]
    public void A_bar_goes_softly_to_its_value_and_arrives()
    {
        var image = root.Over("Fill").Fill(Colour.White);
        var bar = root.Add<QVPfUIProgressBarEx>(it => (it._pivot, it._imageFill) = (root, image));
        bar.SetValue(-0.5f, false);
        // Values are held between 0 and 1, so -0.5 became 0 and 1.4 becomes 1. GetValue tells the
        // goal at once, while the picture is still at 0.
        bar.SetValue(1.4f, true);
        Assert.Equal((1, 0), (bar.GetValue(), image.Fill));
        Frames(23);
        Assert.InRange(image.Fill, 0.9f, 0.999f);
        Frames(1);
        Assert.Equal(1, image.Fill);

        // A value that is set at once ends the way to an older one.
        bar.SetValue(0.9f, true);
        // One frame sets the bar moving towards 0.9. If that way lived on, the ten frames below
        // would carry the fill off 0.5.
        Frames(1);
        bar.SetValue(0.5f, false);
        Frames(10);
        Assert.Equal(0.5f, image.Fill);
    }

    [Theory]
    [InlineData(QVPfUIProgressBar.BarType.Horizontal, 50, 40, -75, 0)]
    [InlineData(QVPfUIProgressBar.BarType.Vertical, 200, 10, 0, -15)]
    public void A_gauge_grows_from_its_beginning(QVPfUIProgressBar.BarType type, float width, float height, float x, float y)
    {
        var gauge = root.Area("Gauge", Look.Middle, default, new(200, 40));
        var record = root.Area("Record", Look.Middle, new(7, 7), new(4, 4));
        var bar = root.Add<QVPfUIProgressBar>(it =>
        {
            (it._barType, it._imgGuage) = (type, gauge.Fill(Colour.White));
            (it._imgRecordGuage, it._imgRecordIndicator) = ([root.Over("Best").Fill(Colour.White)], [record.Fill(Colour.White)]);
        });
        bar.Value = 0.25f;
        // A quarter of 200 is 50 wide. The left edge is at -100, so the middle lies at -100 + 25 =
        // -75. Upright, a quarter of 40 is 10 high, with its middle at -20 + 5 = -15.
        Assert.Equal((new Vector2(width, height), new Vector3(x, y, 0)), (gauge.Rectangle!.Size, gauge.LocalPosition));

        // The mark of a record stands at the end of its gauge, as far from the bar as before.
        bar.SetRecordValue(0, 0.25f);
        // The gauge ends at -75 + 25 = -50, or upright at -15 + 5 = -10. The 7 across the bar is
        // kept.
        Assert.Equal(type == QVPfUIProgressBar.BarType.Horizontal ? new Vector3(-50, 7, 0) : new Vector3(7, -10, 0), record.LocalPosition);
    }

    [Theory]
    [InlineData(QVPfUIProgressBarMaskFill._QVProgressBarType.LeftToRight, 0, 0, 150, 0)]
    [InlineData(QVPfUIProgressBarMaskFill._QVProgressBarType.TopToBottom, 0, 30, 0, 0)]
    public void A_masked_bar_uncovers_its_picture_from_one_side(QVPfUIProgressBarMaskFill._QVProgressBarType type, float left, float low, float right, float high)
    {
        var window = root.Over("Window");
        var mask = window.Add<RectangleMask>();
        var image = window.Over("Fill").Fill(Colour.White);
        var bar = root.Add<QVPfUIProgressBarMaskFill>(it => (it._pivot, it._maskFill, it._barType) = (root, new(mask, image), type));
        bar.SetValue(0.25f, false);
        // The padding hides the three quarters that are not reached: 150 of 200 on the right, or
        // 30 of 40 at the bottom.
        Assert.Equal(new Vector4(left, low, right, high), mask.Padding);
    }
}
