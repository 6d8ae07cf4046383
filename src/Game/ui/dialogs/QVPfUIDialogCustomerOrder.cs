/*
 * Lists the waiting orders in rows of three cards, or shows a notice when there are none. Opening
 * it and each later second run _List, which fetches the orders anew and sets the number of rows;
 * the row callback then deals the orders out to the cards. Only opening returns the list to its
 * top, so a refresh doesn't move it under the player.
 */
using Engine;

namespace Game;

/// <summary>All orders that wait to be served.</summary>
public sealed class QVPfUIDialogCustomerOrder : Dialog
{
    public const int _ItemCountInAList = 3;
    public const float RowHeight = 350;

    public SceneObject? _rootNoCustomerOrder, _rootHasCustomerOrder;
    public RecyclingList? _listScrollView;

    List<ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData> _allCustomerOrders = [];
    Action<QVPfUIDialogCustomerOrder>? _onExit;

    protected override void OnCreate()
    {
        base.OnCreate();
        _listScrollView?.SetUp(0, static _ => (nameof(QVPfUIDialogCustomerOrderItemList), RowHeight), (row, list) =>
        {
            var cards = list.Get<QVPfUIDialogCustomerOrderItemList>()!;
            // Row 1, card 2 shows order 1 * 3 + 2 = 5. Past the last order the card gets null and
            // stays empty. The field is read at each call, so the callback sees the list that
            // _List put there last.
            for (int i = 0; i < _ItemCountInAList; i++) cards.SetCustomerOrderAt(i, _allCustomerOrders.ElementAtOrDefault(row * _ItemCountInAList + i));
        });
    }

    /// <summary>The key that opens it closes it, too.</summary>
    protected override void OnFrame()
    {
        if (Input.Take("Orders")) _OnButtonExit();
    }

    public void ShowDialogBox(bool withEffect, Action<QVPfUIDialogCustomerOrder>? onExit)
    {
        _onExit = onExit;
        _ShowUI(true, withEffect);
        _List(resetsPosition: true);
    }

    protected override void _KeepUpToDate() => _List(resetsPosition: false);

    void _List(bool resetsPosition)
    {
        _allCustomerOrders = CityRecord.CustomerWaitingMenu.GetAllCustomerWaitingMenuForAll(excludeServedInMenuServeTable: true) ?? [];
        _rootNoCustomerOrder?.SetActive(_allCustomerOrders.Count == 0);
        _rootHasCustomerOrder?.SetActive(_allCustomerOrders.Count > 0);
        // Rounds up, so a part-filled row counts: 7 orders give 9 / 3 = 3 rows, and none give 2 /
        // 3 = 0.
        _listScrollView?.SetCount((_allCustomerOrders.Count + _ItemCountInAList - 1) / _ItemCountInAList, resetsPosition);
    }

    protected override void _OnButtonExit()
    {
        _onExit?.Invoke(this);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        _onExit = null;
        _listScrollView?.SetCount(0);
    }
}
