namespace Game;

/// <summary>What a customer carries away.</summary>
public abstract class QVPfMenuServeCustomerTrayOrBag : QVPfTweenObjectBase
{
    public ulong OrderID { get; set; }
    public DescriptorElement.QVCustomerOrderType OrderTypeOnTray { get; set; }
    public void ShowTrayRenderer(bool show) { }
}
