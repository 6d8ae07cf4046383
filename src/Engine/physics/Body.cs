using System.Numerics;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Lets the first solid collider on its object fall, tumble and come to rest. Between steps the object is drawn on its way.</summary>
public sealed class Body : Component
{
    Vector3 lastPlace, place;
    Quaternion lastTurn, turn;
    bool isDrawnAtRest;

    public float Mass { get; set; } = 1;

    /// <summary>How firmly it grips what it slides on: 0 is ice, cardboard 0.5. Of two things that touch, the rougher one counts.</summary>
    public float Friction
    {
        get;
        set
        {
            field = value;
            GiveSurface();
        }
    } = 0.5f;

    /// <summary>How much of its speed comes back when it hits something: 0 is a sack, 1 a perfect ball.</summary>
    public float Bounce
    {
        get;
        set
        {
            field = value;
            GiveSurface();
        }
    }

    /// <summary>Stays where the game puts it; no force and no fall.</summary>
    public bool IsKinematic
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Refresh();
        }
    }

    /// <summary>Metres a second; nothing while it can't move.</summary>
    public Vector3 Velocity
    {
        get => Solid?.Velocity ?? default(JVector);
        set
        {
            if (Solid is not { } solid) return;
            Wake(solid);
            solid.Velocity = value;
        }
    }

    /// <summary>Radians a second about each axis.</summary>
    public Vector3 AngularVelocity
    {
        get => Solid?.AngularVelocity ?? default(JVector);
        set
        {
            if (Solid is not { } solid) return;
            Wake(solid);
            solid.AngularVelocity = value;
        }
    }

    public bool IsAsleep => Solid is null or { IsActive: false };

    /// <summary>A force that works for one physics step.</summary>
    public void Push(Vector3 force) => Velocity += force * (Physics.StepSeconds / Mass);

    public void Stop() => Velocity = AngularVelocity = Vector3.Zero;

    internal bool IsFree => IsRunning && !IsKinematic;
    internal Collider? Carrier { get; private set; }
    /// <summary>The solid world moves the object just now, not the game.</summary>
    internal bool IsBeingDrawn { get; private set; }

    RigidBody? Solid
    {
        get
        {
            Physics.Settle();
            return Carrier?.Solid;
        }
    }

    static void Wake(RigidBody solid) => solid.SetActivationState(true);

    protected internal override void OnEnable() => Refresh();
    protected internal override void OnDisable() => Refresh();

    void Refresh()
    {
        foreach (var component in Object.Components)
            if (component is Collider collider) collider.Refresh();
    }

    /// <summary>The collider moves from here on, or was put somewhere else by the game.</summary>
    internal void TakeUp(Collider carrier)
    {
        var solid = carrier.Solid!;
        (lastPlace, lastTurn) = (place, turn) = (solid.Position, solid.Orientation);
        isDrawnAtRest = true;
        if (Carrier is null)
        {
            Carrier = carrier;
            solid.MotionType = MotionType.Dynamic;
            solid.Damping = (0, 0.005f);
            Physics.Bodies.Add(this);
        }
        solid.SetMassInertia(Mass);
        GiveSurface();
        Wake(solid);
    }

    void GiveSurface()
    {
        if (Carrier?.Solid is { } solid) (solid.Friction, solid.Restitution) = (Friction, Bounce);
    }

    internal void LetGo()
    {
        if (Carrier is null) return;
        Carrier.Solid!.MotionType = MotionType.Static;
        Carrier = null;
        Physics.Bodies.Remove(this);
    }

    internal void NoteStep()
    {
        var solid = Carrier!.Solid!;
        (lastPlace, lastTurn, place, turn) = (place, turn, solid.Position, solid.Orientation);
    }

    /// <summary>Puts the object between its last two steps.</summary>
    internal void Draw(float part)
    {
        bool rests = lastPlace == place && lastTurn == turn;
        if (rests && isDrawnAtRest) return;
        isDrawnAtRest = rests;
        IsBeingDrawn = true;
        Object.Rotation = Maths.Blend(lastTurn, turn, part);
        Object.Position = Vector3.Lerp(lastPlace, place, part) - (Carrier!.Middle - Object.Position);
        _ = Object.World;
        IsBeingDrawn = false;
    }
}
