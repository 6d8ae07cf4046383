/*
 * Plays 700 random acts in the gallery, all drawn from one seeded Random, so a failure can be
 * repeated with its seed. Do picks and plays one act. In one run CompareWithSaves holds the scene
 * against CityRecord after every twentieth act; in the other, things vanish under the player's
 * hands instead. Both end with Escape, after which he must be free again.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>Somebody tries every key on everything, at any moment. What is seen and what is saved stay the same.</summary>
public sealed class RestlessHandsTests : YardTest
{
    /// <summary>
    /// The number is the distance he faces the thing from; a negative one puts him on its other
    /// side, as at the counter.
    /// </summary>
    static readonly (string Thing, float From)[] things =
    [
        ("ContainerBox_FarmProduce", 1.7f), ("ContainerBox_Furniture", 1.7f), ("ContainerBox_Entity_Wheat", 1.7f), ("FarmSilo_Silo", 3.3f), ("TrashCan_TrashCan", 1.7f),
        ("BoxShelfStorage_Storage", 1.7f), ("Table_TableAnd2Chair_1", 1.7f), ("Cooker_Oven", 1.7f), ("Counter_FrontDesk1", -1.8f), ("FarmField_Crop", 1.7f), ("Animal_Cow", 1.7f),
    ];
    static readonly string[] contents = ["Table_TableAnd2Chair_1", "Cooker_Oven", "Crops_Corn"];
    /// <summary>
    /// Repeated entries are weights: E comes up three times in twelve, Q twice, the others once.
    /// </summary>
    static readonly string[] keys = ["E", "E", "E", "Q", "Q", "R", "G", "X", "Escape", "Return", "1", "7"];

    public RestlessHandsTests() : base("gallery_hands")
    {
        Frames(5);
    }

    /// <summary>
    /// Pooled things still hang in the scene while they wait for reuse, so they are left out;
    /// otherwise they would count as doubles. Hidden ones are found only on request.
    /// </summary>
    static IEnumerable<T> All<T>(bool inactive = false) where T : QVPfEntityBase =>
        Scenes.Current.Roots.Concat(Scenes.Kept.Roots).SelectMany(root => root.GetAllBelow<T>(inactive)).Where(static thing => !thing.IsObjectPooled());

    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void Nothing_is_lost_or_doubled_and_he_can_always_leave(int seed, bool thingsVanish)
    {
        var random = new Random(seed);
        for (int i = 0; i < 700; i++)
        {
            Do(random);
            // About one act in eight destroys the thing that is outlined or held, at whatever
            // moment it is in. The counter is spared.
            if (thingsVanish && random.Next(8) == 0 && All<QVPfEntityBase>().FirstOrDefault(thing => thing.IsOutlingShowing() || thing == Player.GetHoldingContainerBox()) is { } gone and not QVPfCounterBase) gone.DestroySelf();
            if (!thingsVanish && i % 20 == 0) CompareWithSaves();
        }
        // Several menus or modes may lie on top of each other, so one Escape need not be enough.
        for (int i = 0; i < 6; i++) Play(0.8, 60, "0 key Escape down\n0.1 key Escape up");
        Assert.Equal((false, true), (Player.IsOccupyingSomething(), Player._inputSimulator!.GetEnabled()));
    }

    void Do(Random random)
    {
        var (thing, from) = things[random.Next(things.Length)];
        string key = keys[random.Next(keys.Length)];
        // The order of the cases matters. If he is occupied, a 10 fails its guard and ends in the
        // default, a guest, while 0 to 2 fall through to the key press. Free, he turns to a thing
        // in three of eleven draws.
        switch (random.Next(11))
        {
            case 10 when !Player.IsOccupyingSomething():
                // Before free ground.
                Player.SetPosition(new(-5.5f, 0, -1));
                Player.SetLookAt(new(-5.5f, 0, 1));
                Play(0.6, 60, $"0 hold {contents[random.Next(contents.Length)]}");
                break;
            case < 3 when !Player.IsOccupyingSomething() && All<QVPfEntityBase>().Any(other => other.EntityType.ToString().EndsWith(thing, StringComparison.Ordinal)):
                Play(0.3, 60, FormattableString.Invariant($"0 face {thing} {from}"));
                break;
            case < 7: Play(0.3, 60, $"0 key {key} down\n0.1 key {key} up"); break;
            case 7: Play(0.2, 60, $"0 look {random.Next(-200, 200)} {random.Next(-60, 60)}"); break;
            // 2.5 s is long enough to count as a hold, not a tap.
            case 8: Play(2.7, 60, "0 pointer 0 down 960 540\n2.5 pointer 0 up 960 540"); break;
            default: Play(1, 60, random.Next(2) == 0 ? "0 guest card 12.5" : "0 guest cash 12.35 20"); break;
        }
    }

    static void CompareWithSaves()
    {
        // What flies or fades arrives. Boxes do not show while their shelf is carried.
        Frames(120);
        // Looks up the box of each saved ID; a lost box gives null and fails here.
        foreach (var (id, box) in CityRecord.StockContainerBox.GetAllBoxes()) Assert.Equal(box.GetStockCount(), Stock.ContainerBox_FindWithID(id)!.GetItemCountInBox());
        // Equal totals exclude boxes in the scene that the record does not know.
        Assert.Equal(CityRecord.StockContainerBox.GetAllBoxes().Count, All<QVPfContainerBoxBase>(inactive: true).Count());
        foreach (var (id, saved) in CityRecord.StockEtcInCity.GetAllStocks())
        {
            // Fails for none as well as for two with the same ID.
            var thing = Assert.Single(All<QVPfInstallableObjectBase>(), thing => thing.EntityID == id);
            // While a thing is being moved, the record keeps its old place, so only things at rest
            // are compared, to within 5 cm.
            if (!thing.IsRelocating) Assert.True(Vector3.Distance(saved.Position, thing.Position) < 0.05f, $"{saved.SelfType} stands at {thing.Position}, not at {saved.Position}");
        }
        // Counts plants by the field they refer to, hidden ones too, so one left behind by a
        // harvest or a new sowing shows up.
        foreach (var field in Stock.FarmField_GetAll().Values)
            Assert.Equal(CityRecord.StockFarmProduce.FarmSource_GetCurrentCount(field.EntityID), All<QVPfFarmSourceBase>(inactive: true).Count(plant => plant.ParentFarmFieldRef == field));
    }
}
