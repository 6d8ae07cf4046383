using System.Numerics;

namespace Engine;

/// <summary>
/// Lights what stands round it. Lamps cost nothing each: their light lies in one map of the ground, so a city may have
/// hundreds. They go on in the evening.
/// </summary>
public sealed class Lamp : FaceRenderer
{
    static readonly List<Lamp> all = [];
    static readonly Material halo = new("Halo", MaterialKind.Flat) { Numbers = { ["_Add"] = 1 }, Textures = { [Material.BaseMap] = new(Dots.Soft) } };

    static Lamp() => Run.OnEnd(all.Clear);

    public Lamp() => Material = halo;

    public Colour Colour { get; set; } = Colour.Of(0xffb765);
    public float Strength { get; set; } = 1;
    /// <summary>Metres to where its light ends.</summary>
    public float Reach { get; set; } = 7;
    /// <summary>Half the size of the room that it fills evenly instead, with the object in the middle; walls keep the light in.</summary>
    public Vector3 Room { get; set; }
    /// <summary>Shines by day too, as lamps in houses do.</summary>
    public bool IsAlwaysOn { get; set; }
    /// <summary>Metres across the soft shine round the lamp itself; 0 for none.</summary>
    public float HaloSize { get; set; } = 1.2f;

    internal static List<Lamp> Burning => all;

    internal float Power => Strength * (IsAlwaysOn ? 0.6f + 0.4f * Daylight.Now.Lamps : Daylight.Now.Lamps);

    protected internal override void OnEnable()
    {
        base.OnEnable();
        all.Add(this);
    }

    protected internal override void OnDisable()
    {
        base.OnDisable();
        all.Remove(this);
    }

    internal override void Paint(Faces faces, in ViewPoint view)
    {
        float power = Daylight.Now.Lamps * Strength;
        if (HaloSize <= 0 || power <= 0 || Vector3.DistanceSquared(view.Eye, Object.Position) > 80 * 80) return;
        faces.AddSquare(Object.Position, view.Right * HaloSize, view.Up * HaloSize, Colour.WithCover(0.45f * MathF.Min(power, 1)).Packed, new(0, 0, 1, 1));
    }
}
