using System.Numerics;
using Engine;

namespace Game;

/// <summary>What the game asks of its scene: the controller, poses, walkable ground, parts of a tree.</summary>
public static partial class AfxGlobal
{
    static ControllerGame? _gameController;

    /// <summary>The play scene's controller; none in other scenes.</summary>
    public static ControllerGame? GetControllerGame()
    {
        if (!_gameController.IsAlive()) _gameController = Scenes.Find<ControllerGame>();
        return _gameController;
    }

    /// <summary>The scene goes, and nothing of it may stay in memory.</summary>
    internal static void ForgetControllerGame() => _gameController = null;

    public static void ResetTransform(SceneObject? t)
    {
        if (t is not null) (t.Position, t.Rotation, t.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    public static void ResetLocalTransform(SceneObject? t)
    {
        if (t is not null) (t.LocalPosition, t.LocalRotation, t.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
    }

    public static void CopyTransform(SceneObject? src, SceneObject? dst)
    {
        if (src is not null && dst is not null) (dst.Position, dst.Rotation, dst.LocalScale) = (src.Position, src.Rotation, src.LocalScale);
    }

    public static void CopyLocalTransform(SceneObject? src, SceneObject? dst)
    {
        if (src is not null && dst is not null) (dst.LocalPosition, dst.LocalRotation, dst.LocalScale) = (src.LocalPosition, src.LocalRotation, src.LocalScale);
    }

    public static void StopRigidbody(Body? rigid)
    {
        if (rigid is { IsKinematic: false }) rigid.Stop();
    }

    /// <summary>The turn in the object's parent that looks as the angles do in the world.</summary>
    public static Quaternion ConvertWorldEulerToLocalQuatenion(SceneObject? t, Vector3 worldEuler)
    {
        var turn = Maths.Euler(worldEuler.X, worldEuler.Y, worldEuler.Z);
        return t?.Parent is { } parent ? Quaternion.Inverse(parent.Rotation) * turn : turn;
    }

    public static bool NavMesh_CanSpawnAt(Vector3 posSpawn, float radius) => NavMesh_SamplePosition(posSpawn, radius, out _);

    /// <summary>The nearest ground of any kind; the place itself when there is none so near.</summary>
    public static bool NavMesh_SamplePosition(Vector3 targetPosition, float radius, out Vector3 hitPosition) =>
        Navigation.Nearest(targetPosition, radius, out hitPosition, GroundUse.Anywhere);

    public static void NavMesh_SetAgentPosition(WalkAgent? agent, Vector3 targetPosition, float radius)
    {
        if (agent is null) return;
        if (NavMesh_SamplePosition(targetPosition, radius, out var ground)) agent.Warp(ground);
        else agent.Object.Position = targetPosition;
    }

    /// <summary>A finger or the mouse went down in this frame.</summary>
    public static bool InputSystem_WasTouchPressed() => Input.WasTouched;

    /// <summary>Whoever has read what stands on the whole screen goes on with any click, or with the keys that answer or leave a dialog.</summary>
    public static bool InputSystem_WasToldToGoOn() => InputSystem_WasTouchPressed() || Input.Take("Main button") || Input.Take("Back");

    /// <summary>All below the parent, each before its own children; inactive ones count.</summary>
    public static void FindComponentAndAddInArray<T>(SceneObject? parent, bool includeParent, List<T> found) where T : class
    {
        if (includeParent) parent?.GetAllBelow(found, inactive: true);
        else foreach (var child in parent?.Children ?? []) child.GetAllBelow(found, inactive: true);
    }

    /// <summary>The children first, then theirs; the object itself does not count.</summary>
    public static T? FindChild<T>(SceneObject t, bool recursive) where T : class
    {
        foreach (var child in t.Children)
            if (child.Get<T>() is { } found) return found;
        if (!recursive) return null;
        foreach (var child in t.Children)
            if (FindChild<T>(child, true) is { } found) return found;
        return null;
    }
}
