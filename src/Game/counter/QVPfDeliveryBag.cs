using System.Numerics;
using Engine;

namespace Game;

/// <summary>Stands for a whole order that is taken away.</summary>
public sealed partial class QVPfDeliveryBag : QVPfMenuServeCustomerTrayOrBag
{
    // Metres from its floor to its handle.
    const float HandleHeight = 0.31f, Dampening = 6;

    readonly List<QVObjectPoolItemBase> _foods = [];
    SceneObject? _pivot;
    float _hanging;

    /// <summary>Hangs from the hand, upright however the arm swings.</summary>
    public bool IsCarried { get; set; }

    protected override void _SetUp()
    {
        base._SetUp();
        _pivot = Object.FindOwn("_pivot");
    }

    protected override void OnLateFrame()
    {
        if (!IsCarried || _pivot is null) return;
        _hanging += (1 - _hanging) * Maths.Damp(Dampening, Time.Delta);
        var upright = Maths.Euler(0, Maths.Heading(Object.Forward), 0);
        _pivot.SetPose(Position - HandleHeight * _hanging * Vector3.UnitY, Maths.Blend(Rotation, upright, _hanging));
    }

    public override void Cleanup()
    {
        base.Cleanup();
        (IsCarried, _hanging) = (false, 0);
        foreach (var food in _foods) food.DestroySelf();
        _foods.Clear();
        _pivot?.LocalPosition = Vector3.Zero;
        _pivot?.LocalRotation = Quaternion.Identity;
    }
}
