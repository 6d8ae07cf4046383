/*
 * Turns each game event into a clip from Sounds, so that callers need not know clips or volumes.
 * Most methods go through PlaySfxAudioClip, which plays at the place that follows the listener;
 * the door and staff work pass a place of their own straight to _PlaySound. Both ways end there,
 * where nothing is played if sound effects are switched off or the clip is null. Nothing is
 * returned, so a caller can't tell whether its sound was heard.
 */
using System.Numerics;
using static Game.Sounds;

namespace Game;

// One operation for each thing that can be heard.
public sealed partial class AudioManager
{
    // Half tones of an octave in major.
    static readonly int[] _scale = [0, 2, 4, 5, 7, 9, 11, 12];
    /// <summary>
    /// Each half tone multiplies the pitch by the twelfth root of 2. Note 0 gives 1, note 4 is 7
    /// half tones up and gives about 1.5, note 7 gives 2, and note 8 wraps round to 1 again. Notes
    /// count from 0: a negative one would index outside the scale.
    /// </summary>
    static float _PitchOf(int note) => MathF.Pow(2, _scale[note % _scale.Length] / 12f);

    // The interface
    public void PlaySfxButtonClick() => PlaySfxAudioClip(ButtonClick);
    public void PlaySfxUpgraded() => PlaySfxAudioClip(Upgraded);
    /// <summary>
    /// Takes a step of the scale, not a pitch: a caller that counts up 0, 1, 2 gets a rising run,
    /// and the default of 0 leaves the pitch unchanged.
    /// </summary>
    public void PlaySfxMoneyObtained(int note = 0) => PlaySfxAudioClip(MoneyObstained, _PitchOf(note));
    public void PlaySfxGiftArrived() => PlaySfxAudioClip(GiftArrived);
    public void PlaySfxLevelSuccess() => PlaySfxAudioClip(LevelCleared);
    public void PlaySfxLevelFail() => PlaySfxAudioClip(LevelFail);

    public void PlaySfxDialogOpened() => PlaySfxAudioClip(DialogOpened);
    public void PlaySfxDialogClosed() => PlaySfxAudioClip(DialogClosed);
    public void PlaySfxOfferShown() => PlaySfxAudioClip(OfferShown);
    public void PlaySfxDropRefused() => PlaySfxAudioClip(DropRefused);

    // The phone
    public void PlaySfxPhoneUp() => PlaySfxAudioClip(PhoneUp);
    public void PlaySfxPhoneDown() => PlaySfxAudioClip(PhoneDown);
    public void PlaySfxPageTurned() => PlaySfxAudioClip(PageTurned);
    public void PlaySfxAddedToCart() => PlaySfxAudioClip(AddedToCart);
    public void PlaySfxCartEmptied() => PlaySfxAudioClip(CartEmptied);
    public void PlaySfxStamped() => PlaySfxAudioClip(Stamped);

    // The checkout
    public void PlaySfxStartCardCheckout() => PlaySfxAudioClip(StartCardCheckout);
    public void PlaySfxCardButtonClick() => PlaySfxAudioClip(CardButtonClick);
    public void PlaySfxCardCheckoutSuccess() => PlaySfxAudioClip(CardCheckoutSuccess);
    public void PlaySfxCardCheckoutFail() => PlaySfxAudioClip(CardCheckoutFail);
    public void PlaySfxStartCashCheckout() => PlaySfxAudioClip(StartCashCheckout);
    /// <summary>
    /// Here, and for bills, the value is the pitch factor itself and doesn't pass through _PitchOf:
    /// 2 is an octave higher, where note 2 would be only 4 half tones.
    /// </summary>
    public void PlaySfxCashCentButtonClick(float pitch = 1) => PlaySfxAudioClip(CashCentButtonClick, pitch);
    public void PlaySfxCashBillButtonClick(float pitch = 1) => PlaySfxAudioClip(CashBillButtonClick, pitch);
    public void PlaySfxCashCheckoutSuccess() => PlaySfxAudioClip(CashCheckoutSuccess);
    public void PlaySfxCashCheckoutFail() => PlaySfxAudioClip(CashCheckoutFail);
    public void PlaySfxTapCardToBeginCheckout() => PlaySfxAudioClip(TapCardToBeginCheckout);
    public void PlaySfxTapCashToBeginCheckout() => PlaySfxAudioClip(TapCashToBeginCheckout);
    public void PlaySfxPaymentCorrect() => PlaySfxAudioClip(PaymentCorrect);
    public void PlaySfxCashCollected() => PlaySfxAudioClip(CashCollected);

    // The store
    public void PlaySfxDoorOpen(Vector3 place) => _PlaySound(DoorOpen, place);
    public void PlaySfxOrderDelivered() => PlaySfxAudioClip(OrderDelivered);
    public void PlaySfxCounterRung() => PlaySfxAudioClip(CounterRung);
    public void PlaySfxTicketHung() => PlaySfxAudioClip(TicketHung);
    public void PlaySfxTicketTicked() => PlaySfxAudioClip(TicketTicked);
    public void PlaySfxOrderReady() => PlaySfxAudioClip(OrderReady);
    public void PlaySfxTapTrayTrash() => PlaySfxAudioClip(TapTrayTrash);
    public void PlaySfxTrashBox() => PlaySfxAudioClip(TrashBox);
    public void PlaySfxPickupBox() => PlaySfxAudioClip(PickupBox);
    public void PlaySfxDropBox() => PlaySfxAudioClip(DropBox);
    public void PlaySfxBoxOpened() => PlaySfxAudioClip(BoxOpened);
    public void PlaySfxPlaceStock() => PlaySfxAudioClip(PlaceStock);
    public void PlaySfxHoldFurniture() => PlaySfxAudioClip(HoldFurniture);
    public void PlaySfxFailedToPlaceFurniture() => PlaySfxAudioClip(FailedToPlaceFurniture);

    // The kitchen
    public void PlaySfxProcessingObjectAdded() => PlaySfxAudioClip(ProcessingObjectAdded);
    /// <summary>Each piece of a sweep sounds one note higher.</summary>
    public void PlaySfxProcessingObjectCollected(int note = 0) => PlaySfxAudioClip(ProcessingObjectCollected, _PitchOf(note));
    public void PlaySfxProcessingItemRemoved() => PlaySfxAudioClip(ProcessingItemRemoved);
    public void PlaySfxProcessingComplete() => PlaySfxAudioClip(ProcessingComplete);

    // The farm
    public void PlaySfxFarmingPlant() => PlaySfxAudioClip(FarmingPlant);
    public void PlaySfxFarmingWatering() => PlaySfxAudioClip(FarmingWatering);
    public void PlaySfxFarmingFeed() => PlaySfxAudioClip(FarmingFeed);
    public void PlaySfxFarmingHarvestCrops() => PlaySfxAudioClip(FarmingHarvestCrops);
    public void PlaySfxFarmingHarvestFruits() => PlaySfxAudioClip(FarmingHarvestFruits);
    public void PlaySfxProduceGathered() => PlaySfxAudioClip(ProduceGathered);
    public void PlaySfxDigUpWitheredCrop() => PlaySfxAudioClip(DigUpWitheredCrop);
    public void PlaySfxFenceRaised() => PlaySfxAudioClip(FenceRaised);
    /// <summary>
    /// PlaySfxStaffWork plays this same clip for a ranch keeper, so changing the clip changes both.
    /// </summary>
    public void PlaySfxFarmMilking() => PlaySfxAudioClip(FarmMilkingStroke);
    public void PlaySfxAnimalPlaceChicken() => PlaySfxAudioClip(AnimalPlaceChicken);
    public void PlaySfxAnimalPlaceCow() => PlaySfxAudioClip(AnimalPlaceCow);
    public void PlaySfxAnimalPlacePig() => PlaySfxAudioClip(AnimalPlacePig);

    // The water
    public void PlaySfxFishingCasting() => PlaySfxAudioClip(FishingCasting);
    /// <summary>
    /// The rod calls this when its float lands, and only for a cast by the player.
    /// </summary>
    public void PlaySfxWaterSplash() => PlaySfxAudioClip(WaterSplash);
    public void PlaySfxFishingHitByRod() => PlaySfxAudioClip(FishingHitByRod);
    public void PlaySfxFishingDrag() => PlaySfxAudioClip(FishingDrag);
    public void PlaySfxFishingNetCasting() => PlaySfxAudioClip(FishingNetCasting);
    public void PlaySfxFishingNetWaterSplash() => PlaySfxAudioClip(FishingNetWaterSplash);
    public void PlaySfxFishingNetDrag() => PlaySfxAudioClip(FishingNetDrag);

    // The customers
    public void PlaySfxCustomer_PaymentResult(bool success, bool isFemale) => PlaySfxAudioClip((success, isFemale) switch
    {
        (true, true) => PaymentSuccessFemale,
        (true, false) => PaymentSuccessMale,
        (false, true) => PaymentFailFemale,
        (false, false) => PaymentFailMale,
    });

    public void PlaySfxCustomer_PaymentResultWithJoy(bool isFemale) =>
        PlaySfxAudioClip(isFemale ? PaymentSuccessWithJoyFemale : PaymentSuccessWithJoyMale);

    /// <summary>Each star of a row sounds one step higher.</summary>
    public void PlaySfxStarRating(int index) => PlaySfxAudioClip(StarRating[Math.Clamp(index, 0, StarRating.Length - 1)]);

    /// <summary>A busy store is heard: the player's own sounds, softly and from where the staff work.</summary>
    public void PlaySfxStaffWork(QVNPCAnimType work, Vector3 place)
    {
        // The interval is counted per clip, and the player's own sounds count too: a server
        // placing stock 0.1 s after the player did stays silent. The reverse doesn't hold, because
        // the player's calls pass no interval and are not held back by it.
        const float Softly = 0.33f, NotAtOnce = 0.15f;
        // The clips are those of the player's own actions, so the volume and the place are what
        // set staff apart. Work without a line here gives null, which _PlaySound takes as nothing
        // to play; a new kind of work therefore stays silent until it is added.
        _PlaySound(work switch
        {
            QVNPCAnimType.Staff_Cashier_Checkout => StartCardCheckout,
            QVNPCAnimType.Staff_Chef_Work => ProcessingObjectAdded,
            QVNPCAnimType.Staff_Server_Work => PlaceStock,
            QVNPCAnimType.Staff_Cleaner_CleaningTable => TapTrayTrash,
            QVNPCAnimType.Staff_Farmer_PlaceFarmSource => FarmingPlant,
            QVNPCAnimType.Staff_Farmer_Watering => FarmingWatering,
            QVNPCAnimType.Staff_Farmer_Harvest => FarmingHarvestCrops,
            QVNPCAnimType.Staff_Farmer_RemoveWithered => DigUpWitheredCrop,
            QVNPCAnimType.Staff_RanchKeeper_Feeding => FarmingFeed,
            QVNPCAnimType.Staff_RanchKeeper_Milking => FarmMilkingStroke,
            _ => null,
        }, place, NotAtOnce, volume: Softly);
    }
}
