using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>What comes up by itself, and the end of a day.</summary>
sealed partial class Newcomer
{
    /// <summary>Answers what covers the view; false when nothing does.</summary>
    bool LookUp()
    {
        if (!GameState.IsGamePlaying) Wait(1);
        else if (Scenes.Find<QVPfUITutorialMenuButton>() is not null) Click(new Vector2(960, 540));
        else if (Scenes.Find<QVPfUIRateMyApp>() is not null || Scenes.Find<QVPfUIStoreLevelUpgraded>() is not null || Scenes.Find<QVPfUIDailyReport>() is not null || Scenes.Find<QVPfUIQueryCloseStoreWithRefund>() is not null)
            Key("Return");
        else return false;
        Wait(1);
        return true;
    }

    /// <summary>After hours he serves what he can and closes.</summary>
    bool CloseDay()
    {
        if (!Clock.IsTimeStoreClosed() || Serve()) return false;
        LeaveUnanswered();
        PutPhoneAway();
        Leave();
        int day = Saves.DayAndNight.GetCurrentGameTime().Day;
        Key("Return");
        Wait(2);
        if (Scenes.Find<QVPfUIDailyReport>() is not null) Note($"{Seconds,6:0.0} s  day {day} ends with ${Wallet.Money:0.00}");
        return true;
    }

    /// <summary>What he could not pay for, or had begun when the store closed, still asks.</summary>
    void LeaveUnanswered()
    {
        for (int tries = 0; tries < 3 && Scenes.Find<Dialog>() is not null; tries++)
        {
            Key("Escape");
            Wait(1);
        }
    }
}
