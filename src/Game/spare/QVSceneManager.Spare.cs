using Engine;

namespace Game;

/// <summary>For a loading scene that stays until the next one can be seen.</summary>
public static partial class QVSceneManager
{
    public const string _scene_loading = "scene_loading";

    static bool _isNewLoadingSceneReady = true;

    public static bool IsNewSceneReady() => _isNewLoadingSceneReady;
    public static void SetNewLoadingSceneReady() => _isNewLoadingSceneReady = true;

    /// <summary>The next scene has taken its place by then: each load replaces all that was there.</summary>
    public static void UnloadLoading() => SetNewLoadingSceneReady();

    public static void LoadSplash() => Scenes.Load(_scene_splash);

    public static bool IsScenePlay(string sceneName) => string.Equals(sceneName, _scene_play, StringComparison.OrdinalIgnoreCase);
    public static bool IsCurrentScenePlay() => IsScenePlay(Scenes.Current.Name);
}
