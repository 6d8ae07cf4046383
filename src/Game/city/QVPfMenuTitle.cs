using Engine;

namespace Game;

/// <summary>The menu board.</summary>
public sealed class QVPfMenuTitle : QVPfEntityBase
{
    public SceneObject GetIndicatorPoint() => Object;
    public QVDirectionType.QVDirection GetIndicatorDirection() => QVDirectionType.QVDirection.Up;
}
