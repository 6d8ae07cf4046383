using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shows what he lacks, or nobody would know why he stands about while guests wait.</summary>
public sealed partial class QVPfNPCStaffAgent
{
    // Seconds: how long he waits before he asks, how long he does, and from one time to the next when he lacks something or has enough.
    const float Patience = 4, Asking = 4, BetweenAsking = 9, BetweenNews = 150;

    // Metres: over his hat, so that it shows from every side.
    static readonly Vector3 _overHead = new(0, 1.88f, 0), _overCountdown = new(0, 2.2f, 0);

    QVPfCustomerChatDialog? _bubble;
    float _untilAsking;

    public bool IsWaitingForWork => WorkState == QVStaffWorkState.Execute && CurrentTask?.TaskType == QVStaffTaskType.WaitAtReadyPoint;

    public bool HasNothingToDo => IsWaitingForWork || WorkState == QVStaffWorkState.Execute && Brain is QVStaffRoleBrainBase { IsHeldUp: true };

    void _AskForWhatIsMissing(float dt)
    {
        if (!HasNothingToDo) _untilAsking = Patience;
        else if ((_untilAsking -= dt) <= 0)
        {
            _untilAsking = BetweenAsking;
            if (Brain is not QVStaffRoleBrainBase trade) return;
            if (trade.FindWhatIsMissing() is var missing && missing.HasValue() && _IsWorthAsking(missing))
                _Bubble()?.ShowChatDialogGoods(missing, default, () => _bubble = null, Asking);
            else if (trade.FindPlenty() is var goods && goods.HasValue()) _SayThatThereIsPlenty(goods);
            else if (trade.FindUncollected() is var harvest && harvest.HasValue())
            {
                if (QVPfFarmSiloBase.RoomFor(harvest) > CityRecord.Silo_GetIngredientQuantity(harvest)) _Say("Staff_WaitsForHauler", harvest);
                else _SayThatThereIsPlenty(harvest);
            }
        }
    }

    /// <summary>A machine is busy now and then.</summary>
    static bool _IsWorthAsking(QVEntityTypeContainer missing) => !QVInteractableType.IsTypeCooker(missing.InteractableType);

    /// <summary>That is no trouble, so it is not said so often.</summary>
    void _SayThatThereIsPlenty(QVEntityTypeContainer goods)
    {
        _Say("Staff_HasPlenty", goods);
        _untilAsking = BetweenNews;
    }

    public void SayGoodbye() => _Say("Staff_GoesHome");

    void _Say(string key, QVEntityTypeContainer about = default)
    {
        var texts = QVLocaleHandler.Instance;
        _Bubble()?.ShowChatDialogTalk(texts.GetLocalizedString(key, texts.NameOfEntityType(about)), Icons.Of(about), () => _bubble = null, Asking);
    }

    QVPfCustomerChatDialog? _Bubble()
    {
        _StopAsking();
        _bubble = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, Object);
        _bubble?.LocalPosition = HiringStatus == QVStaffType.QVHiringStatus.HiredPermanantly ? _overHead : _overCountdown;
        return _bubble;
    }

    void _StopAsking()
    {
        if (_bubble.IsAlive()) _bubble.DestroySelf();
        _bubble = null;
    }
}
