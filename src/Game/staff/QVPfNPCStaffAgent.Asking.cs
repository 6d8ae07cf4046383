using System.Numerics;
using Engine;

namespace Game;

/// <summary>Shows what he lacks, or nobody would know why he stands about while guests wait.</summary>
public sealed partial class QVPfNPCStaffAgent
{
    // Seconds: how long he waits before he asks, how long he does, and from one time to the next.
    const float Patience = 4, Asking = 4, BetweenAsking = 9;

    // Metres: over his hat, so that it shows from every side.
    static readonly Vector3 _overHead = new(0, 1.88f, 0);

    QVPfCustomerChatDialog? _bubble;
    float _untilAsking;

    public bool IsWaitingForWork => WorkState == QVStaffWorkState.Execute && CurrentTask?.TaskType == QVStaffTaskType.WaitAtReadyPoint;

    void _AskForWhatIsMissing(float dt)
    {
        if (!IsWaitingForWork) _untilAsking = Patience;
        else if ((_untilAsking -= dt) <= 0)
        {
            _untilAsking = BetweenAsking;
            var missing = Brain switch
            {
                QVStaffRole_ChefBrain cook => cook.FindWhatIsMissing(),
                QVStaffRole_HaulerBrain hauler => hauler.FindWhatIsMissing(),
                QVStaffRole_FarmFieldWorkerBrainBase grower => grower.FindWhatIsMissing(),
                QVStaffRole_CashierBrain => QVStaffRole_CashierBrain.FindClosedCounter(),
                _ => default,
            };
            if (!missing.HasValue()) return;
            var texts = QVLocaleHandler.Instance;
            _bubble = Pool.PopupObject<QVPfCustomerChatDialog>(QVObjectPoolItemType.QVPfCustomerChatDialog, Object);
            _bubble?.LocalPosition = _overHead;
            // Beside the silo's picture nobody would guess what finds no room in it.
            if (missing == QVInteractableType.QVType.FarmSilo_Silo && Stock.FindStuckHarvest() is var goods && goods.HasValue())
                _bubble?.ShowChatDialogTalk(texts.GetLocalizedString("Staff_HasPlenty", texts.NameOfEntityType(goods)), Icons.Of(goods), () => _bubble = null, Asking);
            else _bubble?.ShowChatDialogGoods(missing, () => _bubble = null, Asking);
        }
    }

    void _StopAsking()
    {
        if (_bubble.IsAlive()) _bubble.DestroySelf();
        _bubble = null;
    }
}
