using System.Numerics;
using Engine;

namespace Game;

/// <summary>A bottle that grows over a dish, moves while it pours, and shrinks away.</summary>
public sealed class QVPfVisualEffectMakeFoodSaucePouring : KitchenEffect
{
    public SceneObject? _pivotMove;
    /// <summary>Its size while it comes and goes, and how it moves and turns while it pours.</summary>
    public Curve? _localScalePattern, _localMovePatternX, _localMovePatternY, _localMovePatternZ, _localRotatePatternX, _localRotatePatternY, _localRotatePatternZ;

    protected override void OnCreate() => _pivotMove?.SetActive(false);

    public void StartVisualEffect(SceneObject target, Vector3 offset, Vector3 angles, float showUp, float pour, float hide)
    {
        if (_pivotMove is not null) Begin(_Pour(_pivotMove, target, offset, angles, showUp, pour, hide));
    }

    IEnumerator<Wait> _Pour(SceneObject bottle, SceneObject target, Vector3 offset, Vector3 angles, float showUp, float pour, float hide)
    {
        bottle.SetActive(true);
        (bottle.Position, bottle.LocalEuler) = (target.Position + offset, angles);
        yield return Wait.Until(Over(showUp, _ShowSize));
        yield return Wait.Until(Over(pour, part =>
        {
            // A dish that is taken away meanwhile leaves it where it is.
            if (target.IsAlive()) bottle.Position = target.Position + offset + At(_localMovePatternX, _localMovePatternY, _localMovePatternZ, part);
            bottle.LocalEuler = angles + At(_localRotatePatternX, _localRotatePatternY, _localRotatePatternZ, part);
        }));
        yield return Wait.Until(Over(hide, part => _ShowSize(1 - part)));
    }

    void _ShowSize(float part) => _pivotMove!.LocalScale = new(_localScalePattern?.At(part) ?? part);

    protected override void Reset()
    {
        base.Reset();
        if (_pivotMove is null) return;
        _pivotMove.SetActive(false);
        (_pivotMove.LocalPosition, _pivotMove.LocalEuler) = (Vector3.Zero, Vector3.Zero);
    }
}
