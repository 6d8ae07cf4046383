using Engine;

namespace Game;

/// <summary>A place for somebody in a screen. Nobody stands there yet.</summary>
public sealed class QVPfCharacterInUI : Component
{
    public SceneObject? _parentCharacter;
    public MeshRenderer? _rendererBackpack;

    public void SetCharacterType(int characterType) { }
}
