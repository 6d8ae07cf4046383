/*
 * Does nothing by default; a tool that holds a fishing point overrides it.
 */
namespace Game;

public abstract partial class QVPfStaffToolObjectBase
{
    public virtual void ClearFishingPointBinding() { }
}
