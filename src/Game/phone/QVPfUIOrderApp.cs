using Engine;

namespace Game;

/// <summary>The phone: where the player orders, manages, hires and tops up.</summary>
public sealed class QVPfUIOrderApp : QVPfUIOrderAppPageBase
{
    public QVPfUIMoney? _uiMoney, _uiEnergy;
    public QVPfUISimpleButton? _btnExit;

    /// <summary>The object that hears what happens in the phone.</summary>
    public void ShowDialog(SceneObject? eventReceiver) { }
    public void HideDialog() { }
}
