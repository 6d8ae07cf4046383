/*
 * Stores pails like any basket but swaps each for milk as it is taken out by place. The visible
 * level is worked out from the occupied places in every frame and eases towards that share, so no
 * caller has to report a change.
 */
using Engine;

namespace Game;

/// <summary>Takes full pails, shows how full it is, and gives milk.</summary>
public sealed class QVPfFarmProduceBasketMilk : QVPfFarmProduceBasketBase
{
    const float _dampening = 4, _closeEnough = 0.001f;

    SceneObject? _milkVisual;
    float _factorCurrent, _factorTarget;

    protected override void _SetUp()
    {
        base._SetUp();
        _milkVisual = Object.FindOwn("_milkVisual");
        _Show(0);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _factorTarget = 0;
        _Show(0);
    }

    void _Show(float level)
    {
        _factorCurrent = level;
        _milkVisual?.LocalScale = new(1, level, 1);
        // At level 0 the milk is hidden rather than left as a flat sheet.
        _milkVisual?.SetActive(level > 0);
    }

    protected override void OnFrame()
    {
        // Three pails on twelve places give 0.25; a basket without places counts as empty instead
        // of dividing by zero.
        _factorTarget = Util_GetTotalPointCount() is > 0 and var total ? (float)Util_GetOccupiedPointCount() / total : 0;
        if (_factorCurrent == _factorTarget) return;
        float level = _factorCurrent + (_factorTarget - _factorCurrent) * MyHelper.DampenFactor(_dampening, Time.Delta);
        // Each step covers only a share of the remaining way, so the last 0.001 is jumped; then
        // the comparison above holds and the work stops.
        _Show(MathF.Abs(_factorTarget - level) < _closeEnough ? _factorTarget : level);
    }

    /// <summary>What comes out is milk, with the id of the pail that came in.</summary>
    public override QVPfEntityBase? Util_TryToUnoccupyPoint(int occupyingPointIndex, SceneObject? parentTo)
    {
        if (base.Util_TryToUnoccupyPoint(occupyingPointIndex, parentTo) is not { } pail) return null;
        if (pail is not QVPfFarmMilkBasket) return pail;
        var milk = Pool.PopupEntity<QVPfFarmProduceBase>(QVFarmProduceType.QVType.Dairy_Milk, pail.Object.Parent);
        if (milk is not null)
        {
            // The id is handed over before the pail is destroyed, so whoever takes the milk can
            // still find its record by it.
            milk.EntityID = pail.EntityID;
            milk.Object.SetPose(pail.Position, pail.Rotation);
        }
        pail.DestroySelf();
        return milk;
    }

    public override QVEntityTypeContainer Util_PeekLogicalOccupyingObjectType() =>
        Util_IsEmpty() ? QVEntityTypeContainer.None : QVFarmProduceType.QVType.Dairy_Milk;
}
