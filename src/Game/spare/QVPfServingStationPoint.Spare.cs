/*
 * Empties the point by setting its menu info to none.
 */
namespace Game;

public sealed partial class QVPfServingStationPoint
{
    public void Cleanup() => SetMenuInfo(QVEntityIdentifier.None);
}
