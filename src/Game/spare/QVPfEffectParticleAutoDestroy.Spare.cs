/*
 * Moves the effect either at once or one frame later, through a routine that waits a frame before
 * it sets the position.
 */
using System.Numerics;
using Engine;

namespace Game;

public partial class QVPfEffectParticleAutoDestroy
{
    public virtual bool IsPlaying() => _particle is { IsPlaying: true };

    public void SetParticlePosition(Vector3 place, bool immediate)
    {
        if (immediate) Position = place;
        else StartRoutine(_PlaceNextFrame(place));
    }

    IEnumerator<Wait> _PlaceNextFrame(Vector3 place)
    {
        yield return Wait.Frame;
        Position = place;
    }
}
