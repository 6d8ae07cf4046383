/*
 * Builds the screens for what the player has earned: the new store level, the achievements and the
 * offer of an experience boost, with the rows for the first two. LevelUp sets up its own screen,
 * while Goals and BoostExperience start from Frame. LevelUpRow and Goal are templates which the
 * lists use for their rows. Widgets are made first and handed to the component, and each screen
 * adds its dialog last.
 */
using Engine;

namespace Game;

/// <summary>What the player gets for what he did.</summary>
static partial class Screens
{
    const float GoalWidth = 1240;

    static void LevelUp(SceneObject root)
    {
        const float Width = 860;
        var dialog = new QVPfUIStoreLevelUpgraded();
        root.Screen(Look.LevelUp, needsPointer: true);
        dialog._pivot = root.Over("_pivot");
        dialog._pivot.Over("Dim").Veil();
        // Created before the panel, so that the panel is drawn over it.
        dialog._rootConfetti = dialog._pivot.Over("_rootConfetti");
        // Starts at the greatest height; ShowDialogBox sets the real one. What sits in it is
        // placed from the top, the bottom or the middle, so it follows.
        var panel = dialog._rootScale = dialog._pivot.Panel("_rootScale", Look.Middle, new(0, -40), new(Width, QVPfUIStoreLevelUpgraded.Highest), 44);
        panel.Header(Look.Royal, "LevelUp_Title", 100);
        var star = panel.Icon("Star", Look.TopLeft, new(-70, 80), 240, Icons.Of(Icons.Sign.Star)).Object;
        dialog._textCafeLevel = star.Write("_textCafeLevel", Look.Middle, new(0, -6), new(130, 90), 76, Look.White).Outlined(5, Look.Gold);
        dialog._rootUnlockService = panel.Over("_rootUnlockService");
        dialog._rootUnlockService.Write("New", Look.Top, new(0, -124), new(600, 56), 38, Look.SoftInk).Key("LevelUp_New");
        // The same margins that ShowDialogBox adds to the height of the rows. Above, the caption
        // ends at 124 + 56 = 180 of 186; below, the button ends at 44 + 112 = 156 of 180.
        dialog._scrollView = dialog._rootUnlockService.List("_scrollView", low: QVPfUIStoreLevelUpgraded.BelowRows, high: QVPfUIStoreLevelUpgraded.AboveRows);
        // Shown in place of the list when the level brings no news at all.
        dialog._rootNoUnlockService = panel.Icon("_rootNoUnlockService", Look.Middle, default, 300, Icons.Of(Icons.Sign.Trophy)).Object;
        // Answers the back key as well; ShowDialogBox switches the button off for its first
        // second.
        dialog._btnOK = panel.Button("_btnOK", Look.Go, Look.Bottom, new(0, 44), new(360, 112), "TextOK", fontSize: 46).ForBackKey().ForAnyHand();
        root.Add(dialog, null);
    }

    static void LevelUpRow(SceneObject root)
    {
        root.Add<Rectangle>();
        var (card, picture, title, name) = root.PictureRow("Card", Look.Middle, default, new(780, QVPfUIStoreLevelUpgraded.RowHeight));
        (title.FontSize, title.Colour, title.Side, name.FontSize, name.Colour) = (28, Look.SoftInk, Look.Right, 36, Look.Ink);
        // The name of what opens takes two lines.
        title.Object.Rectangle!.At(Look.Right, new(-28, 0), new(210, 80));
        // The picture takes a square as wide as the row is high. The name then runs from 110 to
        // 530 and the title from 542 to 752 of 780, so neither can grow much.
        name.Object.Rectangle!.At(Look.Left, new(QVPfUIStoreLevelUpgraded.RowHeight + 6, 0), new(420, 90));
        root.Add<QVPfUILevelUpUnlockItem>(row => (row._imageIcon, row._textTitle, row._textName) = (picture, title, name));
    }

    static void Goals(SceneObject root)
    {
        var dialog = new QVPfUIAchievements();
        var (panel, _) = Frame(root, dialog, Look.Tell, "Achievements_Title", new(GoalWidth, 940));
        // The counter to which the rewards fly stays in view above it.
        panel.Rectangle!.At(Look.Bottom, new(0, 8), new(GoalWidth, 940));
        dialog._listScrollView = panel.List("_listScrollView", high: 120);
        root.Add(dialog, null);
    }

    /// <summary>
    /// Row of one achievement: text above its progress bar at the left, stars in the middle, and at
    /// the right either the reward button or the mark that all is done.
    /// </summary>
    static void Goal(SceneObject root)
    {
        const int Steps = 5;
        root.Add<Rectangle>();
        var card = root.Card("Card", Look.Middle, default, new(GoalWidth - 76, QVPfUIAchievements.RowHeight));
        var text = card.Write("_textAchievementDescription", Look.TopLeft, new(28, -14), new(596, 56), 34, Look.Ink);
        var bar = card.MaskBar("_progressBar", Look.Tell, Look.BottomLeft, new(28, 20), new(596, 44));
        bar._showCustomText1 = true;
        var stars = new QVPfUIAchievementsItemStarCount[Steps];
        for (int i = 0; i < Steps; i++)
        {
            // The stars begin 20 after the text, which ends at 624. Being 46 wide at steps of 44
            // they overlap slightly; the fifth ends at 866, just short of the right area at 888.
            var star = card.Area("Star", Look.Left, new(644 + i * 44, 0), new(46));
            // The unlit star is the same picture, grey and faint; the lit one is created after it
            // and covers it.
            var off = star.Over("_starOff").Add<Image>(image => (image.Sprite, image.IsGrey, image.Colour) = (Icons.Of(Icons.Sign.Star), true, Colour.White.WithCover(0.4f)));
            var on = star.Over("_starOn").Add<Image>(image => image.Sprite = Icons.Of(Icons.Sign.Star));
            stars[i] = star.Add<QVPfUIAchievementsItemStarCount>(it => (it._starOn, it._starOff) = (on, off));
        }
        var open = card.Area("_rootNotCompleted", Look.Right, new(-20, 0), new(256, 110));
        var claim = open.Button("_buttonCollectReward", Look.Go, Look.Middle, default, new(256, 96),
            icon: Icons.Of(QVPurchaseMethodType.QVType.ByEnergy), fontSize: 42, hasTitle: true).ForAnyHand();
        // Takes the same place as _rootNotCompleted, so one of the two has to be hidden.
        var done = card.Area("_rootAllCompleted", Look.Right, new(-20, 0), new(256, 110));
        done.Icon("Tick", Look.Left, default, 64, Icons.Tick).Colour = Look.Good;
        done.Write("Text", Look.Right, default, new(190, 80), 32, Look.Good).Key("Achievements_AllDone");
        // The button's own icon and title double as reward picture and reward count, so the row
        // needs no extra widgets for them.
        root.Add<QVPfUIAchievementsItem>(row =>
        {
            (row._textAchievementDescription, row._progressBar, row._stars, row._rootNotCompleted, row._rootAllCompleted) = (text, bar, stars, open, done);
            (row._buttonCollectReward, row._imgRewardIcon, row._textRewardCount) = (claim, claim._icon, claim._textMainTitle);
        });
    }

    static void BoostExperience(SceneObject root)
    {
        var dialog = new QVPfUIQueryXPBoost();
        var (panel, _) = Frame(root, dialog, Look.Royal, "XPBoost_Offer", new(820, 720));
        panel.Icon("Star", Look.Top, new(0, -120), 210, Icons.Of(Icons.Sign.Star));
        // The texts follow without a gap, this one from 340 to 450 and the next to 530; the button
        // starts at 560. A longer text has to fit its box.
        dialog._textMainTitle = panel.Write("_textMainTitle", Look.Top, new(0, -340), new(720, 110), 42, Look.Ink).Wrapped();
        dialog._textSimpleDesciptionRV = panel.Write("_textSimpleDesciptionRV", Look.Top, new(0, -450), new(720, 80), 32, Look.SoftInk).Wrapped();
        dialog._btnWatchAD = panel.VideoButton("_btnWatchAD", Look.Bottom, new(0, 50), new(460, 110), fontSize: 42).ForMainKey();
        root.Add(dialog, null);
    }
}
