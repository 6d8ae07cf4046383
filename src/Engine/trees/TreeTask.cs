namespace Engine;

public enum TaskResult { Failure, Success, Running }

/// <summary>A step of a behaviour tree: something to do, a test, or a way to go through other tasks.</summary>
public abstract class TreeTask
{
    bool isRunning;

    protected BehaviourTree Tree { get; private set; } = null!;
    /// <summary>The character.</summary>
    protected SceneObject Object => Tree.Object;
    /// <summary>The tree's own clock, which stands still while play or the tree is paused.</summary>
    protected double Seconds => Tree.Seconds;

    /// <summary>Once, before the tree runs for the first time.</summary>
    protected internal virtual void OnBuild() { }
    /// <summary>Each time the tree comes to the task.</summary>
    protected internal virtual void OnStart() { }
    /// <summary>Running asks to be called again in the next frame.</summary>
    protected internal abstract TaskResult OnTick();
    /// <summary>After success or failure, and when the task is broken off.</summary>
    protected internal virtual void OnEnd() { }

    /// <summary>The tasks that this one goes through.</summary>
    private protected virtual ReadOnlySpan<TreeTask> Inner => default;

    internal void Build(BehaviourTree tree)
    {
        Tree = tree;
        foreach (var task in Inner) task.Build(tree);
        Guarded(Step.Build);
    }

    /// <summary>An error counts as a failure of the task, so that the tree goes on another way.</summary>
    internal TaskResult Run()
    {
        int life = Tree.Life;
        if (!isRunning)
        {
            isRunning = true;
            if (Guarded(Step.Start) == TaskResult.Failure) return End(life, TaskResult.Failure);
        }
        return life != Tree.Life ? TaskResult.Running : End(life, Guarded(Step.Tick));
    }

    TaskResult End(int life, TaskResult result)
    {
        if (life == Tree.Life && result != TaskResult.Running) BreakOff();
        // Whoever has just stopped the tree runs no further.
        return life == Tree.Life ? result : TaskResult.Running;
    }

    internal void BreakOff()
    {
        if (!isRunning) return;
        isRunning = false;
        foreach (var task in Inner) task.BreakOff();
        Guarded(Step.End);
    }

    enum Step { Build, Start, Tick, End }

    TaskResult Guarded(Step step)
    {
        try
        {
            switch (step)
            {
                case Step.Build: OnBuild(); break;
                case Step.Start: OnStart(); break;
                case Step.Tick: return OnTick();
                case Step.End: OnEnd(); break;
            }
            return TaskResult.Success;
        }
        catch (Exception error)
        {
            Log.Caught(error, $"{Object.Name}, {GetType().Name}, {step}");
            return TaskResult.Failure;
        }
    }
}
