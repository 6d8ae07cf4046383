using Engine;

namespace Game;

/// <summary>What every sound passes at its end, so that all of them belong together.</summary>
public static class SoundFinish
{
    /// <summary>Loudness of the music, in decibels below full scale: everything that answers the player lies over it.</summary>
    public const float MusicLoudness = -23;

    const float Highest = 0.85f;

    /// <summary>Brings the samples to a loudness; rare peaks are bent down softly instead of being cut.</summary>
    public static void Level(float[] samples, float loudness, int channels = 1, int rate = SoundClip.Rate)
    {
        // Bending costs a little loudness, so a second and third round gives it back.
        for (int round = 0; round < 3; round++)
        {
            float gain = MathF.Pow(10, (loudness - LoudnessOf(samples, channels, rate)) / 20);
            foreach (ref float sample in samples.AsSpan())
            {
                sample *= gain;
                float beyond = MathF.Abs(sample) - Highest / 2;
                if (beyond > 0) sample = MathF.CopySign(Highest / 2 * (1 + MathF.Tanh(beyond / (Highest / 2))), sample);
            }
        }
    }

    /// <summary>The loudest tenth of a second as the ear weighs it: low tones count less, bright ones more.</summary>
    public static float LoudnessOf(ReadOnlySpan<float> samples, int channels = 1, int rate = SoundClip.Rate)
    {
        int step = rate / 40;
        Span<double> steps = stackalloc double[4];           // the last four make the window
        Span<Filter> shelves = stackalloc Filter[channels], basses = stackalloc Filter[channels];
        shelves.Fill(Filter.HighShelf(1682.0 / rate, 0.7072, 4));
        basses.Fill(Filter.HighPass(38.1 / rate, 0.5003));
        int frames = samples.Length / channels;
        double loudest = 1e-12;
        for (int frame = 0; frame < frames + 4 * step; frame++)
        {
            if (frame % step == 0) steps[frame / step % 4] = 0;
            for (int c = 0; c < channels && frame < frames; c++)
            {
                double weighed = basses[c].Pass(shelves[c].Pass(samples[frame * channels + c]));
                steps[frame / step % 4] += weighed * weighed;
            }
            if (frame % step == step - 1) loudest = Math.Max(loudest, steps[0] + steps[1] + steps[2] + steps[3]);
        }
        return (float)(-0.691 + 10 * Math.Log10(loudest / (4 * step * channels)));
    }

    /// <summary>Where the sound is over: what follows is a thousand times quieter than its peak.</summary>
    public static int EndOf(ReadOnlySpan<float> samples)
    {
        float peak = 0;
        foreach (float sample in samples) peak = MathF.Max(peak, MathF.Abs(sample));
        int end = samples.Length;
        while (end > 0 && MathF.Abs(samples[end - 1]) < peak * 0.001f) end--;
        return end;
    }

    public static void FadeEnds(Span<float> samples)
    {
        int fadeIn = Math.Min(44, samples.Length / 4), fadeOut = Math.Min(882, samples.Length / 4);
        for (int i = 0; i < fadeIn; i++) samples[i] *= (float)i / fadeIn;
        for (int i = 0; i < fadeOut; i++) samples[^(i + 1)] *= (float)i / fadeOut;
    }

    /// <summary>The air of a room: eight echoes that feed one another and grow duller each time.</summary>
    /// <param name="seconds">Until the room is silent again.</param>
    /// <param name="size">Twice as large, and every echo takes twice as long.</param>
    public static void AddRoom(Span<float> samples, float wet, float seconds, float size = 1, int rate = SoundClip.Rate)
    {
        const int count = 8;
        // Lengths without a common measure, so that no tone rings out.
        ReadOnlySpan<int> usual = [547, 641, 751, 853, 967, 1091, 1223, 1361];
        var echoes = new float[count][];
        Span<float> keep = stackalloc float[count], dull = stackalloc float[count];
        Span<int> at = stackalloc int[count];
        for (int e = 0; e < count; e++)
        {
            echoes[e] = new float[(int)(usual[e] * size * rate / SoundClip.Rate)];
            keep[e] = MathF.Pow(10, -3f * echoes[e].Length / (seconds * rate));
        }
        float dulling = 1 - MathF.Pow(0.55f, (float)SoundClip.Rate / rate);
        for (int i = 0; i < samples.Length; i++)
        {
            float sum = 0, heard = 0;
            for (int e = 0; e < count; e++)
            {
                dull[e] += dulling * (keep[e] * echoes[e][at[e]] - dull[e]);
                sum += dull[e];
                heard += e % 2 == 0 ? dull[e] : -dull[e];
            }
            for (int e = 0; e < count; e++)
            {
                echoes[e][at[e]] = samples[i] + dull[e] - sum / (count / 2);
                if (++at[e] == echoes[e].Length) at[e] = 0;
            }
            samples[i] += wet * heard;
        }
    }

    // Pitches are given as shares of the rate.
    struct Filter
    {
        double a0, a1, a2, b1, b2, in1, in2, out1, out2;

        public static Filter HighPass(double pitch, double sharpness)
        {
            double k = Math.Tan(Math.PI * pitch), whole = 1 + k / sharpness + k * k;
            return new() { a0 = 1, a1 = -2, a2 = 1, b1 = 2 * (k * k - 1) / whole, b2 = (1 - k / sharpness + k * k) / whole };
        }

        public static Filter HighShelf(double pitch, double sharpness, double decibels)
        {
            double k = Math.Tan(Math.PI * pitch), high = Math.Pow(10, decibels / 20), band = Math.Pow(high, 0.4997);
            double whole = 1 + k / sharpness + k * k;
            return new()
            {
                a0 = (high + band * k / sharpness + k * k) / whole,
                a1 = 2 * (k * k - high) / whole,
                a2 = (high - band * k / sharpness + k * k) / whole,
                b1 = 2 * (k * k - 1) / whole,
                b2 = (1 - k / sharpness + k * k) / whole,
            };
        }

        public double Pass(double sample)
        {
            double value = a0 * sample + a1 * in1 + a2 * in2 - b1 * out1 - b2 * out2;
            (in2, in1, out2, out1) = (in1, sample, out1, value);
            return value;
        }
    }
}
