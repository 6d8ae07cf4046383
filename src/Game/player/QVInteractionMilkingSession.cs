/*
 * Runs hand milking as a small state machine driven by swipes and Tick. Enter brings a pail and
 * waits for a stroke; an accepted stroke starts a wait of half a second, after which Tick either
 * asks for the next stroke or hands the full pail to the cow. After the handover another wait
 * brings a new pail, and so on until Exit, which unhooks the input and destroys a pail not yet
 * handed over.
 */
using Engine;

namespace Game;

/// <summary>Two strokes fill a pail, as long as the player stays with the cow.</summary>
public sealed partial class QVInteractionMilkingSession(QVPfCharacterPlayer player, QVPfFarmSourceAnimalCow cow,
    QVPfInputHandlerSwipe input) : IQVInteractionSession
{
    enum _QVMilkingState { None = 0, ReadyToInput = 1, WaitingApplyStroke = 2, WaitingNextBasket = 3 }

    const int _totalStrokeCountForComplete = 2;
    // Seconds.
    const float _delayToApplyStrokeProgress = 0.5f, _delayToCreateNextMilkBasket = 0.5f;

    QVPfFarmMilkBasket? _milkBasket;
    _QVMilkingState _state;
    int _strokeCount;
    float _elapsed;

    public void Enter()
    {
        input.OnStroke = _OnStroke;
        input.SetEnabled(true);
        _BringPail();
    }

    public void Exit(QVInteractionSessionExitReason reason)
    {
        input.OnStroke = null;
        input.SetEnabled(false);
        _SetState(_QVMilkingState.None);
        // What was in it is lost.
        if (_milkBasket.IsAlive()) _milkBasket.DestroySelf();
        _milkBasket = null;
    }

    /// <summary>
    /// Each change of state restarts the clock, so the delays in Tick count from the moment the
    /// state was entered.
    /// </summary>
    void _SetState(_QVMilkingState next) => (_state, _elapsed) = (next, 0);

    void _BringPail()
    {
        // A pail that was not accepted is kept and used again. If the pool gives none, the state
        // is WaitingNextBasket and Tick tries again half a second later.
        _milkBasket ??= Pool.PopupObject<QVPfFarmMilkBasket>(QVObjectPoolItemType.QVPfFarmMilkBasket, null);
        _SetState(_milkBasket is null ? _QVMilkingState.WaitingNextBasket : _QVMilkingState.ReadyToInput);
        if (_milkBasket is null) return;
        var point = cow.GetMilkBasetPoint();
        _milkBasket.Object.SetPose(point.Position, point.Rotation);
        _milkBasket.DO_LocalPopup(0, 0.25f, System.Numerics.Vector3.One, localScaleFromZero: true);
    }

    void _OnStroke()
    {
        // Strokes during a wait are dropped, not queued. TellWhyNoMilk comes last because it may
        // show a message.
        if (_state != _QVMilkingState.ReadyToInput || !cow.IsAlive() || TellWhyNoMilk(cow)) return;
        Audio.PlaySfxFarmMilking();
        Managers.Instance!.Haptic.PlayShort();
        cow.ShowVisualEffect_Milking(QVWorkedByType.ByPlayer);
        // The first stroke gives 1 / 2 = 0.5, the second 1. The cap matters after a refused pail:
        // the count is still 2, so another stroke stays at 2 and leads to a new attempt.
        _strokeCount = Math.Min(_strokeCount + 1, _totalStrokeCountForComplete);
        _milkBasket!.SetProgress((float)_strokeCount / _totalStrokeCountForComplete, _delayToApplyStrokeProgress);
        _SetState(_QVMilkingState.WaitingApplyStroke);
    }

    /// <summary>True when she gives nothing now; the player reads why, and whether waiting helps.</summary>
    public static bool TellWhyNoMilk(QVPfFarmSourceAnimalCow cow)
    {
        var messages = Managers.Instance!;
        // Without a cage the result is true, but no message is shown.
        if (cow.ParentFarmFieldRef is not { } cage) return true;
        if (CityRecord.Util_IsFarmSourceMaxHarvestReached(cage.EntityID, cow.EntityID)) messages.UtilShowInformMessage_MilkingExceedMax();
        else if (!cow.CanMilk()) messages.UtilShowInformMessage_MilkingNotReady(cow.GetRemainedTimeToNextMilk());
        else if (cage.FarmProduceBasket_IsFull()) messages.UtilShowInformMessage_BasketIsFull(cage.EntityType.InteractableType, QVFarmProduceType.QVType.Dairy_Milk);
        else return false;
        return true;
    }

    public void Tick(float deltaTime)
    {
        _elapsed += deltaTime;
        if (_state == _QVMilkingState.WaitingNextBasket && _elapsed >= _delayToCreateNextMilkBasket) _BringPail();
        if (_state != _QVMilkingState.WaitingApplyStroke || _elapsed < _delayToApplyStrokeProgress) return;
        if (_strokeCount < _totalStrokeCountForComplete)
        {
            _SetState(_QVMilkingState.ReadyToInput);
            return;
        }
        // The rack may have filled up meanwhile: then the pail waits, and the next stroke tries again.
        if (!cow.IsAlive() || !cow.OnMilked(_milkBasket, QVWorkedByType.ByPlayer))
        {
            _BringPail();
            return;
        }
        player.ParentTask?.UserTask_ProcessComplete(QVTaskType.QVType.Task_Milking);
        // The cage has it now.
        (_milkBasket, _strokeCount) = (null, 0);
        _SetState(_QVMilkingState.WaitingNextBasket);
    }
}
