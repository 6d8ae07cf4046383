using Engine;

namespace Game;

/// <summary>
/// A sound in the making: layers are laid onto a strip of time, from the moment that <see cref="After"/> moves on.
/// Times are seconds, pitches hertz; volumes only matter against one another, since every sound is levelled at its end.
/// </summary>
public sealed partial class SoundSketch
{
    const int Rate = SoundClip.Rate;

    readonly Random luck = new(11);       // the same sound on every start
    float[] strip = new float[Rate / 2];
    int length;
    float now;

    /// <summary>What follows starts this much later.</summary>
    public SoundSketch After(float seconds)
    {
        now += seconds;
        return this;
    }

    /// <summary>Strews many small sounds over a time: grain, drops, coins. Each is told a chance from 0 to 1.</summary>
    public SoundSketch Strew(int count, float over, Action<SoundSketch, float> one)
    {
        float start = now;
        for (int i = 0; i < count; i++)
        {
            now = start + over * (i + luck.NextSingle()) / count;
            one(this, luck.NextSingle());
        }
        now = start;
        return this;
    }

    /// <summary>Lays the same sound at even distances: the clicks of a reel.</summary>
    public SoundSketch Repeat(int count, float every, Action<SoundSketch> one)
    {
        float start = now;
        for (int i = 0; i < count; i++)
        {
            now = start + i * every;
            one(this);
        }
        now = start;
        return this;
    }

    /// <summary>Gives everything so far the air of one small room.</summary>
    public SoundSketch Room(float wet = 0.15f, float seconds = 0.35f)
    {
        Layer(seconds, from: length);
        SoundFinish.AddRoom(strip.AsSpan(0, length), wet, seconds);
        return this;
    }

    /// <summary>The samples as they were laid, for the band that mixes them itself.</summary>
    public float[] Raw() => strip[..length];

    /// <summary>The finished sound: without dead air, as loud as it shall be, silent at both ends.</summary>
    public float[] Finish(float loudness)
    {
        var samples = strip.AsSpan(0, SoundFinish.EndOf(strip.AsSpan(0, length))).ToArray();
        SoundFinish.FadeEnds(samples);
        SoundFinish.Level(samples, loudness);
        return samples;
    }

    /// <summary>A sound that goes round: what rings on at its end is heard at its start.</summary>
    public float[] FinishLoop(float seconds, float loudness)
    {
        var samples = new float[(int)(seconds * Rate)];
        for (int i = 0; i < length; i++) samples[i % samples.Length] += strip[i];
        SoundFinish.Level(samples, loudness);
        return samples;
    }

    Span<float> Layer(float seconds) => Layer(seconds, (int)(now * Rate));

    Span<float> Layer(float seconds, int from)
    {
        int to = from + (int)(seconds * Rate);
        if (to > strip.Length) Array.Resize(ref strip, Math.Max(to, strip.Length * 2));
        length = Math.Max(length, to);
        return strip.AsSpan(from, to - from);
    }

    /// <summary>Rises softly to 1 at <paramref name="rise"/> (a share of the whole) and falls away to 0 at its end.</summary>
    static float Arc(float share, float rise)
    {
        float part = share < rise ? share / rise : 1 - (share - rise) / (1 - rise);
        return part * part * (3 - 2 * part);
    }

    /// <summary>Between two pitches by equal steps for the ear.</summary>
    static float Between(float from, float to, float share) => from * MathF.Pow(to / from, share);
}
