/*
 * Reports the _gameStarted flag, unless a derived manager overrides the answer.
 */
namespace Game;

public abstract partial class QVGameManagerBase
{
    public virtual bool IsGameStarted() => _gameStarted;
}
