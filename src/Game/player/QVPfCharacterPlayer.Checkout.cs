namespace Game;

/// <summary>Taking money at a counter.</summary>
public sealed partial class QVPfCharacterPlayer
{
    void _UpdateForCheckout(float deltaTime) { }
    void _HandleActionMenu_CounterOccupy() { }
}
