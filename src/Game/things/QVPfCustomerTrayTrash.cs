namespace Game;

/// <summary>What a guest has left on the table. The cash shows while there is a tip; what is paid stands in the saves.</summary>
public sealed class QVPfCustomerTrayTrash : QVPfInteractableObjectBase
{
    public QVPfTableBase? ParentTable;
    public int ParentChairIndex = -1;

    public void SetCashTip(float tip) { }
    public void ShowTrashFood(bool show) { }
    public void TryToClearTutorialHandForClick() { }
}
