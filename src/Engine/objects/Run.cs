using System.Collections.Concurrent;

namespace Engine;

/// <summary>What a run starts with. Without a folder it saves into a temporary one that goes with it.</summary>
public sealed record RunOptions(string? Saves = null, int Seed = 1, DateTime? Utc = null, int Width = 1280, int Height = 720)
{
    /// <summary>The player's languages as two-letter codes, best first.</summary>
    public IReadOnlyList<string> Languages { get; init; } = [];
}

/// <summary>One game from start to end. All services of the engine are static and belong to the run.</summary>
public static class Run
{
    // Classes are first used on any thread: the game makes its models ahead of time.
    static readonly ConcurrentQueue<Action> resets = [];

    public static RunOptions Options { get; private set; } = new();
    public static bool IsOn { get; private set; }
    /// <summary>The game wants the program to end.</summary>
    public static bool IsQuitting { get; private set; }

    /// <summary>Begins from nothing.</summary>
    public static void Start(RunOptions options)
    {
        if (IsOn) End();
        Options = options;
        Time.Reset();
        if (options.Utc is { } start) Time.UtcClock = () => start.AddSeconds(Time.UnscaledSeconds);
        Screen.Reset(options.Width, options.Height);
        Input.Reset();
        Storage.Open(options.Saves);
        Preferences.Load();
        IsOn = true;
    }

    /// <summary>Removes every object and puts all static state back.</summary>
    public static void End()
    {
        Scenes.Reset();
        Routines.Reset();
        Tweens.Reset();
        HookLists.Reset();
        Physics.Reset();
        Templates.Reset();
        Mixer.Reset();
        Input.Reset();
        Time.Reset();
        foreach (var reset in resets) reset();
        Storage.Close();
        Log.Reset();
        (IsOn, IsQuitting) = (false, false);
    }

    /// <summary>Whoever keeps something in a static field names here, once, how to forget it.</summary>
    public static void OnEnd(Action reset) => resets.Enqueue(reset);

    public static void Quit() => IsQuitting = true;

    /// <summary>True when the player leaves (focus lost, minimised), false on return.</summary>
    public static void TellPause(bool paused)
    {
        HookLists.TellPause(paused);
        if (paused) Storage.Flush();
    }

    public static void TellQuit()
    {
        HookLists.TellQuit();
        Storage.Flush();
    }

    /// <summary>Time passes and the player may come back, but no frame runs: the window is minimised.</summary>
    public static void Idle(float seconds)
    {
        Time.Idle(seconds);
        Mixer.IsHeld = true;
        Input.Deliver();
    }

    /// <summary>One frame. The order is fixed: what comes later sees what came before.</summary>
    public static void Step(float seconds)
    {
        Time.Advance(seconds);
        Mixer.IsHeld = false;
        Input.Deliver();
        Physics.Advance(Time.Delta);
        HookLists.RunFirstFrame();
        HookLists.RunFrame();
        Routines.Run();
        Tweens.Run();
        Navigation.MoveAgents(Time.Delta);
        Animator.RunAll();
        CameraBrain.RunAll(Time.Delta);
        HookLists.RunLate();
        Routines.RunEndOfFrame();
        SoundSource.RunAll();
        Scenes.RemoveLeaving();
        Scenes.Switch();
        Routines.GoOnAfterEnded();
        FileWriter.EndFrame();
    }
}
