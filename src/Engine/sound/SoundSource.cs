using System.Numerics;

namespace Engine;

/// <summary>Plays a clip from where its object stands. Sounds keep their pace while play is paused.</summary>
public sealed class SoundSource : Component
{
    static readonly List<SoundSource> playing = [];

    Voice? voice;
    double played, since;

    public SoundClip? Clip { get; set; }
    public bool Loops { get; set; }
    public float Volume { get; set; } = 1;
    /// <summary>2 is an octave higher and twice as fast.</summary>
    public float Pitch { get; set; } = 1;
    /// <summary>Up to here it is as loud as it can be; twice as far away it is half as loud.</summary>
    public float MinimumDistance { get; set; } = 1;

    public bool IsPlaying => voice is not null;

    /// <summary>Plays the clip from its start, also when it already plays. Nothing sounds on an inactive object.</summary>
    public void Play()
    {
        Stop();
        if (Clip is null || !IsRunning) return;
        voice = new Voice(Clip, Loops);
        (played, since) = (0, Time.UnscaledSeconds);
        playing.Add(this);
        Steer(voice);
        Mixer.Add(voice);
    }

    public void Stop()
    {
        voice?.Stop();
        Leave();
    }

    protected internal override void OnDisable() => Stop();

    /// <summary>Once a frame, when everything has moved.</summary>
    internal static void RunAll()
    {
        for (int i = playing.Count - 1; i >= 0; i--) playing[i].GoOn();
    }

    void GoOn()
    {
        played += (Time.UnscaledSeconds - since) * Speed;
        since = Time.UnscaledSeconds;
        if (!Loops && played >= voice!.Seconds) Leave();
        else Steer(voice!);
    }

    // The voice may still ring on: the device is a moment behind the game.
    void Leave()
    {
        if (voice is null) return;
        voice.IsLeft = true;
        voice = null;
        playing.Remove(this);
    }

    float Speed => MathF.Max(Pitch, 0.01f);

    void Steer(Voice heard)
    {
        var (left, right) = SoundListener.Current is { } ears ? GainsFor(ears.Object) : (1, 1);
        heard.Steer(Volume * left, Volume * right, Speed);
    }

    (float, float) GainsFor(SceneObject ears)
    {
        var way = Object.Position - ears.Position;
        float distance = way.Length(), near = MathF.Max(MinimumDistance, 0.01f);
        float loudness = near / MathF.Max(distance, near);
        // Close to the ears a sound comes from all around, so it does not jump from side to side when one walks past.
        float side = distance == 0 ? 0 : 0.85f * MathF.Min(distance / near, 1) * Vector3.Dot(way / distance, ears.Right);
        return (loudness * MathF.Min(1, MathF.Sqrt(1 - side)), loudness * MathF.Min(1, MathF.Sqrt(1 + side)));
    }
}
