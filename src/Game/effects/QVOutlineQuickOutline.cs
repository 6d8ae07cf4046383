using Engine;

namespace Game;

public sealed class QVOutlineQuickOutline : QVOutlineBase
{
    /// <summary>Everything below the first gets a line, of the others only the object itself.</summary>
    public SceneObject[] _rootRenderers = [], _selfRenderers = [];
    public bool _enableAtStart;
}
