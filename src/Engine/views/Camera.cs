using System.Numerics;

namespace Engine;

/// <summary>An eye in the world. The first one that is switched on shows the game.</summary>
public sealed class Camera : Component
{
    static readonly List<Camera> all = [];

    static Camera() => Run.OnEnd(() =>
    {
        all.Clear();
        visitor = null;
    });

    static SceneObject? visitor;

    public static Camera? Main => all.Count > 0 ? all[0] : null;

    /// <summary>Shows the world from a place of its own, whatever the game's cameras do: for pictures.</summary>
    public static void Visit(Vector3 eye, float heading, float tilt)
    {
        if (!visitor.IsAlive())
        {
            visitor = new SceneObject("Visitor");
            visitor.Keep();
            var camera = visitor.Add<Camera>();
            all.Remove(camera);
            all.Insert(0, camera);
        }
        visitor.SetPose(eye, Maths.Euler(tilt, heading, 0));
    }

    /// <summary>Degrees from the lower to the upper edge of the picture.</summary>
    public float FieldOfView { get; set; } = 60;
    public float Near { get; set; } = 0.1f;
    public float Far { get; set; } = 300;

    protected internal override void OnEnable() => all.Add(this);
    protected internal override void OnDisable() => all.Remove(this);

    public Matrix4x4 View => Matrix4x4.CreateLookAtLeftHanded(Object.Position, Object.Position + Object.Forward, Object.Up);

    /// <summary>Depth from -1 to 1, as OpenGL has it; the ready-made projections go from 0.</summary>
    public Matrix4x4 Projection(float aspect)
    {
        float y = 1 / MathF.Tan(Maths.ToRadians(FieldOfView / 2));
        return new(y / aspect, 0, 0, 0, 0, y, 0, 0, 0, 0, (Far + Near) / (Far - Near), 1, 0, 0, -2 * Far * Near / (Far - Near), 0);
    }

    /// <summary>Where a point of the world shows on the virtual screen; z is its depth before the camera. Behind the camera x and y come out mirrored.</summary>
    public Vector3 ToScreen(Vector3 world)
    {
        float aspect = Screen.Width / Screen.Height;
        var p = Vector4.Transform(new Vector4(world, 1), View * Projection(aspect));
        return new((p.X / p.W + 1) / 2 * Screen.Width, (p.Y / p.W + 1) / 2 * Screen.Height, p.W);
    }

    /// <summary>The point of the world that shows at x and y, z metres before the camera.</summary>
    public Vector3 ToWorld(Vector3 screen) => Object.Position + WayTo(screen, Object, FieldOfView);

    /// <summary>The direction in which a point of the virtual screen looks.</summary>
    public Vector3 DirectionAt(Vector2 screen) => Vector3.Normalize(WayTo(new(screen, 1), Object, FieldOfView));

    /// <summary>The view to which it is on its way; none once it is there.</summary>
    internal VirtualCamera? Next { get; set; }

    /// <summary>
    /// From the eye through a point of the virtual screen. While the view goes over to another one, as it will be there: who already
    /// reaches for what he knows to be before him need not wait.
    /// </summary>
    public (Vector3 From, Vector3 Direction) RayAt(Vector2 screen)
    {
        var (eye, fieldOfView) = Next is { IsRunning: true } next ? (next.Object, next.FieldOfView) : (Object, FieldOfView);
        return (eye.Position, Vector3.Normalize(WayTo(new(screen, 1), eye, fieldOfView)));
    }

    static Vector3 WayTo(Vector3 screen, SceneObject eye, float fieldOfView)
    {
        float y = MathF.Tan(Maths.ToRadians(fieldOfView / 2));
        var local = new Vector3((2 * screen.X - Screen.Width) / Screen.Height * y, (2 * screen.Y / Screen.Height - 1) * y, 1) * screen.Z;
        return Vector3.Transform(local, eye.Rotation);
    }
}
