/*
 * Builds the display of the running game without the city around it and checks what it shows. The
 * constructor makes the screen, turns all its parts on and lets one frame pass. Each test then
 * changes the clock, the wallet, the orders or the tips and reads labels, visibility or
 * rectangles. Where something is animated or gathered over time, frames have to pass before or
 * between the checks.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class HudTests : GameTest
{
    readonly QVPfUIMenuPlaying hud;

    public HudTests()
    {
        hud = Screens.Hud(new SceneObject("screen").Screen(Look.Hud));
        hud.ShowAllUI(true);
        Frames(1);
    }

    [Theory]
    [InlineData(9 * 3600 + 5 * 60, "09:05", "AM")]
    [InlineData(11 * 3600 + 59 * 60, "11:59", "AM")]
    [InlineData(12 * 3600 + 30 * 60, "12:30", "PM")]
    [InlineData(21 * 3600, "09:00", "PM")]
    public void The_clock_has_twelve_hours(int seconds, string time, string half)
    {
        // Only the hour is turned into twelve: 21:00 becomes 09:00 PM, while 12:30 keeps its 12.
        Clock.ResetGameTimeWith(new(3, seconds));
        Frames(1);
        Assert.Equal((time, half, "DAY 03"), (hud.UIDayAndTime!._textTime!.Text, hud.UIDayAndTime._textTimeAmPm!.Text, hud.UIDayAndTime._textDay!.Object.Get<Label>()!.Text));
    }

    [Fact]
    public void Counters_follow_the_wallet()
    {
        // 500 less 120 leaves 380. No frame passes before the label is read, so the change itself
        // has to update it.
        new QVPriceCondition(priceAmount: 120).Util_Consume(default, 1);
        Assert.Equal("380", hud.UIMoney!._textMoney!.Text);
    }

    [Fact]
    public void The_next_task_counts_what_is_done()
    {
        var task = hud.UINextTask!;
        task.SetCurrentTaskIndex(0);
        Assert.Equal((true, false), (task._rootNoProgress!.IsActive, task._rootWithProgress!.IsActive));

        // Needs a goal of more than 2, or the 2 set below would complete it and show no part of
        // the way.
        int counted = Enumerable.Range(0, Design.TaskInfo.GetTotalTaskCount()).First(static index => Design.TaskInfo.TaskOf(index)!.TotalCountToComplete > 2);
        int total = Design.TaskInfo.TaskOf(counted)!.TotalCountToComplete;
        Saves.PlayerTask.SetTaskClearedCountAtLeastAsProgress(counted, 2, false);
        task.SetCurrentTaskIndex(counted);
        Assert.Equal((false, true, $"2 / {total}"), (task._rootNoProgress.IsActive, task._rootWithProgress.IsActive, task._progress!._textCustom!.Text));
    }

    [Fact]
    public void The_most_important_tip_shows()
    {
        // A hidden tip may still hold its old text, so visibility is asked first.
        string Tip() => hud._uiGameTip!._pivot!.IsActive ? hud._uiGameTip._textGameTip!.Text : "";
        Assert.Equal("", Tip());
        hud.GameTip_SetCurrentTip(QVGameTipType.QVTipType.NoStock);
        string noStock = Tip();
        hud.GameTip_SetCurrentTip(QVGameTipType.QVTipType.OpenTheStore);
        Assert.Equal("Open your store!", Tip());
        // The same kind: it takes its place.
        hud.GameTip_SetCurrentTip(QVGameTipType.QVTipType.CloseStoreAndReview);
        // Names the tip that was replaced, yet takes away the one that stands in its place, since
        // both are of one kind. The tip about the stock has waited below and shows again.
        hud.GameTip_RemoveTip(QVGameTipType.QVTipType.OpenTheStore);
        Assert.Equal(noStock, Tip());
        hud.GameTip_RemoveAllTips();
        Assert.Equal("", Tip());
    }

    [Fact]
    public void Rewards_that_come_quickly_are_added_up()
    {
        // The first 5 shows at once and the nine others are gathered meanwhile: 9 * 5 = 45. A loss
        // is not set off against them but shown by itself.
        for (int i = 0; i < 10; i++) hud.UIEnergy!.FloatEnergy(5);
        hud.UIEnergy!.FloatEnergy(-3);
        var shown = new List<string>();
        for (int frame = 0; frame < 300; frame++)
        {
            Frames(1);
            // Looks in each frame, since an amount is gone after a while. Each text is noted once,
            // in the order of its first showing.
            foreach (var canvas in Canvas.Shown)
                if (canvas.Object.Get<QVPfUIEffectMoneyEarningText>()?._text is { Object.IsActive: true } text && !shown.Contains(text.Text)) shown.Add(text.Text);
        }
        Assert.Equal(["+5", "+45", "-3"], shown);
    }

    [Theory]
    [InlineData(1280)]
    [InlineData(960)]
    public void Messages_and_amounts_cover_no_card(int width)
    {
        Script.Parse([$"0 resize {width} 720"]).Play();
        Frames(1);
        hud.GameTip_SetCurrentTip(QVGameTipType.QVTipType.CloseStoreAndReview);
        hud.UIMoney!.FloatMoney(-1234);
        hud.UIEnergy!.FloatEnergy(120);
        // Nine greetings in a row make the message long enough to come near the cards.
        Managers.Instance!.UtilShowInformMessage(string.Join(' ', Enumerable.Repeat("Good morning!", 9)));
        Frames(30);
        var message = Scenes.Find<QVPfUIEffectInformMessage>()!._imageFrame!;
        Component[] cards = [hud.UIDayAndTime!, hud.UINextTask!, hud.UIEnergy, hud._uiGameTip!];
        Assert.DoesNotContain(cards, card => Covers(message, message.Rectangle!.Size, card));
        var amounts = Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfUIEffectMoneyEarningText>()).ToList();
        // Without both amounts the next check would pass with nothing to compare.
        Assert.Equal(2, amounts.Count);
        Assert.DoesNotContain(amounts, amount => Covers(amount._text!.Object, amount._text.TextSize, hud._uiGameTip!));

        static bool Covers(SceneObject part, Vector2 size, Component card)
        {
            // Two rectangles overlap if their centres are nearer than half the sum of their sizes,
            // both across and down. With widths of 200 and 100 the reach is 150: 140 apart they
            // overlap, at 150 they only touch. The size of the part is scaled by its parent first,
            // to be measured like the card.
            var (way, reach) = (part.Rectangle!.Centre - card.Object.Rectangle!.Centre, (size * part.Parent!.LocalScale.X + card.Object.Rectangle.Size) / 2);
            return MathF.Abs(way.X) < reach.X && MathF.Abs(way.Y) < reach.Y;
        }
    }

    [Fact]
    public void The_button_that_closes_the_store_comes_beside_the_one_that_leaves_a_place()
    {
        Pool.PopupObject<QVPfUIQueryExitEntity>(QVObjectPoolItemType.QVPfUIQueryExitEntity, null)!.ShowDialogBox(QVActionMenuType.QVType.None, default, null);
        Frames(60);
        Pool.PopupObject<QVPfUIQueryCloseStore>(QVObjectPoolItemType.QVPfUIQueryCloseStore, null)!.ShowDialogBox();
        var (leave, close) = (Scenes.FindNamed("_btnExitFacility")!.Rectangle!, Scenes.FindNamed("_btnCloseStore")!.Rectangle!);
        // Checked from the first frame on, so the two may not cross while the new button is still
        // coming in either.
        for (int frame = 0; frame < 40; frame++)
        {
            Assert.True(close.Centre.X + close.Size.X / 2 < leave.Centre.X - leave.Size.X / 2);
            Frames(1);
        }
    }

    [Theory]
    [InlineData(100, true, 97, true)]
    [InlineData(100, false, 100, false)]   // no place for the box
    [InlineData(2, true, 2, false)]
    public void A_delivery_comes_at_once_for_energy(int energy, bool hasPlace, int left, bool hasCome)
    {
        var orders = QVGameManager.Instance!.Order;
        orders.OnHandleOrder = _ => hasPlace;
        orders.ResumeOrderProcessing();
        bool isGuided = false;
        hud.UICurrentOrder!.OnShowGuideForNotEnoughEnergy = _ => isGuided = true;
        Wallet.Energy = energy;
        // The delivery time is worth exactly 3 energy, which is the price that the button has to
        // show.
        orders.AddNewOrder(QVInteractableType.QVType.Cooker_Pan, 1, true, (float)Design.EnergyPriceInfo._speedUpSecondPerEnergy * 3);
        Frames(120);
        Assert.Equal(("3", Icons.Of(QVInteractableType.QVType.Cooker_Pan)), (hud.UICurrentOrder._btnSpeedUp!.MainTitle, hud.UICurrentOrder._iconBox!.Sprite));
        hud.UICurrentOrder._btnSpeedUp._btnNormal!.Click();
        // Energy is taken only if the box has come. With 2 of the 3 needed the order stays and the
        // guide opens; without a place the order stays and nothing opens.
        Assert.Equal((left, hasCome ? 0 : 1, energy < 3), (Wallet.Energy, CityRecord.Order.GetPendingOrderCount(), isGuided));
    }

    [Fact]
    public void Badges_count_what_waits()
    {
        Assert.False(hud.ButtonAchievement!._badge!._pivot!.IsActive);
        Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, QVAchievementType.QVType.ServeCustomers, true, 1000, null, true, false);
        // One achievement is ready, so the badge says 1, however many customers were counted for
        // it.
        Assert.Equal((true, "1"), (hud.ButtonAchievement._badge._pivot.IsActive, hud.ButtonAchievement._badge._textBadgeCount!.Text));
    }
}
