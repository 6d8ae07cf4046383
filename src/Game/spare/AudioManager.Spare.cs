/*
 * Gives single sounds a method each and runs the sounds that loop. A loop starts in _PlayLoopSound
 * and ends in _StopLoopSound, which enter its source in _playingLoopSound and take it out again.
 * The indexed _PlaySound picks one clip of a set and leaves the playing to the overload for a
 * single clip.
 */
using System.Numerics;
using Engine;
using static Game.Sounds;
using static Game.Sounds.Unheard;

namespace Game;

public sealed partial class AudioManager
{
    public void PlaySfxWrong() => PlaySfxAudioClip(Wrong);
    public void PlaySfxStoreOpen() => PlaySfxAudioClip(Upgraded);
    public void PlaySfxJewelRewarded() => PlaySfxAudioClip(JewelRewarded);
    public void PlaySfxArriveAtFinishLine() => PlaySfxAudioClip(ArriveAtFinishLine);
    public void PlaySfxTapOpenSign() => PlaySfxAudioClip(TapOpenSign);
    public void PlaySfxRepackFurniture() => PlaySfxAudioClip(RepackFurniture);
    public void PlaySfxGrillCookStart() => PlaySfxAudioClip(GrillCookStart);
    public void PlaySfxFryerCookStart() => PlaySfxAudioClip(FryerCookStart);
    public void PlaySfxLiquidDrip() => PlaySfxAudioClip(LiquedDrip);
    public void PlaySfxSyrupDripping() => PlaySfxAudioClip(SyrupDripping);
    /// <summary>
    /// Tray, wrapper, grill and fryer share the PlaceStock clip, so another sound for one of them
    /// needs changing only in its own method.
    /// </summary>
    public void PlaySfxTapPrepTray() => PlaySfxAudioClip(PlaceStock);
    public void PlaySfxTapHotDogWrapper() => PlaySfxAudioClip(PlaceStock);
    public void PlaySfxTapGrill() => PlaySfxAudioClip(PlaceStock);
    public void PlaySfxTapFryerGrill() => PlaySfxAudioClip(PlaceStock);

    // What goes on until it is stopped
    public void PlayLoopSfxWheelSpin() => _PlayLoopSound(_audioLoopWheelSpin);
    public void StopLoopSfxWheelSpin() => _StopLoopSound(_audioLoopWheelSpin);

    // Silent until somebody gives them a sound
    public void PlayLoopSfxRun() { }
    public void StopLoopSfxRun() { }
    public void PlayLoopSfxFuseFire() { }
    public void StopLoopSfxFuseFire() { }
    public void PlaySfxPlayerGetHit() { }
    public void PlaySfxBySoundIndexSample(int soundIndex) { }

    /// <summary>One of several sounds that belong together, counted from the last one when inverse. Beyond their ends it is the last or the first.</summary>
    public bool _PlaySound(SoundClip?[]? clips, int index, bool inverse, Vector3 position)
    {
        if (clips is not { Length: > 0 }) return false;
        // This must come before the mirroring. With 4 clips, index 9 becomes 3 and inverse then
        // gives 0; unclamped it would give -6.
        index = Math.Clamp(index, 0, clips.Length - 1);
        return _PlaySound(clips[inverse ? clips.Length - 1 - index : index], position);
    }

    void _PlayLoopSound(SoundSource? source)
    {
        // The pattern also turns away null and a source already playing, so repeated calls do not
        // enter it twice.
        if (!Option.Sfx || source is not { IsPlaying: false }) return;
        source.Play();
        _playingLoopSound.Add(source);
    }

    void _StopLoopSound(SoundSource? source)
    {
        // The sound option is not asked here, so a loop can still be stopped after effects were
        // switched off.
        if (source is not { IsPlaying: true }) return;
        source.Stop();
        _playingLoopSound.Remove(source);
    }
}
