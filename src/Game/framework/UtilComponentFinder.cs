using Engine;

namespace Game;

/// <summary>Stands on a collider below an entity and lets the entity answer for it: aims, taps and doors find the right one.</summary>
public sealed class UtilComponentFinder : Component
{
    public SceneObject? _delegator;

    public SceneObject? Delegator { get => _delegator; set => _delegator = value; }

    /// <summary>With a delegate set, the object's own components are never looked at.</summary>
    public static T? FindComponent<T>(SceneObject? o) where T : class =>
        o is null ? null : (o.Get<UtilComponentFinder>()?.Delegator ?? o).Get<T>();
}
