using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Plays the game's music and sounds, as far as the player's options allow. All of them are heard where the player is;
/// callers only say what happened.
/// </summary>
public sealed partial class AudioManager : Component, IGameManager
{
    const int OneShotsAtStart = 10;
    const float _soundDistance = 7;

    readonly List<SoundSource> _poolOneShot = [];
    readonly Dictionary<SoundClip, double> _lastSoundPlayed = [];
    readonly HashSet<SoundSource> _playingLoopSound = [];
    SceneObject? _soundSouceObject;
    SoundSource? _audioBGMMain, _audioLoopWheelSpin;

    public ManagerStatus status { get; private set; }

    /// <summary>What every sound begins with.</summary>
    public float GlobalVolume => 1;
    public float GlobalPitch => 1;

    static ArchiveOption Option => Saves.Option;

    Vector3 Position => (_soundSouceObject ?? Object).Position;

    public void Initialize()
    {
        _soundSouceObject = Object.Part("_soundSouceObject");
        if (_soundSouceObject is null) return;
        Sounds.Prepare();
        _audioBGMMain = _CreateSource("BGM(Main)", _soundSouceObject, Sounds.BGMMain);
        _audioLoopWheelSpin = _CreateSource("LoopSound(WheelSpin)", _soundSouceObject, Sounds.LoopWheelSpin);
        for (int i = 0; i < OneShotsAtStart; i++) _CreateOneShot(_soundSouceObject);
        PlayBackgroundMusicMain();
        status = ManagerStatus.Started;
    }

    // The sounds go with the ears: otherwise the music would fade as the player walks off.
    protected override void OnLateFrame()
    {
        if (_soundSouceObject is not null && SoundListener.Current is { } ears) _soundSouceObject.Position = ears.Object.Position;
    }

    public void PlayBackgroundMusicMain()
    {
        if (Option.Music && _audioBGMMain is { IsPlaying: false }) _audioBGMMain.Play();
    }

    public void StopBackgroundMusic() => _audioBGMMain?.Stop();

    /// <summary>Lets the music go on softly behind something else.</summary>
    public void HushBackgroundMusic(bool isQuiet)
    {
        const float Quiet = 0.35f, Seconds = 0.4f;
        if (_audioBGMMain is not { } music) return;
        Tweens.StopOf(music.Object);
        Tweens.Value(music.Object, music.Volume, GlobalVolume * (isQuiet ? Quiet : 1), Seconds, volume => music.Volume = volume).Unscaled();
    }

    /// <param name="pitch">1.06 is half a tone higher: a run of the same sound may climb.</param>
    public void PlaySfxAudioClip(SoundClip? clip, float pitch = 1) => _PlaySound(clip, Position, pitch: pitch);

    public void StopLoopSfxAll()
    {
        foreach (var source in _playingLoopSound)
            if (source.IsAlive()) source.Stop();
        _playingLoopSound.Clear();
    }

    /// <summary>False when nothing is heard: sounds are switched off, there is no clip, or it was played just now.</summary>
    /// <param name="minInterval">Keeps quiet when the same sound began less than so many seconds ago.</param>
    public bool _PlaySound(SoundClip? clip, Vector3 position, float minInterval = 0, float pitch = 1, float volume = 1)
    {
        if (clip is null || !Option.Sfx) return false;
        if (_lastSoundPlayed.TryGetValue(clip, out double last) && Time.Seconds - last < minInterval) return false;
        _lastSoundPlayed[clip] = Time.Seconds;
        // Sounds also end while play is paused.
        var source = _poolOneShot.Find(static one => !one.IsPlaying) ?? _CreateOneShot(Object);
        (source.Clip, source.Pitch, source.Volume) = (clip, GlobalPitch * pitch * Sounds.PitchNow(clip), GlobalVolume * volume);
        source.Object.Position = position;
        source.Play();
        return true;
    }

    SoundSource _CreateOneShot(SceneObject parent)
    {
        var source = _CreateSource("Sound Effect", parent, null);
        _poolOneShot.Add(source);
        return source;
    }

    SoundSource _CreateSource(string name, SceneObject parent, SoundClip? loop)
    {
        var source = new SceneObject(name, parent).Add<SoundSource>();
        (source.Clip, source.Loops, source.MinimumDistance) = (loop, loop is not null, _soundDistance);
        (source.Volume, source.Pitch) = (GlobalVolume, GlobalPitch);
        return source;
    }
}
