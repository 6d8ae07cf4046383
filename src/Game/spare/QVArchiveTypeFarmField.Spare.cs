/*
 * Applies the field's bulk growth change to one source, draws down its resource and looks up what
 * it holds.
 */
namespace Game;

/// <summary>A single plant or animal.</summary>
public sealed partial class QVArchiveTypeFarmField
{
    public bool FarmSource_SetSafelyGrowthSeconds(ulong idFarmSource, float growthSeconds) => FarmSource_SetSafelyGrowthSecondsMany([idFarmSource], growthSeconds) > 0;

    public bool SafelyDecreaseResourceAmount(float amountToDecrease)
    {
        // The negated comparison refuses NaN as well as zero and less. The synchronisation must
        // succeed before the amount may change.
        if (!(amountToDecrease > 0) || !_SyncFeedingBeforeFarmSourceMutation()) return false;
        bool hadSome = _resource_CurrentAmount > 0;
        _resource_CurrentAmount = _OrNothing(_resource_CurrentAmount - amountToDecrease);
        // Tells whether there was any before, not whether it covered the request.
        return hadSome;
    }

    /// <summary>The kind of the first source; None for an empty field.</summary>
    public QVFarmSourceType.QVType Util_GetCurrentFarmSourceType()
    {
        foreach (var source in _farmSources.Values) return source.FarmSourceType;
        return QVFarmSourceType.QVType.None;
    }
}
