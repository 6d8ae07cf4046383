using Engine;

namespace Game;

/// <summary>Served orders make the store known; a new level pays, and opens new things.</summary>
public sealed partial class QVTaskMyGameMain
{
    public void AddStoreExpByServing(QVWorkedByType workedBy, int servingCount)
    {
        float experience = AfxNumberBalancing.StoreLevel_GetExpFromCheckoutCount(servingCount) * Saves.Util_GetXPBoostMultiplier();
        if (experience <= 0) return;
        if (Saves.Status.BusinessLevel_AddAndTryToUpgrade(workedBy, experience, true, out int level))
            _OnStoreLevelUpgraded(level, experience);
        else _Hud?.UIDayAndTime?.StoreLevel_Refresh(true, experience);
    }

    /// <summary>The reward is safe before anything is shown. The counters hear of it when the screen closes: then the coins fly.</summary>
    void _OnStoreLevelUpgraded(int level, float experience)
    {
        UserTask_ProcessComplete(QVTaskType.QVType.Task_UpgradeStoreLevel, param4: level);
        var (energy, money) = _CalculateRewardByStoreLevelUpgrade(level);
        Wallet.Energy += energy;
        Wallet.Money += money;
        Wallet.Save();
        RefreshTipBoxes();
        _Hud?.UIDayAndTime?.StoreLevel_SetFull(true, experience);
        StartRoutine(_ShowLevelUp(level, energy, money));
    }

    /// <summary>
    /// A server may bring a new level at any moment: the player first puts down what he carries, closes what he has open and lands his fish, unless the
    /// day ends before.
    /// </summary>
    IEnumerator<Wait> _ShowLevelUp(int level, int energy, float money)
    {
        while (!_isClosingCurrentCityInProgress && _mainCharacter is { } player
            && (player.GetHoldingContainerBox() is not null || player.Workplace is QVPfFishingPointBase
                || !player.IsAtLeisure && !player.IsOccupyingSomething())) yield return Wait.Frame;
        Pool.PopupObject<QVPfUIStoreLevelUpgraded>(QVObjectPoolItemType.QVPfUIStoreLevelUpgraded, null)
            ?.ShowDialogBox(level, energy, money, true, _ => _ShowReward(energy, money));
    }

    void _ShowReward(int energy, float money)
    {
        _Hud?.UIDayAndTime?.StoreLevel_Refresh(true, 0);
        Messages.EnergyChanged.Send(Wallet.Energy);
        Messages.MoneyChanged.Send(Wallet.Money);
        if (energy != 0) Messages.EnergyEarningEffect.Send(energy);
        if (money != 0) Messages.MoneyEarningEffect.Send(money);
    }

    internal static (int Energy, float Money) _CalculateRewardByStoreLevelUpgrade(int storeLevel)
    {
        if (storeLevel < 2) return (0, 0);
        var store = Design.StoreOption;
        int above = storeLevel - 2;
        return ((int)(store.RewardEnergyBase + store.RewardEnergyIncreaseStep * above), store.RewardMoneyBase + store.RewardMoneyIncreaseStep * above);
    }
}
