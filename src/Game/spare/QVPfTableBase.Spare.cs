/*
 * Puts dishes on a seat's tray and clears covered seats; a missing seat or tray is passed over.
 */
namespace Game;

public partial class QVPfTableBase
{
    public void PushMenuIntoTray(int chairIndex, QVPfMenuObjectBase? menu) => _SeatAt(chairIndex)?.Tray?.PushForHereMenu(menu, true);

    /// <summary>The saved record is the caller's to remove.</summary>
    public bool RemoveTrayTrash(int chairIndex)
    {
        // An uncovered seat also gives false and stays as it is.
        if (_SeatAt(chairIndex) is not { IsCovered: true } seat) return false;
        seat.Clear();
        return true;
    }

    public override bool CanPickUp(bool isByPlayer) => true;
}
