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
    // How far into a bed or a piece of furniture it may stand, and how far from there free ground is looked for.
    const float Overlap = 0.15f, FarthestFree = 5;
    // Metres below which it has fallen off the city.
    const float Deepest = -4;

    // The part of its upward side that a standing box keeps.
    const float Upright = 0.9f;

    bool _flagTrackingTransform, _hasComeToRest, _hasStoodUp, _hasMadeRoom;
    Vector3 _previousPosition, _cameFrom;
    Quaternion _previousRotation = Quaternion.Identity;
    float _elapsedStable;

    /// <summary>Saves where it lies as soon as it has come to rest.</summary>
    public void StartTrackingTransform()
    {
        (_flagTrackingTransform, _hasComeToRest, _hasStoodUp, _hasMadeRoom, _cameFrom) = (true, false, false, false, Position);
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
        if (_elapsedStable < Rest || _HopsToWhereItCanBeReached() || _MakesRoom() || _StandsUp()) return;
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

    /// <summary>Out of the bed or off the table, once, and rather on than back to who threw it.</summary>
    bool _MakesRoom()
    {
        var ground = Position with { Y = 0 };
        if (_hasMadeRoom || Navigation.Nearest(ground, Overlap, out _, GroundUse.Things)) return false;
        if (!Navigation.Nearest(ground + Maths.Normalised((ground - _cameFrom) with { Y = 0 }) * Overlap, FarthestFree, out var free, GroundUse.Things)) return false;
        _hasMadeRoom = true;
        _HopTo(free);
        return true;
    }

    /// <summary>What has come to lie on its side or upside down rights itself, once.</summary>
    bool _StandsUp()
    {
        if (_hasStoodUp || Object.Up.Y > Upright) return false;
        _hasStoodUp = true;
        _HopTo(_FreeGroundNear());
        return true;
    }

    /// <summary>Hops aside when it lies where something was put up.</summary>
    public void MakeRoomFor(Bounds thing)
    {
        const float Beside = 0.25f;
        var ground = Bounds.Around(thing.Centre, thing.HalfSize + new Vector3(Beside));
        if (BoxShelfStorageRef is not null || !CanPickUp(isByPlayer: true) || !_IsOn(ground, Position)) return;
        StartTrackingTransform();
        _HopTo(_FreeGroundNear(ground));
    }

    static bool _IsOn(Bounds ground, Vector3 place) => place.X > ground.Low.X && place.X < ground.High.X && place.Z > ground.Low.Z && place.Z < ground.High.Z;

    /// <summary>Beside what stands there now; on top of a heap it would only tip over again.</summary>
    Vector3 _FreeGroundNear(Bounds taken = default)
    {
        const float Apart = 0.75f, Farther = 0.5f;
        const int Rings = 8, Ways = 8;
        for (int i = 0; i < Rings * Ways; i++)
        {
            var (sin, cos) = MathF.SinCos(i % Ways * MathF.Tau / Ways);
            var place = Position with { Y = 0 } + new Vector3(sin, 0, cos) * (i / Ways * Farther);
            if (!_IsOn(taken, place) && Navigation.Nearest(place, Overlap, out var ground, GroundUse.Things) && !_IsBoxAt(ground)) return ground;
        }
        return Position;

        bool _IsBoxAt(Vector3 ground)
        {
            foreach (var box in Stock.ContainerBox_GetAll().Values)
                if (box != this && box.IsAlive() && box.BoxShelfStorageRef is null && ((box.Position - ground) with { Y = 0 }).LengthSquared() < Apart * Apart) return true;
            return false;
        }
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
