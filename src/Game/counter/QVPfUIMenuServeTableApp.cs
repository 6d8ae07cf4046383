using System.Numerics;
using Engine;

namespace Game;

/// <summary>The tickets at the hand-off table, those first that can be served.</summary>
public sealed class QVPfUIMenuServeTableApp : QVObjectPoolItemBase
{
    public SceneObject? _pivotShow, _pivotMove;
    public QVPfUISimpleButton? _btnExit;

    public Action<QVPfMenuServeTable, QVPfUIMenuServeTableAppItem>? OnButtonServeMenu { get; set; }
    public Action<QVPfMenuServeTable, QVPfUIMenuServeTableAppItem>? OnButtonServeMenuDisabled { get; set; }
    public Action? OnXPBoostApplied { get; set; }

    public void ShowDialog(QVPfMenuServeTable? table, Action<QVPfMenuServeTable, QVPfUIMenuServeTableApp>? onExit) { }
    public void HideDialog() { }
    /// <summary>False when the order has no ticket here.</summary>
    public bool TryToRemoveOrderIDFromList(ulong orderID, bool withEffect) => false;
    public void RefreshMenuServeItemStatus(bool withEffect) { }
    public void NotifyMenuServeSucceeded(out bool needHandOnExit) => needHandOnExit = false;
    public Vector3 GetCenterPosition() => (_pivotMove ?? _pivotShow ?? Object).Rectangle?.Centre ?? Vector3.Zero;

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
