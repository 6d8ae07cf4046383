namespace Engine;

/// <summary>
/// A thing in the world or on the screen: a name, a place, children and components. Made outside a template it lives
/// at once; use <see cref="Build"/> or a template when several components must know each other at creation.
/// </summary>
public sealed partial class SceneObject
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    SceneObject? parent;
    bool isSwitchedOn = true, isBeingBuilt, isToGo;

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        Scene = Scenes.Current;
        if (parent is null)
        {
            isBeingBuilt = Scenes.IsBuilding;
            if (isBeingBuilt) Scenes.Unborn.Add(this);
            Scene.Add(this);
        }
        else
        {
            this.parent = parent;
            Scene = parent.Scene;
            Layer = parent.Layer;
            parent.children.Add(this);
            parent.ChildrenChanged();
        }
        isWorldKnown = parent is null;
        IsActive = !isBeingBuilt && (parent?.IsActive ?? true);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";
    /// <summary>0 to 31; a new object takes its parent's.</summary>
    public int Layer { get; set; }
    public Scene Scene { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;
    // Walked every frame: going through these lists allocates nothing.
    internal List<SceneObject> ChildList => children;
    internal List<Component> ComponentList => components;

    /// <summary>Active together with all its parents.</summary>
    public bool IsActive { get; private set; }
    /// <summary>Its own switch, whatever its parents do.</summary>
    public bool IsSwitchedOn => isSwitchedOn;
    public bool IsDestroyed { get; private set; }
    /// <summary>Marked for removal at the end of this frame.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Makes an object with children and components; their hooks run when all is built.</summary>
    public static SceneObject Build(string name, SceneObject? parent, Action<SceneObject> build)
    {
        var root = new SceneObject(name) { isBeingBuilt = true, IsActive = false };
        try
        {
            build(root);
            if (parent is not null) root.SetParent(parent, keepWorldPose: false);
        }
        finally
        {
            // Within a scene that is being built, the scene wakes its objects together.
            root.isBeingBuilt = root.parent is null && Scenes.IsBuilding;
        }
        root.RefreshActive();
        return root;
    }

    public void SetActive(bool active)
    {
        if (isSwitchedOn == active) return;
        isSwitchedOn = active;
        RefreshActive();
    }

    public SceneObject? Parent { get => parent; set => SetParent(value); }

    /// <summary>Moves the object under another one (none: the scene itself), at the end of its children.</summary>
    public void SetParent(SceneObject? to, bool keepWorldPose = true)
    {
        if (to == parent || IsDestroyed) return;
        for (var above = to; above is not null; above = above.parent)
            if (above == this) throw new InvalidOperationException($"{Name} can't stand under itself");
        var (place, turn, size) = keepWorldPose ? (Position, Rotation, WorldScale) : default;
        Detach();
        parent = to;
        if (to is null)
        {
            SetScene(Scenes.Current);
            Scene.Add(this);
        }
        else
        {
            to.children.Add(this);
            to.ChildrenChanged();
            SetScene(to.Scene);
        }
        MarkMoved();
        if (keepWorldPose) SetWorldPose(place, turn, size);
        // Whoever is taken off something that is on its way out stays, and the other way round.
        if (IsLeaving != (isToGo || to is { IsLeaving: true })) MarkLeaving();
        RefreshActive();
    }

    /// <summary>It is the other one or hangs below it.</summary>
    public bool IsWithin(SceneObject other)
    {
        for (var thing = this; thing is not null; thing = thing.parent)
            if (thing == other) return true;
        return false;
    }

    /// <summary>Survives scene loads, together with its children.</summary>
    public void Keep()
    {
        if (parent is not null) throw new InvalidOperationException($"{Name} has a parent: only that one can be kept");
        Scene.Remove(this);
        SetScene(Scenes.Kept);
        Scenes.Kept.Add(this);
    }

    /// <summary>Removes the object at the end of the frame; until then it works and counts as alive.</summary>
    public void Destroy()
    {
        if (isToGo || IsDestroyed) return;
        isToGo = true;
        MarkLeaving();
        Scenes.Leaving.Add(this);
    }

    void MarkLeaving()
    {
        IsLeaving = isToGo || parent is { IsLeaving: true };
        foreach (var child in children) child.MarkLeaving();
    }

    internal void DestroyNow()
    {
        if (IsDestroyed) return;
        isSwitchedOn = false;
        RefreshActive();
        Bury();
        Detach();
    }

    void Bury()
    {
        for (int i = 0; i < components.Count; i++)
        {
            components[i].CallDestroy();
            HookLists.Forget(components[i]);
        }
        for (int i = 0; i < children.Count; i++) children[i].Bury();
        IsDestroyed = IsLeaving = true;
        Tweens.StopOf(this);
    }

    void Detach()
    {
        if (parent is null) Scene.Remove(this);
        else
        {
            parent.children.Remove(this);
            parent.ChildrenChanged();
        }
    }

    void SetScene(Scene scene)
    {
        if (Scene == scene) return;
        Scene = scene;
        foreach (var child in children) child.SetScene(scene);
    }

    bool ShouldBeActive => isSwitchedOn && !isBeingBuilt && (parent?.IsActive ?? true);

    /// <summary>Brings the object and all below it in line with its switches, then tells their components.</summary>
    void RefreshActive()
    {
        if (IsActive == ShouldBeActive) return;
        var changed = Spare();
        Flip(changed);
        Tell(changed);
        spare.Push(changed);
    }

    /// <summary>Wakes the objects of a new scene together: every creation hook comes before the first enable hook.</summary>
    internal static void WakeAll(List<SceneObject> roots)
    {
        var changed = Spare();
        foreach (var root in roots)
        {
            root.isBeingBuilt = false;
            if (root.IsActive != root.ShouldBeActive) root.Flip(changed);
        }
        Tell(changed);
        spare.Push(changed);
    }

    void Flip(List<SceneObject> changed)
    {
        IsActive = !IsActive;
        // A row closes the gap of an element that is switched off.
        parent?.Rectangle?.Refresh();
        changed.Add(this);
        foreach (var child in children)
            if (child.isSwitchedOn && !child.isBeingBuilt && child.IsActive != IsActive) child.Flip(changed);
    }

    static void Tell(List<SceneObject> changed)
    {
        foreach (var thing in changed)
            for (int i = 0; i < thing.components.Count; i++)
                if (thing.IsActive && !thing.components[i].IsCreated) thing.components[i].Create();
        foreach (var thing in changed)
        {
            for (int i = 0; i < thing.components.Count; i++) thing.components[i].RefreshRunning();
            if (!thing.IsActive) Routines.StopOf(thing);
        }
    }

    // Hooks may switch further objects, so each change needs a list of its own.
    static readonly Stack<List<SceneObject>> spare = new();

    static List<SceneObject> Spare()
    {
        if (!spare.TryPop(out var list)) return [];
        list.Clear();
        return list;
    }

    public override string ToString() => Name;
}
