using Engine;

namespace Game;

/// <summary>Where the harvest is stored. What is in it stands in the saves.</summary>
public class QVPfFarmSiloBase : QVPfInstallableObjectBase
{
    /// <summary>What is stored flies here.</summary>
    public SceneObject GetVisualObjectFlyTarget() => Object;
}
