using Engine;

namespace Game;

/// <summary>The gifts of the bank as large cards.</summary>
public sealed class QVPfUIWindowShop : Component
{
    public QVPfUIWindowShopButtonRV? _btnMoney, _btnEnergy;

    int _shownSeconds = -1;

    public Action<QVPfUIWindowShopButtonRV>? OnShopItemButtonCliced { get; set; }

    protected override void OnCreate() =>
        _btnMoney!.OnButtonClicked = _btnEnergy!.OnButtonClicked = row => OnShopItemButtonCliced?.Invoke(row);

    protected override void OnEnable() => _shownSeconds = -1;

    /// <summary>Until the next postcard can be read, the cards show how long that takes.</summary>
    protected override void OnFrame()
    {
        int seconds = (int)MathF.Ceiling(Managers.Instance!.AD.SecondsUntilReward);
        if (seconds == _shownSeconds) return;
        _shownSeconds = seconds;
        string text = AfxGlobal.TimeToString(seconds - 0.99, false, true);
        _btnMoney!.ShowWaiting(seconds > 0, text);
        _btnEnergy!.ShowWaiting(seconds > 0, text);
    }
}
