using Engine;

namespace Game;

/// <summary>The two scenes before the city: the game's name appears, then a bar fills below it.</summary>
static class SceneStart
{
    /// <summary>Both scenes show the same paper, so that the change between them can't be seen.</summary>
    public static readonly Colour Paper = Colour.Of(Palette.Cream);

    /// <summary>What lives for the whole run. Scenes that are opened by themselves bring it too; the first one to come stays.</summary>
    public static void BuildServices()
    {
        if (Managers.HasInstance()) return;
        QVStaticData.Build();
        Managers.Build();
        QVGameManager.Build();
        _ = QVLocaleHandler.Instance;
    }

    public static void BuildSplash()
    {
        BuildServices();
        new SceneObject("Touches").Add<QVPfGlobalTouchHandler>();

        var words = Logo.Hang(BuildPaper("Splash"), Look.Middle, new(0, 60));
        // One word after the other.
        Curve[] comes = [Curve.Through((0, 0), (0.3f, 1)), Curve.Through((0.2f, 0), (0.45f, 1)), Curve.Through((0.35f, 0), (0.6f, 1))];
        for (int i = 0; i < words.Length; i++)
        {
            words[i].Object.LocalScale = new(0.4f);
            words[i].Object.ScaleTo(1, 0.3f).With(Ease.OutBack).After(0.08f * i);
        }
        new SceneObject("Controller").Add<ControllerSplash>(splash =>
        {
            // The next scene shows the same.
            (splash._logoStandsAfter, splash._splashDuration) = (0.46f, 0.65f);
            splash._imgLogo = [.. words.Select((word, i) => new ControllerSplash._QVLogoInfo(word, Colour.Clear, Colour.White, comes[i]))];
        });
    }

    public static void BuildLoading()
    {
        var screen = BuildPaper("Loading");
        Logo.Hang(screen, Look.Middle, new(0, 60));
        var bar = screen.Bar("Progress", Look.Go, Look.Bottom, new(0, 150), new(620, 44), border: 6);
        new SceneObject("Controller").Add<ControllerSplashLoading>(loading => (loading._progress, loading._minimumTimeForSplash) = (bar, 0.6f));
    }

    static SceneObject BuildPaper(string name)
    {
        var screen = new SceneObject(name).Screen(Look.Curtain, needsPointer: true);
        screen.Over("Paper").Fill(Paper);
        return screen;
    }
}
