/*
 * Checks how baskets and fields hand out numbered places, where those places lie and what happens
 * to the rest when something is taken out. Basket builds the holder under test and Eggs the things
 * to fill it with. Taking a place returns its index, or -1 if there is none, and the later steps
 * of each test build on the places filled before.
 */
using System.Numerics;
using Engine;
using static Game.QVEntityTypePointsByDimension;

namespace Game.Tests;

public sealed class PointsTests : GameTest
{
    sealed class Egg : QVPfEntityBase;

    static List<Egg> Eggs(int count) => [.. Enumerable.Range(0, count).Select(static i => new SceneObject($"Egg {i}").Add<Egg>())];

    static T Basket<T>(Action<T> author) where T : Component, new() => new SceneObject("Basket").Add(author);

    /// <summary>
    /// A layer holds 3 by 3 places, 0.25 apart and centred on the basket. Index 4 is therefore the
    /// middle, and index 9 lies above index 0, one step of 0.25 higher.
    /// </summary>
    [Theory]
    [InlineData(0, -0.25f, 0, 0.25f)]
    [InlineData(4, 0, 0, 0)]
    [InlineData(8, 0.25f, 0, -0.25f)]
    [InlineData(9, -0.25f, 0.25f, 0.25f)]     // the next layer
    public void Eggs_lie_in_rows_and_layers(int index, float x, float y, float z) =>
        Assert.Equal(new(x, y, z), Basket<QVEntityTypePointsByDimension>(static _ => { }).GetLocalPositionOfIndex(index, default));

    [Fact]
    public void A_pile_sinks_when_the_lowest_egg_is_taken()
    {
        var basket = Basket<QVEntityTypePointsByDimension>(static it =>
        {
            (it._root, it._maxCapacity, it._dimensionShiftMode) = (it.Object, 27, _QVShiftMode.ShiftYDown);
        });
        // One more than the 27 places, kept back to find the place that is freed later.
        var eggs = Eggs(28);
        for (int i = 0; i < 27; i++) Assert.Equal(i, basket.TryToOccupyPoint(eggs[i], false, false));
        Assert.True(basket.IsFull());
        // An index past the end gets the position of the last place.
        Assert.Equal(basket.GetLocalPositionOfIndex(26, default), basket.GetLocalPositionOfIndex(200, default));
        // The eggs are laid at their places by hand, so that the sinking starts from the right
        // heights.
        for (int i = 0; i < 27; i++) eggs[i].LocalPosition = basket.GetLocalPositionOfIndex(i, default);
        Assert.Same(eggs[0], basket.TryToUnoccupyPoint(0, null));
        Frames(20);
        // Only the column above the gap moves: 9 drops to 0 and 18 to 9, which leaves 18 free.
        // That is why the spare egg gets 18 below and not 0.
        Assert.Equal((0, 9), (basket.GetOccupyedPointIndex(eggs[9]), basket.GetOccupyedPointIndex(eggs[18])));
        Assert.Equal(0, eggs[9].LocalPosition.Y, 0.0001f);
        Assert.Equal(18, basket.TryToOccupyPoint(eggs[27], false, false));
        // Whatever was taken out of the middle, the basket can be emptied.
        while (basket.PeekOccupyingObject() is { } top) basket.TryToUnoccupyPoint(top.First(), null);
        Assert.True(basket.IsEmpty());
    }

    [Fact]
    public void What_finds_no_place_lies_in_rows_beside_them()
    {
        var field = Basket<QVEntityTypePointsByPoint>(static it =>
        {
            it._pointAllPoints = [.. Enumerable.Range(0, 4).Select(i => it.Object.Point($"{i}", i, 0).Add<QVPointOfEntityType>())];
            (it._enableOverflow, it._overflowMaxCount) = (true, 8);
        });
        // Four points and eight overflow places make twelve, so the thirteenth egg is turned away
        // with -1.
        var eggs = Eggs(13);
        for (int i = 0; i < 12; i++) Assert.Equal(i, field.TryToOccupyPoint(eggs[i], false, false));
        Assert.Equal((-1, true), (field.TryToOccupyPoint(eggs[12], false, false), field.IsFull()));
        // Egg 5 is number 1 of the overflow, one step of 0.12 along the first row. Egg 10 is
        // number 6 and begins the next row.
        Assert.Equal((new(0.12f, 0, 0), new Vector3(0, 0, -0.12f)), (eggs[5].LocalPosition, eggs[10].LocalPosition));
        Assert.Equal(new(2, 0, 0), field.GetPositionOfIndex(2, default));
        Assert.Equal(5, field.TryToUnoccupyPoint(eggs[5], null));
        // The gap in the middle is filled again, which makes the field full once more.
        Assert.Equal(5, field.TryToOccupyPoint(eggs[12], false, false));
        // A full field may still take another one onto its last place.
        Assert.Equal(3, field.TryToOccupyPoint(eggs[5], false, allowDuplicatePoints: true));
        Assert.Equal(2, field.PeekOccupyingObjectAt(3)!.Count);
    }
}
