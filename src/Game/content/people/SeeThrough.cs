using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Grows thin when the camera comes into it: the player walks through people, so that no queue can lock a door, through open
/// doors and through the crowns of his fruit trees.
/// </summary>
sealed class SeeThrough : Component
{
    // Metres from the camera to the upright axis, at full size: whole beyond the first, gone within the second.
    const float Whole = 0.8f, Gone = 0.6f;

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
        float distance = MathF.Sqrt(way.X * way.X + way.Z * way.Z), now = Math.Clamp((distance - Gone) / (Whole - Gone), 0, 1);
        if (now == cover || Object.Get<MeshRenderer>() is not { } renderer) return;
        if (now == 1) renderer.Materials.Remove(ghost!);
        else
        {
            ghost ??= new Material("Thin", MaterialKind.Ghost);
            ghost.Colours[Material.BaseColour] = Colour.White.WithCover(now);
            if (cover == 1) renderer.Materials.Add(ghost);
        }
        cover = now;
    }
}
