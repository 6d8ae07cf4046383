using System.Numerics;
using Engine;

namespace Game;

/// <summary>What is written on a board: it changes to the side from which somebody looks.</summary>
sealed class BothSides : Component
{
    bool _isOnBack;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera || Object.Parent is not { } board) return;
        if (_isOnBack == Vector3.Dot(camera.Object.Position - board.Position, board.Forward) > 0) return;
        _isOnBack = !_isOnBack;
        Object.LocalPosition *= new Vector3(1, 1, -1);
        Object.LocalEuler = new(0, _isOnBack ? 180 : 0, 0);
    }
}
