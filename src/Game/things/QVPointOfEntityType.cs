using Engine;

namespace Game;

/// <summary>A place that may lie elsewhere for some kinds of things.</summary>
public sealed class QVPointOfEntityType : Component
{
    public readonly record struct _QVPointInfo(QVEntityTypeContainer EntityType, SceneObject Point);

    public _QVPointInfo[] _pointInfos = [];

    public SceneObject PointOf(QVEntityTypeContainer entityType) => Object;
    public SceneObject PointMain() => Object;
}
