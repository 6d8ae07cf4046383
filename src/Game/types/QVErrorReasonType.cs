/*
 * Names the reasons for lacking energy, with None as the unset default.
 */
namespace Game;

public static class QVErrorReasonType
{
    public enum QVNotEnoughEnergyType { None = 0, SpeedUpOrder = 101 }
}
