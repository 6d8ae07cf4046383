/*
 * Picks action types by their value; the two box markers themselves are excluded.
 */
namespace Game;

public static partial class QVActionMenuType
{
    public static List<QVType> GetAllInteractableActions() => TypeMembers.Of<QVType>();
    public static List<QVType> GetAllInteractionForBox() => TypeMembers.Of<QVType>(type => type is > QVType.Box_Begin and < QVType.Box_End);
}
