/*
 * Checks, from tables of inputs, what a curve gives before its first and after its last key, and
 * the signed shortest turn between two headings.
 */
namespace Engine.Tests;

public class MathsTests
{
    [Theory]
    [InlineData(CurveEnd.Hold, -1, 0)]
    [InlineData(CurveEnd.Hold, 5, 8)]
    [InlineData(CurveEnd.Loop, 5, 4)]
    [InlineData(CurveEnd.Loop, -1, 4)]
    [InlineData(CurveEnd.SwingBack, 5, 4)]
    [InlineData(CurveEnd.SwingBack, 7, 4)]
    [InlineData(CurveEnd.SwingBack, 4, 0)]
    public void A_curve_goes_on_beyond_its_ends(CurveEnd end, float time, float value)
    {
        // Both slopes are 8 / 2, so the value is four times the time. SwingBack folds 7 to 3, then
        // back to 1, which gives 4.
        var line = new Curve(new CurveKey(0, 0, 4, 4), new CurveKey(2, 8, 4, 4)) { End = end };
        Assert.Equal(4, line.At(1), 3);
        Assert.Equal(value, line.At(time), 3);
    }

    [Theory]
    [InlineData(350, 10, 20)]
    [InlineData(10, 350, -20)]
    [InlineData(0, 180, 180)]
    [InlineData(720, -90, -90)]
    public void The_shortest_way_to_a_heading(float from, float to, float way) => Assert.Equal(way, Maths.DeltaAngle(from, to), 3);
}
