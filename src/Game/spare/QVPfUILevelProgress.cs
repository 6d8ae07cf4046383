using Engine;

namespace Game;

/// <summary>The stages of a level in a row, with a picture at the first and the last.</summary>
public sealed class QVPfUILevelProgress : Component
{
    /// <summary>Those between the first and the last.</summary>
    public QVPfUILevelProgressItem[] _levelProgressItems = [];
    public QVPfUILevelProgressItem? _levelProgressBegin, _levelProgressEnd;

    protected override void OnCreate()
    {
        foreach (var item in _levelProgressItems) item.ShowIcon(false);
        _levelProgressBegin?.ShowIcon(true);
        _levelProgressEnd?.ShowIcon(true);
    }

    public void ShowProgress(bool show) => Object.SetActive(show);

    public void Reset()
    {
        foreach (var item in _levelProgressItems) item.SetStatusNotPassed();
    }

    /// <param name="count">All stages, the first and the last among them.</param>
    public void SetProgressCount(int count)
    {
        Reset();
        for (int i = 0; i < _levelProgressItems.Length; i++) _levelProgressItems[i].ShowObject(i < count - 2);
    }

    public void SetPassedCount(int count)
    {
        Reset();
        Mark(_levelProgressBegin);
        foreach (var item in _levelProgressItems)
            if (item.IsVisible()) Mark(item);
        Mark(_levelProgressEnd);

        void Mark(QVPfUILevelProgressItem? item)
        {
            if (item is null) return;
            if (count-- > 0) item.SetStatusPassed();
            else item.SetStatusNotPassed();
        }
    }

    public void SetIconForBegin(Sprite? sprite) => _levelProgressBegin?.SetIcon(sprite);
    public void SetIconForEnd(Sprite? sprite) => _levelProgressEnd?.SetIcon(sprite);
}
