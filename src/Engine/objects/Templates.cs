namespace Engine;

/// <summary>Objects to copy, each a description in code under a path such as "Element/QVPfCity1".</summary>
public static class Templates
{
    static readonly Dictionary<string, Action<SceneObject>> builders = [];

    public static void Register(string path, Action<SceneObject> build) => builders[path] = build;

    public static bool Has(string path) => builders.ContainsKey(path);

    /// <summary>A new copy with all its hooks run; none for an unknown path.</summary>
    public static SceneObject? Copy(string path, SceneObject? parent = null) =>
        builders.TryGetValue(path, out var build) ? SceneObject.Build(path[(path.LastIndexOf('/') + 1)..], parent, build) : null;

    internal static void Reset() => builders.Clear();
}
