/*
 * Holds the amount of water or feed and the remaining fertiliser time that a field shows, and
 * passes changes on to the bin and the quantity display found among its children. Both setters
 * skip a value that is already shown. Both displays are optional, and without them the amounts are
 * still kept.
 */
using System.Numerics;

namespace Game;

/// <summary>Water, feed and fertiliser.</summary>
public partial class QVPfFarmFieldBase
{
    QVPfFarmFeedBinBase? _farmFeedBin;
    QVPfFarmFeedSpecialQuantityBase? _farmSpecialFeedQuantity;
    float _currentFeedAmount, _currentFertilizerRemainedSecondsInWorldTime;

    protected float _MaxFeedAmount => Design.EntityWrapper.Util_GetMaxFeedAmountSpace(EntityType);

    void _SetUpFeeding()
    {
        _farmFeedBin = Object.FindOwn("_farmFeedBin")?.Get<QVPfFarmFeedBinBase>();
        _farmFeedBin?.ParentFarmFieldRef = this;
        _farmSpecialFeedQuantity = Object.FindOwn("_farmSpecialFeedQuantity")?.Get<QVPfFarmFeedSpecialQuantityBase>();
        // Drawn directly, because both amounts begin at 0 and the setters would return early on a
        // 0.
        _farmFeedBin?.SetRemainedResource(0, 0, false);
        _farmSpecialFeedQuantity?.ShowObject(false);
    }

    void _CleanupFeeding()
    {
        // An amount of 0 is never a filling, so no pouring effect can start while cleaning up.
        Feed_SetCurrentAmount(0, false, QVWorkedByType.None);
        Fertilizer_SetCurrentRemainedSecondsInWorldTime(0);
    }

    public virtual bool Feed_CanReceive(QVFeedType.QVType feedType) => true;
    public float Feed_GetCurrentAmount() => _currentFeedAmount;

    /// <summary>Shows an amount; who fills the field changes the saves himself.</summary>
    public void Feed_SetCurrentAmount(float feedAmount, bool withEffect, QVWorkedByType workedBy)
    {
        // A tiny change is not stored either, so small steps add up against the old amount until
        // the difference is large enough to show.
        if (AfxGlobal.IsNumberAlmostSame(feedAmount, _currentFeedAmount)) return;
        _VerifyAwake();
        // Must be read before the old amount is overwritten.
        bool isFilled = feedAmount > _currentFeedAmount;
        _currentFeedAmount = feedAmount;
        _UpdateVisualForFeedAmount(withEffect);
        if (isFilled && withEffect && workedBy == QVWorkedByType.ByPlayer) _ShowFeedPouring();
    }

    protected virtual void _UpdateVisualForFeedAmount(bool withEffect) => _farmFeedBin?.SetRemainedResource(_MaxFeedAmount, _currentFeedAmount, withEffect);

    /// <summary>Shows that somebody fills it up, which takes so many seconds; 0 shows again what it has.</summary>
    public virtual void ShowFilling(float seconds) { }

    /// <summary>
    /// Fields other than the three cages have no such effect. Type and bin are checked before the
    /// pool is asked, so nothing is taken out in vain.
    /// </summary>
    void _ShowFeedPouring()
    {
        var type = EntityType.InteractableType switch
        {
            QVInteractableType.QVType.FarmField_CageChicken => QVObjectPoolItemType.QVPfEffectFeedForAnimalChicken,
            QVInteractableType.QVType.FarmField_CageCow => QVObjectPoolItemType.QVPfEffectFeedForAnimalCow,
            QVInteractableType.QVType.FarmField_CagePig => QVObjectPoolItemType.QVPfEffectFeedForAnimalPig,
            _ => QVObjectPoolItemType.None,
        };
        if (type == QVObjectPoolItemType.None || _farmFeedBin is null || Pool.PopupObject<QVPfEffectParticleAutoDestroy>(type, null) is not { } effect) return;
        var point = _farmFeedBin.GetFeedEffectPoint();
        effect.Object.SetPose(point.Position, point.Rotation);
        effect.StartEffect();
    }

    public QVPfFarmFeedBinBase? Feed_GetFeedBinRef() => _farmFeedBin;
    /// <summary>
    /// None without a bin; QVPfFarmFieldAnimal derives from it which feed the cage accepts.
    /// </summary>
    public QVInteractableType.QVType Feed_GetFeedBinType() => _farmFeedBin?.EntityType.InteractableType ?? QVInteractableType.QVType.None;
    public virtual void ShowVisual_Feeding(Vector3 posFrom, Quaternion rotFrom, QVWorkedByType workedBy) { }

    public virtual bool Fertilizer_CanApply() => true;

    public void Fertilizer_SetCurrentRemainedSecondsInWorldTime(float seconds)
    {
        // An exact comparison, unlike that of the feed: each change, however small, reaches the
        // display.
        if (seconds == _currentFertilizerRemainedSecondsInWorldTime) return;
        _VerifyAwake();
        _currentFertilizerRemainedSecondsInWorldTime = seconds;
        _farmSpecialFeedQuantity?.SetRemainedSecondsInWorldTime(seconds);
        // The text is set first, so the display appears with the right time; at 0 it goes.
        _farmSpecialFeedQuantity?.ShowObject(seconds > 0);
    }
}
