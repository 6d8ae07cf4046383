using System.Numerics;
using Engine;

namespace Game;

/// <summary>Coins that spread in a circle and fly to their counter.</summary>
public sealed class QVPfUIEffectCoinCollectedCircle : PassingEffect
{
    const float Settled = 0.05f, Spreading = 0.5f, Landing = 0.1f, _moveCircleRadius = 160, Rise = 300;
    static readonly Vector3 _textOffset = new(128, 128, 0);

    public SceneObject? _imageRoot;
    public Label? _textCoin;
    /// <summary>As many as can ever fly.</summary>
    public SceneObject[] _allImages = [];
    /// <summary>0 writes "+ " and a short amount, 1 the exact price, anything else nothing.</summary>
    public int _textType;

    bool _bShowing;

    public float DurationMove { get; set; } = 0.5f;
    public float DurationText { get; set; } = 1.7f;

    public void SetPositionInWorld(Vector3 posInWorld) => SetPositionInCanvas(MyHelper.WorldToScreenPoint(posInWorld) with { Z = 0 });
    public void SetPositionInCanvas(Vector3 position) => _imageRoot?.Position = position;

    public void ShowEffect(bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, int maxEffectImageCount, float money, Action? onComplete) =>
        StartRoutine(ShowEffectAndWait(applyDestination, posDestinationInScreen, bShowCoinText, maxEffectImageCount, money, onComplete));

    /// <summary>The same for who waits for its end. One coin flies for each whole unit, up to the given number; 0 is no limit.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(
        bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, int maxEffectImageCount, float money, Action? onComplete)
    {
        if (_bShowing) yield break;
        _bShowing = true;
        yield return Wait.Seconds(Settled);
        int most = maxEffectImageCount > 0 ? Math.Min(maxEffectImageCount, _allImages.Length) : _allImages.Length, count = Math.Clamp((int)money, 1, most);
        for (int i = 0; i < count; i++)
        {
            _allImages[i].SetActive(true);
            _allImages[i].LocalPosition = Vector3.Zero;
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            if (count > 1) _allImages[i].MoveLocallyTo(new Vector3(cos, sin, 0) * _moveCircleRadius, Spreading);
        }
        if (bShowCoinText)
            _textCoin?.FloatAway(_textType switch { 0 => "+ " + AfxGlobal.MoneyToString(money), 1 => AfxGlobal.PriceToString(money, false, true, true), _ => "" }, _textOffset, Rise, DurationText);
        if (count > 1) yield return Wait.Seconds(Spreading + Landing);
        if (applyDestination)
            for (int i = 0; i < count; i++)
            {
                Tweens.StopOf(_allImages[i]);
                _allImages[i].MoveTo(posDestinationInScreen, DurationMove);
            }
        yield return Wait.Seconds(DurationMove + Landing);
        onComplete?.Invoke();
        ReturnNow();
    }

    protected override void Reset()
    {
        base.Reset();
        (_bShowing, DurationMove, DurationText) = (false, 0.5f, 1.7f);
        foreach (var image in _allImages)
        {
            Tweens.StopOf(image);
            image.SetActive(false);
        }
        _textCoin?.Object.SetActive(false);
    }
}
