/*
 * Simulates one store day with the staff hired up to each role's limit, while the player keeps
 * taking places away from them. The single test steps the city until closing time and after each
 * step calls Watch and LookWhoStandsInside, which keep timers in the dictionaries and add their
 * complaints to stuck. Two message listeners count dishes over the same time. Once the store has
 * closed, the complaints, the finished work, the dish count and the saved stock are checked, and
 * then the next morning is started.
 */
using Engine;
using static Game.QVInteractableType;
using static Game.Shortcuts;
using State = Game.QVStaffWorkState;

namespace Game.Tests;

/// <summary>Everybody who can be hired runs the store from morning to closing time.</summary>
public sealed class WholeDayTests : RunningCityTest
{
    // Metres, and seconds: they come out of the hut all at once.
    const float Step = 1 / 15f, LongestStage = 60, Body = 0.35f, LongestInside = 3;

    /// <summary>
    /// Since is the moment when the present pair of stage and job was first seen, not when the job
    /// began, so a change of either one restarts the clock.
    /// </summary>
    readonly Dictionary<QVPfNPCStaffAgent, (State Stage, QVStaffTask? Job, double Since)> stages = [];
    /// <summary>
    /// The key is ordered as in the people list. That list is built once and keeps its order, so a
    /// pair is found again under the same key on later steps.
    /// </summary>
    readonly Dictionary<(QVPfNPCStaffAgent, QVPfNPCStaffAgent), double> inside = [];
    /// <summary>
    /// Sets, because a person who stays stuck in one spot produces the same line step after step
    /// and should be reported once.
    /// </summary>
    readonly HashSet<string> stuck = [], worked = [];
    int cooked, served;

    public WholeDayTests() : base(step: Step)
    {
        // The listeners are set before the test hires anybody, so the difference of the two sums
        // can later be held against the pantry.
        Messages.NewCompletedMenuAdded.Listen((_, count) => cooked += count);
        Messages.CompletedMenuConsumed.Listen((_, count) => served += count);
    }

    /// <summary>What lies on fields and piers and in boxes is what the saves say.</summary>
    internal static void CompareWithSaves()
    {
        var farm = CityRecord.StockFarmProduce;
        foreach (var (id, field) in Stock.FarmField_GetAll())
        {
            // Both sides are sorted, since only the ids have to match and not the order in which
            // they are kept.
            Assert.Equal(farm.FarmSource_GetAll(id)!.Keys.Order(), field.FarmSource_GetAll().Select(static source => source.EntityID).Order());
            Assert.All(farm.FarmProduce_GetAll(id)!.Keys, produce => Assert.NotNull(field.FarmProduce_Get(produce)));
            // Peek has to give something exactly when the save counts at least one piece: neither
            // a ghost on an empty field nor a bare field with saved produce passes.
            Assert.Equal(farm.FarmProduce_GetAll(id)!.Count > 0, field.FarmProduce_Peek() is not null);
            // A field without a basket is passed over.
            if (field.FarmProduceBasket_Get() is { } basket) Assert.Equal(farm.FarmProduceBasket_GetCurrentCount(id, basket.EntityType), basket.Util_GetOccupiedPointCount());
        }
        foreach (var type in QVGameManager.Instance!.City!.FishingZone_GetAllTypes())
            Assert.Equal(CityRecord.StockFishProduce.FishingBasket_GetCount(type), QVGameManager.Instance.City.FishingZone_Get(type)!.FishBasket_Get()!.Util_GetOccupiedPointCount());
        Assert.Equal(CityRecord.StockContainerBox.GetAllBoxes().Keys.Order(), Stock.ContainerBox_GetAll().Keys.Order());
        Assert.All(Stock.ContainerBox_GetAll(), static box => Assert.Equal(CityRecord.StockContainerBox.GetStockCount(box.Key), box.Value.GetItemCountInBox()));
    }

    /// <summary>
    /// Starts from the saved hires and looks each one up in the running city, so it must be called
    /// after hiring, and again after a new day to see who is there then.
    /// </summary>
    static List<QVPfNPCStaffAgent> Everybody() =>
        [.. Saves.Staff.GetAllHiredStaff(QVStaffType.QVKind.None, true, true)!.Keys.Select(static id => QVGameManager.Instance!.Staff.FindStaff(id)!)];

    void Watch(QVPfNPCStaffAgent person)
    {
        var (stage, job) = (person.WorkState, person.CurrentTask);
        // A cleaner is done as soon as his hands are empty.
        if (stage == State.Complete || person.Carried is not null) worked.Add($"{person.StaffRole}");
        // With a limit of 60 s, someone who enters a stage at 100 s and changes neither stage nor
        // job is reported on the first step after 160 s.
        if (!stages.TryGetValue(person, out var was) || was.Stage != stage || was.Job != job) stages[person] = (stage, job, Time.Seconds);
        // A fisher casts again and again in one job.
        else if (job is not null && job.TaskType is not (QVStaffTaskType.WaitAtReadyPoint or QVStaffTaskType.Fishing) && Time.Seconds - was.Since > LongestStage)
            stuck.Add($"{person.StaffRole} in {stage} of {job.TaskType} at {person.Position}");
    }

    void LookWhoStandsInside(List<QVPfNPCStaffAgent> people)
    {
        // Skip(i + 1) yields each pair once. A pair that stands still within 0.35 of each other
        // gets its start time from TryAdd; on later steps TryAdd fails and the time since then is
        // compared with 3 s. If either one moves or they part, the entry goes and counting starts
        // anew.
        foreach (var (i, one) in people.Index())
            foreach (var other in people.Skip(i + 1))
                if (one.LocomotionState == QVStaffLocomotionState.Moving || other.LocomotionState == QVStaffLocomotionState.Moving || !one.IsNearTarget(other.Object, Body))
                    inside.Remove((one, other));
                else if (!inside.TryAdd((one, other), Time.Seconds) && Time.Seconds - inside[(one, other)] > LongestInside)
                    stuck.Add($"{one.StaffRole} and {other.StaffRole} in one place: {one.CurrentTask?.TaskType} and {other.CurrentTask?.TaskType} at {one.Position}");
    }

    static QVPfCharacterPlayer Player => Scenes.Find<QVPfCharacterPlayer>()!;

    static void StepUpTo(QVPfEntityBase place)
    {
        // The worker has to leave first, because a place where staff is working refuses the
        // player.
        place.Occupier_UnoccupyCurrentStaff(QVStaffPointType.Working, yieldToPlayer: true);
        Assert.True(place.Occupier_Occupy(Player), $"{place.EntityType} does not let the player in");
    }

    [Fact]
    public void Nobody_gets_stuck_and_nothing_is_lost()
    {
        QVTaskMyGameMain.PutUp(QVType.Cooker_Oven, new(-1, 0, 7.2f));
        QVTaskMyGameMain.PutUp(QVType.Table_TableAnd4Chair_1, new(-1.5f, 0, 4.4f));
        Saves.Status.BusinessLevel_SetCurrentLevel(20, false);
        Saves.Tutorial.AddTutorialShowCountForTutorialID(QVTutorialID.TutorialID.MenuButton_OrderApp, 1, true);
        foreach (var goods in QVFarmProduceType.GetAllCropTypes()) CityRecord.Silo_AddItem(goods, 60, false);
        StaffGallery.LayOutFarm();
        // The limit is read once per role, before the first hire, and the loop counts down from
        // it; a role with a limit of zero gets nobody.
        foreach (var role in QVStaffType.GetAllStaffKinds())
            for (int i = Design.StaffInfo.GetStaffMaxHireCount(role); i > 0; i--) StaffCommands.Hire(role, isForHours: false);
        // Taken once, after the last hire: the timers and the head count of the next morning both
        // rest on this list.
        var people = Everybody();

        var idle = new SceneObject("Idle hands").Add<IdleHands>();
        // The player's round. It is gathered after the oven, the table and the farm are set up, so
        // that these are part of it.
        List<QVPfEntityBase> places =
        [
            .. Stock.Counter_GetAll().Values, .. Stock.MenuServeTable_GetAll().Values,
            .. Stock.ProcessingUnit_GetAllCookers().Values, .. Stock.ProcessingUnit_GetAllFarmProcessUnits().Values,
            .. Stock.FarmField_GetAll().Values.SelectMany(static field => field.FarmSource_GetAll()).OfType<QVPfFarmSourceAnimalCow>(),
            QVGameManager.Instance!.City!.FishingZone_Get(QVType.FishingZone_1)!.FishingPoint!,
        ];
        // Only the store's clock ends this loop. With 200 steps of 1/15 s a turn lasts about 13.3
        // s, and the division moves on to the next place, starting over after the last.
        for (int frame = 0; !Clock.IsTimeStoreClosed(); frame++)
        {
            Run.Step(Step);
            // The player takes one place after another for a while, whoever is there and whatever he does.
            if (frame % 200 == 0) StepUpTo(places[frame / 200 % places.Count]);
            // Step 120 of the turn is 8 s in, which leaves the staff about 5.3 s to take the place
            // back before the player turns up at the next one.
            if (frame % 200 == 120) places[frame / 200 % places.Count].Occupier_Unoccupy(Player);
            foreach (var person in people) Watch(person);
            LookWhoStandsInside(people);
        }
        // The lines are joined into the failure message, so one run shows everyone who was stuck.
        Assert.True(stuck.Count == 0, string.Join('\n', stuck));
        Assert.True(idle.LeftUndone.Count == 0, string.Join('\n', idle.LeftUndone));
        // The first set is the one that must be contained; further roles in worked do no harm.
        Assert.Superset(new HashSet<string> { "Cashier", "Server", "Cleaner", "Chef", "FoodProcessingWorker", "Farmer", "RanchKeeper", "Hauler" }, worked);
        Assert.InRange(Saves.DailyReport.GetCustomerCount(Saves.GlobalItems.CurrentCity), 20, 100);
        // With 30 dishes cooked and 28 served, 2 must be left. A dish that comes or goes without
        // its message breaks the sum.
        Assert.Equal(cooked - served, CityRecord.Pantry_GetAllMenuQuantityTotal());
        CompareWithSaves();

        Do("nextday");
        Play(40);
        // Everybody is asked afresh, so this fails both when someone was lost overnight and when
        // someone has not started work.
        Assert.Equal(people.Count, Everybody().Count(static person => person.IsWorkStarted()));
        Assert.Contains(Stock.Counter_GetAll().Values, static counter => counter.Occupier_IsOccupiedByStaff(QVStaffPointType.Working));
    }
}
