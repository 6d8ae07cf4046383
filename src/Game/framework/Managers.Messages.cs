/*
 * Takes banners, boxes and effects from ObjectPool, and shows nothing when the pool gives none.
 * Most texts start as a locale key: _ShowFilled looks it up, checks and fills its places, and
 * passes it through UtilShowInformMessage to _ShowBanner, while messages with a duration of their
 * own go there through UtilShowInformMessageWithLocalizedKey. Rewards run from UtilWatchVideo
 * through ShowRewardADWrapper, which spends a ticket or asks AD, and come back by callback. The
 * services used here are set in _Initialize, so the registry must be registered first.
 */
using System.Globalization;

namespace Game;

/// <summary>Short messages to the player, and what a postcard or a ticket pays for.</summary>
public sealed partial class Managers
{
    public void UtilShowInformMessage(string? message)
    {
        if (!string.IsNullOrEmpty(message)) _ShowBanner(message);
    }

    void _ShowBanner(string message, float showingDuration = 0)
    {
        if (ObjectPool.PopupObject<QVPfUIEffectInformMessage>(QVObjectPoolItemType.QVPfUIEffectInformMessage, null) is not { } banner) return;
        // With 0, the default, the banner keeps the duration it came with.
        if (showingDuration > 0) banner.ShowingDuration = showingDuration;
        banner.Message = message;
        // Started last, when text and duration are already set.
        banner.StartEffect(0);
    }

    public void UtilShowInformMessageWithLocalizedKey(string key, float showingDuration)
    {
        // Without a locale handler there is no text for the key, so nothing is shown.
        if (QVLocaleHandler.HasInstance()) _ShowBanner(QVLocaleHandler.Instance.GetLocalizedString(key), showingDuration);
    }

    /// <summary>The text of the key with its places filled; a text that lacks one of them is not shown.</summary>
    void _ShowFilled(string key, params ReadOnlySpan<object?> values)
    {
        if (!QVLocaleHandler.HasInstance()) return;
        string text = QVLocaleHandler.Instance.GetLocalizedString(key);
        // Value i needs "{i" in the text: two values need "{0" and "{1". The closing brace is left
        // out of the search, so a place with a format, such as "{0:N0}", also counts.
        for (int i = 0; i < values.Length; i++)
            if (!text.Contains("{" + i, StringComparison.Ordinal)) return;
        UtilShowInformMessage(GameTexts.Fill(text, values));
    }

    static string _NameOf(QVEntityTypeContainer entity) => QVLocaleHandler.Instance.NameOfEntityType(entity);

    public void UtilShowInformMessage_RVNotPrepared() => _ShowFilled(QVLocaleHandler.TextMsgFailedToShowVideoAD);
    public void UtilShowInformMessage_NotEnoughMoney() => UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.TextNotEnoughMoney, 1);
    public void UtilShowInformMessage_NotEnoughEnergy() => UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.TextNotEnoughEnergy, 1);

    public void UtilShowInformMessage_CollectingMoneyEnergy(float money, float energy)
    {
        // The invariant culture writes an energy of 2.5 as "2.5" whatever the player's region.
        string price = AfxGlobal.PriceToString(money, false, true, true), power = energy.ToString(CultureInfo.InvariantCulture);
        // Only amounts above 0 are named: money 12 with energy 0 takes the cash text, and when
        // neither is above 0 no message appears.
        if (money > 0 && energy > 0) _ShowFilled(QVLocaleHandler.MessageObtainedMoneyAndEnergyFormat, price, power);
        else if (money > 0) _ShowFilled(QVLocaleHandler.MessageObtainedCashFormat, price);
        else if (energy > 0) _ShowFilled(QVLocaleHandler.MessageObtainedEnergyFormat, power);
    }

    public void UtilShowInformMessage_RaiseStoreLevel(int targetBusinessLevel) => _ShowFilled(QVLocaleHandler.TextRaiseStoreLevelFirst, targetBusinessLevel);
    public void UtilShowInformMessage_OpenPreviousSectionFirst(int sectionToOpen) => _ShowFilled(QVLocaleHandler.TextOpenSectionFirst, sectionToOpen);

    public void UtilShowInformMessage_FarmSourceNotAcceptable(QVEntityTypeContainer? farmSourceType, QVEntityTypeContainer? acceptableFarmField)
    {
        // Both names are needed for the sentence, so a null on either side shows nothing.
        if (farmSourceType is { } source && acceptableFarmField is { } field) _ShowFilled(QVLocaleHandler.TextCanPlaceOnlyIn, _NameOf(source), _NameOf(field));
    }

    public void UtilShowInformMessage_FarmFieldDesignatedForSpecificFarmSource(QVEntityTypeContainer farmFieldType, QVEntityTypeContainer designatedType)
    {
        // Crop and fruit fields have a text each; for another kind of field the call does nothing.
        if (farmFieldType == QVInteractableType.QVType.FarmField_Crop) _ShowFilled(QVLocaleHandler.TextCantPlaceInDesignatedCrop, _NameOf(designatedType));
        else if (farmFieldType == QVInteractableType.QVType.FarmField_Fruits) _ShowFilled(QVLocaleHandler.TextCantPlaceInDesignatedFruit, _NameOf(designatedType));
    }

    public void UtilShowInformMessage_FeedWaterIsFull(QVEntityTypeContainer farmFieldType) => _ShowFilled(QVLocaleHandler.TextFeedWaterIsFull, _NameOf(farmFieldType));
    public void UtilShowInformMessage_FertilizerBought(QVEntityTypeContainer fertilizerType) => _ShowFilled(QVLocaleHandler.TextFertilizerBought, _NameOf(fertilizerType));

    /// <summary>
    /// Rounded up, so 2.1 seconds reads as 3 and a remaining 0.2 as 1, not 0.
    /// </summary>
    public void UtilShowInformMessage_MilkingNotReady(float remainedSeconds) => _ShowFilled(QVLocaleHandler.TextCowNotReadyToMilk, (int)MathF.Ceiling(remainedSeconds));
    public void UtilShowInformMessage_MilkingExceedMax() => UtilShowInformMessageWithLocalizedKey(QVLocaleHandler.TextMilkingExeedMax, 1);

    public void UtilShowInformMessage_BasketIsFull(QVInteractableType.QVType farmFieldType, QVFarmProduceType.QVType produceType) =>
        _ShowFilled(QVLocaleHandler.TextBasketIsFull, _NameOf(farmFieldType), _NameOf(produceType));

    public void UtilShowInformMessage_SiloIsFull(QVEntityTypeContainer goods) => _ShowFilled(QVLocaleHandler.TextNotEnoughSpaceInSilo, _NameOf(goods));

    public void UtilShowInformMessage_FishingBasketIsFull() => _ShowFilled(QVLocaleHandler.TextFishingBasketIsFull);
    /// <summary>
    /// The level fills place 0 and the name place 1, the reverse of the parameters; translations
    /// rely on that order.
    /// </summary>
    public void UtilShowInformMessage_CanUseEntity_AtLevelA(QVEntityTypeContainer entity, int unlockLevel) => _ShowFilled(QVLocaleHandler.CanUseEntity_AtLevelA, unlockLevel, _NameOf(entity));
    public void UtilShowInformMessage_FishingZoneNotPurchased() => _ShowFilled(QVLocaleHandler.FishingZoneNotPurchased);

    /// <summary>A message that the player has to confirm; the answer is false when it is closed by its cross.</summary>
    public void UtilShowMessageBox(string title, string message, Action<bool>? onExit)
    {
        // If the pool gives no box, onExit is not called.
        if (ObjectPool.PopupObject<QVPfUIAskYesNo>(QVObjectPoolItemType.QVPfUIAskYesNo, null) is not { } box) return;
        box.SetTitle(title);
        box.SetMessage(message);
        // The fixed caption keeps the button labelled when there is no locale handler.
        box.SetButtonTextYes(QVLocaleHandler.HasInstance() ? QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.TextOK) : Define.TextButtonCaptionOK);
        box.SetButtonMode(true, false);
        box.ShowDialogBox(true, onExit);
    }

    /// <summary>Stars at a place of the screen: something has got better.</summary>
    public void Util_Effect_ShowUpgradedInCanvas(System.Numerics.Vector3 position, bool playSfx, bool playHaptic)
    {
        // Sound and haptic come before the pool is asked, so they do not depend on getting an
        // effect. PlayShort also drops a pulse that follows the last within 0.07 seconds.
        if (playSfx) Audio.PlaySfxUpgraded();
        if (playHaptic) Haptic.PlayShort();
        if (ObjectPool.PopupObject<QVPfUIEffectUIParticleAutoDestroy>(QVObjectPoolItemType.QVPfUIEffectUpgraded, null) is not { } effect) return;
        effect.SetPositionInCanvas(position);
        effect.StartEffect();
    }

    /// <summary>Pays at once when a ticket is left; otherwise a postcard comes first.</summary>
    public void ShowRewardADWrapper(QVRewardElement.QVRewardADType adType, object? rewardValue, Action<bool, bool, QVRewardElement.QVRewardADType, object?>? onComplete)
    {
        if (Wallet.VideoTicket <= 0)
        {
            // The callback goes along to AD, which takes over from here; no ticket is touched.
            AD.ShowRewardVideo(adType.ToString(), adType, rewardValue, onComplete);
            return;
        }
        // The ticket is taken before the callback, so code run by it already sees the new count.
        // With one ticket left, this call brings it to 0 and the next one goes to AD.
        Wallet.ChangeVideoTicket(-1);
        // Reports shown and watched both as true, so callers treat a ticket just like a video seen
        // to its end.
        onComplete?.Invoke(true, true, adType, rewardValue);
    }

    /// <summary>Gives something for a postcard.</summary>
    /// <param name="value">Who comes, when it is somebody.</param>
    public void UtilWatchVideo(QVRewardElement.QVRewardADType kind, Action gift, object? value = null) => ShowRewardADWrapper(kind, value, (isShown, isWatched, type, _) =>
    {
        // The gift needs both flags and the same kind that was asked for. The ticket path meets
        // all three at once, so there the gift is given before UtilWatchVideo returns.
        if (isShown && isWatched && type == kind) gift();
    });
}
