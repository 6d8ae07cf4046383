using Engine;

namespace Game;

/// <summary>How much lies in the tip jar under the aim.</summary>
public sealed class QVPfUITipBoxContents : QVObjectPoolItemBase
{
    public Label? _textTipAmount;

    public void ShowDialog(float currentTip) => _textTipAmount?.Text = AfxGlobal.PriceToString(currentTip, false, true, true);

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() => ShowDialog(0);
}
