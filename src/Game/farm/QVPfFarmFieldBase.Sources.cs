namespace Game;

/// <summary>What grows on the field.</summary>
public partial class QVPfFarmFieldBase
{
    /// <summary>Hops to its place on the field.</summary>
    public virtual bool FarmSource_TryToAdd(QVPfFarmSourceBase? farmSource, float delay, float duration, bool ignoreDesignatedType,
        bool restoreFarmSourceScale) => false;
    public virtual bool FarmSource_TryToDestroy(ulong farmSourceID) => false;
    public QVPfFarmSourceBase? FarmSource_Get(ulong farmSourceID) => null;
    public int FarmSource_GetCount() => 0;
    /// <summary>One source for each authored point.</summary>
    public int FarmSource_GetMaximumCount() => Object.Parts("_pointsFarmSources").Count;
    public List<QVPfFarmSourceBase>? FarmSources_GetFullyGrown() => null;

    /// <summary>The one kind that the field is meant for.</summary>
    public QVEntityTypeContainer DesignatedFarmSource_Get() => QVEntityTypeContainer.None;
    public void DesignatedFarmSource_Set(QVEntityTypeContainer farmSourceType) { }
}
