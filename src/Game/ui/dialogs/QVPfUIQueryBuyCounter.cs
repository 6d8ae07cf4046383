namespace Game;

/// <summary>Sells a counter.</summary>
public sealed class QVPfUIQueryBuyCounter : Dialog
{
    /// <summary>Answers whether it was bought, whether the money was short, and what it is about.</summary>
    public void ShowDialogBox(QVEntityTypeContainer entityTypeToBuy, bool withEffect, Action<bool, bool, QVEntityTypeContainer>? onExit) { }
    protected override void _OnButtonExit() => DestroySelf();
}
