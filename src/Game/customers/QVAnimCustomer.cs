using Engine;

namespace Game;

/// <summary>Plays what is asked of a customer's body.</summary>
public sealed class QVAnimCustomer : Component
{
    public void InvokeAnim(QVNPCAnimType type) { }
}
