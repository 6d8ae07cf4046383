namespace Engine;

/// <summary>One after another until one fails.</summary>
public sealed class Sequence(params TreeTask[] tasks) : TreeRow(tasks, goesOnAfter: TaskResult.Success);

/// <summary>One after another until one succeeds.</summary>
public sealed class Selector(params TreeTask[] tasks) : TreeRow(tasks, goesOnAfter: TaskResult.Failure);

public abstract class TreeRow(TreeTask[] tasks, TaskResult goesOnAfter) : TreeTask
{
    int at;

    private protected sealed override ReadOnlySpan<TreeTask> Inner => tasks;
    protected internal sealed override void OnStart() => at = 0;

    protected internal sealed override TaskResult OnTick()
    {
        for (; at < tasks.Length; at++)
        {
            var result = tasks[at].Run();
            if (result != goesOnAfter) return result;
        }
        return goesOnAfter;
    }
}

/// <summary>Tries the task until it succeeds, with a pause in seconds after each failure; fails with the last try. For ever without a number of times.</summary>
public sealed class Retry(TreeTask task, Shared<float> pause, int times = int.MaxValue) : TreeTask
{
    readonly TreeTask[] inner = [task];
    int left;
    double next;

    private protected override ReadOnlySpan<TreeTask> Inner => inner;
    protected internal override void OnStart() => (left, next) = (times, Seconds);

    protected internal override TaskResult OnTick()
    {
        if (Seconds < next) return TaskResult.Running;
        var result = task.Run();
        if (result != TaskResult.Failure) return result;
        if (times != int.MaxValue && --left <= 0) return TaskResult.Failure;
        next = Seconds + pause.Value;
        return TaskResult.Running;
    }
}

/// <summary>Success for failure and the other way round.</summary>
public sealed class Inverter(TreeTask task) : TreeTask
{
    readonly TreeTask[] inner = [task];

    private protected override ReadOnlySpan<TreeTask> Inner => inner;
    protected internal override TaskResult OnTick() => task.Run() switch
    {
        TaskResult.Success => TaskResult.Failure,
        TaskResult.Failure => TaskResult.Success,
        _ => TaskResult.Running,
    };
}

/// <summary>Does the task and does not mind how it ends.</summary>
public sealed class AlwaysSucceed(TreeTask task) : TreeTask
{
    readonly TreeTask[] inner = [task];

    private protected override ReadOnlySpan<TreeTask> Inner => inner;
    protected internal override TaskResult OnTick() => task.Run() == TaskResult.Running ? TaskResult.Running : TaskResult.Success;
}

/// <summary>Does the task as long as the test succeeds, which is asked anew each frame; then it breaks the task off and fails.</summary>
public sealed class Guard(TreeTask test, TreeTask task) : TreeTask
{
    readonly TreeTask[] inner = [test, task];

    private protected override ReadOnlySpan<TreeTask> Inner => inner;
    protected internal override TaskResult OnTick() => test.Run() == TaskResult.Success ? task.Run() : TaskResult.Failure;
}

/// <summary>Lets some seconds pass.</summary>
public sealed class Delay(Shared<float> seconds) : TreeTask
{
    double end;

    protected internal override void OnStart() => end = Seconds + seconds.Value;
    protected internal override TaskResult OnTick() => Seconds >= end ? TaskResult.Success : TaskResult.Running;
}
