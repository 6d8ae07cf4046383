/*
 * Finds where a kind of thing belongs: the first entry of the table that matches gives its point,
 * and without a match the component's own object serves.
 */
using Engine;

namespace Game;

/// <summary>A place that may lie elsewhere for some kinds of things.</summary>
public sealed partial class QVPointOfEntityType : Component
{
    public readonly record struct _QVPointInfo(QVEntityTypeContainer EntityType, SceneObject Point);

    public _QVPointInfo[] _pointInfos = [];

    public SceneObject PointOf(QVEntityTypeContainer entityType)
    {
        // Only the asked kind is converted, so an entry for fish must name Fish_Random to match.
        var kind = QVEntityTypeContainer.ConvertedTypeOf(entityType);
        foreach (var info in _pointInfos)
            if (info.EntityType == kind && kind.HasValue()) return info.Point;
        return Object;
    }
}
