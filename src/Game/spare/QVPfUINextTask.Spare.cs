using Engine;

namespace Game;

public sealed partial class QVPfUINextTask
{
    public SceneObject GetCenterPoint() => _pivot ?? Object;
}
