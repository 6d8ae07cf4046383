namespace Game;

/// <summary>The store has reached a new level: what that pays and opens.</summary>
public sealed class QVPfUIStoreLevelUpgraded : Dialog
{
    public void ShowDialogBox(
        int storeLevel, int rewardEnergy, float rewardMoney, bool withEffect, Action<QVPfUIStoreLevelUpgraded>? onExit)
    {
    }

    protected override void _OnButtonExit() => DestroySelf();
}
