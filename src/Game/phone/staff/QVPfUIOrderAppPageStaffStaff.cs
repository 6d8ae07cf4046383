/*
 * Lists the trades as cards and opens the hiring dialog for the one that is pressed. The card list
 * fills each card through the function given in OnCreate, and asks IsGoal which trade the current
 * goal wants. What the dialog reports goes out as an app event, and after a hiring or a training
 * the cards are drawn again.
 */
using Engine;

namespace Game;

/// <summary>The trades, to hire and to train.</summary>
public sealed class QVPfUIOrderAppPageStaffStaff : QVPfUIOrderAppPageBase
{
    public RecyclingList? _listView;

    AppCardList<QVPfUIOrderAppPageStaffStaffItem, QVStaffType.QVKind>? _cards;

    protected override void OnCreate()
    {
        base.OnCreate();
        _cards = new(_listView!, AppCardRows.Trades, (card, kind) =>
        {
            // Assigned, not added, so a card that is filled again still answers a press once.
            card.OnButtonStaffRole = _OnButtonStaffRole;
            card.SetItemType(kind);
        }, QVPfUIOrderAppPageStaffStaffItem.IsGoal);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Runs at each opening and leaves the list where the player had scrolled it.
        _cards!.Show(QVStaffType.GetAllStaffKinds(), resetsPosition: false);
    }

    protected override void _Redraw() => _cards!.Redraw();
    protected override void _OnHintsChanged() => _cards!.RefreshHints();

    /// <summary>The dialog pays and saves; the page passes on what has happened.</summary>
    void _OnButtonStaffRole(QVPfUIOrderAppPageStaffStaffItem card) =>
        Pool.PopupObject<QVPfUIQueryHireStaff>(QVObjectPoolItemType.QVPfUIQueryHireStaff, null)?.ShowDialogBox(card.StaffRole, true,
            (kind, id, status, method) =>
            {
                // Goes out before the redraw, so what a listener changes at once is on the cards
                // too.
                _evt_AppEvents?.OnApp_Staff_StaffHired(kind, id, status, method);
                _cards!.Redraw();
            },
            (kind, level) =>
            {
                _evt_AppEvents?.OnApp_Staff_StaffUpgradeCompleted(kind, level);
                _cards!.Redraw();
            },
            static _ => { },
            missing =>
            {
                // A lack of anything but money or energy passes without an event.
                if (missing == QVPurchaseMethodType.QVType.ByMoney) _evt_AppEffect?.OnEvent_NotEnoughMoney();
                else if (missing == QVPurchaseMethodType.QVType.ByEnergy) _evt_AppEffect?.OnEvent_NotEnoughEnergy();
            });
}
