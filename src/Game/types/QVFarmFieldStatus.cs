/*
 * Names the states of a field; only a field in state None takes a new source.
 */
namespace Game;

public static class QVFarmFieldStatus
{
    public enum QVType { None = 0, Crop_Growing = 201, Crop_ReadyToHarvest = 301, Crop_ReadyToCollect = 401, Crop_Withered = 1001 }

    public static bool CanFarmSourcePlacedOn(QVType status) => status == QVType.None;
}
