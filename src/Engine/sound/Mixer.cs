namespace Engine;

/// <summary>
/// Mixes all that plays into one stereo stream. The sound device calls <see cref="Fill"/> from its own thread;
/// neither side ever waits for the other. Without a device nothing is mixed and sounds still end on time.
/// </summary>
public static class Mixer
{
    /// <summary>By how much all that is mixed is raised, about 7 dB: clips leave room for many at once, but mostly there are few.</summary>
    public const float Loudness = 2.2f;
    const float Knee = 0.7f;

    static readonly Voice?[] voices = new Voice?[64];
    static volatile bool isHeld;
    static float openness = 1;

    /// <summary>While no frame runs the program is out of sight: all sound fades out and goes on where it stopped.</summary>
    internal static bool IsHeld { set => isHeld = value; }

    /// <summary>Writes the next moments at <see cref="SoundClip.Rate"/>, left and right in turn.</summary>
    public static void Fill(Span<float> stereo)
    {
        stereo.Clear();
        float target = isHeld ? 0 : 1;
        if (openness == 0 && target == 0) return;

        for (int i = 0; i < voices.Length; i++)
            if (Volatile.Read(ref voices[i]) is { } voice && !voice.MixInto(stereo))
                Interlocked.CompareExchange(ref voices[i], null, voice);      // only if nobody else stands there by now

        float step = (target - openness) / (stereo.Length / 2);
        for (int i = 0; i < stereo.Length; i++)
        {
            if (i % 2 == 0) openness += step;
            float sample = stereo[i] * openness * Loudness, beyond = MathF.Abs(sample) - Knee;
            // Many sounds at once are bent softly, never cut.
            stereo[i] = beyond <= 0 ? sample : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh(beyond / (1 - Knee)), sample);
        }
        openness = target;
    }

    internal static void Reset() => Array.Clear(voices);

    /// <summary>Takes a free place, or one that only rings on. With none left the sound stays unheard.</summary>
    internal static void Add(Voice voice)
    {
        int place = Array.IndexOf(voices, null);
        if (place < 0) place = Array.FindIndex(voices, other => other is null or { IsLeft: true });
        if (place >= 0) Volatile.Write(ref voices[place], voice);
    }
}

/// <summary>One sounding of a clip: its source steers it on the main thread, the mixer plays it on the device's.</summary>
sealed class Voice(SoundClip clip, bool loops)
{
    volatile float left, right, pitch = 1;
    volatile bool isStopped, isLeft;
    double at;
    float heardLeft, heardRight;
    bool hasBegun;

    public float Seconds => clip.Seconds;

    /// <summary>Its source needs it no more; it may ring on to its end.</summary>
    public bool IsLeft { get => isLeft; set => isLeft = value; }

    public void Steer(float toLeft, float toRight, float newPitch) => (left, right, pitch) = (toLeft, toRight, newPitch);

    /// <summary>Fades out within the next moments.</summary>
    public void Stop() => isStopped = isLeft = true;

    /// <summary>False when it is over.</summary>
    public bool MixInto(Span<float> stereo)
    {
        if (!clip.IsReady) return !isStopped;
        float[] samples = clip.Samples;
        int channels = clip.Channels, length = samples.Length / channels, second = channels - 1;
        // What was over before the device asked for it stays unheard: after a long silence all of it would come at once.
        if (length == 0 || isLeft && !hasBegun) return false;

        var (toLeft, toRight, speed) = isStopped ? (0, 0, pitch) : (left, right, pitch);
        speed /= clip.Step;
        if (!hasBegun) (heardLeft, heardRight, hasBegun) = (toLeft, toRight, true);
        float stepLeft = (toLeft - heardLeft) / (stereo.Length / 2), stepRight = (toRight - heardRight) / (stereo.Length / 2);
        for (int i = 0; i < stereo.Length; i += 2)
        {
            int here = (int)at, next = here + 1 < length ? here + 1 : loops ? 0 : here;
            float share = (float)(at - here);
            here *= channels;
            next *= channels;
            stereo[i] += float.Lerp(samples[here], samples[next], share) * (heardLeft += stepLeft);
            stereo[i + 1] += float.Lerp(samples[here + second], samples[next + second], share) * (heardRight += stepRight);
            at += speed;
            if (at < length) continue;
            if (!loops) return false;
            at %= length;
        }
        return !isStopped;
    }
}
