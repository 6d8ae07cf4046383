/*
 * Measures the game's sounds as plain samples, without starting a run. The loudness measure is
 * first held against pure tones, and then used to keep the sound effects above the music. Further
 * checks cover length, peaks and the joints at the ends of each clip.
 */
using Engine;

namespace Game.Tests;

public sealed class SoundsTests
{
    [Theory]
    [InlineData(997, 0f, -3f)]          // the tone that the measure is defined by
    [InlineData(997, -20f, -23f)]
    [InlineData(100, -20f, -24.9f)]     // the ear is dull for low tones
    [InlineData(4000, -20f, -19.7f)]    // and keen for bright ones
    public void Loudness_is_weighed_like_the_ear_does(float pitch, float decibels, float heard)
    {
        var tone = new float[SoundClip.Rate];
        // Decibels become an amplitude: -20 gives 10^(-20/20) = 0.1. The tone lasts one second.
        for (int i = 0; i < tone.Length; i++) tone[i] = MathF.Pow(10, decibels / 20) * (float)Math.Sin(Math.Tau * pitch * i / SoundClip.Rate);

        Assert.Equal(heard, SoundFinish.LoudnessOf(tone), 0.4f);
    }

    [Fact]
    public void Sounds_are_short_clean_and_lie_over_the_music()
    {
        Assert.Equal(Sounds.All.Count, Sounds.All.DistinctBy(clip => clip.Name).Count());
        foreach (var clip in Sounds.All)
        {
            bool music = clip == Sounds.BGMMain;
            float[] samples = clip.Samples;
            Assert.True(samples.Max() < 0.9f && samples.Min() > -0.9f, clip.Name);
            Assert.True(music ? clip.Seconds is > 240 and < 400 : clip.Seconds is > 0.1f and < 3, clip.Name);

            // The samples lie Step times further apart than at the full rate, so the measure needs
            // the lower rate to weigh the pitches rightly.
            float loudness = SoundFinish.LoudnessOf(samples, clip.Channels, SoundClip.Rate / clip.Step);
            // The two ranges overlap a little: at -23 a clip passes as either, at -20 only as an
            // effect.
            Assert.True(music ? loudness < -22 : loudness is > -25 and < -17, $"{clip.Name}: {loudness}");
        }
    }

    [Fact]
    public void No_sound_clicks_at_its_ends()
    {
        foreach (var clip in Sounds.All)
        {
            float[] samples = clip.Samples;
            for (int channel = 0; channel < clip.Channels; channel++)
            {
                // Channels lie interleaved, so the last frame is counted from the end: with two
                // channels, channel 0 ends at ^2 and channel 1 at ^1.
                float first = samples[channel], last = samples[^(clip.Channels - channel)];
                // A loop passes from its last sample to its first; everything else comes from silence and goes there.
                if (clip == Sounds.BGMMain || clip == Sounds.LoopWheelSpin) Assert.True(MathF.Abs(last - first) < 0.005f, clip.Name);
                else Assert.True(MathF.Abs(first) < 0.001f && MathF.Abs(last) < 0.001f, clip.Name);
            }
        }
    }
}
