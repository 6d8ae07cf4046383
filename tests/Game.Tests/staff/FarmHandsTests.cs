/*
 * Hires farmers, haulers and ranch keepers in a running city and waits for their work to show in
 * beds, pens, boxes and the silo. A test first lays out beds and crates, usually through
 * HarvestedBed, Crate or ShelfWithBoxes, then hires with Do and waits with Comes. Some tests take
 * a thing away in the middle of the work, to see that nobody hangs on to it. Others limit the
 * stock or the room in the silo, so that the order of arrival shows what haulers put first.
 */
using Engine;
using static Game.Shortcuts;
using Field = Game.QVInteractableType.QVType;
using Source = Game.QVFarmSourceType.QVType;

namespace Game.Tests;

/// <summary>Who was hired for the farm, on a plot in the running city.</summary>
public sealed class FarmHandsTests : RunningCityTest
{
    readonly System.Numerics.Vector3 plot = CityPlan.FarmZone(2);

    static int Stored(QVFarmProduceType.QVType type) => CityRecord.Silo_GetIngredientQuantity(type);

    /// <summary>
    /// Gives a bed whose four ripe plants have just been harvested by the player, with the harvest
    /// still lying there for a hauler to fetch.
    /// </summary>
    static QVPfFarmFieldBase HarvestedBed(System.Numerics.Vector3 place)
    {
        var bed = FarmGallery.Bed(Field.FarmField_Crop, place, Source.Crops_Wheat, 4, growth: 1, water: 5);
        Frames(10);
        Assert.True(bed.Harvest(QVWorkedByType.ByPlayer, null));
        return bed;
    }

    [Fact]
    public void A_delivered_box_of_seeds_becomes_a_harvest_and_lands_in_the_can()
    {
        // Single also checks that the city starts with exactly one bed, so it is clear where the
        // seeds must go.
        var bed = Stock.FarmField_GetAll().Values.Single();
        var box = Stock.ContainerBox_FindWithContentsType(Source.Crops_Wheat)!;
        // The number is kept because the box may be gone by the time its record is looked up.
        ulong id = box.EntityID;
        int seeds = box.GetItemCountInBox(), room = bed.FarmSource_GetMaximumCount();
        Do("hire Farmer");
        Comes(() => bed.FarmSource_GetCount() == Math.Min(seeds, room), 120, "nobody planted");
        Comes(() => CityRecord.StockFarmProduce.FarmField_GetResourceCurrentAmount(bed.EntityID) > 0, 90, "nobody watered");
        Do("grow 1");
        Comes(() => bed.FarmProduce_Peek() is not null, 60, "nobody harvested");
        // With 6 seeds and room for 4, two seeds stay and so does their box. When all of them fit,
        // the count is 0 and the box is no longer in the records.
        Assert.Equal(seeds - Math.Min(seeds, room), CityRecord.StockContainerBox.GetStockCount(id));
        Assert.Equal(seeds > room, CityRecord.StockContainerBox.HasBoxItem(id));
    }

    [Fact]
    public void Seeds_wait_until_the_last_harvest_has_left_the_bed()
    {
        // The city's own bed is marked as being moved, which leaves the new one as the only bed
        // that can take the seeds.
        Stock.FarmField_GetAll().Values.Single().IsRelocating = true;
        var bed = HarvestedBed(plot);
        // The plants go but their harvest stays, so the bed has room for seeds and is still not
        // ready for them.
        bed.DigUp([.. CityRecord.StockFarmProduce.FarmSource_GetAll(bed.EntityID)!.Keys], areWithered: false, QVWorkedByType.ByPlayer, null);
        int seeds = Stock.ContainerBox_FindWithContentsType(Source.Crops_Wheat)!.GetItemCountInBox();
        Do("hire Farmer");
        Play(30);
        Assert.Equal(0, bed.FarmSource_GetCount());
        // The hauler takes the harvest away, and that is what lets the farmer begin. The long wait
        // covers both jobs.
        Do("hire Hauler");
        Comes(() => bed.FarmSource_GetCount() == Math.Min(seeds, bed.FarmSource_GetMaximumCount()), 240, "nobody planted");
    }

    [Fact]
    public void Cows_are_fed_and_milked()
    {
        // Half-grown cows with little feed give the keeper feeding to do first. Growth is
        // completed after that, so that there is milk to fetch.
        var pen = FarmGallery.Bed(Field.FarmField_CageCow, plot, Source.Animal_Cow, 2, growth: 0.5f, water: 1);
        Do("hire RanchKeeper");
        Comes(() => CityRecord.StockFarmProduce.FarmField_GetResourceCurrentAmount(pen.EntityID) > 5, 90, "nobody fed");
        Do("grow 1");
        Comes(() => pen.FarmProduceBasket_PeekType().HasValue(), 120, "nobody milked");
    }

    [Fact]
    public void Delivered_pigs_are_brought_into_their_new_pen()
    {
        // The pen has no animals yet, so a count above 0 must come from the delivery. The order
        // has to be placed before the delivery is called.
        var pen = FarmGallery.Bed(Field.FarmField_CagePig, plot, Source.Animal_Pig, 0, growth: 0, water: 0);
        Hub.Order.AddNewOrder(Source.Animal_Pig, 1);
        Do("deliver", "hire RanchKeeper");
        Comes(() => pen.FarmSource_GetCount() > 0, 90, "nobody brings them");
    }

    [Fact]
    public void All_that_was_harvested_and_caught_ends_in_the_silo()
    {
        var bed = HarvestedBed(plot);
        // Counted before anybody is hired, while the whole harvest is still on the bed.
        int wheat = CityRecord.StockFarmProduce.FarmProduce_GetAll(bed.EntityID)!.Count;
        Do("piers 1", "hire Hauler 2");
        var pier = QVGameManager.Instance!.City!.FishingZone_Get(Field.FishingZone_1)!;
        for (int i = 0; i < 3; i++) pier.FishBasket_TryToCatch(QVFarmProduceType.QVType.Fish_Salmon, Saves.ID.GetNextCommonID(), default, 0, 0);
        Comes(() => Stored(QVFarmProduceType.QVType.Crops_Wheat) == wheat && Stored(QVFarmProduceType.QVType.Fish_Salmon) == 3, 300, $"not all of {wheat} and 3 came");
        // The crates went into the can.
        Comes(static () => CityRecord.StockContainerBox.GetContainerBoxes(includeBoxWithItems: false, includeEmptyBox: true) is null or { Count: 0 }, 90, "empty boxes lie about");
        Assert.Null(bed.FarmProduce_Peek());
    }

    [Fact]
    public void A_bed_is_sold_while_somebody_comes_for_its_harvest()
    {
        // Two beds are harvested, but the first one will be sold. The hauler then has other work
        // that he must still find.
        var (sold, _) = (HarvestedBed(plot), HarvestedBed(CityPlan.FarmZone(3)));
        var harvest = QVStaffHaulerWorkTargetKey.FarmField(QVStaffHaulerWorkSourceKind.FarmFieldProduce, sold.EntityID);
        Do("hire Hauler");
        // With null as the one who asks, a claim by any hauler counts as somebody else's.
        Comes(() => QVGameManager.Instance!.Staff.HaulerWorkTarget_IsReservedByOther(harvest, null), 30, "nobody comes");
        // The bed leaves the saved records first, then the stock, and is destroyed last, since the
        // earlier steps still need the bed and its number.
        Assert.True(CityRecord.Util_RemoveInstallingObject(sold, true));
        Stock.FarmField_Unregister(sold.EntityID);
        sold.DestroySelf();
        Comes(static () => Stored(QVFarmProduceType.QVType.Crops_Wheat) > 0, 120, "the other bed waits");
    }

    [Fact]
    public void A_bed_is_carried_away_while_somebody_fetches_its_seeds()
    {
        var (bed, box) = (Stock.FarmField_GetAll().Values.Single(), Stock.ContainerBox_FindWithContentsType(Source.Crops_Wheat)!);
        Do("hire Farmer");
        // Waits until the box is promised to the farmer but before anything is planted, so the bed
        // disappears from under a job that has begun.
        Comes(() => box.ReservedFor is not null, 30, "nobody goes for the box");
        bed.IsRelocating = true;
        Play(10);
        bed.IsRelocating = false;
        // The claim on the box has to be given up while the bed is away, or the seeds would stay
        // locked after its return.
        Comes(() => bed.FarmSource_GetCount() > 0, 120, "nobody may touch the seeds any more");
    }

    [Fact]
    public void A_shelf_is_sold_while_somebody_brings_a_crate_to_it()
    {
        QVEntityTypeContainer potato = QVFarmProduceType.QVType.Crops_Potato;
        // The silo is filled up with potatoes, so the crate has nowhere to go but the shelf.
        CityRecord.Silo_AddItem(potato, Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(potato), true);
        var shelf = (QVPfBoxShelf)QVTaskMyGameMain.PutUp(Field.BoxShelf_BoxShelf, new(16, 0, 8))!;
        var crate = Crate(QVFarmProduceType.QVType.Crops_Potato, new(12, 0, 5));
        Do("hire Hauler");
        var hauler = Scenes.Find<QVPfNPCStaffAgent>()!;
        // This is the last moment before he puts the crate down: he has arrived near the shelf and
        // still holds it.
        Comes(() => hauler.CarriedBox == crate && hauler.LocomotionState == QVStaffLocomotionState.Arrived && hauler.IsNearTarget(shelf.Object, 2), 60, "nobody brings the crate");
        Assert.True(CityRecord.Util_RemoveInstallingObject(shelf, true));
        Stock.RemoveInteractableObject(shelf.EntityID, 0, false);
        shelf.DestroySelf();
        Comes(() => hauler.CarriedBox is null, 60, "he keeps the crate");
        // The crate must be set down outside the shelf, because children of a destroyed object
        // would go with it.
        Assert.True(crate.Object.IsActive, "the crate went with the shelf");
    }

    /// <summary>
    /// Puts a crate into the world with its contents already in the records, ready for a hauler to
    /// find.
    /// </summary>
    static QVPfContainerBoxBase Crate(QVFarmProduceType.QVType goods, System.Numerics.Vector3 place, int count = 1)
    {
        var (box, boxes) = (Stock.CreateEmptyContainerBox(QVEntityTypeContainerUtility.GetDeliveryBoxType(goods), place, System.Numerics.Quaternion.Identity)!, CityRecord.StockContainerBox);
        for (int i = 0; i < count; i++)
        {
            var item = new QVEntityIdentifier(Saves.ID.GetNextCommonID(), goods);
            box.TryToPushBoxItem(item);
            // The same item goes into the box and into its record. With different numbers or
            // counts, what staff see and what is saved would no longer agree.
            boxes.BoxOf(box.EntityID)!.PushStock(item);
        }
        boxes.Save();
        return box;
    }

    /// <summary>Nobody would ever order juice of apples that have never been in the silo.</summary>
    [Fact]
    public void A_new_kind_of_harvest_does_not_wait_behind_what_orders_lack()
    {
        QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat;
        var orchard = FarmGallery.Bed(Field.FarmField_Fruits, CityPlan.FarmZone(3), Source.Fruits_Apple, 2, growth: 1, water: 9);
        var bed = HarvestedBed(plot);
        Assert.True(orchard.Harvest(QVWorkedByType.ByPlayer, null));
        // Wheat is put in and used up at once, so the silo knows it but has none. Apples stay
        // unknown to it.
        CityRecord.Silo_AddItem(wheat, 1, true);
        CityRecord.Silo_ConsumeIngredients([new(wheat, 1)], true);
        Do("order Bread", "hire Hauler");
        Comes(static () => Stored(QVFarmProduceType.QVType.Fruits_Apple) > 0, 90, "the apples stay");
        // The ordered bread lacks wheat, yet the apples came first and the wheat is still on its
        // bed.
        Assert.Equal(wheat, bed.FarmProduce_PeekType());
    }

    [Fact]
    public void A_crate_that_stands_about_comes_in_before_what_lies_on_the_fields()
    {
        // Both crops have been in the silo and are used up again, so neither is new and both are
        // lacking. The place where they lie is what decides.
        List<QVDataTypeIngredientType> known = [new(QVFarmProduceType.QVType.Crops_Wheat, 1), new(QVFarmProduceType.QVType.Crops_Tomato, 1)];
        foreach (var goods in known) CityRecord.Silo_AddItem(goods.EntityType, 1, true);
        CityRecord.Silo_ConsumeIngredients(known, true);
        HarvestedBed(plot);
        Crate(QVFarmProduceType.QVType.Crops_Tomato, new(12, 0, 8));
        Do("hire Hauler");
        Comes(static () => Stored(QVFarmProduceType.QVType.Crops_Tomato) > 0, 90, "the tomatoes stay");
        // The tomatoes have arrived while no wheat has, so the crate was taken before the field.
        Assert.Equal(0, Stored(QVFarmProduceType.QVType.Crops_Wheat));
    }

    [Fact]
    public void An_empty_box_is_cleared_away_before_what_nobody_waits_for_and_a_crate_waits_until_the_silo_takes_it_whole()
    {
        QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat, tomato = QVFarmProduceType.QVType.Crops_Tomato;
        CityRecord.Silo_AddItem(wheat, 1, true);
        // There is room for one more tomato, but the crate holds two. One wheat in the silo means
        // that wheat is not lacking either.
        CityRecord.Silo_AddItem(tomato, Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(tomato) - 1, true);
        HarvestedBed(plot);
        var crate = Crate(QVFarmProduceType.QVType.Crops_Tomato, new(12, 0, 8), count: 2);
        ulong empty = Stock.CreateEmptyContainerBox(QVEntityTypeContainerUtility.GetDeliveryBoxType(Source.Crops_Wheat), new(12, 0, 6), System.Numerics.Quaternion.Identity)!.EntityID;
        Do("hire Hauler");
        Comes(() => !CityRecord.StockContainerBox.HasBoxItem(empty), 90, "the empty box stays");
        // The silo still has its first wheat alone, so the empty box went before the harvest.
        Assert.Equal(1, Stored(QVFarmProduceType.QVType.Crops_Wheat));
        Comes(static () => Stored(QVFarmProduceType.QVType.Crops_Wheat) > 1, 90, "the wheat stays");
        // The crate was not split into one that fits and one that does not: it waits with both.
        Assert.Equal(2, crate.GetItemCountInBox());
    }

    [Fact]
    public void What_the_silo_has_run_out_of_comes_in_before_the_last_piece_that_fits()
    {
        QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat, salmon = QVFarmProduceType.QVType.Fish_Salmon;
        // Room is left for one piece of wheat, while salmon is known but used up. Both have
        // something waiting outside.
        CityRecord.Silo_AddItem(wheat, Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(wheat) - 1, true);
        CityRecord.Silo_AddItem(salmon, 1, true);
        CityRecord.Silo_ConsumeIngredients([new(salmon, 1)], true);
        HarvestedBed(plot);
        Do("piers 1");
        QVGameManager.Instance!.City!.FishingZone_Get(Field.FishingZone_1)!.FishBasket_TryToCatch(QVFarmProduceType.QVType.Fish_Salmon, Saves.ID.GetNextCommonID(), default, 0, 0);
        Do("hire Hauler");
        Comes(static () => Stored(QVFarmProduceType.QVType.Fish_Salmon) > 0, 120, "the fish stays");
        // The last place for wheat is still free, so the fish was fetched first.
        Assert.True(QVPfFarmSiloBase.HasRoomFor(wheat));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Haulers_take_no_more_from_the_fields_than_the_silo_has_room_for(int haulers)
    {
        QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat;
        // Two places are left, with two beds full of wheat. The haulers have to count what others
        // already carry, or together they would bring more than fits.
        CityRecord.Silo_AddItem(wheat, Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(wheat) - 2, true);
        var bed = HarvestedBed(plot);
        HarvestedBed(CityPlan.FarmZone(3));
        Do($"hire Hauler {haulers}");
        Comes(() => !QVPfFarmSiloBase.HasRoomFor(wheat), 120, "the silo does not get full");
        Comes(static () => Stock.ContainerBox_GetAll().Values.All(static box => !box.IsHeld), 60, "they keep a crate");
        // A crate of wheat that stands about now would mean that somebody took more than the silo
        // could hold.
        Assert.DoesNotContain(Stock.ContainerBox_GetAll().Values, box => box.PeekItemTypeInBox() == wheat);
        Assert.NotNull(bed.FarmProduce_Peek());
    }

    [Theory]
    [InlineData(10, 5, true)]      // the saves lost it
    [InlineData(-70, 60, false)]   // no way leads there
    public void A_box_that_nobody_can_bring_away_keeps_nobody_from_the_next(float x, float z, bool isUnknown)
    {
        var lost = Crate(QVFarmProduceType.QVType.Crops_Tomato, new(x, 0, z));
        // The crate stays in the world but leaves the records, so the two disagree about it.
        if (isUnknown) CityRecord.StockContainerBox.RemoveBox(lost.EntityID, true);
        // Corn is the work that can be done. It arrives only if the hauler does not try for the
        // lost crate for ever.
        Crate(QVFarmProduceType.QVType.Crops_Corn, new(12, 0, 8));
        Do("hire Hauler");
        Comes(static () => CityRecord.Silo_GetIngredientQuantity(QVFarmProduceType.QVType.Crops_Corn) == 1, 90, "the other one stays");
    }

    [Fact]
    public void A_box_belongs_to_whoever_has_it_and_stays_when_its_carrier_goes_home()
    {
        var box = Stock.ContainerBox_FindWithContentsType(Source.Crops_Wheat)!;
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        Do("hire Farmer 1 hours");
        Comes(() => box.ReservedFor is not null, 30, "nobody goes for the box");
        var farmer = box.ReservedFor!;
        // The player takes the box that the farmer was walking to. His claim must end with that,
        // so that he holds on to nothing.
        box.Lift(player.Object, isByPlayer: true);
        Play(20);
        Assert.True(box.IsHeldByPlayer && farmer.Box is null);

        // The box goes back under the common root before it is dropped, so it no longer hangs on
        // the player.
        box.SetObjectParent(Stock.RootInteractableObject);
        box.OnDrop(true);
        Comes(() => farmer.CarriedBox == box, 60, "nobody takes the box");
        // The contract ends while the farmer carries the box. He has to put it down before he
        // leaves, and no staff may remain in the scene.
        Do("expire");
        Comes(static () => Stock.ContainerBox_GetAll().Values.All(static it => !it.IsHeld) && Scenes.Find<QVPfNPCStaffAgent>() is null, 90, "he did not go home");
        Assert.True(CityRecord.StockContainerBox.GetTransformValue(box.EntityID, out var saved));
        // The saved place must be where the box was put down, not where it was picked up. Less
        // than one unit of difference is allowed.
        Assert.True(System.Numerics.Vector3.Distance(saved.OriginalPosition, box.Position) < 1, $"saved at {saved.OriginalPosition}, lies at {box.Position}");
    }

    /// <summary>
    /// Growth and feed choose the work: half-grown and hungry cows need feeding, while grown cows
    /// with 12 feed are ready to give milk.
    /// </summary>
    [Theory]
    [InlineData(QVStaffTaskType.FeedCage, 0.5f, 1)]
    [InlineData(QVStaffTaskType.ProduceLivestockProduct, 1, 12)]
    public void Nobody_runs_after_a_pen_that_is_carried_away(QVStaffTaskType work, float growth, float feed)
    {
        var pen = FarmGallery.Bed(Field.FarmField_CageCow, plot, Source.Animal_Cow, 2, growth, feed);
        Do("hire RanchKeeper");
        bool IsAtWork() => Scenes.Find<QVPfNPCStaffAgent>() is { WorkState: QVStaffWorkState.Execute, CurrentTask: { } task } && task.TaskType == work;
        Comes(IsAtWork, 120, "nobody comes");
        pen.IsRelocating = true;
        // ToList takes the places now. Without it they would be read at the comparison, and cows
        // that had moved would go unnoticed.
        var places = pen.FarmSource_GetAll().Select(static cow => cow.Position).ToList();
        Play(10);
        Assert.False(IsAtWork());
        Assert.Equal(places, pen.FarmSource_GetAll().Select(static cow => cow.Position));
        // Once the pen stands again, the same work must be taken up, so the broken-off task may
        // not leave a claim behind.
        pen.IsRelocating = false;
        Comes(IsAtWork, 120, "nobody comes back");
    }

    /// <summary>
    /// Puts up a shelf and lays an empty box on each of its places, so that no place is free.
    /// </summary>
    QVPfBoxShelf ShelfWithBoxes(float x, float z)
    {
        var shelf = (QVPfBoxShelf)QVTaskMyGameMain.PutUp(Field.BoxShelf_BoxShelf, new(x, 0, z))!;
        for (int i = 0; i < shelf.GetStorageCount(); i++)
        {
            var box = Stock.CreateEmptyContainerBox(Field.ContainerBox_FarmProduce, shelf.Position, shelf.Rotation)!;
            // As each morning.
            box.StartTrackingTransform();
            shelf.GetStorageOf(i)!.AddBox(true, box, false);
        }
        return shelf;
    }

    [Fact]
    public void Nobody_takes_a_box_from_a_shelf_that_is_carried_away()
    {
        var shelf = ShelfWithBoxes(14, 5);
        Do("hire Hauler");
        // Waits until a hauler has claimed a box that still lies on the shelf.
        Comes(() => Stock.ContainerBox_GetAll().Values.Any(static box => box.ReservedFor is not null && box.BoxShelfStorageRef is not null), 60, "nobody wants a box");
        shelf.IsRelocating = true;
        shelf.ShowAllStorages(false);
        Play(15);
        // -1 means that no place is empty, so all the boxes are still on the shelf.
        Assert.Equal(-1, shelf.FindEmptyStorageIndex());
    }

    [Fact]
    public void Boxes_stay_on_a_shelf_that_nobody_can_reach()
    {
        var shelf = ShelfWithBoxes(3, 4);
        // Eight mills stand in a ring around the shelf: on both sides, in front, behind and at the
        // corners.
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(1.2f, 4), (4.8f, 4), (3, 2.8f), (3, 5.2f), (1.4f, 2.8f), (4.6f, 2.8f), (1.4f, 5.2f), (4.6f, 5.2f)])
            QVTaskMyGameMain.PutUp(Field.FarmProcessUnit_Mill, new(x, 0, z));
        // After some time each box must still lie within 0.1 of its own place.
        Play(3);
        for (int i = 0; i < shelf.GetStorageCount(); i++)
            Assert.True(System.Numerics.Vector3.Distance(shelf.GetStorageOf(i)!.Position, shelf.GetStorageOf(i)!.PeekBox()!.Position) < 0.1f);
    }
}
