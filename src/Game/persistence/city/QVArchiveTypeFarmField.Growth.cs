namespace Game;

/// <summary>
/// Growth. The field remembers when it was last brought up to date on the clock of played seconds, and works out what
/// has grown since then in steps from event to event: a source is ripe, or the feed runs out. Every change of the field
/// first applies the time that has passed.
/// </summary>
public sealed partial class QVArchiveTypeFarmField
{
    const float GrowthSecondTolerance = 0.01f, LeastAmount = 0.01f;
    const float ForcedStep = 0.001f;
    const double NeverUpdated = -1;

    readonly Dictionary<ulong, QVArchiveTypeFarmSource> _farmSources = [];
    readonly HashSet<ulong> _grown = [];
    float _specialFeedRemainingWorldSeconds, _specialFeedBoostMultiplier = 2;
    float _resource_CurrentAmount;
    double _resourceLastUpdatePlayedWorldSeconds = NeverUpdated;

    // None while no city runs.
    static double? PlayedWorldSeconds => QVGameManager.Instance?.DayAndNight is { } clock ? Math.Max(clock._runtimeTotalPlayedWorldSeconds, 0) : null;

    static float GameSecondsPerWorldSecond => Design.StoreOption.ConvertWorldSecondsToGameSeconds(1);

    public static bool IsFarmSourceFullyGrown(float currentGrowthSeconds, float growthDuration) =>
        MathF.Abs(currentGrowthSeconds - growthDuration) < GrowthSecondTolerance || currentGrowthSeconds >= growthDuration;

    public IReadOnlyDictionary<ulong, QVArchiveTypeFarmSource> FarmSource_GetAll() => _farmSources;

    public int FarmSource_GetCurrentCount() => _farmSources.Count;

    public QVArchiveTypeFarmSource? FarmSource_TryToGet(ulong id) => _farmSources.GetValueOrDefault(id);

    /// <summary>Feed of a cage, water of a bed or an orchard.</summary>
    public float GetCurrentResourceAmount() => _resource_CurrentAmount;

    public float GetGrowthBoostRemainingWorldSeconds() => MathF.Max(_specialFeedRemainingWorldSeconds, 0);

    /// <summary>Brings the field up to the clock. Gives the ids of the sources that grew, until the next call, or none.</summary>
    /// <param name="isFarmFieldStatusChanged">Everything that can grow is ripe now.</param>
    public HashSet<ulong>? Util_UpdateFeeding(out bool isFarmFieldStatusChanged)
    {
        isFarmFieldStatusChanged = false;
        if (PlayedWorldSeconds is not { } now) return null;
        float elapsed = _resourceLastUpdatePlayedWorldSeconds < 0 ? 0 : (float)(now - _resourceLastUpdatePlayedWorldSeconds);
        _resourceLastUpdatePlayedWorldSeconds = now;
        if (!(elapsed > 0)) return null;
        _grown.Clear();
        isFarmFieldStatusChanged = _Util_UpdateGrowth(elapsed);
        return _grown.Count > 0 ? _grown : null;
    }

    // True when everything that can grow became ripe.
    bool _Util_UpdateGrowth(float elapsedWorldSeconds)
    {
        bool isAllRipe = false;
        float gameSpeed = GameSecondsPerWorldSecond;
        // Each cycle ends with an event; the bound holds whatever the numbers are.
        for (int cyclesLeft = 4 * _farmSources.Count + 17; cyclesLeft > 0 && elapsedWorldSeconds > 0; cyclesLeft--)
        {
            bool isBoosted = _specialFeedRemainingWorldSeconds > 0;
            float boost = _Boost;
            var (candidates, growing, consumption, untilNextRipe) = _CountGrowing(gameSpeed, boost);
            if (growing == 0) break;

            float step = MathF.Min(untilNextRipe, elapsedWorldSeconds);
            if (!isBoosted)
            {
                if (_resource_CurrentAmount <= 0 || consumption <= 0) break;
                step = MathF.Min(step, _resource_CurrentAmount / (gameSpeed * consumption));
            }
            // Too short to count: move on by a little, once.
            bool isForced = step < float.Epsilon;
            if (isForced) step = ForcedStep;
            if (!isBoosted) _resource_CurrentAmount = _OrNothing(_resource_CurrentAmount - consumption * (gameSpeed * step));
            isAllRipe |= _Grow(boost * (gameSpeed * step)) >= candidates;
            elapsedWorldSeconds -= step;
            if (isForced) break;
        }
        return isAllRipe;
    }

    float _Boost => _specialFeedRemainingWorldSeconds > 0 && _specialFeedBoostMultiplier > 0 ? _specialFeedBoostMultiplier : 1;

    // Candidates are not spent yet; only those of them that are not ripe grow, eat and are waited for.
    (int Candidates, int Growing, float Consumption, float UntilNextRipe) _CountGrowing(float gameSpeed, float boost)
    {
        var (candidates, growing, consumption, untilNextRipe) = (0, 0, 0f, float.MaxValue);
        foreach (var source in _farmSources.Values)
        {
            if (source.IsExhausted) continue;
            candidates++;
            float duration = _GrowthDurationOf(source);
            if (IsFarmSourceFullyGrown(source.CurrentGrowthSeconds, duration)) continue;
            growing++;
            consumption += Design.EntityWrapper.Util_GetFeedConsumptionRateInWorldTime(source.EntityType) / gameSpeed;
            untilNextRipe = MathF.Min(untilNextRipe, (duration - source.CurrentGrowthSeconds) / (gameSpeed * boost));
        }
        return (candidates, growing, consumption, untilNextRipe);
    }

    // How many are ripe afterwards.
    int _Grow(float gameSeconds)
    {
        int ripe = 0;
        foreach (var (id, source) in _farmSources)
        {
            if (source.IsExhausted) continue;
            float duration = _GrowthDurationOf(source);
            source.CurrentGrowthSeconds += gameSeconds;
            if (IsFarmSourceFullyGrown(source.CurrentGrowthSeconds, duration))
            {
                source.CurrentGrowthSeconds = duration;
                ripe++;
            }
            _grown.Add(id);
        }
        return ripe;
    }

    static float _GrowthDurationOf(QVArchiveTypeFarmSource source) =>
        Design.EntityWrapper.Util_GetGrowingDurationInWorldTime(source.EntityType) * GameSecondsPerWorldSecond;

    // A crumb counts as nothing.
    static float _OrNothing(float amount) => amount <= LeastAmount ? 0 : amount;

    // Applies the time that has passed with the old state. False while no city runs.
    bool _SyncFeedingBeforeFarmSourceMutation()
    {
        Util_UpdateFeeding(out _);
        return PlayedWorldSeconds is not null;
    }

    /// <summary>Without an upper bound: who fills the field knows its size.</summary>
    public bool SafelyAddResourceAmount(float addAmount)
    {
        if (!(addAmount > 0) || !_SyncFeedingBeforeFarmSourceMutation()) return false;
        _resource_CurrentAmount += addAmount;
        return true;
    }

    /// <summary>Adds boost time to what is left; the new speed holds for all of it. Boosted sources need no feed.</summary>
    public void ApplyGrowthBoost(float durationWorldSeconds, float growthSpeedMultiply)
    {
        if (!(durationWorldSeconds > 0)) return;
        _SyncFeedingBeforeFarmSourceMutation();
        _specialFeedRemainingWorldSeconds = MathF.Max(_specialFeedRemainingWorldSeconds + durationWorldSeconds, 0);
        _specialFeedBoostMultiplier = MathF.Max(growthSpeedMultiply, 1);
    }

    /// <summary>True when the shown time changed.</summary>
    public bool SpecialFeed_TickRemainedWorldSeconds(float deltaTime)
    {
        if (deltaTime <= 0 || _specialFeedRemainingWorldSeconds <= 0) return false;
        float before = _specialFeedRemainingWorldSeconds;
        _specialFeedRemainingWorldSeconds = _OrNothing(before - deltaTime);
        return !AfxGlobal.IsNumberAlmostSame(before, _specialFeedRemainingWorldSeconds);
    }

    public bool FarmSource_SafelyAdd(ulong idFarmSource, QVFarmSourceType.QVType farmSourceType)
    {
        if (idFarmSource == 0 || farmSourceType == QVFarmSourceType.QVType.None || _farmSources.ContainsKey(idFarmSource)) return false;
        _SyncFeedingBeforeFarmSourceMutation();
        var source = new QVArchiveTypeFarmSource
        {
            FarmSourceType = farmSourceType,
            FarmSourceStatus = QVFarmSourceStatus.QVType.Common_Placed,
            PlantedTime = _GetCurrentGameTimeOrNone(),
        };
        source.MaximumHarvestCount = Design.EntityWrapper.Util_GetMaximumHarvestCount(source.EntityType);
        _farmSources[idFarmSource] = source;
        return true;
    }

    // The moment on the store's clock, within the working hours.
    static QVGameTimeData _GetCurrentGameTimeOrNone()
    {
        if (QVGameManager.Instance?.DayAndNight is not { } clock || !clock._runtimeGameTime.HasValue()) return QVGameTimeData.None;
        var time = clock._runtimeGameTime;
        time.ElapsedSecond = ArchiveGlobalDayAndNight.ClampElapsedSecondsToWorkingHour(time.ElapsedSecond);
        return time;
    }

    public bool FarmSource_SafelyRemove(ulong id)
    {
        if (!_farmSources.ContainsKey(id)) return false;
        _SyncFeedingBeforeFarmSourceMutation();
        return _farmSources.Remove(id);
    }

    public int FarmSource_SafelyRemoveMany(IReadOnlyCollection<ulong> ids)
    {
        if (!_HoldsAnyOf(ids) || !_SyncFeedingBeforeFarmSourceMutation()) return 0;
        int count = 0;
        foreach (ulong id in ids)
            if (_farmSources.Remove(id)) count++;
        return count;
    }

    public int FarmSource_SafelyRemoveAll()
    {
        _SyncFeedingBeforeFarmSourceMutation();
        int count = _farmSources.Count;
        _farmSources.Clear();
        return count;
    }

    public int FarmSource_SetSafelyGrowthSecondsMany(IReadOnlyCollection<ulong> ids, float growthSeconds)
    {
        if (!_HoldsAnyOf(ids) || !_SyncFeedingBeforeFarmSourceMutation()) return 0;
        int count = 0;
        foreach (ulong id in ids)
        {
            if (FarmSource_TryToGet(id) is not { } source) continue;
            source.CurrentGrowthSeconds = MathF.Max(growthSeconds, 0);
            count++;
        }
        return count;
    }

    bool _HoldsAnyOf(IReadOnlyCollection<ulong> ids)
    {
        foreach (ulong id in ids)
            if (_farmSources.ContainsKey(id)) return true;
        return false;
    }

    /// <summary>What a bed or an orchard waits for. Cages have no status.</summary>
    public QVFarmFieldStatus.QVType Util_GetCurrentFarmFieldStatus()
    {
        if (QVInteractableType.IsTypeFarmFieldAnimal(EntityIdentifier.EntityType.InteractableType)) return QVFarmFieldStatus.QVType.None;
        int candidates = 0, ripe = 0;
        foreach (var source in _farmSources.Values)
        {
            if (IsWithered(source)) return QVFarmFieldStatus.QVType.Crop_Withered;
            if (source.IsExhausted) continue;
            candidates++;
            if (source.CurrentGrowthSeconds > 0 && IsFarmSourceFullyGrown(source.CurrentGrowthSeconds, _GrowthDurationOf(source))) ripe++;
        }
        if (_farmProduces.Count > 0) return QVFarmFieldStatus.QVType.Crop_ReadyToCollect;
        if (candidates == 0) return QVFarmFieldStatus.QVType.None;
        return ripe == candidates ? QVFarmFieldStatus.QVType.Crop_ReadyToHarvest : QVFarmFieldStatus.QVType.Crop_Growing;
    }

    public bool HasWitheredSource()
    {
        foreach (var source in _farmSources.Values)
            if (IsWithered(source)) return true;
        return false;
    }

    /// <summary>Some kinds wither with their last harvest; the others just go.</summary>
    internal static bool IsWithered(QVArchiveTypeFarmSource source) =>
        source.FarmSourceStatus == QVFarmSourceStatus.QVType.Common_Withered
        || source.IsExhausted && Design.EntityWrapper.Util_CanBeWitheredOnMaxHarvest(source.EntityType);
}
