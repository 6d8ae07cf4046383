using Engine;

namespace Game;

/// <summary>Holds the game while there is no network.</summary>
public sealed class QVPfUIInternetChecker : Component
{
    public SceneObject? _pivot;
    public QVPfUISimpleButton? _btnTryAgain;

    public void StartInternetCheck() { }
    public void PauseInternetCheck() { }
}
