using Engine;

namespace Game;

/// <summary>Everything that the game brings: its scenes and templates by name.</summary>
public static class GameContent
{
    public const string FirstScene = "scene_splash";

    /// <summary>Reads the design data once for practice while the window opens: the first time costs a quarter of a second.</summary>
    public static void Warm() => Task.Run(static () => DesignFiles.Load(new QVStaticData()));

    public static void Register()
    {
        Scenes.Register(FirstScene, static () =>
        {
            QVStaticData.Build();
            Managers.Build();
            _ = QVLocaleHandler.Instance;
        });
        Scenes.Register(ShapeGallery.Scene, ShapeGallery.Build);
        ObjectPoolManager.RegisterTemplate(QVObjectPoolItemType.QVPfCity1, City1.Build);
        Scenes.Register(City1.Scene, City1.BuildScene);
        Scenes.Register(LightGallery.Scene, LightGallery.Build);
    }
}
