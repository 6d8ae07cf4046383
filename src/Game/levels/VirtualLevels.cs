/*
 * Leads the player from one level template to the next while a separate level number counts up.
 * Two saved records work together: one holds a list of real level indices to play, the other the
 * place in that list and what was last cleared. Names and options must be set before Initialize,
 * which loads both records and makes a new list when the loaded one does not fit. After a win,
 * NotifyCurrentLevelCleared must come before MoveToNextVirtualLevel, which chooses by the counts
 * it saved. Real indices count from 0, template files from 1.
 */
using Engine;

namespace Game;

/// <summary>
/// The player's way through the levels: a number that only grows, led to the real levels by a saved order, which is
/// made anew when all have been played.
/// </summary>
public sealed partial class VirtualLevels
{
    public enum LevelType { None = -1, LevelNormal = 0, LevelBonus = 1 }

    /// <summary>Names of the two save files, the folders of the level templates and how each begins.</summary>
    public readonly partial record struct QVVirtualLevelFileNameInfo(
        string ArchiveNameOrder, string ArchiveNameStatus, string LevelFolderName, string LevelBonusFolderName, string LevelFileNamePrefix)
    {
    }

    const int MostLevels = 10000;

    readonly ArchiveVirtualLevelOrder _archiveVirtualLevelOrder = new();
    readonly ArchiveVirtualLevelStatus _archiveVirtualLevelStatus = new();
    QVVirtualLevelFileNameInfo _fileNameInfo;
    LevelType _currentPlayingLevelType = LevelType.LevelNormal;
    int _currentBonusRealLevelIndex = -1, _totalBonusLevelCount;

    /// <summary>Every so many levels one is a bonus level, when they are in use.</summary>
    public int BONUS_LEVEL_PERIOD = 5;
    /// <summary>Levels at the start that are not played again.</summary>
    public int _EXCLUDING_LEVEL_COUNT_WHEN_LEVEL_REUSING;
    /// <summary>
    /// Shuffling is looked at only while the order is rebuilt, so a change shows with the next
    /// rebuild.
    /// </summary>
    public bool _UseBonusLevel, _shuffleLevels;
    public int currentPlayingVirtualLevelIndex;

    public void InitializeFileName(QVVirtualLevelFileNameInfo nameInfo) => _fileNameInfo = nameInfo;

    public void Initialize()
    {
        Cleanup();
        int totalReal = _CalculateMaxLevelInFolder(_fileNameInfo.LevelFolderName);
        _totalBonusLevelCount = _CalculateMaxLevelInFolder(_fileNameInfo.LevelBonusFolderName);
        var (order, status) = (_archiveVirtualLevelOrder, _archiveVirtualLevelStatus);
        status.Load(_fileNameInfo.ArchiveNameStatus);
        order.Load(_fileNameInfo.ArchiveNameOrder);
        // The type of the level is not saved but worked out again from the clear count. With a
        // period of 5, four normal clears make the fifth level a bonus, also after a restart.
        _currentPlayingLevelType = _UseBonusLevel && status.levelClearCountAfterLastBonusLevel >= BONUS_LEVEL_PERIOD - 1 ? LevelType.LevelBonus : LevelType.LevelNormal;
        _currentBonusRealLevelIndex = _NextBonusLevel();
        currentPlayingVirtualLevelIndex = status.lastClearedVirtualLevelIndex + 1;

        // Levels were added or removed while some are still unplayed. With 10 levels played and 12
        // there now, 9 + 1 < 12 and 12 != 10, so the new ones come next. Once all are played, a
        // running replay order is left alone.
        bool isNew = status.lastClearedRealLevelIndex + 1 < totalReal && totalReal != order.totalUsedRealLevelCount;
        // A damaged order would lead to a level that does not exist, at every start.
        bool isDamaged = status.currentIndexInLevelOrder < 0 || order.realLevelIndexOrder.Exists(level => level < 0 || level >= totalReal);
        if (isNew || isDamaged || status.currentIndexInLevelOrder >= order.realLevelIndexOrder.Count) _RebuildRealLevelIndexOrder(totalReal);
    }

    /// <summary>Levels are numbered from 1 without gaps.</summary>
    int _CalculateMaxLevelInFolder(string folder) => CountNumbered(number => Templates.Has($"{folder}/{_fileNameInfo.LevelFileNamePrefix}{number}"));

    /// <summary>How many numbers from 1 on exist. What lies behind a gap does not count.</summary>
    public static int CountNumbered(Func<int, bool> exists)
    {
        // Templates 1, 2 and 4 give 2. The upper bound ends the count even if the test keeps
        // saying yes.
        int count = 0;
        while (count < MostLevels && exists(count + 1)) count++;
        return count;
    }

    void _RebuildRealLevelIndexOrder(int total)
    {
        var (order, status) = (_archiveVirtualLevelOrder, _archiveVirtualLevelStatus);
        order.Clear();
        bool allPlayed = status.lastClearedRealLevelIndex >= total - 1;
        // Unplayed levels come first: with 10 levels and index 3 cleared last, the order is 4 to
        // 9. When index 9 is cleared, all are played, and with 3 excluded the order is 3 to 9.
        // Math.Max keeps a damaged negative index from starting below 0.
        for (int level = allPlayed ? _EXCLUDING_LEVEL_COUNT_WHEN_LEVEL_REUSING : Math.Max(status.lastClearedRealLevelIndex, -1) + 1; level < total; level++)
            order.realLevelIndexOrder.Add(level);
        // Only replays are shuffled; new levels keep their rising order. The factor falls as the
        // total grows: 100 levels give 500, 101 give 404.
        if (allPlayed && _shuffleLevels)
            UtilShuffler.ShuffleList(order.realLevelIndexOrder, total * total switch { <= 100 => 5, <= 300 => 4, <= 600 => 3, <= 1000 => 2, _ => 1 });
        // Initialize compares this total with the templates it finds, and _MoveInOrder rebuilds
        // from it without counting them again.
        order.totalUsedRealLevelCount = total;
        status.currentIndexInLevelOrder = 0;
        order.Save();
        status.Save();
    }

    void _MoveInOrder()
    {
        int next = _archiveVirtualLevelStatus.currentIndexInLevelOrder + 1;
        if (next < _archiveVirtualLevelOrder.realLevelIndexOrder.Count)
        {
            _archiveVirtualLevelStatus.currentIndexInLevelOrder = next;
            _archiveVirtualLevelStatus.Save();
        }
        else _RebuildRealLevelIndexOrder(_archiveVirtualLevelOrder.totalUsedRealLevelCount);
    }

    int _NextBonusLevel()
    {
        // Bonus levels go round: with 3 of them, index 2 is followed by 0. Without any, the answer
        // is 0 too.
        int next = _archiveVirtualLevelStatus.lastClearedBonusRealLevelIndex + 1;
        return next < _totalBonusLevelCount ? next : 0;
    }

    public int GetCurrentPlayingLevelIndexInOrder() => _archiveVirtualLevelStatus.currentIndexInLevelOrder;

    /// <summary>-1 when the position in the order lies outside it.</summary>
    public int GetCurrentRealLevelIndex()
    {
        int place = GetCurrentPlayingLevelIndexInOrder();
        return place >= 0 && place < _archiveVirtualLevelOrder.realLevelIndexOrder.Count ? _archiveVirtualLevelOrder.realLevelIndexOrder[place] : -1;
    }

    /// <summary>
    /// A normal level without a valid place in the order gives an empty path.
    /// </summary>
    public string GetPathOfCurrentPlayingLevel() => _currentPlayingLevelType switch
    {
        LevelType.LevelBonus => $"{_fileNameInfo.LevelBonusFolderName}/{_fileNameInfo.LevelFileNamePrefix}{_currentBonusRealLevelIndex + 1}",
        LevelType.LevelNormal when GetCurrentRealLevelIndex() is >= 0 and var level => $"{_fileNameInfo.LevelFolderName}/{_fileNameInfo.LevelFileNamePrefix}{level + 1}",
        _ => "",
    };

    public bool IsCurrentLevelBonus() => _currentPlayingLevelType == LevelType.LevelBonus;

    public void NotifyCurrentLevelCleared()
    {
        var status = _archiveVirtualLevelStatus;
        if (IsCurrentLevelBonus())
        {
            status.lastClearedBonusRealLevelIndex = _currentBonusRealLevelIndex;
            status.levelClearCountAfterLastBonusLevel = 0;
        }
        else
        {
            int level = GetCurrentRealLevelIndex();
            if (level < 0) return;
            // Replays must not lower this mark, since the rebuild tells by it whether all levels
            // have been played.
            status.lastClearedRealLevelIndex = Math.Max(status.lastClearedRealLevelIndex, level);
            status.lastClearedVirtualLevelIndex = currentPlayingVirtualLevelIndex;
            status.levelClearCountAfterLastBonusLevel++;
        }
        status.Save();
    }

    public void MoveToNextVirtualLevel()
    {
        // Before a bonus level the place in the order stays on the normal level just cleared; it
        // moves on when the bonus level is left.
        if (_UseBonusLevel && !IsCurrentLevelBonus() && _archiveVirtualLevelStatus.levelClearCountAfterLastBonusLevel >= BONUS_LEVEL_PERIOD - 1)
        {
            _currentPlayingLevelType = LevelType.LevelBonus;
            _currentBonusRealLevelIndex = _NextBonusLevel();
        }
        else
        {
            _MoveInOrder();
            _currentPlayingLevelType = LevelType.LevelNormal;
        }
        currentPlayingVirtualLevelIndex++;
    }

    /// <summary>
    /// Drops only the order. The status keeps what was cleared, and from that a new order can be
    /// made.
    /// </summary>
    public void Cleanup()
    {
        _archiveVirtualLevelOrder.Clear();
        _archiveVirtualLevelOrder.Save();
    }
}
