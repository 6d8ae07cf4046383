/*
 * Chooses the tab that the tutorial arrow points to from the type of the current goal; without a
 * goal, or with one of another type, the answer is None.
 */
namespace Game;

/// <summary>Recipes, prices and the size of the store.</summary>
public sealed class QVPfUIOrderAppPageManage : QVPfUIOrderAppPageBase
{
    protected override QVTabMenuItemType _TutorialArrow_GetTabToShow() => AppGoal.Current?.TaskType switch
    {
        QVTaskType.QVType.Task_SetPriceOfMenuInApp => QVTabMenuItemType.Play_Manage_MenuPrice,
        QVTaskType.QVType.Task_AcquireLicence => QVTabMenuItemType.Play_Manage_License,
        QVTaskType.QVType.Task_ExpandStore => QVTabMenuItemType.Play_Manage_StoreExpansion,
        _ => QVTabMenuItemType.None,
    };
}
