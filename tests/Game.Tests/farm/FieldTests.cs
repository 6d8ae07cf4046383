/*
 * Runs beds, pens and silos in a started game and checks what becomes of them after a given number
 * of frames. The constructor starts the game and the clock and listens for status messages; the
 * tests then set up fields through FarmGallery.Bed. Most checks compare two sides that must agree:
 * the objects in the scene and the stock kept in CityRecord. The first source on a bed is found
 * under the bed's EntityID plus one.
 */
using Engine;
using Field = Game.QVInteractableType.QVType;
using Source = Game.QVFarmSourceType.QVType;

namespace Game.Tests;

/// <summary>Fields as they stand in the city, with all that lives on them.</summary>
public sealed class FieldTests : GameTest
{
    /// <summary>
    /// Ids from the status messages in the order they came, with repeats kept, so that a harvest
    /// told twice shows up as two entries. xUnit makes a new instance for each test, so the list
    /// begins empty.
    /// </summary>
    readonly List<ulong> ripe = [];

    public FieldTests()
    {
        Frames(1);
        QVGameManager.Instance!.StartGame();
        Clock.Resume();
        Messages.FarmFieldStatusChanged.Listen(ids => ripe.AddRange(ids));
    }

    [Fact]
    public void A_sprinkler_brings_a_dry_bed_to_its_harvest_which_is_told_once()
    {
        // Without water nothing may grow in the first 60 frames, which shows that the later growth
        // is owed to the sprinkler.
        var bed = FarmGallery.Bed(Field.FarmField_Crop, default, Source.Crops_Wheat, 4, growth: 0, water: 0);
        Frames(60);
        Assert.Equal(0, bed.FarmSource_Get(bed.EntityID + 1)!.GetCurrentGrowingFactor());

        var sprinkler = Pool.PopupEntity<QVPfFarmSprinklerBase>(Field.Sprinkler_Sprinkler, null)!;
        (sprinkler.EntityID, sprinkler.Position) = (1, new(1, 0, 0));
        // Comes after the id and position are set, so the sprinkler is registered as number 1
        // beside the bed. The 500 frames of 0.1 that follow make 50 seconds.
        Stock.AddOrUpdateInstallableInventoryItem(sprinkler, true, false);
        Frames(500, 0.1f);
        Assert.Equal([bed.EntityID], ripe);
        Assert.Equal(4, bed.FarmSources_GetFullyGrown()?.Count);
        Assert.Equal(QVFarmFieldStatus.QVType.Crop_ReadyToHarvest, CityRecord.StockFarmProduce.FarmField_GetStatus(bed.EntityID));
    }

    [Fact]
    public void A_harvest_takes_the_fruits_and_leaves_the_tree()
    {
        var orchard = FarmGallery.Bed(Field.FarmField_Fruits, default, Source.Fruits_Apple, 1, growth: 1, water: 0);
        var tree = orchard.FarmSource_Get(orchard.EntityID + 1)!;
        // Part 0 is the tree and part 1 its fruits: after the harvest the first keeps its height
        // of 1, while the second must be down to 0.3 or less.
        float HeightOf(int part) => tree.Object.Find($"_scaleRootForGrowing_{part}")!.LocalScale.Y;
        Frames(10);
        Assert.Equal((1, 1), (HeightOf(0), HeightOf(1)));
        Assert.True(orchard.Harvest(QVWorkedByType.ByPlayer, null));
        Frames(10);
        Assert.Equal(1, HeightOf(0));
        Assert.InRange(HeightOf(1), 0, 0.3f);
    }

    [Fact]
    public void A_silo_shows_how_full_it_is_and_what_has_run_out()
    {
        Stock.CreateNewInventoryAt(new() { ItemID = 1, SelfType = Field.FarmSilo_Silo, IsOpened = true }, default, System.Numerics.Quaternion.Identity, out var silo);
        QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat;
        int most = Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(wheat);
        // Lets 90 frames pass before reading, so the grain has time to move to its new height
        // after a change of stock. Each call therefore also moves the game on.
        float Grain()
        {
            Frames(90);
            return silo!.Object.Find("_grain")!.LocalScale.Y;
        }
        Assert.Equal(0, Grain());
        CityRecord.Silo_AddItem(wheat, most / 2, false);
        float half = Grain();
        // Half is in already, so this offers one and a half times what fits. The grain must still
        // stop at full height, which is twice the half.
        CityRecord.Silo_AddItem(wheat, most, false);
        Assert.Equal(2 * half, Grain(), 0.01f);
        Assert.Equal(0.5f, half, 0.01f);

        var panel = Pool.PopupObject<QVPfUIAimUISilo>(QVObjectPoolItemType.QVPfUIAimUISilo, null)!;
        // Takes out exactly what is stored, so wheat stands at 0 when the panel is pointed at the
        // silo. Single then also demands that just one row is active.
        CityRecord.Silo_ConsumeIngredients([new(wheat, CityRecord.Silo_GetIngredientQuantity(wheat))], false);
        panel.SetTargetSiloID(1);
        Assert.Equal($"Wheat\n{Screens.Red($"0/{most}")}", panel._few.Single(static row => row.Object.IsActive)._textName!.Text);
    }

    [Theory]
    [InlineData(Field.FarmField_CageChicken, Source.Animal_Chicken, 6)]
    [InlineData(Field.FarmField_CageCow, Source.Animal_Cow, 3)]
    [InlineData(Field.FarmField_CagePig, Source.Animal_Pig, 3)]
    public void Animals_stay_in_their_pen_wherever_it_is_put(Field pen, Source animal, int count)
    {
        var cage = FarmGallery.Bed(pen, default, animal, count, growth: 1, water: 5);
        Walk(60);
        // The pen counts as relocating for the whole move. Its target is reached smoothly, so 120
        // frames pass before it is put down and the second walk begins.
        cage.IsRelocating = true;
        cage.SetTargetPosition(new(20, 0, 7), moveSmothly: true);
        cage.SetTargetRotation(Maths.Euler(0, 90, 0), rotateSmothly: true);
        Frames(120);
        cage.IsRelocating = false;
        Walk(60);

        // Looks at the animals once per second: 30 frames of a thirtieth each. The bounds are read
        // at each call, so the second walk is measured against the pen at its new place.
        void Walk(int seconds)
        {
            // Who turns round at the fence is a moment late in stepping back from it.
            const float Nose = 0.1f;
            var pen = cage.GetFarmFieldBounds();
            // Widens the pen by the margin in X and Z only; the height is left as it is and
            // checked separately against the floor.
            pen = Bounds.Around(pen.Centre, pen.HalfSize + new System.Numerics.Vector3(Nose, 0, Nose));
            for (int i = 0; i < seconds; i++)
            {
                Frames(30, 1 / 30f);
                // Ids come from the stock and bodies from the pen, so an animal that is recorded
                // but no longer found in the pen fails the test as well.
                foreach (ulong id in CityRecord.StockFarmProduce.FarmSource_GetAll(cage.EntityID)!.Keys)
                {
                    var body = cage.FarmSource_Get(id)!.Object;
                    // The body is taken as a line from nose to tail, 1.3 controller radii each way
                    // from the middle. Both ends are checked, since the middle can be inside while
                    // the nose is through the fence.
                    var (at, half) = (body.Position, body.Forward * (1.3f * body.Get<CharacterController>()!.Radius));
                    foreach (var end in new[] { at + half, at - half })
                        Assert.True(QVSimpleAnimalMovements.IsIn(pen, end), $"{animal} at {at} reaches to {end}, outside {pen}");
                    Assert.Equal(cage.GetFarmFieldFloorHeight(), at.Y, 0.03f);
                }
            }
        }
    }

    [Fact]
    public void Animals_go_on_also_when_their_pen_is_put_down_where_it_stood()
    {
        var cage = FarmGallery.Bed(Field.FarmField_CageChicken, default, Source.Animal_Chicken, 6, growth: 1, water: 5);
        Frames(60);
        cage.IsRelocating = true;
        Frames(60);
        cage.IsRelocating = false;
        // Exact positions are kept, so the smallest step counts as having gone on.
        var before = cage.FarmSource_GetAll().Select(static hen => hen.Position).ToList();
        // Some like to sit for a while.
        for (int second = 0; second < 90 && cage.FarmSource_GetAll().Any(hen => before.Contains(hen.Position)); second++) Frames(30, 1 / 30f);
        // The loop above also ends after 90 seconds with hens still in place, so the outcome has
        // to be checked here.
        Assert.DoesNotContain(cage.FarmSource_GetAll(), hen => before.Contains(hen.Position));
    }

    [Fact]
    public void Of_two_kinds_on_a_bed_a_crate_takes_one_and_leaves_the_other()
    {
        var (bed, farm) = (FarmGallery.Bed(Field.FarmField_Crop, default, Source.Crops_Wheat, 2, growth: 1, water: 0), CityRecord.StockFarmProduce);
        Frames(10);
        Assert.True(bed.Harvest(QVWorkedByType.ByPlayer, null));
        // Counted before the tomato joins, so it is just what the crate should receive.
        int wheat = farm.FarmProduce_GetAll(bed.EntityID)!.Count;
        var tomato = Pool.PopupEntity<QVPfFarmProduceBase>(QVFarmProduceType.QVType.Crops_Tomato, null)!;
        tomato.EntityID = Saves.ID.GetNextCommonID();
        // The tomato is entered twice under one id, in the stock and on the bed itself, so that
        // both sides know of it as they do of the wheat.
        farm.FarmProduce_Add(bed.EntityID, tomato.EntityID, QVFarmProduceType.QVType.Crops_Tomato, default, false);
        Assert.True(bed.FarmProduce_TryToAdd(tomato, 0, 0));

        var crate = Stock.CreateEmptyContainerBox(Field.ContainerBox_FarmProduce, default, default)!;
        Assert.Equal(wheat, new ProduceSource(bed, null, null).CollectInto(crate, 8, bed.Object, null));
        Assert.Equal((wheat, wheat), (crate.GetItemCountInBox(), CityRecord.StockContainerBox.GetStockCount(crate.EntityID)));
        Assert.Same(tomato, bed.FarmProduce_Peek());
    }

    [Fact]
    public void Hens_fill_their_basket_and_cows_their_crate()
    {
        var hens = FarmGallery.Bed(Field.FarmField_CageChicken, default, Source.Animal_Chicken, 5, growth: 1, water: 5);
        var eggs = hens.FarmProduceBasket_Get()!;
        Frames(1000, 0.1f);
        Assert.True(eggs.Util_IsFull());
        // The basket in the scene and the count in the stock must agree once 1000 frames of 0.1,
        // or 100 seconds, have filled it.
        Assert.Equal(eggs.Util_GetTotalPointCount(), CityRecord.StockFarmProduce.FarmProduceBasket_GetCurrentCount(hens.EntityID, eggs.EntityType));

        var cows = FarmGallery.Bed(Field.FarmField_CageCow, new(9, 0, 0), Source.Animal_Cow, 1, growth: 1, water: 5);
        Frames(150, 0.1f);
        var cow = (QVPfFarmSourceAnimalCow)cows.FarmSource_Get(cows.EntityID + 1)!;
        int perCycle = Design.EntityWrapper.Util_GetFarmProduceCountOnHarvest(cow.EntityType);
        // A cow can be milked as often as the design data gives produce per harvest. Each turn
        // hands in one pail, and after the last CanMilk must turn false.
        for (int i = 0; i < perCycle; i++)
        {
            Assert.True(cow.CanMilk());
            Assert.True(cow.OnMilked(Pool.PopupObject<QVPfFarmMilkBasket>(QVObjectPoolItemType.QVPfFarmMilkBasket, null), QVWorkedByType.ByPlayer));
        }
        Assert.False(cow.CanMilk());
        // What went in as a pail comes out as milk.
        Assert.Equal(QVFarmProduceType.QVType.Dairy_Milk, cows.FarmProduceBasket_TryToPopup()!.EntityType.FarmProduceType);
    }

    [Fact]
    public void Old_animals_bear_their_sign_at_once()
    {
        var pigs = FarmGallery.Bed(Field.FarmField_CagePig, default, Source.Animal_Pig, 3, growth: 1, water: 9);
        var cows = FarmGallery.Bed(Field.FarmField_CageCow, new(9, 0, 0), Source.Animal_Cow, 3, growth: 1, water: 9);
        Frames(10);
        // One bucket is left of each.
        foreach (var cow in CityRecord.StockFarmProduce.FarmSource_GetAll(cows.EntityID)!.Values) cow.CurrentHarvestedCount = cow.MaximumHarvestCount - 1;
        // All three pigs already bear the sign, while the cows, whose harvest count was set to one
        // below the maximum, do not yet.
        Assert.Equal((3, 0), (Signs(pigs), Signs(cows)));
        Assert.True(((QVPfFarmSourceAnimalCow)cows.FarmSource_GetAll().First()).OnMilked(Pool.PopupObject<QVPfFarmMilkBasket>(QVObjectPoolItemType.QVPfFarmMilkBasket, null), QVWorkedByType.ByStaff));
        // No frame runs after the milking, so the sign must be set by OnMilked itself and not by a
        // later update.
        Assert.Equal(1, Signs(cows));

        static int Signs(QVPfFarmFieldBase pen) => pen.FarmSource_GetAll().Count(static animal => animal.Object.FindOwn("_visualSlaughterIndicator")!.IsActive);
    }
}
