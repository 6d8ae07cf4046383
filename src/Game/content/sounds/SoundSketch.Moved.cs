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

    /// <summary>A drop that falls into water: the bubble under it rings like a bell, and its tone climbs while it closes.</summary>
    public SoundSketch Drop(float pitch, float volume = 1)
    {
        var into = Layer(90 / pitch + 0.01f);
        float turn = 0, loud = volume, fade = MathF.Exp(-6.9f / into.Length);
        const int skin = Rate / 1500;
        for (int i = 0; i < into.Length; i++)
        {
            turn += pitch * (1 + 1.2f * i / into.Length) / Rate;
            loud *= fade;
            into[i] += loud * MathF.Min((float)i / skin, 1) * MathF.Sin(MathF.Tau * turn);
        }
        return Rush(7000, 4000, 0.008f, volume * 0.2f, rise: 0.1f);
    }

    /// <summary>Something heavy that is put down: a body that small speakers can play too, over a short push of air.</summary>
    public SoundSketch Thud(float pitch, float volume = 1)
    {
        Slide(pitch * 1.5f, pitch * 0.9f, 0.1f, volume * 0.35f, rise: 0.05f);
        return Box(pitch * 2.3f, volume * 0.7f);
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
