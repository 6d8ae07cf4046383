using Engine;

namespace Game;

/// <summary>A step of a guest that is over at once, well or not.</summary>
public abstract class CustomerStep : TreeTask
{
    protected QVPfNPCCustomer Customer => field ??= Object.Get<QVPfNPCCustomer>()!;

    protected override TaskResult OnTick() => Do() ? TaskResult.Success : TaskResult.Failure;

    protected abstract bool Do();
}
