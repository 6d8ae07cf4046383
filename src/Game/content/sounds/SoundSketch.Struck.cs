namespace Game;

// What is struck or plucked: each partial rings at its own multiple of the pitch and fades at its own pace.
public sealed partial class SoundSketch
{
    /// <param name="Fade">Seconds until a partial of the note A4 has faded by 60 decibels; higher notes are shorter.</param>
    readonly record struct Partial(float Ratio, float Volume, float Fade);

    static readonly Partial[] MarimbaBar = [new(1, 1, 0.75f), new(3.98f, 0.27f, 0.25f), new(9.6f, 0.05f, 0.06f)];
    static readonly Partial[] WoodBlock = [new(1, 1, 0.13f), new(1.57f, 0.4f, 0.08f), new(2.9f, 0.2f, 0.04f)];
    static readonly Partial[] SmallBell =
        [new(1, 1, 1.6f), new(1.003f, 0.35f, 1.5f), new(2.01f, 0.16f, 0.8f), new(3.02f, 0.1f, 0.4f), new(5.4f, 0.03f, 0.15f)];
    static readonly Partial[] CoinRim = [new(1, 0.8f, 0.55f), new(1.34f, 0.4f, 0.45f), new(1.79f, 0.2f, 0.3f), new(2.3f, 0.1f, 0.2f)];
    static readonly Partial[] NylonString = StringPartials(plucked: 0.23f, fade: 1.6f, count: 14);

    static readonly Partial[] BassString = [new(1, 1, 1.1f), new(2, 0.45f, 0.7f), new(3, 0.2f, 0.35f), new(4, 0.08f, 0.2f)];
    static readonly Partial[] SoftKey = [new(1, 1, 2.4f), new(1.002f, 0.4f, 2.2f), new(2, 0.22f, 1.1f), new(3, 0.07f, 0.5f), new(7.1f, 0.03f, 0.1f)];

    /// <summary>A wooden bar under a soft mallet: the voice of most answers to the hand.</summary>
    public SoundSketch Marimba(float pitch, float volume = 1, float hold = 1) => Strike(MarimbaBar, pitch, volume, hold);

    /// <summary>A dry knock.</summary>
    public SoundSketch Wood(float pitch, float volume = 1, float hold = 1) => Strike(WoodBlock, pitch, volume, hold);

    /// <summary>A small round bell: for what is worth a smile.</summary>
    public SoundSketch Bell(float pitch, float volume = 1, float hold = 1) => Strike(SmallBell, pitch, volume, hold);

    public SoundSketch Coin(float pitch, float volume = 1, float hold = 1) => Strike(CoinRim, pitch, volume, hold);

    public SoundSketch String(float pitch, float volume = 1, float hold = 1) => Strike(NylonString, pitch, volume, hold);

    public SoundSketch Bass(float pitch, float volume = 1, float hold = 1) => Strike(BassString, pitch, volume, hold);

    /// <summary>An old electric piano, played gently.</summary>
    public SoundSketch Keys(float pitch, float volume = 1, float hold = 1) => Strike(SoftKey, pitch, volume, hold);

    SoundSketch Strike(Partial[] partials, float pitch, float volume, float hold)
    {
        float shorter = MathF.Sqrt(440 / pitch) * hold;
        foreach (var partial in partials)
            if (pitch * partial.Ratio < 15000)
                Ring(pitch * partial.Ratio, volume * partial.Volume, partial.Fade * shorter);
        return this;
    }

    // One complex turn a sample: no sine is computed in the loop.
    void Ring(float pitch, float volume, float fade)
    {
        var into = Layer(fade);
        var (sin, cos) = MathF.SinCos(MathF.Tau * pitch / Rate);
        float shrink = MathF.Exp(-6.9f / (fade * Rate)), x = volume, y = 0;
        (sin, cos) = (sin * shrink, cos * shrink);
        const int felt = Rate / 800;           // a hammer without felt would click
        for (int i = 0; i < into.Length; i++)
        {
            (x, y) = (x * cos - y * sin, x * sin + y * cos);
            into[i] += i < felt ? y * i / felt : y;
        }
    }

    // Where a string is plucked decides which partials it has.
    static Partial[] StringPartials(float plucked, float fade, int count)
    {
        var partials = new Partial[count];
        for (int k = 1; k <= count; k++)
            partials[k - 1] = new(
                Ratio: k * MathF.Sqrt(1 + 0.00008f * k * k),
                Volume: 1.5f * MathF.Abs(MathF.Sin(MathF.PI * k * plucked)) / MathF.Pow(k, 1.25f),
                Fade: fade / (0.7f + 0.3f * k));
        return partials;
    }
}
