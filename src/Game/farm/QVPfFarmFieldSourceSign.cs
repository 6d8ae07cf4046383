using Engine;

namespace Game;

/// <summary>Tells what a field is meant for. It shows only when the field is meant for something.</summary>
public sealed class QVPfFarmFieldSourceSign : QVPfInteractableObjectBase
{
    public SceneObject? _pivot;
    public Image? _iconRenderer;
    public QVLocalizeWithParam? _textName;
    public QVPfFarmFieldBase? ParentFarmFieldRef;

    public void Show(QVEntityTypeContainer farmSourceType)
    {
        var icon = farmSourceType.HasValue() ? Design.EntityWrapper.IconOf(farmSourceType) : null;
        _iconRenderer?.Sprite = icon;
        if (icon is not null) _textName?.Term = QVLocaleHandler.KeyOfEntityType(farmSourceType);
        ShowObject(icon is not null);
    }

    public override void ShowObject(bool bShow, bool withEffect = false)
    {
        _pivot?.SetActive(bShow);
        TryToSetInteractable(bShow);
    }

    /// <summary>A pen is made for its one kind of animal: there is nothing to choose.</summary>
    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        holdingBox is not null || VRToolBox?.IsAnyToolActive() == true || ParentFarmFieldRef is QVPfFarmFieldAnimal ? null : [(QVActionMenuType.QVType.Farm_Change_PlantingSource, default)];
}
