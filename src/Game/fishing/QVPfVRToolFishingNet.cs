/*
 * Moves the net between hand and water. ShowVisual_Run sets the step; OnFrame moves _showVisual
 * only in Casting and Reeling, and goes on to the matching idle step by itself when the time is
 * up. An active fishing point has to be set, or the net stays put and its clock stands still. Fish
 * added stay in the net until the next cast, FishingNet_ReelIdle or a cleanup empties it.
 */
using System.Numerics;
using Engine;
using Rope = Game.QVPfFishingRopeVisualBase.QVRopeVisualState;

namespace Game;

/// <summary>Flies out folded, opens in the air, and comes back with the fish.</summary>
public sealed class QVPfVRToolFishingNet : QVPfVRToolFishingBase
{
    enum _QVCastingStatus { None = 0, Casting = 1, CastingIdle = 2, Reeling = 3, ReelingIdle = 4 }

    /// <summary>Where the throw begins and the pull ends.</summary>
    public SceneObject? _castingStartPoint;
    /// <summary>The first shape of its mesh is the folded net.</summary>
    public MeshRenderer? _skinnedMesh;
    public QVEntityTypePointsBase? _points;

    readonly List<QVPfFarmProduceFishBase> _allFish = [];
    _QVCastingStatus _castingStatus = _QVCastingStatus.ReelingIdle;
    float _elapsed;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The far end is the object that flies, so the line follows the net without being told
        // again.
        _fishingRope?.SetStartEnd(_fishingRopeStartPoint, _showVisual);
    }

    public override void ShowVisual_Run(QVShowVisualType visualType, List<QVFarmProduceType.QVType>? fish, QVWorkedByType workedBy)
    {
        switch (visualType)
        {
            case QVShowVisualType.FishingNet_Casting:
                _Enter(_QVCastingStatus.Casting, Rope.Casting);
                _EmptyNet();
                break;
            case QVShowVisualType.FishingNet_CastingIdle: _Enter(_QVCastingStatus.CastingIdle, Rope.CastingIdle); break;
            case QVShowVisualType.FishingNet_Reeling: _Enter(_QVCastingStatus.Reeling, Rope.Reeling); break;
            case QVShowVisualType.FishingNet_ReelIdle:
                _Enter(_QVCastingStatus.ReelingIdle, Rope.ReelIdle);
                // Needed even if _Enter did nothing: OnFrame may have reached this step by itself,
                // and then the fish are still in the net.
                _PutAway();
                break;
            case QVShowVisualType.FishingTool_AddFish:
                foreach (var type in fish ?? []) _AddFish(type);
                break;
        }
    }

    // The same step twice goes on as it is.
    void _Enter(_QVCastingStatus status, Rope rope)
    {
        if (_castingStatus == status) return;
        (_castingStatus, _elapsed) = (status, 0);
        _fishingRope?.SetVisualState(rope);
    }

    /// <summary>Empty and folded, back in the hand.</summary>
    void _PutAway()
    {
        _EmptyNet();
        if (_castingStartPoint is { } hand) _showVisual!.Position = hand.Position + _reelingOffset.At(0);
        _showVisual!.Euler = _reelingAngle.At(0);
        _skinnedMesh?.SetWeight(0, 100);
    }

    public override void OnCleanup()
    {
        base.OnCleanup();
        // With None OnFrame rests and the line is cleared, until the next cast enters a new step.
        _Enter(_QVCastingStatus.None, Rope.None);
        _PutAway();
    }

    void _AddFish(QVFarmProduceType.QVType type)
    {
        // The pool is asked last, so no fish is taken out for which there is no use or no place.
        if (!QVFarmProduceType.IsTypeFish(type) || _points is null || Pool.PopupEntity<QVPfFarmProduceFishBase>(type, Object) is not { } fish) return;
        // More fish than points may share one. The turn by place * 137 (0, 137, 274) lets
        // neighbours look different ways.
        int place = _points.TryToOccupyPoint(fish, occupyRandomly: false, allowDuplicatePoints: true);
        (fish.LocalPosition, fish.LocalRotation) = (_points.GetLocalPositionOfIndex(place, fish.EntityType), Maths.Euler(0, place * 137, 0));
        fish.Anim_Flopping();
        _allFish.Add(fish);
    }

    void _EmptyNet()
    {
        // A fish may be gone by now, so only living ones are destroyed. List and points are
        // emptied together, as _AddFish fills both.
        foreach (var fish in _allFish)
            if (fish.IsAlive()) fish.DestroySelf();
        _allFish.Clear();
        _points?.Cleanup();
    }

    protected override void OnFrame()
    {
        bool isCasting = _castingStatus == _QVCastingStatus.Casting;
        if (!isCasting && _castingStatus != _QVCastingStatus.Reeling) return;
        if (_castingStartPoint is not { } hand || _activeFishingPointRef?.GetCastingPoint_FishingNet() is not { } water) return;
        _elapsed += Time.Delta;
        float duration = isCasting ? _timingData.Net_DurationCasting : _timingData.Net_DurationReeling;
        // A duration of 0 or less finishes at once and avoids the division by zero.
        float part = duration > 0 ? Math.Clamp(_elapsed / duration, 0, 1) : 1;
        // Hand and water are read anew in each frame, so the path follows a hand that moves. The
        // offset bends the straight way between them.
        _showVisual!.Position = isCasting ? Vector3.Lerp(hand.Position, water.Position, part) + _castingOffset.At(part)
            : Vector3.Lerp(water.Position, hand.Position, part) + _reelingOffset.At(part);
        _showVisual.Euler = (isCasting ? _castingAngle : _reelingAngle).At(part);
        // 100 is folded, 0 is open: a quarter into the throw it is 75, a quarter into the pull 25.
        _skinnedMesh?.SetWeight(0, 100 * (isCasting ? 1 - part : part));
        if (part < 1) return;
        if (!isCasting)
        {
            // The net is not emptied here, so the catch stays on view until FishingNet_ReelIdle is
            // asked for.
            _Enter(_QVCastingStatus.ReelingIdle, Rope.ReelIdle);
            return;
        }
        // Entered before the splash is fetched, so that sound and splash come once per throw, even
        // if the pool gives nothing and the method returns early.
        _Enter(_QVCastingStatus.CastingIdle, Rope.CastingIdle);
        Audio.PlaySfxFishingNetWaterSplash();
        if (Pool.PopupObject<QVPfEffectParticleAutoDestroy>(QVObjectPoolItemType.QVPfEffectFishingWaterSplash, null) is not { } splash) return;
        splash.Position = water.Position;
        splash.StartEffect();
    }
}
