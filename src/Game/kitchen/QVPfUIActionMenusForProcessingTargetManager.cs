using System.Numerics;
using Engine;

namespace Game;

/// <summary>All that the machine can make, in a row that scrolls where it is too long.</summary>
public sealed class QVPfUIActionMenusForProcessingTargetManager : Component
{
    const float _pageSeconds = 0.3f;

    public ScrollView? _scrollRect;
    /// <summary>They show only where there is more to see.</summary>
    public QVPfUISimpleButton? _btnBack, _btnForward;

    // Free ones sleep behind the shown ones.
    readonly List<QVPfUIActionMenusForProcessingTargetItem> _allItems = [];
    int _count;

    /// <summary>The item, and where the finger is.</summary>
    public Action<QVPfUIActionMenusForProcessingTargetItem, Vector2>? OnItemDragBegin { get; set; }
    public Action<QVPfUIActionMenusForProcessingTargetItem, Vector2>? OnItemDrag { get; set; }
    public Action<QVPfUIActionMenusForProcessingTargetItem>? OnItemDragEnd { get; set; }
    public Action<QVPfUIActionMenusForProcessingTargetItem>? OnItemClicked { get; set; }

    protected override void OnCreate()
    {
        _btnBack!.OnButtonClicked = _ => _TurnPage(-1);
        _btnForward!.OnButtonClicked = _ => _TurnPage(1);
    }

    void _TurnPage(int way)
    {
        float width = _scrollRect!.Object.Rectangle!.Size.X;
        _scrollRect.GlideTo(_scrollRect.Moved + new Vector2(way * width * 0.8f, 0), _pageSeconds);
    }

    // The window may change its size at any time.
    protected override void OnLateFrame()
    {
        float beyond = _scrollRect!.Content!.Rectangle!.Size.X - _scrollRect.Object.Rectangle!.Size.X;
        _btnBack!.ShowObject(beyond > 1 && _scrollRect.Moved.X > 1);
        _btnForward!.ShowObject(beyond > 1 && _scrollRect.Moved.X < beyond - 1);
    }

    public void SetTargetItems(List<QVEntityTypeContainer> allTargetForProcessing)
    {
        Cleanup();
        foreach (var target in allTargetForProcessing)
        {
            if (_count == _allItems.Count) _allItems.Add(_CreateItem());
            var item = _allItems[_count++];
            item.Object.SetActive(true);
            item.SetEntityType(target);
        }
        _WriteAlike();
        _scrollRect!.GlideTo(Vector2.Zero, 0);
    }

    /// <summary>All names are as large as the longest can be: beside large ones a small one looks like a footnote.</summary>
    void _WriteAlike()
    {
        float size = Screens.TargetNameSize;
        for (int i = 0; i < _count; i++)
        {
            var name = _allItems[i].Name;
            (name.FontSize, name.SmallestSize) = (Screens.TargetNameSize, Screens.SmallestTargetName);
            size = MathF.Min(size, name.FittedSize);
        }
        for (int i = 0; i < _count; i++) (_allItems[i].Name.FontSize, _allItems[i].Name.SmallestSize) = (size, size);
    }

    QVPfUIActionMenusForProcessingTargetItem _CreateItem()
    {
        var item = SceneObject.Build("Target", _scrollRect!.Content, Screens.WorkbenchTarget).Get<QVPfUIActionMenusForProcessingTargetItem>()!;
        item.ItemIndex = _allItems.Count;
        item.OnItemDragBegin = (it, at) => OnItemDragBegin?.Invoke(it, at);
        item.OnItemDrag = (it, at) => OnItemDrag?.Invoke(it, at);
        item.OnItemDragEnd = it => OnItemDragEnd?.Invoke(it);
        item.OnItemClicked = it => OnItemClicked?.Invoke(it);
        return item;
    }

    public int GetItemCount() => _count;
    public QVPfUIActionMenusForProcessingTargetItem? GetItemAt(int index) => index >= 0 && index < _count ? _allItems[index] : null;

    public void Cleanup()
    {
        foreach (var item in _allItems) item.Object.SetActive(false);
        _count = 0;
    }
}
