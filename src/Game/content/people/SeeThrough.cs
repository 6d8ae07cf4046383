using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Grows thin when the camera comes into it: the player walks through people, so that no queue can lock a door, through open
/// doors and through the crowns of his fruit trees. A roof at the height of his eyes would hide all behind it.
/// </summary>
sealed class SeeThrough : Component
{
    /// <summary>Metres from the camera to the upright axis, at full size: whole beyond the first, thinnest within the second.</summary>
    public (float Whole, float Thin) Distances { get; set; } = (0.8f, 0.6f);
    /// <summary>What stays of it; 0 for nothing.</summary>
    public float Least { get; set; }

    /// <summary>Where its upright axis stands in it.</summary>
    public Vector3 Middle { get; set; }
    /// <summary>Metres by which a flat thing reaches to both sides of it.</summary>
    public float Reach { get; set; }

    Material? ghost;
    float cover = 1;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } eye) return;
        var way = Object.ToLocal(eye.Object.Position) - Middle;
        way.X = MathF.Max(MathF.Abs(way.X) - Reach, 0);
        float distance = MathF.Sqrt(way.X * way.X + way.Z * way.Z);
        float now = Math.Clamp((distance - Distances.Thin) / (Distances.Whole - Distances.Thin), Least, 1);
        if (now == 1 && cover == 1 || Object.Get<MeshRenderer>() is not { } renderer) return;
        // Whatever is moved to another place gets all its own materials back.
        bool isThin = ghost is not null && renderer.Materials.Contains(ghost);
        if (now == cover && isThin) return;
        if (now == 1) renderer.Materials.Remove(ghost!);
        else
        {
            ghost ??= new Material("Thin", MaterialKind.Ghost);
            ghost.Colours[Material.BaseColour] = Colour.White.WithCover(now);
            if (!isThin) renderer.Materials.Add(ghost);
        }
        cover = now;
    }
}
