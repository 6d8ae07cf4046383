using Engine;

namespace Game;

/// <summary>How much lies in all tip jars, also while guests go on paying.</summary>
public sealed class QVPfUITipBoxContents : QVObjectPoolItemBase
{
    public Label? _textTipAmount;

    float _shownTip;

    protected override void OnFrame()
    {
        if (CityRecord.TipBox.GetTotalTip() != _shownTip) ShowAmount();
    }

    public void ShowAmount()
    {
        _shownTip = CityRecord.TipBox.GetTotalTip();
        _textTipAmount?.Text = AfxGlobal.PriceToString(_shownTip, false, true, true);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
