using Engine;

namespace Game;

/// <summary>A dining table. Who sits, what lies before him and who cleans up is kept for each chair; the saves know a chair by its index.</summary>
public partial class QVPfTableBase : QVPfInstallableObjectBase
{
    public int GetChairCount() => 0;
    public QVPfTableChairBase? GetChairAt(int chairIndex) => null;
    public override bool CanPickUp(bool isByPlayer) => true;

    public bool TryOccupyTableForCustomer(QVPfNPCCustomer? customer, out int chairIndex)
    {
        chairIndex = -1;
        return false;
    }

    public void UnOccupyCustomer(int chairIndex, QVPfNPCCustomer? customer) { }
    public bool IsChairOccupiedByCustomer(int chairIndex) => false;
    public int GetOccupiedChairCountForCustomer() => 0;
    public int GetEmptyChairCountForCustomer(bool includeTrashChair) => 0;
    public SceneObject GetCustomerEnteringTablePoint(int chairIndex) => Object;
    public SceneObject GetCustomerSittingPoint(int chairIndex) => Object;
}
