using Engine;
using static Game.QVGameTipType;

namespace Game;

/// <summary>A tip for the moment, such as to close the store. Of each kind one may wait; the most important shows.</summary>
public sealed class QVPfUIGameTip : BehaviourProperty
{
    public SceneObject? _pivot;
    public Label? _textGameTip;

    readonly SortedList<QVTipKind, QVTipType> _pendingTip = [];

    protected override void OnCreate() => _Refresh();

    protected override void OnEnable() => QVLocaleHandler.Instance.OnLocaleChanged += _Refresh;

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
            QVTipType.CloseStoreAndReview => _Text(QVLocaleHandler.MessageCloseCafeAndReview),
            QVTipType.NoStock => _Text(QVLocaleHandler.MessageNoStockInCafe),
            _ => "",
        };
    }

    static string _Text(string key) => QVLocaleHandler.Instance.GetLocalizedString(key);
}
