/*
 * Opens the default playback device as a stereo float stream that SDL drains by itself. When the
 * stream runs short, SDL calls Feed, which has Mixer fill one shared buffer and queues it piece by
 * piece.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>The computer's sound device. Without one the game is silent and misses nothing else.</summary>
public sealed unsafe class Speaker : IDisposable
{
    // Only the device's thread writes here.
    static readonly float[] moment = new float[2 * 1024];

    readonly SDL_AudioStream* stream;

    public Speaker()
    {
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundClip.Rate };
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Feed, 0);
        // The stream is null if either SDL call failed. A stream opened this way begins paused, so
        // without the resume Feed's sound would not play.
        if (stream == null) Log.Write($"there is no sound: {SDL_GetError()}");
        else SDL_ResumeAudioStreamDevice(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Feed(nint self, SDL_AudioStream* stream, int wanted, int total)
    {
        // SDL counts bytes, the mixer floats: 12000 bytes are 3000 floats, sent as 2048 and then
        // 952.
        for (int left = wanted / sizeof(float); left > 0; left -= moment.Length)
        {
            var part = moment.AsSpan(0, Math.Min(left, moment.Length));
            Mixer.Fill(part);
            fixed (float* samples = part) SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
        }
    }

    public void Dispose()
    {
        if (stream != null) SDL_DestroyAudioStream(stream);
    }
}
