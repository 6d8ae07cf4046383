using System.Numerics;
using Engine;

namespace Game;

/// <summary>The size and the pivot of meshes.</summary>
public static partial class MyHelper
{
    public static void CalculateMeshBounds(Mesh? mesh, out Vector3 meshMin, out Vector3 meshMax, out Vector3 meshSize)
    {
        UtilMesh._CalculateVertexMinMax(mesh?.Corners ?? [], out meshMin, out meshMax);
        meshSize = meshMax - meshMin;
    }

    /// <summary>
    /// Moves the mesh round its pivot: at 0 its middle lies there, at 1 all of it lies to the right or above, at -1 to the
    /// left or below; in depth it is always the middle. The thing stays where it was. Others that show the same mesh move.
    /// </summary>
    public static bool ChangeMeshPivot(SceneObject? meshObject, Vector3 pivot)
    {
        if (meshObject?.Get<MeshRenderer>()?.Mesh is not { Corners.Count: > 0 } mesh) return false;
        CalculateMeshBounds(mesh, out var min, out var max, out var size);
        var offset = pivot * size / 2 * new Vector3(1, 1, 0) - (min + max) / 2;
        for (int i = 0; i < mesh.Corners.Count; i++) mesh.Corners[i] += offset;
        mesh.Changed();
        meshObject.LocalPosition -= Vector3.Transform(meshObject.LocalScale * offset, meshObject.LocalRotation);
        return true;
    }

    public static bool PointOverGui(Vector2 screenPosition, SceneObject? targetGui) => targetGui is not null && RaycastAllGui(screenPosition).Contains(targetGui);

    public static bool PointOverGui(Vector2 mousePosition, Dictionary<SceneObject, bool>? targetGui) => targetGui is not null && RaycastAllGui(mousePosition).Exists(targetGui.ContainsKey);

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

    public enum MyDirection { Left, Right, Top, Bottom, Forward, Backward }

    /// <summary>A direction in the world that looks to the left, up and so on from the camera at the given place.</summary>
    public static Vector3 GetDirectionFromPositionByCamera(Vector3 posInWorld, MyDirection direction)
    {
        const float Aside = 100;
        if (GetCamera() is not { } camera) return Vector3.Zero;
        var at = camera.ToScreen(posInWorld);
        return direction switch
        {
            MyDirection.Forward => camera.DirectionAt(new(at.X, at.Y)),
            MyDirection.Backward => -camera.DirectionAt(new(at.X, at.Y)),
            MyDirection.Left => Towards(-Vector3.UnitX),
            MyDirection.Right => Towards(Vector3.UnitX),
            MyDirection.Top => Towards(Vector3.UnitY),
            _ => Towards(-Vector3.UnitY),
        };

        Vector3 Towards(Vector3 way) => Maths.Normalised(camera.ToWorld(at + way * Aside) - posInWorld);
    }

    /// <summary>A little nearer to the camera, so that an effect is not hidden by the thing it belongs to.</summary>
    public static Vector3 GetSmallSuccessEffectPosition(Vector3 posEffectObjectInWorld) =>
        posEffectObjectInWorld + GetDirectionFromPositionByCamera(posEffectObjectInWorld, MyDirection.Backward) * 0.65f;

    public static bool IsValidMouseInput(Vector3 mousePosition) =>
        mousePosition.X >= 0 && mousePosition.X <= Screen.Width + 100 && mousePosition.Y >= 0 && mousePosition.Y < Screen.Height + 100;

    /// <summary>The middle of a cell in a grid round the origin, filled row by row from the top left.</summary>
    public static Vector3 Layout_GetLocalPositionInGrid(int index, int countX, int countY, float width, float height) => countX <= 0 || countY <= 0 ? Vector3.Zero
        : new(width / 2 - countX * width / 2 + index % countX * width, countY * height / 2 - height / 2 - index / countX * height, 0);

    public static Vector3 GetClosestOnLineFromPoint(Vector3 start, Vector3 end, Vector3 point)
    {
        var along = Maths.Normalised(end - start);
        return start + along * Vector3.Dot(point - start, along);
    }

    /// <summary>The upright box round a turned one, as its middle and half size.</summary>
    public static (Vector3 Centre, Vector3 Extents) TransformBounds(Matrix4x4 matrix, Vector3 centre, Vector3 extents) => (Vector3.Transform(centre, matrix),
        Vector3.Abs(new(matrix.M11, matrix.M12, matrix.M13)) * extents.X + Vector3.Abs(new(matrix.M21, matrix.M22, matrix.M23)) * extents.Y
        + Vector3.Abs(new(matrix.M31, matrix.M32, matrix.M33)) * extents.Z);

    public static Vector3 TranslateScaleAgainst(Vector3 myScale, Vector3 parentScale) => myScale / parentScale;
}
