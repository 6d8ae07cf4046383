using Engine;

namespace Game;

/// <summary>Money on its way into a tip box.</summary>
public sealed class QVPfEffectMoneyForTipBox : QVObjectPoolItemBase
{
    public override void InitializeObjectPool() { }
    public override void CleanupObjectPool() { }
    public void DOMoveTo(SceneObject? destination, Curve? curve, float duration, Action? onExit) { }
}
