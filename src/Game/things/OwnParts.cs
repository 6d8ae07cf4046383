using Engine;

namespace Game;

/// <summary>
/// Named parts of a thing that may hold other things: a counter has its tip box, a field its sign. These have parts of
/// the same names, which are not looked at.
/// </summary>
static class OwnParts
{
    public static SceneObject? FindOwn(this SceneObject thing, string name)
    {
        foreach (var child in thing.Children)
        {
            if (child.Name == name) return child;
            if (child.Get<QVObjectPoolItemBase>() is null && child.FindOwn(name) is { } found) return found;
        }
        return null;
    }

    /// <summary>name_0, name_1 and so on, up to the first that does not exist.</summary>
    public static SceneObject[] FindOwnRow(this SceneObject thing, string name)
    {
        var found = new List<SceneObject>();
        while (thing.FindOwn($"{name}_{found.Count}") is { } part) found.Add(part);
        return [.. found];
    }
}
