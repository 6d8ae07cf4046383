/*
 * Tells callers where the player should go for a task such as planting, feeding, harvesting,
 * fishing or using a machine. Each search here gives null without looking at the position, the
 * types or the registered things, so a caller must be able to go on without a target. The two
 * searches that also name an animal set it to null along with the field, so their two results
 * agree.
 */
using System.Numerics;

namespace Game;

/// <summary>The nearest thing where the player can do what his task asks for.</summary>
public sealed partial class QVGameManagerStock
{
    public QVPfFarmFieldBase? Util_FindBest_FarmField_PlacingFarmSource(Vector3 posFrom, QVEntityTypeContainer farmFieldType,
        QVEntityTypeContainer farmSourceType) => null;
    public QVPfFarmFieldBase? Util_FindBest_FarmField_Feed(Vector3 posFrom, QVEntityTypeContainer targetFieldType,
        QVEntityTypeContainer feedType) => null;
    public QVPfFarmFieldBase? Util_FindBest_FarmField_Harvest(Vector3 posFrom, QVEntityTypeContainer targetFieldType,
        QVEntityTypeContainer farmSourceType) => null;
    /// <summary>The field or its basket.</summary>
    public QVPfInteractableObjectBase? Util_FindBest_FarmField_CollectFarmProduce(Vector3 posFrom,
        QVEntityTypeContainer farmProduceType) => null;
    public QVPfInteractableObjectBase? Util_FindBest_FishingBasket_CollectFarmProduce(Vector3 posFrom,
        QVEntityTypeContainer farmProduceType) => null;

    public QVPfFarmFieldBase? Util_FindBest_FarmField_Milking(Vector3 posFrom, out QVPfFarmSourceAnimalCow? targetCow)
    {
        // C# demands a value for an out parameter before the method returns, so the cow is cleared
        // first. Test the returned field before using the cow.
        targetCow = null;
        return null;
    }

    public QVPfFarmFieldBase? Util_FindBest_FarmField_Slaughter(Vector3 posFrom, QVEntityTypeContainer farmSourceType,
        out QVPfFarmSourceAnimalBase? targetAnimal)
    {
        // Field and animal are empty together: a caller that got no field has no animal to lead
        // the player to either.
        targetAnimal = null;
        return null;
    }

    public QVPfFishingPointBase? Util_FindBest_FishingPoint_Fishing(Vector3 posFrom) => null;
    public QVPfFarmFieldBase? Util_FindBest_FarmField_DigUpWithered(Vector3 posFrom) => null;
    public QVPfFarmSiloBase? Util_FindBest_SiloToStore(Vector3 posFrom, QVEntityTypeContainer farmProduceType) => null;
    public QVPfInteractableObjectBase? Util_FindBest_MachineToEnter(Vector3 posFrom, QVEntityTypeContainer machineType) => null;
    public QVPfInteractableObjectBase? Util_FindBest_ToProcessInProcessingUnit(Vector3 posFrom,
        QVEntityTypeContainer processingUnitOrCooker, QVEntityTypeContainer processedOrMenuType) => null;
    public QVPfInteractableObjectBase? Util_FindBest_ToCollectInProcessingUnit(Vector3 posFrom,
        QVEntityTypeContainer processingUnitOrCooker, QVEntityTypeContainer processedOrMenuType) => null;
    public QVPfMenuServeTable? MenuServeTable_FindBest(Vector3 posFrom) => null;
}
