namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>Adds a component. On a living object its creation hook runs before this returns.</summary>
    public T Add<T>(Action<T>? author = null) where T : Component, new() => Add(new T(), author);

    public T Add<T>(T component, Action<T>? author) where T : Component
    {
        Add(component);
        author?.Invoke(component);
        Start(component);
        return component;
    }

    public void Add(Component component)
    {
        component.Object = this;
        components.Add(component);
        if (component is not Rectangle rectangle) return;
        Rectangle = rectangle;
        rectangle.Refresh();
        MarkMoved();
    }

    void Start(Component component)
    {
        if (!IsActive || component.IsCreated) return;
        component.Create();
        component.RefreshRunning();
    }

    /// <summary>The first component of the class or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>On this object or the nearest one above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var thing = this; thing is not null; thing = thing.parent)
            if (thing.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>On this object or below it, depth first.</summary>
    public T? GetBelow<T>(bool inactive = false) where T : class
    {
        if (!IsActive && !inactive) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in children)
            if (child.GetBelow<T>(inactive) is { } found) return found;
        return null;
    }

    public List<T> GetAllBelow<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        GetAllBelow(found, inactive);
        return found;
    }

    /// <summary>Adds to the list, for callers that may not allocate.</summary>
    public void GetAllBelow<T>(List<T> into, bool inactive = false) where T : class
    {
        if (!IsActive && !inactive) return;
        foreach (var component in components)
            if (component is T found) into.Add(found);
        foreach (var child in children) child.GetAllBelow(into, inactive);
    }

    /// <summary>The first object of the name below this one, depth first; inactive ones count.</summary>
    public SceneObject? Find(string name)
    {
        foreach (var child in children)
        {
            if (child.Name == name) return child;
            if (child.Find(name) is { } found) return found;
        }
        return null;
    }

    /// <summary>An authored part by its name; a missing one is logged, since something in the template was forgotten.</summary>
    public SceneObject? Part(string name)
    {
        var found = Find(name);
        if (found is null) Log.Write($"{Name} has no part {name}");
        return found;
    }

    /// <summary>The authored parts name_0, name_1 and so on, up to the first that does not exist.</summary>
    public List<SceneObject> Parts(string name)
    {
        var found = new List<SceneObject>();
        while (Find($"{name}_{found.Count}") is { } part) found.Add(part);
        return found;
    }

    public T? Part<T>(string name) where T : class
    {
        var found = Part(name)?.Get<T>();
        if (found is null) Log.Write($"{Name}, part {name} has no {typeof(T).Name}");
        return found;
    }
}
