/*
 * Builds the shop out of objects: the page with three lists and the cart, a card of goods, a line
 * of the cart, and the filter box. Each method makes the pictures, labels and buttons first and
 * then puts them into the fields of the component that works with them. Those classes read the
 * fields without a test for null, so a part left out here fails there.
 */
using Engine;
using Page = Game.QVTabMenuItemType;

namespace Game;

static partial class Screens
{
    const float GoodsWidth = 420, CartWidth = 412, CartLineWidth = 350, FilterWidth = 380, FilterHeight = 64;

    static QVPfUIOrderAppPageStore StorePage(SceneObject parent)
    {
        var store = AppPage<QVPfUIOrderAppPageStore>(parent, Page.Play_Store);
        var pages = store.PlaceForPages();
        store.AddPages(640, Goods(Page.Play_Store_FarmSource), Goods(Page.Play_Store_Furniture), Goods(Page.Play_Store_Decorator));
        // The shop's OnCreate sets callbacks on _cart, so it must not run before this line.
        store._cart = Cart(store.Object);
        return store;

        QVPfUIOrderAppPageStoreInventoryItemBase Goods(Page type)
        {
            var page = AppPage<QVPfUIOrderAppPageStoreInventoryItemBase>(pages, type);
            // The third inset keeps the cart's side free: 412 + 24 = 436. A wider cart takes its
            // room from the list.
            page._listViewInventory = page.Object.List("_listViewInventory", 24, 8, CartWidth + 24, 8);
            // Beside the tabs.
            page._btnFilter = page.Object.Button("_btnFilter", Look.Back, Look.TopLeft, new(688, 66), new(216, 58), icon: Icons.Filter,
                fontSize: 26, hasTitle: true);
            page._btnFilter._icon!.Colour = Look.Ink;
            return page;
        }
    }

    static QVPfUIOrderAppStoreInventoryItem GoodsCard(SceneObject card)
    {
        // The icon ends at 4 + 124 = 128, and the texts beside it start at 134 or beyond. What
        // hangs on the card itself shows for every offer.
        var icon = card.Icon("_iconItem", Look.TopLeft, new(4, -10), 124);
        var count = card.Write("_textTotalCount", Look.BottomLeft, new(4, 10), new(124, 32), 26, Look.SoftInk);
        count.Side = Look.Middle;
        var name = card.Write("_textItemNameParam", Look.TopLeft, new(134, -6), new(274, 40), 30, Look.Ink).Key(QVLocaleHandler.Param_1);
        // One object is both the label and the root that the card switches on and off. Its two
        // parameters are the caption and the name of the place, in the order in which _UpdateUI
        // passes them.
        var place = card.Write("_rootTextStorage", Look.TopLeft, new(134, -40), new(274, 48), 23, Look.SoftInk).Wrapped(0.8f).Key("{P_1} {P_2}");

        // The first of three layers, one for each offer. They share the lower part of the card,
        // which works because _UpdateUI switches on just one of them.
        var sale = card.Over("_rootRecipeUnlocked");
        var units = sale.Write("_textUnitCount", Look.TopLeft, new(134, -89), new(66, 30), 26, Look.Ink);
        var each = sale.Write("_textUnitPrice", Look.TopLeft, new(202, -89), new(206, 30), 24, Look.SoftInk);
        var price = sale.Write("_textTotalPrice", Look.BottomLeft, new(134, 8), new(120, 62), 46, Look.Ink);
        var add = sale.Button("_btnAddToCart", Look.Buy, Look.BottomRight, new(-12, 8), new(138, 64), "App_AddToCart", fontSize: 32);

        var needs = card.Over("_rootNoRecipeUnlocked");
        var first = needs.Write("_textNoRecipeParam", Look.BottomLeft, new(152, 12), new(256, 84), 24, Look.SoftInk).Wrapped()
            .Key("App_NeedsFirst");
        var locked = card.Over("_rootRecipeLocked");
        // Locked already returns the component that takes the level, so it goes into its field
        // without Param.
        var level = locked.Locked("Lock", Look.BottomLeft, new(150, 14), new(258, 72));
        level.Object.Get<Label>()!.Wrapped(0.9f);
        // Both sides of each assignment must keep the same order. The four counts and prices are
        // all labels, so a swap would compile and show a number in the wrong place.
        return card.Add<QVPfUIOrderAppStoreInventoryItem>(item =>
        {
            (item._rootRecipeUnlocked, item._rootNoRecipeUnlocked, item._rootRecipeLocked, item._rootTextStorage) =
                (sale, needs, locked, place.Object);
            (item._textNoRecipeParam, item._textUnlockedParam, item._textStorageParam, item._textItemNameParam) =
                (Param(first), level, Param(place), Param(name));
            (item._iconItem, item._textTotalCount, item._textUnitCount, item._textUnitPrice, item._textTotalPrice) =
                (icon, count, units, each, price);
            item._btnAddToCart = add;
        });
    }

    /// <summary>
    /// Finds the component that fills in parameters. Each label passed to it has had Key called on
    /// it before; without that component the ! would only hide a null.
    /// </summary>
    static QVLocalizeWithParam Param(Label label) => label.Object.Get<QVLocalizeWithParam>()!;

    static QVPfUIOrderAppCart Cart(SceneObject parent)
    {
        // Insets shared by the list and the note for an empty cart, so that one takes the place of
        // the other. Below, the button ends at 16 + 78 = 94 and the sum at 100 + 58 = 158, under
        // 166. Above, the bin ends at 10 + 62 = 72, short of 84.
        const float ListLow = 166, ListHigh = 84;
        // The anchors then span the right edge from bottom to top, so the height of -30 means 30
        // less than the parent, while the width stays 412.
        var cart = parent.Area("_cart", Look.Right, new(-18, -8), new(CartWidth, 0));
        (cart.Rectangle!.AnchorLow, cart.Rectangle.AnchorHigh, cart.Rectangle.SizeDelta) =
            (Look.BottomRight, Look.TopRight, new(CartWidth, -30));
        cart.Over("Plate").Plate(Look.Paper, 26, 4);
        cart.Icon("Cart", Look.TopLeft, new(14, -8), 64, Icons.Of(Icons.Sign.Cart));
        // Across the 412 of the cart, the title runs from 84 to 236, the count from 246 to 324 and
        // the bin from 336 to 398. A wider title runs into the count.
        cart.Write("Title", Look.TopLeft, new(84, -14), new(152, 50), 30, Look.Ink).Key("App_CartTitle");
        var count = cart.Write("_textTotalUnitCount", Look.TopLeft, new(246, -14), new(78, 50), 30, Look.Gold);
        var clear = cart.Button("_btnRemoveAll", Look.Back, Look.TopRight, new(-14, -10), new(62), icon: Icons.Bin);
        clear._icon!.Colour = Look.Ink;
        var list = cart.List("_listCart", 12, ListLow, 12, ListHigh);
        var empty = cart.Over("_rootEmpty", 30, ListLow, 30, ListHigh);
        empty.Icon("Cart", Look.Middle, new(0, 50), 150, Icons.Of(Icons.Sign.Cart)).Colour = Colour.Black.WithCover(0.08f);
        empty.Write("Text", Look.Middle, new(0, -60), new(340, 80), 28, Look.PaleInk).Wrapped().Key("App_CartEmpty");
        cart.Write("Caption", Look.BottomLeft, new(24, 104), new(150, 50), 28, Look.SoftInk).Key("TextTotalSum");
        var price = cart.Write("_textTotalPrice", Look.BottomRight, new(-24, 100), new(200, 58), 48, Look.Ink);
        var buy = cart.Button("_btnBuy", Look.Go, Look.Bottom, new(0, 16), new(CartWidth - 36, 78), "Common_Buy", fontSize: 42);
        // The shop reads _btnBuy as well, to point its hand there.
        return cart.Add<QVPfUIOrderAppCart>(it =>
        {
            (it._listCart, it._textTotalUnitCount, it._textTotalPrice, it._rootEmpty) = (list, count, price, empty);
            (it._btnBuy, it._btnRemoveAll) = (buy, clear);
        });
    }

    static QVPfUIOrderAppInventoryCartItem CartLine(SceneObject card)
    {
        // Measured on a width of 350, the icon ends at 90, the name runs from 94 to 298 and the
        // cross starts at 300. In the lower row minus, count and plus fill 92 to 246, and the
        // price starts at 250.
        var icon = card.Icon("_iconItem", Look.Left, new(6, 0), 84);
        var name = card.Write("_textParamInventoryItemName", Look.TopLeft, new(94, -6), new(204, 34), 24, Look.Ink)
            .Key(QVLocaleHandler.Param_1);
        var remove = card.Button("_btnDelete", Look.Back, Look.TopRight, new(-6, -6), new(44), icon: Icons.Cross);
        remove._icon!.Colour = Look.SoftInk;
        var minus = card.Button("_btnMinus", Look.Tell, Look.BottomLeft, new(92, 6), new(52), icon: Icons.Minus);
        var count = card.Write("_textUnitCount", Look.BottomLeft, new(146, 10), new(46, 44), 32, Look.Ink);
        count.Side = Look.Middle;
        var plus = card.Button("_btnPlus", Look.Tell, Look.BottomLeft, new(194, 6), new(52), icon: Icons.Plus);
        var price = card.Write("_textTotalPrice", Look.BottomRight, new(-10, 10), new(90, 40), 28, Look.Ink);
        return card.Add<QVPfUIOrderAppInventoryCartItem>(line =>
        {
            (line._iconItem, line._textParamInventoryItemName, line._textUnitCount, line._textTotalPrice) =
                (icon, Param(name), count, price);
            (line._btnMinus, line._btnPlus, line._btnDelete) = (minus, plus, remove);
        });
    }

    /// <summary>Unfolds below its button.</summary>
    static void OrderAppFilter(SceneObject root)
    {
        root.Screen(Look.Phone + 1);
        var exit = root.TouchArea("_btnEmptyExit");
        // A point without size. The panel hangs 36 below it, which clears the lower half, 29, of
        // the filter button whose centre the list passes to ShowDialogBox.
        var pivot = root.Area("_pivot", Look.Middle, default, default);
        var panel = pivot.Panel("_rootScale", Look.Top, new(0, -36), new(FilterWidth, 100), 26);
        QVPfUIOrderAppFilterItem Item(int number)
        {
            // Rows count from 0: the first starts 12 below the top of the panel, the second 76,
            // the fifth 268. Each is 58 high in a step of 64, which leaves a gap of 6.
            var row = panel.Button($"Filter {number}", Look.Back, Look.Top, new(0, -12 - number * FilterHeight),
                new(FilterWidth - 28, FilterHeight - 6), fontSize: 28, hasTitle: true);
            // The title gets a key with one parameter, so that Param below finds a component
            // through which the row can be named.
            var text = row._textMainTitle!.Key(QVLocaleHandler.Param_1);
            var check = row._pivot!.Icon("_imageCheck", Look.Left, new(10, 2), 44, Icons.Tick);
            check.Colour = Look.Good;
            return row.Object.Add<QVPfUIOrderAppFilterItem>(item =>
                (item._button, item._imageCheck, item._textFilterName) = (row, check, Param(text)));
        }
        // Five rows serve the longest list of filters, that of the furniture. The padding of 24 is
        // the 12 above the first row and as much below: 5 * 64 + 24 = 344 for a full box.
        root.Add<QVPfUIOrderAppFilter>(filter =>
        {
            (filter._pivot, filter._rootScale, filter._btnEmptyExit) = (pivot, panel, exit);
            (filter._items, filter._itemHeight, filter._framePadding) = ([.. Enumerable.Range(0, 5).Select(Item)], FilterHeight, 24);
        });
    }
}
