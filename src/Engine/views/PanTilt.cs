namespace Engine;

/// <summary>Tilts a virtual camera on its neck. Its object turns with whatever carries it.</summary>
public sealed class PanTilt : Component
{
    // Degrees; down is positive.
    public float Lowest { get; init; } = 65;
    public float Highest { get; init; } = -60;

    public float Tilt
    {
        get;
        set
        {
            field = Math.Clamp(value, Highest, Lowest);
            Object.LocalEuler = new(field, 0, 0);
        }
    }
}
