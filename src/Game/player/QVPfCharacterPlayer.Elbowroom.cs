using System.Numerics;
using Engine;

namespace Game;

/// <summary>People go round the place where the player stands: a face that fills the view frightens.</summary>
public sealed partial class QVPfCharacterPlayer
{
    // Metres. In the store there is no room for it.
    const float Elbowroom = 3.6f, MovedAway = 0.5f;
    // Seconds: each new place costs everybody a new way.
    const float SettledAfter = 0.4f;

    WalkObstacle? _elbowroom;
    float _standsFor;

    void _UpdateForElbowroom(float dt)
    {
        if (IsOccupyingSomething() || Object.Position.Z > 0)
        {
            // Guests who queue would not step aside on it.
            _elbowroom?.Object.SetActive(false);
            _standsFor = 0;
            return;
        }
        _standsFor = _inputMove == Vector2.Zero ? _standsFor + dt : 0;
        if (_standsFor < SettledAfter) return;
        _elbowroom ??= SceneObject.Build("Elbowroom", null, root => root.Blocks(Elbowroom, Elbowroom, GroundKind.Occupied)).Get<WalkObstacle>()!;
        _elbowroom.Object.SetActive(true);
        if (Vector3.Distance(_elbowroom.Object.Position, Object.Position) > MovedAway) _elbowroom.Object.Position = Object.Position;
    }
}
