/*
 * Moves a fishing rod through cast, wait, bite and reel, and simulates its float in world space as
 * a damped spring. Requests arrive in ShowVisual_Run, where _Enter restarts the clock and takes
 * over the float's present position, and the case then fixes the point to aim for. OnFrame
 * advances the current status, changes _bobberWorldPos and _bobberWorldVel, and lets _PlaceBobber
 * copy the result onto the object. A cast passes into CastingIdle and a reel into ReelIdle by
 * themselves when their time is up. OnCreate has to run first, since it records the home poses to
 * which everything returns.
 */
using System.Numerics;
using Engine;
using Rope = Game.QVPfFishingRopeVisualBase.QVRopeVisualState;

namespace Game;

/// <summary>
/// The rod follows its curves and drags its float along: on a short line at first, then in free flight to its place on the
/// water, and back on the line, with a fish if one has bitten.
/// </summary>
public sealed class QVPfVRToolFishingRod : QVPfVRToolFishingBase
{
    /// <summary>
    /// ReelIdle covers two situations: the rod put away, with the float back under its parent, and
    /// the end of a reel, where the float is still held in the world. _bobberPhysicsActive tells
    /// them apart.
    /// </summary>
    enum _QVRodStatus { None = 0, Casting = 1, CastingIdle = 2, FishHit = 3, Reeling = 4, ReelIdle = 5 }

    /// <summary>How hard the float is drawn to where it belongs, and how soon it comes to rest.</summary>
    readonly record struct Pull(float Stiffness, float Damping, float Gravity = 0);

    /// <summary>
    /// Gravity makes the float rest below its target by Gravity / Stiffness: 4 / 80 = 0.05 m on the
    /// short line, 5 / 50 = 0.1 m on the reel. Each damping is below 2 * sqrt(Stiffness), about
    /// 17.9 for the short line, so the float swings past its target before it settles.
    /// </summary>
    static readonly Pull _onShortLine = new(80, 9, 4), _onWater = new(18, 6), _onFish = new(60, 8), _onReel = new(50, 8, 5);

    // Metres of line below the tip before the cast, and at the end of the reel.
    const float _castTetherLineLength = 0.6f, _reelTetherLineLength = 0.4f;
    // Parts of the cast between which the line may be let go, and the swing of the tip that does it: metres a second.
    const float _castReleaseMinTimeNormalized = 0.15f, _castReleaseMaxTimeNormalized = 0.55f, _castReleaseMinTipPeakSpeed = 1.5f, _castReleaseSpeedDropRatio = 0.85f;
    // In flight. The last moment pulls the float onto its place, under the splash.
    const float _castReleasedGravity = 9.8f, _castReleasedTargetCorrection = 6, _castReleasedSnapTime = 0.08f, _castReleasedMaxUpwardSpeed = 1.5f, _castSideAmplitude = 0.02f;
    const float _castIdleBobAmplitude = 0.008f, _castIdleBobFrequency = 0.9f;
    const float _fishHitSinkDepth = 0.1f, _fishHitWaveAmplitude = 0.1f, _fishHitWaveFrequency = 14, _fishHitWaveDamping = 3, _fishHitHorizontalAmplitude = 0.05f;
    const float _reelSettleStartNormalized = 0.7f;
    // How fast the float stands up, and how far it leans into its way.
    const float _bobberRotationLerpSpeed = 10, _bobberTiltPitchMax = 12, _bobberTiltByVelocityWeight = 0.2f;

    public QVAnimationVRToolFishingRod? _anim;
    public QVPfVRToolFishingRodBobber? _bobber;

    QVPfEffectParticleAutoDestroy? _effectFishtHit;
    _QVRodStatus _rodStatus = _QVRodStatus.ReelIdle;
    QVWorkedByType _currentWorkedBy;
    float _elapsed;
    Vector3 _showVisualHomeLocalPos, _showVisualHomeLocalEuler, _bobberHomeLocalPos;
    // The float as it is moved: in the world, whatever the hand does.
    Vector3 _bobberWorldPos, _bobberWorldVel;
    /// <summary>
    /// While true, the float's world position is written every active frame; while false, it simply
    /// follows its parent.
    /// </summary>
    bool _bobberPhysicsActive;
    Vector3 _rodTipPrevWorldPos;
    float _rodTipSpeed, _castObservedTipPeakSpeed, _castReleaseElapsed;
    bool _isReleased;
    Vector3 _castReleasePos, _bobberCastEndWorld, _bobberReelEndWorld, _bobberFishHitAnchorWorld;

    Vector3 _Tip => _fishingRopeStartPoint!.Position;
    /// <summary>
    /// The floor keeps a duration of zero from turning the division in _Cast into 0 / 0.
    /// </summary>
    float _DurationCasting => MathF.Max(_timingData.Rod_DurationCasting, 0.01f);
    float _DurationReeling => MathF.Max(_timingData.Rod_DurationReeling, 0.01f);

    protected override void OnCreate()
    {
        base.OnCreate();
        (_showVisualHomeLocalPos, _showVisualHomeLocalEuler) = (_showVisual!.LocalPosition, _showVisual.LocalEuler);
        _bobberHomeLocalPos = _bobber!.LocalPosition;
        // Without this the first measured tip speed would count the whole way from the world's
        // origin.
        _rodTipPrevWorldPos = _Tip;
        _fishingRope?.SetStartEnd(_fishingRopeStartPoint, _bobber.Object);
    }

    public override void ShowVisual_Run(QVShowVisualType visualType, List<QVFarmProduceType.QVType>? fish, QVWorkedByType workedBy)
    {
        _StopHitEffect();
        _currentWorkedBy = workedBy;
        switch (visualType)
        {
            case QVShowVisualType.FishingRod_Casting:
                _Enter(_QVRodStatus.Casting, Rope.Casting);
                _anim?.Anim_Casting();
                // Needs _Enter before it: with no fishing point the float aims for the position
                // that _Enter has just read.
                _bobberCastEndWorld = _activeFishingPointRef?.GetCastingPoint_FishingRod().Position ?? _bobberWorldPos;
                (_isReleased, _castObservedTipPeakSpeed) = (false, 0);
                break;
            case QVShowVisualType.FishingRod_CastingIdle:
                _Enter(_QVRodStatus.CastingIdle, Rope.CastingIdle);
                _anim?.Anim_Idle();
                // Frames are skipped while the visual is inactive, so the cast may not have run to
                // its end; this puts the float on the water anyway.
                _bobberWorldPos = _bobberCastEndWorld;
                break;
            case QVShowVisualType.FishingRod_FishHit:
                _Enter(_QVRodStatus.FishHit, Rope.FishHit);
                _anim?.Anim_FishHit();
                _bobberFishHitAnchorWorld = _bobberWorldPos;
                _ShowHitEffects();
                break;
            case QVShowVisualType.FishingRod_Reeling:
                // Every other status removes the fish on entry, so a fish has to be added after
                // FishHit to be seen on the reel.
                _Enter(_QVRodStatus.Reeling, Rope.Reeling, keepsFish: true);
                _anim?.Anim_Reeling();
                _bobber!.AnimCurrentFish_Flopping();
                _bobberReelEndWorld = _activeFishingPointRef?.GetReelingPoint_FishingRod().Position ?? _BobberHome;
                break;
            case QVShowVisualType.FishingRod_ReelIdle:
                // _Enter switches the float's physics on and _PutAway switches it off again, so
                // their order matters.
                _Enter(_QVRodStatus.ReelIdle, Rope.ReelIdle);
                _PutAway();
                break;
            case QVShowVisualType.FishingTool_AddFish when fish is { Count: > 0 }: _bobber!.AddFish(fish[0]); break;
        }
    }

    /// <summary>The float sets out from where it is.</summary>
    void _Enter(_QVRodStatus status, Rope rope, bool keepsFish = false)
    {
        (_rodStatus, _elapsed, _bobberPhysicsActive) = (status, 0, true);
        (_bobberWorldPos, _bobberWorldVel) = (_bobber!.Position, default);
        if (!keepsFish) _bobber.RemoveCurrentFish();
        _fishingRope?.SetVisualState(rope);
    }

    Vector3 _BobberHome => _bobber!.Object.Parent!.ToWorld(_bobberHomeLocalPos);

    void _PutAway()
    {
        _anim?.Anim_Idle();
        // Must be off before the float goes home, or the next frame would carry it back to
        // _bobberWorldPos.
        _bobberPhysicsActive = false;
        (_showVisual!.LocalPosition, _showVisual.LocalEuler) = (_showVisualHomeLocalPos, _showVisualHomeLocalEuler);
        _bobber!.LocalPosition = _bobberHomeLocalPos;
    }

    public override void OnCleanup()
    {
        base.OnCleanup();
        (_rodStatus, _elapsed) = (_QVRodStatus.ReelIdle, 0);
        _StopHitEffect();
        _fishingRope?.SetVisualState(Rope.None);
        _bobber!.RemoveCurrentFish();
        _PutAway();
    }

    void _StopHitEffect()
    {
        if (_effectFishtHit.IsAlive()) _effectFishtHit.DestroySelf();
        _effectFishtHit = null;
    }

    void _ShowHitEffects()
    {
        // Only the water effect is kept, because it travels with the float and has to be ended by
        // _StopHitEffect; the second one is left to run out.
        _effectFishtHit = _Start(QVObjectPoolItemType.QVPfEffectFishHitWater, _bobberWorldPos);
        _effectFishtHit?.SetObjectParent(_bobber!.Object);
        _Start(QVObjectPoolItemType.QVPfEffectFishHit, _bobberWorldPos);
    }

    static QVPfEffectParticleAutoDestroy? _Start(QVObjectPoolItemType type, Vector3 place)
    {
        var effect = Pool.PopupObject<QVPfEffectParticleAutoDestroy>(type, null);
        effect?.Position = place;
        effect?.StartEffect();
        return effect;
    }

    protected override void OnFrame()
    {
        float dt = Time.Delta;
        // Nobody holds it.
        if (!_showVisual!.IsActive || dt <= 0) return;
        // Dividing by dt is one reason why OnFrame leaves early when no time has passed. The speed
        // must be taken before the previous position is overwritten.
        _rodTipSpeed = Vector3.Distance(_Tip, _rodTipPrevWorldPos) / dt;
        _rodTipPrevWorldPos = _Tip;
        _elapsed += dt;
        // ReelIdle has no case: after a reel the float's position stays as it is, and _PlaceBobber
        // holds it there against the movement of the hand.
        switch (_rodStatus)
        {
            case _QVRodStatus.Casting: _Cast(dt); break;
            case _QVRodStatus.CastingIdle:
                _Pull(_bobberCastEndWorld + new Vector3(0, _castIdleBobAmplitude * MathF.Sin(MathF.Tau * _castIdleBobFrequency * _elapsed), 0), _onWater, dt);
                break;
            case _QVRodStatus.FishHit: _Pull(_bobberFishHitAnchorWorld + _Struggle(_elapsed), _onFish, dt); break;
            case _QVRodStatus.Reeling: _Reel(dt); break;
        }
        if (_bobberPhysicsActive) _PlaceBobber(dt);
        // It hangs down from the tip, however the rod is held.
        else _bobber!.Rotation = Maths.Euler(0, _bobber.Euler.Y, 0);
    }

    void _Pull(Vector3 target, in Pull pull, float dt)
    {
        // Speed is updated before position, and the position uses the new speed, which keeps a
        // spring steadier than the other order.
        _bobberWorldVel += ((target - _bobberWorldPos) * pull.Stiffness - _bobberWorldVel * pull.Damping - new Vector3(0, pull.Gravity, 0)) * dt;
        _bobberWorldPos += _bobberWorldVel * dt;
    }

    void _Pose(in Motion offset, in Motion angle, float part)
    {
        // Always measured from the home pose, not from the last frame, so errors can't add up and
        // part 0 to 1 fully decides the pose.
        _showVisual!.LocalPosition = _showVisualHomeLocalPos + offset.At(part);
        _showVisual.LocalEuler = _showVisualHomeLocalEuler + angle.At(part);
    }

    void _Cast(float dt)
    {
        float part = Math.Clamp(_elapsed / _DurationCasting, 0, 1);
        _Pose(_castingOffset, _castingAngle, part);
        if (_isReleased) _Fly(dt);
        else
        {
            _Pull(_Tip - new Vector3(0, _castTetherLineLength, 0), _onShortLine, dt);
            if (_IsReleasedAt(part)) _Release();
        }
        // Landing depends on time alone, so the float reaches its place even if one long frame
        // skips the flight.
        if (part >= 1) _Land();
    }

    /// <summary>The line is let go when the tip has swung and begins to slow down.</summary>
    bool _IsReleasedAt(float part)
    {
        if (part < _castReleaseMinTimeNormalized) return false;
        if (part >= _castReleaseMaxTimeNormalized) return true;
        // The peak includes the present frame. With speeds of 1.2, 2.0, 1.8 and 1.6 the limit
        // becomes 2.0 * 0.85 = 1.7, so the line holds at 1.8 and goes at 1.6. A swing that never
        // reaches 1.5 is let go at 0.55 of the cast.
        _castObservedTipPeakSpeed = MathF.Max(_castObservedTipPeakSpeed, _rodTipSpeed);
        return _castObservedTipPeakSpeed >= _castReleaseMinTipPeakSpeed && _rodTipSpeed < _castObservedTipPeakSpeed * _castReleaseSpeedDropRatio;
    }

    void _Release()
    {
        (_isReleased, _castReleaseElapsed, _castReleasePos) = (true, _elapsed, _bobberWorldPos);
        // A low arc.
        _bobberWorldVel.Y = MathF.Min(_bobberWorldVel.Y, _castReleasedMaxUpwardSpeed);
    }

    void _Fly(float dt)
    {
        float left = _DurationCasting - _elapsed;
        // Also keeps the division by left * left below away from zero.
        if (left <= _castReleasedSnapTime)
        {
            float near = Math.Clamp(1 - left / _castReleasedSnapTime, 0, 1);
            // Eased at both ends: with 0.04 s left, near is 0.5 and the float covers half of the
            // distance that remains.
            var next = Vector3.Lerp(_bobberWorldPos, _bobberCastEndWorld, near * near * (3 - 2 * near));
            (_bobberWorldVel, _bobberWorldPos) = ((next - _bobberWorldPos) / dt, next);
            return;
        }
        // What would bring it there in the time that is left leads it more and more.
        var needed = 2 * (_bobberCastEndWorld + _SideDrift() - _bobberWorldPos - _bobberWorldVel * left) / (left * left);
        // The needed acceleration solves distance = speed * time + acceleration * time² / 2: 1 m
        // to go from rest in 0.5 s asks for 2 * 1 / 0.25 = 8. It is a total that already allows
        // for falling, so only its difference from gravity is added.
        var gravity = new Vector3(0, -_castReleasedGravity, 0);
        _bobberWorldVel += (gravity + (needed - gravity) * (Maths.Damp(_castReleasedTargetCorrection, dt) / dt)) * dt;
        _bobberWorldPos += _bobberWorldVel * dt;
    }

    /// <summary>A little to one side and then to the other.</summary>
    Vector3 _SideDrift()
    {
        float part = Math.Clamp((_elapsed - _castReleaseElapsed) / MathF.Max(_DurationCasting - _castReleaseElapsed, 0.0001f), 0, 1);
        var side = Maths.Normalised(Vector3.Cross(_bobberCastEndWorld - _castReleasePos, Vector3.UnitY));
        // The product is zero at the start, middle and end, so the drift doesn't shift the
        // landing. At a quarter of the flight it is 0.02 * 0.71 * 1, about 14 mm, and at three
        // quarters the same to the other side.
        return side * (_castSideAmplitude * MathF.Sin(MathF.PI * part) * MathF.Sin(MathF.Tau * part));
    }

    void _Land()
    {
        (_bobberWorldPos, _bobberWorldVel) = (_bobberCastEndWorld, default);
        (_rodStatus, _elapsed) = (_QVRodStatus.CastingIdle, 0);
        _anim?.Anim_Idle();
        _Start(QVObjectPoolItemType.QVPfEffectFishingWaterSplash, _bobberCastEndWorld);
        _fishingRope?.SetVisualState(Rope.CastingIdle);
        // Casts by others still show the splash and change the rope, but make no sound or
        // vibration here.
        if (_currentWorkedBy != QVWorkedByType.ByPlayer) return;
        Audio.PlaySfxWaterSplash();
        Managers.Instance!.Haptic.PlayShort();
    }

    /// <summary>It dips, shakes, and wanders about.</summary>
    Vector3 _Struggle(float time)
    {
        float turn = _fishHitWaveFrequency * time;
        // The shake fades to about 5 % after one second, since exp(-3) is 0.05, while the sink
        // depth and the sideways wandering stay. At time 0 the target already lies 0.1 m down; the
        // spring in _Pull softens that jump.
        float rise = _fishHitWaveAmplitude * MathF.Exp(-_fishHitWaveDamping * time) * MathF.Sin(turn) - _fishHitSinkDepth;
        return new Vector3(0, rise, 0) + _showVisual!.Forward * (_fishHitHorizontalAmplitude * MathF.Sin(0.61f * turn))
            + _showVisual.Right * (_fishHitHorizontalAmplitude * MathF.Cos(0.73f * turn));
    }

    void _Reel(float dt)
    {
        float part = Math.Clamp(_elapsed / _DurationReeling, 0, 1);
        _Pose(_reelingOffset, _reelingAngle, part);
        // Stays 0 until 0.7 of the reel, then rises to 1: at 0.85 it is 0.15 / 0.3 = 0.5, and the
        // target is halfway between the tip's line and the end point.
        float settled = Math.Clamp((part - _reelSettleStartNormalized) / (1 - _reelSettleStartNormalized), 0, 1);
        _Pull(Vector3.Lerp(_Tip - new Vector3(0, _reelTetherLineLength, 0), _bobberReelEndWorld, settled), _onReel, dt);
        if (part < 1) return;
        // There the catch is seen until the rod is put away.
        (_bobberWorldPos, _bobberWorldVel, _rodStatus) = (_bobberReelEndWorld, default, _QVRodStatus.ReelIdle);
    }

    void _PlaceBobber(float dt)
    {
        // Has to be read before the position is written, or the movement would be zero.
        var moved = _bobberWorldPos - _bobber!.Position;
        _bobber.Position = _bobberWorldPos;
        var upright = Maths.Euler(0, _bobber.Euler.Y, 0);
        var target = upright;
        // About 0.3 mm; below that the direction means nothing, and the float just stands up.
        if (moved.LengthSquared() > 0.0000001f)
        {
            // Turned into the float's own heading, so Z tells how much of the movement goes
            // forward.
            var way = Vector3.Transform(Maths.Normalised(moved), Quaternion.Inverse(upright));
            target = Maths.BlendOnSphere(upright, upright * Maths.Euler(-way.Z * _bobberTiltPitchMax, 0, 0), _bobberTiltByVelocityWeight);
        }
        _bobber.Rotation = Maths.BlendOnSphere(_bobber.Rotation, target, Maths.Damp(_bobberRotationLerpSpeed, dt));
    }
}
