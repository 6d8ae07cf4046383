namespace Engine;

/// <summary>Who wants which hook every frame, in the order of creation.</summary>
static class HookLists
{
    static readonly List<Component?> frame = [], late = [], physics = [], pause = [], quit = [];
    static readonly List<Component> firstFrame = [];
    static bool hasGaps;

    /// <summary>Counts the rounds of frame, physics and late hooks; whoever joins during one waits for the next.</summary>
    public static long Phase { get; private set; }

    public static void Add(Component component)
    {
        if (component.Overrides(Hooks.Frame)) frame.Add(component);
        if (component.Overrides(Hooks.LateFrame)) late.Add(component);
        if (component.Overrides(Hooks.PhysicsStep)) physics.Add(component);
        if (component.Overrides(Hooks.Pause)) pause.Add(component);
        if (component.Overrides(Hooks.Quit)) quit.Add(component);
    }

    public static void AwaitFirstFrame(Component component) => firstFrame.Add(component);

    public static void RunFirstFrame()
    {
        // Grows while it runs: what a first frame switches on has its own first frame at once.
        for (int i = 0; i < firstFrame.Count; i++)
        {
            var component = firstFrame[i];
            if (component is { IsRunning: true, AwaitsFirstFrame: true, Object.IsLeaving: false }) component.CallFirstFrame();
        }
        // Who is leaving may still be taken off what takes it along.
        firstFrame.RemoveAll(static component => component is not { IsRunning: true, AwaitsFirstFrame: true });
    }

    public static void RunFrame() => Call(frame, Hooks.Frame);
    public static void RunLate() => Call(late, Hooks.LateFrame);
    public static void RunPhysics() => Call(physics, Hooks.PhysicsStep);

    static void Call(List<Component?> list, Hooks hook)
    {
        Phase++;
        for (int i = 0; i < list.Count; i++)
            if (list[i] is { IsRunning: true, AwaitsFirstFrame: false } component && component.RunningSince < Phase && !component.Object.IsLeaving)
                component.Call(hook);
    }

    public static void TellPause(bool paused)
    {
        for (int i = 0; i < pause.Count; i++)
            if (pause[i] is { IsRunning: true } component)
                try { component.OnApplicationPause(paused); }
                catch (Exception error) { component.Report(error, Hooks.Pause); }
    }

    public static void TellQuit()
    {
        for (int i = 0; i < quit.Count; i++)
            if (quit[i] is { IsRunning: true } component) component.Call(Hooks.Quit);
    }

    public static void Forget(Component component)
    {
        Drop(frame, Hooks.Frame);
        Drop(late, Hooks.LateFrame);
        Drop(physics, Hooks.PhysicsStep);
        Drop(pause, Hooks.Pause);
        Drop(quit, Hooks.Quit);

        void Drop(List<Component?> list, Hooks hook)
        {
            if (!component.Overrides(hook)) return;
            int place = list.IndexOf(component);
            if (place < 0) return;
            list[place] = null;
            hasGaps = true;
        }
    }

    /// <summary>Closes the gaps between frames, when nobody walks through the lists.</summary>
    public static void Tidy()
    {
        if (!hasGaps) return;
        hasGaps = false;
        foreach (var list in (ReadOnlySpan<List<Component?>>)[frame, late, physics, pause, quit]) list.RemoveAll(static component => component is null);
    }

    public static void Reset()
    {
        foreach (var list in (ReadOnlySpan<List<Component?>>)[frame, late, physics, pause, quit]) list.Clear();
        firstFrame.Clear();
        (Phase, hasGaps) = (0, false);
    }
}
