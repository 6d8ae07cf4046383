namespace Game;

/// <summary>The resonances of a mouth, in hertz for a grown man.</summary>
public readonly record struct Vowel(float First, float Second, float Third)
{
    public static readonly Vowel
        Ah = new(730, 1120, 2450), Eh = new(550, 1770, 2490), Ee = new(290, 2200, 2950),
        Oh = new(500, 870, 2400), Oo = new(320, 850, 2250), Uh = new(620, 1200, 2400), Mm = new(260, 1050, 2200);

    public static Vowel Between(Vowel from, Vowel to, float share) => new(
        float.Lerp(from.First, to.First, share), float.Lerp(from.Second, to.Second, share), float.Lerp(from.Third, to.Third, share));
}

// Voices without words: a humming throat in front of a mouth that opens and closes.
public sealed partial class SoundSketch
{
    /// <param name="mouth">The size of the mouth: 1 a man, 0.85 a woman, 1.6 a cow.</param>
    /// <param name="breath">How much air is heard with the voice.</param>
    /// <param name="rough">How much the voice rattles: 0 a singer, 1 a pig.</param>
    public SoundSketch Sing(Vowel from, Vowel to, float pitchFrom, float pitchTo, float seconds, float mouth = 1,
        float volume = 1, float rise = 0.25f, float breath = 0.05f, float rough = 0)
    {
        var into = Layer(seconds);
        Band first = new(), second = new(), third = new(), fourth = new();
        float turn = 0, strain = 1;
        for (int i = 0; i < into.Length; i++)
        {
            float share = (float)i / into.Length;
            if (i % 32 == 0)
            {
                var vowel = Vowel.Between(from, to, Arc(MathF.Min(share, 0.5f), 0.5f));      // the mouth is there at half time
                first.Tune(vowel.First / mouth, 0.16f);
                second.Tune(vowel.Second / mouth, 0.11f);
                third.Tune(vowel.Third / mouth, 0.09f);
                fourth.Tune(3600 / mouth, 0.12f);
            }
            float waver = 1 + 0.012f * MathF.Sin(MathF.Tau * 5.5f * i / Rate);
            turn += Between(pitchFrom, pitchTo, share) * waver / Rate;
            if (turn >= 1)
            {
                turn -= 1;
                strain = 1 - (0.08f + rough) * luck.NextSingle();       // no two breaths of a living throat are alike
            }
            // Air only passes while the throat is open.
            float air = (luck.NextSingle() * 2 - 1) * breath * (turn < 0.6f ? 1 : 0.3f);
            float hum = strain * Throat(turn) + air;
            into[i] += volume * Arc(share, rise) *
                (first.Pass(hum) - 0.9f * second.Pass(hum) + 0.7f * third.Pass(hum) - 0.6f * fourth.Pass(hum) + 0.15f * air);
        }
        return this;
    }

    // The change of the air stream while the vocal folds open slowly, close fast and rest.
    static float Throat(float turn) => turn switch
    {
        < 0.4f => 0.6f * MathF.Sin(MathF.PI * turn / 0.4f),
        < 0.6f => -MathF.Sin(MathF.PI / 2 * (turn - 0.4f) / 0.2f),
        < 0.62f => (turn - 0.62f) / 0.02f,
        _ => 0,
    };
}
