namespace Game;

/// <summary>For a loading scene that stays until the next one can be seen.</summary>
public static partial class QVSceneManager
{
    static bool _isNewLoadingSceneReady;

    public static bool IsNewSceneReady() => _isNewLoadingSceneReady;
    public static void SetNewLoadingSceneReady() => _isNewLoadingSceneReady = true;

    /// <summary>The next scene has taken its place by then: each load replaces all that was there.</summary>
    public static void UnloadLoading() => SetNewLoadingSceneReady();

    public const string _scene_loading = "scene_loading";

    public static void LoadSplash() => _Load(_scene_splash);

    public static bool IsScenePlay(string sceneName) => string.Equals(sceneName, _scene_play, StringComparison.OrdinalIgnoreCase);
    public static bool IsCurrentScenePlay() => _currentScene == _scene_play;
}
