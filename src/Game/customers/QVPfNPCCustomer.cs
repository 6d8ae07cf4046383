using System.Numerics;
using Engine;

namespace Game;

/// <summary>Somebody who walks through the city and may come to eat. What he does is decided by his behaviour tree.</summary>
public sealed partial class QVPfNPCCustomer : QVPfNPCBase
{
    public enum QVCustomerStatus { GoExit = 0, Stroll = 1, MovingInStore = 2, WaitCounter = 3, BuildOrder = 4, Checkingout = 5, WaitingMenu = 6, EatInTable = 7 }

    public DescriptorElement.QVCustomerType _customerType;
    public bool _isFemale;

    public DescriptorElement.QVCustomerType CustomerType => _customerType;
    public bool IsFemale => _isFemale;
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

    /// <summary>Sets off. Who can't visit the store only walks through.</summary>
    public void StartMoving(SceneObject startPoint, SceneObject exitPoint, bool canVisitStore) { }
    public void EnableBehaviourTree(bool enable) { }
    public void EnableMovable(bool enable) { }
    public void SetPosition(Vector3 pos) => Position = pos;
    public void SetLookAt(Vector3 lookAtPosition) { }
    public void SetAgentAvoidancePriority(int priority) { }
    /// <summary>The end of his walk.</summary>
    public void ReturnSelf() { }
    /// <summary>Who has paid stays for his food.</summary>
    public bool ShouldGoOutOnStoreClose() => false;
}
