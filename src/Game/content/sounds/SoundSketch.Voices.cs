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
        var mouthFirst = new Resonance();
        var mouthSecond = new Resonance();
        var mouthThird = new Resonance();
        var throat = new Resonance();
        throat.Tune(3500 / mouth, 250);
        float turn = 0, strain = 1, before = 0;
        for (int i = 0; i < into.Length; i++)
        {
            float share = (float)i / into.Length;
            if (i % 32 == 0)
            {
                var vowel = Vowel.Between(from, to, Arc(MathF.Min(share, 0.5f), 0.5f));      // the mouth is there at half time
                mouthFirst.Tune(vowel.First / mouth, 70);
                mouthSecond.Tune(vowel.Second / mouth, 100);
                mouthThird.Tune(vowel.Third / mouth, 160);
            }
            float waver = 1 + 0.012f * MathF.Sin(MathF.Tau * 5.5f * i / Rate);
            turn += Between(pitchFrom, pitchTo, share) * waver / Rate;
            if (turn >= 1)
            {
                turn -= 1;
                strain = 1 - rough * luck.NextSingle();
            }
            float air = (luck.NextSingle() * 2 - 1) * breath;
            float hum = strain * Throat(turn) + air;
            float heard = mouthThird.Pass(mouthSecond.Pass(mouthFirst.Pass(throat.Pass(hum))));
            into[i] += volume * Arc(share, rise) * (heard - 0.9f * before);       // lips let high tones out more easily
            before = heard;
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

    struct Resonance
    {
        float gain, last, beforeLast, one, two;

        public void Tune(float pitch, float width)
        {
            float shrink = MathF.Exp(-MathF.PI * width / Rate);
            beforeLast = -shrink * shrink;
            last = 2 * shrink * MathF.Cos(MathF.Tau * pitch / Rate);
            gain = 1 - last - beforeLast;
        }

        public float Pass(float sample)
        {
            float value = gain * sample + last * one + beforeLast * two;
            (two, one) = (one, value);
            return value;
        }
    }
}
