using Engine;

namespace Game;

// Steps for guests who draw their own drinks. No store has a machine for that yet: those who look for one fail.

public sealed class QVBTCustomerHasDrinkMenu : CustomerStep
{
    protected override bool Do() => false;
}

/// <summary>Chooses a place at the machine that he was sent to, and lets its line know that he comes.</summary>
public sealed class QVBTCustomerFindDrinkMachine(Shared<QVPfCookerBase?> drinkMachine, Shared<SceneObject?> targetDestination,
    bool registerWaitingCount = true) : CustomerStep
{
    protected override bool Do()
    {
        if (drinkMachine.Value is not { WaitLine: { } line } machine || !machine.IsAlive()) return false;
        if (registerWaitingCount) line.WaitingObject_Register(Object);
        targetDestination.Value = line.PeekRandomPoint();
        return true;
    }
}

public sealed class QVBTCustomerOccupyDrinkMachine : CustomerStep
{
    protected override bool Do() => false;
}

public sealed class QVBTCustomerUnoccupyDrinkMachine : CustomerStep
{
    protected override bool Do() => false;
}

public sealed class QVBTCustomerUnregisterWaitingObjectOfMachine(Shared<QVPfCookerBase?> occupyingMachine) : CustomerStep
{
    protected override bool Do()
    {
        if (occupyingMachine.Value?.WaitLine is not { } line) return false;
        line.WaitingObject_Unregister(Object);
        return true;
    }
}

/// <summary>Puts his cup down, fills it and takes it again.</summary>
public sealed class QVBTCustomerFillDrinkInCup : TreeTask
{
    // Seconds: he reaches for the machine, starts it, lets it run, and stops it.
    static readonly float[] steps = [0.5f, 0.5f, 0.5f, 4, 0.5f, 0.5f];

    int _step;
    double _since;

    protected override void OnStart() => (_step, _since) = (0, Seconds);

    protected override TaskResult OnTick()
    {
        if (Seconds - _since >= steps[_step]) (_step, _since) = (_step + 1, Seconds);
        return _step == steps.Length ? TaskResult.Success : TaskResult.Running;
    }
}
