/*
 * Drives a player through a city scene with timed key scripts and set positions, then checks what
 * he is offered, where he can walk and where things can be put up. The tests that put things up
 * share two steps: one opens a box and returns the thing that floats before the player, the other
 * places him, points the camera and runs two frames, so that the thing's target and render mode
 * can be read afterwards. Plots and the store's size are set up before the thing is taken in hand,
 * and the outcome is read from the thing itself or from the banner's text.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class CityWalkTests() : YardTest("gallery_city")
{
    [Fact]
    public void Whoever_stands_where_one_could_fish_is_offered_the_pier()
    {
        // Play takes a length in seconds, a frame rate and a script whose lines begin with the
        // second at which they run. Here E is held from 1 to 1.1, about six frames at 60 a second.
        Play(2, 60, "0 face FishingPoint 1.5\n1 key E down\n1.1 key E up");
        Assert.NotNull(Scenes.Find<QVPfUIQueryBuyEntity>());
    }

    [Theory]
    [InlineData("FarmZone_2")]
    [InlineData("TableZone_1")]
    [InlineData("FishingZone_1")]
    public void The_sign_on_a_plot_sells_it(string plot)
    {
        var sign = Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfZoneBase>()).First(zone => zone.Object.Name == plot).Object.Find("_zoneSign")!;
        // The sign is switched on by hand, as the plot is looked up by name without the city being
        // registered first.
        sign.SetActive(true);
        // As he walks: the ground is out of reach.
        Player.SetPosition(sign.Position - 2.2f * sign.Forward);
        Player.SetLookAt(sign.Position);
        // A tilt of 0 is level; Aim below uses positive angles for points under the eye.
        Player.GetCharacterCamera()!.Object.Get<PanTilt>()!.Tilt = 0;
        Play(2, 60, "1 key E down\n1.1 key E up");
        Assert.NotNull(Scenes.Find<QVPfUIQueryBuyEntity>());
    }

    [Theory]
    [InlineData(QVInteractableType.QVType.TableZone_3)]
    [InlineData(QVInteractableType.QVType.FishingZone_3)]
    [InlineData(QVInteractableType.QVType.FarmZone_3)]
    public void Who_pays_gets_the_plot_before_him(QVInteractableType.QVType aimed)
    {
        var city = Scenes.Find<QVPfCity>()!;
        QVGameManager.Instance!.City_Register(city);
        city.FarmZone_Get(QVInteractableType.QVType.FarmZone_1)!.SetPurchased(true);
        city.FarmZone_Get(QVInteractableType.QVType.FarmZone_2)!.SetPurchased(true);
        var zones = city.Object.GetAllBelow<QVPfZoneBase>().ToList();
        var place = zones.Single(zone => zone.EntityType == aimed).Position;
        // He stands 1.5 south of the plot's middle and looks 0.5 past it, 2 along the ground in
        // all. With the plot at height 0 that tilts the camera by atan2(1.63, 2), about 39
        // degrees.
        Aim(place - new Vector3(0, 0, 1.5f), place + new Vector3(0, 0, 0.5f));
        // Compares the whole list, so a second plot showing its outline fails the test just as a
        // missing one does.
        Assert.Equal([aimed], zones.Where(static zone => zone.IsOutlingShowing()).Select(static zone => zone.EntityType.InteractableType));
        // Money and level are granted before the keys are played, so that the purchase does not
        // depend on what the save starts with. E is pressed first, and Return follows a second
        // later to confirm.
        Wallet.ChangeMoney(10_000);
        Saves.Status.BusinessLevel_SetCurrentLevel(30, false);
        Play(2, 60, "0 key E down\n0.1 key E up\n1 key Return down\n1.1 key Return up");
        Assert.True(zones.Single(zone => zone.EntityType == aimed).IsPurchased());
    }

    [Theory]
    [InlineData(0.6f)]
    [InlineData(2.6f)]
    public void The_menu_board_stops_nobody_who_walks_along_the_front_wall(float from)
    {
        var door = Scenes.Find<QVPfMenuTitle>()!.Position with { X = 0, Y = 0 };
        // Mirrors the start about X = 1.6: from 0.6 he must get past 2.6, and from 2.6 past 0.6.
        float to = 3.2f - from;
        Player.SetPosition(new(from, 0, door.Z - 0.1f));
        Player.SetLookAt(new(to, 1.6f, door.Z - 0.1f));
        Play(2, 60, "0 key W down");
        // The product is positive only once he has passed the goal in his walking direction. Going
        // from 2.6 to 0.6 and ending at 0.5 gives -0.1 * -2 = 0.2; stopping short at 0.7 gives
        // -0.2.
        Assert.True((Player.GetPosition().X - to) * (to - from) > 0, $"{Player.GetPosition()}");
    }

    /// <summary>Up the lane beside the store, through the garden, down the quay and back along the street.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    public void A_walk_round_the_store_ends_where_it_began(int fps)
    {
        var corners = new List<Vector3>();
        Script.Commands["corner"] = _ => corners.Add(Player.GetPosition());
        // Each look of 320 is a quarter turn, and the legs cancel in pairs: 3 s and 5.5 s one way
        // against 8.5 s back, 9.4 s up against 9.3 + 0.1 s down. Whoever changes the length of one
        // leg must change its opposite too, or the walk no longer closes. The 30 units between the
        // corners in 8.5 s make a pace of about 3.53 a second.
        Play(45, fps, """
            2 look 320 0
            3 key W down
            6 key W up
            6 look -320 0
            7 key W down
            16.4 key W up
            16.4 corner
            16.4 look -320 0
            17.4 key W down
            25.9 key W up
            25.9 corner
            25.9 look -320 0
            26.9 key W down
            36.2 key W up
            36.2 look -320 0
            37.2 key W down
            42.7 key W up
            42.7 look 320 0
            43.7 key W down
            43.8 key W up
            """);
        AssertNear(new(10.6f, 0, 22.2f), corners[0], 0.1f);
        AssertNear(new(-19.4f, 0, 22.2f), corners[1], 0.1f);
        AssertNear(new(0, 0, -11), Player.GetPosition(), 0.01f);
    }

    [Theory]
    [InlineData(-3, -2, -0.4f)]     // the door is closed
    [InlineData(-1.2f, 0.8f, 6)]    // it is open
    [InlineData(1.6f, 0.7f, 2)]
    [InlineData(2.6f, 0.4f, 2)]
    public void No_box_flies_through_a_closed_door(float from, float nearest, float farthest)
    {
        Player.SetPosition(new(0, 0, from));
        // The default vector is the origin, so he faces north from a negative Z and south from a
        // positive one, towards the door from either side.
        Player.SetLookAt(default);
        // Gives the door time to react to where he stands before the box is thrown.
        Frames(150);
        var box = HandsGallery.Put(QVFarmProduceType.QVType.Crops_Wheat, 8, Player.GetPosition());
        Player.Take(box);
        Player.RefreshActionMenusForExplorer();
        Play(5, 60, "1 key G down\n1.1 key G up");
        // Checked before the range, because a box still in his hands could lie within it too.
        Assert.Null(Player.GetHoldingContainerBox());
        Assert.InRange(box.Position.Z, nearest, farthest);
    }

    /// <summary>Opens a box with such a thing, which then floats before the player.</summary>
    QVPfInstallableObjectBase Hold(QVInteractableType.QVType type)
    {
        // Single throws unless exactly one thing is relocating, so a thing held earlier has to be
        // cleared away before this is called again.
        Player.Take(HandsGallery.Put(type, 1, Player.GetPosition()));
        Player._HandleActionMenu_BoxOpen();
        Frames(2);
        return Stock.RootInteractableObject.GetAllBelow<QVPfInstallableObjectBase>().Single(static thing => thing.IsRelocating);
    }

    /// <summary>
    /// Splits the aim in two: SetLookAt turns the player along the ground, and the tilt brings in
    /// the height, counted from an eye at 1.63. From (0, 0, 4) to (0, 0.5, 8) it is atan2(1.13, 4),
    /// about 16 degrees down; a point above 1.63 gives a negative angle and a look upwards. The
    /// distance is right only if from lies at height 0. The two frames let the held thing follow.
    /// </summary>
    void Aim(Vector3 from, Vector3 at)
    {
        Player.SetPosition(from);
        Player.SetLookAt(at with { Y = 0 });
        Player.GetCharacterCamera()!.Object.Get<PanTilt>()!.Tilt = Maths.ToDegrees(MathF.Atan2(1.63f - at.Y, Vector3.Distance(from, at with { Y = 0 })));
        Frames(2);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(CityPlan.TopStoreLevel)]
    public void Whoever_aims_anywhere_at_the_stores_walls_from_inside_puts_things_up_at_their_foot(int level)
    {
        // The size is set first, and the walls are then taken from the plan for the same level, so
        // both must agree.
        Scenes.Find<QVPfStore>()!.SetSection(level);
        var pot = Hold(QVInteractableType.QVType.Cooker_CookingPot);
        float west = CityPlan.StoreWest(level), north = CityPlan.StoreNorth(level);
        List<string> refused = [];
        for (float z = CityPlan.StaffDoor.To; z <= north; z += 0.4f)
        {
            // He stands 2 inside the wall but at 0.8 of its Z, so he looks at it aslant: for z = 5
            // he stands at 4.
            Try(new(west, 0, z), new(west + 2, 0, 0.8f * z));
            if (z > CityPlan.PassageNorth + 0.5f) Try(new(CityPlan.StoreEast, 0, z), new(CityPlan.StoreEast - 2, 0, 0.8f * z));
        }
        // The clamp keeps him at least 1 away from both side walls, so near the corners he aims at
        // a slant.
        for (float x = west; x <= CityPlan.StoreEast; x += 0.4f) Try(new(x, 0, north), new(Math.Clamp(x, west + 1, CityPlan.StoreEast - 1), 0, north - 2.5f));
        Assert.Empty(refused);

        // Collects failures instead of asserting, so one run lists all the bad spots. The distance
        // is measured from the wall's foot for all four points, even the one at height 2, where he
        // looks upwards: the thing must come down within 1.3 of the foot.
        void Try(Vector3 foot, Vector3 from)
        {
            // A little before the wall, at its foot, and on it.
            foreach (var at in (ReadOnlySpan<Vector3>)[foot + 0.1f * Maths.Normalised(from - foot), foot, foot with { Y = 0.8f }, foot with { Y = 2 }])
            {
                Aim(from, at);
                if (pot.GetRenderVisualMode() != QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable || Vector3.Distance(foot, pot.GetTargetPosition()) > 1.3f)
                    refused.Add($"{at:0.0}: {pot.GetTargetPosition():0.0}");
            }
        }
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(180, false)]    // one must come between it and the wall
    public void A_machine_at_the_wall_needs_room_before_its_front(float turn, bool fits)
    {
        var pot = Hold(QVInteractableType.QVType.Cooker_CookingPot);
        // One press of R for every 90 degrees: none for 0, two for 180.
        for (float turned = 0; turned < turn; turned += 90) Play(0.5, 60, "0 key R down\n0.1 key R up");
        Aim(new(0, 0, 4), new(0, 0.5f, 8));
        Assert.Equal(fits, pot.GetRenderVisualMode() == QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable);
        // Holds for both cases: a refused machine is still shown at the same place by the wall.
        AssertNear(new(0, 0, 7.3f), pot.GetTargetPosition(), 0.15f);
    }

    [Theory]
    [InlineData(0.45f, -1)]
    [InlineData(0.3f, -1.4f)]
    [InlineData(0, -2.5f)]
    public void Who_stands_close_to_a_machine_and_looks_over_it_puts_the_next_one_up_behind_it(float dot, float at)
    {
        QVTaskMyGameMain.PutUp(QVInteractableType.QVType.Cooker_Pan, new(0, 0, 5));
        var pot = Hold(QVInteractableType.QVType.Cooker_CookingPot);
        // The expected places are roughly where his line of sight, carried on past the dot, meets
        // the floor. For a dot at X = 0 it drops 0.43 over 0.9, so from 1.63 it lands 3.4 away, at
        // 0.9 - 3.4 = -2.5.
        Aim(new(0.9f, 0, 5), new(dot, 1.2f, 5));
        Assert.Equal(QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable, pot.GetRenderVisualMode());
        AssertNear(new(at, 0, 5), pot.GetTargetPosition(), 0.3f);
    }

    [Fact]
    public void However_full_the_store_gets_a_machine_fits_where_there_is_room_and_somebody_can_stand_before_each()
    {
        var type = QVInteractableType.QVType.Cooker_CookingPot;
        List<string> refused = [];
        // Runs until RoomFor finds no more room. Each pass fills the room it was given, even after
        // a refusal, and this is what lets the loop end.
        while (Ground.RoomFor(type, new(0, 0, 7.5f)) is ({ } room, _))
        {
            var pot = Hold(type);
            // Between the rows, or over the one before it.
            if (!FitsFrom(1.3f) && !FitsFrom(2)) refused.Add($"{room:0.0}: {pot.GetTargetPosition():0.0}");
            // The held pot must go before the next pass, since Hold expects a single relocating
            // thing.
            Player.Cleanup();
            QVTaskMyGameMain.PutUp(type, room);

            // Aims at the room from the given distance south of it. The caller tries 2 only if 1.3
            // has failed.
            bool FitsFrom(float way)
            {
                Aim(room - way * Vector3.UnitZ, room);
                return pot.GetRenderVisualMode() == QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable
                    && Vector3.Distance(room, pot.GetTargetPosition()) <= 0.3f;
            }
        }
        Assert.Empty(refused);
        var machines = Stock.RootInteractableObject.GetAllBelow<QVPfCookerBase>().ToList();
        // Guards the check below, which would pass on an empty list.
        Assert.True(machines.Count > 20, $"only {machines.Count} fit");
        // The point where staff work at the machine must have walkable ground within 0.15, or
        // nobody could use it.
        Assert.All(machines, static machine => Assert.True(Navigation.Nearest(machine.Object.FindOwn("_staffPoints_Working")!.Position, 0.15f, out _), $"{machine.Position}"));
    }

    [Theory]
    [InlineData(9.5f, 3.1f, 7.2f, 3.1f, QVLocaleHandler.WhatToDoPlaceInStore)]    // from the lane
    [InlineData(0, 2.6f, 0, 1, QVLocaleHandler.WhatToDoKeepClear)]                // in the hall, where guests walk
    [InlineData(5, 2.6f, 6.9f, 3.2f, QVLocaleHandler.WhatToDoKeepClear)]          // behind the staff's door
    [InlineData(-10.5f, -7, -10.5f, -4, QVLocaleHandler.WhatToDoPlaceInStore)]    // on a terrace, which takes only tables
    public void Nothing_is_put_up_through_a_wall_and_the_banner_says_why(float fromX, float fromZ, float x, float z, string why)
    {
        QVGameManager.Instance!.City_Register(Scenes.Find<QVPfCity>()!);
        var pot = Hold(QVInteractableType.QVType.Cooker_CookingPot);
        // What is wrong at the staff's door is not said of other ground.
        for (int i = 0; i < 20; i++) Aim(new(5, 0, 2.6f), new(6.9f, 0, 3.2f));
        // Longer than any other line stays.
        for (int i = 0; i < 200; i++) Aim(new(fromX, 0, fromZ), new(x, 0, z));
        // The text alone would not prove that the banner is showing.
        Assert.True(QVPfUIWhatToDo.Instance!._pivot!.IsActive);
        Assert.Equal(QVPfInteractableObjectBase.QVRendererVisualMode.IsNotInstallable, pot.GetRenderVisualMode());
        AssertNear(new(x, 0, z), pot.GetTargetPosition(), 0.8f);
        // The expected line is built from the same key and name as the banner's, so the test does
        // not hang on the wording.
        Assert.Equal(QVLocaleHandler.Instance.GetLocalizedString(why, QVLocaleHandler.Instance.NameOfEntityType(pot.EntityType)), QVPfUIWhatToDo.Instance!._textWhatToDo!.Text);
    }

    [Theory]
    [InlineData(4, "In the way: Wheat")]
    [InlineData(0, "In the way: Empty box")]
    public void A_box_in_the_way_is_called_by_what_is_in_it(int count, string told)
    {
        // The middle of a three by three grid of boxes 1 apart: the first lands at (-2, 0, 6.2),
        // the last at (0, 0, 8.2).
        var room = new Vector3(-1, 0, 7.2f);
        // Where only one stands, there is room beside it.
        for (int i = 0; i < 9; i++) HandsGallery.Put(QVFarmSourceType.QVType.Crops_Wheat, count, room + new Vector3(i % 3 - 1, 0, i / 3 - 1));
        Hold(QVInteractableType.QVType.Cooker_CookingPot);
        // Aiming 60 times runs 120 frames, which gives the banner time to settle on its line.
        for (int i = 0; i < 60; i++) Aim(room - 2.4f * Vector3.UnitZ, room);
        Assert.Equal(told, QVPfUIWhatToDo.Instance!._textWhatToDo!.Text);
    }

    [Fact]
    public void On_free_ground_a_sprinkler_stands_where_the_dot_points()
    {
        var plot = BuyPlot();
        var thing = Hold(QVInteractableType.QVType.Sprinkler_Sprinkler);
        List<string> aside = [];
        for (float x = -2.2f; x <= 2.2f; x += 0.4f)
            for (float z = -1; z <= 1; z += 0.4f)
            {
                var at = plot + new Vector3(x, 0, z);
                // He keeps to one spot south of the plot while the dot moves over the grid, so the
                // angle and the distance change from point to point.
                Aim(plot + new Vector3(0, 0, -2.8f), at);
                if (thing.GetRenderVisualMode() != QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable || Vector3.Distance(thing.GetTargetPosition(), at) > 0.15f)
                    aside.Add($"{at - plot:0.0}: {thing.GetTargetPosition() - plot:0.0}");
            }
        Assert.Empty(aside);
    }

    [Fact]
    public void A_silo_stands_where_it_is_aimed()
    {
        var plot = BuyPlot();
        var silo = Hold(QVInteractableType.QVType.FarmSilo_Silo);
        for (int i = 0; i < 60; i++) Aim(plot + new Vector3(0, 0, -4.5f), plot);
        Assert.Equal(QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable, silo.GetRenderVisualMode());
        // Measures the middle of the area the silo takes up rather than its target position, and
        // levels the height so that only the offset along the ground counts. Up to one and a half
        // snap steps are allowed.
        var middle = silo.GetInstallAreaBounds().Centre;
        Assert.True(Vector3.Distance(middle with { Y = plot.Y }, plot) < 1.5f * QVPfInstallableArea.SnapStep, $"it stands at {middle}, not at {plot}");
    }

    [Fact]
    public void Who_would_close_the_door_of_a_silo_reads_that_it_needs_room()
    {
        var plot = BuyPlot();
        QVTaskMyGameMain.PutUp(QVInteractableType.QVType.FarmSilo_Silo, plot + new Vector3(-0.6f, 0, 0.6f));
        var sprinkler = Hold(QVInteractableType.QVType.Sprinkler_Sprinkler);
        // The dot lies 2.6 south of the silo, on the ground before its door.
        for (int i = 0; i < 60; i++) Aim(plot + new Vector3(-0.6f, 0, -4.5f), plot + new Vector3(-0.6f, 0, -2));
        Assert.Equal(QVPfInteractableObjectBase.QVRendererVisualMode.IsNotInstallable, sprinkler.GetRenderVisualMode());
        IsToldOfDoor();
    }

    /// <summary>
    /// The name in the expected line is that of the silo already standing, not of the thing in
    /// hand.
    /// </summary>
    static void IsToldOfDoor()
    {
        var texts = QVLocaleHandler.Instance;
        Assert.Equal(texts.GetLocalizedString(QVLocaleHandler.WhatToDoRoomInFront, texts.NameOfEntityType(QVInteractableType.QVType.FarmSilo_Silo)),
            QVPfUIWhatToDo.Instance!._textWhatToDo!.Text);
    }

    /// <summary>
    /// Marks the farm plot as purchased directly, without money or keys, and returns its position,
    /// from which the callers count their offsets.
    /// </summary>
    static Vector3 BuyPlot()
    {
        var plot = Scenes.Find<QVPfZoneFarm>()!;
        plot.SetPurchased(true);
        return plot.Position;
    }

    /// <summary>What the ground takes by its kind, nothing on it may refuse: else an empty terrace would be said to be in the way.</summary>
    [Theory]
    [InlineData(QVInteractableType.QVType.Table_TableAnd2Chair_1, true)]
    [InlineData(QVInteractableType.QVType.Decorator_Pot_1, false)]
    public void A_terrace_is_for_tables_and_who_brings_something_else_reads_where_it_goes(QVInteractableType.QVType type, bool fits)
    {
        var city = Scenes.Find<QVPfCity>()!;
        QVGameManager.Instance!.City_Register(city);
        // The terrace is bought before the thing is taken in hand, so a refusal comes from the
        // kind of thing and not from unowned ground.
        var terrace = city.TableZone_Get(QVInteractableType.QVType.TableZone_1)!;
        terrace.SetPurchased(true);
        var thing = Hold(type);
        for (int i = 0; i < 60; i++) Aim(terrace.Position - new Vector3(0, 0, 2.8f), terrace.Position);
        Assert.Equal(fits, thing.GetRenderVisualMode() == QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable);
        var texts = QVLocaleHandler.Instance;
        string where = texts.GetLocalizedString(QVLocaleHandler.WhatToDoPlaceInStore, texts.NameOfEntityType(type));
        // The banner is read only for the refused thing; for the table the render mode is the
        // whole check.
        if (!fits) Assert.Equal(where, QVPfUIWhatToDo.Instance!._textWhatToDo!.Text);
    }
}
