namespace Game;

/// <summary>All orders that wait to be served.</summary>
public sealed class QVPfUIDialogCustomerOrder : Dialog
{
    public void ShowDialogBox(bool withEffect, Action<QVPfUIDialogCustomerOrder>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
