/*
 * Times the pooled effects of the game, started by code in the loaded first scene. Run first takes
 * the longest frame after the first start of each kind, then the frame with thirty in flight, then
 * the bare cycle of pop, start and return. Start hides that each effect class has its own starting
 * method, and Step advances the whole game. The first starts must come first: later ones find
 * pooled objects and compiled code.
 */
using System.Numerics;
using Engine;
using Game;
using static Game.Shortcuts;
using Key = Game.QVObjectPoolItemType;

/// <summary>What the answers to the player's deeds cost in the running city, without the graphics card's part.</summary>
static class Effects
{
    const float Frame = 1 / 60f;

    /// <summary>
    /// The order decides which kind pays for code that several share, since each kind's first start
    /// is measured in turn. A new kind also needs a case in Start.
    /// </summary>
    static readonly Key[] kinds =
    [
        Key.QVPfEffectPurchaseSuccess, Key.QVPfEffectFishingWaterSplash, Key.QVPfEffectDigUpWitheredCrop, Key.QVPfVisualEffectWatering, Key.QVPfVisualEffectEntityFly,
        Key.QVPfUIEffectCoinCollectedCircle, Key.QVPfUIEffectMoneyEarningText, Key.QVPfUIEffectUpgraded, Key.QVPfUIEffectPunchOnCollectedItemArrive, Key.QVPfUIEffectConfetti2,
    ];

    public static void Run()
    {
        Console.WriteLine("Effects: in the running city");
        Engine.Run.Start(new RunOptions());
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        // 900 frames are 15 seconds of game time, which keeps the start of the scene out of the
        // numbers.
        Step(900);
        var target = new SceneObject("Target") { Position = new(0, 1, 4) };
        // The baseline: the same 120 frames with nothing started, to be set against the kinds
        // below.
        Measure.Longest("no effect", 120, static () => { }, static () => Step(1));
        foreach (var kind in kinds) Measure.Longest($"the first {kind}", 120, () => Start(kind, target), static () => Step(1));

        Measure.Median("a frame before the thirty", 900, static () => Step(1));
        int frame = 0;
        Measure.Median("the same with thirty effects in flight", 900, static () => Step(1), before: () =>
        {
            // All of them last longer than 24 frames.
            if (frame++ % 24 != 0) return;
            // This is all untimed: 240 frames let the previous thirty end, then three of each of
            // the ten kinds start, and 3 more frames take the cost of starting. The 24 timed
            // frames that follow see effects in flight only.
            Step(240);
            for (int i = 0; i < 30; i++) Start(kinds[i % kinds.Length], target);
            Step(3);
        });
        // The last thirty must end first, or they would still run in the frames between the rounds
        // below.
        Step(240);
        // Each effect goes back at once, so the next round can take it from the pool again. What
        // is timed is the cycle, not the effect's life.
        foreach (var kind in kinds)
            Measure.Median($"{kind} popped, started and returned", 900, () => Start(kind, target).DestroySelf(), before: static () => Step(1));
        Engine.Run.End();
    }

    static void Step(int frames)
    {
        for (int i = 0; i < frames; i++) Engine.Run.Step(Frame);
    }

    /// <summary>
    /// The pool hands out the common base class, so the switch finds the real class and calls its
    /// starting method. An effect that matches no case would be returned without having been
    /// started.
    /// </summary>
    static QVObjectPoolItemBase Start(Key kind, SceneObject target)
    {
        // Half of 1920 x 1080, the middle of the canvas.
        var middle = new Vector3(960, 540, 0);
        var effect = Pool.PopupObject<QVObjectPoolItemBase>(kind, null)!;
        switch (effect)
        {
            case CurrencyFlight coins:
                coins.SetPositionInCanvas(middle);
                coins.ShowEffect(true, new(1700, 1000, 0), true, 0, 12, null);
                break;
            case QVPfUIEffectMoneyEarningText text: text.StartEffect("+ 12", Look.Good, middle, false); break;
            case QVPfUIEffectUIParticleAutoDestroy sparks: sparks.StartEffect(); break;
            case QVPfEffectParticleAutoDestroy puff: puff.StartEffect(); break;
            case QVPfVisualEffectByAnimator tool: tool.StartVisualEffect(); break;
            case QVPfVisualEffectEntityFly goods: goods.StartVisualEffect(QVFarmProduceType.QVType.Crops_Wheat, target, 0.5f, null, null, null); break;
        }
        return effect;
    }
}
