/*
 * Keeps a list of parentless objects; SceneObject adds and removes itself here and must set its
 * own Scene separately.
 */
namespace Engine;

/// <summary>The objects that come and go together.</summary>
public sealed class Scene(string name)
{
    public string Name { get; } = name;
    public IReadOnlyList<SceneObject> Roots => RootList;
    internal List<SceneObject> RootList { get; } = [];

    internal void Add(SceneObject root) => RootList.Add(root);
    internal void Remove(SceneObject root) => RootList.Remove(root);
}
