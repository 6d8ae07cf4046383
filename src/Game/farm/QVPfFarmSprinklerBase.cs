namespace Game;

/// <summary>Waters the fields around it.</summary>
public class QVPfFarmSprinklerBase : QVPfInstallableObjectBase
{
    /// <summary>Metres.</summary>
    public float _wateringRadius = 2;

    public void RebuildWateringCacheByExternalRequest() { }
    public void OnFarmFieldRelocatingStart(QVPfFarmFieldBase? field) { }
    public void OnFarmFieldRelocatingComplete(QVPfFarmFieldBase? field) { }
    public void OnFarmFieldRemoved(ulong farmFieldID) { }
}
