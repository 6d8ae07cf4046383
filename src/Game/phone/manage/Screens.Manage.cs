/*
 * Builds the manage page of the phone with its three inner pages, and the cards for recipes,
 * sections and prices. Each card builder creates the objects first, most of them named after the
 * field they fill, and then assigns them to the component in the callback of Add. The components
 * dereference their fields without a null check, so a new field there needs an object and an
 * assignment here. Parts for different states share the same place on a card and depend on the
 * component to switch between them.
 */
using System.Numerics;
using Engine;
using Page = Game.QVTabMenuItemType;

namespace Game;

static partial class Screens
{
    static QVPfUIOrderAppPageManage ManagePage(SceneObject parent)
    {
        var manage = AppPage<QVPfUIOrderAppPageManage>(parent, Page.Play_Manage);
        // The inner pages become children of this place, not of the manage page directly, so it
        // has to exist before they are built.
        var pages = manage.PlaceForPages();
        var recipes = AppPage<QVPfUIOrderAppPageManageMenuLicense>(pages, Page.Play_Manage_License);
        // The page's OnCreate hands this list to its card list, so the field must be set before
        // that runs; the same holds for the two lists below.
        recipes._listViewMenu = recipes.Object.List("_listViewMenu", 24, 8, 18, 8);
        var prices = AppPage<QVPfUIOrderAppPageManageMenuPrice>(pages, Page.Play_Manage_MenuPrice);
        prices._listViewRecipe = prices.Object.List("_listViewRecipe", 24, 8, 18, 8);
        var growth = AppPage<QVPfUIOrderAppPageManageGrowth>(pages, Page.Play_Manage_StoreExpansion);
        growth._listViewGrowth = growth.Object.List("_listViewGrowth", 24, 8, 18, 8);
        manage.AddPages(900, recipes, prices, growth);
        return manage;
    }

    /// <summary>
    /// The type parameter lets a card derived from the recipe card use the same layout and still
    /// write name, level and price through its own overrides.
    /// </summary>
    internal static TCard RecipeCard<TCard>(SceneObject card) where TCard : QVPfUIOrderAppPageManageMenuLicenseItem, new()
    {
        var icon = card.Icon("_iconRecipe", Look.TopLeft, new(8, -8), 122);
        // The text is only a slot for a parameter, which _WriteName fills with the translated name
        // of the dish.
        var name = card.Write("_textMenuName", Look.TopLeft, new(138, -12), new(268, 42), 30, Look.Ink).Key(QVLocaleHandler.Param_1);

        // The offer and the stamp are children of this part, so switching it off for a locked
        // recipe hides them as well. RefreshUI relies on that when it returns early.
        var unlocked = card.Over("_rootUnlocked");
        var needs = unlocked.Write("_textIngredientExtended", Look.TopLeft, new(138, -54), new(268, 74), 26, Look.SoftInk).Wrapped(0.92f);
        needs.Side = Vector2.Zero;
        var offered = unlocked.Over("_rootNotAcquired");
        // Has the same place and size as the free button below; _ShowPrice switches one of them on
        // and the other off.
        var buy = offered.PriceButton("_btnAcquire", Look.Bottom, new(0, 36), new(382, 66), fontSize: 34);
        var free = offered.Button("_btnAcquireForFree", Look.Go, Look.Bottom, new(0, 36), new(382, 66), "Recipe_Get", fontSize: 34);
        var acquired = unlocked.Seal("_rootAcquired");

        var locked = card.Over("_rootLocked");
        var level = locked.Locked("Lock", Look.Bottom, new(0, 30), new(382, 66));
        // A press here brings up the message that names the level the recipe needs.
        var touch = locked.TouchArea("_btnForLocked");
        return card.Add<TCard>(item =>
        {
            (item._iconRecipe, item._textMenuName, item._textIngredientExtended, item._textUnlockCondition) =
                (icon, Param(name), needs, level);
            (item._rootLocked, item._rootUnlocked, item._rootAcquired, item._rootNotAcquired) = (locked, unlocked, acquired, offered);
            (item._btnAcquire, item._btnAcquireForFree, item._btnForLocked) = (buy, free, touch);
        });
    }

    /// <summary>What is the player's bears a stamp.</summary>
    static SceneObject Seal(this SceneObject card, string name)
    {
        // The name is a parameter because the recipe card knows its seal as _rootAcquired and the
        // section card as _rootOwned.
        var seal = card.Area(name, Look.Bottom, new(0, 26), new(240, 76));
        seal.Plate(new(0xe9f8df, 0xcdecbb, 0x5fb04a), 38, 5);
        seal.Icon("Tick", Look.Left, new(12, 0), 54, Icons.Tick).Colour = Look.Good;
        // The left margin of 66 keeps the text clear of the tick, which starts at 12 and is 54
        // wide: 12 + 54 = 66.
        seal.Over("Text", 66, 2, 24, 2).Add<Label>(label =>
            (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (34, 18, Look.Middle, Look.Good)).Key("Growth_Owned");
        return seal;
    }

    static QVPfUIOrderAppPageManageGrowthItem SectionCard(SceneObject card)
    {
        // Both backgrounds are made before the icon and the texts, so that those lie over them.
        var normal = card.Over("_rootNormalSection");
        var special = card.Over("_rootSpecialSection");
        special.Plate(new(0xfff0c2, 0xffd98a, 0xf0a93a), 22, 4);
        var icon = card.Icon("_iconSection", Look.TopLeft, new(8, -8), 148);
        var name = card.Write("_textSectionName", Look.TopLeft, new(164, -16), new(240, 46), 34, Look.Ink);
        var condition = card.Write("_textUnlockCondition", Look.TopLeft, new(164, -64), new(244, 80), 22, Look.SoftInk).Wrapped();
        condition.Side = Vector2.Zero;
        // The icon ends at 8 + 148 = 156 below the top and the badge starts at 150, so it overlaps
        // the icon's lower edge by 6.
        var badge = card.Area("_rootSpecialEffect", Look.TopLeft, new(10, -150), new(394, 44));
        badge.Plate(Look.Tell, 22, 3);
        var service = badge.Icon("_imageNewServiceIcon", Look.Left, new(8, 0), 48);
        // The margin of 60 leaves a gap of 4 after the badge's icon, which ends at 8 + 48 = 56.
        var effect = badge.Over("_textSpecialEffect", 60, 2, 14, 2)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (24, 14, Look.Middle));

        // For sale, owned and locked are siblings here, unlike on the recipe card, so RefreshUI
        // has to set all three each time.
        var offered = card.Over("_rootNotOwned");
        var buy = offered.PriceButton("_btnBuy", Look.Bottom, new(0, 38), new(382, 70));
        var owned = card.Seal("_rootOwned");
        var locked = card.Over("_rootLocked");
        // A real button in the colour of one that is off: it looks closed but still takes a press,
        // which tells the player what is missing.
        var shut = locked.Button("_btnForLocked", Look.Off, Look.Bottom, new(0, 32), new(382, 66), icon: Icons.Lock);
        return card.Add<QVPfUIOrderAppPageManageGrowthItem>(item =>
        {
            (item._rootNormalSection, item._rootSpecialSection, item._iconSection, item._textSectionName) = (normal, special, icon, name);
            (item._textUnlockCondition, item._rootSpecialEffect, item._imageNewServiceIcon, item._textSpecialEffect) = (condition, badge, service, effect);
            (item._rootNotOwned, item._rootOwned, item._rootLocked, item._btnBuy, item._btnForLocked) = (offered, owned, locked, buy, shut);
        });
    }

    /// <summary>A dish and the slider for its price, on a card.</summary>
    internal static TCard PriceCard<TCard>(SceneObject card) where TCard : QVPfUIOrderAppPageManageMenuPriceItem, new()
    {
        var head = card.Over("Head");
        var icon = head.Icon("_iconMenu", Look.TopLeft, new(12, -8), 104);
        var name = head.Write("_textMenuName", Look.TopLeft, new(124, -12), new(280, 38), 28, Look.SoftInk).Key(QVLocaleHandler.Param_1);
        var price = head.Write("_textCurrentPrice", Look.TopLeft, new(124, -46), new(270, 66), 58, Look.Ink);

        // Makes a caption with its figure below and returns the figure. Columns are 128 wide at
        // steps of 130, so column 2 runs from 14 + 2 * 130 = 274 to 402.
        Label Figure(string part, int column, string key)
        {
            var place = card.Area(part + " place", Look.TopLeft, new(14 + column * 130, -110), new(128, 60));
            place.Write("Caption", Look.Top, default, new(124, 26), 20, Look.SoftInk).Key(key);
            return place.Write(part, Look.Bottom, default, new(124, 36), 30, Look.Ink);
        }
        var (cost, usual, profit) = (Figure("_textCost", 0, "Price_Cost"), Figure("_textMarketPrice", 1, "Price_Market"),
            Figure("_textProfit", 2, "Price_Profit"));

        // The height that the slider's row is built on, so that its parts move together. The
        // buttons start at -172 and the slider at -168; the limits start at -172 - 62 = -234, just
        // where the buttons end.
        const float Low = -172;
        var minus = card.RepeatingButton("_btnMinus", Look.Tell, Look.TopLeft, new(14, Low), new(62), icon: Icons.Minus);
        var plus = card.RepeatingButton("_btnPlus", Look.Tell, Look.TopRight, new(-14, Low), new(62), icon: Icons.Plus);
        var slider = card.Slider("_sliderPrice", Look.Top, new(0, Low + 4), 176);
        // Between groove and handle.
        var mark = slider.Object.Area("_markMarketPrice", Look.Middle, default, new(6, 38));
        mark.Fill(Look.SoftInk, 3);
        // Taking the handle off and adding it again makes it the last child, which puts it over
        // the mark.
        slider.Handle!.SetParent(null);
        slider.Handle.SetParent(slider.Object);
        // To the usual price: a higher one would cost a beginner much of his energy.
        var from = slider.Object.Area("_tutorialDragFrom", Look.Right, new(-30, 0), new(10));
        // A child of the mark, so the end of the drag moves along when RefreshUI places the mark
        // for another dish.
        var to = mark.Area("_tutorialDragTo", Look.Middle, default, new(10));
        var lowest = card.Write("_textMinPrice", Look.TopLeft, new(84, Low - 62), new(110, 26), 22, Look.SoftInk);
        var highest = card.Write("_textMaxPrice", Look.TopRight, new(-84, Low - 62), new(110, 26), 22, Look.SoftInk);
        var confirm = card.Button("_btnConfirm", Look.Go, Look.Bottom, new(0, 8), new(386, 56), QVLocaleHandler.TextCONFIRM, fontSize: 32);
        // Keeps the caption off the energy plate. The button is 386 wide and starts at -193 from
        // the middle; the plate, 112 wide around -137, covers -193 to -81, exactly the first 112.
        // The same margin on the right keeps the caption centred.
        confirm._textMainTitle!.Object.Rectangle!.Fill(112, 2, 112, 0);
        var nothingNew = confirm.GreyFace("_rootNothingNew");
        // What it costs stands on the button that takes it, in the colour of buying and where a pointing hand leaves it free.
        var energy = card.Area("_rootEnergy", Look.Bottom, new(-137, 8), new(112, 56));
        energy.Plate(Look.Buy, 26, 4);
        energy.Icon("Icon", Look.Left, new(4, 0), 44, Icons.Of(QVPurchaseMethodType.QVType.ByEnergy));
        var energyPrice = energy.Write("_textEnergyPrice", Look.Left, new(46, 0), new(62, 52), 40, Colour.White).Outlined(3, Colour.Of(Look.Buy.Edge));
        // The card needs the parameter text of the name and not its label; both sit on the same
        // object, so the first assignment fetches it from there.
        return card.Add<TCard>(item =>
        {
            (item._iconMenu, item._textMenuName, item._textCurrentPrice) = (icon, name.Object.Get<QVLocalizeWithParam>(), price);
            (item._rootEnergy, item._textEnergyPrice) = (energy, energyPrice);
            (item._textCost, item._textMarketPrice, item._textProfit, item._textMinPrice, item._textMaxPrice) =
                (cost, usual, profit, lowest, highest);
            (item._sliderPrice, item._markMarketPrice, item._tutorialDragFrom, item._tutorialDragTo) = (slider, mark, from, to);
            (item._btnMinus, item._btnPlus, item._btnConfirm, item._rootNothingNew) = (minus, plus, confirm, nothingNew);
        });
    }
}
