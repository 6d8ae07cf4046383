/*
 * Offers a cancel hook that does nothing unless a door overrides it.
 */
namespace Game;

public abstract partial class QVDoorBase
{
    public virtual void CancelOpenClose() { }
}
