/*
 * Keeps the harvest in two places: loose pieces on the ground, listed by id and set on points, and
 * pieces in a basket, which only its own points remember. Adding occupies a point, makes this
 * field the parent and sends the piece there in a hop. Popping hands a piece to the caller, and
 * destroying ends it. These methods change what is seen; the records are the caller's concern.
 */
using Engine;
using static Game.AnimationCurveManager.QVAnimationCurveType;

namespace Game;

/// <summary>What lies on the field after the harvest, and what is in its basket.</summary>
public partial class QVPfFarmFieldBase
{
    // From one piece to the next, and how long each flies.
    const float _spawnDelay = 0.2f, _spawnSeconds = 0.5f;

    /// <summary>
    /// Keyed by EntityID, so a piece needs its id before it is added and must keep it while it lies
    /// here.
    /// </summary>
    readonly Dictionary<ulong, QVPfFarmProduceBase> _farmProduces = [];
    QVEntityTypePointsBase? _pointsFarmProduce;
    QVPfFarmProduceBasketBase? _farmProduceBasket;

    void _SetUpProduce()
    {
        _pointsFarmProduce = Object.FindOwn("_pointsFarmProduce")?.Get<QVEntityTypePointsBase>();
        _farmProduceBasket = Object.FindOwn("_farmProduceBasket")?.Get<QVPfFarmProduceBasketBase>();
        _farmProduceBasket?.ParentEntityRef = this;
    }

    void _CleanupProduce()
    {
        // The pieces go before the points are cleaned up, since each one gives back its own point.
        FarmProduce_TryToDestroyAll();
        _pointsFarmProduce?.Cleanup();
        _farmProduceBasket?.Cleanup();
    }

    public virtual bool FarmProduce_TryToAdd(QVPfFarmProduceBase? farmProduce, float delay, float duration)
    {
        _VerifyAwake();
        if (farmProduce is null || _pointsFarmProduce is not { } places || _farmProduces.ContainsKey(farmProduce.EntityID)) return false;
        // Loose pieces may share a point when the places run out, so a large harvest still finds
        // room; the basket allows no sharing.
        int index = places.TryToOccupyPoint(farmProduce, occupyRandomly: false, allowDuplicatePoints: true);
        if (index < 0) return false;
        farmProduce.ParentFarmFieldRef = this;
        _farmProduces[farmProduce.EntityID] = farmProduce;
        farmProduce.DO_LocalMove(null, delay, duration, true, places.GetLocalPositionOfIndex(index, farmProduce.EntityType),
            true, places.GetLocalRotationOfIndex(index, farmProduce.EntityType), false, default, yParabola: _Hop(PlaceStock_Level2_HighToLow));
        return true;
    }

    /// <summary>What is taken next.</summary>
    public virtual QVPfFarmProduceBase? FarmProduce_Peek()
    {
        // Returns whichever piece the dictionary yields first, without removing it.
        foreach (var produce in _farmProduces.Values) return produce;
        return null;
    }

    public virtual QVEntityTypeContainer FarmProduce_PeekType() => FarmProduce_Peek()?.EntityType ?? QVEntityTypeContainer.None;

    /// <summary>The carrier takes it over.</summary>
    public QVPfFarmProduceBase? FarmProduce_TryToPopup(SceneObject? parent)
    {
        if (FarmProduce_Peek() is not { } produce) return null;
        // A piece is listed only after it got a point, so the points surely exist here. The point
        // is freed before the piece changes its parent.
        _pointsFarmProduce!.TryToUnoccupyPoint(produce, Object);
        _farmProduces.Remove(produce.EntityID);
        produce.SetObjectParent(parent);
        return produce;
    }

    public virtual bool FarmProduce_TryToDestroy(QVPfFarmProduceBase? farmProduce)
    {
        // Removing by id doubles as the check that the piece lies here; a piece from elsewhere is
        // left alone.
        if (farmProduce is null || !_farmProduces.Remove(farmProduce.EntityID)) return false;
        _pointsFarmProduce!.TryToUnoccupyPoint(farmProduce, Object);
        farmProduce.DestroySelf();
        return true;
    }

    public virtual int FarmProduce_TryToDestroyAll()
    {
        // A copy, because each call takes an entry out of the dictionary, and its length is still
        // needed for the result.
        QVPfFarmProduceBase[] all = [.. _farmProduces.Values];
        foreach (var produce in all) FarmProduce_TryToDestroy(produce);
        return all.Length;
    }

    /// <summary>The harvest of one source; the caller saves it.</summary>
    public virtual List<QVPfFarmProduceBase>? Util_SpawnFarmProduceFromFarmSource(ulong idFarmSource, bool withEffect)
    {
        // Null means that there is no such source or that it yields nothing. The list can also be
        // empty, when no piece could be made or placed.
        if (FarmSource_Get(idFarmSource) is not { } source) return null;
        var type = Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source.EntityType);
        int count = Design.EntityWrapper.Util_GetFarmProduceCountOnHarvest(source.EntityType);
        if (type == QVFarmProduceType.QVType.None || count <= 0) return null;
        List<QVPfFarmProduceBase> harvest = [];
        for (int i = 0; i < count; i++)
        {
            if (Pool.PopupEntity<QVPfFarmProduceBase>(type, Object) is not { } produce) continue;
            // The id comes before FarmProduce_TryToAdd, which rejects a piece whose id is already
            // listed.
            produce.EntityID = Saves.ID._GetNextID(ArchiveID._QVIDType.Common, saveArchive: i == count - 1);
            // Each piece starts where the source shows it, and hops to its point from there.
            produce.Object.SetPose(source.PositionOfSpawnedFarmProduce(i), source.RotationOfSpawnedFarmProduce(i));
            produce.LocalScale = source.LocalScaleOfSpawnedFarmProduce(i);
            // With effect, pieces 0, 1 and 2 start after 0, 0.2 and 0.4 seconds; each flies for
            // 0.5, so the third lands at 0.9. Without effect they all start at once, but still
            // fly. A piece that finds no place is destroyed and not counted as harvest.
            if (FarmProduce_TryToAdd(produce, withEffect ? i * _spawnDelay : 0, _spawnSeconds)) harvest.Add(produce);
            else produce.DestroySelf();
        }
        return harvest;
    }

    public QVPfFarmProduceBasketBase? FarmProduceBasket_Get() => _farmProduceBasket;
    /// <summary>
    /// A field without a basket is not full, yet takes nothing in either:
    /// FarmProduceBasket_TryToAdd returns false there.
    /// </summary>
    public bool FarmProduceBasket_IsFull() => _farmProduceBasket?.Util_IsFull() ?? false;
    public virtual QVEntityTypeContainer FarmProduceBasket_PeekType() => _farmProduceBasket?.Util_PeekLogicalOccupyingObjectType() ?? QVEntityTypeContainer.None;

    public virtual bool FarmProduceBasket_TryToAdd(QVPfFarmProduceBase? farmProduce, float delay, float duration)
    {
        if (farmProduce is null || _farmProduceBasket is not { } basket || basket.Util_IsFull()) return false;
        int index = basket.Util_TryToOccupyPoint(farmProduce, occupyRandomly: false, allowDuplicatePoints: false);
        if (index < 0) return false;
        farmProduce.ParentFarmFieldRef = this;
        farmProduce.DO_LocalMove(null, delay, duration, true, basket.Util_GetLocalPositionOfIndex(index, farmProduce.EntityType),
            true, basket.Util_GetLocalRotationOfIndex(index, farmProduce.EntityType), false, default, yParabola: _Hop(PlaceStock_Level2_HighToLow));
        return true;
    }

    /// <summary>
    /// Frees the point and gives the piece to the caller. Null when there is no basket, when it
    /// holds nothing, or when the object on the point is no farm produce.
    /// </summary>
    public QVPfFarmProduceBase? FarmProduceBasket_TryToPopup() =>
        _farmProduceBasket is { } basket && basket.Util_PeekOccupyingObjectIndex() is >= 0 and var top
            ? basket.Util_TryToUnoccupyPoint(top, Object) as QVPfFarmProduceBase : null;

    public virtual int FarmProduceBasket_TryToDestroyAll()
    {
        int count = 0;
        // Ends at the first null from the basket, and counts what was destroyed until then.
        while (FarmProduceBasket_TryToPopup() is { } produce)
        {
            produce.DestroySelf();
            count++;
        }
        return count;
    }
}
