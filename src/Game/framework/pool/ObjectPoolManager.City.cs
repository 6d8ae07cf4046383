using Engine;

namespace Game;

public sealed partial class ObjectPoolManager
{
    /// <summary>A new city. It does not go back to the pool.</summary>
    public T? CreateCity<T>(DescriptorElement.QVCityType type, SceneObject? parent) where T : class =>
        type == DescriptorElement.QVCityType.City1 ? CreateObject<T>(QVObjectPoolItemType.QVPfCity1, parent) : null;
}
