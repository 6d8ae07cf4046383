namespace Game;

public partial interface IQVUIManagingAppEvents
{
    /// <summary>
    /// Both tabs have the same type, so the compiler won't notice swapped arguments.
    /// </summary>
    void OnApp_MoveToMainTab(QVTabMenuItemType mainTabType, QVTabMenuItemType subTabType);
}
