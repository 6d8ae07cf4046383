/*
 * Fills a recycling list with the things on offer and hands the chosen one to the opener. A
 * subclass calls Offer, which stores things and callback before it shows the list. A row's click
 * arrives at _Choose and the exit buttons at _OnButtonExit; both end in _ProcessExit. Rows look up
 * _allEntityTypes by index, so the list's count has to follow each change of it.
 */
using Engine;

namespace Game;

/// <summary>Lets the player choose one thing of a list. Closing it answers with none.</summary>
public abstract class ChoiceDialog : Dialog
{
    public const float RowHeight = 150;

    public RecyclingList? _listView;

    readonly List<QVEntityTypeContainer> _allEntityTypes = [];
    Action<bool, QVEntityTypeContainer>? _onExit;

    /// <summary>The template of its rows.</summary>
    protected abstract string ListViewPrefabName { get; }

    protected override void OnCreate()
    {
        base.OnCreate();
        _listView?.SetUp(0, _ => (ListViewPrefabName, RowHeight), (index, row) =>
        {
            var item = row.Get<ChoiceRow>()!;
            // Rows are reused for other indices, so callback and content are set on each fill.
            item.OnChosen = _Choose;
            item.Show(_allEntityTypes[index]);
        });
    }

    /// <param name="target">The row that is brought into view; none for the first.</param>
    protected void Offer(IEnumerable<QVEntityTypeContainer> types, QVEntityTypeContainer target, bool withEffect, Action<bool, QVEntityTypeContainer> onExit)
    {
        _allEntityTypes.Clear();
        _allEntityTypes.AddRange(types);
        _onExit = onExit;
        _ShowUI(true, withEffect);
        _listView?.SetCount(_allEntityTypes.Count, resetsPosition: true);
        int row = target.HasValue() ? _allEntityTypes.IndexOf(target) : -1;
        // A target that isn't in the list gives -1, and row 0 is in view after the reset, so
        // neither needs scrolling.
        if (row > 0) _listView?.ScrollTo(row, seconds: 0.5f);
    }

    protected override void _KeepUpToDate() => _listView?.RedrawShown();

    void _Choose(QVEntityTypeContainer type)
    {
        if (type.HasValue()) _ProcessExit(true, type);
    }

    protected override void _OnButtonExit() => _ProcessExit(false, default);

    void _ProcessExit(bool isChosen, QVEntityTypeContainer type)
    {
        // Answered before closing, because CleanupObjectPool forgets the callback.
        _onExit?.Invoke(isChosen, type);
        DestroySelf();
    }

    public override void CleanupObjectPool()
    {
        base.CleanupObjectPool();
        _onExit = null;
        _allEntityTypes.Clear();
        _listView?.SetCount(0);
    }
}
