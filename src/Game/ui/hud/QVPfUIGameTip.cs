/*
 * Keeps the waiting tips by kind and shows the first of them, or hides the panel when there is
 * none. SetCurrentGameTipType and RemoveGameTip change the list and redraw only if something
 * changed. A change of language redraws too, since the text is looked up anew each time.
 */
using Engine;
using static Game.QVGameTipType;

namespace Game;

/// <summary>A tip for the moment, such as to close the store. Of each kind one may wait; the most important shows.</summary>
public sealed partial class QVPfUIGameTip : BehaviourProperty
{
    public SceneObject? _pivot;
    public Label? _textGameTip;

    /// <summary>
    /// Sorted by key, so the lowest QVTipKind comes first; the order of that enum decides what
    /// shows.
    /// </summary>
    readonly SortedList<QVTipKind, (QVTipType Type, QVEntityTypeContainer Goods)> _pendingTip = [];

    protected override void OnCreate() => _Refresh();

    protected override void OnEnable() => QVLocaleHandler.Instance.OnLocaleChanged += _Refresh;

    protected override void OnDisable()
    {
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= _Refresh;
    }

    /// <param name="goods">What there is no stock of.</param>
    public void SetCurrentGameTipType(QVTipType type, QVEntityTypeContainer goods = default)
    {
        // Callers may repeat the same tip freely; only another type or other goods replace it.
        if (_pendingTip.TryGetValue(TipKindOf(type), out var pending) && pending == (type, goods)) return;
        _pendingTip[TipKindOf(type)] = (type, goods);
        _Refresh();
    }

    public void RemoveGameTip(QVTipType type)
    {
        // Removal goes by kind: a waiting tip of another type but the same kind goes as well.
        if (_pendingTip.Remove(TipKindOf(type))) _Refresh();
    }

    void _Refresh()
    {
        var (tip, goods) = _pendingTip.Count > 0 ? _pendingTip.Values[0] : default;
        _pivot!.SetActive(tip != QVTipType.None);
        _textGameTip!.Text = tip switch
        {
            QVTipType.OpenTheStore => _Text(QVLocaleHandler.TextOpenYourStore),
            QVTipType.CloseStoreAndReview => _Text(QVLocaleHandler.MessageCloseCafeAndReview),
            QVTipType.NoStock => QVLocaleHandler.Instance.GetLocalizedString(QVLocaleHandler.MessageNoStockInCafe, QVLocaleHandler.Instance.NameOfEntityType(goods)),
            _ => "",
        };
    }

    static string _Text(string key) => QVLocaleHandler.Instance.GetLocalizedString(key);
}
