/*
 * Checks what sources sound like by taking samples straight from Mixer.Fill, with no sound device.
 * Two clocks matter: Frames moves the game on and decides when a source has ended, while Hear and
 * Fill move the heard sound on. Test clips are divided by Mixer.Loudness through Heard, so results
 * can be compared with plain heights such as 0.5.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class SoundTests : RunTest
{
    // One second of an even hum, heard at half the range: what comes out shows the gains directly.
    static readonly SoundClip hum = Made([.. Enumerable.Repeat(Heard(0.5f), SoundClip.Rate)]);

    /// <summary>The sample that the mixer brings to that height.</summary>
    static float Heard(float height) => height / Mixer.Loudness;

    /// <summary>A source does not wait for a clip that is still being made.</summary>
    static SoundClip Made(float[] samples)
    {
        var clip = new SoundClip("test", () => samples);
        // Reading Samples here makes sure that the clip is ready before a test plays it.
        Assert.NotEmpty(clip.Samples);
        return clip;
    }

    static SoundSource Source(Vector3 place = default) => new SceneObject("source") { Position = place }.Add<SoundSource>();

    static (float Left, float Right) Hear(float seconds = 0.01f)
    {
        // Left and right alternate, hence two floats for each moment. The last pair is returned,
        // so the result is the state at the end of the stretch.
        var stereo = new float[(int)(seconds * SoundClip.Rate) * 2];
        Mixer.Fill(stereo);
        return (stereo[^2], stereo[^1]);
    }

    [Theory]
    [InlineData(1f, false, 60)]
    [InlineData(2f, false, 30)]
    [InlineData(1f, true, int.MaxValue)]
    public void A_sound_ends_after_its_length_without_a_device_and_while_play_is_paused(float pitch, bool loops, int frames)
    {
        var source = Source();
        (source.Clip, source.Pitch, source.Loops) = (hum, pitch, loops);
        Time.Scale = 0;
        source.Play();

        // The end may be off by two frames: a clip of 60 frames must still play after 58 and be
        // over after 62. The looping case is cut to 300 frames, about five times the clip's
        // length.
        Frames(Math.Min(frames, 300) - 2);
        Assert.True(source.IsPlaying);
        Frames(4);
        Assert.Equal(loops, source.IsPlaying);
    }

    [Fact]
    public void A_clip_may_leave_out_every_second_sample()
    {
        var clip = new SoundClip("slope", () => [0, Heard(0.2f), Heard(0.4f), Heard(0.6f)], step: 2);
        // Four samples at a step of 2 stand for eight, which doubles the length.
        Assert.Equal(8f / SoundClip.Rate, clip.Seconds);

        var source = Source();
        source.Clip = clip;
        source.Play();
        var stereo = new float[8];
        Mixer.Fill(stereo);
        // Each value appears twice, for left and right. The gaps are filled with the mean of the
        // neighbours: 0.1 between 0 and 0.2, 0.3 between 0.2 and 0.4.
        Assert.Equal([0, 0, 0.1f, 0.1f, 0.2f, 0.2f, 0.3f, 0.3f], stereo.Select(sample => MathF.Round(sample, 4)));
    }

    [Fact]
    public void Another_clip_is_for_the_next_time()
    {
        var source = Source();
        source.Clip = hum;
        source.Play();
        source.Clip = null;
        // The clip lasts 60 frames, so the source must still play after 50 and be over after 70,
        // although its clip was taken away.
        Frames(50);
        Assert.True(source.IsPlaying);
        Frames(20);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Switching_the_object_off_ends_the_sound_softly()
    {
        var source = Source();
        (source.Clip, source.Loops) = (hum, true);
        source.Play();
        Assert.Equal((0.5f, 0.5f), Hear());

        source.Object.SetActive(false);
        var fading = new float[882];
        Mixer.Fill(fading);

        Assert.False(source.IsPlaying);
        Assert.True(fading[0] > 0.49f);
        // Compares each sample with the one before it in the same channel, two places back. It may
        // not rise, nor drop by 0.01 or more, which would be a jump and not a fade.
        for (int i = 2; i < fading.Length; i++) Assert.True(fading[i] <= fading[i - 2] && fading[i - 2] - fading[i] < 0.01f);
        Assert.Equal((0, 0), Hear());
    }

    [Theory]
    [InlineData(0, 0, 1f, 1f)]       // inside the minimum distance
    [InlineData(0, 14, 0.5f, 0.5f)]  // twice as far away
    [InlineData(28, 0, 0.1f, 0.25f)] // at the right hand
    [InlineData(-28, 0, 0.25f, 0.1f)]
    public void A_sound_is_heard_from_where_it_is(float x, float z, float left, float right)
    {
        // The listener stands at the origin, so x and z are also the distances.
        new SceneObject("ears").Add<SoundListener>();
        var source = Source(new Vector3(x, 0, z));
        (source.Clip, source.MinimumDistance) = (hum, 7);
        source.Play();

        var heard = Hear();

        // The gain is the minimum distance over the distance: 7 / 14 = 0.5 and 7 / 28 = 0.25. At
        // the side the far ear gets 0.1, which is 0.4 of that. The factor 0.5 is the height of the
        // hum.
        Assert.Equal(left * 0.5f, heard.Left, 0.01f);
        Assert.Equal(right * 0.5f, heard.Right, 0.01f);
    }

    [Fact]
    public void A_hundred_sounds_at_once_stay_within_the_range()
    {
        for (int i = 0; i < 100; i++)
        {
            var source = Source();
            source.Clip = hum;
            source.Play();
        }
        var (left, right) = Hear();

        // Plainly added, the hundred hums would reach 50. The result must stay loud but not pass
        // 1.
        Assert.InRange(left, 0.9f, 1);
        Assert.InRange(right, 0.9f, 1);
    }

    [Fact]
    public void What_was_over_before_the_device_came_is_not_made_up_for()
    {
        var source = Source();
        source.Clip = hum;
        source.Play();
        // The game's clock passes the end of the clip while nobody fetches samples, so the first
        // fetch must not start it late.
        Frames(70);
        Assert.False(source.IsPlaying);

        Assert.Equal((0, 0), Hear());
    }

    [Fact]
    public void The_device_gets_its_samples_without_garbage()
    {
        var source = Source();
        (source.Clip, source.Loops, source.Pitch) = (hum, true, 1.3f);
        source.Play();
        var stereo = new float[1024];
        // One filling before the measurement keeps first-time costs out of it.
        Mixer.Fill(stereo);

        // The runtime itself may allocate once while it speeds the code up.
        long least = long.MaxValue;
        for (int round = 0; round < 5; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 100; i++) Mixer.Fill(stereo);
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        // Something allocated at each filling would show in all five rounds, so the smallest round
        // would not be zero.
        Assert.Equal(0, least);
    }

    [Fact]
    public void A_minimised_game_is_silent_and_its_music_goes_on_where_it_stopped()
    {
        // The clip rises from 0 to 1 within its one second, so the height heard tells the position
        // in seconds.
        var source = Source();
        (source.Clip, source.Loops) = (Made([.. Enumerable.Range(0, SoundClip.Rate).Select(i => Heard((float)i / SoundClip.Rate))]), true);
        source.Play();
        Assert.Equal(0.1f, Hear(0.1f).Left, 0.001f);

        Run.Idle(60);
        Hear();
        Assert.Equal((0, 0), Hear(0.5f));

        Frames(1);
        // 0.1 seconds were heard before, 0.01 while the sound fell silent, and 0.01 now: 0.12. The
        // silent half second did not move the music on.
        Assert.Equal(0.12f, Hear().Left, 0.001f);
    }
}
