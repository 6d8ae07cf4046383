/*
 * Shows one card for each fish caught and tells the opener when it is closed. Without fish or
 * without a receiver it closes unshown. Cards beyond the number of fish are hidden.
 */
namespace Game;

/// <summary>Shows what was caught.</summary>
public sealed class QVPfUICaughtFishList : Dialog
{
    /// <summary>One for each fish that a net holds at most.</summary>
    public QVPfUIEntityItemInList[] _items = [];
    public QVUILayoutGrid? _layoutGrid;

    Action<QVPfUICaughtFishList>? _onExit;

    public void ShowDialogBox(List<QVFarmProduceType.QVType>? fishList, bool withEffect, Action<QVPfUICaughtFishList>? onExit)
    {
        if (fishList is not { Count: > 0 } || onExit is null)
        {
            DestroySelf();
            return;
        }
        _onExit = onExit;
        for (int i = 0; i < _items.Length; i++)
        {
            _items[i].Object.SetActive(i < fishList.Count);
            if (i < fishList.Count) _items[i].SetEntityType(fishList[i]);
        }
        // Comes after the loop, which has changed how many cards are visible.
        _layoutGrid?.RefreshLayout();
        _ShowUI(true, withEffect);
    }

    protected override void _OnButtonExit()
    {
        var onExit = _onExit;
        // Forgotten before the call, so a receiver that closes the dialog itself isn't called
        // twice.
        _onExit = null;
        onExit?.Invoke(this);
        DestroySelf();
    }
}
