using Engine;
using static Game.QVGameTipType;

namespace Game;

/// <summary>A tip for the moment, such as to close the store. Of each kind one may wait; the most important shows.</summary>
public sealed class QVPfUIGameTip : BehaviourProperty
{
    public SceneObject? _pivot;
    public Label? _textGameTip;

    readonly SortedList<QVTipKind, QVTipType> _pendingTip = [];

    /// <summary>While guests still wait for their food, closing the store can wait too.</summary>
    public int OpenOrders
    {
        get;
        set
        {
            field = value;
            _Refresh();
        }
    }

    protected override void OnCreate() => _Refresh();

    protected override void OnEnable()
    {
        QVLocaleHandler.Instance.OnLocaleChanged += _Refresh;
        EverySecond(_Refresh);
    }

    protected override void OnDisable()
    {
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= _Refresh;
    }

    public void SetCurrentGameTipType(QVTipType type)
    {
        _pendingTip[TipKindOf(type)] = type;
        _Refresh();
    }

    public void RemoveGameTip(QVTipType type)
    {
        if (_pendingTip.Remove(TipKindOf(type))) _Refresh();
    }

    public void RemoveAllTips()
    {
        _pendingTip.Clear();
        _Refresh();
    }

    void _Refresh()
    {
        var tip = _pendingTip.Count > 0 ? _pendingTip.Values[0] : QVTipType.None;
        _pivot!.SetActive(tip != QVTipType.None);
        _textGameTip!.Text = tip switch
        {
            QVTipType.OpenTheStore => _Text(QVLocaleHandler.TextOpenYourStore),
            QVTipType.CloseStoreAndReview when OpenOrders > 0 => _TellOfOpenOrders(),
            QVTipType.CloseStoreAndReview => _Text(QVLocaleHandler.MessageCloseCafeAndReview),
            QVTipType.NoStock => _Text(QVLocaleHandler.MessageNoStockInCafe),
            _ => "",
        };
    }

    /// <summary>With what the oldest of them lacks, in the words of its card: he would wait for it in vain.</summary>
    string _TellOfOpenOrders()
    {
        string open = GameTexts.Fill(_Text(QVLocaleHandler.TextNotHandledOrderFormat), OpenOrders);
        return CityRecord.Needs_FindLackingIngredient() is var missing && missing.HasValue() ? $"{open} · {Hub.TellWayToMore(missing)}" : open;
    }

    static string _Text(string key) => QVLocaleHandler.Instance.GetLocalizedString(key);
}
