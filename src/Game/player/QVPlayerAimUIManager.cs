using Engine;
using static Game.QVInteractableType;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>The small panel that tells what is in the thing the player aims at. There is one at a time.</summary>
public sealed class QVPlayerAimUIManager(QVPfCharacterPlayer player)
{
    QVObjectPoolItemBase? _shown;

    public void RefreshForAimTarget(QVPfEntityBase? aimTarget)
    {
        ClearAll();
        if (aimTarget is null) return;
        switch (KindOf(aimTarget.EntityType.InteractableType))
        {
            case QVKind.InventoryFarmSilo when aimTarget is QVPfFarmSiloBase && aimTarget.EntityID != 0:
                _Show<QVPfUIAimUISilo>(Key.QVPfUIAimUISilo)?.SetTargetSiloID(aimTarget.EntityID);
                break;
            case QVKind.ContainerBox when aimTarget is QVPfContainerBoxBase box && box.GetItemCountInBox() > 0 && box.PeekItemTypeInBox().HasValue():
                _Show<QVPfUIContainerBoxContents>(Key.QVPfUIContainerBoxContents)?.SetItemContents(box.PeekItemTypeInBox(), box.GetItemCountInBox());
                break;
            case QVKind.TipBox when aimTarget is QVPfTipBox tipBox && CityRecord.TipBox.GetTip(tipBox.ConnectedCounterRefType) is var tip and > 0:
                _Show<QVPfUITipBoxContents>(Key.QVPfUITipBoxContents)?.ShowDialog(tip);
                break;
            case QVKind.FarmField: _ShowField(aimTarget as QVPfFarmFieldBase); break;
            case QVKind.FarmFeedBin: _ShowField((aimTarget as QVPfFarmFeedBinBase)?.ParentFarmFieldRef); break;
        }
    }

    void _ShowField(QVPfFarmFieldBase? field)
    {
        if (field is { EntityID: not 0 }) _Show<QVPfUIAimUIFarmField>(Key.QVPfUIAimUIFarmField)?.SetTargetFarmFieldID(new(field.EntityID, field.EntityType));
    }

    T? _Show<T>(Key key) where T : QVObjectPoolItemBase
    {
        var panel = Pool.PopupObject<T>(key, player.Object);
        _shown = panel;
        return panel;
    }

    public void ClearAll()
    {
        if (_shown.IsAlive()) _shown.DestroySelf();
        _shown = null;
    }
}
