namespace Game;

/// <summary>What can be seen in a film of the game: nothing but the city, unless it is switched on.</summary>
public sealed class QVCreativeStaticVisibleOption : QVStaticDataBase
{
    public bool MainUI_SettingButton, MainUI_AchievementButton, MainUI_CustomerOrderButton, MainUI_DayAndTime, MainUI_PendingCustomerOrder,
        MainUI_CurrentOrder, MainUI_Money, MainUI_Energy, MainUI_GameTip, MainUI_CurrentTask;
    public bool Playing_Joystick, Playing_AimCircleInCenter, Playing_ActionMenu, Playing_WhatToDo, Playing_Show_SiloInfo, Playing_Show_FarmFieldInfo,
        Playing_Show_TargetIndicatorArrow, Playing_Show_TargetIndicatorUI, Playing_Show_GuidePathToDestination, Playing_Show_HireStaffByRV;
    public bool Outline_InstallableArea, Outline_AimingTarget;
}
