using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// The life in the view: it rises and sinks a little with the steps and takes kerbs softly. Only the camera moves, the
/// body goes where the stick says.
/// </summary>
public sealed partial class QVPfCharacterPlayer
{
    // Metres: two steps, how far the head rises on them and leans aside.
    const float Stride = 2.1f, Rise = 0.014f, Lean = 0.009f;
    // A second: how fast the steps are felt and forgotten, and how fast the eye follows the feet over a kerb.
    const float Settling = 7, Following = 11;

    Vector3 _feet;
    float _strides, _swing, _kerb;

    void _ForgetSteps() => (_feet, _kerb) = (Object.Position, 0);

    void _UpdateForEye(float dt)
    {
        if (_virtualCamera is null || dt <= 0) return;
        var way = Object.Position - _feet;
        _feet = Object.Position;
        float walked = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        _strides = (_strides + walked / Stride) % 1;
        float pace = Math.Clamp(walked / dt / (_moveSpeed * _MoveDirectionNomalizeFactor), 0, 1);
        _swing += (pace - _swing) * Maths.Damp(Settling, dt);

        if (_StandsOnGround) _kerb = Math.Clamp(_kerb - way.Y, -_characterController!.StepHeight, _characterController.StepHeight);
        _kerb -= _kerb * Maths.Damp(Following, dt);
        if (MathF.Abs(_kerb) < 0.0002f) _kerb = 0;

        float turn = _strides * MathF.Tau;
        _virtualCamera.Object.LocalPosition = new(Lean * _swing * MathF.Sin(turn), _kerb - Rise * _swing * MathF.Cos(2 * turn), 0);
    }
}
