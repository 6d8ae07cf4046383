namespace Game;

/// <summary>Empties a tip jar for a video.</summary>
public sealed class QVPfUIQueryCollectTipBox : Dialog
{
    public void ShowDialogBox(float currentTip, float maxTip, QVPfTipBox tipbox, bool withEffect, Action<bool, QVPfTipBox>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
