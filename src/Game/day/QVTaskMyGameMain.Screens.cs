using System.Numerics;

namespace Game;

/// <summary>What the player and the staff want to see on the screen of the day.</summary>
public sealed partial class QVTaskMyGameMain
{
    /// <summary>Opens the phone, or turns to the page when it is open.</summary>
    public void LaunchOrderApp(QVTabMenuItemType appType, QVTabMenuItemType subTab) { }
    /// <summary>It is hidden until the player has been shown what it is for.</summary>
    public bool UIOrderButton_IsVisible() => _parentLevel?.MenuPlaying?.ButtonPhoneForOrder?.IsVisible() == true;
    public void ShowMoneyCollectedEffectAt(Vector3 posInWorld, float money) { }
    public void GameTip_SetCurrentTip(QVGameTipType.QVTipType type) { }
    public void GameTip_RemoveTip(QVGameTipType.QVTipType type) { }
    public Vector3 UI_DayAndTime_GetCenterPosition() => default;
    public void UI_DayAndTime_StoreLevel_RefreshXPBoostStatus() { }

    // Staff for a video.
    public void HireStaffByRV_SetStaffRole(QVStaffType.QVKind kind) { }
    public void HireStaffByRV_TryToEnable(float duration) { }
    public void HireStaffByRV_TryToDisable() { }
    public void HireStaffByRV_TryToShow(bool withEffect) { }
    public void HireStaffByRV_TryToHide(bool withEffect) { }
}
