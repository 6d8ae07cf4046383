/*
 * Checks which sounds and vibrations the game's managers let through, and when. Tests call a
 * manager, advance the run and then look at the sound sources below the registry that are playing,
 * or at the rumble that has gathered. The options are switched in the archive that the managers
 * read.
 */
using System.Numerics;
using Engine;

namespace Game.Tests;

public sealed class AudioManagerTests : GameTest
{
    static SceneObject registry => Managers.Instance!.Object;
    AudioManager Audio => registry.Get<AudioManager>()!;
    HapticManager Haptic => registry.Get<HapticManager>()!;
    ArchiveOption Option => registry.Get<ArchiveManager>()!.Option;

    List<SoundSource> Heard() => registry.GetAllBelow<SoundSource>().FindAll(source => source.IsPlaying);
    IEnumerable<SoundClip?> Clips() => Heard().Select(source => source.Clip);

    static void Play(float seconds)
    {
        // Small steps let sounds end and sources come free on the way, as they would in play; even
        // the shortest time gives one step.
        for (float t = 0; t < seconds; t += 0.05f) Run.Step(0.05f);
    }

    [Fact]
    public void The_music_begins_with_the_game_and_follows_the_player()
    {
        var ears = new SceneObject("camera") { Position = new Vector3(40, 1.6f, 20) };
        ears.Add<SoundListener>();
        Play(0.1f);

        Assert.Equal(ears.Position, Assert.Single(Heard()).Object.Position);
        Assert.Equal(Sounds.BGMMain, Heard()[0].Clip);

        Audio.StopBackgroundMusic();
        // The option is tried with the music stopped, so silence can only mean that the new start
        // was refused.
        Option.Music = false;
        Audio.PlayBackgroundMusicMain();
        Assert.Empty(Heard());

        Option.Music = true;
        Audio.PlayBackgroundMusicMain();
        Assert.Single(Heard());
    }

    [Fact]
    public void Eleven_sounds_at_once_need_one_more_source_which_is_kept()
    {
        int before = registry.GetAllBelow<SoundSource>(inactive: true).Count;
        // The first round adds the one missing source and the second must find it again, or the
        // count would grow by more than one.
        for (int round = 0; round < 2; round++)
        {
            for (int i = 0; i < 11; i++) Audio.PlaySfxDropBox();
            Assert.Equal(11, Clips().Count(clip => clip == Sounds.DropBox));
            Play(Sounds.DropBox.Seconds + 0.1f);
            Assert.DoesNotContain(Sounds.DropBox, Clips());
        }
        Assert.Equal(before + 1, registry.GetAllBelow<SoundSource>(inactive: true).Count);
    }

    [Fact]
    public void Clicks_during_a_pause_use_the_same_sources_again()
    {
        // Each click has ended before the next, though play stands still. If sources came free
        // only in scaled time, the 60 clicks would pile up far beyond 15.
        Pause.Hold(this);
        for (int i = 0; i < 60; i++)
        {
            Audio.PlaySfxButtonClick();
            Play(Sounds.ButtonClick.Seconds + 0.1f);
        }
        Assert.True(registry.GetAllBelow<SoundSource>(inactive: true).Count < 15);
    }

    [Fact]
    public void Many_cooks_at_once_are_heard_as_a_few()
    {
        // The twelve calls lie within 0.24 s, and only two of them may be heard.
        for (int i = 0; i < 12; i++)
        {
            Audio.PlaySfxStaffWork(QVNPCAnimType.Staff_Chef_Work, default);
            Run.Step(0.02f);
        }
        Assert.Equal(2, Clips().Count(clip => clip == Sounds.ProcessingObjectAdded));
    }

    [Fact]
    public void No_two_boxes_sound_the_same_but_bells_stay_in_tune()
    {
        for (int i = 0; i < 4; i++) Audio.PlaySfxDropBox();
        for (int i = 0; i < 4; i++) Audio.PlaySfxOrderReady();
        IEnumerable<float> PitchesOf(SoundClip clip) => Heard().Where(source => source.Clip == clip).Select(source => source.Pitch).Distinct();

        Assert.True(PitchesOf(Sounds.DropBox).Count() > 1);
        Assert.Equal([1], PitchesOf(Sounds.OrderReady));
    }

    [Fact]
    public void Who_switched_sounds_off_hears_none()
    {
        Option.Sfx = false;
        Audio.PlaySfxButtonClick();
        Audio.PlayLoopSfxWheelSpin();
        // Music has an option of its own and plays on, while the loop obeys the same switch as the
        // single sounds.
        Assert.Equal([Sounds.BGMMain], Clips());
    }

    [Theory]
    [InlineData(-3, 0)]
    [InlineData(2, 2)]
    [InlineData(99, 4)]
    public void Stars_beyond_the_row_sound_like_its_ends(int index, int heard)
    {
        Audio.PlaySfxStarRating(index);
        Assert.Contains(Sounds.StarRating[heard], Clips());
    }

    [Fact]
    public void A_new_game_stops_the_sounds_that_go_on()
    {
        Audio.PlayLoopSfxWheelSpin();
        // Sounds other than the music are shorter than 3 s, so the wheel is still heard only
        // because it repeats.
        Play(3);
        Assert.Contains(Sounds.LoopWheelSpin, Clips());

        Audio.StopLoopSfxAll();
        Assert.DoesNotContain(Sounds.LoopWheelSpin, Clips());
    }

    [Fact]
    public void Many_small_touches_are_felt_as_few()
    {
        // Leaves any earlier touch far behind. Then 0.05 s is too soon and 0.07 s is enough,
        // counted from the last touch that was felt: the refused one in between does not start the
        // wait again.
        Run.Step(1);
        Assert.True(Feels(Haptic.PlayShort));
        Run.Step(0.05f);
        Assert.False(Feels(Haptic.PlayShort));
        Run.Step(0.02f);
        Assert.True(Feels(Haptic.PlayShort));

        Run.Step(1);
        Option.Vibration = false;
        Assert.False(Feels(Haptic.PlayShort));
    }

    [Fact]
    public void Shaking_keeps_its_period_and_catches_up_frame_by_frame()
    {
        Haptic.HapticLightStart(0.3f);
        Haptic.HapticLightStart(0.2f);      // changes nothing: it already runs
        // With a period of 0.2 s this would already be felt.
        Assert.False(FeelsAfter(0.25f));
        Assert.True(FeelsAfter(0.7f));      // 0.95 s: three periods are over, one is felt
        // These two frames make up for the other two periods. The fourth is over only at 1.2 s, so
        // at 0.98 s nothing is due.
        Assert.True(FeelsAfter(0.01f));
        Assert.True(FeelsAfter(0.01f));
        Assert.False(FeelsAfter(0.01f));

        Haptic.HapticStopAll();
        Assert.False(FeelsAfter(1));

        Haptic.HapticsJewelRewarded();
        Assert.True(FeelsAfter(0.6f));
        // Brings the time to 1.05 s and drops whatever is felt on the way, so the next check
        // begins after the end.
        FeelsAfter(0.45f);
        Assert.False(FeelsAfter(1));        // it was for one second
    }

    static bool Feels(Action touch)
    {
        // Drops what was left from before, so that the second Take tells of this touch alone.
        Rumble.Take();
        touch();
        return Rumble.Take().Strength > 0;
    }

    static bool FeelsAfter(float seconds) => Feels(() => Run.Step(seconds));
}
