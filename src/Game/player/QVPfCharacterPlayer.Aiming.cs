namespace Game;

/// <summary>What the middle of the view rests on.</summary>
public sealed partial class QVPfCharacterPlayer
{
    readonly QVPlayerAimUIManager _playerAimUIManager = new();

    void _OnAimTargetChanged(QVPfEntityBase? previousTarget, QVPfEntityBase? newTarget) =>
        _playerAimUIManager.RefreshForAimTarget(newTarget);
}
