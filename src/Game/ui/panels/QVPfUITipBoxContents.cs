using Engine;

namespace Game;

/// <summary>How much lies in the tip jar under the aim, also while guests go on paying.</summary>
public sealed class QVPfUITipBoxContents : QVObjectPoolItemBase
{
    public Label? _textTipAmount;

    QVPfTipBox? _jar;
    float _shownTip;

    public void ShowDialog(QVPfTipBox jar)
    {
        _jar = jar;
        _ShowAmount(jar.GetCurrentTip());
    }

    protected override void OnFrame()
    {
        if (_jar.IsAlive() && _jar.GetCurrentTip() is var tip && tip != _shownTip) _ShowAmount(tip);
    }

    void _ShowAmount(float tip)
    {
        _shownTip = tip;
        _textTipAmount?.Text = AfxGlobal.PriceToString(tip, false, true, true);
    }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => _jar = null;
}
