/*
 * Keeps the plants or animals of a field, listed by id and each on a point of its own.
 * FarmSource_TryToAdd admits only one kind, and the first one admitted also designates that kind
 * for the field if none was set. _ShowGrowth later carries the saved growth over to what is seen.
 * The designation is kept apart from the sources, so it outlives them until it is set anew.
 */
using Engine;

namespace Game;

/// <summary>What grows on the field.</summary>
public partial class QVPfFarmFieldBase
{
    const float _popupSeconds = 0.25f;

    /// <summary>
    /// Keyed by EntityID, which must be set before adding and stay the same while the source is
    /// here.
    /// </summary>
    readonly Dictionary<ulong, QVPfFarmSourceBase> _farmSources = [];
    QVEntityTypePointsBase? _pointsFarmSources;
    QVPfFarmFieldSourceSign? _farmFieldSourceSign;
    QVEntityTypeContainer _designatedFarmSourceType;

    void _SetUpSources()
    {
        _pointsFarmSources = Object.FindOwn("_pointsFarmSources")?.Get<QVEntityTypePointsBase>();
        _farmFieldSourceSign = Object.FindOwn("_farmFieldSourceSign")?.Get<QVPfFarmFieldSourceSign>();
        _farmFieldSourceSign?.ParentFarmFieldRef = this;
        // Shown directly, because DesignatedFarmSource_Set returns early when the type does not
        // change.
        _farmFieldSourceSign?.Show(default);
    }

    void _CleanupSources()
    {
        // Destroying the sources does not touch the designation, so it is cleared on its own. The
        // points come last, after each source has given back its own.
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
        // Everything that can refuse comes before a point is occupied, so a refusal leaves field
        // and source as they were.
        if (farmSource is null || _farmSources.ContainsKey(farmSource.EntityID) || _pointsFarmSources is not { } places || places.IsFull()) return false;
        var type = farmSource.EntityType;
        // Callers can pass over the designation, but not the check below against those already
        // here.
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
        // The popup waits for the landing: with a delay of 0.2 and a flight of 0.5 it starts after
        // 0.7 seconds.
        if (restoreFarmSourceScale) farmSource.DO_LocalPopup(delay + duration, _popupSeconds, System.Numerics.Vector3.One, localScaleFromZero: false);
        _farmSources[farmSource.EntityID] = farmSource;
        (farmSource as QVPfFarmSourceAnimalBase)?.RefreshSlaughterIndicator();
        // Only the first source does this, and only on a field without a kind; a designation made
        // earlier stays.
        if (_farmSources.Count == 1 && !_designatedFarmSourceType.HasValue()) DesignatedFarmSource_Set(type);
        return true;
    }

    /// <summary>
    /// Also serves the produce. Without Managers the move gets no curve.
    /// </summary>
    static Curve? _Hop(AnimationCurveManager.QVAnimationCurveType type) => Managers.Instance?.AnimCurves.GetAnimationCurveFor(type);

    public virtual bool FarmSource_TryToDestroy(ulong farmSourceID)
    {
        if (!_farmSources.Remove(farmSourceID, out var source)) return false;
        // A source is listed only after it got a point, so the points surely exist here.
        _pointsFarmSources!.TryToUnoccupyPoint(source, Object);
        source.DestroySelf();
        return true;
    }

    public virtual int FarmSource_TryToDestroyAll()
    {
        // The ids are copied, because each call removes an entry from the dictionary.
        ulong[] ids = [.. _farmSources.Keys];
        foreach (ulong id in ids) FarmSource_TryToDestroy(id);
        return ids.Length;
    }

    public QVPfFarmSourceBase? FarmSource_Get(ulong farmSourceID) => _farmSources.GetValueOrDefault(farmSourceID);
    public int FarmSource_GetCount() => _farmSources.Count;

    public int FarmSource_GetMaximumCount()
    {
        _VerifyAwake();
        // Counts free and taken points alike; 0 without any points.
        return _pointsFarmSources?.GetTotalPointCount() ?? 0;
    }

    /// <summary>None when there are none.</summary>
    public List<QVPfFarmSourceBase>? FarmSources_GetFullyGrown()
    {
        // Made only when the first ripe one turns up, so that null stands for none.
        List<QVPfFarmSourceBase>? grown = null;
        foreach (var source in _farmSources.Values)
            if (source.IsFullyGrown()) (grown ??= []).Add(source);
        return grown;
    }

    public bool IsAnythingGrowing()
    {
        // Withered ones no longer count as growing, nor do ripe ones.
        foreach (var source in _farmSources.Values)
            if (!source.IsWithered() && !source.IsFullyGrown()) return true;
        return false;
    }

    /// <summary>True when the last one that can grow has become ripe since the last look.</summary>
    protected virtual bool _ShowGrowth(QVArchiveTypeFarmField record)
    {
        // Both flags are needed: of two plants, the first to ripen gives false while the other
        // still grows; when the second ripens, the result is true, once.
        bool isAnyNewlyRipe = false, isAnyGrowing = false;
        foreach (var (id, source) in _farmSources)
        {
            // A source without a record is passed over and holds back nothing.
            if (record.FarmSource_TryToGet(id) is not { } saved) continue;
            if (saved.CurrentGrowthSeconds != source.GetCurrentGrowthSeconds())
            {
                // Read before the new growth is set; afterwards one could not tell newly ripe from
                // long ripe.
                bool wasRipe = source.IsFullyGrown();
                source.SetGrowingProcessInSeconds(saved.CurrentGrowthSeconds);
                (source as QVPfFarmSourceAnimalBase)?.RefreshSlaughterIndicator();
                isAnyNewlyRipe |= !wasRipe && source.IsFullyGrown();
            }
            // Judged for unchanged sources too, since one that still grows must hold back the
            // result. Exhausted ones do not.
            isAnyGrowing |= !saved.IsExhausted && !source.IsFullyGrown();
        }
        return isAnyNewlyRipe && !isAnyGrowing;
    }

    /// <summary>The one kind that the field is meant for.</summary>
    public QVEntityTypeContainer DesignatedFarmSource_Get() => _designatedFarmSourceType;

    public void DesignatedFarmSource_Set(QVEntityTypeContainer farmSourceType)
    {
        // Setting the same kind again neither redraws the sign nor repeats its popup.
        if (_designatedFarmSourceType == farmSourceType) return;
        _VerifyAwake();
        _designatedFarmSourceType = farmSourceType;
        _farmFieldSourceSign?.Show(farmSourceType);
        // Only a real kind pops up; clearing the designation just changes the sign.
        if (farmSourceType.HasValue()) _farmFieldSourceSign?.DO_LocalPopup(0, _popupSeconds, System.Numerics.Vector3.One, localScaleFromZero: true);
    }
}
