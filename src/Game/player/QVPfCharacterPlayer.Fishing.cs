/*
 * Leads the player from a fishing point through a cast to the stored catch. Occupying a point
 * opens the fishing panel, whose buttons start a QVInteractionFishingSession, or pull while one
 * runs. The public Fishing_ methods show the steps of a cast on the tool in his hand, store the
 * fish, list them and make the panel ready again. The session runner, the panel and the tool box
 * are shared by all of this, and the tool has to be taken up before a later step can show on it.
 */
using Engine;
using Step = Game.QVPfVRToolBase.QVShowVisualType;
using Tool = Game.QVFishingToolType.QVType;

namespace Game;

/// <summary>Fishing: what the player does around a cast, and how his tools show it.</summary>
public sealed partial class QVPfCharacterPlayer
{
    /// <summary>
    /// Set only while the list is open; leaving the fishing point destroys it.
    /// </summary>
    QVPfUICaughtFishList? _uiCaughtFishList;

    /// <summary>
    /// Empty as long as there is no menu handler, so each use has to allow for that.
    /// </summary>
    QVPfUIActionMenusForFishing? _FishingPanel => _uiActionMenusModeHandler?.Fishing;

    void _HandleActionMenu_FishingShop()
    {
        QVEntityTypeContainer shop = QVInteractableType.QVType.FishingNetShop;
        if (_IsUnlocked(shop)) _ShowQueryBuyFishingNetPass();
    }

    /// <summary>The player is told which level it needs.</summary>
    static bool _IsUnlocked(QVEntityTypeContainer entity)
    {
        // An entity without a condition counts as unlocked. Otherwise the business level decides,
        // and the message appears only on refusal.
        if (Design.EntityWrapper.UnlockConditionOf(entity) is not { } condition || condition.IsUnlocked(Saves.Status.BusinessLevel_GetCurrentLevel())) return true;
        Managers.Instance!.UtilShowInformMessage_CanUseEntity_AtLevelA(entity, condition.UnlockBusinessLevel);
        return false;
    }

    void _ShowQueryBuyFishingNetPass()
    {
        Pool.PopupObject<QVPfUIQueryBuyFishingNetPass>(QVObjectPoolItemType.QVPfUIQueryBuyFishingNetPass, null)?.ShowDialogBox(true, (isTooDear, bought) =>
        {
            // The guide for a player who cannot pay goes by the price of the normal net.
            QVEntityTypeContainer net = new(Tool.FishingNet_Normal);
            if (bought.Count > 0) _FishingPanel?.RefreshUI();
            if (isTooDear) _ShowNotAffordableAndGuide(net, Design.EntityWrapper.PriceConditionOf(net));
        });
    }

    void _HandleActionMenu_Fishing_Occupy()
    {
        if (_playerInteractables.CurrentAimingTarget is not QVPfFishingPointBase { ParentFisingZoneRef: { } pier } point) return;
        // The zone must be bought and its basket must have room before the point is occupied; the
        // first obstacle is the one he is told about.
        if (!CityRecord.GlobalItems.FishingZone_IsPurchased(pier.EntityType.InteractableType)) Managers.Instance!.UtilShowInformMessage_FishingZoneNotPurchased();
        else if (pier.FishBasket_IsFull()) Managers.Instance!.UtilShowInformMessage_FishingBasketIsFull();
        else _TryToOccupy(point, QVActionMenuModeHandler.QVActionMenuMode.Fishing, QVActionMenuType.QVType.Farm_FishingPoint_Unoccupy, onLeaving: _TryToClearUICaughtFishList);
    }

    void _OnUIAction_Fishing_InvokeMenuActions(Tool fishingToolType)
    {
        // While a cast runs, the same button pulls.
        if (_interactionSessionRunner.HasSession)
        {
            (_interactionSessionRunner.Current as QVInteractionFishingSession)?.Tap();
            return;
        }
        if (fishingToolType == Tool.None || _interactionInputSwipe is not { } input) return;
        if (_playerInteractables.CurrentOccupyingEntity is not QVPfFishingPointBase { ParentFisingZoneRef: { } pier }) return;
        // Checked again although occupying did so, because earlier casts from the same point may
        // have filled the basket.
        if (pier.FishBasket_IsFull())
        {
            Managers.Instance!.UtilShowInformMessage_FishingBasketIsFull();
            return;
        }
        QVEntityTypeContainer tool = new(fishingToolType);
        if (!_IsUnlocked(tool)) return;
        // Nets are used up, so one must be in stock; without one the shop opens instead of a cast.
        // Rods have no such count.
        if (QVFishingToolType.IsTypeFishingNet(fishingToolType) && Saves.GlobalItems.FishingNet_GetPurchasedCount(tool) <= 0)
        {
            _ShowQueryBuyFishingNetPass();
            return;
        }
        // The buttons are locked only once the runner has taken the session, so a refused start
        // leaves them usable.
        if (_interactionSessionRunner.TryStart(new QVInteractionFishingSession(this, pier, input, fishingToolType))) _FishingPanel?.EnableButtons(false);
    }

    /// <summary>Puts the catch into the basket and says what found room.</summary>
    public List<QVFarmProduceType.QVType> Fishing_OnFished(Tool fishingToolType, QVPfZoneFishing fishingZone, List<QVFarmProduceType.QVType> caughtFish)
    {
        const float Between = 0.2f, Seconds = 1;
        QVEntityTypeContainer tool = new(fishingToolType);
        List<QVFarmProduceType.QVType> stored = [];
        // From above: on their way from the water they would pass close before his eyes.
        var from = (fishingZone.FishBasket_Get()?.Position ?? fishingZone.Position) + System.Numerics.Vector3.UnitY;
        for (int i = 0; i < caughtFish.Count; i++)
        {
            // The archive is saved with the last id only. For three fish the calls pass false,
            // false and true, and the basket gets 0, 0.2 and 0.4 as their offsets in time.
            ulong id = Saves.ID._GetNextID(ArchiveID._QVIDType.Common, saveArchive: i == caughtFish.Count - 1);
            if (fishingZone.FishBasket_TryToCatch(caughtFish[i], id, from, Between * i, Seconds)) stored.Add(caughtFish[i]);
        }
        // If nothing was stored, no net is used up. Otherwise a cast costs one net, however many
        // fish it brought.
        if (stored.Count > 0)
        {
            CityRecord.StockFishProduce.Save();
            if (QVFishingToolType.IsTypeFishingNet(fishingToolType)) Saves.GlobalItems.FishingNet_ConsumePurchasedCount(tool, 1, true);
            _FishingPanel?.RefreshUI();
            Saves.Achievements.TryToUpdateValue(QVWorkedByType.ByPlayer, QVAchievementType.QVType.FishCatch, true, 1, null, true, true);
        }
        // Reported after an empty cast as well.
        _Report(QVTaskType.QVType.Task_Fishing, tool);
        return stored;
    }

    /// <summary>
    /// onExit runs at once when there is nothing to list or the pool gives no dialog, so the caller
    /// can go on without a list.
    /// </summary>
    public void Fishing_ShowCaughtFishList(List<QVFarmProduceType.QVType> caughtFish, Action onExit)
    {
        // A list still open would lose its only reference here and could not be cleared later.
        _TryToClearUICaughtFishList();
        _uiCaughtFishList = caughtFish.Count > 0 ? Pool.PopupObject<QVPfUICaughtFishList>(QVObjectPoolItemType.QVPfUICaughtFishList, null) : null;
        if (_uiCaughtFishList is null) onExit();
        else
            _uiCaughtFishList.ShowDialogBox(caughtFish, true, _ =>
            {
                // Emptied first, so that whatever onExit starts does not find the closed list.
                _uiCaughtFishList = null;
                onExit();
            });
    }

    void _TryToClearUICaughtFishList()
    {
        if (_uiCaughtFishList.IsAlive()) _uiCaughtFishList.DestroySelf();
        _uiCaughtFishList = null;
    }

    public void Fishing_MoveToReadyToCast()
    {
        // The session must end before the panel is ready, since a press during a session is taken
        // as a pull and not as a new cast.
        _interactionSessionRunner.Stop(QVInteractionSessionExitReason.UserExit);
        _FishingPanel?.NotifyReadyToCast();
    }

    /// <summary>
    /// Does nothing unless a fishing session is running.
    /// </summary>
    internal void Fishing_BiteNow() => (_interactionSessionRunner.Current as QVInteractionFishingSession)?.BiteNow();

    static bool _IsRod(Tool tool) => QVFishingToolType.IsTypeFishingRod(tool);

    public void Fishing_Visual_Common_StartCasting(Tool fishingToolType) => _TakeFishingTool(fishingToolType, _IsRod(fishingToolType) ? Step.FishingRod_Casting : Step.FishingNet_Casting);
    public void Fishing_Visual_Common_CastingIdle(Tool fishingToolType) => _TakeFishingTool(fishingToolType, _IsRod(fishingToolType) ? Step.FishingRod_CastingIdle : Step.FishingNet_CastingIdle);

    /// <summary>
    /// The order matters: the tool is put in his hand first, then told its fishing point, and only
    /// then shows the step. Whatever is not a rod is handled as a net.
    /// </summary>
    void _TakeFishingTool(Tool fishingToolType, Step step)
    {
        _vrToolBox?.SetCurrentTool(_IsRod(fishingToolType) ? QVPfVRToolBox.QVVRToolType.FishingRod : QVPfVRToolBox.QVVRToolType.FishingNet);
        (_vrToolBox?.GetCurrentTool() as QVPfVRToolFishingBase)?.SetActiveFishingPointRef(_playerInteractables.CurrentOccupyingEntity as QVPfFishingPointBase);
        _RunFishingTool(step);
    }

    /// <summary>The player is asked to pull only while a fish bites.</summary>
    void _RunFishingTool(Step step, List<QVFarmProduceType.QVType>? fish = null)
    {
        // Each step except FishingRod_FishHit takes the call to pull away. Adding fish is left
        // out, so it does not touch what the panel shows.
        if (step != Step.FishingTool_AddFish) _FishingPanel?.ShowUIForFishHitByRod(step == Step.FishingRod_FishHit);
        _vrToolBox?.GetCurrentTool()?.ShowVisual_Run(step, fish, QVWorkedByType.ByPlayer);
    }

    /// <summary>
    /// The tool type is not looked at here; the step goes to whatever tool he holds.
    /// </summary>
    public void Fishing_Visual_FishingRod_OnFishHit(Tool fishingToolType) => _RunFishingTool(Step.FishingRod_FishHit);
    public void Fishing_Visual_Common_Reel(Tool fishingToolType) => _RunFishingTool(_IsRod(fishingToolType) ? Step.FishingRod_Reeling : Step.FishingNet_Reeling);
    public void Fishing_Visual_Common_AddFishFor(Tool fishingToolType, List<QVFarmProduceType.QVType> caughtFish) => _RunFishingTool(Step.FishingTool_AddFish, caughtFish);

    public void Fishing_Visual_Common_StopCasting(Tool fishingToolType)
    {
        // Asked of the panel directly, because putting the tool away is not a step and does not
        // pass through _RunFishingTool.
        _FishingPanel?.ShowUIForFishHitByRod(false);
        _vrToolBox?.SetCurrentTool(QVPfVRToolBox.QVVRToolType.None);
    }

    /// <summary>
    /// Reaches only a fishing tool already in hand, so it has no effect before a cast has taken one
    /// up or after it was put away.
    /// </summary>
    public void Fishing_Visual_ApplyTiming(QVPfVRToolFishingTimingData timingData) =>
        (_vrToolBox?.GetCurrentTool() as QVPfVRToolFishingBase)?.ApplyFishingVisualTiming(timingData);
}
