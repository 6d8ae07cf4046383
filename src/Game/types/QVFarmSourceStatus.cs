/*
 * Names the states of a planted or raised source, None being the default.
 */
namespace Game;

public static class QVFarmSourceStatus
{
    public enum QVType { None = 0, Common_Placed = 1001, Common_Growing = 2001, Common_ReadyToCollect = 3001, Common_Withered = 4001 }
}
