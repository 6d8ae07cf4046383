/*
 * Builds the dialogs for buying land, a counter, fertiliser or nets, for selling back and for
 * collecting tips. The four purchases go through Sale, which lays out picture, description, price
 * and lock, adds the dialog to the root and returns the area of the price button. Fertiliser and
 * nets put a video button into that area afterwards.
 */
using Engine;

namespace Game;

/// <summary>Dialogs that sell something or take it back.</summary>
static partial class Screens
{
    const float SaleWidth = 760;

    static void BuyLand(SceneObject root) => Sale(root, new QVPfUIQueryBuyEntity(), "Zone_Title", 780);
    static void BuyCounter(SceneObject root) => Sale(root, new QVPfUIQueryBuyCounter(), "Counter_Title", 780);

    static void BuyFertiliser(SceneObject root)
    {
        var dialog = new QVPfUIQueryBuyFertilzier();
        // The height of 900 makes the answer area 270 high: the price button takes 104 at the top
        // and this one 104 at the bottom. It is assigned after Sale has added the dialog, so the
        // field is still empty at that moment.
        dialog._btnBuyByAD = Sale(root, dialog, "", 900).VideoButton("_btnBuyByAD", Look.Bottom, default, new(480, 104));
    }

    static void BuyNets(SceneObject root)
    {
        var dialog = new QVPfUIQueryBuyFishingNetPass();
        dialog._btnBuyByAD = Sale(root, dialog, "", 900).VideoButton("_btnBuyByAD", Look.Bottom, default, new(480, 104));
        // Needs the _rootScale that is in place once Sale returns. The line fits between the
        // picture, which ends at 355, and the description, which starts at 430.
        dialog._textRetainedCount = dialog._rootScale!.Write("_textRetainedCount", Look.Top, new(0, -380), new(500, 50), 34, Look.Gold)
            .Key("Shop_Own").Object.Get<QVLocalizeWithParam>();
    }

    /// <summary>A large picture, a sentence and the price; the answer has room for another button below.</summary>
    /// <param name="key">The title; without one it is the name of what is sold.</param>
    static SceneObject Sale(SceneObject root, PurchaseDialog dialog, string key, float height)
    {
        var (panel, title) = Frame(root, dialog, Look.Buy, key, new(SaleWidth, height));
        if (key == "") dialog._textTitleParam = title.Object.Add<QVLocalizeWithParam>();
        // A margin of 15 on each side: the plate runs from 120 to 370, the picture on it from 135
        // to 355.
        panel.Area("Plate", Look.Top, new(0, -120), new(250)).Plate(Look.Card, 125, 5);
        dialog._icon = panel.Icon("_icon", Look.Top, new(0, -135), 220);
        dialog._textDescParam = panel.Write("_textDescParam", Look.Top, new(0, -430), new(SaleWidth - 110, 130), 36, Look.Ink)
            .Wrapped().Object.Add<QVLocalizeWithParam>();
        // The area's top stays 580 below the panel's top whatever the height, level with the lock
        // plate. A height of 780 leaves it 150, enough for one button of 104; below 734 that
        // button would stick out.
        dialog._rootUnlocked = panel.Area("_rootUnlocked", Look.Bottom, new(0, 50), new(SaleWidth, height - 630));
        dialog._btnBuy = dialog._rootUnlocked.PriceButton("_btnBuy", Look.Top, default, new(480, 104)).ForMainKey();
        dialog._textUnlockAt = panel.Locked("_rootLocked", Look.Top, new(0, -580), new(560, 90));
        dialog._rootLocked = dialog._textUnlockAt.Object.Parent;
        root.Add(dialog, null);
        // A button added in here appears and disappears together with the price button.
        return dialog._rootUnlocked;
    }

    static void SellBack(SceneObject root)
    {
        var dialog = new QVPfUIQuerySellBack();
        var (panel, _) = Frame(root, dialog, Look.Warn, "SellBack_Title", new(SaleWidth, 680));
        dialog._icon = panel.Icon("_icon", Look.Top, new(0, -125), 210);
        dialog._textMessageParam = panel.Write("_textMessageParam", Look.Top, new(0, -350), new(SaleWidth - 100, 130), 38, Look.Ink)
            .Wrapped().Key("SellBack_Message").Object.Get<QVLocalizeWithParam>();
        // Offsets of 175 with widths of 310 leave 40 between the two answers and 50 to the panel's
        // edges.
        dialog._btnNo = panel.Button("_btnNo", Look.Back, Look.Bottom, new(-175, 48), new(310, 104), "TextNO");
        dialog._btnYes = panel.Button("_btnYes", Look.Go, Look.Bottom, new(175, 48), new(310, 104), "TextYES").ForMainKey();
        root.Add(dialog, null);
    }

    static void CollectTips(SceneObject root)
    {
        var dialog = new QVPfUIQueryCollectTipBox();
        var (panel, _) = Frame(root, dialog, Look.Tell, "TipBox_Title", new(SaleWidth, 700));
        panel.Icon("Jar", Look.Top, new(0, -125), 220, Icons.Of(Icons.Sign.TipBox));
        dialog._textTotalTips = panel.Write("_textTotalTips", Look.Top, new(0, -365), new(600, 66), 46, Look.Ink);
        dialog._textMaxTips = panel.Write("_textMaxTips", Look.Top, new(0, -430), new(600, 50), 32, Look.SoftInk);
        // The one way to answer besides what Frame provides, so it takes the main key.
        dialog._btnCollectByAD = panel.Button("_btnCollectByAD", Look.Go, Look.Bottom, new(0, 56), new(440, 110), "TipBox_Collect", fontSize: 44).ForMainKey();
        root.Add(dialog, null);
    }
}
