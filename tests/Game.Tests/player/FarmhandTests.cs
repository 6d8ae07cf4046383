/*
 * Plays the farmer's work in the scene "gallery_hands" by way of timed input scripts, then
 * compares what the player holds, what stands in the scene and what CityRecord has stored. The
 * constructor loads the scene and runs five frames, so a test begins with its beds and pens
 * already there. Most steps go through Do, which runs one script command and then presses a key;
 * Stroke drags the mouse for milking, and AimedAt turns the view to a point and reports what the
 * aim has found. The steps of a test build on each other: what one press cuts or picks up is what
 * the next one works with.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>The player among beds and cows.</summary>
public sealed class FarmhandTests : YardTest
{
    /// <summary>
    /// The enum value converts implicitly to the container type, so it can be compared directly
    /// with what beds and boxes report.
    /// </summary>
    static readonly QVEntityTypeContainer wheat = QVFarmProduceType.QVType.Crops_Wheat;

    /// <summary>
    /// Takes the first field of that type and throws if there is none. A test that adds a second
    /// bed of the same type should keep the reference that FarmGallery.Bed returns instead of
    /// asking here.
    /// </summary>
    static QVPfFarmFieldBase Field(QVInteractableType.QVType type) => Stock.FarmField_GetAll().Values.First(field => field.EntityType == type);

    public FarmhandTests() : base("gallery_hands")
    {
        Frames(5);
    }

    /// <summary>
    /// The command runs at 0 s and the key goes down at 0.4 s, so a player who was just placed has
    /// 0.4 s to aim before he acts. The default runs 1.5 s, which leaves one second after the key
    /// is up. Where only the press matters, tests pass "focus on" as the command; where E would
    /// change the outcome, they pass Escape.
    /// </summary>
    void Do(string first, string key = "E", double seconds = 1) => Play(seconds + 0.5, 60, $"0 {first}\n0.4 key {key} down\n0.5 key {key} up");

    // Down with the mouse, its button held.
    const string Pull = "0 pointer 0 down 960 700\n0.05 pointer 0 move 960 620\n0.1 pointer 0 move 960 520\n0.15 pointer 0 up 960 520";

    /// <summary>
    /// The button is up after 0.15 s; the rest of the 0.7 s lets the milk that was drawn arrive
    /// before the test counts it.
    /// </summary>
    void Stroke() => Play(0.7, 60, Pull);

    [Theory]
    [InlineData(QVInteractableType.QVType.FarmField_CageChicken, QVFarmSourceType.QVType.Animal_Chicken, 6)]
    [InlineData(QVInteractableType.QVType.FarmField_CageCow, QVFarmSourceType.QVType.Animal_Cow, 3)]
    public void No_animal_holds_up_whoever_walks_through_its_pen(QVInteractableType.QVType pen, QVFarmSourceType.QVType animal, int count)
    {
        // The fixed seed makes a failure repeatable: the same 60 starts and headings come up in
        // every run.
        var (place, chance) = (new Vector3(0, 0, -14), new Random(1));
        FarmGallery.Bed(pen, place, animal, count, growth: 1, water: 9);
        Frames(60);
        List<string> caught = [];
        for (int i = 0; i < 60; i++)
        {
            // Starts lie inside the pen, x from -1.6 to 1.6 and z from -0.4 to 1.8 around its
            // place, and the heading is any whole degree from 0 to 359.
            var (start, heading) = (new Vector3(chance.NextSingle() * 3.2f - 1.6f, 0, chance.NextSingle() * 2.2f - 0.4f), chance.Next(360));
            Player.SetPosition(place + start);
            Player.SetHorizontalRotateAngle(heading);
            Play(2, 60, "0 key W down\n2 key W up");
            var end = Player.GetPosition() - place;
            // Two seconds of walking must take him past the edges. An end at (1.5, 0, 1), for
            // instance, is still inside and is noted with its start and heading, so that one run
            // lists all the bad walks instead of stopping at the first.
            if (MathF.Abs(end.X) < 2.1f && end.Z is > -0.9f and < 2.2f) caught.Add($"from {start:0.0} towards {heading} to {end:0.0}");
        }
        Assert.Empty(caught);
    }

    [Fact]
    public void A_ripe_bed_gives_its_harvest_once_and_takes_no_other_seeds()
    {
        var bed = Field(QVInteractableType.QVType.FarmField_Crop);
        Do("face FarmField_Crop 1.6");
        // The first press only cuts: the wheat now lies at the bed, and it takes a second press to
        // put it in a box.
        Assert.Equal(wheat, bed.FarmProduce_PeekType());
        Do("focus on");
        var box = Player.GetHoldingContainerBox()!;
        Assert.Equal((wheat, 8), (box.PeekItemTypeInBox(), box.GetItemCountInBox()));
        // The harvest must have moved in the record too: none left at the bed and eight in the
        // stock of that very box. A count of eight in both places would mean doubled goods.
        Assert.Equal((0, 8), (CityRecord.StockFarmProduce.FarmProduce_GetAll(bed.EntityID)!.Count, CityRecord.StockContainerBox.BoxOf(box.EntityID)!.GetStockCount()));
        Do("focus on");
        Assert.Equal(8, box.GetItemCountInBox());

        Do("hold Crops_Tomato");
        Do("face FarmField_Crop 1.6");
        // He brings four seeds to a bed where four plants still stand. The press must change
        // neither number, so the box keeps its four and the record still has four plants.
        Assert.Equal(4, Player.GetHoldingContainerBox()!.GetItemCountInBox());
        Assert.Equal(4, CityRecord.StockFarmProduce.FarmSource_GetCurrentCount(bed.EntityID));
    }

    [Fact]
    public void Who_comes_with_a_crate_has_the_harvest_in_it_with_one_press()
    {
        Stock.CreateEmptyContainerBox(QVInteractableType.QVType.ContainerBox_FarmProduce, new(3, 0, -2), Quaternion.Identity);
        Do("face ContainerBox_FarmProduce 1.2");
        // The first press picks up the crate, still empty. The zero here shows that the eight
        // further down come from the bed.
        Assert.Equal(0, Player.GetHoldingContainerBox()!.GetItemCountInBox());
        Do("face FarmField_Crop 1.6");
        Assert.Equal(8, Player.GetHoldingContainerBox()!.GetItemCountInBox());
    }

    [Fact]
    public void Who_leaves_the_oven_reaches_for_a_crate_while_the_view_still_flies_back()
    {
        Stock.CreateEmptyContainerBox(QVInteractableType.QVType.ContainerBox_FarmProduce, new(3, 0, -2), Quaternion.Identity);
        Do("face Cooker_Oven 1.6");
        Assert.True(Player.IsOccupyingSomething());
        // Escape, the turn to the crate and the press of E all fall within 0.15 s, and the run
        // ends after 0.35 s. Longer pauses would let the view arrive first, and the test would no
        // longer cover a press made during its flight.
        Play(0.35, 60, "0 key Escape down\n0.05 key Escape up\n0.05 face ContainerBox_FarmProduce 1.2\n0.15 key E down\n0.2 key E up");
        Assert.NotNull(Player.GetHoldingContainerBox());
    }

    [Theory]
    [InlineData(QVFarmSourceType.QVType.Crops_Wheat)]
    [InlineData(QVFarmSourceType.QVType.Crops_Tomato)]
    public void Seeds_take_the_place_of_withered_plants(QVFarmSourceType.QVType seeds)
    {
        var bed = Field(QVInteractableType.QVType.FarmField_Crop);
        Do("wither");
        Do($"hold {seeds}");
        Do("face FarmField_Crop 1.6");
        // One press both clears and sows: four plants, none withered and none of another kind. The
        // theory also runs with wheat, so seeds of the bed's own crop have to replace the withered
        // ones as well.
        Assert.Equal((4, false), (bed.FarmSource_GetCount(), bed.FarmSource_GetAll().Any(plant => plant.IsWithered() || plant.EntityType != seeds)));
        Assert.Equal([seeds], CityRecord.StockFarmProduce.FarmSource_GetAll(bed.EntityID)!.Values.Select(static plant => plant.FarmSourceType).Distinct());
        // Clearing the bed by sowing counts as digging up: the achievement is no longer behind a
        // count of 1.
        Assert.False(Saves.Achievements.IsBehind(QVAchievementType.QVType.DigUpWitheredCrop, 1));
    }

    [Fact]
    public void Seeds_that_the_record_refuses_stay_in_their_box()
    {
        var bed = Stock.FarmField_GetAll().Values.First(static field => field.FarmSource_GetCount() == 0);
        Do("hold Crops_Tomato");
        var box = Player.GetHoldingContainerBox()!;
        // Only the record forgets the field; its object stays in the scene. Sow thus meets a bed
        // that looks free but cannot be stored.
        CityRecord.StockFarmProduce.FarmField_Remove(bed.EntityID, false);
        Assert.Equal(0, bed.Sow(box, 4, null));
        // A refusal must leave no half-done work: four seeds in the box, four in its record and no
        // plant in the bed.
        Assert.Equal((4, 4, 0), (box.GetItemCountInBox(), CityRecord.StockContainerBox.BoxOf(box.EntityID)!.GetStockCount(), bed.FarmSource_GetCount()));
    }

    [Fact]
    public void Who_stands_behind_the_sign_cuts_the_ears_before_it()
    {
        // The negative distance puts him on the far side of the sign, so that it stands between
        // him and the ears he wants to cut.
        Do("face FarmSource_Sign -1.6");
        Assert.Equal(wheat, Field(QVInteractableType.QVType.FarmField_Crop).FarmProduce_PeekType());
    }

    [Fact]
    public void Who_watches_the_harvest_can_collect_it()
    {
        Play(0.5, 60, "0 face FarmField_Crop 1.6");
        // The harvest is made by a direct call as staff, while the player only stands and looks.
        // His single press afterwards therefore collects and does not cut.
        Assert.True(Field(QVInteractableType.QVType.FarmField_Crop).Harvest(QVWorkedByType.ByStaff, null));
        Do("focus on");
        Assert.Equal(8, Player.GetHoldingContainerBox()?.GetItemCountInBox());
    }

    /// <summary>
    /// Runs once with the key and once with the mouse button, since both ways of acting have to
    /// find the cut harvest.
    /// </summary>
    [Theory]
    [InlineData("key E down", "key E up")]
    [InlineData("pointer 0 down 960 540", "pointer 0 up 960 540")]
    public void Who_cuts_tall_ears_collects_them_without_looking_down(string press, string release)
    {
        // A positive second number turns the view up, so he aims at the tall ears. Once they are
        // cut, nothing is left at that height, yet the second press must still reach the harvest.
        Play(1, 60, "0 face FarmField_Crop 1.6\n0.1 look 0 60");
        Play(1, 60, $"0 {press}\n0.1 {release}");
        Assert.Equal(wheat, Field(QVInteractableType.QVType.FarmField_Crop).FarmProduce_PeekType());
        // No hand is quite still.
        Play(1, 60, $"0 look 7 5\n0.5 {press}\n0.6 {release}");
        Assert.Equal(8, Player.GetHoldingContainerBox()?.GetItemCountInBox());
    }

    /// <summary>
    /// Turns the player to a point and returns what his aim finds there, or null for nothing. He
    /// keeps his place, so the result depends on where the test has put him before.
    /// </summary>
    QVPfEntityBase? AimedAt(Vector3 place)
    {
        Player.SetLookAt(place);
        var way = place - Player.GetBodyEyePoint().Position;
        // A positive tilt looks down, hence the minus sign. A point 1 m below the eye and 1 m away
        // over the ground gives Atan2(-1, 1), which is -45 degrees, and so a tilt of 45.
        Player.GetCharacterCamera()!.Object.Get<PanTilt>()!.Tilt = -Maths.ToDegrees(MathF.Atan2(way.Y, (way with { Y = 0 }).Length()));
        // The aim is worked out as frames run; asked at once, it could still name what he looked
        // at before.
        Frames(2);
        return Player._aim!.GetInteractableObject(null);
    }

    [Fact]
    public void Who_looks_over_a_bed_that_is_cut_means_what_lies_behind()
    {
        var bed = Field(QVInteractableType.QVType.FarmField_Crop);
        Play(0.5, 60, "0 face FarmField_Crop 1.6");
        // A point on the ground 2.2 m past the middle of the bed. While the ears stand, the line
        // of sight to it ends at them, so the bed is meant; once they are cut, the same line
        // passes over it.
        var behind = bed.Position + new Vector3(0, 0, 2.2f);
        Assert.Same(bed, AimedAt(behind));
        Assert.True(bed.Harvest(QVWorkedByType.ByStaff, null));
        Frames(60);
        // The cut bed itself can still be aimed at, 20 cm above its middle. Without this check, a
        // bed that had lost its collider altogether would pass too.
        Assert.Same(bed, AimedAt(bed.Position + new Vector3(0, 0.2f, 0)));
        Assert.NotSame(bed, AimedAt(behind));
    }

    [Fact]
    public void Whoever_aims_at_green_ears_means_their_bed()
    {
        var bed = Field(QVInteractableType.QVType.FarmField_Crop);
        Play(0.5, 60, "0 grow 0.8\n0.1 face FarmField_Crop 1.6");
        // The point is 80 cm above the bed, where the line of sight meets the unripe ears and not
        // the soil. They must lead to the bed they grow in.
        Assert.Same(bed, AimedAt(bed.Position + new Vector3(0, 0.8f, 0)));
    }

    [Fact]
    public void The_panel_of_a_bed_goes_as_soon_as_something_else_is_meant()
    {
        Play(0.5, 60, "0 face FarmField_Crop 1.6");
        Assert.NotNull(Scenes.Find<QVPfUIAimUIFarmField>());
        // Only 0.1 s passes after the turn, so a panel that lingers or fades slowly fails here.
        Play(0.1, 60, "0 face TrashCan_TrashCan");
        Assert.Null(Scenes.Find<QVPfUIAimUIFarmField>());
    }

    [Fact]
    public void A_box_beside_a_bed_is_not_meant_by_who_aims_at_the_bed()
    {
        var bed = Field(QVInteractableType.QVType.FarmField_Crop);
        Play(0.5, 60, "0 face FarmField_Crop 1.6");
        var corner = bed.Position + new Vector3(-0.45f, 0.2f, -0.45f);
        // The box stands on the bed's own level, half a metre to the side of the point aimed at.
        // Near as it is, it may be meant only when the view is on the box itself, which the last
        // check confirms.
        var box = HandsGallery.Put(wheat, 8, corner - new Vector3(0.5f, 0.2f, 0));
        Assert.Same(bed, AimedAt(corner));
        Assert.Same(box, AimedAt(box.Position));
    }

    [Fact]
    public void An_empty_crate_close_by_takes_the_next_harvest()
    {
        Do("face FarmField_Crop 1.6");
        // The crate appears only after the ears are cut, one metre beside him. The press then has
        // to fill and hand him this same crate instead of a new box.
        var crate = Stock.CreateEmptyContainerBox(QVInteractableType.QVType.ContainerBox_FarmProduce, Player.GetPosition() + new Vector3(1, 0, 0), default)!;
        Do("focus on");
        Assert.Same(crate, Player.GetHoldingContainerBox());
        Assert.Equal(8, crate.GetItemCountInBox());
    }

    [Fact]
    public void A_cow_leaves_her_meat_where_it_can_be_picked_up()
    {
        var pen = Field(QVInteractableType.QVType.FarmField_CageCow);
        Assert.Same(pen, Stock.FindFieldGrowing(Player.GetPosition(), QVFarmProduceType.QVType.Meat_Beef));
        // The expected amount comes from the design data, so the test holds when the balance of
        // the game is changed.
        int meat = Design.EntityWrapper.Util_GetFarmProduceCountOnSlaughter(QVFarmSourceType.QVType.Animal_Cow);
        // A slip costs him no cow that gives milk, also while he is to get meat from another animal.
        Player.SetPendingTutorialForExplorerActionMenu(QVActionMenuType.QVType.Farm_Animal_Slaughter);
        Do("face Animal_Cow 2.2", "R", 3);
        Do("focus on", "Escape");
        // He pressed R and then left the question with Escape: the cow must still be there. The
        // same path with Return further down does slaughter her.
        Assert.Equal(1, pen.FarmSource_GetCount());
        Do("face Animal_Cow 2.2", "R");
        Do("focus on", "Return", 3);
        Assert.Equal((0, meat), (pen.FarmSource_GetCount(), CityRecord.StockFarmProduce.FarmProduce_GetAll(pen.EntityID)!.Count));
        Do("focus on");
        Do("face Meat_Beef 1.4");
        Assert.Equal(meat, Player.GetHoldingContainerBox()?.GetItemCountInBox());
        Assert.Null(pen.FarmProduce_Peek());
    }

    [Theory]
    [InlineData(QVInteractableType.QVType.FarmField_CageChicken, QVFarmSourceType.QVType.Animal_Chicken, true)]
    [InlineData(QVInteractableType.QVType.FarmField_CagePig, QVFarmSourceType.QVType.Animal_Pig, false)]
    public void The_hand_at_the_cleaver_means_only_the_animal_of_the_goal(QVInteractableType.QVType pen, QVFarmSourceType.QVType animal, bool isMeant)
    {
        GoTo(QVTaskType.QVType.Task_Slaughter);
        Player.SetPendingTutorialForExplorerActionMenu(QVActionMenuType.QVType.Farm_Animal_Slaughter);
        FarmGallery.Bed(pen, new(-8, 0, -6), animal, 1, growth: 1, water: 100);
        Frames(5);
        // Escape is pressed instead of E, so that he only looks at the animal and the hand is
        // judged on the aim alone.
        Do($"face {animal} 2.2", "Escape");
        Assert.Equal(isMeant, Scenes.Find<QVPfUIHandClick>() is not null);
    }

    [Theory]
    [InlineData(QVFarmSourceType.QVType.Crops_Corn, true)]
    [InlineData(QVFarmSourceType.QVType.Animal_Chicken, false)]
    public void The_hand_at_the_seedling_means_only_a_field_that_takes_what_he_holds(QVFarmSourceType.QVType held, bool isMeant)
    {
        Player.SetPendingTutorialForExplorerActionMenu(QVActionMenuType.QVType.Farm_Place_FarmSource);
        // An empty field for corn. It takes the corn he holds, so the hand shows, but not a
        // chicken, so then it does not.
        FarmGallery.Bed(QVInteractableType.QVType.FarmField_Crop, new(-8, 0, -6), QVFarmSourceType.QVType.Crops_Corn, 0, growth: 0, water: 1);
        // Escape keeps E from setting down or sowing what he holds; the field has to be still
        // empty when the hand is looked for.
        Do($"hold {held}", "Escape");
        Do("face FarmField_Crop", "Escape");
        Assert.Equal(isMeant, Scenes.Find<QVPfUIHandClick>() is not null);
    }

    [Fact]
    public void One_animal_is_slaughtered_however_often_one_presses_meanwhile()
    {
        var pen = FarmGallery.Bed(QVInteractableType.QVType.FarmField_CagePig, new(-8, 0, -6), QVFarmSourceType.QVType.Animal_Pig, 3, growth: 1, water: 100);
        Frames(5);
        // At the fence, where R gives young ones special feed, there is no cleaver.
        Assert.DoesNotContain(pen.GetActionMenusForAimingTarget(null, null)!, static offered => offered.Item1 == QVActionMenuType.QVType.Farm_Animal_Slaughter);
        // The second R comes 0.2 s after the first, while the first slaughter is under way. Of
        // three pigs exactly two remain; one would mean that both presses counted.
        Play(2, 60, "0 face Animal_Pig 1.7\n0.2 key R down\n0.3 key R up\n0.4 key R down\n0.5 key R up");
        Assert.Equal(2, pen.FarmSource_GetCount());
    }

    [Theory]
    [InlineData("face FarmFeedBin_Feed_Cow 1.5")]
    [InlineData("face Animal_Cow 2.2")]
    public void Who_brings_a_cow_means_the_pen_wherever_he_aims_at_it(string aim)
    {
        // Aims first and takes the cow in hand afterwards, without turning again. The press has to
        // act on whatever he was already facing, the feed bin or the animal, and bring the pen
        // from one cow to two.
        Play(0.2, 60, "0 " + aim);
        Do("hold Animal_Cow");
        Assert.Equal(2, Field(QVInteractableType.QVType.FarmField_CageCow).FarmSource_GetCount());
    }

    [Theory]
    [InlineData(QVInteractableType.QVType.FarmField_CagePig, "feed")]
    [InlineData(QVInteractableType.QVType.FarmField_Fruits, "water")]
    public void An_empty_field_has_enough_of_what_he_brings_and_not_of_everything(QVInteractableType.QVType type, string brought)
    {
        // No plant and no animal, but 100 of feed or water. The message must name the thing he
        // would bring.
        FarmGallery.Bed(type, new(-8, 0, -6), default, 0, growth: 0, water: 100);
        Frames(5);
        Do($"face {type} 1.6");
        Assert.Contains(brought, Scenes.Find<QVPfUIEffectInformMessage>()?.Message);
    }

    [Theory]
    [InlineData(0.5f, true)]
    [InlineData(1, false)]
    public void Super_feed_is_offered_only_for_animals_that_still_grow(float growth, bool isOffered)
    {
        // The number goes into a script. Formatted in the culture of the machine, 0.5 could become
        // "0,5" and the command would read something else.
        Play(1, 60, string.Create(CultureInfo.InvariantCulture, $"0 grow {growth}\n0.2 face FarmFeedBin_Feed_Cow 1.5"));
        // The button carries the action it would start as a number, so the test reads the offer
        // without pressing anything.
        var offered = (QVActionMenuType.QVType)Player._uiActionMenusModeHandler!.Explore!._btnSecondHand!.CustomDataInt;
        Assert.Equal(isOffered, offered == QVActionMenuType.QVType.Farm_Animal_SpecialFeed);
    }

    [Fact]
    public void Nobody_looks_at_a_crown_from_within_also_after_it_was_moved()
    {
        var orchard = FarmGallery.Bed(QVInteractableType.QVType.FarmField_Fruits, new(-8, 0, -6), QVFarmSourceType.QVType.Fruits_Orange, 1, growth: 1, water: 1);
        Player.SetPosition(orchard.Position + new Vector3(0.4f, 0, 0));
        Frames(30);
        var seen = orchard.FarmSource_GetAll().Single().Object.GetAllBelow<MeshRenderer>().ToList();
        Assert.NotEmpty(seen);
        // At 0.4 m from the trunk he stands within the crown: its parts carry one material of
        // their own, with an alpha of 0.
        Assert.All(seen, static part => Assert.Equal(0, part.Materials.Single().ColourOf(Material.BaseColour).A));
        // Moving furniture swaps the materials and puts them back. Afterwards a part must again
        // have one, neither none nor two on top of each other.
        orchard.SetRenderVisualMode(QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable);
        orchard.SetRenderVisualMode(QVPfInteractableObjectBase.QVRendererVisualMode.Normal);
        Frames(2);
        Assert.All(seen, static part => Assert.Single(part.Materials));
        Player.SetPosition(orchard.Position + new Vector3(1.2f, 0, 0));
        Frames(30);
        // At 1.2 m he is outside, and the parts give up their own material again, so the list is
        // empty.
        Assert.All(seen, static part => Assert.Empty(part.Materials));
    }

    [Fact]
    public void Two_strokes_fill_a_pail_and_half_a_pail_is_no_milk()
    {
        var pen = Field(QVInteractableType.QVType.FarmField_CageCow);
        int Milk() => CityRecord.StockFarmProduce.FarmProduceBasket_GetCurrentCount(pen.EntityID, pen.FarmProduceBasket_Get()!.EntityType);
        // A cow needs her time.
        Do("face Animal_Cow 2.2");
        // Pressed too early, the cow does not let him begin; he stays free to walk. The 700 frames
        // that follow give her the time she needs.
        Assert.False(Player.IsOccupyingSomething());
        Frames(700);
        GoToTheCow();
        Stroke();
        Assert.Equal(0, Milk());
        Stroke();
        Assert.Equal(1, Milk());
        Play(1, 60, "");
        Stroke();
        // Leaves after one stroke. The half-filled pail is dropped and the count stays at 1.
        Do("focus on", "Escape");
        Assert.Equal((1, false), (Milk(), Player.IsOccupyingSomething()));

        // Somebody else fills the rack while the milk rises: the pail waits until there is room.
        pen.FarmProduceBasket_TryToDestroyAll();
        GoToTheCow();
        Stroke();
        // Ends 0.05 s after the button is let go, while the milk of the second stroke is still
        // rising. Stroke would run on until the pail had found its place.
        Play(0.2, 60, Pull);
        // Adds pails until the rack refuses one, whatever its size.
        while (pen.FarmProduceBasket_TryToAdd(Pool.PopupObject<QVPfFarmMilkBasket>(QVObjectPoolItemType.QVPfFarmMilkBasket, null), 0, 0)) { }
        Play(1, 60, "");
        Stroke();
        // The pail is full but has nowhere to go, and one more stroke must not count it or lose
        // it. When the rack is cleared, the next stroke brings the count to 2.
        Assert.Equal(1, Milk());
        pen.FarmProduceBasket_TryToDestroyAll();
        Stroke();
        Assert.Equal(2, Milk());

        // Where she strolls he may come to stand on the fence.
        void GoToTheCow()
        {
            // Tries at most nine times and stops as soon as he is at the cow. If he never gets
            // there, the count after the strokes fails the test.
            for (int i = 0; i < 9 && !Player.IsOccupyingSomething(); i++) Do("face Animal_Cow 2.2");
        }
    }

    [Fact]
    public void Milk_is_taken_out_of_a_full_rack_wherever_one_aims_at_it()
    {
        var pen = Field(QVInteractableType.QVType.FarmField_CageCow);
        while (!pen.FarmProduceBasket_IsFull())
        {
            var pail = Pool.PopupObject<QVPfFarmMilkBasket>(QVObjectPoolItemType.QVPfFarmMilkBasket, null)!;
            // These pails do not come from milking, so they need an ID of their own from the save
            // before they go into the rack.
            pail.EntityID = Saves.ID.GetNextCommonID();
            pen.FarmProduceBasket_TryToAdd(pail, 0, 0);
        }
        Do("face FarmProduceBasket_Milk 1.2");
        Assert.Equal(QVFarmProduceType.QVType.Dairy_Milk, Player.GetHoldingContainerBox()?.PeekItemTypeInBox().FarmProduceType);
    }
}
