/*
 * Keeps a checked state, shows it by switching between two objects, and reports clicks to its
 * owner. A click flips the state by itself unless _donotUpdateCheckStatusBySelf is set; then the
 * owner calls SetChecked from the callback or later.
 */
using Engine;

namespace Game;

/// <summary>A button with a tick. Its owner may keep the decision whether it is set.</summary>
public sealed class QVPfUICheckButton : Component
{
    public QVPfUISimpleButton? _mainButton;
    public SceneObject? _rootChecked, _rootNotChecked, _centerPoint;
    public bool _donotUpdateCheckStatusBySelf;

    bool _isChecked;

    public Action<QVPfUICheckButton>? OnCheckButtonClicked { get; set; }
    public int ButtonIndex { get; set; } = -1;

    protected override void OnCreate()
    {
        _mainButton?.OnButtonClicked = _ => _OnClick();
        // Drawn once here because SetChecked skips a value that has not changed, such as the
        // initial false.
        _Draw();
    }

    public bool GetChecked() => _isChecked;

    /// <summary>
    /// Does not call OnCheckButtonClicked, so the owner may use it inside that callback without
    /// starting a loop.
    /// </summary>
    public void SetChecked(bool isChecked)
    {
        if (_isChecked == isChecked) return;
        _isChecked = isChecked;
        _Draw();
    }

    public bool GetEnabled() => _mainButton?.GetEnabled() ?? false;
    public void SetEnabled(bool enable) => _mainButton?.SetEnabled(enable);

    public void SetButtonText(string text) => _mainButton?.MainTitle = text;

    public void SetButtonIcon(Sprite? sprite) => _mainButton?.SetIcon(sprite);
    public SceneObject GetCenterPoint() => _centerPoint ?? Object;

    void _OnClick()
    {
        // The state changes before the callback, which therefore reads the new value from
        // GetChecked, or the old one when the owner decides.
        if (!_donotUpdateCheckStatusBySelf) SetChecked(!_isChecked);
        OnCheckButtonClicked?.Invoke(this);
    }

    void _Draw()
    {
        _rootChecked?.SetActive(_isChecked);
        _rootNotChecked?.SetActive(!_isChecked);
    }
}
