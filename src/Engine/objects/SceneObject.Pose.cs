using System.Numerics;

namespace Engine;

/// <summary>Where the object is: beside its parent and in the world.</summary>
public sealed partial class SceneObject
{
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity, rotation = Quaternion.Identity;
    Matrix4x4 world = Matrix4x4.Identity;
    bool isWorldKnown = true;
    List<IPoseFollower>? followers;

    /// <summary>Changes whenever the object or one above it may have moved.</summary>
    public int PoseStamp { get; private set; }

    /// <summary>The area of an interface element; none for things of the world.</summary>
    public Rectangle? Rectangle { get; private set; }

    public Vector3 LocalPosition
    {
        get => Rectangle is null ? localPosition : Rectangle.FromAnchors(localPosition);
        set => OwnPosition = Rectangle is null ? value : Rectangle.ToAnchors(value);
    }

    /// <summary>The position without what the layout of the interface adds to it.</summary>
    internal Vector3 OwnPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            MarkMoved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            MarkMoved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkMoved();
        }
    }

    public Vector3 LocalEuler { get => Maths.ToEuler(LocalRotation); set => LocalRotation = Maths.Euler(value); }

    public Vector3 Position
    {
        get => World.Translation;
        set => LocalPosition = parent is null ? value : parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            if (!isWorldKnown) Settle();
            return rotation;
        }
        set => LocalRotation = parent is null ? value : Maths.Normalised(Quaternion.Inverse(parent.Rotation) * value);
    }

    public Vector3 Euler { get => Maths.ToEuler(Rotation); set => Rotation = Maths.Euler(value); }

    /// <summary>The product of all scales above; turned parents with uneven scales shear, which this leaves out.</summary>
    public Vector3 WorldScale => parent is null ? LocalScale : LocalScale * parent.WorldScale;

    /// <summary>From this object's space to the world (a row vector times this matrix).</summary>
    public Matrix4x4 World
    {
        get
        {
            if (!isWorldKnown) Settle();
            return world;
        }
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);

    public Vector3 ToLocal(Vector3 inWorld) =>
        Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(inWorld, inverse) : inWorld - Position;

    public void SetPose(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    void SetWorldPose(Vector3 position, Quaternion turn, Vector3 size)
    {
        Position = position;
        Rotation = turn;
        var above = parent?.WorldScale ?? Vector3.One;
        LocalScale = new Vector3(Part(size.X, above.X), Part(size.Y, above.Y), Part(size.Z, above.Z));

        static float Part(float size, float above) => above == 0 ? 0 : size / above;
    }

    internal void MarkMoved()
    {
        PoseStamp++;
        // Below an unknown pose all is unknown already.
        if (!isWorldKnown) return;
        isWorldKnown = false;
        if (followers is not null)
            foreach (var follower in followers) follower.PoseChanged();
        foreach (var child in children) child.MarkMoved();
    }

    /// <summary>Tells the follower once that the pose changed, and again only after somebody has read the new one.</summary>
    internal void Follow(IPoseFollower follower) => (followers ??= []).Add(follower);

    internal void Unfollow(IPoseFollower follower) => followers?.Remove(follower);

    void Settle()
    {
        if (Rectangle is { CoversScreen: true })
        {
            // Whatever it hangs under: a screen canvas lies on the virtual screen.
            world = Matrix4x4.CreateTranslation(new(Rectangle.Size * Rectangle.Pivot, 0));
            (rotation, isWorldKnown) = (Quaternion.Identity, true);
            return;
        }
        // Scale, turn, shift in one step: the rows of the turn, each as long as its scale.
        world = Matrix4x4.CreateFromQuaternion(LocalRotation);
        var (scale, place) = (LocalScale, LocalPosition);
        (world.M11, world.M12, world.M13) = (world.M11 * scale.X, world.M12 * scale.X, world.M13 * scale.X);
        (world.M21, world.M22, world.M23) = (world.M21 * scale.Y, world.M22 * scale.Y, world.M23 * scale.Y);
        (world.M31, world.M32, world.M33) = (world.M31 * scale.Z, world.M32 * scale.Z, world.M33 * scale.Z);
        world.Translation = place;
        rotation = LocalRotation;
        if (parent is not null)
        {
            world *= parent.World;
            rotation = parent.Rotation * rotation;
        }
        isWorldKnown = true;
    }

    void ChildrenChanged() => Rectangle?.Refresh();
}

/// <summary>Keeps something in step with an object: its shape among the solid things, its hole in the walkable ground.</summary>
interface IPoseFollower
{
    void PoseChanged();
}
