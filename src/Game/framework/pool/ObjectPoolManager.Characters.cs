using Engine;

namespace Game;

/// <summary>The city and its characters by their kind.</summary>
public sealed partial class ObjectPoolManager
{
    /// <summary>A new city. It does not go back to the pool.</summary>
    public T? CreateCity<T>(DescriptorElement.QVCityType type, SceneObject? parent) where T : class =>
        type == DescriptorElement.QVCityType.City1 ? CreateObject<T>(QVObjectPoolItemType.QVPfCity1, parent) : null;

    /// <summary>A new player. It does not go back to the pool.</summary>
    public T? CreatePlayerCharacter<T>(DescriptorElement.QVCharacterType type, SceneObject? parent) where T : class =>
        type == DescriptorElement.QVCharacterType.PlayerCharacter1 ? CreateObject<T>(QVObjectPoolItemType.QVPfMainCharacter1, parent) : null;
}
