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

    public static void StopRigidbody(Body? rigid)
    {
        if (rigid is { IsKinematic: false }) rigid.Stop();
    }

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
}
