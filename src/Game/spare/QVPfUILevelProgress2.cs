using Engine;

namespace Game;

/// <summary>The level that is played now and those after it; hard ones have a frame.</summary>
public sealed class QVPfUILevelProgress2 : Component
{
    public QVPfUILevelProgress2Item[] _levelProgressItems = [];

    public int GetProgressCount() => _levelProgressItems.Length;

    public void SetLevelNumber(int currentLevel, IReadOnlyDictionary<int, DescriptorElement.QVLevelDifficulty> levelDifficulty)
    {
        for (int i = 0; i < _levelProgressItems.Length; i++)
        {
            _levelProgressItems[i].SetLevelNumber(currentLevel + i);
            _levelProgressItems[i].SetDifficulty(levelDifficulty.GetValueOrDefault(currentLevel + i));
        }
    }
}
