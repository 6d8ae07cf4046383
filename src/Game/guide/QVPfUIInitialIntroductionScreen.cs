using Engine;

namespace Game;

/// <summary>Greets a new player, once ever. Any press lets the game begin.</summary>
public sealed class QVPfUIInitialIntroductionScreen : Component
{
    const float PopIn = 0.75f;

    public SceneObject? _scaleObject;

    Action? _onExit;
    float _elapsed, _delayTime;

    public void ShowScreen(float delay, Action? onExit)
    {
        if (onExit is null)
        {
            _Destroy();
            return;
        }
        // A press that was meant for something else must not close it at once.
        (_onExit, _elapsed, _delayTime) = (onExit, 0, delay + PopIn);
        _scaleObject?.ScaleTo(1, PopIn).From(0).After(delay).With(Ease.OutBack);
    }

    protected override void OnFrame()
    {
        _elapsed += Time.Delta;
        if (_onExit is not null && _elapsed > _delayTime && AfxGlobal.InputSystem_WasToldToGoOn()) _Destroy();
    }

    void _Destroy()
    {
        var tell = _onExit;
        _onExit = null;
        tell?.Invoke();
        Object.Destroy();
    }
}
