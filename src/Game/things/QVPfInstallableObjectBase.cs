using System.Numerics;
using Engine;

namespace Game;

/// <summary>Furniture, machines and fields: placed on an install area, where they glide to what the player aims at.</summary>
public class QVPfInstallableObjectBase : QVPfInteractableObjectBase
{
    // Of the way that is left, so much is covered in a second; the rest is a jump.
    const float _dampenFactor = 8, SamePlace = 0.0001f, SameTurn = 1;
    // Squared: from farther away it is there at once.
    const float Farthest = 999;

    Vector3 _targetPosInWorld;
    Quaternion _targetRotInWorld = Quaternion.Identity;
    bool _isTargetPosSet, _isTargetRotSet, _flagPos, _flagRot;
    float _lastSqrtDistance, _lastAngle;
    Action? _onMoveComplete;

    public override void Cleanup()
    {
        base.Cleanup();
        _isTargetPosSet = _isTargetRotSet = _flagPos = _flagRot = false;
        _onMoveComplete = null;
    }

    /// <summary>The call comes once it is there; a new target before that takes it back.</summary>
    public void SetTargetPosition(Vector3 targetPosInWorld, bool moveSmothly, Action? onComplete = null)
    {
        (_targetPosInWorld, _isTargetPosSet, _flagPos) = (targetPosInWorld, true, moveSmothly);
        _lastSqrtDistance = Farthest;
        _onMoveComplete = onComplete;
        if (!moveSmothly) _Arrive();
    }

    void _Arrive()
    {
        Position = _targetPosInWorld;
        _flagPos = false;
        var told = _onMoveComplete;
        _onMoveComplete = null;
        told?.Invoke();
    }

    public void SetTargetRotation(Quaternion targetRotationInWorld, bool rotateSmothly)
    {
        (_targetRotInWorld, _isTargetRotSet, _flagRot) = (targetRotationInWorld, true, rotateSmothly);
        _lastAngle = float.MaxValue;
        if (!rotateSmothly) Rotation = targetRotationInWorld;
    }

    protected override void OnFrame()
    {
        if (_flagPos) _Glide(Math.Clamp(_dampenFactor * Time.Delta, 0, 1));
        if (_flagRot) _Turn(Math.Clamp(_dampenFactor * Time.Delta, 0, 1));
    }

    void _Glide(float part)
    {
        Position = Vector3.Lerp(Position, _targetPosInWorld, part);
        float rest = Vector3.DistanceSquared(Position, _targetPosInWorld);
        // The target may run away from it: then it jumps.
        if (rest < SamePlace || rest > _lastSqrtDistance) _Arrive();
        else _lastSqrtDistance = rest;
    }

    void _Turn(float part)
    {
        Rotation = Maths.Blend(Rotation, _targetRotInWorld, part);
        float rest = Maths.Angle(Rotation, _targetRotInWorld);
        if (rest < SameTurn || rest > _lastAngle) (Rotation, _flagRot) = (_targetRotInWorld, false);
        else _lastAngle = rest;
    }

    public Vector3 GetTargetPosition() => _isTargetPosSet ? _targetPosInWorld : Position;
    public Quaternion GetTargetRotation() => _isTargetRotSet ? _targetRotInWorld : Rotation;
    public Vector3 GetOffsetFromTargetPosition() => GetTargetPosition() - Position;
    /// <summary>Puts it where it is gliding to.</summary>
    public void SyncTargetPositionAndRotation() => Object.SetPose(GetTargetPosition(), GetTargetRotation());

    public Vector3 GetInstallAreaCenterInWorld()
    {
        _VerifyAwake();
        return _InstallArea?.GetCenterInWorld() ?? Position;
    }

    public Vector3 GetInstallAreaCenterOffsetInWorld() => GetInstallAreaCenterInWorld() - Position;
    public Vector3 GetInstallAreaCenterOffsetInWorldAtRotation(Quaternion targetRotation) =>
        Vector3.Transform(GetInstallAreaCenterOffsetInWorld(), targetRotation * Quaternion.Inverse(Rotation));
    /// <summary>Where it must stand so that the middle of its footprint lies on the point.</summary>
    public Vector3 GetTargetPositionByInstallAreaCenter(Vector3 installAreaCenterInWorld, Quaternion targetRotation) =>
        installAreaCenterInWorld - GetInstallAreaCenterOffsetInWorldAtRotation(targetRotation);

    /// <summary>Where it is going to stand, not where it passes.</summary>
    public override Bounds GetInstallAreaBounds()
    {
        var (bounds, way) = (base.GetInstallAreaBounds(), GetOffsetFromTargetPosition());
        return new(bounds.Low + way, bounds.High + way);
    }
}
