using System.Numerics;
using Engine;

namespace Game;

/// <summary>What lies on the table: a tray while somebody eats, his leftovers when he has gone.</summary>
public partial class QVPfTableBase
{
    const float _trayGlide = 0.5f;

    /// <summary>Whatever lay there goes.</summary>
    public bool PushTrayOn(QVPfMenuServeTableTray? tray, int chairIndex)
    {
        if (tray is null || _SeatAt(chairIndex) is not { } seat) return false;
        seat.Clear();
        seat.Tray = tray;
        tray.SetObjectParent(seat.FoodPoint);
        tray.DO_LocalReset(null, 0, _trayGlide, move: true, rotate: true, scale: false);
        return true;
    }

    /// <summary>The money on the table and that in the saves are one: who cleans up is paid from the saves.</summary>
    public bool ChangeTrayToTrash(int chairIndex, float cashTip, bool updateArchive)
    {
        if (_SeatAt(chairIndex) is not { Trash: null, Tray: { } tray } seat || !tray.IsAlive() || !_TryToPutTrash(seat, chairIndex, cashTip)) return false;
        if (updateArchive) SaveTrashOf(tray, chairIndex, cashTip);
        seat.Tray = null;
        tray.DestroySelf();
        return true;
    }

    /// <summary>What will lie there. Who still eats when the game ends does not come back, but his tip does.</summary>
    public void SaveTrashOf(QVPfMenuServeTableTray tray, int chairIndex, float cashTip)
    {
        var data = new ArchiveCityTrashInTable.ArchiveCityDataTrashData { TableID = EntityID, ChairIndex = chairIndex, CashTip = cashTip };
        foreach (var menu in tray.GetAllMenusOnTray().Keys)
            if (menu != 0) data.Trashes.Add(menu);
        CityRecord.TrashInTable.SetTrashInfo(EntityID, chairIndex, data, true);
    }

    /// <summary>Puts saved leftovers back.</summary>
    public bool CreateTrashTrayAt(int chairIndex, ArchiveCityTrashInTable.ArchiveCityDataTrashData? data) =>
        data is not null && _SeatAt(chairIndex) is { IsCovered: false } seat && _TryToPutTrash(seat, chairIndex, data.CashTip);

    bool _TryToPutTrash(Seat seat, int chairIndex, float cashTip)
    {
        if (Pool.PopupObject<QVPfCustomerTrayTrash>(QVObjectPoolItemType.QVPfCustomerTrayTrash, seat.FoodPoint) is not { } trash) return false;
        (trash.LocalPosition, trash.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        (trash.ParentTable, trash.ParentChairIndex) = (this, chairIndex);
        trash.ShowTrashFood(true);
        trash.SetCashTip(cashTip);
        trash.TryToSetInteractable(true);
        (seat.Trash, seat.ReservedBy) = (trash, null);
        return true;
    }

    public bool HasTrayTrash(int chairIndex) => PeekTrayTrash(chairIndex) is not null;
    public QVPfCustomerTrayTrash? PeekTrayTrash(int chairIndex) => _SeatAt(chairIndex)?.Trash is { } trash && trash.IsAlive() ? trash : null;

    /// <summary>Hands the leftovers over to who carries them away.</summary>
    public QVPfCustomerTrayTrash? PopupTrayTrash(int chairIndex)
    {
        if (PeekTrayTrash(chairIndex) is not { } trash) return null;
        var seat = _seats[chairIndex];
        seat.Trash = null;
        seat.Clear();
        trash.TryToSetInteractable(false);
        trash.ShowOutline(false, true);
        return trash;
    }
}
