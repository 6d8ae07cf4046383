using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lying about: a box that was dropped, thrown or delivered is watched until it rests, and then saved where it lies.</summary>
public partial class QVPfContainerBoxBase
{
    // Metres, degrees and seconds.
    const float SamePlace = 0.1f, SameTurn = 1, Rest = 0.5f;
    // Metres a second.
    const float Fastest = 6;
    // How far from where people walk it can still be picked up, how far it hops at most, and for how long.
    const float Reach = 1.5f, FarthestHop = 60, Hop = 0.6f;
    // Metres below which it has fallen off the city.
    const float Deepest = -4;

    bool _flagTrackingTransform, _hasComeToRest;
    Vector3 _previousPosition;
    Quaternion _previousRotation = Quaternion.Identity;
    float _elapsedStable;

    /// <summary>Saves where it lies as soon as it has come to rest.</summary>
    public void StartTrackingTransform()
    {
        (_flagTrackingTransform, _hasComeToRest) = (true, false);
        _NotePose();
    }

    public void StopTrackingTransform() => _flagTrackingTransform = _hasComeToRest = false;

    void _NotePose() => (_previousPosition, _previousRotation, _elapsedStable) = (Position, Rotation, 0);

    protected override void OnFrame()
    {
        // It was pushed, or what it stood on is gone: the next one would be saved in the same place.
        if (_hasComeToRest && Vector3.Distance(Position, _previousPosition) > SamePlace) StartTrackingTransform();
        if (!_flagTrackingTransform) return;
        if (Position.Y < Deepest && _HopsToWhereItCanBeReached()) return;
        if (Vector3.Distance(Position, _previousPosition) > SamePlace || Maths.Angle(Rotation, _previousRotation) > SameTurn)
        {
            _NotePose();
            return;
        }
        _elapsedStable += Time.Delta;
        if (_elapsedStable < Rest || _HopsToWhereItCanBeReached()) return;
        (_flagTrackingTransform, _hasComeToRest) = (false, true);
        // Every morning all boxes come to rest where they lay: only what has moved is written.
        if (CityRecord.StockContainerBox.GetTransformValue(EntityID, out var saved) && Vector3.Distance(saved.OriginalPosition, Position) <= SamePlace
            && Maths.Angle(saved.OriginalRotation, Rotation) <= SameTurn) return;
        CityRecord.StockContainerBox.SetTransformValue(EntityID, GetCurrentTransformValue(), true);
    }

    /// <summary>In the water, behind a fence or below the ground nobody gets at it.</summary>
    bool _HopsToWhereItCanBeReached()
    {
        if (Navigation.Nearest(Position, Reach, out _) || !Navigation.Nearest(Position, FarthestHop, out var ground)) return false;
        _HopTo(ground);
        return true;
    }

    void _HopTo(Vector3 ground)
    {
        EnableGravity(false);
        var to = Object.Parent?.ToLocal(ground) ?? ground;
        DO_LocalMove(null, 0, Hop, true, to, true, Quaternion.Identity, false, default,
            yParabola: Managers.Instance!.AnimCurves.GetAnimationCurveFor(AnimationCurveManager.QVAnimationCurveType.PlacePatternCommon));
        Tweens.Later(Object, Hop, () => EnableGravity(true));
        _NotePose();
    }

    protected override void OnPhysicsStep()
    {
        if (!_flagTrackingTransform || GetInteractableCollider()?.Object.Get<Body>() is not { IsKinematic: false } body) return;
        if (body.Velocity.LengthSquared() > Fastest * Fastest) body.Velocity = Vector3.Normalize(body.Velocity) * Fastest;
    }

    protected override void OnTriggerEnter(Collider other) => IsFlying = false;
    protected override void OnCollisionEnter(Collider other) => IsFlying = false;
}
