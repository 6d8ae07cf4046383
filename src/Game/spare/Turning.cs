using Engine;

namespace Game;

/// <summary>Turns its element round and round.</summary>
public sealed class Turning : Component
{
    public float DegreesPerSecond { get; set; } = -240;

    protected override void OnFrame() => Object.LocalEuler += new System.Numerics.Vector3(0, 0, DegreesPerSecond * Time.UnscaledDelta);
}
