namespace Game;

public sealed partial class QVPfCharacterPlayer
{
    void _HandleActionMenu_Cow_Milking() { }
}
