using System.Numerics;
using Engine;

namespace Game;

/// <summary>What of the interface lies under a point of the screen, and where its elements are in other spaces.</summary>
public static partial class MyHelper
{
    /// <summary>The elements under a point, topmost first. The list is used again by the next call.</summary>
    public static List<SceneObject> RaycastAllGui(Vector2 screenPosition) => Pointing.Under(screenPosition);

    public static bool PointOverGui(Vector2 screenPosition) => RaycastAllGui(screenPosition).Count > 0;
    public static bool PointOverGui(Vector2 screenPosition, SceneObject? targetGui) => targetGui is not null && RaycastAllGui(screenPosition).Contains(targetGui);

    /// <summary>Elements with the tag let touches through.</summary>
    public static bool PointOverGuiExclude(Vector2 screenPosition, string ignoreTag)
    {
        foreach (var element in RaycastAllGui(screenPosition))
            if (element.Tag != ignoreTag || ignoreTag == "") return true;
        return false;
    }

    public static bool PointOverGuiExclude(Vector2 screenPosition, SceneObject? exclude)
    {
        foreach (var element in RaycastAllGui(screenPosition))
            if (element != exclude) return true;
        return false;
    }

    public static bool PointOverGuiExclude(Vector2 screenPosition, List<SceneObject>? exclude)
    {
        foreach (var element in RaycastAllGui(screenPosition))
            if (exclude is null || !exclude.Contains(element)) return true;
        return false;
    }

    public static bool RaycastGui(Vector2 screenPosition, out SceneObject? hit) => (hit = PointOverGuiRaycastObject(screenPosition)) is not null;
    public static SceneObject? PointOverGuiRaycastObject(Vector2 screenPosition) => RaycastAllGui(screenPosition) is [var top, ..] ? top : null;

    /// <summary>Lets a view scroll only where its content is longer than itself.</summary>
    public static void ScrollRect_UpdateScrollEnableByContentSize(ScrollView? scrollRect, bool checkHorizontal, bool checkVertical)
    {
        const float Tolerance = 0.1f;
        if (scrollRect?.Content?.Rectangle is not { } content) return;
        var beyond = content.Size - scrollRect.Object.Rectangle!.Size;
        if (checkHorizontal && !(scrollRect.Horizontal = beyond.X > Tolerance)) scrollRect.Normalised = scrollRect.Normalised with { X = 0 };
        if (checkVertical && !(scrollRect.Vertical = beyond.Y > Tolerance)) scrollRect.Normalised = scrollRect.Normalised with { Y = 1 };
    }

    public static Canvas? FindCanvasOf(SceneObject? element) => element?.GetAbove<Canvas>();

    public static Vector2 GetCanvasSize(Canvas? canvas) => canvas?.Object.Rectangle?.Size ?? Vector2.Zero;

    public static Vector3 ScreenToCanvasPoint(SceneObject guiObject, Vector3 screenPoint) => FindCanvasOf(guiObject) is not { } canvas ? Vector3.Zero
        : screenPoint * new Vector3(GetCanvasSize(canvas) / new Vector2(Screen.Width, Screen.Height), 1);

    public static Vector3 CanvasToScreenPoint(Vector3 canvasPointInWorld, SceneObject element)
    {
        if (FindCanvasOf(element) is not { } canvas) return canvasPointInWorld;
        var scale = canvas.Object.LocalScale;
        return canvasPointInWorld * new Vector3(new Vector2(Screen.Width, Screen.Height) / (GetCanvasSize(canvas) * new Vector2(scale.X, scale.Y)), 1);
    }

    public static Vector3 WorldToCanvasPoint(Vector3 worldPoint, Rectangle underCanvas)
    {
        var point = WorldToScreenPoint(worldPoint);
        return new(new Vector2(point.X, point.Y) / new Vector2(Screen.Width, Screen.Height) * underCanvas.Size, 0);
    }

    /// <summary>What lies behind the middle of an element, as far from the camera as the given place.</summary>
    public static Vector3 CanvasToWorldPoint(Rectangle uiElement, Vector3 basePositionInWorld)
    {
        var point = CanvasToScreenPoint(uiElement.Centre, uiElement.Object);
        return GetWorldPositionFromCamera(new(point.X, point.Y), WorldToScreenPoint(basePositionInWorld).Z);
    }
}
