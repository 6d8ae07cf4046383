using System.Numerics;
using Engine;

namespace Game;

/// <summary>An amount that floats away from its counter.</summary>
public sealed class QVPfUIEffectMoneyEarningText : PassingEffect
{
    public void StartEffect(string text, Colour colour, Vector3 position, bool moveDown) { }
    public void StopEffect() { }
}
