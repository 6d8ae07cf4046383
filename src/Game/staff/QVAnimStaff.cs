using Engine;

namespace Game;

/// <summary>Plays what is asked of a staff member's body.</summary>
public sealed class QVAnimStaff : Component
{
    public void InvokeAnim(QVNPCAnimType type) { }
    /// <summary>Only cooking has a speed of its own.</summary>
    public void AnimSetSpeed(QVNPCAnimType animType, float speed) { }
}
