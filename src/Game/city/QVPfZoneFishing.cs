/*
 * Ties a plot to the fishing point and the fish basket that stand on it. _SetUp finds both parts,
 * and SetPurchased hands the aim over from the plot to the fishing point. The points of the basket
 * hold the fish that one sees, while CityRecord keeps what was caught. FishBasket_TryToCatch
 * writes to both; FishBasket_TryToAdd, FishBasket_TryToPopup and FishBasket_TryToDestroy change
 * only the basket and the fish, so the record is left to whoever calls them.
 */
using static Game.AnimationCurveManager.QVAnimationCurveType;

namespace Game;

/// <summary>A pier, with its place to fish and its basket.</summary>
public sealed class QVPfZoneFishing : QVPfZoneBase
{
    QVPfFishingPointBase? _fishingPoint;
    QVPfFarmProduceBasketBase? _basketFish;

    protected override void _SetUp()
    {
        base._SetUp();
        _fishingPoint = Object.Part<QVPfFishingPointBase>("_fishingPoint");
        _basketFish = Object.Part<QVPfFarmProduceBasketBase>("_basketFish");
        _fishingPoint?.ParentFisingZoneRef = this;
        // Set here as well as in SetPurchased, so that a pier which nobody has bought takes no aim
        // for fishing from the start.
        _fishingPoint?.IgnoreInteractableTarget = !IsPurchased();
        _basketFish?.ParentEntityRef = this;
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _basketFish?.Cleanup();
    }

    /// <summary>Wherever one stands on a pier one aims at it, to buy it. Then it lets the aim through to what stands on it.</summary>
    public override void SetPurchased(bool isPurchased)
    {
        base.SetPurchased(isPurchased);
        // The base method returns early when nothing changes, but these two lines run on each call
        // and bring the aim in line again.
        TryToSetInteractable(!isPurchased);
        _fishingPoint?.IgnoreInteractableTarget = !isPurchased;
    }

    protected override bool _IsPurchasedInSaves(ArchiveCityGlobalItems bought) => bought.FishingZone_IsPurchased(EntityType.InteractableType);
    protected override QVActionMenuType.QVType _ActionWhenPurchased => QVActionMenuType.QVType.None;

    public QVPfFishingPointBase? FishingPoint => _fishingPoint;
    public QVPfFarmProduceBasketBase? FishBasket_Get() => _basketFish;
    public bool FishBasket_IsFull() => _basketFish?.Util_IsFull() ?? false;
    public QVEntityTypeContainer FishBasket_PeekType() => _basketFish?.Util_PeekOccupyingObjectType() ?? QVEntityTypeContainer.None;

    public bool FishBasket_TryToAdd(QVPfFarmProduceFishBase? fish, float delay, float duration)
    {
        if (fish is null || _basketFish is not { } basket) return false;
        int index = basket.Util_TryToOccupyPoint(fish, occupyRandomly: false, allowDuplicatePoints: false);
        // A negative index means that no point was free. The fish is touched only after this, so
        // on false it is still as the caller gave it.
        if (index < 0) return false;
        fish.Anim_Stop();
        fish.ParentFarmFieldRef = null;
        fish.DO_LocalMove(null, delay, duration, true, basket.Util_GetLocalPositionOfIndex(index, fish.EntityType),
            true, basket.Util_GetLocalRotationOfIndex(index, fish.EntityType), false, default,
            yParabola: Managers.Instance?.AnimCurves.GetAnimationCurveFor(PlaceStock_Level2_HighToLow));
        return true;
    }

    /// <summary>A new fish flies from where it was caught into the basket. False when it has no place there; the caller saves it.</summary>
    public bool FishBasket_TryToCatch(QVFarmProduceType.QVType type, ulong id, System.Numerics.Vector3 from, float delay, float duration)
    {
        if (Pool.PopupEntity<QVPfFarmProduceFishBase>(type, Object) is not { } fish) return false;
        (fish.EntityID, fish.Position) = (id, from);
        // The basket comes first and the record second, so a fish without a place is not recorded.
        // If either refuses, the fish is destroyed and its point given back.
        if (FishBasket_TryToAdd(fish, delay, duration) && CityRecord.StockFishProduce.FishingBasket_Add(EntityType, id, type, false)) return true;
        FishBasket_TryToDestroy(fish);
        return false;
    }

    /// <summary>The top one.</summary>
    public QVPfFarmProduceFishBase? FishBasket_TryToPopup()
    {
        if (_basketFish?.Util_PeekOccupyingObject() is not QVPfFarmProduceFishBase fish) return null;
        _basketFish.Util_TryToUnoccupyPoint(fish, Object);
        return fish;
    }

    public bool FishBasket_TryToDestroy(QVPfFarmProduceFishBase? fish)
    {
        if (fish is null) return false;
        // The point is given up before the fish goes, so that the basket does not keep a destroyed
        // fish.
        _basketFish?.Util_TryToUnoccupyPoint(fish, Object);
        fish.DestroySelf();
        return true;
    }
}
