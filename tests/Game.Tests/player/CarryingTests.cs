/*
 * Drives the player in a small yard through scripts of keys and pointer, and compares what he
 * holds, what stands in the scene and what the saves record. Do puts him before a thing and
 * presses keys; LookAt and Click serve where a point on the ground matters, as in throwing and
 * placing. A short press acts, while a button held for over two seconds lifts furniture, which
 * then floats until it is placed, put back or sold. Many tests look up the saved record first and
 * read it again later to see that it follows.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>What the hands do with boxes and furniture, by key and mouse, and what the saves say of it.</summary>
public sealed class CarryingTests : YardTest
{
    static readonly QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat, table = QVInteractableType.QVType.Table_TableAnd2Chair_1;

    public CarryingTests() : base("gallery_hands")
    {
        Frames(5);
    }

    /// <summary>Faces the nearest thing of a kind and presses some keys, one after another.</summary>
    void Do(string thing, string keys, float from = 1.6f)
    {
        // Written invariantly, because the script needs a decimal point whatever the culture. A
        // negative distance puts him on the other side of the thing.
        string script = FormattableString.Invariant($"0 face {thing} {from}\n");
        // Keys start at 0.4 s and follow 0.7 s apart: "EQ" presses E at 0.4 and Q at 1.1 and plays
        // 1.8 s. An empty string only faces the thing for 0.4 s.
        double at = 0.4;
        foreach (char key in keys)
        {
            script += FormattableString.Invariant($"{at} key {key} down\n{at + 0.05} key {key} up\n");
            at += 0.7;
        }
        Play(at, 60, script);
    }

    /// <summary>Turns to a point on the ground or above it, as if the player had looked there himself.</summary>
    void LookAt(float x, float z, float fromX, float fromZ, float height = 0)
    {
        Player.SetPosition(new(fromX, 0, fromZ));
        Player.SetLookAt(new(x, 0, z));
        float far = Vector2.Distance(new(x, z), new(fromX, fromZ));
        // The tilt comes from the eye's height of 1.63 m and the distance on the ground: a point
        // on the floor 3 m away gives about 28.5 degrees down. A height above 1.63 gives a
        // negative tilt, so he looks up.
        Player.GetCharacterCamera()!.Object.Get<PanTilt>()!.Tilt = Maths.ToDegrees(MathF.Atan2(1.63f - height, far));
        // Lets the view and what is aimed at settle before the test goes on.
        Frames(60);
    }

    /// <summary>
    /// Fails unless exactly one saved box has these contents, so it cannot be used once there are
    /// two of a kind.
    /// </summary>
    static QVArchiveTypeContainerBox Saved(QVEntityTypeContainer contents) => Assert.Single(CityRecord.StockContainerBox.GetAllBoxes().Values, box => box.StockType == contents);

    void Click()
    {
        // Held for 0.1 s only, since holding longer stores goods one after another or lifts
        // furniture.
        Play(0.3, 60, "0 pointer 0 down 960 540\n0.1 pointer 0 up 960 540");
        Frames(10);
    }

    /// <summary>
    /// Follows one box by its id through hand, shelf, silo and bin, and checks after each step that
    /// scene and saves agree.
    /// </summary>
    [Fact]
    public void A_box_is_shelved_taken_back_emptied_into_the_silo_and_thrown_away()
    {
        // The record is kept for the whole test; its count is read again after the box was
        // emptied.
        var saved = Saved(wheat);
        ulong id = saved.EntityIdentifier.EntityID;
        Do("ContainerBox_FarmProduce", "E");
        var box = Player.GetHoldingContainerBox()!;
        Assert.Equal((id, 8), (box.EntityID, box.GetItemCountInBox()));

        Do("BoxShelfStorage_Storage", "E");
        Assert.Null(Player.GetHoldingContainerBox());
        Assert.Contains(id, CityRecord.BoxShelf.GetAllBoxesInShelves().Values.SelectMany(static places => places.Values));
        var label = box.BoxShelfStorageRef!.Object.Find("_textContents")!.Get<Label>()!;
        Assert.StartsWith("Wheat", label.Text, StringComparison.Ordinal);
        // The label is already written, so it has to change in place when the language does.
        QVLocaleHandler.Instance.ChangeLocale(QVLocaleHandler.QVLanguageType.German);
        Assert.StartsWith("Weizen", label.Text, StringComparison.Ordinal);
        Do("ContainerBox_FarmProduce", "E");
        Assert.Same(box, Player.GetHoldingContainerBox());
        Assert.Empty(CityRecord.BoxShelf.GetAllBoxesInShelves().Values.SelectMany(static places => places.Values));

        // The held button stores one after another; the last one ends it.
        Play(2.5, 60, "0 face FarmSilo_Silo 3.6\n0.5 pointer 0 down 960 540\n2.2 pointer 0 up 960 540");
        // All eight units are now in the silo, and neither the box nor its record has any left.
        Assert.Equal((0, 0, 8), (box.GetItemCountInBox(), saved.GetStockCount(), CityRecord.Silo_GetIngredientQuantity(wheat)));
        Assert.Same(box, Player.GetHoldingContainerBox());

        Do("TrashCan_TrashCan", "E");
        // An empty box goes without a question. It must vanish from the hand, the saves and the
        // stock, or it would come back on loading.
        Assert.Equal((null, false, null), (Player.GetHoldingContainerBox(), CityRecord.StockContainerBox.HasBoxItem(id), Stock.ContainerBox_FindWithID(id)));
        Assert.True(box.IsObjectPooled());
    }

    [Theory]
    [InlineData("CustomerTrayTrash")]
    [InlineData("Table_TableAnd2Chair_1")]
    public void Who_takes_the_leftovers_gets_the_tip_beside_them_wherever_he_aims_at_the_table(string aimed)
    {
        // This local hides the field of the same name, which is a type and not a table in the
        // yard.
        var table = Stock.Table_GetAll().Values.First();
        var left = new ArchiveCityTrashInTable.ArchiveCityDataTrashData { TableID = table.EntityID, ChairIndex = 0, CashTip = 1 };
        // The record holds the tip and the tray is what can be aimed at, so the test sets up both.
        CityRecord.TrashInTable.SetTrashInfo(table.EntityID, 0, left, false);
        table.CreateTrashTrayAt(0, left);
        float before = Wallet.Money;
        Do(aimed, "E", from: 1.6f);
        Assert.Equal((before + 1, false), (Wallet.Money, table.HasTrayTrash(0)));
    }

    [Fact]
    public void Who_can_do_nothing_reads_why()
    {
        // Wheat grows there.
        Play(1, 60, "0 hold Crops_Corn");
        // With free hands he could move it.
        Do("Table_TableAnd2Chair_1", "");
        Assert.Equal("Table for Two", QVPfUIWhatToDo.Instance!._textWhatToDo!.Text);
        Do("FarmField_Crop", "E");
        // The four units of corn stay in the box, because the field refuses them.
        Assert.Equal(4, Player.GetHoldingContainerBox()!.GetItemCountInBox());
        Assert.Contains("Wheat", Scenes.Find<QVPfUIEffectInformMessage>()?.Message);
        Play(1, 60, "0 key G down\n0.1 key G up");
        // Fills the silo up to its room for wheat, so that the next box finds no place.
        CityRecord.Silo_AddItem(QVFarmProduceType.QVType.Crops_Wheat, QVPfFarmSiloBase.RoomFor(QVFarmProduceType.QVType.Crops_Wheat), true);
        Do("ContainerBox_FarmProduce", "E");
        Do("FarmSilo_Silo", "E", from: 3.6f);
        Assert.Contains("Wheat", Scenes.Find<QVPfUIEffectInformMessage>()?.Message);
        Play(3.5, 60, "0 key G down\n0.1 key G up");
        Scenes.Find<QVPfCounterFront>()!.TipBox_Show(true);
        Do("TipBox", "E");
        Assert.StartsWith("No tips yet", Scenes.Find<QVPfUIEffectInformMessage>()?.Message);
        // Guests go on paying while he looks at the jar; what lies in the next one is not his yet.
        CityRecord.TipBox.AddTip(QVInteractableType.QVType.Counter_FrontDesk2, 2, false);
        CityRecord.TipBox.AddTip(QVInteractableType.QVType.Counter_FrontDesk1, 1, false);
        // The tips were added to the saves directly, so the jars have to be told.
        QVTaskMyGameMain.RefreshTipBoxes();
        // He looks away and back, so the panel opens anew on a jar with money in it.
        Do("Cooker_Oven", "");
        Do("TipBox", "");
        CityRecord.TipBox.AddTip(QVInteractableType.QVType.Counter_FrontDesk1, 3, false);
        Frames(2);
        // 1 and 3 from the first desk; the 2 of the second desk are not counted. The panel shows
        // the later 3 without a new look.
        Assert.Equal("$4", Scenes.Find<QVPfUITipBoxContents>()?._textTipAmount!.Text);
    }

    /// <summary>
    /// Goes through the question twice: Escape keeps the box and its eight units, Return throws it
    /// away.
    /// </summary>
    [Fact]
    public void A_full_box_is_not_thrown_away_without_a_yes()
    {
        Do("ContainerBox_FarmProduce", "E");
        var box = Player.GetHoldingContainerBox()!;
        Do("TrashCan_TrashCan", "E");
        Play(1, 60, "0 key Escape down\n0.1 key Escape up");
        Assert.Equal((box, 8), (Player.GetHoldingContainerBox(), box.GetItemCountInBox()));
        Do("TrashCan_TrashCan", "E");
        Play(1, 60, "0 key Return down\n0.1 key Return up");
        Assert.Null(Player.GetHoldingContainerBox());
        Assert.False(CityRecord.StockContainerBox.HasBoxItem(box.EntityID));
    }

    [Fact]
    public void Nothing_is_reached_through_an_oven()
    {
        var oven = Stock.ProcessingUnit_GetAllCookers().Values.Single();
        // The box lies 0.9 m behind the oven, in the line of sight but covered by it.
        Stock.ContainerBox_FindWithContentsType(table)!.Position = oven.Position + new Vector3(0, 0, 0.9f);
        Do("Cooker_Oven", "E");
        // The key must work the oven in front; a held box would mean that the aim went through.
        Assert.Equal((null, true), (Player.GetHoldingContainerBox(), oven.Occupier_IsOccupiedByPlayer()));
    }

    [Fact]
    public void An_oven_with_its_face_to_the_wall_is_seen_from_behind()
    {
        var oven = Stock.ProcessingUnit_GetAllCookers().Values.Single();
        oven.Object.SetPose(new(-6.4f, 0, 9.2f), Maths.Euler(0, 180, 0));
        // The second visit shows that leaving the first one has put everything back.
        for (int visit = 0; visit < 2; visit++)
        {
            Do("Cooker_Oven", "E", -1.6f);
            // The camera must stand 0.6 to 3 m on the room side of the oven, at lower z, and not
            // in the wall.
            Assert.InRange(oven.Position.Z - VirtualCamera.Live!.Object.Position.Z, 0.6f, 3);
            Play(1, 60, "0 key Escape down\n0.1 key Escape up");
        }
    }

    [Fact]
    public void Nobody_hides_from_the_player_what_he_works_at()
    {
        var oven = Stock.ProcessingUnit_GetAllCookers().Values.Single();
        // The controller is switched off and only carries the reference to the player.
        new SceneObject("City").Add<ControllerGame>(city => (city.Enabled, city.MainPlayerRef) = (false, Player));
        // Before is the side against the oven's Forward, where he works; the other guest stands as
        // far away on the far side.
        var (before, behind) = (Guest(-0.8f), Guest(0.8f));
        Assert.Equal((true, true), (IsSeen(before), IsSeen(behind)));
        Do("Cooker_Oven", "E");
        Frames(90);
        // Only the guest between camera and oven is hidden, not the one behind it.
        Assert.Equal((false, true), (IsSeen(before), IsSeen(behind)));
        Play(1.5, 60, "0 key Escape down\n0.1 key Escape up");
        // Back on the same side 3 m away, he must see the guest again who was hidden from him.
        Player.SetPosition(oven.Position - 3 * oven.Object.Forward);
        Frames(30);
        Assert.True(IsSeen(before));

        MeshRenderer Guest(float ahead)
        {
            var guest = Pool.PopupObject<QVPfNPCCustomer>(QVObjectPoolItemType.QVPfNPCCustomer1, null)!;
            guest.Position = oven.Position + ahead * oven.Object.Forward + 0.3f * oven.Object.Right;
            return guest.Object.Find("_pivot")!.Get<MeshRenderer>()!;
        }

        // Read from the renderer: its list of materials is empty while the guest is shown and
        // filled while he is hidden.
        static bool IsSeen(MeshRenderer body) => body.Materials.Count == 0;
    }

    [Fact]
    public void A_cow_beside_the_rails_is_milked_from_her_free_side()
    {
        Frames(700);
        var cow = Stock.FarmField_GetAll().Values.SelectMany(static field => field.FarmSource_GetAll()).OfType<QVPfFarmSourceAnimalCow>().Single();
        // She must not stroll off from the pose she gets next.
        cow.PauseWorking();
        // The side where the pail stands is at the fence.
        cow.Object.SetPose(new(-21.4f, cow.Position.Y, -3.3f), Maths.Euler(0, 180, 0));
        Do("Animal_Cow", "E", 2.2f);
        Assert.True(Player.IsOccupyingSomething());
        // The camera stands at greater x than the cow, on the side away from the rails.
        Assert.InRange(VirtualCamera.Live!.Object.Position.X - cow.Position.X, 0.9f, 2);
    }

    [Fact]
    public void The_keys_of_the_hands_rest_under_a_dialog()
    {
        // The dialog is opened without the player's doing, so that nothing but its presence can
        // stop the key.
        var question = Pool.PopupObject<QVPfUIAskYesNo>(QVObjectPoolItemType.QVPfUIAskYesNo, null)!;
        question.ShowDialogBox(false, null);
        Do("ContainerBox_FarmProduce", "E");
        Assert.Null(Player.GetHoldingContainerBox());
        question.DestroySelf();
        // The same key at the same box works once the dialog is gone, so it was the dialog that
        // held it back.
        Do("ContainerBox_FarmProduce", "E");
        Assert.NotNull(Player.GetHoldingContainerBox());
    }

    [Theory]
    [InlineData("Cooker_Oven", 1.6f)]
    [InlineData("Counter_FrontDesk1", -1.8f)]
    [InlineData("Animal_Cow", 2.2f)]
    public void After_many_visits_nothing_is_left_over(string place, float from)
    {
        // Until there is milk.
        Frames(700);
        // Starting from zero, the first visit always counts as one that left something, which is
        // why the range below begins at 1.
        var (before, visitsThatLeftSomething) = (0, 0);
        for (int visit = 0; visit < 12; visit++)
        {
            // The cow strolls: now and then the milk rack is in the way.
            for (int i = 0; i < 5 && !Player.IsOccupyingSomething(); i++) Do(place, "E", from);
            // While he works, the cursor is free and another camera than his own is live; after
            // Escape all three must be as before.
            Assert.Equal((true, true, false), (Player.IsOccupyingSomething(), Cursor.IsFree, VirtualCamera.Live == Player.GetCharacterCamera()));
            Play(1, 60, "0 key Escape down\n0.1 key Escape up");
            Assert.Equal((false, false, Player.GetCharacterCamera()), (Player.IsOccupyingSomething(), Cursor.IsFree, VirtualCamera.Live));
            // Counts the lines of the scene's description; more of them than after the visit
            // before means that something was left behind.
            int now = Scenes.Describe().Count(static letter => letter == '\n');
            if (now > before) visitsThatLeftSomething++;
            before = now;
        }
        // What is made once and kept, such as the card of a pen, is made whenever one happens to look there.
        Assert.InRange(visitsThatLeftSomething, 1, 4);
    }

    [Fact]
    public void A_thrown_box_is_saved_where_it_comes_to_rest_and_none_is_thrown_into_a_wall()
    {
        Do("ContainerBox_FarmProduce", "E");
        var (box, saved) = (Player.GetHoldingContainerBox()!, Saved(wheat));
        // He stands 0.8 m from the point on the wall, too near to throw, so the box must stay in
        // his hands.
        LookAt(3, 9.8f, 3, 9);
        Play(0.3, 60, "0 key G down\n0.1 key G up");
        Assert.Same(box, Player.GetHoldingContainerBox());

        // A copy of the vector, so it keeps the old place while the record changes.
        var before = saved.Position;
        LookAt(-2, -8, 3, -8);
        Play(4, 60, "0 key G down\n0.1 key G up");
        Assert.Null(Player.GetHoldingContainerBox());
        // He throws from x = 3 towards lower x, so this is how far the box has come.
        Assert.InRange(3 - box.Position.X, 1.5f, 6);
        Assert.True(Vector3.Distance(before, saved.Position) > 2);
        // The record must hold the place of rest, not a point on the way.
        AssertNear(box.Position, saved.Position, 0.1f);
    }

    /// <summary>
    /// The touch counterpart of taking, opening, placing and dropping, with taps on the ground or
    /// on the buttons of the screen.
    /// </summary>
    [Fact]
    public void Two_thumbs_do_the_same()
    {
        Do("ContainerBox_Furniture", "");
        void Tap(string button)
        {
            // An empty name means the middle of the screen. A named button has to be on the screen
            // already, since its place is looked up at the tap.
            var at = button == "" ? new(960, 540, 0) : Scenes.FindNamed(button)!.Rectangle!.Centre;
            Play(0.8, 60, FormattableString.Invariant($"0 pointer 1 down {at.X} {at.Y}\n0.1 pointer 1 up {at.X} {at.Y}"));
        }
        Tap("");
        var box = Player.GetHoldingContainerBox()!;
        Tap("_btnOpenClose");
        Assert.True(box.IsBoxOpened());
        // While a table floats before him, a finger on the ground does nothing: only the button places it.
        LookAt(-6, 0, -3, 0);
        Tap("");
        Assert.False(box.IsBoxEmpty());
        Tap("_btnFurnitureInstall");
        Assert.True(box.IsBoxEmpty());
        // The empty box is still in his hands after the table is placed, so it has to be dropped
        // by its own button.
        Tap("_btnDrop");
        Assert.Null(Player.GetHoldingContainerBox());
    }

    [Fact]
    public void A_box_that_nobody_could_reach_comes_back()
    {
        Do("ContainerBox_FarmProduce", "E");
        var (box, saved) = (Player.GetHoldingContainerBox()!, Saved(wheat));
        // Throws from x = 9 towards x = 14, where he could not follow.
        LookAt(14, -6, 9, -6);
        Play(6, 60, "0 key G down\n0.1 key G up");
        // The box must lie on the ground within a metre of where he stood, and the save must say
        // the same.
        Assert.InRange(box.Position.X, 8, 10);
        Assert.InRange(box.Position.Y, -0.1f, 0.2f);
        AssertNear(box.Position, saved.Position, 0.1f);
    }

    [Fact]
    public void Nobody_is_stopped_by_a_box_on_the_ground()
    {
        Do("ContainerBox_FarmProduce", "E");
        var box = Player.GetHoldingContainerBox()!;
        LookAt(3, -8, 3, -6);
        Play(3, 60, "0 key G down\n0.1 key G up");
        // Stands 1.5 m before the box, so that W leads him straight over it.
        LookAt(box.Position.X, box.Position.Z, box.Position.X - 1.5f, box.Position.Z);
        Play(1, 60, "0 key W down\n1 key W up");
        // He has to have come more than 2 m; if the box stopped him, his x would still be less
        // than its own.
        Assert.True(Player.GetPosition().X > box.Position.X + 0.5f);
    }

    [Theory]
    [InlineData(-24, -3.2f, 1.4f)]      // over the rails
    [InlineData(-20, -6, 0)]            // through the gate
    public void A_box_that_fell_among_the_cows_is_taken_up_again(float fromX, float fromZ, float height)
    {
        Do("ContainerBox_FarmProduce", "E");
        var box = Player.GetHoldingContainerBox()!;
        LookAt(-20, -3.2f, fromX, fromZ, height);
        Play(5, 60, "0 key G down\n0.1 key G up");
        // Looks from where he threw, a little above the ground, since the box may have rolled on
        // or landed elsewhere than aimed.
        LookAt(box.Position.X, box.Position.Z, fromX, fromZ, 0.2f);
        // Pressed by a script of its own, because Do would first place him anew and so lose the
        // rails between them.
        Play(1, 60, "0 key E down\n0.1 key E up");
        Assert.Same(box, Player.GetHoldingContainerBox());
    }

    [Fact]
    public void A_box_that_sinks_because_the_one_below_was_taken_is_saved_where_it_lies_now()
    {
        // Two boxes on one spot, the second 0.4 m up, on top of the first.
        var pile = new float[] { 0, 0.4f }.Select(static height =>
            Stock.CreateEmptyContainerBox(QVInteractableType.QVType.ContainerBox_FarmProduce, new(9, height, -6), Quaternion.Identity)!).ToList();
        // Without tracking, a box that moves by itself would not write its place into its record.
        foreach (var box in pile) box.StartTrackingTransform();
        Frames(120);
        // Hides the method of the same name and looks the record up at each call, so it gives the
        // height saved at that moment.
        float Saved() => CityRecord.StockContainerBox.BoxOf(pile[1].EntityID)!.Position.Y;
        Assert.InRange(Saved(), 0.3f, 0.4f);
        pile[0].Lift(null, isByPlayer: false);
        // Takes the support away without touching the upper box, which sinks from about 0.4 to 0;
        // its saved height has to follow.
        pile[0].Position = new(9, 5, -6);
        Frames(120);
        Assert.InRange(Saved(), -0.1f, 0.1f);
    }

    [Fact]
    public void An_empty_carton_still_shows_in_the_morning_what_came_in_it()
    {
        foreach (QVEntityTypeContainer contents in (ReadOnlySpan<QVEntityTypeContainer>)[QVInteractableType.QVType.Cooker_Oven, table])
        {
            // The record names its contents by StockType, and the body of the carton has to be
            // chosen from that even when nothing is in it.
            var saved = new QVArchiveTypeContainerBox { EntityIdentifier = new(Saves.ID.GetNextCommonID(), QVInteractableType.QVType.ContainerBox_Furniture), StockType = contents };
            var box = Stock.CreateNewContainerBoxAt(saved, new(3, 0, -6), Quaternion.Identity, 0)!;
            Assert.Same(Goods.BoxOf(contents.InteractableType).Body, box.Object.Find("Body")!.Get<MeshRenderer>()!.Mesh);
            // Overnight all boxes go, and come back as others.
            box.DestroySelf();
        }
    }

    /// <summary>
    /// Counts the saved tables at each stage, so that one is neither lost nor doubled between box,
    /// hand and ground.
    /// </summary>
    [Fact]
    public void A_table_comes_out_of_its_box_is_moved_and_may_be_put_back()
    {
        int before = CityRecord.StockEtcInCity.GetTotalCountOf(table);
        float money = Wallet.Money;
        // E takes the box up and Q opens it, after which the table floats where he looks.
        Do("ContainerBox_Furniture", "EQ");
        LookAt(-6, 0, -3, 0);
        // It floats there, but it is still in the box: who closes the window now has lost nothing.
        Assert.Equal((before, 1), (CityRecord.StockEtcInCity.GetTotalCountOf(table), Saved(table).GetStockCount()));
        Click();
        var box = Player.GetHoldingContainerBox()!;
        // Only the click moves the table from the box into the stock of the city; the box stays in
        // his hands, empty.
        Assert.Equal((before + 1, true, 0), (CityRecord.StockEtcInCity.GetTotalCountOf(table), box.IsBoxEmpty(), Saved(table).GetStockCount()));
        // There may be other tables of this type, so the last one in the records is taken as the
        // new one.
        var placed = CityRecord.StockEtcInCity.GetAllStocks().Values.Last(info => info.SelfType == table);
        AssertNear(new(-6, 0, 0), placed.Position, 0.4f);

        // Held for two seconds it comes along, with what lies on it; the key that leaves a screen puts it back.
        Play(1, 60, "0 key G down\n0.1 key G up");
        var thing = Stock.Table_Get(placed.ItemID)!;
        thing.CreateTrashTrayAt(0, new());
        LookAt(-6, 0, -4, 0);
        Play(2.6, 60, "0 pointer 0 down 960 540\n2.4 pointer 0 up 960 540");
        Assert.True(thing.IsRelocating);
        LookAt(-2, -1.6f, -4, -1.6f);
        Play(2, 60, "0 key Escape down\n0.1 key Escape up");
        Assert.False(thing.IsRelocating);
        // Escape brings it back to its saved place, although it floated elsewhere.
        AssertNear(placed.Position, thing.Position, 0.01f);

        LookAt(-6, 0, -4, 0);
        Play(2.6, 60, "0 pointer 0 down 960 540\n2.4 pointer 0 up 960 540");
        LookAt(-2, -1.6f, -4, -1.6f);
        Click();
        AssertNear(new(-2, 0, -1.6f), placed.Position, 0.4f);
        // Moving changes neither the number of tables nor the money.
        Assert.Equal((before + 1, money), (CityRecord.StockEtcInCity.GetTotalCountOf(table), Wallet.Money));
    }

    [Fact]
    public void A_table_stays_where_one_aims_and_the_banner_says_what_is_wrong_there()
    {
        int before = CityRecord.StockEtcInCity.GetTotalCountOf(table);
        Do("ContainerBox_Furniture", "EQ");
        // Compares with the text of the current language, filled in with the name of the table.
        void IsTold(string key) =>
            Assert.Equal(QVLocaleHandler.Instance.GetLocalizedString(key, QVLocaleHandler.Instance.NameOfEntityType(table)), QVPfUIWhatToDo.Instance!._textWhatToDo!.Text);

        LookAt(6, -6, 3, -6);
        IsTold(QVLocaleHandler.WhatToDoPlaceTable);
        // He stands 1.2 m from the wall, too near for the table to fit between.
        LookAt(-4, 9.6f, -4, 8.4f);
        IsTold(QVLocaleHandler.WhatToDoStepBack);
        // Nobody asks him closer to what stands behind it.
        Do("FarmSilo_Silo", "", from: 7);
        Click();
        Assert.Null(Scenes.Find<QVPfUIEffectInformMessage>());
        // The spot is 12 m away. The table is still shown there, but the click below must not
        // place it.
        LookAt(-6, 0, 6, 0);
        IsTold(QVLocaleHandler.WhatToDoStepCloser);
        var thing = Stock.RootInteractableObject.GetAllBelow<QVPfTableBase>().Single(static it => it.IsRelocating);
        AssertNear(new(-6, 0, 0), thing.Position, 0.4f);
        Click();
        // Neither of the two clicks so far has placed anything.
        Assert.Equal(before, CityRecord.StockEtcInCity.GetTotalCountOf(table));

        // Whoever steps closer can put it as far away as he reaches.
        LookAt(-6, 0, 1, 0);
        // He stands at x = 1 and aims 7 m away; the table comes no further than x = -3.9, about
        // 4.9 m from him.
        AssertNear(new(-3.9f, 0, 0), thing.Position, 0.4f);
        Click();
        Assert.Equal(before + 1, CityRecord.StockEtcInCity.GetTotalCountOf(table));
    }

    /// <summary>
    /// The rows give where he stands, the point he looks at with its height, whether the shelf is
    /// turned, and the z at which it must stop. In the first he looks at z = 9.8 and the shelf
    /// stops at 9.3; turned, it needs more depth and stops at 8.8.
    /// </summary>
    [Theory]
    [InlineData(-4, 7, -4, 9.8f, 1.2f, false, 9.3f)]
    [InlineData(-4, 7, -4, 9.8f, 1.2f, true, 8.8f)]
    // Along the wall.
    [InlineData(-6, 9, -2.6f, 9.8f, 0.8f, false, 9.3f)]
    // Above the head there is nothing to see of the floor.
    [InlineData(-2, 8, -3, 9.8f, 2, false, 9.3f)]
    // Onto a table: on this side of it.
    [InlineData(-4.4f, -0.8f, -4.4f, 3, 0.78f, false, 2)]
    public void Furniture_stays_before_the_wall_or_the_thing_that_is_aimed_at(float fromX, float fromZ, float x, float z, float height, bool isTurned, float at)
    {
        var shelf = Scenes.Find<QVPfBoxShelf>()!;
        // Held for 2.5 s, which lifts the shelf.
        Play(3, 60, "0 face BoxShelf_BoxShelf 2.2\n0.4 pointer 0 down 960 540\n2.9 pointer 0 up 960 540");
        if (isTurned) Play(0.3, 60, "0 key R down\n0.1 key R up");
        // LookAt takes the target first and the standing place second, the other way round than
        // the rows.
        LookAt(x, z, fromX, fromZ, height);
        Assert.Equal(QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable, shelf.GetRenderVisualMode());
        // Only the depth is held back; sideways the shelf stays where he aims.
        AssertNear(new(x, 0, at), shelf.Position, 0.3f);
    }

    /// <summary>
    /// The same station may not be sold at level 1 but may at level 5, so the level decides and not
    /// the type alone.
    /// </summary>
    [Fact]
    public void Nobody_sells_what_he_could_not_buy_again()
    {
        QVEntityTypeContainer station = QVInteractableType.QVType.ServingStation_ServingStation;
        Saves.Status.BusinessLevel_SetCurrentLevel(1, false);
        Assert.False(QVPfCharacterPlayer.CanBeSold(station));
        Saves.Status.BusinessLevel_SetCurrentLevel(5, false);
        Assert.True(QVPfCharacterPlayer.CanBeSold(station));
    }

    /// <summary>Lifts a thing, asks to sell it and answers the question.</summary>
    void Sell(QVPfInstallableObjectBase thing, string button)
    {
        // Lifting comes first, because X asks about the thing he is moving.
        Play(3, 60, $"0 face {thing.EntityType} 2.2\n0.4 pointer 0 down 960 540\n2.9 pointer 0 up 960 540");
        Assert.True(thing.IsRelocating);
        Play(1, 60, "0 key X down\n0.1 key X up");
        // The button exists only once the question is open, so its place can be looked up no
        // earlier. Where no question comes, this fails.
        var at = Scenes.FindNamed(button)!.Rectangle!.Centre;
        Play(1, 60, FormattableString.Invariant($"0 pointer 0 down {at.X} {at.Y}\n0.1 pointer 0 up {at.X} {at.Y}"));
    }

    [Fact]
    public void A_shelf_is_sold_with_its_boxes_for_half_the_price_and_not_without_a_yes()
    {
        QVEntityTypeContainer type = QVInteractableType.QVType.BoxShelf_BoxShelf;
        // Puts the box of wheat on the shelf, so that there is something to go with it.
        Do("ContainerBox_FarmProduce", "E");
        Do("BoxShelfStorage_Storage", "E");
        float money = Wallet.Money, price = Design.EntityWrapper.PriceConditionOf(type)!.Price_RawAmount;
        var shelf = Scenes.Find<QVPfBoxShelf>()!;
        Sell(shelf, "_btnNo");
        // After a no he still holds the shelf, and Escape has to put it back before it can be
        // lifted again.
        Assert.True(shelf.IsRelocating);
        Play(1, 60, "0 key Escape down\n0.1 key Escape up");
        Assert.Equal((money, 1), (Wallet.Money, CityRecord.StockEtcInCity.GetTotalCountOf(type)));

        Sell(shelf, "_btnYes");
        // Half the price for the shelf and nothing for the wheat.
        Assert.Equal((money + price / 2, 0), (Wallet.Money, CityRecord.StockEtcInCity.GetTotalCountOf(type)));
        // The box has to go from both records, that of the shelves and that of the boxes; one left
        // in either would point to nothing.
        Assert.Empty(CityRecord.BoxShelf.GetAllBoxesInShelves().Values.SelectMany(static places => places.Values));
        Assert.DoesNotContain(CityRecord.StockContainerBox.GetAllBoxes().Values, static box => box.StockType == wheat);
        // His hands must be free again after the sale.
        Do("ContainerBox_Furniture", "E");
        Assert.NotNull(Player.GetHoldingContainerBox());
    }

    [Fact]
    public void Nobody_sells_an_oven_with_bread_in_it()
    {
        QVEntityTypeContainer oven = QVInteractableType.QVType.Cooker_Oven;
        var sold = Scenes.Find<QVPfCookerBase>()!;
        // Bread is put into the saved queue of this oven, which is what must stand in the way of
        // the sale.
        CityRecord.ProcessingData.Util_AddQueueItem(sold.EntityID, oven, 77, QVMenuType.QVType.Bread, 1, true);
        // Lifts and presses X in one script instead of calling Sell, which expects a question with
        // buttons.
        Play(5, 60, $"0 face {oven} 2.2\n0.4 pointer 0 down 960 540\n2.9 pointer 0 up 960 540\n3.2 key X down\n3.3 key X up");
        Assert.True(sold.IsRelocating);
        Assert.Null(Scenes.Find<QVPfUIQuerySellBack>());
        Play(1, 60, "0 key Escape down\n0.1 key Escape up");

        // With the queue gone the same oven can be sold, so it was the bread that prevented it.
        Assert.True(CityRecord.ProcessingData.Util_RemoveProcessingData(sold.EntityID, true));
        Sell(sold, "_btnYes");
        Assert.Equal(0, CityRecord.StockEtcInCity.GetTotalCountOf(oven));
    }

    [Fact]
    public void Tips_on_a_sold_table_are_not_lost()
    {
        var sold = Scenes.Find<QVPfTableBase>()!;
        // The tip is only in the record, with no tray on the table, so the sale has to look there.
        CityRecord.TrashInTable.SetTrashInfo(sold.EntityID, 0, new() { TableID = sold.EntityID, CashTip = 3.5f }, true);
        float money = Wallet.Money, price = Design.EntityWrapper.PriceConditionOf(table)!.Price_RawAmount;
        Sell(sold, "_btnYes");
        // The tip is paid in full on top of half the price, and the record of the table is cleared
        // with it.
        Assert.Equal(money + price / 2 + 3.5f, Wallet.Money);
        Assert.False(CityRecord.TrashInTable.HasTrashInTable(sold.EntityID));
    }
}
