using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Energy that flies to its counter.</summary>
public sealed class QVPfUIEffectEnergyCollected : PassingEffect
{
    const float Settled = 0.05f, Growing = 0.25f, Resting = 0.35f, Landing = 0.1f, Rise = 256, Large = 2;
    static readonly Vector3 _textOffset = new(128, 128, 0);

    public SceneObject? _imageRoot;
    public Image? _imageEnergy;
    public Label? _textCoin;

    bool _bShowing;

    public float DurationMove { get; set; } = 0.5f;
    public float DurationText { get; set; } = 1.7f;

    public void SetPositionInWorld(Vector3 posInWorld) => SetPositionInCanvas(MyHelper.WorldToScreenPoint(posInWorld) with { Z = 0 });
    public void SetPositionInCanvas(Vector3 position) => _imageRoot?.Position = position;

    public void ShowEffect(bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, int maxEffectImageCount, float money, Action? onComplete) =>
        StartRoutine(ShowEffectAndWait(applyDestination, posDestinationInScreen, bShowCoinText, maxEffectImageCount, money, onComplete));

    /// <summary>The same for who waits for its end.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(
        bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, int maxEffectImageCount, float money, Action? onComplete)
    {
        if (_bShowing || _imageEnergy is null) yield break;
        _bShowing = true;
        var icon = _imageEnergy.Object;
        (icon.LocalPosition, icon.LocalScale) = (Vector3.Zero, Vector3.Zero);
        yield return Wait.Seconds(Settled);
        if (bShowCoinText) _textCoin?.FloatAway(string.Create(CultureInfo.InvariantCulture, $"+{(int)money}"), _textOffset, Rise, DurationText);
        icon.ScaleTo(Large, Growing).With(Ease.OutBack);
        yield return Wait.Seconds(Resting);
        if (applyDestination)
        {
            Tweens.StopOf(icon);
            icon.MoveTo(posDestinationInScreen, DurationMove);
            icon.ScaleTo(1, DurationMove);
        }
        yield return Wait.Seconds(DurationMove + Landing);
        onComplete?.Invoke();
        _bShowing = false;
        ReturnNow();
    }

    protected override void Reset()
    {
        base.Reset();
        (_bShowing, DurationMove, DurationText) = (false, 0.5f, 1.7f);
        if (_imageEnergy is not null) Tweens.StopOf(_imageEnergy.Object);
        _textCoin?.Object.SetActive(false);
    }
}
