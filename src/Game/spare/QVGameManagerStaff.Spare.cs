using Engine;

namespace Game;

/// <summary>Whoever fills boxes begins with the kind that fewest others fill.</summary>
public sealed partial class QVGameManagerStaff
{
    readonly Dictionary<QVPfNPCStaffAgent, QVEntityTypeContainer> _stockClerkHoldingBox = [];

    /// <summary>One box at a time.</summary>
    public void StockClerkBoxToFill_Register(QVPfNPCStaffAgent stockClerk, QVEntityTypeContainer ingredientType)
    {
        if (stockClerk.IsAlive() && ingredientType.HasValue()) _stockClerkHoldingBox.TryAdd(stockClerk, ingredientType);
    }

    public void StockClerkBoxToFill_Unregister(QVPfNPCStaffAgent stockClerk, QVEntityTypeContainer ingredientType)
    {
        if (_stockClerkHoldingBox.GetValueOrDefault(stockClerk) == ingredientType) _stockClerkHoldingBox.Remove(stockClerk);
    }

    /// <summary>Any of them when all are empty.</summary>
    public QVPfContainerBoxBase? StockClerkBoxToFill_GetHighPriority(IReadOnlyList<QVPfContainerBoxBase> candidates) =>
        candidates.Where(static box => box.IsAlive() && box.PeekItemTypeInBox().HasValue())
            .MinBy(box => _stockClerkHoldingBox.Values.Count(type => type == box.PeekItemTypeInBox())) ?? candidates.FirstOrDefault();
}
