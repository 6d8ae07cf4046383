/*
 * Runs one cast from Enter to Exit by a state and the seconds spent in it. A rod goes from Casted
 * through Hit, Reel and ReelPostWait to ShowsCatch, and falls back to Casted when nobody taps in
 * time; a net skips Hit and is pulled in once its wait is over. Tick makes these steps by time,
 * except that Tap turns a Hit into a Reel. The fish are drawn when the reeling starts but handed
 * over only in _Finish, so leaving before that stores none.
 */
namespace Game;

/// <summary>One cast of the rod or the net.</summary>
public sealed partial class QVInteractionFishingSession(QVPfCharacterPlayer player, QVPfZoneFishing fishingZone, QVPfInputHandlerSwipe input,
    QVFishingToolType.QVType fishingToolType) : IQVInteractionSession
{
    enum _QVFishingStatus { None = 0, Casted = 1, Hit = 2, Reel = 3, ReelPostWait = 4, ShowsCatch = 5 }

    readonly List<QVFarmProduceType.QVType> _caughtFish = [];
    readonly bool _isRod = QVFishingToolType.IsTypeFishingRod(fishingToolType);
    QVPfVRToolFishingTimingData _timing = QVPfVRToolFishingTimingData.Default;
    _QVFishingStatus _state;
    float _elapsed;

    public void Enter()
    {
        input.OnTap = Tap;
        input.SetEnabled(true);
        // Nobody knows when a fish will bite, nor for how long.
        var random = RandomGenerator.Instance;
        if (_isRod) (_timing.Rod_DurationUntilHitable, _timing.Rod_HitPossibleDuration) = (random.GetRange(3f, 5f), random.GetRange(2f, 4f));
        else _timing.Net_DurationUntilHitable = random.GetRange(3f, 4f);
        _Enter(_QVFishingStatus.Casted);
        player.Fishing_Visual_Common_StartCasting(fishingToolType);
        // The visuals get the same durations that Tick goes by, so that what is seen and what
        // counts stay together.
        player.Fishing_Visual_ApplyTiming(_timing);
        if (_isRod) Audio.PlaySfxFishingCasting();
        else Audio.PlaySfxFishingNetCasting();
    }

    public void Exit(QVInteractionSessionExitReason reason)
    {
        input.OnTap = null;
        input.SetEnabled(false);
        // No case in Tick matches None, and the callback of a catch still on show finds the state
        // changed and does nothing.
        _Enter(_QVFishingStatus.None);
        player.Fishing_Visual_Common_StopCasting(fishingToolType);
    }

    void _Enter(_QVFishingStatus state) => (_state, _elapsed) = (state, 0);

    public void Tick(float deltaTime)
    {
        _elapsed += deltaTime;
        switch (_state)
        {
            case _QVFishingStatus.Casted when _isRod && _elapsed >= _timing.Rod_DurationUntilHitable:
                _Enter(_QVFishingStatus.Hit);
                Audio.PlaySfxFishingHitByRod();
                Managers.Instance!.Haptic.PlayShort();
                player.Fishing_Visual_FishingRod_OnFishHit(fishingToolType);
                break;
            // The wait starts over with the same length, as the dice are thrown only in Enter: a
            // rod that drew 4 seconds waits 4 each time.
            case _QVFishingStatus.Hit when _elapsed >= _timing.Rod_HitPossibleDuration:
                // It got away; the next one comes.
                _Enter(_QVFishingStatus.Casted);
                player.Fishing_Visual_Common_CastingIdle(fishingToolType);
                break;
            case _QVFishingStatus.Casted when !_isRod && _elapsed >= _timing.Net_DurationUntilHitable: _PullNet(); break;
            case _QVFishingStatus.Reel when _elapsed >= (_isRod ? _timing.Rod_DurationReeling : _timing.Net_DurationReeling): _Enter(_QVFishingStatus.ReelPostWait); break;
            case _QVFishingStatus.ReelPostWait when _elapsed >= (_isRod ? _timing.Rod_DurationAfterReelToShowFish : _timing.Net_DurationAfterReelToShowFish): _Finish(); break;
        }
    }

    public void BiteNow()
    {
        // Longer than any wait, so the next Tick leaves Casted in the usual way, with a bite for
        // the rod and a pull for the net.
        if (_state == _QVFishingStatus.Casted) _elapsed = float.MaxValue;
    }

    /// <summary>In the moment in which a fish bites, it catches it.</summary>
    public void Tap()
    {
        // Too early, too late or twice does nothing; nor does a tap with the net, which is never
        // in Hit.
        if (_state != _QVFishingStatus.Hit) return;
        _Enter(_QVFishingStatus.Reel);
        _Catch(1);
        player.Fishing_Visual_Common_Reel(fishingToolType);
        player.Fishing_Visual_Common_AddFishFor(fishingToolType, _caughtFish);
        Audio.PlaySfxFishingDrag();
    }

    /// <summary>As many as still go into the basket; without room it comes up empty.</summary>
    void _PullNet()
    {
        _Enter(_QVFishingStatus.Reel);
        // The places of the basket less what is stocked for this zone; no basket counts as no
        // places.
        int room = (fishingZone.FishBasket_Get()?.Util_GetTotalPointCount() ?? 0) - CityRecord.StockFishProduce.FishingBasket_GetCount(fishingZone.EntityType);
        // With a draw of 5 and room for 2 it catches 2. At 0 or below the loop in _Catch adds
        // nothing.
        _Catch(Math.Min(RandomGenerator.Instance.GetRange(4, 6), room));
        // The state is Reel already, so an empty net still goes through both waits to _Finish,
        // only without the visuals and sound of pulling.
        if (_caughtFish.Count == 0) return;
        player.Fishing_Visual_Common_AddFishFor(fishingToolType, _caughtFish);
        player.Fishing_Visual_Common_Reel(fishingToolType);
        Audio.PlaySfxFishingNetDrag();
    }

    void _Catch(int count)
    {
        for (int i = 0; i < count; i++) _caughtFish.Add(QVFarmProduceType.PickRandomFishType());
    }

    void _Finish()
    {
        _Enter(_QVFishingStatus.ShowsCatch);
        var stored = _caughtFish.Count > 0 ? player.Fishing_OnFished(fishingToolType, fishingZone, _caughtFish) : [];
        player.Fishing_ShowCaughtFishList(stored, () =>
        {
            // He may have left in the meantime.
            if (_state == _QVFishingStatus.ShowsCatch) player.Fishing_MoveToReadyToCast();
        });
    }
}
