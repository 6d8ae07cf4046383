using System.Numerics;

namespace Game;

/// <summary>What the staff ask: what to clean, what to plant, where to throw things.</summary>
public sealed partial class QVGameManagerStock
{
    public bool FindTableToClean(QVPfNPCStaffAgent? requester, out QVPfTableBase? table, out int chairIndex)
    {
        (table, chairIndex) = (null, -1);
        return false;
    }

    public int FindChairToClean(ulong tableID, QVPfNPCStaffAgent? requester = null) => -1;

    /// <summary>A box of seeds or animals, which is then reserved, and the field for it.</summary>
    public bool TryFindNearestFarmSourceBoxForStaff(QVPfNPCStaffAgent? requester, out QVPfContainerBoxBase? selectedBox,
        out QVPfFarmFieldBase? targetField, Func<QVPfFarmFieldBase, bool>? fieldRuntimePredicate = null)
    {
        (selectedBox, targetField) = (null, null);
        return false;
    }

    public QVPfTrashCanBase? FindNearestTrashCan(Vector3 posFrom, bool includeForPlayer, bool includeForCustomer) => null;
}
