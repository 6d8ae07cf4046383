using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game.Tests;

/// <summary>What he has earned already and only has to take.</summary>
sealed partial class Newcomer
{
    /// <summary>Dollars; for less he does not leave his work.</summary>
    const float WorthTheWay = 20;

    static bool IsRewardWaiting => Design.Achievements.GetAllAchievements().Keys.Any(Saves.Achievements.IsAchievementCompletedButNotRewarded);

    /// <summary>The energy for all that is done in the list of goals.</summary>
    bool TakeRewards()
    {
        if (!IsRewardWaiting) return false;
        Leave();
        Key("T");
        Wait(1);
        while (Scenes.Find<QVPfUIAchievements>() is { } list && Ready(list) is { } button)
        {
            Click(button.Object);
            Wait(0.3f);
        }
        Key("Escape");
        Wait(1);
        return true;

        static QVPfUISimpleButton? Ready(QVPfUIAchievements list) => list.Object.GetAllBelow<QVPfUIAchievementsItem>().Select(static row => row._buttonCollectReward!)
            .FirstOrDefault(static button => button.GetEnabled() && IsInReach(button.Object));
    }

    /// <summary>Empties a jar and reads the postcard that comes with it.</summary>
    bool TakeTips()
    {
        if (Stock.Counter_GetAll().Values.FirstOrDefault(static counter => CityRecord.TipBox.GetTip(counter.EntityType) >= WorthTheWay) is not { } till) return false;
        if (FreeHands()) return true;
        if (!Use(till.Object.GetBelow<QVPfTipBox>(), Act.TipBox_Collect)) return false;
        Wait(1);
        if (Scenes.Find<QVPfUIQueryCollectTipBox>() is { } jar) Click(jar._btnCollectByAD!.Object);
        Wait(1);
        if (Scenes.Find<SpotCard>() is { } card) Click(card._btnClose!.Object);
        Wait(1);
        return true;
    }
}
