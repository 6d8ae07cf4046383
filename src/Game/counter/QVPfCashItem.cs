/*
 * Shows a piece of cash, taking its mesh from the cash type, and slides it by a tween that is
 * stopped before a new move and on return to the pool.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A coin or note that flies onto the counter.</summary>
public sealed class QVPfCashItem : QVObjectPoolItemBase
{
    public MeshRenderer? _renderer;

    public DescriptorElement.QVCashType CashType
    {
        get;
        set
        {
            // Setting the value it already has, the default included, leaves the mesh alone.
            if (field == value) return;
            field = value;
            _renderer?.Mesh = Goods.CashOf(value);
        }
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool() => Tweens.StopOf(Object);

    public void DoMoveCash(Vector3 position, float duration)
    {
        Tweens.StopOf(Object);
        Object.MoveTo(position, duration);
    }
}
