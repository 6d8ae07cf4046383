using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;

namespace Engine;

/// <summary>
/// A part of a scene object. Override the hooks that you need; the engine calls only those. In a template every
/// component exists and has its authored fields before the first creation hook runs.
/// </summary>
public abstract class Component
{
    bool enabled = true;
    readonly Hooks hooks;

    protected Component()
    {
        hooks = HooksOf(GetType());
        AwaitsFirstFrame = Overrides(Hooks.FirstFrame);
    }

    public SceneObject Object { get; internal set; } = null!;

    /// <summary>The component's own switch; it works only while its object is active too.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (IsCreated) RefreshRunning();
        }
    }

    /// <summary>Switched on, on an object that is active.</summary>
    public bool IsRunning { get; private set; }
    internal bool IsCreated { get; private set; }
    /// <summary>Until it had its first frame it gets no other hook of a frame.</summary>
    internal bool AwaitsFirstFrame { get; private set; }
    // The hook phase in which it was switched on: it joins in at the next one.
    internal long RunningSince { get; private set; }

    /// <summary>Creation: once, before anything else, parents before children.</summary>
    protected internal virtual void OnCreate() { }
    protected internal virtual void OnEnable() { }
    /// <summary>Once in a life, before any of the hooks that come again and again.</summary>
    protected internal virtual void OnFirstFrame() { }
    protected internal virtual void OnPhysicsStep() { }
    protected internal virtual void OnFrame() { }
    protected internal virtual void OnLateFrame() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }
    protected internal virtual void OnTriggerEnter(Collider other) { }
    protected internal virtual void OnTriggerExit(Collider other) { }
    protected internal virtual void OnCollisionEnter(Collider other) { }
    protected internal virtual void OnCollisionExit(Collider other) { }
    protected internal virtual void OnParticleHit(SceneObject hit) { }
    /// <summary>True when the player leaves the program (focus lost, minimised), false on return.</summary>
    protected internal virtual void OnApplicationPause(bool paused) { }
    protected internal virtual void OnApplicationQuit() { }
    /// <summary>The own rectangle got another size.</summary>
    protected internal virtual void OnRectangleResized() { }

    /// <summary>What a dump of the state says of it; a text also names what it shows.</summary>
    public override string ToString() => GetType().Name;

    public Routine StartRoutine(IEnumerator<Wait> steps) => Routines.Start(Object, this, steps);

    public void StopRoutines() => Routines.StopOf(this);

    internal bool Overrides(Hooks hook) => (hooks & hook) != 0;

    internal void Create()
    {
        IsCreated = true;
        if (!Overrides(Hooks.All)) return;
        HookLists.Add(this);
        Call(Hooks.Create);
    }

    internal void RefreshRunning()
    {
        bool runs = enabled && IsCreated && Object.IsActive;
        if (runs == IsRunning) return;
        IsRunning = runs;
        if (runs)
        {
            RunningSince = HookLists.Phase;
            if (AwaitsFirstFrame) HookLists.AwaitFirstFrame(this);
        }
        Call(runs ? Hooks.Enable : Hooks.Disable);
    }

    internal void CallFirstFrame()
    {
        AwaitsFirstFrame = false;
        Call(Hooks.FirstFrame);
    }

    internal void CallDestroy()
    {
        if (IsCreated) Call(Hooks.Destroy);
    }

    /// <summary>Runs one hook; an error ends only this call.</summary>
    internal void Call(Hooks hook)
    {
        if (!Overrides(hook)) return;
        try
        {
            switch (hook)
            {
                case Hooks.Create: OnCreate(); break;
                case Hooks.Enable: OnEnable(); break;
                case Hooks.FirstFrame: OnFirstFrame(); break;
                case Hooks.PhysicsStep: OnPhysicsStep(); break;
                case Hooks.Frame: OnFrame(); break;
                case Hooks.LateFrame: OnLateFrame(); break;
                case Hooks.Disable: OnDisable(); break;
                case Hooks.Destroy: OnDestroy(); break;
                case Hooks.Quit: OnApplicationQuit(); break;
                case Hooks.Resized: OnRectangleResized(); break;
            }
        }
        catch (Exception error) { Report(error, hook); }
    }

    internal void Report(Exception error, Hooks hook) => Log.Caught(error, $"{Object.Name}, {GetType().Name}, {hook}");

    // The program may prepare design data beside the main thread.
    static readonly ConcurrentDictionary<Type, Hooks> known = [];

    static Hooks HooksOf(Type type)
    {
        if (known.TryGetValue(type, out var found)) return found;
        foreach (var (hook, name) in Names)
            if (type.GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component)) found |= hook;
        return known[type] = found;
    }

    static readonly (Hooks, string)[] Names =
    [
        (Hooks.Create, nameof(OnCreate)), (Hooks.Enable, nameof(OnEnable)), (Hooks.FirstFrame, nameof(OnFirstFrame)),
        (Hooks.PhysicsStep, nameof(OnPhysicsStep)), (Hooks.Frame, nameof(OnFrame)), (Hooks.LateFrame, nameof(OnLateFrame)),
        (Hooks.Disable, nameof(OnDisable)), (Hooks.Destroy, nameof(OnDestroy)), (Hooks.Touch, nameof(OnTriggerEnter)),
        (Hooks.Touch, nameof(OnTriggerExit)), (Hooks.Touch, nameof(OnCollisionEnter)), (Hooks.Touch, nameof(OnCollisionExit)),
        (Hooks.Pause, nameof(OnApplicationPause)), (Hooks.Quit, nameof(OnApplicationQuit)), (Hooks.Resized, nameof(OnRectangleResized)),
        (Hooks.ParticleHit, nameof(OnParticleHit)),
    ];
}

[Flags]
enum Hooks
{
    Create = 1, Enable = 2, FirstFrame = 4, PhysicsStep = 8, Frame = 16, LateFrame = 32, Disable = 64, Destroy = 128,
    Touch = 256, Pause = 512, Quit = 1024, Resized = 2048, ParticleHit = 4096, All = 8191,
}

public static class Life
{
    /// <summary>Neither none nor removed. Ask this of every reference that is held across frames.</summary>
    public static bool IsAlive([NotNullWhen(true)] this SceneObject? thing) => thing is { IsDestroyed: false };
    public static bool IsAlive([NotNullWhen(true)] this Component? component) => component is { Object.IsDestroyed: false };
}
