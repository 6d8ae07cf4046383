/*
 * Ties the buttons of the day's screen to the windows they open, and passes wishes from elsewhere
 * on to _Hud. While there is no _Hud those calls do nothing, and _RegisterUIMenuButtonHandler ties
 * nothing, so it has to run after _Hud is set. Two routines work over time: one watches for goods
 * that orders lack, the other waits for a quiet moment to ask for a rating.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>What the player and the staff want to see on the screen of the day.</summary>
public sealed partial class QVTaskMyGameMain
{
    void _RegisterUIMenuButtonHandler()
    {
        if (_Hud is not { } hud) return;
        hud.OnButtonLaunchOrderApp = () => LaunchOrderApp(QVTabMenuItemType.Play_Store, QVTabMenuItemType.None);
        // Both buttons and the guide for missing energy lead to the same bank page. The handlers
        // are assigned and not added, so a second call replaces them.
        hud.OnButtonAddMoney = hud.OnButtonAddEnergy = ToBank;
        hud.UICurrentOrder?.OnShowGuideForNotEnoughEnergy = _ => QVPfUIGuideNotEnoughEnergy.ShowWayToBank(isEnergy: true, ToBank);
        hud.OnButtonAchievemenet = () =>
            Pool.PopupObject<QVPfUIAchievements>(Key.QVPfUIAchievements, null)?.ShowDialogBox(true, hud.UIEnergy, null);
        hud.OnButtonCustomerOrder = () =>
            Pool.PopupObject<QVPfUIDialogCustomerOrder>(Key.QVPfUIDialogCustomerOrder, null)?.ShowDialogBox(true, null);
        hud.OnButtonHireStaffByAD = _OnClickedHireStaffByAD;
        hud.UINextTask?.OnButtonTaskClicked = _ => _ShowWayAgain();

        void ToBank() => LaunchOrderApp(QVTabMenuItemType.Play_Bank, QVTabMenuItemType.None);
    }

    /// <summary>A coin flies from there to the money.</summary>
    public void ShowMoneyCollectedEffectAt(Vector3 posInWorld, float money)
    {
        // Without an effect object from the pool only the flying coin is missing; no money is
        // booked here.
        if (Pool.PopupObject<QVPfUIEffectCoinCollectedCircle>(Key.QVPfUIEffectCoinCollectedCircle, null) is not { } coins) return;
        coins.SetPositionInWorld(posInWorld);
        coins.ShowEffect(true, _Hud?.UIMoney?.GetMoneyIconPosition() ?? default, true, 1, money, null);
    }

    public void GameTip_SetCurrentTip(QVGameTipType.QVTipType type) => _Hud?.GameTip_SetCurrentTip(type);
    public void GameTip_RemoveTip(QVGameTipType.QVTipType type) => _Hud?.GameTip_RemoveTip(type);

    /// <summary>What most of the waiting dishes lack. Not at once: often somebody is just bringing it.</summary>
    IEnumerator<Wait> _TellWhatOrdersLack()
    {
        const int Patience = 5;
        // Counts the seconds in a row in which anything is lacking, even if the goods change
        // meanwhile; one look with nothing lacking sets it back to 0. The loop has no end of its
        // own and runs until the routine is stopped.
        for (int seconds = 0; ;)
        {
            yield return Wait.Seconds(1);
            var lacking = CityRecord.Needs_ListLacking();
            seconds = lacking.Count == 0 ? 0 : seconds + 1;
            // With a patience of 5 the tip comes at the sixth look in a row. The list can't be
            // empty here, since an empty one has just set seconds to 0. The goods named most often
            // win: of bread, bread and milk it is bread. Until then the tip is taken away at each
            // look.
            if (seconds > Patience) _Hud?.GameTip_SetCurrentTip(QVGameTipType.QVTipType.NoStock, lacking.CountBy(static one => one.Goods).MaxBy(static goods => goods.Value).Key);
            else GameTip_RemoveTip(QVGameTipType.QVTipType.NoStock);
        }
    }

    public void UI_NextTask_Refresh() => _Hud?.UINextTask?.RefreshUI();
    /// <summary>
    /// Without the display this is the zero vector, not a place on the screen.
    /// </summary>
    public Vector3 UI_DayAndTime_GetCenterPosition() => _Hud?.UIDayAndTime?.GetCenterPosition() ?? default;
    public void UI_DayAndTime_StoreLevel_RefreshXPBoostStatus() => _Hud?.UIDayAndTime?.StoreLevel_RefreshXPBoostStatus();

    // Staff for a postcard.
    public void HireStaffByRV_SetStaffRole(QVStaffType.QVKind kind) => _Hud?.UIHireStaffByRV?.SetStaffRole(kind);
    public void HireStaffByRV_TryToEnable(float duration) => _Hud?.UIHireStaffByRV?.EnableRV(duration);
    public void HireStaffByRV_TryToDisable() => _Hud?.UIHireStaffByRV?.DisableRV();
    public void HireStaffByRV_TryToShow(bool withEffect) => _Hud?.UIHireStaffByRV?.TryToShow(withEffect);
    public void HireStaffByRV_TryToHide(bool withEffect) => _Hud?.UIHireStaffByRV?.TryToHide(withEffect);

    /// <summary>Asks once ever, when the player has seen enough to say something. What he has open comes first.</summary>
    IEnumerator<Wait> _RoutineTryToShowRateMyAppIfNeeded()
    {
        // Four stars or more lead on to the platform's own review question; with fewer, or without
        // a rating, nothing follows.
        const int GoodStars = 4;
        yield return Wait.Seconds(0.5f);
        while (_mainCharacter is { IsAtLeisure: false }) yield return Wait.Frame;
        // Looked up after the wait, which may have been long. The window is created only if the
        // count is still 0; if that fails, the count stays and the question can come another time.
        if (Saves.AppInfo.RateMyApp_GetShownCount() > 0
            || Pool.CreateObject<QVPfUIRateMyApp>(Key.QVPfUIRateMyApp, null) is not { } question)
            yield break;
        // Counted before the answer, so closing the window without rating uses up the one question
        // too.
        Saves.AppInfo.RateMyApp_IncreaseShownCount(true);
        question.ShowDialogBox(true, static (isRated, stars) =>
        {
            if (isRated && stars >= GoodStars) QVRateMyApp.AskForNativeReviewNow();
        });
    }
}
