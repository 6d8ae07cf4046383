namespace Game;

/// <summary>Lets customers come to the store while it is open, and passers-by through the streets.</summary>
public sealed partial class QVGameManagerCustomer : QVGameManagerBase
{
    public float NextCustomerSpawnInterval(int businessLevel, int openedCounterCount) => 0;
    public float NextCustomerSpawnIntervalForCurrentStoreLevel() => 0;
    public bool CanSpawnCustomer() => false;
    public void PauseSpawn() { }
    public void ResumeSpawn() { }

    /// <summary>Brings back a customer who had paid and waits for his food.</summary>
    public QVPfNPCCustomer? SpawnCustomerWaitingMenu(ArchiveCityCustomerWaitingMenu.QVMenuWaitingCustomerData? waitingData,
        QVTransformValue transformValue) => null;
    /// <summary>He has gone.</summary>
    public void RemoveCustomer(QVPfNPCCustomer? customer) { }

    public bool IsStoreFull() => true;
    public void NotifyCustomerEnterStore(QVPfNPCCustomer? customer) { }
    public void NotifyCustomerLeaveStore(QVPfNPCCustomer? customer) { }
    public void RegisterCustomerWaitingForMenu(QVPfNPCCustomer? customer) { }
    public void UnregisterCustomerFromWaitingFormenu(QVPfNPCCustomer? customer) { }
    /// <summary>Without those who only pass by.</summary>
    public int GetCustomerCountToVisitStore() => 0;

    public float CalculateTipOnCashierDesk(float totalPrice) => AfxNumberBalancing.GetTipOnCashierDeak(totalPrice);
    public float CalculateTipOnTable(float totalPrice) => AfxNumberBalancing.GetTipOnTable(totalPrice);
}
