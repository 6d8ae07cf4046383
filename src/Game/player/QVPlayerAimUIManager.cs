using Engine;
using static Game.QVInteractableType;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>The small panel that tells what is in the thing the player aims at. There is one at a time.</summary>
public sealed class QVPlayerAimUIManager(QVPfCharacterPlayer player)
{
    // So long it outlives a glance aside.
    const float _lingers = 0.15f;

    QVObjectPoolItemBase? _shown;
    Tween? _leaving;

    /// <summary>None while it stands beside the reticle.</summary>
    public Rectangle? PanelAtEdge { get; private set; }

    public void RefreshForAimTarget(QVPfEntityBase? aimTarget)
    {
        if (aimTarget is not null && _TryToShow(aimTarget)) return;
        // What is aimed at now must not bear what the thing before it holds.
        if (aimTarget is not null) ClearAll();
        if (!_shown.IsAlive() || _leaving is { IsRunning: true }) return;
        _leaving = Tweens.Later(_shown.Object, _lingers, ClearAll);
    }

    bool _TryToShow(QVPfEntityBase aimTarget)
    {
        switch (KindOf(aimTarget.EntityType.InteractableType))
        {
            case QVKind.InventoryFarmSilo when aimTarget is QVPfFarmSiloBase && aimTarget.EntityID != 0:
                _Show<QVPfUIAimUISilo>(Key.QVPfUIAimUISilo)?.SetTargetSiloID(aimTarget.EntityID);
                return true;
            case QVKind.ContainerBox when aimTarget is QVPfContainerBoxBase box && box.GetItemCountInBox() > 0 && box.PeekItemTypeInBox().HasValue():
                _Show<QVPfUIContainerBoxContents>(Key.QVPfUIContainerBoxContents)
                    ?.SetItemContents(box.PeekItemTypeInBox(), box.GetItemCountInBox());
                return true;
            case QVKind.TipBox when aimTarget is QVPfTipBox { ConnectedCounterRefType: var till } && CityRecord.TipBox.GetTip(till) > 0:
                _Show<QVPfUITipBoxContents>(Key.QVPfUITipBoxContents)?.ShowTipsOf(till);
                return true;
            case QVKind.FarmField: return _TryToShowField(aimTarget as QVPfFarmFieldBase);
            case QVKind.FarmFeedBin: return _TryToShowField((aimTarget as QVPfFarmFeedBinBase)?.ParentFarmFieldRef);
            default: return false;
        }
    }

    bool _TryToShowField(QVPfFarmFieldBase? field)
    {
        if (field is not { EntityID: not 0 }) return false;
        _Show<QVPfUIAimUIFarmField>(Key.QVPfUIAimUIFarmField)?.SetTargetFarmFieldID(new(field.EntityID, field.EntityType));
        return true;
    }

    /// <summary>From one thing to the next of its kind the panel stays and only tells something else.</summary>
    T? _Show<T>(Key key) where T : QVObjectPoolItemBase
    {
        _leaving?.Stop();
        if (_shown is T same && same.IsAlive()) return same;
        ClearAll();
        var panel = Pool.PopupObject<T>(key, player.Object);
        _shown = panel;
        PanelAtEdge = panel is QVPfUIAimUIFarmField or QVPfUIAimUISilo ? panel.Object.FindOwn("Panel")?.Rectangle : null;
        return panel;
    }

    public void ClearAll()
    {
        _leaving?.Stop();
        if (_shown.IsAlive()) _shown.DestroySelf();
        (_shown, PanelAtEdge) = (null, null);
    }
}
