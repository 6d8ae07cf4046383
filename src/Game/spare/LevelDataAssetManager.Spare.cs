namespace Game;

public sealed partial class LevelDataAssetManager
{
    public int GetTotalLevelAssetCount(DescriptorElement.QVGameMode mode) => _totalAssetCount.GetValueOrDefault(mode);

    /// <summary>Levels beyond the last text begin again with the first; -1 when there is none.</summary>
    public int VirtualLevelIndexToRealLevelIndex(DescriptorElement.QVGameMode mode, int virtualIndex) =>
        GetTotalLevelAssetCount(mode) is > 0 and var count ? virtualIndex % count : -1;

    public QVJSONLevelData? GetLevelDataAssetByVirtualLevelIndex(DescriptorElement.QVGameMode mode, int virtualIndex) =>
        VirtualLevelIndexToRealLevelIndex(mode, virtualIndex) is >= 0 and var real ? GetLevelDataAssetByRealLevelIndex(mode, real) : null;
}
