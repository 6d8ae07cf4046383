using System.Numerics;
using Engine;

namespace Game;

/// <summary>Where customers pay: one at a time, with what he has offered.</summary>
public partial class QVPfCounterBase : QVPfInteractableObjectBase
{
    /// <summary>Half the size of the place where the change lands.</summary>
    public Vector2 _cashChangeHalfRange = new(0.1f);

    SceneObject? _pointCashChangeTo, _pointCashChangeFrom;
    SceneObject[] _customerGoOutPoints = [];
    QVPfPosDeviceBase? _posDevice;
    QVPfTipBox? _tipBox;

    /// <summary>The day in which it stands: who sells here reports to it.</summary>
    public QVTaskMyGameMain? ParentTask { get; set; }
    /// <summary>Ground of its own.</summary>
    public List<QVPfInstallableArea> InstallableAreaForBeverageMachine => field ??= Object.GetAllBelow<QVPfInstallableArea>(inactive: true);
    public QVPfNPCCustomer? PendingCustomer { get; private set; }
    /// <summary>None until the customer holds out card or cash.</summary>
    public DescriptorElement.QVPaymentType PendingPaymentType { get; set; }
    public float PendingPaymentTotalPrice { get; private set; }
    public float PendingPaymentCash { get; private set; }

    public QVPfPosDeviceBase? PosDevice
    {
        get
        {
            _VerifyAwake();
            return _posDevice;
        }
    }

    protected override void _SetUp()
    {
        base._SetUp();
        (_pointCashChangeTo, _pointCashChangeFrom) = (Object.FindOwn("_pointCashChangeTo"), Object.FindOwn("_pointCashChangeFrom"));
        _customerGoOutPoints = Object.FindOwnRow("_customerGoOutPoints");
        _posDevice = Object.FindOwn("_posDevice")?.Get<QVPfPosDeviceBase>();
        _tipBox = Object.FindOwn("_tipBox")?.Get<QVPfTipBox>();
        _tipBox?.ConnectedCounterRef = this;
    }

    /// <summary>False while somebody else is served. A new guest gets the number of his order here.</summary>
    public bool PendingOrder_RegisterCustomer(QVPfNPCCustomer? customer)
    {
        if (customer is null || PendingCustomer.IsAlive()) return false;
        // Nobody pays what somebody before him has offered.
        ClearCustomer();
        PendingCustomer = customer;
        if (customer.CurrentCustomerOrderID == 0) customer.SetCustomerOrderID(Saves.ID.GetNextCustomerOrderID());
        PosDevice?.Cleanup();
        // It is heard as far as the last field.
        if (!Occupier_IsOccupied(QVStaffPointType.Working)) Audio.PlaySfxCounterRung();
        return true;
    }

    /// <summary>Forgets the customer only; his offer stays until <see cref="ClearCustomer"/>.</summary>
    public bool PendingOrder_UnregisterCustomer(QVPfNPCCustomer? customer)
    {
        if (customer is null || PendingCustomer != customer) return false;
        PendingCustomer = null;
        return true;
    }

    public virtual void PendingOrder_SubmitRequestPayment(DescriptorElement.QVPaymentType paymentType, float totalPrice, float cash) =>
        (PendingPaymentType, PendingPaymentTotalPrice, PendingPaymentCash) = (paymentType, totalPrice, cash);

    public void ClearCustomer() =>
        (PendingCustomer, PendingPaymentType, PendingPaymentTotalPrice, PendingPaymentCash) = (null, default, 0, 0);

    /// <summary>The guest has paid: tip, wallet, report and his waiting order. Then the counter is free for the next one.</summary>
    public void BookPayment(QVWorkedByType workedBy, float amount)
    {
        if (PendingCustomer is not { } customer) return;
        var menus = customer.GetMenuToOrder();
        bool byPlayer = workedBy == QVWorkedByType.ByPlayer;
        PosDevice?.NotifyPaymentCorrect(byPlayer);
        customer.DidPaymentComplete = true;
        customer.TryToLeaveCounterTip(this, byPlayer);
        PosDevice?.NotifyCustomerLeave();
        foreach (var menu in menus) ParentTask?.DailyReport_AddIncomeForSales(menu, false);
        ParentTask?.DailyReport_AddCustomerCount(true);
        // Below zero when he got back more than he gave.
        Wallet.ChangeMoney(amount);
        if (amount > 0) Saves.Achievements.TryToUpdateValue(workedBy, QVAchievementType.QVType.EarnMoney, true, amount, null, true, true);
        // Stored before the counter forgets him.
        CityRecord.CustomerWaitingMenu.AddCustomerWaitingMenu(QVInteractableType.GetMenuServeTableFor(EntityType.InteractableType),
            customer.CurrentCustomerOrderID,
            customer.NPC_ID, customer.CustomerType, amount, customer.TipOnCounter, customer.TipOnTable, menus, true);
        ClearCustomer();
        ParentTask?.TryToProcessCheckoutTask(EntityType, menus);
    }

    public SceneObject GetCashChangePointTo() => _pointCashChangeTo ?? Object;
    public SceneObject GetCashChangePointFrom() => _pointCashChangeFrom ?? Object;
    public Vector2 GetCashChangeHalfRange() => _cashChangeHalfRange;
    public SceneObject? GetCustomerGoOutPoint(int index) => (uint)index < _customerGoOutPoints.Length ? _customerGoOutPoints[index] : null;

    public virtual bool TipBox_HasTipBox() => _tipBox is not null;
    public virtual bool TipBox_IsValid() => _tipBox?.IsVisible() ?? false;
    public virtual void TipBox_Show(bool show) => _tipBox?.ShowObject(show);
    public virtual void TipBox_SetCurrentTip(float tip) => _tipBox?.SetCurrentTip(tip);
    public virtual void TipBox_AddTip(float tip, SceneObject? source, bool byPlayer) => _tipBox?.AddTip(tip, source, byPlayer);

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox) =>
        QVActionMenuType.WithFreeHands(QVActionMenuType.QVType.Counter_Occupy, VRToolBox, holdingBox, IsFacilityOpened() ? default : new(EntityType));

    public override void Cleanup()
    {
        base.Cleanup();
        ClearCustomer();
        PopupCustomerTray()?.DestroySelf();
        PosDevice?.Cleanup();
    }
}
