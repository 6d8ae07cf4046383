using Engine;

namespace Game;

/// <summary>A row of the older cards for prices.</summary>
public sealed class QVPfUIManagingAppMenuPriceItemList : AppCardRow<QVPfUIManagingAppMenuPriceItemListItem>
{
    public SceneObject GetCenterPointOfButtonAt(int index) => _itemList.ElementAtOrDefault(index)?.GetCenterPointOfButton() ?? Object;

    public void ShowTurotialGuide(int index, float invisibleTime) => StartRoutine(_ShowGuide(index, invisibleTime));

    IEnumerator<Wait> _ShowGuide(int index, float invisibleTime)
    {
        // The row is laid out first.
        yield return Wait.Frame;
        _itemList.ElementAtOrDefault(index)?.ShowTutorialGuide(invisibleTime);
    }
}
