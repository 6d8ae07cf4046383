using Engine;

namespace Game;

/// <summary>How much lies in the tip jar under the aim, also while guests go on paying.</summary>
public sealed class QVPfUITipBoxContents : QVObjectPoolItemBase
{
    public Label? _textTipAmount;

    QVEntityTypeContainer _till;
    float _shownTip;

    protected override void OnFrame()
    {
        if (CityRecord.TipBox.GetTip(_till) != _shownTip) ShowTipsOf(_till);
    }

    public void ShowTipsOf(QVEntityTypeContainer till)
    {
        (_till, _shownTip) = (till, CityRecord.TipBox.GetTip(till));
        _textTipAmount?.Text = AfxGlobal.PriceToString(_shownTip, false, true, true);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
