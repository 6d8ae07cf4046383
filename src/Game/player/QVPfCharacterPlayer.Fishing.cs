namespace Game;

/// <summary>Fishing: what the player does around a cast, and how his tools show it.</summary>
public sealed partial class QVPfCharacterPlayer
{
    void _HandleActionMenu_FishingShop() { }
    void _HandleActionMenu_Fishing_Occupy() { }
    void _OnUIAction_Fishing_InvokeMenuActions(QVFishingToolType.QVType fishingToolType) { }

    /// <summary>Puts the catch into the basket and says what found room.</summary>
    public List<QVFarmProduceType.QVType> Fishing_OnFished(QVFishingToolType.QVType fishingToolType, QVPfZoneFishing fishingZone,
        List<QVFarmProduceType.QVType> caughtFish) => [];
    public void Fishing_ShowCaughtFishList(List<QVFarmProduceType.QVType> caughtFish, Action onExit) => onExit();
    public void Fishing_MoveToReadyToCast() { }

    public void Fishing_Visual_Common_StartCasting(QVFishingToolType.QVType fishingToolType) { }
    public void Fishing_Visual_Common_CastingIdle(QVFishingToolType.QVType fishingToolType) { }
    public void Fishing_Visual_FishingRod_OnFishHit(QVFishingToolType.QVType fishingToolType) { }
    public void Fishing_Visual_Common_Reel(QVFishingToolType.QVType fishingToolType) { }
    public void Fishing_Visual_Common_StopCasting(QVFishingToolType.QVType fishingToolType) { }
    public void Fishing_Visual_Common_AddFishFor(QVFishingToolType.QVType fishingToolType, List<QVFarmProduceType.QVType> caughtFish) { }
    public void Fishing_Visual_ApplyTiming(QVPfVRToolFishingTimingData timingData) { }
}
