namespace Game;

/// <summary>Offers more experience for a day, for a video.</summary>
public sealed class QVPfUIQueryXPBoost : Dialog
{
    public void ShowDialogBox(bool withEffect, Action<bool, QVPfUIQueryXPBoost>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
