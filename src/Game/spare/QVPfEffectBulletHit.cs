using System.Numerics;
using Engine;

namespace Game;

/// <summary>Particles where something hits. Those of the last hit go on flying while the next ones come.</summary>
public sealed class QVPfEffectBulletHit : QVPfEffectParticleAutoDestroy
{
    public override void StartEffect() => _Play();

    /// <summary>After everything else has moved in this frame.</summary>
    public void SetParticlePosition(Vector3 place) => StartRoutine(_Place(place));

    IEnumerator<Wait> _Place(Vector3 place)
    {
        yield return Wait.EndOfFrame;
        _particle?.Object.Position = place;
    }
}
