/*
 * Places the particles over a world point, by way of its screen point.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVPfUIEffectUIParticleAutoDestroy
{
    public void SetPositionInWorld(Vector3 worldPoint) => SetPositionInCanvas(MyHelper.WorldToScreenPoint(worldPoint));
}
