using System.Numerics;
using Engine;

namespace Game;

/// <summary>What of the interface lies under a point of the screen, and where its elements are in other spaces.</summary>
public static partial class MyHelper
{
    /// <summary>The elements under a point, topmost first. The list is used again by the next call.</summary>
    public static List<SceneObject> RaycastAllGui(Vector2 screenPosition) => Pointing.Under(screenPosition);

    public static bool PointOverGui(Vector2 screenPosition) => RaycastAllGui(screenPosition).Count > 0;

    /// <summary>Elements with the tag let touches through.</summary>
    public static bool PointOverGuiExclude(Vector2 screenPosition, string ignoreTag)
    {
        foreach (var element in RaycastAllGui(screenPosition))
            if (element.Tag != ignoreTag || ignoreTag == "") return true;
        return false;
    }

    public static Canvas? FindCanvasOf(SceneObject? element) => element?.GetAbove<Canvas>();

    public static Vector2 GetCanvasSize(Canvas? canvas) => canvas?.Object.Rectangle?.Size ?? Vector2.Zero;

    public static Vector3 ScreenToCanvasPoint(SceneObject guiObject, Vector3 screenPoint) => FindCanvasOf(guiObject) is not { } canvas ? Vector3.Zero
        : screenPoint * new Vector3(GetCanvasSize(canvas) / new Vector2(Screen.Width, Screen.Height), 1);
}
