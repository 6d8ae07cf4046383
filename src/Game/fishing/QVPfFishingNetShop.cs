namespace Game;

/// <summary>Sells casts of the net, also to who has his hands full.</summary>
public sealed class QVPfFishingNetShop : QVPfEntityBase
{
    public bool IsUnlocked { get; private set; }
    public void SetUnlocked(bool isUnlocked) => IsUnlocked = isUnlocked;

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        [(QVActionMenuType.QVType.Farm_FishingShop, default)];
}
