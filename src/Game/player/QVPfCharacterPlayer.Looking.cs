using System.Numerics;
using Engine;

namespace Game;

/// <summary>Turning the body, tilting the view, and the view that turns by itself to show something.</summary>
public sealed partial class QVPfCharacterPlayer
{
    const float _DampenFactor = 12, _LongestTurnFrame = 0.05f;

    /// <summary>Degrees for each unit of a drag.</summary>
    public float _cameraRotateTiltSpeed = 3.5f, _cameraRotateHorizonalSpeed = 7.5f;
    public bool _inverseRotateHorizontally, _inverseRotateVertically;

    float _targetRotateH;
    bool _flagRotateH;

    // The view that turns by itself. Until its time comes the player looks where he likes.
    bool _automaticInputFlag;
    SceneObject? _automaticInputTarget;
    float _automaticInputDelay;
    Quaternion _automaticInputHStart = Quaternion.Identity, _automaticInputHEnd = Quaternion.Identity;
    float _automaticInputElapsed, _automaticInputDuration, _automaticInputTiltStart, _automaticInputTiltEnd;

    /// <summary>Turns at once; 0 looks to +z, 90 to +x.</summary>
    public void SetHorizontalRotateAngle(float angle)
    {
        _targetRotateH = AfxGlobal.ClampAngle(angle, -360, 360);
        _TurnTo(_targetRotateH);
    }

    /// <summary>Faces a point, level with the ground.</summary>
    public void SetLookAt(Vector3 lookAt)
    {
        var way = (lookAt - Object.Position) with { Y = 0 };
        SetHorizontalRotateAngle(way == Vector3.Zero ? 0 : Maths.Heading(way));
    }

    /// <summary>Turns the view to something that the player shall see, after a delay in seconds.</summary>
    public void TryToShowCameraAtTarget(SceneObject? target, float delayTime)
    {
        (_automaticInputTarget, _automaticInputDelay) = (target, delayTime);
        if (delayTime <= 0) _BeginAutomaticInput();
    }

    void _BeginAutomaticInput()
    {
        var target = _automaticInputTarget;
        _automaticInputTarget = null;
        // Whoever works somewhere or has it in his hands by now has found it, or something better.
        if (!target.IsAlive() || !_virtualCamera.IsAlive() || IsOccupyingSomething() || GetHoldingContainerBox()?.Object == target) return;
        var way = target.Position - _virtualCamera.Object.Position;
        var level = way with { Y = 0 };
        float rise = Maths.ToDegrees(MathF.Atan2(way.Y, level.Length()));
        _automaticInputHStart = Object.Rotation;
        _automaticInputHEnd = level.LengthSquared() > 0.0001f ? Maths.Euler(0, Maths.Heading(level), 0) : Maths.Euler(0, Object.Euler.Y, 0);
        float angle = Maths.Angle(_automaticInputHStart, _automaticInputHEnd);
        _automaticInputDuration = angle / Math.Clamp(angle * 3, 20, 180);
        _automaticInputElapsed = 0;
        (_automaticInputFlag, _flagRotateH) = (true, false);
        _uiActionMenusModeHandler?.ResetAllContinuousButtonWorking();
        if (_panTilt is null) return;
        _automaticInputTiltStart = _panTilt.Tilt;
        _automaticInputTiltEnd = Math.Clamp(5 - rise, _panTilt.Highest, _panTilt.Lowest);
    }

    void _OnRotatingDelta(float deltaHorizontal, float deltaVertical)
    {
        if (_automaticInputFlag || !float.IsFinite(deltaHorizontal) || !float.IsFinite(deltaVertical)) return;
        if (deltaHorizontal != 0)
        {
            float turn = _cameraRotateHorizonalSpeed * deltaHorizontal;
            _targetRotateH = AfxGlobal.ClampAngle(_targetRotateH + (_inverseRotateHorizontally ? -turn : turn), -360, 360);
            _flagRotateH = true;
        }
        if (deltaVertical != 0 && _panTilt is not null)
        {
            float tilt = _cameraRotateTiltSpeed * deltaVertical;
            _panTilt.Tilt += _inverseRotateVertically ? tilt : -tilt;
        }
    }

    /// <summary>The body follows the drag softly, the tilt at once.</summary>
    void _UpdateForRotateH(float dt)
    {
        if (!_flagRotateH) return;
        float target = Maths.Repeat(_targetRotateH, 360), heading = Object.Euler.Y;
        heading += Maths.DeltaAngle(heading, target) * MyHelper.DampenFactor(_DampenFactor, MathF.Min(dt, _LongestTurnFrame));
        _flagRotateH = MathF.Abs(Maths.DeltaAngle(heading, target)) > 0.1f;
        _TurnTo(_flagRotateH ? heading : target);
    }

    void _UpdateForAutomaticInput(float dt)
    {
        if (_automaticInputTarget is not null && (_automaticInputDelay -= dt) <= 0) _BeginAutomaticInput();
        if (!_automaticInputFlag) return;
        _automaticInputElapsed += dt;
        float part = _automaticInputDuration > 0 ? Math.Clamp(_automaticInputElapsed / _automaticInputDuration, 0, 1) : 1;
        Object.Rotation = Maths.Blend(_automaticInputHStart, _automaticInputHEnd, part);
        _panTilt?.Tilt = float.Lerp(_automaticInputTiltStart, _automaticInputTiltEnd, part);
        if (part < 1) return;
        _automaticInputFlag = false;
        _targetRotateH = Maths.Repeat(Maths.ToEuler(_automaticInputHEnd).Y, 360);
        _TurnTo(_targetRotateH);
    }

    void _TurnTo(float heading) => Object.Rotation = Maths.Euler(0, heading, 0);
}
