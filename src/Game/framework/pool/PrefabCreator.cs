using Engine;

namespace Game;

/// <summary>Copies templates.</summary>
public static class PrefabCreator
{
    public static SceneObject? CreatePrefab(string path, SceneObject? parent) => Templates.Copy(path, parent);

    /// <summary>None when there is no such template or its root lacks the component; nothing is left behind then.</summary>
    public static T? CreatePrefab<T>(string path, SceneObject? parent) where T : class
    {
        var copy = CreatePrefab(path, parent);
        var found = copy?.Get<T>();
        if (found is null) copy?.Destroy();
        return found;
    }
}
