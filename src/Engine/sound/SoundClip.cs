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

    /// <summary>Waits for a clip that is still being made.</summary>
    public float[] Samples => making.Value.Result;
    public float Seconds => (float)Samples.Length / (Rate * Channels);

    public SoundClip(string name, float[] samples, int channels = 1)
        : this(name, channels, new(Task.FromResult(samples))) { }

    public SoundClip(string name, Func<float[]> make, int channels = 1)
        : this(name, channels, new(() => Task.Run(make))) { }

    SoundClip(string name, int channels, Lazy<Task<float[]>> making) =>
        (Name, Channels, this.making) = (name, channels, making);

    /// <summary>Has the clip made by now or soon, so that nobody has to wait for it.</summary>
    public void Prepare() => _ = making.Value;

    /// <summary>Never waits: false while the clip is being made, which begins now if it has not yet.</summary>
    public bool IsReady => making.Value.IsCompletedSuccessfully;
}
