using System.Numerics;
using Engine;
using Page = Game.QVTabMenuItemType;

namespace Game;

static partial class Screens
{
    static QVPfUIOrderAppPageManage ManagePage(SceneObject parent)
    {
        var manage = AppPage<QVPfUIOrderAppPageManage>(parent, Page.Play_Manage);
        var pages = SubPages(manage, 900, Page.Play_Manage_License, Page.Play_Manage_MenuPrice, Page.Play_Manage_StoreExpansion);
        var prices = AppPage<QVPfUIOrderAppPageManageMenuPrice>(pages, Page.Play_Manage_MenuPrice);
        prices._listViewRecipe = prices.Object.List("_listViewRecipe", 24, 8, 18, 8);
        manage._tabPages = [prices];
        return manage;
    }

    /// <summary>A dish and the slider for its price, on a card.</summary>
    static QVPfUIOrderAppPageManageMenuPriceItem PriceCard(SceneObject card)
    {
        var icon = card.Icon("_iconMenu", Look.TopLeft, new(12, -8), 104);
        var name = card.Write("_textMenuName", Look.TopLeft, new(124, -12), new(280, 38), 28, Look.SoftInk).Key(QVLocaleHandler.Param_1);
        var price = card.Write("_textCurrentPrice", Look.TopLeft, new(124, -46), new(176, 66), 58, Look.Ink);
        var energy = card.Area("_rootEnergy", Look.TopRight, new(-12, -54), new(100, 52));
        energy.Icon("Icon", Look.Left, default, 50, Icons.Of(QVPurchaseMethodType.QVType.ByEnergy));
        var energyPrice = energy.Write("_textEnergyPrice", Look.Left, new(50, 0), new(50, 52), 44, Look.Energy);

        Label Figure(string part, int column, string key)
        {
            var place = card.Area(part + " place", Look.TopLeft, new(14 + column * 130, -116), new(128, 62));
            place.Write("Caption", Look.Top, default, new(124, 26), 20, Look.SoftInk).Key(key);
            return place.Write(part, Look.Bottom, default, new(124, 36), 30, Look.Ink);
        }
        var (cost, usual, profit) = (Figure("_textCost", 0, "Price_Cost"), Figure("_textMarketPrice", 1, "Price_Market"), Figure("_textProfit", 2, "Price_Profit"));

        const float Low = -180;
        var minus = card.RepeatingButton("_btnMinus", Look.Tell, Look.TopLeft, new(14, Low), new(62), icon: Icons.Minus);
        var plus = card.RepeatingButton("_btnPlus", Look.Tell, Look.TopRight, new(-14, Low), new(62), icon: Icons.Plus);
        var slider = card.Slider("_sliderPrice", Look.Top, new(0, Low + 4), 204);
        // Between groove and handle.
        var mark = slider.Object.Area("_markMarketPrice", Look.Middle, default, new(6, 38));
        mark.Fill(Look.SoftInk, 3);
        slider.Handle!.SetParent(null);
        slider.Handle.SetParent(slider.Object);
        var from = slider.Object.Area("_tutorialDragFrom", Look.Left, new(30, 0), new(10));
        var to = slider.Object.Area("_tutorialDragTo", Look.Left, new(130, 0), new(10));
        var lowest = card.Write("_textMinPrice", Look.TopLeft, new(84, Low - 64), new(110, 26), 22, Look.SoftInk);
        var highest = card.Write("_textMaxPrice", Look.TopRight, new(-84, Low - 64), new(110, 26), 22, Look.SoftInk);
        var confirm = card.Button("_btnConfirm", Look.Go, Look.Bottom, new(0, 12), new(260, 58), QVLocaleHandler.TextCONFIRM, fontSize: 32);
        return card.Add<QVPfUIOrderAppPageManageMenuPriceItem>(item =>
        {
            (item._iconMenu, item._textMenuName, item._textCurrentPrice) = (icon, name.Object.Get<QVLocalizeWithParam>(), price);
            (item._rootEnergy, item._textEnergyPrice) = (energy, energyPrice);
            (item._textCost, item._textMarketPrice, item._textProfit, item._textMinPrice, item._textMaxPrice) = (cost, usual, profit, lowest, highest);
            (item._sliderPrice, item._markMarketPrice, item._tutorialDragFrom, item._tutorialDragTo) = (slider, mark, from, to);
            (item._btnMinus, item._btnPlus, item._btnConfirm) = (minus, plus, confirm);
        });
    }
}
