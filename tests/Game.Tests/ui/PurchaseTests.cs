/*
 * Buys land, counters and fishing nets by clicking the buttons of their dialogs. Each test sets
 * the wallet, takes a dialog with Pop, shows it with a callback and then compares the answer with
 * the money or the saved state. The constructor raises the business level to 60 for all of them,
 * and the counter tests set their own level before the dialog is shown.
 */
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

public sealed class PurchaseTests : GameTest
{
    static readonly QVEntityTypeContainer Plot = QVInteractableType.QVType.FarmZone_7, Counter = QVInteractableType.QVType.Counter_FrontDesk2;

    public PurchaseTests()
    {
        Frames(2);
        Saves.Status.BusinessLevel_SetCurrentLevel(60, false);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Land_is_bought_for_the_price_that_is_shown_or_not_at_all(bool isRich)
    {
        float price = Design.EntityWrapper.PriceConditionOf(Plot)!.Price_Money;
        Wallet.Money = isRich ? price : price - 1;
        // A list and not a single variable, so that a second answer to one click would fail the
        // test.
        var answers = new List<(bool, bool, QVEntityTypeContainer)>();
        var dialog = Pop<QVPfUIQueryBuyEntity>(Key.QVPfUIQueryBuyEntity);
        dialog.ShowDialogBox(Plot, true, (isBought, isMoneyShort, what) => answers.Add((isBought, isMoneyShort, what)));
        dialog._btnBuy!._btnNormal!.Click();
        Assert.Equal([(isRich, !isRich, Plot)], answers);
        Assert.Equal(isRich, CityRecord.GlobalItems.FarmZone_IsPurchased(Plot.InteractableType));
        Assert.Equal(isRich ? 0 : price - 1, Wallet.Money);
        // Land is no expense.
        Assert.Equal(0, Saves.DailyReport.GetTotalExpense(Saves.GlobalItems.CurrentCity));
        // The dialog goes back to its pool after a refusal too, not only after a sale.
        Assert.True(dialog.IsObjectPooled());
    }

    [Fact]
    public void A_counter_that_was_opened_meanwhile_is_not_paid_for_again()
    {
        Saves.Status.BusinessLevel_SetCurrentLevel(50, false);
        Wallet.Money = 10000;
        bool? isBought = null;
        var dialog = Pop<QVPfUIQueryBuyCounter>(Key.QVPfUIQueryBuyCounter);
        dialog.ShowDialogBox(Counter, true, (isDone, _, _) => isBought = isDone);
        // The counter is opened behind the dialog, after it was shown. The click then has to
        // answer true and leave the 10000 untouched.
        CityRecord.GlobalData.Counter_SetOpened(Counter, true, false);
        dialog._btnBuy!._btnNormal!.Click();
        Assert.Equal((true, 10000), (isBought, Wallet.Money));
    }

    [Fact]
    public void What_the_store_is_too_small_for_can_only_be_closed()
    {
        Saves.Status.BusinessLevel_SetCurrentLevel(1, false);
        // There is money at hand, so the hidden button below does not come from an empty wallet.
        Wallet.Money = 10000;
        bool? isBought = null;
        var dialog = Pop<QVPfUIQueryBuyCounter>(Key.QVPfUIQueryBuyCounter);
        dialog.ShowDialogBox(Counter, true, (isDone, _, _) => isBought = isDone);
        Assert.False(dialog._btnBuy!.Object.IsActive);
        dialog._btnExit!._btnNormal!.Click();
        // The variable starts as null, and Assert.False fails on null, so this also proves that
        // closing the dialog gave an answer.
        Assert.False(isBought);
        Assert.False(CityRecord.GlobalData.Counter_IsOpened(Counter));
    }

    [Fact]
    public void Nets_are_sold_until_the_player_has_enough_and_counted_at_the_end()
    {
        (Wallet.Money, Wallet.VideoTicket) = (1000, 1);
        QVEntityTypeContainer net = QVFishingToolType.QVType.FishingNet_Normal;
        // The save may hold nets already, so only the difference to this count is compared.
        int before = Saves.GlobalItems.FishingNet_GetPurchasedCount(net), bought = 0;
        var dialog = Pop<QVPfUIQueryBuyFishingNetPass>(Key.QVPfUIQueryBuyFishingNetPass);
        dialog.ShowDialogBox(true, (_, purchased) => bought = purchased[net]);
        dialog._btnBuy!._btnNormal!.Click();
        dialog._btnBuy._btnNormal.Click();
        dialog._btnBuyByAD!._btnNormal!.Click();
        // No ticket is left, and there is no postcard: nothing comes of it.
        dialog._btnBuyByAD._btnNormal.Click();
        // Two sales for money and one for the ticket make 7 nets together. The fourth click adds
        // none.
        Assert.Equal(before + 7, Saves.GlobalItems.FishingNet_GetPurchasedCount(net));
        dialog._btnExit!._btnNormal!.Click();
        // The callback's own count covers all sales made while the dialog was open, whichever way
        // they were paid.
        Assert.Equal(7, bought);
    }
}
