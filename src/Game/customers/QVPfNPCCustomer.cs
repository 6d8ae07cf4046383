using System.Numerics;
using Engine;

namespace Game;

/// <summary>Somebody who walks through the city and may come to eat. What he does is decided by his behaviour tree.</summary>
public partial class QVPfNPCCustomer : QVPfNPCBase
{
    public enum QVCustomerStatus
    {
        GoExit = 0, Stroll = 1, MovingInStore = 2, WaitCounter = 3, BuildOrder = 4, Checkingout = 5, WaitingMenu = 6, EatInTable = 7,
    }

    // Metres from the place that was asked for to the nearest ground.
    const float GroundReach = 0.25f;
    const float Acceleration = 4;

    public DescriptorElement.QVCustomerType _customerType;
    public bool _isFemale;

    WalkAgent? _navAgent;
    BehaviourTree? _behaviorTree;
    StepsAside? _stepsAside;

    public DescriptorElement.QVCustomerType CustomerType => _customerType;
    public QVCustomerStatus CurrentStatus { get; set; } = QVCustomerStatus.Stroll;
    public SceneObject? StartPoint { get; private set; }
    public SceneObject? ExitPoint { get; private set; }
    public SceneObject? TargetDestination { get; set; }
    public QVPfCounterBase? TargetCounter { get; set; }
    public QVCustomerWaitLine? CurrentWaitLine { get; set; }
    public QVPfTableBase? CurrentTableToEat { get; set; }
    public int CurrentTableChairIndex { get; set; } = -1;
    /// <summary>Seconds.</summary>
    public float EatingDurationAtTable { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        (_navAgent, _behaviorTree, _stepsAside) = (Object.Get<WalkAgent>(), Object.Get<BehaviourTree>(), Object.Get<StepsAside>());
        _paymentMethod = Object.FindOwn("_paymentMethod")?.Get<QVPfPaymentMethod>();
        if (_behaviorTree is null) return;
        _behaviorTree.Root = CustomerTree.For(this);
        // It waits for the first walk, also in those who are made ahead of time.
        _behaviorTree.Stop();
    }

    /// <summary>Sets off. Who can't visit the store only walks through.</summary>
    public void StartMoving(SceneObject startPoint, SceneObject exitPoint, bool canVisitStore)
    {
        CurrentStatus = canVisitStore ? QVCustomerStatus.Stroll : QVCustomerStatus.GoExit;
        (StartPoint, ExitPoint) = (startPoint, exitPoint);
        // Somebody else comes back from the pool, and saved orders may still hold the old list.
        (_menuToOrder, _currentCustomerOrderType) = ([], DescriptorElement.QVCustomerOrderType.None);
        Object.GetBelow<PersonBody>()?.Dress();
        Object.Get<Animator>()?.Evaluate(RandomGenerator.Instance.GetRange(0f, 8));
        EatingDurationAtTable = RandomGenerator.Instance.GetRange(Design.StoreOption.EatingDurationAtTableMin,
            Design.StoreOption.EatingDurationAtTableMax);
        // Passers-by have more time.
        float pace = canVisitStore ? 1 : RandomGenerator.Instance.GetRange(0.7f, 1);
        if (_navAgent is not null) (_navAgent.Speed, _navAgent.Acceleration) = (Design.StoreOption.CustomerMoveSpeed * pace, Acceleration);
        _behaviorTree?.Restart();
        EnableBehaviourTree(true);
        EnableMovable(true);
    }

    public void EnableBehaviourTree(bool enable) => _behaviorTree?.Enabled = enable;

    public void EnableMovable(bool enable) => _navAgent?.Enabled = enable;

    public void SetPosition(Vector3 pos)
    {
        if (_navAgent is null) Position = pos;
        else AfxGlobal.NavMesh_SetAgentPosition(_navAgent, pos, GroundReach);
    }

    public void SetLookAt(Vector3 lookAtPosition)
    {
        var way = (lookAtPosition - Position) with { Y = 0 };
        if (way.LengthSquared() > 0.0001f) Rotation = Maths.LookRotation(way);
    }

    public void SetAgentAvoidancePriority(int priority) => _stepsAside?.Priority = priority;

    /// <summary>The end of his walk.</summary>
    public void ReturnSelf()
    {
        if (QVGameManager.Instance is { } hub) hub.Customer.RemoveCustomer(this);
        else DestroySelf();
    }

    /// <summary>Who has paid stays for his food.</summary>
    public bool ShouldGoOutOnStoreClose() => !DidPaymentSubmit && !DidPaymentComplete && CurrentStatus != QVCustomerStatus.WaitingMenu;

    public override void Cleanup()
    {
        _GiveBackPlaces();
        base.Cleanup();
        _behaviorTree?.Stop();
        HideChatDialogRecipeWith();
        _CleanupPayment();
        (CurrentCustomerOrderID, CurrentStatus) = (0, QVCustomerStatus.Stroll);
        (StartPoint, ExitPoint, TargetDestination) = (null, null, null);
        (TargetCounter, CurrentWaitLine) = (null, null);
        (CurrentTableToEat, CurrentTableChairIndex) = (null, -1);
        BodyPointManager?.Cleanup();
        _customerTrayOrBagRef = null;
        EnableBehaviourTree(true);
        EnableMovable(false);
    }

    /// <summary>Who is sent home in the middle of something must not keep others from it.</summary>
    void _GiveBackPlaces()
    {
        if (CurrentWaitLine.IsAlive()) CurrentWaitLine.UnoccupyPoint(Object);
        // His offer would wait for the next guest.
        if (TargetCounter.IsAlive() && TargetCounter.PendingCustomer == this) TargetCounter.ClearCustomer();
        if (QVGameManager.Instance?.Stock is not { } stock) return;
        stock.MenuServeTable_Get(QVInteractableType.QVType.MenuServeTable_Front)?.WaitPoint_Unoccupy(Object);
        if (CurrentTableChairIndex >= 0) stock.UnoccupyCustomerFromTable(CurrentTableToEat, CurrentTableChairIndex, this);
    }
}
