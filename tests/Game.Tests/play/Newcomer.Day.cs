using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>What comes up by itself, and the end of a day.</summary>
sealed partial class Newcomer
{
    const float LongestOvertime = 240;

    (int Day, double Since) evening;

    /// <summary>What the last closed day brought.</summary>
    (float Stars, float Sales, float Spent) Today { get; set; }

    /// <summary>Answers what covers the view; false when nothing does.</summary>
    bool LookUp()
    {
        if (Scenes.Find<QVPfUIDailyReport>() is { } report) Today = Read(report);
        CloseSettings();
        if (!GameState.IsGamePlaying) Wait(1);
        else if (Scenes.Find<QVPfUITutorialMenuButton>() is not null) Click(new Vector2(960, 540));
        else if (Scenes.Find<QVPfUIRateMyApp>() is not null || Scenes.Find<QVPfUIStoreLevelUpgraded>() is not null || Scenes.Find<QVPfUIDailyReport>() is not null || Scenes.Find<QVPfUIQueryCloseStoreWithRefund>() is not null || Scenes.Find<QVPfUIAskYesNo>() is not null)
            Key("Return");
        else return false;
        Wait(1);
        return true;
    }

    static (float, float, float) Read(QVPfUIDailyReport report)
    {
        var (day, city) = (Saves.DailyReport, Saves.GlobalItems.CurrentCity);
        return (report._progressFinalRating!._images.Sum(static star => star.Fill), day.GetTotalIncome(city), day.GetTotalExpense(city));
    }

    /// <summary>After hours he closes when everybody has his food, or when the rest would take half the night.</summary>
    bool CloseDay()
    {
        if (!Clock.IsTimeStoreClosed()) return false;
        if (evening.Day != Day) evening = (Day, Seconds);
        if (Orders.Count > 0 && Seconds - evening.Since < LongestOvertime)
        {
            if (Rests || !FeedGuests()) Wait(1);
            return true;
        }
        LeaveUnanswered();
        PutPhoneAway();
        Leave();
        int day = Saves.DayAndNight.GetCurrentGameTime().Day;
        Key("Return");
        Wait(2);
        if (Scenes.Find<QVPfUIDailyReport>() is not null) Note($"{Seconds,6:0.0} s  day {day} ends with ${Wallet.Money:0.00}");
        return true;
    }

    /// <summary>They come up when he presses Escape once too often.</summary>
    void CloseSettings()
    {
        if (Scenes.Find<QVPfUISetting>() is null) return;
        Key("Escape");
        Wait(0.5f);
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
