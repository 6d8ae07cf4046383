using Engine;

namespace Game;

/// <summary>For a shop that stands alone and can be left.</summary>
public sealed partial class QVPfUIWindowShop
{
    public Action<QVPfUIWindowShop>? OnWindowExit { get; set; }

    public void _EnableButtons(bool enable)
    {
        _btnMoney!.SetEnabled(enable);
        _btnEnergy!.SetEnabled(enable);
    }

    public void _OnButtonExit()
    {
        Audio.PlaySfxButtonClick();
        OnWindowExit?.Invoke(this);
        Object.Destroy();
    }
}
