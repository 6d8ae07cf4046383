using System.Numerics;
using Engine;

namespace Game;

/// <summary>Small geometry shared by the whole game: the camera, the screen and the world.</summary>
public static partial class MyHelper
{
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
