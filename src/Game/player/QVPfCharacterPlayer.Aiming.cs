using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the middle of the view rests on.</summary>
public sealed partial class QVPfCharacterPlayer
{
    const float _hintFade = 0.25f;
    // Metres that he goes, and as much turned: less than that is no new look. No hand on a mouse is quite still.
    const float _still = 0.05f;

    // Metres beside a bed that still mean it. Who looks farther beside it with free hands wants to build.
    const float _nearWork = 0.5f, _nearSowing = 1;

    readonly QVPlayerAimUIManager _playerAimUIManager;
    public Rectangle? PanelAtEdge => _playerAimUIManager.PanelAtEdge;
    // When something was last done at the bed that he aims at.
    (Vector3 From, Vector3 Direction) _lookAtWork;

    void _UpdateForAimingForInteractable()
    {
        if (_inputSimulator?.GetEnabled() != true || IsOccupyingSomething()) return;
        // Whoever puts something up looks for a place, not for things. While his store grows before him he looks at nothing else.
        bool isLookingRound = _playerInteractables.CurrentInstallingObject is null && VirtualCamera.Live == _virtualCamera;
        _playerInteractables.CurrentAimingTarget_Set(isLookingRound ? _StaysWith(_MeantBy(_aim!.GetInteractableObject(null))) : null);
    }

    /// <summary>
    /// Who has not looked up from his work still means the bed: cut ears leave the dot, but their harvest lies there, and on the ground
    /// beside a bed that he has just watered he wants to build nothing.
    /// </summary>
    QVPfEntityBase? _StaysWith(QVPfEntityBase? found)
    {
        var (look, aimed) = (_aim!.GetRay(), _playerInteractables.CurrentAimingTarget);
        return found != aimed && aimed is QVPfFarmFieldCropAndFruitsBase bed && (found is QVPfZoneFarm || bed.FarmProduce_Peek() is not null)
            && Vector3.Distance(look.From, _lookAtWork.From) < _still && Vector3.Distance(look.Direction, _lookAtWork.Direction) < _still ? aimed : found;
    }

    /// <summary>
    /// A bed that waits for him goes before the free ground beside it, unless his way leads to land. Who carries something has no use for
    /// the sign of a bed, only for the bed. Who brings an animal means the pen, whether he looks at its trough, at its fence or at the land around it.
    /// </summary>
    QVPfEntityBase? _MeantBy(QVPfEntityBase? found)
    {
        var box = _playerInteractables.CurrentHoldingBox;
        if (found is QVPfZoneFarm plot && plot.IsPurchased() && _tutorialDirectionToTarget?.GetTargetObject() is not QVPfZoneFarm
            && _aim!.GetBedNearby(box is null ? _nearWork : _nearSowing) is { } bed && bed.WaitsFor(box)) return bed;
        if (box is null) return found ?? _FindLandInSight();
        if (found is QVPfFarmFieldSourceSign { ParentFarmFieldRef: { } field }) return field;
        if (!QVFarmSourceType.IsTypeAnimal(box.PeekItemTypeInBox().FarmSourceType)) return found;
        return found switch
        {
            null or QVPfZoneBase => _aim!.GetPenBehindFence() ?? (found as QVPfZoneFarm)?.FindPen(),
            QVPfFarmSourceAnimalBase animal => animal.ParentFarmFieldRef,
            _ => _FieldOf(found),
        } ?? found;
    }

    /// <summary>Land for sale is large: who stands before it may look as far over it as he likes.</summary>
    QVPfZoneBase? _FindLandInSight() =>
        _aim!.GetObjectInSight() is QVPfZoneBase land && !land.IsPurchased() && _StandsOn(land, Define.MaxAimDistance) ? land : null;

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

    void _TellToStepCloser()
    {
        if (_playerInteractables.CurrentAimingTarget is null && _playerInteractables.CurrentInstallingObject is null && _aim?.GetObjectInSight() is { } thing && !_StandsOn(thing))
            _Tell(QVLocaleHandler.WhatToDoStepCloser);
    }

    /// <summary>Whoever looks far over his own land is there already.</summary>
    /// <param name="beside">Metres before its edge that count as well.</param>
    bool _StandsOn(QVPfEntityBase thing, float beside = 0)
    {
        if (thing.GetInteractableCollider() is not { Bounds: var ground }) return false;
        var way = Vector3.Abs(Object.Position - ground.Centre) - ground.HalfSize;
        return way.X < beside && way.Z < beside;
    }

    /// <summary>What stands in the city from the start is only named, and so is everything while he has his hands full.</summary>
    string _WhatToDoWith(QVPfEntityBase thing)
    {
        var (texts, box) = (QVLocaleHandler.Instance, GetHoldingContainerBox());
        string name = texts.NameOfEntityType(thing.EntityType), line = thing.GetDescriptionWhatToDo();
        if (thing is QVPfFishingNetShop && line != "") return line;
        bool isForSale = thing is (QVPfZoneBase or QVPfCounterBase) and QVPfInteractableObjectBase place && !place.IsFacilityOpened();
        if (isForSale && Design.EntityWrapper.UnlockConditionOf(thing.EntityType) is { } condition
            && !condition.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel()))
            return texts.GetLocalizedString(QVLocaleHandler.CanUseEntity_AtLevelA, condition.UnlockBusinessLevel, name);
        if (thing is QVPfFarmFieldBase && box?.PeekItemTypeInBox() is { FarmSourceType: not 0 } seeds
            && Design.EntityWrapper.CanPlaceInStorage(seeds, thing.EntityType) && Stock.WhyNoFieldFor(seeds, isAhead: false) is { } whyNone) return whyNone;
        if (box?.MustBeOpenedFor(thing) == true) return texts.GetLocalizedString(nameof(QVTaskType.QVType.Task_ContainerBox_Open));
        if (thing is QVPfFarmSiloBase && box?.PeekItemTypeInBox() is { } goods && Design.EntityWrapper.CanPlaceInStorage(goods, thing.EntityType))
        {
            if (!QVPfFarmSiloBase.HasRoomFor(goods)) return texts.GetLocalizedString(QVLocaleHandler.WhatToDoNoRoomFor, texts.NameOfEntityType(goods));
            // One press stores one piece.
            if (box.GetItemCountInBox() > 1) return texts.GetLocalizedString(QVLocaleHandler.WhatToDoHoldToStore);
        }
        if (_HasFullBasket(thing)) return texts.GetLocalizedString(QVLocaleHandler.TextFishingBasketIsFull);
        if (_HasHandsFullFor(thing)) return texts.GetLocalizedString(QVLocaleHandler.WhatToDoHandsFull);
        if (isForSale && _IsFarmZoneIsolated(thing.EntityType.InteractableType)) return texts.GetLocalizedString(QVLocaleHandler.FarmZoneCantBuyNoPath);
        if (isForSale && Design.EntityWrapper.PriceConditionOf(thing.EntityType) is { } price)
            return texts.GetLocalizedString(QVLocaleHandler.TextNamedValue, name, price.GetLocalizedPrice(1));
        return ArchiveID.IsDefaultID(thing.EntityID) || box is not null || string.IsNullOrWhiteSpace(line) ? name : GameTexts.Fill(line, name);
    }

    /// <summary>Nobody can fish there until it is emptied.</summary>
    static bool _HasFullBasket(QVPfEntityBase? thing) =>
        thing is QVPfFishingPointBase { ParentFisingZoneRef: { } pier } && pier.IsPurchased() && pier.FishBasket_IsFull();

    /// <summary>Only the box keeps him from it. Whoever carries something across his ground, or seeds past a plot for sale, wants nothing there.</summary>
    bool _HasHandsFullFor(QVPfEntityBase thing)
    {
        if (_playerInteractables.CurrentHoldingBox is not { } box) return false;
        if (thing is QVPfZoneBase plot && !TypeToPlace.HasValue() && (plot.IsPurchased() || box.PeekItemTypeInBox().FarmSourceType != 0)) return false;
        return _KeepsHandsFrom(box, thing);
    }

    bool _KeepsHandsFrom(QVPfContainerBoxBase box, QVPfEntityBase thing)
    {
        return Offers(thing.GetActionMenusForAimingTarget(_vrToolBox, null)) && !Offers(thing.GetActionMenusForAimingTarget(_vrToolBox, box)) && !Offers(box.GetActionMenusForHolding(thing));

        static bool Offers(ActionMenus? actions) =>
            QVActionMenuType.FindFirstActionForActionButton(actions, QVActionMenuType.QVActionButtonKind.FirstHand).Action != QVActionMenuType.QVType.None;
    }

    /// <summary>Whether the player can lift it by holding.</summary>
    static bool _CanHoldInteractable(QVEntityTypeContainer type) =>
        QVInteractableType.CanInstallInteractableTypeAtPlace(type) || QVInteractableType.IsTypeBoxShelfStorage(type.InteractableType);
}
