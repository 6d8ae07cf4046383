/*
 * Builds the three screens around closing time from code: the button that closes the store, the
 * question with its refund and loan lines, and the daily report. Each method receives a bare root,
 * hangs panels, labels and buttons below it, and hands the pieces that change later to a component
 * on that same root. No amounts are filled in here; only layout, text keys and references are set.
 * Some pieces are found again by name, so a name in quotes may be more than a label.
 */
using Engine;
using Factor = Game.DescriptorElement.QVStoreRatingFactorType;

namespace Game;

/// <summary>The screens that end a business day.</summary>
static partial class Screens
{
    static void CloseStore(SceneObject root)
    {
        root.Screen(Look.Hud + 1);
        // The button hangs below the slide and the slide below the pivot, so whatever moves or
        // fades the slide takes the button along.
        var slide = root.Over("_pivot").Over("_slide");
        slide.Add<Fade>();
        var button = slide.Button("_btnCloseStore", Look.Warn, Look.TopRight, new(-414, -210), new(290, 100),
            "WhatToDoTapToCloseStore", Icons.Of(Icons.Sign.CloseStore), fontSize: 34).ForKey("Close store", restsWhilePointing: false);
        button._textMainTitle!.Wrapped(0.9f);
        root.Add<QVPfUIQueryCloseStore>(query => (query._pivot, query._slide, query._btnCloseStore) = (root.Find("_pivot"), slide, button));
    }

    static void CloseStoreWithRefund(SceneObject root)
    {
        // Made before the frame because Frame needs it, but added to the root only at the end,
        // when its fields are filled.
        var dialog = new QVPfUIQueryCloseStoreWithRefund();
        (var panel, _) = Frame(root, dialog, Look.Warn, "CloseStore_Title", new(860, 620));
        var lines = panel.Over("Lines", 60, 170, 60, 120);
        lines.Add<LineLayout>(it => (it.IsColumn, it.Side) = (true, Look.Middle));
        // The key serves as object name and as text key. Key comes before Get, which relies on
        // finding a QVLocalizeWithParam on the label.
        QVLocalizeWithParam Line(string key, Colour colour) =>
            lines.Write(key, Look.Top, default, new(740, 96), 38, colour).Wrapped().Key(key).Object.Get<QVLocalizeWithParam>()!;
        dialog._rootNobodyWaits = Line("CloseStore_Message", Look.Ink).Object;
        dialog._textDescriptionOrderCountParam = Line("CloseStore_Waiting", Look.Ink);
        dialog._textDescriptionRefundAmountParam = Line("CloseStore_Refund", Look.Ink);
        dialog._textDescriptionLoanAmountParam = Line("CloseStore_Loan", Look.Bad);
        // The root is the loan text's own object, so hiding it hides just that line.
        dialog._rootLoanAmount = dialog._textDescriptionLoanAmountParam.Object;
        // Centres 380 apart and 340 wide: 40 stay free between the two buttons.
        dialog._btnYes = panel.Button("_btnYes", Look.Warn, Look.Bottom, new(190, 46), new(340, 108), "TextYES").ForMainKey();
        dialog._btnNo = panel.Button("_btnNo", Look.Back, Look.Bottom, new(-190, 46), new(340, 108), "TextNO");
        root.Add(dialog, null);
    }

    static void DailyReport(SceneObject root)
    {
        root.Screen(Look.Dialogs, needsPointer: true);
        var pivot = root.Over("_pivot");
        pivot.Over("Dim").Veil();
        var panel = pivot.Panel("_rootScale", Look.Bottom, new(0, 8), new(1240, 956), 44);
        var title = panel.Header(Look.Tell, "Report_Title", 100);
        var report = new QVPfUIDailyReport { _pivot = pivot, _rootScale = panel, _textTitle = title.Object.Get<QVLocalizeWithParam>() };

        report._progressFinalRating = panel.Stars("_progressFinalRating", Look.Top, new(0, -134), 104);

        // Two cards of 560 with 44 at each side leave 32 between them in the 1240 of the panel.
        var money = panel.Card("Figures", Look.TopLeft, new(44, -262), new(560, 430), 28);
        // Offsets count downwards: row 0 lies at -18, row 1 at -98, row 4 at -338.
        static float TopOf(int row) => -18 - row * 80;
        // Caption and value share the row fully: 30 + 320 + 180 + 30 is the card's 560, so
        // widening one needs narrowing the other.
        Label Figure(string name, string key, int row)
        {
            var caption = money.Write(name + "Title", Look.TopLeft, new(30, TopOf(row)), new(320, 56), 32, Look.Ink);
            if (key != "") caption.Key(key);
            return money.Write(name, Look.TopRight, new(-30, TopOf(row)), new(180, 56), 32, Look.Ink);
        }
        report._textTotalCustomer = Figure("_textTotalCustomer", "Report_Guests", 0);
        // Squeezed in under the guests' caption: -18 - 46 = -64, and 30 high it ends at -94, just
        // before row 1.
        report._textTotalCustomerDetail = money.Write("_textTotalCustomerDetail", Look.TopLeft, new(30, TopOf(0) - 46), new(320, 30), 23, Look.SoftInk);
        report._textTotalIncome = Figure("_textTotalIncome", "Report_Income", 1);
        report._textTotalExpense = Figure("_textTotalExpense", "Report_Expense", 2);
        report._textChangeOverpaid = Figure("_textChangeOverpaid", "", 3);
        // Figure returns only the value, so the caption is fetched by the name built there, the
        // figure's name plus "Title". Renaming one side alone breaks this.
        report._textChangeOverpaidTitle = money.Find("_textChangeOverpaidTitle")!.Get<Label>();
        report._textProfit = Figure("_textProfit", "Report_Profit", 4);
        // Above the sum.
        money.Area("Line", Look.Top, new(0, TopOf(4) + 4), new(500, 3)).Add<Image>().Colour = Colour.Of(Look.Well.Edge);

        var review = panel.Card("Review", Look.TopRight, new(-44, -262), new(560, 430), 28);
        // Rows are 98 apart and 90 high; the fourth starts at -314 and ends at -404, within the
        // card's 430.
        QVPfUIDailyReportReviewItem Review(Factor factor, int row)
        {
            var item = review.Area(factor.ToString(), Look.Top, new(0, -20 - row * 98), new(500, 90));
            var name = item.Write("Name", Look.Left, default, new(250, 70), 32, Look.Ink);
            var stars = item.Stars("_progressStar", Look.Right, default, 46);
            return item.Add<QVPfUIDailyReportReviewItem>(it => (it._storeRatingFactorType, it._textRatingFactorName, it._progressStar) = (factor, name, stars));
        }
        report._reviewItems = [Review(Factor.TotalCustomer, 0), Review(Factor.TotalSales, 1), Review(Factor.MenuVariety, 2), Review(Factor.TableCountInCity, 3)];

        // Ends at 44 + 700 = 744, while the next-day button begins at 1240 - 44 - 410 = 786.
        var talk = panel.Area("_imageCharacterChatDialog", Look.BottomLeft, new(44, 46), new(700, 196));
        report._imageGuest = talk.Icon("Guest", Look.Left, default, 150);
        // Starts 170 in, which clears the guest's 150.
        var bubble = talk.Over("Bubble", 170);
        bubble.Plate(Look.Well, 34, 3);
        report._textCharacterChat = bubble.Over("Text", 28, 12, 28, 12)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (32, 20, Look.Left, Look.Ink))
            .Wrapped();
        (report._imageCharacterChatDialog, report._imageBubble) = (talk, bubble);
        report._btnStartNextDay = panel.Button("_btnStartNextDay", Look.Go, Look.BottomRight, new(-44, 80), new(410, 124),
            "Report_NextDay", fontSize: 46).ForBackKey().ForAnyHand();
        root.Add(report, null);
    }
}
