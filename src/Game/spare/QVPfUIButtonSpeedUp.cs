/*
 * Opens and closes a panel with two speed buttons below a main button. The main button toggles it,
 * a choice folds it and then calls the owner's callback, and OnFrame folds it on a touch
 * elsewhere. All of these go through _Unfold, which keeps _speedupButtonShown and the animation in
 * step. The speed itself and the icon that stands for it are left to the owner, who sets them
 * through the small methods here.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Unfolds a choice of two speeds; its owner applies the chosen one. A press beside it folds it again.</summary>
public sealed class QVPfUIButtonSpeedUp : BehaviourProperty
{
    const float Seconds = 0.25f;
    /// <summary>
    /// Folded means a height of zero at full width, so the panel opens and closes vertically.
    /// </summary>
    static readonly Vector3 _scaleShow = Vector3.One, _scaleHide = new(1, 0, 1);

    public SceneObject? _pivot, _rootSpeedButton;
    public QVPfUISimpleButton? _btnSelf, _btnSpeedUpX1, _btnSpeedUpX2;
    public Label? _textTitle, _textValue1;
    public Sprite? _spriteSpeed1X, _spriteSpeed2X;

    bool _speedupButtonShown;

    public Action<QVPfUIButtonSpeedUp>? OnButtonClickedSpeed1 { get; set; }
    public Action<QVPfUIButtonSpeedUp>? OnButtonClickedSpeed2 { get; set; }

    protected override void OnCreate()
    {
        _btnSelf?.OnButtonClicked = _ => _Unfold(!_speedupButtonShown);
        // The lambda reads the property at the time of the press, so the owner may set its
        // callback after OnCreate.
        _Offer(_btnSpeedUpX1, "x1", () => OnButtonClickedSpeed1?.Invoke(this));
        _Offer(_btnSpeedUpX2, "x2", () => OnButtonClickedSpeed2?.Invoke(this));
        _rootSpeedButton?.SetActive(false);
    }

    void _Offer(QVPfUISimpleButton? button, string title, Action choose)
    {
        button?.MainTitle = title;
        button?.OnButtonClicked = _ =>
        {
            // Folding comes first, so the owner's callback already finds the panel marked as
            // closed.
            _Unfold(false);
            choose();
        };
    }

    public string TextTitle { get => _textTitle?.Text ?? ""; set => _textTitle?.Text = value; }
    public string TextValue1 { get => _textValue1?.Text ?? ""; set => _textValue1?.Text = value; }
    public string SelfButtonMainTitle { get => _btnSelf?.MainTitle ?? ""; set => _btnSelf?.MainTitle = value; }
    public string SelfButtonDescription1 { get => _btnSelf?.Description1 ?? ""; set => _btnSelf?.Description1 = value; }
    public string SelfButtonDescription2 { get => _btnSelf?.Description2 ?? ""; set => _btnSelf?.Description2 = value; }

    public void SetSelfIcon(Sprite? icon) => _btnSelf?.SetIcon(icon);
    public void SetIconSpeed1X() => SetSelfIcon(_spriteSpeed1X);
    public void SetIconSpeed2X() => SetSelfIcon(_spriteSpeed2X);
    public void ShowSelfIcon(bool show) => _btnSelf?.ShowIcon(show);
    public void ShowButton1Icon(bool show) => _btnSpeedUpX1?.ShowIcon(show);
    public void ShowButton2Icon(bool show) => _btnSpeedUpX2?.ShowIcon(show);
    public void ShowMainTitle(bool show) => _btnSelf?.ShowMainTitle(show);
    public void StartButtonClickFX() => _btnSelf?.StartButtonClickFX();
    public void SetEnabled(bool enable) => _btnSelf?.SetEnabled(enable);
    public bool GetEnabled() => _btnSelf?.GetEnabled() == true;

    void _Unfold(bool isOpen)
    {
        // Without a panel nothing unfolds, and a repeated request for the same state does not
        // restart the animation.
        if (_rootSpeedButton is not { } panel || _speedupButtonShown == isOpen) return;
        // The flag changes before the animation ends, so a press halfway through turns the
        // movement round.
        _speedupButtonShown = isOpen;
        // An earlier tween would otherwise pull at the same scale. The new one starts from the
        // full or the folded size, not from where the old one stood.
        Tweens.StopOf(panel);
        panel.SetActive(true);
        // The choices are hidden while the panel moves, both ways, and can be pressed only once it
        // is fully open.
        _ShowChoices(false);
        // The texts give way as soon as opening starts, but on folding they return only at the
        // end.
        if (isOpen) _ShowTexts(false);
        panel.LocalScale = isOpen ? _scaleHide : _scaleShow;
        panel.ScaleTo(isOpen ? _scaleShow : _scaleHide, Seconds).With(isOpen ? Ease.OutBack : Ease.OutQuad).Then(() =>
        {
            panel.SetActive(isOpen);
            _ShowChoices(isOpen);
            _ShowTexts(!isOpen);
        });
    }

    void _ShowChoices(bool show)
    {
        _btnSpeedUpX1?.Object.SetActive(show);
        _btnSpeedUpX2?.Object.SetActive(show);
    }

    void _ShowTexts(bool show)
    {
        _textTitle?.Object.SetActive(show);
        _textValue1?.Object.SetActive(show);
    }

    protected override void OnFrame()
    {
        // A touch that hits nothing gives null, which also counts as beside. A touch on the main
        // button lies within this object and is left to its click handler; folding here as well
        // would make that click open the panel again.
        if (_speedupButtonShown && Input.IsTouched && MyHelper.PointOverGuiRaycastObject(Input.PointerPosition)?.IsWithin(Object) != true) _Unfold(false);
    }

    public override void ShowObject(bool bShow, bool withEffect = false)
    {
        // Nothing happens when the pivot is already in the wanted state, so the click effect plays
        // only on a real change to shown.
        if (_pivot is null || _pivot.IsSwitchedOn == bShow) return;
        _pivot.SetActive(bShow);
        if (bShow && withEffect) StartButtonClickFX();
    }

    public override bool IsVisible() => _pivot is { IsSwitchedOn: true };
}
