using Engine;

namespace Game;

/// <summary>What the middle of the view rests on.</summary>
public sealed partial class QVPfCharacterPlayer
{
    const float _hintFade = 0.25f;

    readonly QVPlayerAimUIManager _playerAimUIManager;
    public Rectangle? PanelAtEdge => _playerAimUIManager.PanelAtEdge;

    void _UpdateForAimingForInteractable()
    {
        if (_inputSimulator?.GetEnabled() != true || IsOccupyingSomething()) return;
        // Whoever puts something up looks for a place, not for things. While his store grows before him he looks at nothing else.
        bool isLookingRound = _playerInteractables.CurrentInstallingObject is null && VirtualCamera.Live == _virtualCamera;
        _playerInteractables.CurrentAimingTarget_Set(isLookingRound ? _MeantBy(_aim!.GetInteractableObject(null)) : null);
    }

    /// <summary>With free hands a dirty table means what lies on it. Who brings seeds or an animal means the field, whatever of it he looks at.</summary>
    QVPfEntityBase? _MeantBy(QVPfEntityBase? found) => GetHoldingContainerBox() is not { } box ? (found as QVPfTableBase)?.FindTrash(GetPosition()) ?? found
        : box.PeekItemTypeInBox().FarmSourceType == 0 ? found : found switch
        {
            QVPfFarmFieldSourceSign sign => sign.ParentFarmFieldRef,
            QVPfFarmSourceBase source => source.ParentFarmFieldRef,
            QVPfFarmFeedBinBase bin => bin.ParentFarmFieldRef,
            QVPfFarmProduceBasketBase basket => basket.ParentEntityRef,
            QVPfFarmProduceBase produce => produce.ParentFarmFieldRef,
            _ => found,
        };

    void _OnAimTargetEnter(QVPfEntityBase aimTarget)
    {
        // The line has led to it.
        if (_tutorialDirectionToTarget?.GetTargetObject() == aimTarget) _tutorialDirectionToTarget.SetCanShow(false);
        aimTarget.OnEnterRaycastTarget();
        _ShowWhatToDoWith(aimTarget);
        if (_CanHoldInteractable(aimTarget.EntityType)) _inputSimulator?.StartMonitoringHold();
        if (aimTarget is QVPfInteractableObjectBase thing) thing.TryToShowTutorialHandForClick();
        RefreshActionMenusForExplorer();
    }

    void _OnAimTargetExit(QVPfEntityBase aimTarget)
    {
        _uiActionMenusModeHandler?.ResetAllContinuousButtonWorking();
        _tutorialDirectionToTarget?.SetCanShow(true);
        if (aimTarget.IsAlive()) aimTarget.OnExitRaycastTarget();
        _inputSimulator?.StopMonitoringHold(true);
        RefreshActionMenusForExplorer();
    }

    void _OnAimTargetChanged(QVPfEntityBase? previousTarget, QVPfEntityBase? newTarget)
    {
        _playerAimUIManager.RefreshForAimTarget(newTarget);
        if (newTarget is null) _ShowWhatToDoWith(null);
    }

    void _ShowWhatToDoWith(QVPfEntityBase? thing)
    {
        // Who puts something up reads about that.
        if (_playerInteractables.CurrentInstallingObject is not null) return;
        // What has no name must not bear that of the thing before it.
        if (thing is not null && _WhatToDoWith(thing) is { Length: > 0 } line) QVPfUIWhatToDo.Instance?.ShowWhatToDo(line);
        else QVPfUIWhatToDo.Instance?.HideWhatToDo(_hintFade);
    }

    /// <summary>What stands in the city from the start is only named; with a box in the hands everything is.</summary>
    string _WhatToDoWith(QVPfEntityBase thing)
    {
        string name = QVLocaleHandler.Instance.NameOfEntityType(thing.EntityType), line = thing.GetDescriptionWhatToDo();
        bool isOnlyNamed = ArchiveID.IsDefaultID(thing.EntityID) || GetHoldingContainerBox() is not null || string.IsNullOrWhiteSpace(line);
        return isOnlyNamed ? name : GameTexts.Fill(line, name);
    }

    /// <summary>Whether the player can lift it by holding.</summary>
    static bool _CanHoldInteractable(QVEntityTypeContainer type) => QVInteractableType.CanInstallInteractableTypeAtPlace(type)
        || QVInteractableType.IsTypeBoxShelfStorage(type.InteractableType) || type.InteractableType == QVInteractableType.QVType.CustomerTrayTrash;
}
