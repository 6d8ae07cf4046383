using System.Numerics;

namespace Game;

/// <summary>Lets the player choose which goods a list shows.</summary>
public sealed class QVPfUIOrderAppFilter : QVObjectPoolItemBase
{
    public Action<QVOrderAppFilterType.QVType>? OnButtonOrderAppFilterItemClicked { get; set; }

    public void ShowDialogBox(Vector3 posAt, List<QVOrderAppFilterType.QVType> filters, Action<QVPfUIOrderAppFilter>? onExit) { }
    public void HideDialogBox(Action<QVPfUIOrderAppFilter>? onExit) { }
    public void UpdateCheck(QVOrderAppFilterType.QVType filterType) { }

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
