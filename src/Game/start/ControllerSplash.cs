using Engine;

namespace Game;

/// <summary>Shows the logos while the program gets ready, then goes on to the loading screen.</summary>
public sealed class ControllerSplash : Component
{
    /// <summary>A logo comes from one colour to the other, along its curve if it has one.</summary>
    public readonly record struct _QVLogoInfo(Image ImageLogo, Colour ColorFrom, Colour ColorTo, Curve? CurvePattern = null);

    /// <summary>Seconds.</summary>
    public float _splashDuration = 2;
    public _QVLogoInfo[] _imgLogo = [];
    /// <summary>Seconds until the logo stands still: from then on nobody sees a frame that takes long.</summary>
    public float _logoStandsAfter;

    bool _isCityThere, _sceneTransitionPending;
    float _elapsedTime;

    protected override void OnCreate()
    {
        _ShowLogos(0);
        // On a desktop no publisher's services have to answer first.
        GameState.KestrineSDKInitialized = true;
        _SetQualityLevel();
    }

    /// <summary>As the player chose; without a choice the settings show what the machine was given.</summary>
    static void _SetQualityLevel()
    {
        var option = Saves.Option;
        if (!option.QualityLevelOverriden) option.QualityLevelIndex = QualityWatch.LevelOfMachine;
        Quality.Level = option.QualityLevelIndex;
    }

    protected override void OnFrame()
    {
        _elapsedTime += Time.Delta;
        _ShowLogos(_splashDuration > 0 ? Math.Clamp(_elapsedTime / _splashDuration, 0, 1) : 1);
        if (!_isCityThere && _elapsedTime >= _logoStandsAfter)
        {
            _isCityThere = true;
            StartRoutine(_PrepareCity());
        }
        if (_sceneTransitionPending || _elapsedTime < _splashDuration) return;
        _sceneTransitionPending = true;
        QVSceneManager.LoadSplashLoading();
    }

    static IEnumerator<Wait> _PrepareCity()
    {
        ControllerSplashLoading.Rehearse();
        yield return Wait.Frame;
        // The first icon takes the memory for all of them.
        Sprite.Prepare(Icons.All().Take(1));
    }

    void _ShowLogos(float progress)
    {
        foreach (var logo in _imgLogo) logo.ImageLogo.Colour = Colour.Blend(logo.ColorFrom, logo.ColorTo, logo.CurvePattern?.At(progress) ?? progress);
    }
}
