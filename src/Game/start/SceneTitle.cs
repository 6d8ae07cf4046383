/*
 * Builds the title scene in one pass: a flying camera, the saved city behind the menu, then logo,
 * buttons and a cover. ControllerTitle gets the buttons and the cover, and from then on answers
 * presses and fades.
 */
using Engine;

namespace Game;

/// <summary>The title screen: the player's city, seen from the air, and the ways in and out.</summary>
static class SceneTitle
{
    public static void Build()
    {
        var view = new SceneObject("Main Camera");
        view.Add<Camera>(camera => camera.FieldOfView = 45);
        view.Add<SoundListener>();
        view.Add<TitleFlight>();
        // Clears what was registered before, so that only the city made next is added.
        Navigation.RemoveAll();
        // Without a city the menu is still built, only with nothing behind it.
        if (Pool.CreateCity<QVPfCity>(Saves.GlobalItems.CurrentCity, null) is { } city)
        {
            city.Object.GetBelow<QVPfStore>(inactive: true)?.SetSection(CityRecord.Util_GetCurrentStoreSectionLevel());
            Navigation.Add(city.Object);
        }
        new SceneObject("Events").Add<EventSystem>();

        // On the meadow: the store stands on the right.
        var screen = new SceneObject("Title").Screen(Look.Hud, needsPointer: true).KeepsSides();
        var logo = Logo.Hang(screen, Look.TopLeft, new(70, -46), 0.8f);
        // The words swing in 1.7, 1.9 and 2.1 seconds, so they drift out of step.
        for (int i = 0; i < logo.Length; i++) logo[i].Object.ScaleTo(1.035f, 1.7f + i * 0.2f).With(Ease.InOutSine).Repeat(-1, swing: true);
        var play = screen.Button("Continue", Look.Go, Look.BottomLeft, new(190, 310), new(480, 130), "Title_Continue", fontSize: 62);
        var settings = screen.Button("Settings", Look.Tell, Look.BottomLeft, new(190, 190), new(480, 92), "Title_Settings");
        var quit = screen.Button("Quit", Look.Back, Look.BottomLeft, new(190, 80), new(480, 92), "Title_Quit");

        // Must not start touchable: ControllerTitle takes a touchable cover to mean that leaving
        // has begun, and ignores Continue.
        var cover = new SceneObject("Cover").Screen(Look.Curtain).Over("Paper").Fill(SceneStart.Paper);
        new SceneObject("Controller").Add<ControllerTitle>(title =>
            (title._btnContinue, title._btnSettings, title._btnQuit, title._cover) = (play, settings, quit, cover));
    }
}
