using System.Numerics;

namespace Game;

/// <summary>A cage: takes the feed of its trough. Its animals are milked and slaughtered one by one.</summary>
public class QVPfFarmFieldAnimal : QVPfFarmFieldBase
{
    int _penStamp;

    /// <summary>Its floor is one all over.</summary>
    public override bool IsSeenAlong(Vector3 from, Vector3 direction) => true;

    public override bool Feed_CanReceive(QVFeedType.QVType feedType) =>
        feedType != QVFeedType.QVType.None && QVFeedType.FeedTypeForFeedBin(Feed_GetFeedBinType()) == feedType;

    /// <summary>It only lets the young ones grow faster.</summary>
    public override bool Fertilizer_CanApply() => FarmSource_GetCount() == 0 || IsAnythingGrowing();

    public override void OnRelocatingStart()
    {
        base.OnRelocatingStart();
        // They go on also when it is put down right where it stood.
        _penStamp = -1;
        foreach (var animal in FarmSource_GetAll()) animal.OnFarmFieldRelocatingStart();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsRelocating || _penStamp == Object.PoseStamp) return;
        // It has been put down, or glides to its place: the pen is where it is now.
        _penStamp = Object.PoseStamp;
        var (pen, floor) = (GetFarmFieldBounds(), GetFarmFieldFloorHeight());
        foreach (var animal in FarmSource_GetAll()) animal.OnFarmFieldRelocatingComplete(pen, floor, 0);
    }

    /// <summary>At its fence one takes what its animals have given, or else fills its trough. Who wants their meat aims at one of them.</summary>
    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox)
    {
        QVPfEntityBase? given = FarmProduce_Peek() ?? (FarmProduceBasket_PeekType().HasValue() ? FarmProduceBasket_Get() : (QVPfEntityBase?)null);
        return (given ?? Feed_GetFeedBinRef())?.GetActionMenusForAimingTarget(VRToolBox, holdingBox);
    }

    /// <summary>Leaves the meat of an animal in the pen.</summary>
    public void Slaughter(QVPfFarmSourceAnimalBase animal, QVWorkedByType workedBy, QVTaskMyGameMain? goals)
    {
        var (farm, place, animalType) = (CityRecord.StockFarmProduce, animal.Position, animal.EntityType);
        int count = Design.EntityWrapper.Util_GetFarmProduceCountOnSlaughter(animalType);
        var type = Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(animalType);
        for (int i = 0; i < count; i++)
        {
            ulong id = Saves.ID._GetNextID(ArchiveID._QVIDType.Common, saveArchive: i == count - 1);
            farm.FarmProduce_Add(EntityID, id, type, default, false);
            if (Pool.PopupEntity<QVPfFarmProduceBase>(type, Object) is not { } meat) continue;
            (meat.EntityID, meat.Position) = (id, place);
            if (!FarmProduce_TryToAdd(meat, 0, 0.5f)) meat.DestroySelf();
        }
        _StartEffect(QVObjectPoolItemType.QVPfEffectSlaughterAnimal, place);
        farm.FarmSource_SafelyRemove(EntityID, animal.EntityID, true);
        FarmSource_TryToDestroy(animal.EntityID);
        Saves.Achievements.Util_TryToUpdate_FarmProduceAdded(workedBy, type, true, count, true, true);
        goals?.UserTask_ProcessComplete(QVTaskType.QVType.Task_Slaughter, animalType);
    }
}
