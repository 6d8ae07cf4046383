using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>
/// The scenes by name. A load is only noted and happens at the end of the frame: the old scene's last hooks all run
/// before the first of the new one.
/// </summary>
public static class Scenes
{
    static readonly Dictionary<string, Action> builders = [];
    static string? wanted;

    public static Scene Current { get; private set; } = new("");
    /// <summary>Home of the objects that survive scene loads.</summary>
    public static Scene Kept { get; private set; } = new("kept");
    internal static bool IsBuilding { get; private set; }
    internal static List<SceneObject> Leaving { get; } = [];
    /// <summary>Roots of the scene that is being built; they wake together.</summary>
    internal static List<SceneObject> Unborn { get; } = [];

    /// <summary>Called before the objects of the old scene go.</summary>
    public static event Action? BeforeLoad;

    public static void Register(string name, Action build) => builders[name] = build;

    public static IEnumerable<string> Names => builders.Keys;

    /// <summary>Asks for a scene; of several requests in a frame the last one wins.</summary>
    public static void Load(string name) => wanted = name;

    /// <summary>The first component of the class in the loaded scenes: kept objects first, then root by root.</summary>
    public static T? Find<T>(bool inactive = false) where T : class
    {
        foreach (var scene in (ReadOnlySpan<Scene>)[Kept, Current])
            foreach (var root in scene.RootList)
                if (root.GetBelow<T>(inactive) is { } found) return found;
        return null;
    }

    /// <summary>The first active object of the name.</summary>
    public static SceneObject? FindNamed(string name)
    {
        foreach (var scene in (ReadOnlySpan<Scene>)[Current, Kept])
            foreach (var root in scene.RootList)
                if (Below(root) is { } found) return found;
        return null;

        SceneObject? Below(SceneObject thing)
        {
            if (!thing.IsActive) return null;
            if (thing.Name == name) return thing;
            foreach (var child in thing.ChildList)
                if (Below(child) is { } found) return found;
            return null;
        }
    }

    /// <summary>Every object with its place, flags and components, a line each: two runs can be compared by it.</summary>
    public static string Describe()
    {
        var text = new StringBuilder();
        foreach (var scene in (ReadOnlySpan<Scene>)[Kept, Current])
        {
            text.AppendLine(CultureInfo.InvariantCulture, $"[{scene.Name}]");
            foreach (var root in scene.RootList) Describe(root, 0);
        }
        return text.ToString();

        void Describe(SceneObject thing, int depth)
        {
            var (place, turn) = (thing.Position, thing.Euler);
            text.Append(' ', depth * 2).Append(thing.Name).Append(thing.IsActive ? "" : thing.IsSwitchedOn ? " (below an inactive one)" : " (inactive)");
            text.Append(CultureInfo.InvariantCulture, $" at {place.X:0.###} {place.Y:0.###} {place.Z:0.###} turned {turn.X:0.#} {turn.Y:0.#} {turn.Z:0.#}");
            foreach (var component in thing.Components) text.Append(component.Enabled ? ", " : ", off ").Append(component);
            text.AppendLine();
            foreach (var child in thing.Children) Describe(child, depth + 1);
        }
    }

    internal static void RemoveLeaving()
    {
        // A destroy hook may ask for more; it is done in the same go.
        for (int i = 0; i < Leaving.Count; i++) Leaving[i].DestroyNow();
        Leaving.Clear();
        HookLists.Tidy();
    }

    internal static void Switch()
    {
        if (wanted is null) return;
        var name = wanted;
        wanted = null;
        if (!builders.TryGetValue(name, out var build))
        {
            Log.Write($"there is no scene {name}");
            return;
        }
        BeforeLoad?.Invoke();
        Pause.Clear();
        Time.Scale = 1;
        Clear(Current);
        Pointing.ForgetGone();
        Current = new Scene(name);
        IsBuilding = true;
        try { build(); }
        catch (Exception error) { Log.Caught(error, $"scene {name}"); }
        finally { IsBuilding = false; }
        SceneObject.WakeAll(Unborn);
        Unborn.Clear();
        RemoveLeaving();
    }

    static void Clear(Scene scene)
    {
        while (scene.RootList.Count > 0) scene.RootList[^1].DestroyNow();
    }

    internal static void Reset()
    {
        Clear(Current);
        Clear(Kept);
        builders.Clear();
        Leaving.Clear();
        Unborn.Clear();
        (wanted, Current, Kept, BeforeLoad) = (null, new(""), new("kept"), null);
    }
}
