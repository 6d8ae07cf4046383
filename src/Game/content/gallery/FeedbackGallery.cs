/*
 * Lays out a wall of buttons, and pressing one plays one screen effect. Build starts the services,
 * the shape scene and an event system, then makes a screen with a money and an energy counter. It
 * then fills a table of names and actions, from which the loop at the end makes the buttons. The
 * actions run at a press, long after Build has returned, and work on the counters, screen and
 * middle point they captured. Most get their effect from the pool through Pop, and a few build a
 * screen of their own.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>A button for each effect of the screen: what flies, floats, speaks and sparkles.</summary>
static class FeedbackGallery
{
    public const string Scene = "gallery_feedback";

    public static void Build()
    {
        SceneStart.BuildServices();
        ShapeGallery.Build();
        new SceneObject("Events").Add<EventSystem>();
        var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
        var money = screen.Counter("_uiMoney", Look.TopRight, new(-28, -28), 290, QVPurchaseMethodType.QVType.ByMoney);
        var energy = screen.Counter("_uiEnergy", Look.TopRight, new(-340, -28), 250, QVPurchaseMethodType.QVType.ByEnergy);
        // Measured once, while the scene is built, and shared by the actions below; it does not
        // follow a later change of the screen's size.
        var middle = new Vector3(Screen.Width / 2, Screen.Height / 2, 0);
        // Sends an effect from the middle to one of the counters. The icon's position is asked for
        // at the press, and the counter's own earning effect goes along as the callback, so the
        // counter that is flown to is also the one that reacts.
        void Fly(Key key, QVPfUIMoney to, float amount)
        {
            var flight = Pop<CurrencyFlight>(key);
            flight.SetPositionInCanvas(middle);
            flight.ShowEffect(true, to.GetMoneyIconPosition(), true, 0, amount, to.ShowMoneyEarningEffect);
        }
        (string Name, Action Show)[] rows =
        [
            ("Gain", () => money.FloatMoney(12.5f)),
            ("Loss", () => money.FloatMoney(-40)),
            ("Tip", () => Fly(Key.QVPfUIEffectCoinCollectedCircle, money, 0.75f)),
            ("Coins", () => Fly(Key.QVPfUIEffectCoinCollectedCircle, money, 12)),
            ("Arc", () => Fly(Key.QVPfUIEffectCoinCollectedBend, money, 12)),
            ("Heap", () => Fly(Key.QVPfUIEffectCoinCollected, money, 250)),
            ("Gems", () => Fly(Key.QVPfUIEffectGemCollected, money, 5)),
            ("Energy", () => Fly(Key.QVPfUIEffectEnergyCollected, energy, 1)),
            ("Dish", () => Pop<QVPfUIEffectEntityCollectedBend>(Key.QVPfUIEffectEntityCollectedBend)
                .ShowEffect(money._imgMoneyIcon!, middle, energy.GetMoneyIconPosition(), null)),
            ("Ingredients", () =>
            {
                // Placed before it is shown, like the other effects here that take a position.
                var drop = Pop<QVPfUIEffectProcessingObjectAdded>(Key.QVPfUIEffectProcessingObjectAdded);
                drop.SetPositionInCanvas(middle);
                drop.ShowEffect([Icons.Of(QVFarmProduceType.QVType.Dairy_Egg)!, Icons.Of(QVFarmProduceType.QVType.Crops_Wheat)!], true, null);
            }),
            ("Speech", () =>
            {
                var bubble = Pop<QVPfUIEffectChatDialog>(Key.QVPfUIEffectChatDialog);
                bubble.Message = "Mmh, fresh bread!";
                bubble.SetPositionInCanvas(middle);
                bubble.StartEffect(0, null);
            }),
            ("Count", () =>
            {
                var count = Pop<QVPfUIEffectTextCount>(Key.QVPfUIEffectTextCount);
                count.SetPositionInScreen(middle);
                count.StartEffect(3, 0);
            }),
            ("Number", () => Pop<QVPfUIEffectLifeDecreased>(Key.QVPfUIEffectLifeDecreased).StartEffect(Look.Bad, 2.25f, MyHelper.GetWorldPositionFromCamera(new(middle.X, middle.Y), 3))),
            ("Rewards", () =>
            {
                // Built straight from its screen, without the pool and without a parent, unlike
                // the effects that come through Pop.
                var bubble = SceneObject.Build("Rewards", null, Screens.Rewards).Get<QVPfUIDialogRewardInfo>()!;
                bubble.SetRewardInfo([new(QVRewardType.QVReward.Money, default, 250, 250, 1), new(QVRewardType.QVReward.Energy, default, 3, 5, 1), new(QVRewardType.QVReward.Gem, default, 1, 1, 0.125f)]);
                bubble.SetPositionInScreen(middle);
                bubble.StartEffect(0, null);
            }),
            ("Face", () => SceneObject.Build("Face", screen, Screens.Emoji).Get<QVPfUIEffectEmoji>()!.StartEffect(0)),
            ("Rings", static () =>
            {
                // No effect component is started here to end the rings, so a timer tied to them
                // destroys them after 3.
                var rings = SceneObject.Build("Rings", null, Screens.Rings);
                Tweens.Later(rings, 3, rings.Destroy);
            }),
            .. ((ReadOnlySpan<Key>)[Key.QVPfUIEffectUpgraded, Key.QVPfUIEffectConfetti, Key.QVPfUIEffectConfetti2, Key.QVPfUIEffectItemRemoved, Key.QVPfUIEffectPunchOnCollectedItemArrive])
                .ToArray().Select(static key => (key.ToString()["QVPfUIEffect".Length..], (Action)(() => Pop<QVPfUIEffectUIParticleAutoDestroy>(key).StartEffect()))),
        ];
        // The last five rows take their names from the enum with the leading "QVPfUIEffect" cut
        // off, so QVPfUIEffectConfetti2 becomes "Confetti2". A key added to that list must begin
        // with those letters.
        for (int i = 0; i < rows.Length; i++)
        {
            // A fresh variable for each turn of the loop. If the handler captured i instead, every
            // button would look up rows[rows.Length] when pressed and fail.
            var row = rows[i];
            // Thirteen buttons to a column, by whole-number division: number 12 ends the first
            // column at x 28, y -964, and number 13 begins the second at x 288, y -28.
            var button = screen.Button("Show" + row.Name, Look.Buy, Look.TopLeft, new(28 + i / 13 * 260, -28 - i % 13 * 78), new(240, 66), fontSize: 28);
            (button.MainTitle, button.OnButtonClicked) = (row.Name, _ => row.Show());
        }
    }

    /// <summary>
    /// The key must belong to an object that carries T. Nothing is checked here, so a null from the
    /// pool would show at the caller's first use of it.
    /// </summary>
    static T Pop<T>(Key type) where T : QVObjectPoolItemBase => Pool.PopupObject<T>(type, null)!;
}
