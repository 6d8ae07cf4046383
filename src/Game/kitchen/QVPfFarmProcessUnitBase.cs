namespace Game;

/// <summary>A machine that makes one thing of another. Its queue stands in the saves; it shows that it works.</summary>
public class QVPfFarmProcessUnitBase : QVPfInstallableObjectBase
{
    public void StartProcessing() { }
    public void StopProcessing() { }
    /// <summary>Something is ready to be taken out.</summary>
    public void SetHasCompletedItemVisual(bool hasCompleteItem) { }
}
