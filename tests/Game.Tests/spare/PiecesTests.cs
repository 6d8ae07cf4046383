/*
 * Checks many small parts of the game one at a time: saved records, places to stand, behaviour
 * steps, progress displays, doors, trays and pools. Each test builds the few scene objects it
 * needs, drives them with direct calls or with Frames, and compares what is left. Where time
 * matters, the numbers of frames are chosen to fall before, within and after the change. Tests of
 * saved records compare exact bytes as well as the values read back, so a changed order of fields
 * fails even if saving and loading still agree.
 */
using Engine;

namespace Game.Tests;

public sealed class PiecesTests : GameTest
{
    [Fact]
    public void A_reward_fills_eight_numbers_of_a_save()
    {
        var saved = new MemoryStream();
        var reward = new QVRewardDataInfo(QVRewardType.QVReward.Money, 500) { DailyShopPrice = 7 };
        reward._OnSave(new BinaryWriter(saved));
        // BinaryWriter puts the low byte first, so 500 appears as F4010000 in the second number
        // and the shop price 7 in the fifth. Eight numbers of four bytes make 32 bytes.
        Assert.Equal("65000000F4010000000000000000000007000000000000000000000000000000", Convert.ToHexString(saved.ToArray()));
        // Writing has left the stream at its end, so it must be wound back before anything can be
        // read.
        saved.Position = 0;
        // The reward is a value type: _OnLoad fills this very variable, and the comparison below
        // goes by content.
        var loaded = default(QVRewardDataInfo);
        loaded._OnLoad(new BinaryReader(saved));
        Assert.Equal(reward, loaded);
    }

    [Fact]
    public void What_stands_on_the_tray_is_not_free_and_is_saved_with_its_storage()
    {
        const QVInteractableType.QVType Pan = QVInteractableType.QVType.Cooker_Pan;
        var storage = new QVDataTypeStorageIngredients();
        Assert.False(storage.AddMovingIngredientCount(Pan, 1));
        storage.AddIngredientCount(Pan, 5);
        Assert.True(storage.AddMovingIngredientCount(Pan, 3));
        // Three of five are on the tray already. Three more would make six, so the call is refused
        // and changes nothing, which leaves 5 - 3 = 2 free.
        Assert.False(storage.AddMovingIngredientCount(Pan, 3));
        Assert.Equal(2, storage.GetAllStorageIngredients()![Pan]);

        var saved = new MemoryStream();
        storage._OnSave(new BinaryWriter(saved));
        // Both the full stock of 5 and the 3 on the tray are written. The 2 that are free can be
        // worked out from them and are not saved.
        Assert.Equal(Layout.Of(1, false, 1, (int)Pan, 5, 3, Layout.Free(3), Layout.Free(3)), saved.ToArray());
        saved.Position = 0;
        var loaded = new QVDataTypeStorageIngredients();
        loaded._OnLoad(new BinaryReader(saved));
        // After loading, nothing can still be on a tray. The reset takes the 3 off it and leaves
        // the stock at 5, because moving never lowered the stock itself.
        Assert.True(loaded.ResetIngredientOnMovingTray());
        Assert.Equal((5, 0), (loaded.GetIngredientCount(Pan), loaded.GetMovingIngredientCount(Pan)));
    }

    [Fact]
    public void A_delivery_of_dishes_is_saved_whole()
    {
        var order = new QVDataTypeDeliveryOrderInfo { OrderID = 9, OrderNumber = 4, OrderTimeInGameTime = new(2, 36000), DeliveryFee = 1.5f, AllRecipePrice = 12 };
        order.OrderedFrontMenus.Add(QVMenuType.QVType.Bread);
        // The types of these numbers matter as much as their order, since 12 and 12f have
        // different bytes. The dish comes after a 1, the length of its list.
        byte[] expected = Layout.Of(9ul, 4, 2, 36000f, Layout.Free(3), 0, 1, (int)QVMenuType.QVType.Bread, 1.5f, 12f, Layout.Free(5));
        Assert.Equal(expected, Bytes(order));
        var loaded = new QVDataTypeDeliveryOrderInfo();
        loaded._OnLoad(new BinaryReader(new MemoryStream(expected)));
        // The loaded order is written out again and compared as bytes, which covers its fields
        // without naming them one by one.
        Assert.Equal(expected, Bytes(loaded));

        static byte[] Bytes(QVDataTypeDeliveryOrderInfo order)
        {
            var saved = new MemoryStream();
            order._OnSave(new BinaryWriter(saved));
            return saved.ToArray();
        }
    }

    [Fact]
    public void The_last_place_takes_those_who_may_share()
    {
        var points = new SceneObject("Points").Add<QVOccupiablePoints>();
        points._allPoints = [.. Enumerable.Range(0, 3).Select(static i => new SceneObject($"{i}"))];
        SceneObject[] guests = [.. Enumerable.Range(0, 5).Select(static i => new SceneObject($"Guest {i}"))];
        // Places are given out in the order of the list, one guest to each, as long as nobody
        // shares.
        for (int i = 0; i < 3; i++) Assert.Same(points._allPoints[i], points.OccupyPoint(guests[i], false, false));
        Assert.Null(points.OccupyPoint(guests[3], false, false));
        // The same guest was turned away a line earlier. With the last argument true he is put on
        // the last place, beside guest 2.
        Assert.Same(points._allPoints[2], points.OccupyPoint(guests[3], false, true));
        // Guest 2 leaves, but guest 3 still stands on that place. It stays taken, so three places
        // count as occupied and the row is full.
        points.TryToUnoccupyPoint(guests[2]);
        Assert.Equal((true, 3), (points.IsFull(), points.GetCurrentOccuypingPointCount()));
    }

    [Fact]
    public void A_cup_is_filled_in_its_time_and_a_long_frame_skips_nothing()
    {
        var tree = new SceneObject("Guest").Add<BehaviourTree>();
        var cups = new Shared<int>();
        tree.Root = new Sequence(new QVBTCustomerFillDrinkInCup(), new QVBTSetIntAdd(new() { Value = 1 }, cups));
        // Eight frames of one second each are too few to fill the cup. The counter is the next
        // step of the sequence, so it stays at 0 until the filling has ended, within four more
        // seconds.
        Frames(8, 1);
        Assert.Equal(0, cups.Value);
        Frames(4, 1);
        Assert.Equal(1, cups.Value);
    }

    [Fact]
    public void Dots_show_a_level()
    {
        var dots = new SceneObject("Dots").Add<QVPfUIDotImageLevelProgress>();
        (dots._rootImage, dots._prefabImage) = (dots.Object, static row => new SceneObject("Dot", row).Add<Image>());
        dots.SetLevel(2, 5);
        // Going from five dots down to three must hide the surplus, not just recolour it. The
        // filter below leaves out dots that are switched off, so a leftover one would make the row
        // too long.
        dots.SetLevel(1, 3);
        var shown = dots.Object.Children.Where(static dot => dot.IsSwitchedOn).Select(static dot => dot.Get<Image>()!.Colour);
        Assert.Equal([dots._colorActive, dots._colorNonactive, dots._colorNonactive], shown);
    }

    [Theory]
    [InlineData(5, 1, "x....")]
    [InlineData(5, 4, "xxxx.")]
    [InlineData(5, 9, "xxxxx")]
    [InlineData(2, 1, "x.")]
    public void Stages_are_passed_from_the_first_on(int count, int passed, string row)
    {
        var stages = new SceneObject("Screen").Screen(Look.Hud).Stages(Look.Top, default, 7);
        stages.SetProgressCount(count);
        // All stages are marked first, so the next call has to take marks away as well as set
        // them. With 1 passed of 5, four marks must go again.
        stages.SetPassedCount(9);
        stages.SetPassedCount(passed);
        // Stages beyond the count may exist but are not visible, so they are left out of the row.
        // A passed count above the number of stages, such as 9 of 5, marks all five.
        Assert.Equal(row, string.Concat(stages.Object.GetAllBelow<QVPfUILevelProgressItem>().Where(static stage => stage.IsVisible())
            .Select(static stage => stage._imageProgressButtonNormal!.Object.IsSwitchedOn ? 'x' : '.')));
    }

    [Fact]
    public void A_bar_over_a_thing_fades_when_nothing_happens_to_it()
    {
        new SceneObject("Eye").Add<Camera>();
        var bar = SceneObject.Build("Bar", null, Screens.BarOverThing).Get<QVPfUIHUDProgress>()!;
        // The value is taken over, but with showHUD false the bar stays hidden.
        bar.SetValue(0.3f, showHUD: false);
        Assert.False(bar.IsVisible());
        bar.SetValue(1.5f, showHUD: true);
        Frames(170);
        // The second value starts the wait anew. Without that, the bar would be gone by frame 340,
        // since it fades about 210 frames after a change and has vanished after 250.
        bar.SetValue(0.5f, showHUD: true);
        Frames(170);
        Assert.Equal((0.5f, 1), (bar.GetValue(), bar._fade!.Cover));
        Frames(40);
        Assert.InRange(bar._fade.Cover, 0.3f, 0.9f);
        Frames(40);
        Assert.False(bar.IsVisible());
    }

    /// <summary>
    /// Twelve places on a circle lie 30 degrees apart, so index 3 is a quarter of the way round. In
    /// rows of four, index 4 starts the second row and index 2 is the third place of the first.
    /// With eight to a layer, index 15 is the last of the second layer, 0.05 higher.
    /// </summary>
    [Theory]
    [InlineData(QVInteractableType.QVContainerSpaceType.SpaceCircle12Medium, 0, 0, 0, 0.22f, 180)]
    [InlineData(QVInteractableType.QVContainerSpaceType.SpaceCircle12Medium, 3, -0.22f, 0, 0, 90)]
    [InlineData(QVInteractableType.QVContainerSpaceType.Space4x2Wide, 4, -0.3f, 0, -0.1f, 0)]
    [InlineData(QVInteractableType.QVContainerSpaceType.SpaceIngredient8Set, 15, 0, 0.05f, -0.075f, 0)]
    [InlineData(QVInteractableType.QVContainerSpaceType.Space4x3Wide, 2, 0.1f, 0, 0.2f, 0)]
    public void Things_lie_in_a_pattern(QVInteractableType.QVContainerSpaceType pattern, int index, float x, float y, float z, float heading)
    {
        var (at, turn) = QVPfContainerSpace.PlaceOf(pattern, index, 16);
        Assert.True(System.Numerics.Vector3.Distance(new(x, y, z), at) < 0.001f, $"{at}");
        // The sign is dropped because a half turn may come out as 180 or as -180.
        Assert.Equal(heading, MathF.Abs(turn), 0.01f);
    }

    [Fact]
    public void A_lid_of_one_piece_with_its_box_bends_open()
    {
        var lid = SceneObject.Build("Lid", null, static root =>
        {
            root.Add<MeshRenderer>();
            root.Add<QVBlendShapeDoor>()._blendShapeIndex = 0;
        }).Get<QVBlendShapeDoor>()!;
        int told = 0;
        lid.OpenDoor(true, () => told++);
        Frames(15);
        Assert.InRange(lid.Object.Get<MeshRenderer>()!.WeightOf(0), 45, 55);
        // The lid is closed at once, in the middle of its opening. A total of 11 shows that both
        // callbacks ran once, so whoever waited for the opening was told although it was cut
        // short.
        lid.CloseDoor(false, () => told += 10);
        Assert.Equal((0, 11, false), (lid.Object.Get<MeshRenderer>()!.WeightOf(0), told, lid.IsOpened()));
    }

    [Fact]
    public void A_tray_waits_at_the_till_until_it_is_tapped_and_goes_with_the_guest()
    {
        new SceneObject("Touches").Add<QVPfGlobalTouchHandler>();
        // The eye looks down at the counter, because the tap below is aimed at the point of the
        // screen where the tray appears.
        var eye = new SceneObject("Eye") { Position = new(0, 1.7f, 1) };
        eye.LocalEuler = new(40, 180, 0);
        eye.Add<Camera>();
        StoreFront.Counter(new SceneObject("Store"), "Counter", 0, QVInteractableType.QVType.Counter_FrontDesk1, FixedID.Counter1);
        var counter = Scenes.Current.Roots.Select(static root => root.GetBelow<QVPfCounterFront>()).First(static one => one is not null)!;
        var guest = Pool.PopupObject<QVPfNPCCustomer>(QVObjectPoolItemType.QVPfNPCCustomer1, null)!;
        var tray = Pool.PopupObject<QVPfCustomerTray>(QVObjectPoolItemType.QVPfCustomerTray, null)!;

        counter.PushCustomerTray(tray);
        Frames(30);
        Assert.False(counter.PendingOrder_IsTrayItemClicked());
        var spot = MyHelper.WorldToScreenPoint(tray.Position);
        // A tap is a press and a release by the same pointer. Frames run after each, so that the
        // two are handled one after the other.
        foreach (bool isDown in (bool[])[true, false])
        {
            Input.Send(InputEvent.Pointer(1, isDown, new(spot.X, spot.Y)));
            Frames(2);
        }
        Assert.True(counter.PendingOrder_IsTrayItemClicked());

        // Taking the tray from the counter hands it over to the guest. From here on the counter's
        // cleanup must leave it alone, and the guest's cleanup is what puts it back into the pool.
        Assert.True(guest.PushCustomerTray(counter.PopupCustomerTray()!));
        Assert.Null(counter.PeekCustomerTray());
        counter.CleanupObjectPool();
        Assert.False(tray.IsObjectPooled());
        guest.Cleanup();
        Assert.True(tray.IsObjectPooled());
    }

    /// <summary>
    /// The mark works the other way round from a usual switch: it is opaque while the switch is off
    /// and clear while it is on.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_turned_round_switch_bears_its_mark_while_it_is_off(bool isOn, float cover)
    {
        var mark = new SceneObject("Mark").Add<Image>();
        var toggle = new SceneObject("Switch").Add<VTInvertedToggle>(it => it._mark = mark);
        toggle.IsOn = isOn;
        Frames(1);
        Assert.Equal(cover, mark.Colour.A);
    }

    [Theory]
    [InlineData(0, false, 4)]
    [InlineData(0.8f, false, 3.2f)]
    [InlineData(0.8f, true, 4)]     // the rest is a glide
    public void Somebody_arrives_as_he_was_told(float stopDistance, bool exactly, float there)
    {
        var ground = new SceneObject("Ground");
        ground.Add<WalkGround>().Size = new(20, 20);
        Navigation.Add(ground);
        var walker = new SceneObject("Guest");
        walker.Add<WalkAgent>();
        // The guest starts at 0 and the goal lies at x = 4. Stopping 0.8 short leaves him at 3.2,
        // unless he is to stand exactly in place.
        var goal = new Shared<SceneObject?>() { Value = new SceneObject("Goal") { Position = new(4, 0, 0), LocalEuler = new(0, 180, 0) } };
        var arrived = new Shared<int>();
        walker.Add<BehaviourTree>().Root = new Sequence(
            new QVBTMoveToTransform(goal, options: new() { StopDistance = stopDistance, PlaceInExactPosition = exactly, LookForwardRandomAngleRange = new(30, 30) }),
            new QVBTWaitBySpeed(new() { Value = 9 }, new() { Value = 2 }, randomWait: new(1, 1)), new QVBTSetIntAdd(new() { Value = 1 }, arrived));
        // The limit of 600 frames ends the loop for a guest who never arrives, and the next line
        // then reports it.
        for (int frame = 0; arrived.Value == 0 && frame < 600; frame++) Frames(1);
        Assert.Equal(1, arrived.Value);
        Assert.Equal(there, walker.Position.X, 0.02f);
        // The goal faces 180 degrees, and the random angle is fixed by giving 30 as both ends of
        // its range, which makes 210. Adding 360 before the remainder turns a heading of -150 into
        // 210 too.
        Assert.Equal(210, (Maths.Heading(walker.Forward) + 360) % 360, 0.1f);
    }

    [Fact]
    public void Places_can_be_added_and_are_dealt_out_in_the_same_round()
    {
        var drops = new SceneObject("Drops");
        SceneObject[] own = [new("A", drops), new("B", drops)];
        // No places are handed over here, so the component finds A and B as children of its own
        // object.
        var points = drops.Add<QVRandomPoints>();
        Assert.Contains(points.GetNextRandomPoint(), own);
        var late = new SceneObject("C");
        // A is known already and must not be dealt out a second time. One of the first two is
        // still due in this round, then comes C.
        points.AddPoints([own[0], late]);
        Assert.Contains(points.GetNextRandomPoint(), own);
        Assert.Same(late, points.GetNextRandomPoint());

        var ready = new SceneObject("Ready").Add<QVStaffReadyPoints>();
        ready.AddReadyPoints(QVStaffType.QVKind.Chef, own);
        var (first, second) = (ready.OccupyRandomPoint(QVStaffType.QVKind.Chef, drops), ready.OccupyRandomPoint(QVStaffType.QVKind.Chef, late));
        // Which of the two gets which place is left to chance, so the places are compared as sets.
        // Asking again gives the same person the same place, and a third person gets none.
        Assert.Equal(own.ToHashSet(), [first!, second!]);
        Assert.Same(first, ready.OccupyRandomPoint(QVStaffType.QVKind.Chef, drops));
        Assert.Null(ready.OccupyRandomPoint(QVStaffType.QVKind.Chef, own[0]));
    }

    [Fact]
    public void What_is_in_a_bag_goes_back_with_it()
    {
        var bag = Pool.PopupObject<QVPfDeliveryBag>(QVObjectPoolItemType.QVPfDeliveryBag, null)!;
        var bread = ObjectPoolManager.KeyOf(QVMenuType.QVType.Bread);
        var food = Pool.PopupObject<QVPfMenuObjectBase>(bread, null)!;
        bag.AddFood(food);
        Assert.False(food.Object.IsActive);
        bag.DestroySelf();
        // The pool hands out the very object that was in the bag, which shows that destroying the
        // bag returned its food instead of losing it.
        Assert.Same(food, Pool.PopupObject<QVPfMenuObjectBase>(bread, null));
    }

    /// <summary>
    /// A notch pushes the edge in by its own width, but by no more than 0.06: an area from 0.1 to
    /// 0.9 gives 0.06 and 0.94.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0, 1)]
    [InlineData(0.03f, 1, 0.03f, 1)]
    [InlineData(0.1f, 0.9f, 0.06f, 0.94f)]      // not more than that
    public void A_panel_keeps_out_of_notches(float from, float to, float low, float high)
    {
        // The area is set before the component is added, because the anchors are checked without
        // any frame in between.
        Screen.SafeArea = (from, to);
        var panel = new SceneObject("Screen").Screen(Look.Hud).Over("Panel");
        panel.Add<QVUISafeArea>();
        Assert.Equal((low, high), (panel.Rectangle!.AnchorLow.X, panel.Rectangle.AnchorHigh.X));
    }

    /// <summary>
    /// Box 0 holds wheat and box 1 corn. Two clerks for wheat and one for corn put the corn first,
    /// and a tie keeps the order of the list.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("Wheat", 1)]
    [InlineData("Wheat Corn", 0)]
    [InlineData("Wheat Wheat Corn", 1)]
    public void The_box_that_fewest_others_fill_comes_first(string others, int first)
    {
        static QVEntityTypeContainer Crop(string name) => Enum.Parse<QVFarmProduceType.QVType>("Crops_" + name);
        List<QVPfContainerBoxBase> boxes = [];
        foreach (string crop in (string[])["Wheat", "Corn"])
        {
            var box = Pool.PopupEntity<QVPfContainerBoxBase>(QVInteractableType.QVType.ContainerBox_FarmProduce, null)!;
            Assert.True(box.TryToPushBoxItem(new(1, Crop(crop))));
            boxes.Add(box);
        }
        var staff = QVGameManager.Instance!.Staff;
        // Each word stands for one more clerk with a box of that crop. An empty text has no words,
        // so nobody is registered.
        foreach (string crop in others.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            staff.StockClerkBoxToFill_Register(Pool.PopupStaff<QVPfNPCStaffAgent>(QVStaffType.QVKind.Hauler, null)!, Crop(crop));
        Assert.Same(boxes[first], staff.StockClerkBoxToFill_GetHighPriority(boxes));
    }
}
