using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shows one amount of a currency. Its owner tells the amount; flying coins start from it and land on it.</summary>
public sealed partial class QVPfUIMoney : Component
{
    public Label? _textMoney;
    /// <summary>Where floating texts about the amount appear, when not at its number.</summary>
    public SceneObject? _centerTextMoney;
    public Image? _imgMoneyIcon;
    public QVPfUISimpleButton? _buttonAdd;
    /// <summary>Its owner alone writes the text.</summary>
    public bool _updateMoneyManually;

    // Larger it would cover the first digit.
    const float _jump = 1.15f;

    float _money;
    double _isFreeAt;
    QVPfUIEffectMoneyEarningText? _lastFloating;
    float _lastChange;
    SceneObject? _home;

    public Action? OnButtonAdd { get; set; }

    public float Money
    {
        get => _money;
        set
        {
            if (_money == value) return;
            _money = value;
            _Draw();
        }
    }

    protected override void OnCreate() => _buttonAdd?.OnButtonClicked = _ => OnButtonAdd?.Invoke();

    protected override void OnEnable()
    {
        _Draw();
        if (_imgMoneyIcon is null) return;
        Tweens.StopOf(_imgMoneyIcon.Object);
        _imgMoneyIcon.Object.LocalScale = Vector3.One;
    }

    void _Draw()
    {
        if (!_updateMoneyManually) _textMoney?.Text = AfxGlobal.MoneyToString(_money);
    }

    public void ShowAddButton(bool bShow) => _buttonAdd?.Object.SetActive(bShow);

    public void ShowMoneyEarningEffect() => _imgMoneyIcon?.Object.Jump(_jump);

    public Vector3 GetMoneyIconPosition() => _imgMoneyIcon?.Object.Rectangle?.Centre ?? Vector3.Zero;
    public Vector3 GetMoneyTextPosition() => (_centerTextMoney ?? _textMoney?.Object ?? Object).Rectangle?.Centre ?? Vector3.Zero;

    /// <summary>The change floats by the counter.</summary>
    public void FloatMoney(float change) => _Float(change, static change => AfxGlobal.PriceToString(change, true, true, true));

    public void FloatEnergy(int change)
    {
        if (change != 0) _Float(change, static change => change.ToString("+0;-0", CultureInfo.InvariantCulture));
    }

    void _Float(float change, Func<float, string> write)
    {
        const float Distance = 8, Readable = 0.8f;
        if (!Object.IsActive) return;
        change = AfxGlobal.RoundMoney(change);
        bool isGain = change >= 0;
        // The next one waits, so that no two cover each other, and takes in what comes meanwhile: thirty rewards would float for half a minute.
        if (Time.Seconds < _isFreeAt - Readable && _lastFloating.IsAlive() && _lastChange >= 0 == isGain)
        {
            _lastChange = AfxGlobal.RoundMoney(_lastChange + change);
            _lastFloating._text!.Text = write(_lastChange);
            return;
        }
        if (Pool.PopupObject<QVPfUIEffectMoneyEarningText>(QVObjectPoolItemType.QVPfUIEffectMoneyEarningText, null) is not { } floating) return;
        floating.Delay = (float)Math.Max(_isFreeAt - Time.Seconds, 0);
        _isFreeAt = Time.Seconds + floating.Delay + Readable;
        (_lastFloating, _lastChange) = (floating, change);
        floating.StartEffect(write(change), isGain ? Look.Good : Look.Bad, GetMoneyTextPosition() + new Vector3(0, isGain ? Distance : -Distance, 0), moveDown: !isGain);
    }

    /// <summary>Lies over the dialogs, without its button, while something there flies to it. Its anchors keep it in place.</summary>
    public void Raise(bool isRaised)
    {
        if (isRaised == _home is not null) return;
        var screen = Object.Parent;
        if (isRaised)
        {
            _home = screen;
            Object.SetParent(new SceneObject("Raised counter").Screen(Look.Dialogs + 1), keepWorldPose: false);
        }
        else
        {
            if (_home.IsAlive()) Object.SetParent(_home, keepWorldPose: false);
            _home = null;
            screen?.Destroy();
        }
        ShowAddButton(!isRaised);
    }
}
