using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lids that clap, for boxes whose template has them, and where the top unit lies in them.</summary>
public partial class QVPfContainerBoxBase
{
    /// <summary>How it is to lie in the arms of the staff; the turn in degrees.</summary>
    public Vector3 StaffOffsetPos, StaffOffsetRotate;
    public bool IsBoxUsing() => Object.IsActive;

    public void StartBoxEffect() => Object.Get<QVPfContainerBoxEffect>()?.StartEffect();
    public void StopBoxEffect() => Object.Get<QVPfContainerBoxEffect>()?.StopEffect();

    public Vector3 GetBoxItemLocalPosition() => _Space?.PeekLocalPosition() ?? LocalPosition;
    public Quaternion GetBoxItemLocalRotation() => _Space?.PeekLocalRotation() ?? LocalRotation;
    public Vector3 GetBoxItemScale() => _Space?.PeekLocalScale() ?? Vector3.One;

    public override SceneObject GetCenterPoint() => Object.FindOwn("_centerPoint") ?? base.GetCenterPoint();
}
