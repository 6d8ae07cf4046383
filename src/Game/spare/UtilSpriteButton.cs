using Engine;

namespace Game;

/// <summary>Shows one picture while its button can be pressed and another while it can't.</summary>
public sealed class UtilSpriteButton : Component
{
    public Image? _imgEnabled, _imgDisabled;

    Button? _button;

    protected override void OnCreate()
    {
        if (_imgEnabled is not null && _imgDisabled is not null) _button = Object.Get<Button>();
    }

    protected override void OnFirstFrame() => _Show();

    public void SetEnable(bool bEnable)
    {
        _button?.IsInteractable = bEnable;
        _Show();
    }

    void _Show()
    {
        if (_button is null) return;
        _imgEnabled!.Object.SetActive(_button.IsInteractable);
        _imgDisabled!.Object.SetActive(!_button.IsInteractable);
    }
}
