namespace Game;

// What moves: air, water, paper, and tones that slide.
public sealed partial class SoundSketch
{
    /// <summary>Rushing air, leaves, paper, water: noise around a pitch that slides from one to the other.</summary>
    /// <param name="width">How wide the noise is, as a share of its pitch.</param>
    /// <param name="rise">When it is loudest, as a share of its time.</param>
    public SoundSketch Rush(float from, float to, float seconds, float volume = 1, float width = 1, float rise = 0.3f)
    {
        var into = Layer(seconds);
        var band = new Band();
        for (int i = 0; i < into.Length; i++)
        {
            float share = (float)i / into.Length;
            if (i % 16 == 0) band.Tune(Between(from, to, share), width);
            into[i] += volume * Arc(share, rise) * band.Pass(luck.NextSingle() * 2 - 1) * band.Evenness;
        }
        return this;
    }

    /// <summary>A round tone that slides: a pop when short, a lift or a sigh when longer.</summary>
    public SoundSketch Slide(float from, float to, float seconds, float volume = 1, float rise = 0.1f)
    {
        var into = Layer(seconds);
        float turn = 0;
        for (int i = 0; i < into.Length; i++)
        {
            float share = (float)i / into.Length;
            turn += Between(from, to, share) / Rate;
            into[i] += volume * Arc(share, rise) * (MathF.Sin(MathF.Tau * turn) + 0.12f * MathF.Sin(2 * MathF.Tau * turn));
        }
        return this;
    }

    /// <summary>A wooden flute: it speaks softly and begins to sway when the note is held.</summary>
    public SoundSketch Blow(float pitch, float seconds, float volume = 1)
    {
        var into = Layer(seconds + 0.12f);
        var air = new Band();
        air.Tune(pitch * 2, 0.5f);
        float turn = 0;
        for (int i = 0; i < into.Length; i++)
        {
            float time = (float)i / Rate;
            float sway = MathF.Min(time * 1.5f, 1) * MathF.Sin(MathF.Tau * 4.8f * time);
            turn += pitch * (1 + 0.004f * sway) / Rate;
            float speaks = MathF.Min(time / 0.06f, 1) * MathF.Min((seconds + 0.12f - time) / 0.14f, 1);
            float tone = MathF.Sin(MathF.Tau * turn) + 0.22f * MathF.Sin(2 * MathF.Tau * turn) + 0.06f * MathF.Sin(3 * MathF.Tau * turn);
            float breath = 0.06f * air.Pass(luck.NextSingle() * 2 - 1) * air.Evenness;
            into[i] += volume * speaks * speaks * (1 + 0.08f * sway) * (tone + breath);
        }
        return this;
    }

    /// <summary>A drop that falls into water: the bubble under it closes and its tone climbs.</summary>
    public SoundSketch Drop(float pitch, float volume = 1)
    {
        float seconds = 40 / pitch + 0.02f;
        return Slide(pitch, pitch * 1.7f, seconds, volume, rise: 0.06f);
    }

    /// <summary>Something soft and heavy that is put down: a knock that small speakers can play too, over a low body.</summary>
    public SoundSketch Thud(float pitch, float volume = 1)
    {
        Slide(pitch * 3.4f, pitch * 2.2f, 0.06f, volume * 0.7f, rise: 0.06f);
        Slide(pitch * 1.3f, pitch * 0.9f, 0.13f, volume * 0.7f, rise: 0.08f);
        return Rush(pitch * 8, pitch * 4, 0.05f, volume * 0.6f, width: 1.5f, rise: 0.05f);
    }

    /// <summary>A band of the noise, loudest at its pitch.</summary>
    struct Band
    {
        float tan, damp, one, two;

        /// <summary>Keeps a narrow or low band as loud as a wide one.</summary>
        public float Evenness { get; private set; }

        public void Tune(float pitch, float width)
        {
            pitch = MathF.Min(pitch, 16000);
            tan = MathF.Tan(MathF.PI * pitch / Rate);
            damp = width;
            Evenness = 0.35f * MathF.Sqrt(Rate / (MathF.PI * pitch * width));
        }

        public float Pass(float sample)
        {
            float middle = (one + tan * (sample - two)) / (1 + tan * (tan + damp));
            float low = two + tan * middle;
            one = 2 * middle - one;
            two = 2 * low - two;
            return damp * middle;
        }
    }
}
