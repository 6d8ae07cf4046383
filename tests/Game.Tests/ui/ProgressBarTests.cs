using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class ProgressBarTests : GameTest
{
    readonly SceneObject root = new SceneObject("Screen").Screen(Look.Hud).Area("Bar", Look.Middle, default, new(200, 40));

    [Fact]
    public void A_bar_goes_softly_to_its_value_and_arrives()
    {
        var image = root.Over("Fill").Fill(Colour.White);
        var bar = root.Add<QVPfUIProgressBarEx>(it => (it._pivot, it._imageFill) = (root, image));
        bar.SetValue(-0.5f, false);
        bar.SetValue(1.4f, true);
        Assert.Equal((1, 0), (bar.GetValue(), image.Fill));
        Frames(23);
        Assert.InRange(image.Fill, 0.9f, 0.999f);
        Frames(1);
        Assert.Equal(1, image.Fill);

        // A value that is set at once ends the way to an older one.
        bar.SetValue(0.9f, true);
        Frames(1);
        bar.SetValue(0.5f, false);
        Frames(10);
        Assert.Equal(0.5f, image.Fill);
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
        Assert.Equal(new Vector4(left, low, right, high), mask.Padding);
    }
}
