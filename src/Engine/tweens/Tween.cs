using System.Numerics;

namespace Engine;

/// <summary>
/// A value on its way. It belongs to a target object, runs on inactive ones too and ends silently with them.
/// Set it up in the call that makes it: <c>thing.MoveTo(place, 0.3f).With(Ease.OutBack).Then(Land)</c>.
/// </summary>
public sealed class Tween
{
    readonly Func<Vector4> read;
    readonly Action<Vector4> write;
    readonly bool turns;
    readonly Vector4 to;
    Vector4 from;
    Ease ease = Ease.OutQuad;
    float seconds, delay, elapsed;
    int rounds = 1;
    bool swings, isUnscaled, hasFrom, hasStarted;
    Action? onStart, onEnd;

    internal Tween(SceneObject? target, float seconds, Vector4 to, Func<Vector4> read, Action<Vector4> write, bool turns = false)
    {
        (Target, this.seconds, this.to, this.read, this.write, this.turns) = (target, MathF.Max(seconds, 0), to, read, write, turns);
        Tweens.Add(this);
    }

    internal SceneObject? Target { get; }
    public bool IsRunning { get; private set; } = true;

    public Tween With(Ease ease) { this.ease = ease; return this; }
    public Tween After(float seconds) { delay = seconds; return this; }
    /// <summary>Goes on while play is paused.</summary>
    public Tween Unscaled() { isUnscaled = true; return this; }
    /// <summary>Times to run; -1 is for ever. Swinging, every second time goes backwards.</summary>
    public Tween Repeat(int times = -1, bool swing = false) { (rounds, swings) = (times, swing); return this; }
    public Tween OnStart(Action call) { onStart += call; return this; }
    public Tween Then(Action call) { onEnd += call; return this; }

    /// <summary>Starts from this value, which is written at once.</summary>
    public Tween From(Vector4 value)
    {
        (from, hasFrom) = (value, true);
        write(value);
        return this;
    }

    public Tween From(Vector3 value) => From(new Vector4(value, 0));
    public Tween From(float value) => From(new Vector4(value, 0, 0, 0));
    public Tween From(Colour value) => From(value.Vector);

    /// <summary>Stops where it is; nothing more is called, even from inside its own callback.</summary>
    public void Stop() => IsRunning = false;

    /// <summary>Jumps to the end and calls what was to follow.</summary>
    public void Finish()
    {
        if (!IsRunning) return;
        Start();
        Write(swings && rounds > 0 && rounds % 2 == 0 ? 0 : 1);
        End();
    }

    internal void Step()
    {
        if (Target is { IsDestroyed: true }) Stop();
        if (!IsRunning) return;
        elapsed += isUnscaled ? Time.UnscaledDelta : Time.Delta;
        float time = elapsed - delay;
        if (time < 0) return;
        try
        {
            Start();
            if (!IsRunning) return;
            float round = seconds > 0 ? time / seconds : rounds < 0 ? 1 : rounds;
            bool isOver = rounds >= 0 && round >= rounds;
            int full = isOver ? Math.Max(rounds - 1, 0) : (int)round;
            float part = isOver ? 1 : round - full;
            Write(swings && full % 2 == 1 ? 1 - part : part);
            if (isOver && IsRunning) End();
        }
        catch (Exception error)
        {
            Stop();
            Log.Caught(error, $"tween of {Target?.Name}");
        }
    }

    void Start()
    {
        if (hasStarted) return;
        hasStarted = true;
        if (!hasFrom) from = read();
        onStart?.Invoke();
    }

    void End()
    {
        IsRunning = false;
        onEnd?.Invoke();
    }

    void Write(float part)
    {
        float way = Easing.At(ease, part);
        write(turns ? Turned(way) : from + (to - from) * way);
    }

    Vector4 Turned(float way)
    {
        var turn = Quaternion.Slerp(new(from.X, from.Y, from.Z, from.W), new(to.X, to.Y, to.Z, to.W), way);
        return new(turn.X, turn.Y, turn.Z, turn.W);
    }
}
