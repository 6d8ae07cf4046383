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
    readonly HashSet<SoundSource> _playingLoopSound = [];
    SceneObject? _soundSouceObject;
    SoundSource? _audioBGMMain, _audioLoopWheelSpin;

    public ManagerStatus status { get; private set; }

    static ArchiveOption? Option => Managers.Instance?.Archive.Option;

    Vector3 Position => (_soundSouceObject ?? Object).Position;

    public void Initialize()
    {
        _soundSouceObject = Object.Part("_soundSouceObject");
        if (_soundSouceObject is null) return;
        Sounds.Prepare();
        _audioBGMMain = _CreateSource("BGM(Main)", _soundSouceObject, Sounds.BGMMain);
        _audioLoopWheelSpin = _CreateSource("LoopSound(WheelSpin)", _soundSouceObject, Sounds.LoopWheelSpin);
        for (int i = 0; i < OneShotsAtStart; i++) _CreateOneShot(_soundSouceObject).Object.SetActive(false);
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
        if (Option is { Music: true } && _audioBGMMain is { IsPlaying: false }) _audioBGMMain.Play();
    }

    public void StopBackgroundMusic() => _audioBGMMain?.Stop();

    public void PlaySfxAudioClip(SoundClip? clip) => _PlaySound(clip, Position);

    void _PlayLoopSound(SoundSource? source)
    {
        if (Option is not { Sfx: true } || source is not { IsPlaying: false }) return;
        source.Play();
        _playingLoopSound.Add(source);
    }

    void _StopLoopSound(SoundSource? source)
    {
        if (source is not { IsPlaying: true }) return;
        source.Stop();
        _playingLoopSound.Remove(source);
    }

    public void StopLoopSfxAll()
    {
        foreach (var source in _playingLoopSound)
            if (source.IsAlive()) source.Stop();
        _playingLoopSound.Clear();
    }

    /// <summary>False when the player switched sounds off or there is no clip.</summary>
    bool _PlaySound(SoundClip? clip, Vector3 position)
    {
        if (clip is null || Option is not { Sfx: true }) return false;
        var source = _poolOneShot.Find(static one => !one.Object.IsActive) ?? _CreateOneShot(Object);
        (source.Clip, source.Pitch) = (clip, Sounds.PitchNow(clip));
        source.Object.Position = position;
        source.Object.SetActive(true);
        source.Play();
        StartRoutine(_ReleaseAfter(source, clip.Seconds));
        return true;
    }

    static IEnumerator<Wait> _ReleaseAfter(SoundSource source, float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (source.IsAlive()) source.Object.SetActive(false);
    }

    SoundSource _CreateOneShot(SceneObject parent)
    {
        var source = _CreateSource("Sound Effect", parent, null);
        _poolOneShot.Add(source);
        return source;
    }

    static SoundSource _CreateSource(string name, SceneObject parent, SoundClip? loop)
    {
        var source = new SceneObject(name, parent).Add<SoundSource>();
        (source.Clip, source.Loops, source.MinimumDistance) = (loop, loop is not null, _soundDistance);
        return source;
    }
}
