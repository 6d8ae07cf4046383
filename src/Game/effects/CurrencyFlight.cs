using System.Numerics;
using Engine;

namespace Game;

/// <summary>Signs of a currency that fly from where it was earned to its counter, with the amount beside them.</summary>
public abstract class CurrencyFlight : ScreenEffect
{
    protected const float Settled = 0.05f, Landing = 0.1f, Rise = 300;

    static readonly Vector3 _textOffset = new(128, 128, 0);

    public SceneObject? _imageRoot;
    public Label? _textCoin;
    /// <summary>As many as can ever fly; each begins where its template has it.</summary>
    public SceneObject[] _allImages = [];
    /// <summary>0 writes "+ " and a short amount, 1 the exact price, anything else nothing.</summary>
    public int _textType;

    float _durationMove = 0.5f, _durationText = 1.7f;
    Vector3[] _homes = [];

    public float DurationMove { get => _durationMove; set => _durationMove = MathF.Max(value, ShortestDuration); }
    public float DurationText { get => _durationText; set => _durationText = MathF.Max(value, ShortestDuration); }

    protected override void OnCreate() => _homes = [.. _allImages.Select(static image => image.LocalPosition)];

    public void SetPositionInWorld(Vector3 posInWorld) => SetPositionInCanvas(OnScreen(posInWorld));
    public void SetPositionInCanvas(Vector3 position) => _imageRoot!.Position = position;

    /// <param name="applyDestination">False: they don't fly away.</param>
    /// <param name="maxEffectImageCount">0 is no limit.</param>
    public void ShowEffect(bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, int maxEffectImageCount, float money, Action? onComplete) =>
        Show(_Fly(applyDestination ? posDestinationInScreen : null, bShowCoinText, maxEffectImageCount, money), onComplete);

    /// <summary>The same for who waits for its end.</summary>
    public IEnumerator<Wait> ShowEffectAndWait(
        bool applyDestination, Vector3 posDestinationInScreen, bool bShowCoinText, int maxEffectImageCount, float money, Action? onComplete) =>
        ShowAndWait(_Fly(applyDestination ? posDestinationInScreen : null, bShowCoinText, maxEffectImageCount, money), onComplete);

    protected abstract IEnumerator<Wait> _Fly(Vector3? destination, bool showsText, int most, float money);

    /// <summary>Shows one for each whole unit, as far as there are so many; says how many.</summary>
    protected int _ShowImages(int most, float money)
    {
        int count = Math.Clamp((int)money, 1, most > 0 ? Math.Min(most, _allImages.Length) : _allImages.Length);
        for (int i = 0; i < count; i++) _allImages[i].SetActive(true);
        return count;
    }

    protected void _ShowAmount(float money) => _ShowAmount(_textType switch
    {
        0 => "+ " + AfxGlobal.MoneyToString(money),
        1 => AfxGlobal.PriceToString(money, false, true, true),
        _ => "",
    }, Rise);

    protected void _ShowAmount(string text, float rise) => _textCoin!.FloatAway(text, _textOffset, rise, DurationText);

    protected override void Reset()
    {
        base.Reset();
        (_durationMove, _durationText) = (0.5f, 1.7f);
        _textCoin!.Object.SetActive(false);
        for (int i = 0; i < _homes.Length; i++)
        {
            Tweens.StopOf(_allImages[i]);
            _allImages[i].SetActive(false);
            (_allImages[i].LocalPosition, _allImages[i].LocalScale) = (_homes[i], Vector3.One);
        }
    }
}
