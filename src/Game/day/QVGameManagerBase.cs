using Engine;

namespace Game;

/// <summary>
/// One of the managers of the running city. The hub starts, stops and cleans them up together; while the game is not
/// started they rest.
/// </summary>
public abstract partial class QVGameManagerBase : Component
{
    protected bool _gameStarted;

    protected virtual void _MyAwake() { }
    protected virtual void _MyStart() { }
    protected virtual void _MyUpadate() { }
    protected virtual void _OnStartGame() { }
    protected virtual void _OnStopGame() { }
    public virtual void Initialize() { }
    /// <summary>The business day is over and its city goes.</summary>
    public virtual void Cleanup() { }

    public void StartGame()
    {
        _gameStarted = true;
        _OnStartGame();
    }

    public void StopGame()
    {
        _gameStarted = false;
        _OnStopGame();
    }

    protected override void OnCreate() => _MyAwake();
    protected override void OnFirstFrame() => _MyStart();
    protected override void OnFrame() => _MyUpadate();
}
