namespace Engine;

/// <summary>A finished sound: one channel of samples between -1 and 1.</summary>
public sealed class SoundClip(string name, float[] samples)
{
    public const int Rate = 44100;

    public string Name { get; } = name;
    public float[] Samples { get; } = samples;
    public float Seconds => (float)Samples.Length / Rate;
}
