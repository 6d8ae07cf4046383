using Engine;

namespace Game;

/// <summary>The button with which the player leaves the till, the oven or whatever he uses.</summary>
public sealed class QVPfUIQueryExitEntity : QVObjectPoolItemBase
{
    public SceneObject? _pivot;
    public QVPfUISimpleButton? _btnExitFacility;

    public Action<QVActionMenuType.QVType, QVActionMenuTypeParam>? OnButtonExitEntity { get; set; }

    public void ShowDialogBox(
        QVActionMenuType.QVType actionType, QVActionMenuTypeParam actionParam, Action<QVPfUIQueryExitEntity>? onExit)
    {
    }

    public void HideCloseButton(bool withEffect) { }
    public bool TryToShowTutorialHandClick() => false;

    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
}
