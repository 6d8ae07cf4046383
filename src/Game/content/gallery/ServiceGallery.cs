/*
 * Offers one button for each service screen, over the shapes of ShapeGallery. Build configures the
 * hub before the common services are built, then adds the break countdown, the offline notice and
 * the buttons. The local isOnline stands for the network: the offline notice asks for it, and
 * GoOffline switches it off for a while. ThirdDay moves the calendar on in the first frame.
 */
using Engine;

namespace Game;

/// <summary>Spots, the rating question and what the services could show beyond that. A break with a spot comes by itself.</summary>
static class ServiceGallery
{
    public const string Scene = "gallery_services";

    public static void Build()
    {
        // The game itself has neither breaks nor samples.
        var hub = VTManager.Build();
        hub.Config = new() { InterstitialId = "Spots", BannerId = "Spots", InterstitialInterval = 8, gameVtId = "bread", ABSamples = ["sweet"] };
        hub.adsManager!.ResetInterstitialDelay();
        SceneStart.BuildServices();
        ShapeGallery.Build();
        new SceneObject("Events").Add<EventSystem>();
        new SceneObject("Third day").Add<ThirdDay>();
        SceneObject.Build("Break", null, Screens.BreakCountdown);
        bool isOnline = true;
        // The check reads the captured isOnline each time it is called, so a change by GoOffline
        // shows at the next check. Both delays are zero, so that the notice need not be waited
        // for.
        var offline = SceneObject.Build("Offline", null, Screens.Offline).Get<QVPfUIInternetChecker>()!;
        (offline.IsReachable, offline._delaySinceGameInstall, offline._delaySinceGameLaunch, offline._checkPeriodWhenConnected) = (() => isOnline, 0, 0, 1);

        var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
        (string Name, Action Show)[] rows =
        [
            ("Spot", static () => Managers.Instance!.ShowRewardADWrapper(QVRewardElement.QVRewardADType.CollectTipBox, null, static (_, _, _, _) => { })),
            ("Rating", static () => Pool.CreateObject<QVPfUIRateMyApp>(QVObjectPoolItemType.QVPfUIRateMyApp, null)!.ShowDialogBox(true, null)),
            ("Offline", GoOffline),
            ("Settings", hub.settingManager!.Show),
            ("Banner", () => hub.adsManager!.ShowBanner(true)),
        ];
        // Buttons are 78 high and 92 apart, from -28 down to -396 for the fifth.
        for (int i = 0; i < rows.Length; i++)
        {
            // Declared inside the loop, so that each click handler keeps its own row.
            var row = rows[i];
            var button = screen.Button("Show" + row.Name, Look.Buy, Look.TopLeft, new(28, -28 - i * 92), new(260, 78), fontSize: 30);
            (button.MainTitle, button.OnButtonClicked) = (row.Name, _ => row.Show());
        }

        // The network is back after four seconds.
        void GoOffline()
        {
            isOnline = false;
            Tweens.Later(screen, 4, () => isOnline = true);
        }
    }

    /// <summary>Nobody is interrupted in his first days.</summary>
    sealed class ThirdDay : Component
    {
        /// <summary>
        /// Three moves of one day each, made only once the scene runs.
        /// </summary>
        protected override void OnFirstFrame()
        {
            Managers.Instance!.AD.SetInterstialADTimer(8);
            for (int day = 0; day < 3; day++) Hub.DayAndNight.MoveToNextDay(false);
        }
    }
}
