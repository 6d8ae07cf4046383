/*
 * Times City1.Warm() and fails if the call takes a hundredth of a second or longer.
 */
using Engine;

namespace Game.Tests;

public sealed class CityTests : GameTest
{
    [Fact]
    public void The_city_stands()
    {
        var watch = System.Diagnostics.Stopwatch.StartNew();
        City1.Warm();
        Assert.True(watch.Elapsed.TotalSeconds < 0.01, watch.Elapsed.ToString());
    }
}
