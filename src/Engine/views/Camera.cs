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
    public Vector3 ToWorld(Vector3 screen)
    {
        float y = MathF.Tan(Maths.ToRadians(FieldOfView / 2));
        var local = new Vector3((2 * screen.X - Screen.Width) / Screen.Height * y, (2 * screen.Y / Screen.Height - 1) * y, 1) * screen.Z;
        return Object.Position + Vector3.Transform(local, Object.Rotation);
    }

    /// <summary>The direction in which a point of the virtual screen looks.</summary>
    public Vector3 DirectionAt(Vector2 screen) => Vector3.Normalize(ToWorld(new(screen, 1)) - Object.Position);
}
