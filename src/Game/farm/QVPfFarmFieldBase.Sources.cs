using Engine;

namespace Game;

/// <summary>What grows on the field.</summary>
public partial class QVPfFarmFieldBase
{
    const float _popupSeconds = 0.25f;
    // Seconds; an hour of the store.
    const float _keptSeconds = 60;

    readonly Dictionary<ulong, QVPfFarmSourceBase> _farmSources = [];
    QVEntityTypePointsBase? _pointsFarmSources;
    QVPfFarmFieldSourceSign? _farmFieldSourceSign;
    QVEntityTypeContainer _designatedFarmSourceType;
    double _emptySince;
    int _growingCount;

    void _SetUpSources()
    {
        _pointsFarmSources = Object.FindOwn("_pointsFarmSources")?.Get<QVEntityTypePointsBase>();
        _farmFieldSourceSign = Object.FindOwn("_farmFieldSourceSign")?.Get<QVPfFarmFieldSourceSign>();
        _farmFieldSourceSign?.ParentFarmFieldRef = this;
        _farmFieldSourceSign?.Show(default);
    }

    void _CleanupSources()
    {
        FarmSource_TryToDestroyAll();
        DesignatedFarmSource_Set(QVEntityTypeContainer.None);
        _pointsFarmSources?.Cleanup();
    }

    public Dictionary<ulong, QVPfFarmSourceBase>.ValueCollection FarmSource_GetAll() => _farmSources.Values;

    /// <summary>Hops to its place on the field.</summary>
    public virtual bool FarmSource_TryToAdd(QVPfFarmSourceBase? farmSource, float delay, float duration, bool ignoreDesignatedType,
        bool restoreFarmSourceScale)
    {
        _VerifyAwake();
        if (farmSource is null || _farmSources.ContainsKey(farmSource.EntityID) || _pointsFarmSources is not { } places || places.IsFull()) return false;
        var type = farmSource.EntityType;
        if (!ignoreDesignatedType && _designatedFarmSourceType.HasValue() && _designatedFarmSourceType != type) return false;
        // All of a field are of one kind.
        foreach (var other in _farmSources.Values)
            if (other.EntityType != type) return false;
        int index = places.TryToOccupyPoint(farmSource, occupyRandomly: false, allowDuplicatePoints: false);
        if (index < 0) return false;

        // An animal stands still until it has landed.
        farmSource.OnFarmSourcePlacingInFarmField(GetFarmFieldBounds(), GetFarmFieldFloorHeight(), delay + duration + 0.25f);
        farmSource.ParentFarmFieldRef = this;
        // What it has given on this field is seen on it.
        farmSource.SetGrowingProcessInSeconds(farmSource.GetCurrentGrowthSeconds());
        farmSource.DO_LocalMove(null, delay, duration, true, places.GetLocalPositionOfIndex(index, type), true, places.GetLocalRotationOfIndex(index, type),
            false, default, yParabola: _Hop(AnimationCurveManager.QVAnimationCurveType.PlaceStock_Level2_LowToHigh));
        if (restoreFarmSourceScale) farmSource.DO_LocalPopup(delay + duration, _popupSeconds, System.Numerics.Vector3.One, localScaleFromZero: false);
        _farmSources[farmSource.EntityID] = farmSource;
        (farmSource as QVPfFarmSourceAnimalBase)?.RefreshSlaughterIndicator();
        if (_farmSources.Count == 1 && !_designatedFarmSourceType.HasValue()) DesignatedFarmSource_Set(type);
        return true;
    }

    static Curve? _Hop(AnimationCurveManager.QVAnimationCurveType type) => Managers.Instance?.AnimCurves.GetAnimationCurveFor(type);

    public virtual bool FarmSource_TryToDestroy(ulong farmSourceID)
    {
        if (!_farmSources.Remove(farmSourceID, out var source)) return false;
        _emptySince = Time.Seconds;
        _pointsFarmSources!.TryToUnoccupyPoint(source, Object);
        source.DestroySelf();
        return true;
    }

    public virtual int FarmSource_TryToDestroyAll()
    {
        ulong[] ids = [.. _farmSources.Keys];
        foreach (ulong id in ids) FarmSource_TryToDestroy(id);
        return ids.Length;
    }

    public QVPfFarmSourceBase? FarmSource_Get(ulong farmSourceID) => _farmSources.GetValueOrDefault(farmSourceID);
    public int FarmSource_GetCount() => _farmSources.Count;

    public bool HasRoomFor(QVEntityTypeContainer source) => RoomFor(source) > 0;

    /// <summary>For so many more. What has withered makes room, and only what lives keeps out others.</summary>
    public int RoomFor(QVEntityTypeContainer source)
    {
        if (Design.EntityWrapper.CanBeAcceptedIn(source) != EntityType) return 0;
        int living = 0;
        foreach (var other in _farmSources.Values)
            if (!other.IsWithered()) living++;
        return living == 0 || DesignatedFarmSource_Get() == source ? FarmSource_GetMaximumCount() - living : 0;
    }

    public int FarmSource_GetMaximumCount()
    {
        _VerifyAwake();
        return _pointsFarmSources?.GetTotalPointCount() ?? 0;
    }

    /// <summary>None when there are none.</summary>
    public List<QVPfFarmSourceBase>? FarmSources_GetFullyGrown()
    {
        List<QVPfFarmSourceBase>? grown = null;
        foreach (var source in _farmSources.Values)
            if (source.IsFullyGrown()) (grown ??= []).Add(source);
        return grown;
    }

    /// <summary>How far the least grown is, in steps of five; 100 without any.</summary>
    public int GetGrownPercent()
    {
        float least = 1;
        foreach (var source in _farmSources.Values)
            if (!source.IsWithered()) least = MathF.Min(least, source.GetCurrentGrowingFactor());
        return (int)(least * 20) * 5;
    }

    /// <summary>True when the last one that can grow has become ripe since the last look.</summary>
    protected virtual bool _ShowGrowth(QVArchiveTypeFarmField record)
    {
        bool isAnyNewlyRipe = false;
        _growingCount = 0;
        foreach (var (id, source) in _farmSources)
        {
            if (record.FarmSource_TryToGet(id) is not { } saved) continue;
            if (saved.CurrentGrowthSeconds != source.GetCurrentGrowthSeconds())
            {
                bool wasRipe = source.IsFullyGrown();
                source.SetGrowingProcessInSeconds(saved.CurrentGrowthSeconds);
                (source as QVPfFarmSourceAnimalBase)?.RefreshSlaughterIndicator();
                isAnyNewlyRipe |= !wasRipe && source.IsFullyGrown();
            }
            if (!saved.IsExhausted && !source.IsFullyGrown()) _growingCount++;
        }
        return isAnyNewlyRipe && _growingCount == 0;
    }

    /// <summary>Nothing grows there, and what it is meant for is neither at hand nor on its way.</summary>
    public bool LacksItsSource() => _farmSources.Count == 0 && _IsOutOfSources;

    bool _IsOutOfSources => _designatedFarmSourceType.HasValue()
        && Stock.ContainerBox_FindWithContentsType(_designatedFarmSourceType) is null && !CityRecord.Order.HasPendingOrder(_designatedFarmSourceType);

    /// <summary>
    /// The staff keep an empty bed for what grew there last, or orders would lack that soon. Only when nobody brings it for an hour,
    /// something scarcer may have the place, unless it is the last one for its kind.
    /// </summary>
    public bool TakesInstead(QVEntityTypeContainer source)
    {
        if (Time.Seconds - _emptySince < _keptSeconds || !LacksItsSource()
            || CityRecord.Silo_GetHarvestOf(source) >= CityRecord.Silo_GetHarvestOf(_designatedFarmSourceType)) return false;
        foreach (var other in Stock.FarmField_GetAll().Values)
            if (other != this && other.DesignatedFarmSource_Get() == _designatedFarmSourceType) return true;
        return false;
    }

    /// <summary>
    /// A new bed is for what the player orders now. Seeds that were there before it are a reserve for other beds: they may have the place when he
    /// has ordered nothing, or nobody brings it for an hour.
    /// </summary>
    public bool IsKeptForNewerThan(QVPfContainerBoxBase box)
    {
        const float TimeToOrder = 20;
        return !_designatedFarmSourceType.HasValue() && box.EntityID < EntityID
            && Time.Seconds - _emptySince < (Stock.ContainerBox_ComesWithSeeds(EntityID) ? _keptSeconds : TimeToOrder)
            && box.PeekItemTypeInBox() is var seeds && QVFarmSourceType.IsTypeCrop(seeds.FarmSourceType) && Stock.GrowsAnywhere(seeds);
    }

    public void BeginEmpty() => _emptySince = Time.Seconds;

    /// <summary>
    /// Where nothing ever grew, there is room for something new: what the goals want to be planted, and what grows nowhere yet though it is
    /// ordered, at hand or asked for by guests. The staff plant more of the old only where enough such fields are left.
    /// </summary>
    public bool IsKeptForOthers(QVEntityTypeContainer source)
    {
        if (_designatedFarmSourceType.HasValue()) return false;
        var wanted = Design.TaskInfo.GetSourceToPlantNext(Saves.PlayerTask.GetCurrentWorkingTaskIndex(), EntityType);
        if (source.FarmSourceType == wanted) return false;
        int free = 0;
        foreach (var field in Stock.FarmField_GetAll().Values)
            if (field.EntityType == EntityType && !field.DesignatedFarmSource_Get().HasValue()) free++;
        bool isNew = !Stock.GrowsAnywhere(source);
        CityRecord.Needs_LookRound();
        foreach (var type in QVFarmSourceType.GetAllTypes())
            if (type != source.FarmSourceType && Design.EntityWrapper.CanBeAcceptedIn(type) == EntityType && !Stock.GrowsAnywhere(type)
                && (type == wanted || !isNew && Stock.IsToBePlanted(type))) free--;
        return free <= 0;
    }

    /// <summary>The one kind that the field is meant for.</summary>
    public QVEntityTypeContainer DesignatedFarmSource_Get() => _designatedFarmSourceType;

    public void DesignatedFarmSource_Set(QVEntityTypeContainer farmSourceType)
    {
        if (_designatedFarmSourceType == farmSourceType) return;
        _VerifyAwake();
        (_designatedFarmSourceType, _emptySince) = (farmSourceType, Time.Seconds);
        _farmFieldSourceSign?.Show(farmSourceType);
        if (farmSourceType.HasValue()) _farmFieldSourceSign?.DO_LocalPopup(0, _popupSeconds, System.Numerics.Vector3.One, localScaleFromZero: true);
    }
}
