using Engine;

namespace Game;

/// <summary>A tray for the guest who is served.</summary>
public partial class QVPfCounterBase
{
    QVPfCustomerTray? _tray;

    /// <summary>Where the change lands; one that lies there already goes back.</summary>
    public void PushCustomerTray(QVPfCustomerTray tray)
    {
        PopupCustomerTray()?.DestroySelf();
        _tray = tray;
        tray.SetObjectParent(GetCashChangePointTo());
        tray.DOLocalReset(move: true, rotate: true, withEffect: false);
        tray.ShowShowupEffect();
        tray.SetInteractable(true);
    }

    public QVPfCustomerTray? PeekCustomerTray() => _tray.IsAlive() ? _tray : null;

    public QVPfCustomerTray? PopupCustomerTray()
    {
        var tray = PeekCustomerTray();
        _tray = null;
        return tray;
    }

    public bool PendingOrder_IsTrayItemClicked() => PeekCustomerTray()?.IsClicked == true;
    public void TryToShowTutorialHandForTapTray() => PeekCustomerTray()?.TryToShowTutorialHandForClick();
}
