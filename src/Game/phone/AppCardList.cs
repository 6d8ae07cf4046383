using Engine;

namespace Game;

/// <summary>Shows entries as cards, a few in each row of a long list, and glides to the one that the current goal wants.</summary>
sealed class AppCardList<TCard, TEntry> where TCard : AppCard
{
    const float GlideSeconds = 0.5f;

    readonly RecyclingList _list;
    readonly AppCardRows _rows;
    readonly Action<TCard, TEntry> _bind;
    readonly Predicate<TEntry> _isGoal;
    List<TEntry> _entries = [];

    public AppCardList(RecyclingList list, AppCardRows rows, Action<TCard, TEntry> bind, Predicate<TEntry>? isGoal = null)
    {
        (_list, _rows, _bind, _isGoal) = (list, rows, bind, isGoal ?? (static _ => false));
        list.SetUp(0, _ => (_rows.Template, _rows.Height), _Fill);
    }

    /// <summary>From the first entry on, unless it stays where it is.</summary>
    public void Show(IEnumerable<TEntry> entries, bool resetsPosition = true)
    {
        _entries = [.. entries];
        _list.SetCount((_entries.Count + _rows.Cards - 1) / _rows.Cards, resetsPosition);
        ScrollTo(_isGoal, GlideSeconds);
    }

    /// <summary>Writes the cards that can be seen anew, where they are.</summary>
    public void Redraw() => _list.RedrawShown();

    /// <summary>The goal is another one: so is the card with the hand.</summary>
    public void RefreshHints()
    {
        Redraw();
        ScrollTo(_isGoal, GlideSeconds);
    }

    /// <summary>Brings the first entry that fits into view, with a little of what is above it.</summary>
    public void ScrollTo(Predicate<TEntry> isWanted, float seconds)
    {
        const float Above = 128;
        if (_entries.FindIndex(isWanted) is >= 0 and var entry) _list.ScrollTo(entry / _rows.Cards, Above, seconds);
    }

    void _Fill(int row, SceneObject cards)
    {
        var items = cards.Get<AppCardRow<TCard>>()!._itemList;
        for (int i = 0; i < items.Length; i++)
        {
            int entry = row * items.Length + i;
            items[i].ShowItem(entry < _entries.Count);
            if (entry < _entries.Count) _bind(items[i], _entries[entry]);
        }
    }
}
