namespace Game;

// What is struck or plucked: each partial rings at its own multiple of the pitch and fades at its own pace.
public sealed partial class SoundSketch
{
    /// <param name="Fade">Seconds until a partial of the note A4 has faded by 60 decibels; higher notes are shorter.</param>
    readonly record struct Partial(float Ratio, float Volume, float Fade);

    static readonly Partial[] MarimbaBar = [new(1, 1, 0.75f), new(3.98f, 0.32f, 0.25f), new(9.8f, 0.12f, 0.08f)];
    static readonly Partial[] WoodBlock = [new(1, 1, 0.13f), new(1.57f, 0.4f, 0.08f), new(2.9f, 0.2f, 0.04f)];
    static readonly Partial[] SmallBell =
    [
        new(1, 1, 1.5f), new(1.003f, 0.35f, 1.4f), new(2.01f, 0.3f, 0.9f),
        new(2.76f, 0.2f, 0.35f), new(4.03f, 0.16f, 0.4f), new(5.4f, 0.14f, 0.2f),
    ];
    // A round plate that nobody holds. No coin is quite round, so its lowest tone shimmers.
    static readonly Partial[] CoinRim =
    [
        new(1, 0.6f, 0.6f), new(1.006f, 0.4f, 0.5f), new(1.73f, 0.45f, 0.45f),
        new(2.33f, 0.55f, 0.5f), new(3.91f, 0.35f, 0.35f), new(4.11f, 0.25f, 0.3f),
    ];
    static readonly Partial[] HollowBox =
    [
        new(1, 1, 0.09f), new(1.62f, 0.8f, 0.07f), new(2.44f, 0.6f, 0.055f),
        new(3.7f, 0.45f, 0.04f), new(5.6f, 0.3f, 0.03f), new(8.1f, 0.2f, 0.02f),
    ];
    static readonly Partial[] NylonString = StringPartials(plucked: 0.23f, fade: 1.6f, count: 14);

    static readonly Partial[] BassString = [new(1, 1, 1.1f), new(2, 0.45f, 0.7f), new(3, 0.2f, 0.35f), new(4, 0.08f, 0.2f)];
    static readonly Partial[] SoftKey = [new(1, 1, 2.4f), new(1.002f, 0.4f, 2.2f), new(2, 0.22f, 1.1f), new(3, 0.07f, 0.5f), new(7.1f, 0.03f, 0.1f)];

    /// <summary>A wooden bar under a soft mallet: the voice of most answers to the hand.</summary>
    public SoundSketch Marimba(float pitch, float volume = 1, float hold = 1) => Strike(MarimbaBar, pitch, volume, hold).Touch(pitch * 5, volume * 0.35f);

    /// <summary>A dry knock.</summary>
    public SoundSketch Wood(float pitch, float volume = 1, float hold = 1) => Strike(WoodBlock, pitch, volume, hold);

    /// <summary>A small round bell: for what is worth a smile.</summary>
    public SoundSketch Bell(float pitch, float volume = 1, float hold = 1) => Strike(SmallBell, pitch, volume, hold).Touch(pitch * 4, volume * 0.25f);

    public SoundSketch Coin(float pitch, float volume = 1, float hold = 1) => Strike(CoinRim, pitch, volume, hold);

    public SoundSketch String(float pitch, float volume = 1, float hold = 1) => Strike(NylonString, pitch, volume, hold).Touch(2600, volume * 0.2f);

    public SoundSketch Bass(float pitch, float volume = 1, float hold = 1) => Strike(BassString, pitch, volume, hold);

    /// <summary>An old electric piano, played gently.</summary>
    public SoundSketch Keys(float pitch, float volume = 1, float hold = 1) => Strike(SoftKey, pitch, volume, hold);

    /// <summary>Cardboard, a crate, a full sack: a hollow body that is silent again at once.</summary>
    public SoundSketch Box(float pitch, float volume = 1, float hold = 1) => Strike(HollowBox, pitch, volume, hold).Touch(pitch * 12, volume * 0.8f);

    /// <summary>Dry stuff that gives way: paper, seeds, leaves, hot fat. Each grain has a pitch of its own, and few are loud.</summary>
    /// <param name="ring">Seconds that a grain rings.</param>
    public SoundSketch Crackle(float low, float high, int grains, float over, float volume = 1, float ring = 0.007f) =>
        Strew(grains, over, (grain, chance) => grain.Ring(Between(low, high, chance), volume * MathF.Pow(luck.NextSingle(), 2), ring));

    // What the ear takes for the mallet, the finger or the ground: without it a tone seems to come from a machine.
    SoundSketch Touch(float pitch, float volume) => Rush(MathF.Min(pitch, 7000), MathF.Min(pitch, 7000) * 0.6f, 0.012f, volume, rise: 0.12f);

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
        int felt = Math.Min(Rate / 800, into.Length / 12);           // a hammer without felt would click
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
                Volume: 1.5f * MathF.Abs(MathF.Sin(MathF.PI * k * plucked)) / MathF.Pow(k, 1.05f),
                Fade: fade / (0.7f + 0.3f * k));
        return partials;
    }
}
