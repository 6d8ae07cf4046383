/*
 * Shows the interface pieces that surround a level together on one screen. Build sets up the
 * services, the shape gallery and pointer events, and leaves the rest to Start, whose first-frame
 * hook fills the screen once the services are awake. Clicks on the item buttons use up saved item
 * counts and move one shared bar.
 */
using Engine;
using Item = Game.DescriptorElement.QVSpecialItemType;

namespace Game;

/// <summary>What a game in levels has beside the city: the menu before a level, special items, stages, the next levels, and a bar over a thing.</summary>
static class LevelGallery
{
    public const string Scene = "gallery_levels";

    public static void Build()
    {
        SceneStart.BuildServices();
        ShapeGallery.Build();
        new SceneObject("Events").Add<EventSystem>();
        new SceneObject("Start").Add<Start>();
    }

    // The services wake with the scene.
    sealed class Start : Component
    {
        protected override void OnFirstFrame()
        {
            var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
            Saves.BoosterStatus.UnlockSpecialItem(Item.MoveVehicleByCrane);
            Saves.BoosterStatus.UnlockSpecialItem(Item.EmptyValetSpace);
            Saves.BoosterStatus.SetSpecialItemCount(Item.MoveVehicleByCrane, 3);
            var bar = SceneObject.Build("Bar", null, Screens.BarOverThing).Get<QVPfUIHUDProgress>()!;
            bar.SetPositionInWorld(new(0, 1.5f, 0));
            // Declared outside the loop, so the buttons share one counter: a click on one item and
            // then on another brings the bar to 2 / 4.
            int uses = 0;
            foreach (var type in DescriptorElement.GetAllSpecialItemTypes())
                screen.SpecialItem(type, Look.Bottom, new(((int)type - (int)Item.EmptyValetSpace) * 200, 60)).OnButtonClicked = button =>
                {
                    Saves.BoosterStatus.UseUpSpecalItemCount(button.SpecialItemType);
                    button.RefreshButtonStatus();
                    // Counts the click, and the text below reads the new count, so the order
                    // matters. The 4f keeps the division fractional: the first click gives 0.25.
                    bar.SetValue(++uses / 4f, true);
                    bar.SetCustomText($"{uses} / 4");
                };
            Screens.LevelAhead();
            var stages = screen.Stages(Look.Top, new(0, -60), 7);
            stages.SetProgressCount(6);
            stages.SetPassedCount(3);
            screen.NextLevels(Look.Top, new(0, -190), 5)
                .SetLevelNumber(12, new Dictionary<int, DescriptorElement.QVLevelDifficulty> { [14] = DescriptorElement.QVLevelDifficulty.Hard, [16] = DescriptorElement.QVLevelDifficulty.VeryHard });
        }
    }
}
