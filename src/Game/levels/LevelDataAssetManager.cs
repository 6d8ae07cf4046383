/*
 * Counts the data texts of the Normal mode at start and reads a single one on request. Callers
 * count levels from 0 while the file names count from 1, so index 0 reads the text numbered 1.
 */
using Engine;

namespace Game;

/// <summary>Finds the data texts of the levels, numbered from 1 without gaps.</summary>
public sealed partial class LevelDataAssetManager : Component, IGameManager
{
    readonly Dictionary<DescriptorElement.QVGameMode, int> _totalAssetCount = [];

    public ManagerStatus status { get; private set; }

    public void Initialize()
    {
        const DescriptorElement.QVGameMode Mode = DescriptorElement.QVGameMode.Normal;
        _totalAssetCount[Mode] = VirtualLevels.CountNumbered(number => ContentFiles.Exists(_PathOf(Mode, number)));
        status = ManagerStatus.Started;
    }

    static string _PathOf(DescriptorElement.QVGameMode mode, int number) => mode == DescriptorElement.QVGameMode.Normal
        ? $"{Define.LevelDataAssetFolderNameNormal}/{Define.LevelAssetDataFileName}{number}{Define.LevelAssetDataFileExtension}" : "";

    public QVJSONLevelData? GetLevelDataAssetByRealLevelIndex(DescriptorElement.QVGameMode mode, int realIndex)
    {
        // The result is null for a missing or unreadable text, so the index is set only on a level
        // that was really read.
        var data = QVJSONLevelData.JsonToObject(ContentFiles.ReadText(_PathOf(mode, realIndex + 1)));
        data?.SetRealLevelIndex(realIndex);
        return data;
    }
}
