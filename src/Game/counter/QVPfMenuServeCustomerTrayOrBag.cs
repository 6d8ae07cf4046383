/*
 * Keeps the order's number and type for trays and bags alike; Cleanup resets both, so none carries
 * over into reuse.
 */
namespace Game;

/// <summary>What a customer carries away.</summary>
public abstract partial class QVPfMenuServeCustomerTrayOrBag : QVPfTweenObjectBase
{
    public ulong OrderID { get; set; }
    public DescriptorElement.QVCustomerOrderType OrderTypeOnTray { get; set; }

    public override void Cleanup()
    {
        base.Cleanup();
        (OrderID, OrderTypeOnTray) = (0, DescriptorElement.QVCustomerOrderType.None);
    }
}
