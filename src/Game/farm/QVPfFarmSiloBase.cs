using Engine;

namespace Game;

/// <summary>Where the harvest is stored. What is in it stands in the saves.</summary>
public class QVPfFarmSiloBase : QVPfInstallableObjectBase
{
    SceneObject? _visualObjectFlyTarget, _staffPoint;

    protected override void _SetUp()
    {
        base._SetUp();
        (_visualObjectFlyTarget, _staffPoint) = (Object.FindOwn("_visualObjectFlyTarget"), Object.FindOwn("_staffPoint"));
    }

    /// <summary>What is stored flies here.</summary>
    public SceneObject GetVisualObjectFlyTarget() => _visualObjectFlyTarget ?? Object;
    public override SceneObject? Occupier_GetStaffPoint(QVStaffPointType pointType) => _staffPoint ?? base.Occupier_GetStaffPoint(pointType);
}
