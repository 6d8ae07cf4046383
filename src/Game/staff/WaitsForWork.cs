using System.Numerics;
using Engine;

namespace Game;

/// <summary>Who has nothing to do folds the hands, yawns now and then, and turns the head to guests who pass: one sees it from afar.</summary>
sealed class WaitsForWork : Component
{
    // Metres, degrees from straight ahead, seconds between two looks round, and how quickly the head follows.
    const float Sight = 4.5f, Farthest = 65, LostFrom = 100, BetweenLooks = 0.7f, Softness = 5;
    // Seconds with folded hands.
    const float LeastPatience = 5, MostPatience = 16;

    Animator? _animator;
    SceneObject? _head;
    QVPfNPCStaffAgent? _self;
    QVPfNPCCustomer? _guest;
    float _untilNextLook, _attention, _turn, _untilPastime;
    int _pastime;

    protected override void OnCreate()
    {
        (_animator, _self) = (Object.Get<Animator>(), Object.Get<QVPfNPCStaffAgent>());
        _head = _animator?.Joints[PersonJoint.Head];
    }

    // The movement has posed the head by now.
    protected override void OnLateFrame()
    {
        if (_head is null || _self is null || Time.Delta <= 0) return;
        bool isWaiting = _self.IsWaitingForWork;
        _animator!.SetInteger("Waits", isWaiting ? 1 : 0);
        _PassTheTime(isWaiting);
        float? wanted = isWaiting ? _TurnToGuest() : null;
        float part = Maths.Damp(Softness, Time.Delta);
        _attention += ((wanted is null ? 0 : 1) - _attention) * part;
        _turn += ((wanted ?? _turn) - _turn) * part;
        if (_attention > 0.01f) _head.LocalRotation = Quaternion.Slerp(_head.LocalRotation, Maths.Euler(0, _turn, 0), _attention);
    }

    /// <summary>A pastime and folded hands in turn.</summary>
    void _PassTheTime(bool isWaiting)
    {
        _untilPastime -= Time.Delta;
        if (!isWaiting) (_pastime, _untilPastime) = (0, LeastPatience);
        else if (_untilPastime <= 0)
        {
            _pastime = _pastime > 0 ? 0 : RandomGenerator.Instance.GetRange(1, PersonMachines.Pastimes.Length + 1);
            _untilPastime = _pastime > 0 ? PersonMachines.Pastimes[_pastime - 1].Seconds : RandomGenerator.Instance.GetRange(LeastPatience, MostPatience);
        }
        _animator!.SetInteger(PersonMachines.Pastime, _pastime);
    }

    /// <summary>None when nobody is there, or only behind his back.</summary>
    float? _TurnToGuest()
    {
        _untilNextLook -= Time.Delta;
        if (_untilNextLook <= 0) (_untilNextLook, _guest) = (BetweenLooks, Hub.Customer.FindWhoPasses(Object.Position, Sight));
        if (!_guest.IsAlive()) return null;
        var way = _guest.Position - Object.Position;
        float turn = Maths.ToDegrees(MathF.Atan2(Vector3.Dot(way, Object.Right), Vector3.Dot(way, Object.Forward)));
        return MathF.Abs(turn) < LostFrom ? Math.Clamp(turn, -Farthest, Farthest) : null;
    }
}
