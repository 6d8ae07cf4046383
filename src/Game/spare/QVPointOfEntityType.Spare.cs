using Engine;

namespace Game;

public sealed partial class QVPointOfEntityType
{
    public SceneObject PointMain() => Object;
}
