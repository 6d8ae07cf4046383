namespace Game;

/// <summary>Sells a counter.</summary>
public sealed class QVPfUIQueryBuyCounter : PurchaseDialog
{
    /// <summary>Answers whether it was bought, whether the money was short, and what it is about.</summary>
    public void ShowDialogBox(QVEntityTypeContainer entityTypeToBuy, bool withEffect, Action<bool, bool, QVEntityTypeContainer>? onExit) =>
        Offer(entityTypeToBuy, withEffect, onExit);

    protected override bool IsOwned => CityRecord.GlobalData.Counter_IsOpened(ToBuy);
    protected override string KeyOfDescription(bool isUnlocked) => isUnlocked ? "BuyCountDescOnUnlocked" : "BuyCountDescOnLocked";
    protected override void Record(int count) => CityRecord.GlobalData.Counter_SetOpened(ToBuy, true, true);
}
