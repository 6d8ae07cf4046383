/*
 * Hands out the QVTaskParamMask members that TypeMembers finds.
 */
namespace Game;

public static partial class QVTaskType
{
    public static List<QVTaskParamMask> GetAllPareamMaskType() => TypeMembers.Of<QVTaskParamMask>();
}
