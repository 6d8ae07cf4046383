/*
 * Moves the phone between tabs and teaches the way out of it.
 */
namespace Game;

public sealed partial class QVPfUIOrderApp
{
    public void OnApp_MoveToMainTab(QVTabMenuItemType mainTabType, QVTabMenuItemType subTabType)
    {
        // The tab is switched before the listener hears of it, so the listener finds the new one
        // active.
        SetActiveTabMenu(mainTabType, subTabType);
        _external_AppEvents?.OnApp_MoveToMainTab(mainTabType, subTabType);
    }

    /// <summary>Once, for who has learnt to set a price.</summary>
    public void _TryToShowTutorialForExit()
    {
        // A count of zero means the price lesson has not been shown.
        if (Saves.Tutorial.GetTutorialShowCountForTutorialID(QVTutorialID.TutorialID.SetPriceConfirmButton) == 0) return;
        QVPfUITutorialTap.TryToShowOnce(QVTutorialID.TutorialID.OrderApp_Exit, 1, _btnExit!.GetCenterPoint(), isInWorld: false, endsByTouch: true);
    }
}
