/*
 * Brings an image over the screen to its covering colour and then to its clear one, each over its
 * own duration or at once if that is 0. StartEffect runs the steps by itself, while
 * StartEffectAndWait gives them to a caller who wants to wait for the end. The flag _showing keeps
 * a second run out.
 */
using Engine;

namespace Game;

/// <summary>Covers the screen and then clears it: the city appears out of the paper of the loading screen.</summary>
public sealed class QVPfUISceneFadeInOut : QVObjectPoolItemBase
{
    const float RestBeforeReturn = 0.1f;

    public Image? _imgFade;
    public Colour _colFadeIn = Colour.Black, _colFadeOut = Colour.Black.WithCover(0);
    /// <summary>Seconds.</summary>
    public float _durationFadeIn, _durationFadeOut = 1;
    public Ease _patterFadeIn = Ease.Linear, _patterFadeOut = Ease.Linear;

    bool _showing;

    public static void Build(SceneObject root)
    {
        root.Screen(Look.Curtain);
        var image = root.Over("_imgFade").Fill(Colour.Clear, isTouchable: true);
        root.Add<QVPfUISceneFadeInOut>(fade =>
        {
            // The time to cover stays 0, so the paper is there at once and then clears within the
            // default second.
            fade._imgFade = image;
            (fade._colFadeIn, fade._colFadeOut, fade._patterFadeOut) = (SceneStart.Paper, SceneStart.Paper.WithCover(0), Ease.InOutSine);
        });
    }

    protected override void OnCreate() => _Clear();

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        _Clear();
        // A run that is cut short does not reach its last line. If the flag stayed set, every
        // later start would be ignored.
        _showing = false;
    }

    void _Clear()
    {
        if (_imgFade is null) return;
        // A tween that still runs would write over the colour set next.
        Tweens.StopOf(_imgFade.Object);
        _imgFade.Colour = _colFadeOut;
    }

    /// <summary>Ignored while it runs.</summary>
    public void StartEffect(bool autoDestroy) => StartRoutine(StartEffectAndWait(autoDestroy));

    public IEnumerator<Wait> StartEffectAndWait(bool autoDestroy)
    {
        // Whoever waits for a second start is let go at once, not when the first run ends.
        if (_showing || _imgFade is null) yield break;
        _showing = true;
        _Clear();
        if (_durationFadeIn > 0)
        {
            _imgFade.ColourTo(_colFadeIn, _durationFadeIn).With(_patterFadeIn);
            yield return Wait.Seconds(_durationFadeIn);
        }
        else _imgFade.Colour = _colFadeIn;
        if (_durationFadeOut > 0)
        {
            _imgFade.ColourTo(_colFadeOut, _durationFadeOut).With(_patterFadeOut);
            yield return Wait.Seconds(_durationFadeOut);
        }
        else _imgFade.Colour = _colFadeOut;
        if (autoDestroy)
        {
            // With the values of Build the effect goes back after 0 + 1 + 0.1 seconds.
            yield return Wait.Seconds(RestBeforeReturn);
            DestroySelf();
        }
        _showing = false;
    }
}
