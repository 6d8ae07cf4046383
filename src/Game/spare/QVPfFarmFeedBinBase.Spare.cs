/*
 * Treats transparency as all or nothing: a transparent bin is not shown.
 */
namespace Game;

public abstract partial class QVPfFarmFeedBinBase
{
    public virtual void Visual_SetTransparent(bool transparent) => ShowObject(!transparent);
}
