namespace Engine;

/// <summary>
/// Lets a character decide: once a frame it goes on with the task that is running, through as many others as finish at
/// once. Switched off it pauses and its clock stands still. It never runs inside a call that starts it.
/// </summary>
public sealed class BehaviourTree : Component
{
    bool isBuilt, isOver;

    public TreeTask? Root { get; set; }

    /// <summary>Scaled seconds that the tree has run; tasks measure their times by it.</summary>
    public double Seconds { get; private set; }

    /// <summary>Counts the lives, so that a task notices when it has ended its own.</summary>
    internal int Life { get; private set; }

    /// <summary>Begins again at the root with the next frame.</summary>
    public void Restart()
    {
        Stop();
        isOver = false;
    }

    /// <summary>Breaks off whatever is running. A task may stop its own tree.</summary>
    public void Stop()
    {
        Life++;
        isOver = true;
        Root?.BreakOff();
    }

    protected internal override void OnFrame()
    {
        if (isOver || Root is null) return;
        if (!isBuilt)
        {
            isBuilt = true;
            Root.Build(this);
        }
        Seconds += Time.Delta;
        int life = Life;
        if (Root.Run() != TaskResult.Running && life == Life) isOver = true;
    }
}
