/*
 * Holds the city template and the footprints of furniture templates against fixed numbers. Both
 * tests work on fresh copies of templates, so no running city or save is involved. The first
 * compares places with formulas and gathers each deviation in one list, which is judged at the
 * end, so a single run shows all that has moved. The second measures one piece of furniture per
 * row of data by the box round its area edges.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

/// <summary>Saves hold places in the city and on its plots: these measures may never change.</summary>
public sealed class PlanTests : GameTest
{
    static SceneObject Copy(Key key) => Templates.Copy(ObjectPoolManager._PathOf(key))!;

    [Fact]
    public void Everything_in_the_city_stays_where_it_is()
    {
        var city = Copy(Key.QVPfCity1);
        var moved = new List<string>();
        void At(SceneObject? thing, string name, float x, float z)
        {
            // The height counts too: a thing that floats over 0 is reported. A missing one is
            // listed with an empty place instead of throwing.
            if (thing is null || Vector3.Distance(thing.Position, new(x, 0, z)) > 0.001f) moved.Add($"{name,-30} {thing?.Position} instead of <{x}, 0, {z}>");
        }
        void Points(string root, Func<int, (float X, float Z)> plan, int count)
        {
            var things = city.Find(root)!.Children;
            // Checked before the loop, since the index below must fit. The order of the children
            // matters as well: child i is held against plan(i).
            Assert.Equal(count, things.Count);
            for (int i = 0; i < count; i++) At(things[i], $"{root} {i + 1}", plan(i).X, plan(i).Z);
        }

        At(city.Find("_startPosition"), "_startPosition", 0, -11);
        At(city.Find("DeliveryMark"), "DeliveryMark", 10, -5);
        At(city.Find("_counterFront1"), "_counterFront1", 2.8f, 0);
        At(city.Find("_counterFront2"), "_counterFront2", 5.4f, 0);
        At(city.Find("_menuServeTableFront"), "_menuServeTableFront", -4.2f, 0);
        At(city.Find("_fishingNetShop"), "_fishingNetShop", -21, 2.4f);
        // Rows of eight, 6 m apart: i = 9 is column 1 of row 1, so (21, -3).
        Points("_rootFarmZone", i => (15 + 6 * (i % 8), -9 + 6 * (i / 8)), 55);
        Points("_rootTableZone", i => (-10.5f - 5 * (i % 5), -4 - 5 * (i / 5)), 10);
        Points("_rootFarmZoneFishing", i => (-20.5f, 8 + 4 * i), 9);
        Assert.True(moved.Count == 0, "\n" + string.Join('\n', moved));
    }

    [Theory]
    [InlineData(Key.QVPfTableTableAnd2Chair_1, 2, 1)]
    [InlineData(Key.QVPfTableTableAnd4Chair_1, 4, 4)]
    [InlineData(Key.QVPfTableTableAnd4Chair_2, 4, 4)]
    [InlineData(Key.QVPfBoxShelf, 2, 1)]
    [InlineData(Key.QVPfServingStation, 1.6, 1)]
    [InlineData(Key.QVPfFarmProcessUnitMill, 1, 1)]
    [InlineData(Key.QVPfCookerOven, 1, 1)]
    [InlineData(Key.QVPfFarmSprinkler, 1, 1)]
    [InlineData(Key.QVPfFarmFieldCrops, 1, 1)]
    [InlineData(Key.QVPfFarmSilo, 4, 4)]
    [InlineData(Key.QVPfFarmFieldCageCow, 4, 4)]
    public void Furniture_takes_the_same_ground_for_ever_and_stands_on_it(Key key, float width, float depth)
    {
        var thing = Copy(key);
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var edge in thing.Parts("_areaEdges")) (low, high) = (Vector3.Min(low, edge.Position), Vector3.Max(high, edge.Position));
        // The edges lie 2 cm within it, so that neighbours may touch.
        var corner = new Vector3(width / 2 - 0.02f, 0, depth / 2 - 0.02f);
        Assert.Equal(0, Vector3.Distance(corner, high), 0.001f);
        // The low corner mirrors the high one, so the ground is centred on the origin: 2 by 1
        // gives 0.98 and 0.48 on either side.
        Assert.Equal(0, Vector3.Distance(-corner, low), 0.001f);

        // What is placed is tried against a slab of 2 cm at the floor.
        Assert.Contains(thing.GetAllBelow<Collider>(inactive: true), static solid => solid.Bounds is { Low.Y: < 0.02f });
    }
}
