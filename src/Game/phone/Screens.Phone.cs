/*
 * Builds the phone's objects and fills the fields by which QVPfUIOrderApp and its pages find them.
 * OrderApp makes two layers: what stays in place under _pivotShow, and the phone itself under
 * _pivotMove, which slides. AppPage makes one page, and AddPages joins a set of pages to a row of
 * tabs, first for the phone and again inside pages that have their own. AddAppCards registers the
 * templates of the card rows, each built by AddCards from the sizes in AppCardRows.
 */
using System.Numerics;
using Engine;
using Page = Game.QVTabMenuItemType;

namespace Game;

/// <summary>The phone, held sideways. The upper row of the screen stays free for money and energy.</summary>
static partial class Screens
{
    // The whole width of a narrow window, less a thumb.
    const float PhoneWidth = 1400, PhoneHeight = 940, Bezel = 24, CardGap = 16, ThirdWidth = 414;

    static readonly Shade glass = new(0x3a4152, 0x1c2029, 0x5d6780), shirt = new(Palette.Azure, Palette.Denim, Palette.White);

    static void OrderApp(SceneObject root)
    {
        root.Screen(Look.Phone);
        var pivotShow = root.Over("_pivotShow");
        var fade = pivotShow.Add<Fade>();
        // It hangs on _pivotShow and not on _pivotMove, so it keeps covering the street while the
        // phone slides. It begins with no cover, and showing the dialog brings it up to
        // Look.Dim.A.
        var dim = pivotShow.Over("Dim").Fill(Look.Dim.WithCover(0), isTouchable: true);
        // Just over those of the business day, so that what floats from them lands here too.
        var (money, energy) = MoneyAndEnergy(pivotShow, hasPlus: false);
        // A sibling of the sliding part, because _PutAside moves and scales the goal on a path of
        // its own, between its place on the street and the one above the phone.
        var goal = NextTask(pivotShow);

        // Its offset and tilt are rewritten on each step of the slide, so what has to travel with
        // the phone must be made below it.
        var pivotMove = pivotShow.Area("_pivotMove", Look.Bottom, new(0, 18), new(PhoneWidth, PhoneHeight));
        // A gloved hand holds it, for every reader from the same side.
        var behind = pivotMove.Over("Behind").KeepsSides();
        // Its sleeve comes from the corner of the screen.
        var sleeve = behind.Area("Sleeve", Look.BottomLeft, new(-138, 306), new(132, 620));
        sleeve.Rectangle!.Pivot = Look.Top;
        sleeve.LocalEuler = new(0, 0, -38);
        sleeve.Plate(shirt, 30, 6);
        behind.Icon("Palm", Look.BottomLeft, new(-227, 270), 326, Icons.HoldingPalm);
        pivotMove.Shadow(66, 14, 40, 0.5f);
        pivotMove.Over("Glass").Plate(glass, 66, 4, isTouchable: true);
        var screen = pivotMove.Over("Screen", Bezel, Bezel, Bezel, Bezel);
        screen.Plate(new(0xfff8ea, 0xf4e4c8, 0x14171e), 44, 4);

        var exit = screen.Button("_btnExit", Look.Warn, Look.TopRight, new(-26, -20), new(88), icon: Icons.Cross).ForBackKey();
        pivotMove.Over("Before").KeepsSides().Icon("Thumb", Look.BottomLeft, new(-232, 208), 305, Icons.HoldingThumb);
        // The 122 at the top makes room for the tabs: they begin 24 down and are 84 high, so they
        // end at 108 and 14 stay free.
        var pages = screen.Over("Pages", 6, 10, 6, 122);
        // A page slides in from 1920 to the side, far wider than this place. The mask cuts off
        // what is outside, or pages would be seen flying past the phone.
        pages.Add<RectangleMask>();
        // The app's OnCreate uses the exit button, the goal and the pages without a null check, so
        // they have to be filled in here. It hides downwards by 1080, more than the 940 of its
        // height plus the 18 below it.
        root.Add<QVPfUIOrderApp>(app =>
        {
            (app._tabpageType, app._hideLocalPos) = (Page.OrderAppMain, new(0, -1080, 0));
            (app._pivotShow, app._pivotMove, app._fade, app._dim) = (pivotShow, pivotMove, fade, dim);
            (app._uiMoney, app._uiEnergy, app._uiNextTask, app._btnExit) = (money, energy, goal, exit);
            // The first page listed is the one that opens when none was chosen before the first
            // frame. The tabs hang on the screen, outside the mask of the pages.
            app.AddPages(screen, new(26, -24), new(1140, 84), StorePage(pages), ManagePage(pages), StaffPage(pages), BankPage(pages));
        });
    }

    /// <summary>A page that covers its place; it shows when its tab is chosen.</summary>
    static T AppPage<T>(SceneObject parent, Page type) where T : QVPfUIOrderAppPageBase, new()
    {
        var root = parent.Over(type.ToString());
        // One object serves as both pivots: the page is switched on and off and slid as a whole.
        return root.Add<T>(page => (page._tabpageType, page._pivotShow, page._pivotMove) = (type, root, root));
    }

    /// <summary>The place for the pages of a page, below their tabs.</summary>
    static SceneObject PlaceForPages(this QVPfUIOrderAppPageBase page) => page.Object.Over("Pages", high: 82);

    /// <summary>
    /// Inner tabs begin 16 down and are 58 high, ending at 74, within the 82 that PlaceForPages
    /// keeps free.
    /// </summary>
    static void AddPages(this QVPfUIOrderAppPageBase page, float width, params QVPfUIOrderAppPageBase[] pages) =>
        page.AddPages(page.Object, new(24, -16), new(width, 58), pages);

    /// <summary>Each with its tab.</summary>
    static void AddPages(this QVPfUIOrderAppPageBase page, SceneObject parent, Vector2 place, Vector2 size, params QVPfUIOrderAppPageBase[] pages)
    {
        // Tabs take their types from the pages, in the same order, since a click finds its page by
        // that type. A page must therefore have its type before it comes here.
        var tabs = parent.Tabs("_tabMainMenu", Look.TopLeft, place, size, [.. pages.Select(static one => one._tabpageType)]);
        (page._tabPages, page._tabMainMenu) = (pages, tabs.Object.Add<QVPfUIMyGameTabMenuHandler>(handler => handler._tabMenu = tabs));
    }

    /// <summary>The template of a row of cards.</summary>
    static void AddCards<TRow, TCard>(AppCardRows rows, float width, Func<SceneObject, TCard> build)
        where TRow : AppCardRow<TCard>, new() where TCard : AppCard =>
        Templates.Register(rows.Template, root =>
        {
            root.Add<Rectangle>();
            // Cards stand side by side from the left: with a width of 414 and a gap of 16 they
            // begin at 0, 430 and 860.
            SceneObject Card(int i) => root.Card($"Card {i}", Look.TopLeft, new(i * (width + CardGap), 0), new(width, rows.Height));
            root.Add<TRow>(row => row._itemList = [.. Enumerable.Range(0, rows.Cards).Select(i => build(Card(i)))]);
        });

    static void AddAppCards()
    {
        AddCards<QVPfUIOrderAppStoreInventoryItemList, QVPfUIOrderAppStoreInventoryItem>(AppCardRows.Goods, GoodsWidth, GoodsCard);
        AddCards<AppCardRow<QVPfUIOrderAppInventoryCartItem>, QVPfUIOrderAppInventoryCartItem>(AppCardRows.Cart, CartLineWidth, CartLine);
        AddCards<QVPfUIOrderAppPageManageMenuLicenseItemList,
            QVPfUIOrderAppPageManageMenuLicenseItem>(AppCardRows.Recipes, ThirdWidth, RecipeCard<QVPfUIOrderAppPageManageMenuLicenseItem>);
        AddCards<QVPfUIOrderAppPageManageMenuPriceItemList,
            QVPfUIOrderAppPageManageMenuPriceItem>(AppCardRows.Prices, ThirdWidth, PriceCard<QVPfUIOrderAppPageManageMenuPriceItem>);
        AddCards<QVPfUIOrderAppPageManageGrowthItemList, QVPfUIOrderAppPageManageGrowthItem>(AppCardRows.Sections, ThirdWidth, SectionCard);
        AddCards<QVPfUIOrderAppPageStaffStaffItemList, QVPfUIOrderAppPageStaffStaffItem>(AppCardRows.Trades, ThirdWidth, TradeCard);
        // One card fills the row: 3 * 414 + 2 * 16 = 1274, just as wide as three cards with their
        // gaps.
        AddCards<AppCardRow<QVPfUIManagingAppWorkSpeedItem>,
            QVPfUIManagingAppWorkSpeedItem>(AppCardRows.Speeds, 3 * ThirdWidth + 2 * CardGap, SpeedCard);
    }
}
