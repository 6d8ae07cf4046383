namespace Engine;

/// <summary>
/// A sound to play: samples between -1 and 1, with two channels left and right in turn.
/// A clip that is described by code is made on a worker when it is first needed.
/// </summary>
public sealed class SoundClip
{
    public const int Rate = 44100;

    readonly Lazy<Task<float[]>> making;

    public string Name { get; }
    public int Channels { get; }
    /// <summary>How many moments of the device a sample lasts: with 2 a long clip without very high tones takes half the memory.</summary>
    public int Step { get; }

    /// <summary>Waits for a clip that is still being made.</summary>
    public float[] Samples => making.Value.Result;
    public float Seconds => (float)Samples.Length * Step / (Rate * Channels);

    public SoundClip(string name, Func<float[]> make, int channels = 1, int step = 1) =>
        (Name, Channels, Step, making) = (name, channels, step, new(() => Task.Run(make)));

    /// <summary>Has the clip made by now or soon, so that nobody has to wait for it.</summary>
    public void Prepare() => _ = making.Value;

    /// <summary>Never waits: false while the clip is being made, which begins now if it has not yet.</summary>
    public bool IsReady => making.Value.IsCompletedSuccessfully;
}
