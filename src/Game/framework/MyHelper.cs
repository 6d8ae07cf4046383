using System.Numerics;
using Engine;

namespace Game;

/// <summary>Small geometry shared by the whole game: the camera, the screen and the world.</summary>
public static partial class MyHelper
{
    public enum MyDirection { Left, Right, Top, Bottom, Forward, Backward }

    public static Camera? GetCamera() => Camera.Main;

    public static Vector3 WorldToScreenPoint(Vector3 worldPoint) => GetCamera()?.ToScreen(worldPoint) ?? Vector3.Zero;

    public static Vector3 GetWorldPositionFromCamera(Vector2 posInScreen, float distanceFromCamera) =>
        GetCamera()?.ToWorld(new(posInScreen, distanceFromCamera)) ?? Vector3.Zero;

    /// <summary>The nearest thing that shows at a point of the screen.</summary>
    public static Collider? ColliderUnder(Vector2 posInScreen) =>
        GetCamera() is { } eye && Physics.Ray(eye.Object.Position, eye.DirectionAt(posInScreen), float.PositiveInfinity, out var hit,
            Physics.DefaultLayers & ~(1 << TagName.LayerOf(TagName.LayerOpening))) ? hit.Collider : null;

    /// <summary>No wall cuts a thing that the player holds. Whoever gives it away takes that back.</summary>
    public static void ShowInFront(this SceneObject thing, bool isInFront)
    {
        foreach (var renderer in thing.GetAllBelow<MeshRenderer>(inactive: true)) renderer.IsInFront = isInFront;
    }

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

    /// <summary>The part of the way to a goal that is covered in this time; all of it for a dampening below 0.</summary>
    public static float DampenFactor(float dampening, float elapsed) => dampening < 0 ? 1 : 1 - Math.Clamp(MathF.Exp(-dampening * elapsed), 0, 1);

    /// <summary>The names from the root down, for messages to developers.</summary>
    public static string NameWithRoot(SceneObject? obj)
    {
        if (!obj.IsAlive()) return "[Invalid Object]";
        string name = obj.Name == "" ? "[No Name]" : obj.Name;
        return obj.Parent is { } parent ? $"{NameWithRoot(parent)}/{name}" : name;
    }

    /// <summary>How often each value occurs; none for an empty list.</summary>
    public static Dictionary<T, int>? ListToDictionaryCount<T>(List<T>? data) where T : notnull
    {
        if (data is not { Count: > 0 }) return null;
        var counts = new Dictionary<T, int>();
        foreach (var value in data) counts[value] = counts.GetValueOrDefault(value) + 1;
        return counts;
    }
}
