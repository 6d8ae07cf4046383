using Engine;
using static Game.QVObjectPoolItemType;

namespace Game.Tests;

/// <summary>What the game brings, against what its rules ask of it.</summary>
public sealed class ContentTests : GameTest
{
    // Templates that come with the parts of the game that use them. A name goes when its template is there.
    static readonly HashSet<QVObjectPoolItemType> awaited =
    [
        // World
        QVPfVisualEffectEntityFly,
        // Interface effects
        QVPfUIEffectCoinCollected, QVPfUIEffectCoinCollectedCircle, QVPfUIEffectCoinCollectedBend, QVPfUIEffectEnergyCollectedBend,
        QVPfUIEffectGemCollected, QVPfUIEffectEnergyCollected, QVPfUIEffectEntityCollectedBend, QVPfUIConfirmCollect, QVPfUIEffectConfetti,
        QVPfUIEffectConfetti2, QVPfUIEffectTextCount, QVPfUIEffectItemRemoved, QVPfUIEffectPunchOnCollectedItemArrive, QVPfUIEffectLifeDecreased,
        QVPfUIEffectChatDialog, QVPfUIEffectMoneyEarningText, QVPfUIEffectProcessingObjectAdded,
        // Screens
        QVPfUIRateMyApp, QVPfUIGoal, QVPfUIConfirmDialogBox, QVPfUIDialogDailyQuest, QVPfUIQueryRecipePrice, QVPfUIOrderApp, QVPfUITargetIndicator,
        QVPfUIContainerBoxItemCount, QVPfUIContainerBoxContents, QVPfUITipBoxContents, QVPfUIAimUIFarmField, QVPfUIAimUISilo,
        QVPfUIStoreLevelUpgraded, QVPfUIQueryHireStaff, QVPfUIQueryCollectTipBox, QVPfUIAchievements, QVPfUIQueryXPBoost,
        QVPfUIQueryFarmFieldToInstall, QVPfUIQuerySellBack, QVPfUIQueryBuyEntity, QVPfUIQueryBuyCounter, QVPfUIQueryBuyFertilzier,
        QVPfUIQueryBuyFishingNetPass, QVPfUIQueryExitEntity, QVPfUIQueryEntityToChange, QVPfUIOrderAppFilter, QVPfUIDialogCustomerOrder,
        QVPfUICheckoutCash, QVPfUICheckoutCard, QVPfUIHandClick, QVPfUIInitialIntroductionTaskScreen, QVPfUIInitialIntroductionTapTask,
        QVPfUIMenuInMachine, QVPfUIFillTrayByRV, QVPfUIIngredientList, QVPfUIMenuServeTableApp, QVPfUIMenuServeTableAppItem,
        QVPfUIMenuServeTableAppItemOneMenu, QVPfUICaughtFishList,
        // Tutorial
        QVPfUITutorialReverseMask, QVPfUITutorialDrag, QVPfUITutorialTap, QVPfUITutorialInputControlRotate, QVPfUITutorialInputControlMove,
        QVPfUITutorialArrowIndicator, QVPfUITutorialDirectionToTarget, QVPfUITutorialCheckoutChatDialog, QVPfUITutorialMenuButton,
    ];

    public ContentTests() => GameContent.Register();

    [Fact]
    public void Every_template_that_is_due_is_there()
    {
        var missing = ContentCheck.MissingTemplates().Where(static key => !awaited.Contains(key)).ToList();
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }

    [Fact]
    public void Nothing_is_missing_from_templates_texts_icons_and_data()
    {
        var gaps = ContentCheck.All(QVStaticData.Build().Get<QVStaticData>()!);
        Assert.True(gaps.Count == 0, "\n" + string.Join('\n', gaps.Select(static gap => $"{gap.Where,-50} {gap.What}")));
    }

    [Fact]
    public void Every_scene_opens_without_a_complaint()
    {
        foreach (string scene in Scenes.Names.ToList())
        {
            Scenes.Load(scene);
            Frames(5);
            Assert.True(Log.Lines.Count == 0, $"{scene}: {string.Join('\n', Log.Lines)}");
        }
    }
}
