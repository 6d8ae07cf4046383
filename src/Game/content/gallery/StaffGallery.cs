/*
 * Runs the city with a full store, a farm and hired staff, with guests sent in at a steady pace.
 * Build only sets up the services and the play scene and adds a Shift. In its first frame Shift
 * raises the level and marks the introductions as shown, then starts Work, which waits for the
 * game to be playing before it furnishes, plants, stocks and hires.
 */
using Engine;
using static Game.QVInteractableType;
using Source = Game.QVFarmSourceType.QVType;

namespace Game;

/// <summary>The running city with one of each trade and enough to do for all of them, while the player only looks on.</summary>
static class StaffGallery
{
    /// <summary>
    /// Seconds from one guest to the next.
    /// </summary>
    const float BetweenGuests = 20;
    const int TopLevel = 30;

    static readonly (QVType Type, float X, float Z)[] furniture =
    [
        (QVType.Cooker_Pan, -1, 7.2f), (QVType.Cooker_CookingPot, -2.8f, 7.2f), (QVType.Table_TableAnd4Chair_1, -1.5f, 4.4f),
    ];

    /// <summary>
    /// The order matters, as a plot's index decides its farm zone. The crop bed with no source and
    /// a count of 0 stays empty.
    /// </summary>
    static readonly (QVType Field, Source Source, int Count)[] plots =
    [
        (QVType.FarmField_Crop, Source.Crops_Wheat, 4), (QVType.FarmField_CageCow, Source.Animal_Cow, 3), (QVType.FarmField_Crop, Source.Crops_Tomato, 4),
        (QVType.FarmField_CageChicken, Source.Animal_Chicken, 6), (QVType.FarmField_Fruits, Source.Fruits_Apple, 1), (QVType.FarmField_Crop, Source.None, 0),
        (QVType.FarmField_CagePig, Source.Animal_Pig, 2),
    ];

    /// <summary>Beds, an orchard and pens, half grown and dry, and two piers.</summary>
    public static void LayOutFarm()
    {
        // Plots start at farm zone 2, so the seven entries fill zones 2 to 8. One more entry needs
        // a zone 9 in the city plan.
        foreach (var (index, (field, source, count)) in plots.Index()) FarmGallery.Bed(field, CityPlan.FarmZone(index + 2), source, count, growth: 0.6f, water: 1);
        Script.Parse(["0 piers 2"]).Play();
    }

    public static void Build()
    {
        SceneStart.BuildServices();
        ScenePlay.Build();
        new SceneObject("Shift").Add<Shift>();
    }

    sealed class Shift : Component
    {
        protected override void OnFirstFrame()
        {
            // Nobody has to be greeted or rewarded, and guests come at once.
            Saves.Status.BusinessLevel_SetCurrentLevel(TopLevel, false);
            foreach (var hint in (ReadOnlySpan<QVTutorialID.TutorialID>)[QVTutorialID.TutorialID.InitialIntroductionGameScreen,
                QVTutorialID.TutorialID.InitialIntroductionTaskScreen, QVTutorialID.TutorialID.MenuButton_OrderApp])
                Saves.Tutorial.AddTutorialShowCountForTutorialID(hint, 1, false);
            StartRoutine(Work());
        }

        static IEnumerator<Wait> Work()
        {
            // The steps below put things into the running game, so they wait until it is playing.
            yield return Wait.Until(static () => GameState.IsGamePlaying);
            foreach (var (type, x, z) in furniture) QVTaskMyGameMain.PutUp(type, new(x, 0, z));
            LayOutFarm();
            // Each kind of crop gets 50 in the silo before anyone is hired.
            foreach (var goods in QVFarmProduceType.GetAllCropTypes()) CityRecord.Silo_AddItem(goods, 50, false);
            foreach (var role in QVStaffType.GetAllStaffKinds()) StaffCommands.Hire(role, isForHours: false);
            // The first guest comes right after the hiring, as the wait stands behind the call.
            // The loop has no end of its own and runs as long as the routine does.
            while (true)
            {
                Hub.Customer.SpawnCustomer();
                yield return Wait.Seconds(BetweenGuests);
            }
        }
    }
}
