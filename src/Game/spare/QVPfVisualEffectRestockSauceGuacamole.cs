using System.Numerics;
using Engine;

namespace Game;

/// <summary>A bowl that hops to its place and rests there for a moment.</summary>
public sealed class QVPfVisualEffectRestockSauceGuacamole : QVPfVisualEffectRestockBase
{
    const float _move = 0.8f, _rest = 0.05f;

    public override void StartVisualEffect(Vector3 from, Vector3 to, float duration) => Begin(_Bring(from, to, duration));

    IEnumerator<Wait> _Bring(Vector3 from, Vector3 to, float duration)
    {
        yield return Wait.Until(Hop(from, to, _move * duration));
        yield return Wait.Seconds(_rest * duration);
    }
}
