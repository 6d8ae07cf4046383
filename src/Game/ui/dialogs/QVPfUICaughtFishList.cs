namespace Game;

/// <summary>Shows what was caught.</summary>
public sealed class QVPfUICaughtFishList : Dialog
{
    public void ShowDialogBox(List<QVFarmProduceType.QVType>? fishList, bool withEffect, Action<QVPfUICaughtFishList>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
