using Engine;

namespace Game;

/// <summary>Who gets a level's input.</summary>
public sealed class QVInputReceiver
{
    public SceneObject? objectReceiver;
    public int receiverID;
}
