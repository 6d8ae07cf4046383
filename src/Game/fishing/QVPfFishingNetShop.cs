namespace Game;

/// <summary>Sells casts of the net, and says so also to who has his hands full.</summary>
public sealed class QVPfFishingNetShop : QVPfEntityBase
{
    public bool IsUnlocked { get; private set; }

    public void SetUnlocked(bool isUnlocked) => IsUnlocked = isUnlocked;

    static QVUnlockCondition? _Lock => Design.EntityWrapper.UnlockConditionOf(QVInteractableType.QVType.FishingNetShop) is { } condition
        && !condition.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()) ? condition : null;

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        [(QVActionMenuType.QVType.Farm_FishingShop, default)];

    public override string GetDescriptionWhatToDo() => _Lock is { } closed
        ? QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.CanUseEntity_AtLevelA, closed.UnlockBusinessLevel, QVLocaleHandler.Instance.NameOfEntityType(EntityType))
        : base.GetDescriptionWhatToDo();
}
