/*
 * Lets callers read the farm source's status without changing it.
 */
namespace Game;

public abstract partial class QVPfFarmSourceBase
{
    public QVFarmSourceStatus.QVType GetFarmSourceStatus() => _farmSourceStatus;
}
