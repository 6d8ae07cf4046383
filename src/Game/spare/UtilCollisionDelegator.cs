using Engine;

namespace Game;

/// <summary>Names the object that answers for this one in collisions.</summary>
public sealed class UtilCollisionDelegator : Component
{
    public SceneObject? _delegator;

    public SceneObject? Delegator { get => _delegator; set => _delegator = value; }

    public static T? FindComponent<T>(SceneObject? o) where T : class =>
        o is null ? null : (o.Get<UtilCollisionDelegator>()?.Delegator ?? o).Get<T>();
}
