using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shows one amount of a currency. Its owner tells the amount; flying coins start from it and land on it.</summary>
public sealed class QVPfUIMoney : Component
{
    public Label? _textMoney, _textCustom;
    /// <summary>Where floating texts about the amount appear, when not at its number.</summary>
    public SceneObject? _centerTextMoney;
    public Image? _imgMoneyIcon;
    public QVPfUISimpleButton? _buttonAdd;

    float _money;

    public Action? OnButtonAdd { get; set; }
    public Image? ImageMoneyIcon => _imgMoneyIcon;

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

    protected override void OnCreate()
    {
        _buttonAdd?.OnButtonClicked = _ => OnButtonAdd?.Invoke();
        _Draw();
    }

    void _Draw()
    {
        _textMoney?.Text = AfxGlobal.MoneyToString(_money);
    }

    public void SetMoneyText(string text) => _textMoney?.Text = text;
    public void SetCustomText(string text) => _textCustom?.Text = text;

    public void ShowAddButton(bool bShow) => _buttonAdd?.Object.SetActive(bShow);

    public void ShowMoneyEarningEffect() => _imgMoneyIcon?.Object.Jump(1.3f);

    protected override void OnEnable()
    {
        if (_imgMoneyIcon is null) return;
        Tweens.StopOf(_imgMoneyIcon.Object);
        _imgMoneyIcon.Object.LocalScale = Vector3.One;
    }

    public Vector3 GetMoneyIconPosition() => _imgMoneyIcon?.Object.Rectangle?.Centre ?? Vector3.Zero;
    public Vector3 GetMoneyTextPosition() => (_centerTextMoney ?? _textMoney?.Object ?? Object).Rectangle?.Centre ?? Vector3.Zero;
}
