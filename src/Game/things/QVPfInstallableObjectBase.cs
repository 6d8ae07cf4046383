using System.Numerics;

namespace Game;

/// <summary>Furniture, machines and fields: placed on an install area, where they glide to what the player aims at.</summary>
public abstract class QVPfInstallableObjectBase : QVPfInteractableObjectBase
{
    public void SetTargetPosition(Vector3 targetPosInWorld, bool moveSmothly, Action? onComplete = null) { }
    public void SetTargetRotation(Quaternion targetRotationInWorld, bool rotateSmothly) { }
    public Vector3 GetTargetPosition() => Position;
    public Quaternion GetTargetRotation() => Rotation;
    public Vector3 GetOffsetFromTargetPosition() => default;
    /// <summary>Puts it where it is gliding to.</summary>
    public void SyncTargetPositionAndRotation() { }

    public Vector3 GetInstallAreaCenterInWorld() => Position;
    public Vector3 GetInstallAreaCenterOffsetInWorld() => default;
    public Vector3 GetInstallAreaCenterOffsetInWorldAtRotation(Quaternion targetRotation) => default;
    /// <summary>Where it must stand so that the middle of its footprint lies on the point.</summary>
    public Vector3 GetTargetPositionByInstallAreaCenter(Vector3 installAreaCenterInWorld,
        Quaternion targetRotation) => installAreaCenterInWorld;
}
