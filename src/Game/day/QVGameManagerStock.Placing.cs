using System.Numerics;

namespace Game;

/// <summary>The ground that takes furniture, and the sprinklers that must know where the fields are.</summary>
public sealed partial class QVGameManagerStock
{
    public void InstallableArea_TryToAdd(List<QVPfInstallableArea>? areas) { }
    public void InstallableArea_RemoveAll() { }
    /// <summary>Shows where such a thing may stand.</summary>
    public void InstallArea_ShowFor(QVInteractableType.QVType type) { }
    public void InstallArea_Hide() { }
    public QVPfInstallableArea? InstallAreaGetNearestFrom(Vector3 pos) => null;

    public void Sprinkler_NotifyFarmFieldRelocatingStart(QVPfFarmFieldBase? farmField) { }
    public void Sprinkler_NotifyFarmFieldRelocatingComplete(QVPfFarmFieldBase? farmField) { }
    public void Sprinkler_RebuildAllWateringCache() { }
    public List<QVPfFarmFieldBase> Util_Find_FarmFieldsInRadius(Vector3 center, float radius, bool includeRelocating, float margin) => [];
    public bool FarmField_IsInRadius(QVPfFarmFieldBase? farmField, Vector3 center, float radius, bool includeRelocating,
        float margin) => false;
}
