using Engine;

namespace Game;

/// <summary>The scenes by name, and the ways between them.</summary>
public static partial class QVSceneManager
{
    public const string _scene_splash = "scene_splash", _scene_splash_loading = "scene_splash_loading", _scene_main = "scene_main", _scene_play = "scene_play";

    public static void LoadSplashLoading() => Scenes.Load(_scene_splash_loading);

    /// <summary>Leaves the city for the title screen.</summary>
    public static void LoadMain()
    {
        // What he is putting up and the line that tells of it hang where nothing goes with the city.
        Scenes.Find<QVPfCharacterPlayer>()?.DestroySelf();
        QVGameManager.Instance?.StopGame();
        // Nobody writes growth and boosters while the title is shown.
        CityRecord.SaveDirty();
        Scenes.Load(_scene_main);
    }

    public static void LoadPlay()
    {
        GameState.NextSceneToLoad = _scene_play;
        Scenes.Load(_scene_play);
    }
}
