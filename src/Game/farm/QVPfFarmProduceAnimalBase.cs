namespace Game;

/// <summary>Eggs, milk and meat. Only meat takes the aim: the rest is taken out of its basket.</summary>
public sealed class QVPfFarmProduceAnimalBase : QVPfFarmProduceBase
{
    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        VRToolBox?.IsAnyToolActive() == true ? null
            : [(QVActionMenuType.QVType.Farm_Collect_FarmProduce, new(ParentFarmFieldRef?.EntityType ?? QVEntityTypeContainer.None))];
}
