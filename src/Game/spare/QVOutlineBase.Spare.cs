/*
 * Lets an outline ignore its width unless it overrides this.
 */
namespace Game;

public abstract partial class QVOutlineBase
{
    public virtual void SetOutlineWidth(float width) { }
}
