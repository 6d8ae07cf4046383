using System.Numerics;
using Engine;

namespace Game;

/// <summary>Everything that the game brings: its scenes and templates by name.</summary>
public static class GameContent
{
    public const string FirstScene = QVSceneManager._scene_splash;

    static Task reading = Task.CompletedTask;

    /// <summary>
    /// Does what takes long while the window opens: reads texts and design data (for practice: the first time costs a quarter
    /// of a second), builds the city's meshes and draws the icons.
    /// </summary>
    public static Task Warm()
    {
        // First of all: no one part of the first picture takes longer. Whoever shows the logo waits for it.
        Task.Run(static () =>
        {
            AddFonts();
            _ = Logo.Words;
        });
        reading = Task.Run(static () =>
        {
            DesignFiles.Load(new QVStaticData());
            _ = GameTexts.Languages;
        });
        return Task.Run(static async () =>
        {
            await reading;
            AddFonts();
            City1.Warm();
            Icons.Warm();
        });
    }

    /// <summary>What stands for the game on the desktop.</summary>
    public static Picture Icon() => Portrait.Draw("Farm to Table", 256, [new(StoreBuilding.Burger(), Matrix4x4.Identity, Colour.White)], turn: 20, tilt: 14);

    static readonly Lazy<int> fonts = new(static () =>
    {
        // In the order in which a letter is looked for.
        foreach (var font in (string[])["Nunito_800ExtraBold", "Jua_400Regular", "MPLUSRounded1c_800ExtraBold", "BalooBhaijaan2_700Bold", "Cairo_800ExtraBold"])
            Fonts.Add(ContentFiles.PathOf($"fonts/{font}.ttf"));
        return Fonts.Count;
    });

    /// <exception cref="InvalidDataException">Texts or design data are missing or damaged: nothing could be played.</exception>
    public static void Register()
    {
        RegisterScenes();
        RegisterTemplates();
        RegisterGalleries();
        AddFonts();
        reading.GetAwaiter().GetResult();
    }

    /// <summary>Brings what lives for the whole run before there is a window: the first scene needs it.</summary>
    public static void BuildServices() => SceneStart.BuildServices();

    /// <summary>
    /// Signs are cut once: whoever makes the first waits until all fonts are there, or the store would have no name. The system takes
    /// a tenth of a second to look through its own fonts.
    /// </summary>
    static void AddFonts() => _ = fonts.Value;

    static void RegisterScenes()
    {
        Scenes.Register(FirstScene, SceneStart.BuildSplash);
        Scenes.Register(QVSceneManager._scene_splash_loading, SceneStart.BuildLoading);
        Scenes.Register(QVSceneManager._scene_main, SceneTitle.Build);
        Scenes.Register(QVSceneManager._scene_play, ScenePlay.Build);
    }

    static void RegisterTemplates()
    {
        Templates.Register("Levels/Level1", ScenePlay.BuildLevel);
        ObjectPoolManager.RegisterTemplate(QVObjectPoolItemType.QVPfCity1, City1.Build);
        ObjectPoolManager.RegisterTemplate(QVObjectPoolItemType.QVPfMainCharacter1, PlayerTemplate.Build);
        ObjectPoolManager.RegisterTemplate(QVObjectPoolItemType.QVPfUISceneFadeInOut, QVPfUISceneFadeInOut.Build);
        Screens.Register();
        PersonTemplates.Register();
        AnimalTemplates.Register();
        FishTemplates.Register();
        PlantTemplates.Register();
        FurnitureTemplates.Register();
        GoodsTemplates.Register();
        Fences.Register();
        EffectTemplates.Register();
    }

    /// <summary>Scenes for pictures and tests: --scene gallery_people.</summary>
    static void RegisterGalleries()
    {
        Scenes.Register(CityGallery.Scene, CityGallery.Build);
        Scenes.Register(ShapeGallery.Scene, ShapeGallery.Build);
        Scenes.Register(LightGallery.Scene, LightGallery.Build);
        Scenes.Register(MotionGallery.Scene, MotionGallery.Build);
        Scenes.Register(StoreGallery.Scene, StoreGallery.Build);
        Scenes.Register(YardGallery.Scene, YardGallery.Build);
        Scenes.Register(HandsGallery.Scene, HandsGallery.Build);
        Scenes.Register(EffectGallery.Scene, EffectGallery.Build);
        Scenes.Register(FarmGallery.Scene, FarmGallery.Build);
        Scenes.Register(FishingGallery.Scene, FishingGallery.Build);
        Scenes.Register(ScreenGallery.Scene, ScreenGallery.Build);
        Scenes.Register(PartsGallery.Scene, PartsGallery.Build);
        Scenes.Register(ControlsGallery.Scene, ControlsGallery.Build);
        Scenes.Register(HintGallery.Scene, HintGallery.Build);
        Scenes.Register(DialogGallery.Scene, DialogGallery.Build);
        Scenes.Register(FeedbackGallery.Scene, FeedbackGallery.Build);
        Scenes.Register(ServiceGallery.Scene, ServiceGallery.Build);
        Scenes.Register(LevelGallery.Scene, LevelGallery.Build);
        Scenes.Register(WorkbenchGallery.Scene, WorkbenchGallery.Build);
        Scenes.Register(PhoneGallery.Scene, PhoneGallery.Build);
        Scenes.Register(LateGallery.Scene, LateGallery.Build);
        PeopleGallery.Register();
        AnimalGallery.Register();
        GoodsGallery.Register();
    }
}
