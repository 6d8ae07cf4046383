/*
 * Resets the local scale to one on all three axes.
 */
using System.Numerics;

namespace Game;

public abstract partial class QVPfTweenObjectBase
{
    public virtual void DO_ResetLocalScale() => SetLocalScale(Vector3.One);
}
