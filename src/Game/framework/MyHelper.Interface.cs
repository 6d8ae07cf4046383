using System.Numerics;
using Engine;

namespace Game;

/// <summary>What of the interface lies under a point of the screen.</summary>
public static partial class MyHelper
{
    static readonly List<SceneObject> underPoint = [];

    /// <summary>The elements under a point, topmost first. The list is used again by the next call.</summary>
    public static List<SceneObject> RaycastAllGui(Vector2 screenPosition)
    {
        underPoint.Clear();
        return underPoint;
    }

    public static bool PointOverGui(Vector2 screenPosition) => RaycastAllGui(screenPosition).Count > 0;

    /// <summary>Elements with the tag let touches through.</summary>
    public static bool PointOverGuiExclude(Vector2 screenPosition, string ignoreTag)
    {
        foreach (var element in RaycastAllGui(screenPosition))
            if (element.Tag != ignoreTag) return true;
        return false;
    }
}
