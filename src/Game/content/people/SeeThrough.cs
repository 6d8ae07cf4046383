using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Goes out of the view with all that it carries when the camera comes into it, or when it stands between the player and his
/// work: he walks through people, so that no queue can lock a door, through open doors and through the crowns of his fruit trees.
/// </summary>
sealed class SeeThrough : Component
{
    // Who stands still must not look at half a head.
    const float Seconds = 0.09f;
    // Metres from the view to the upright axis, at full size: it goes within the first and is back beyond the second.
    const float Near = 0.72f, Far = 0.82f;
    // Nobody works farther from his eyes.
    const float Arm = 3;

    /// <summary>Where its upright axis stands in it.</summary>
    public Vector3 Middle { get; set; }
    /// <summary>Metres by which a flat thing reaches to both sides of it.</summary>
    public float Reach { get; set; }

    readonly List<MeshRenderer> all = [], thin = [];
    Material? ghost;
    bool isNear;
    float cover = 1;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } eye) return;
        var way = Object.ToLocal(eye.Object.Position) - Middle;
        if (way.LengthSquared() < Arm * Arm && AfxGlobal.GetControllerGame()?.MainPlayerRef?.Workplace is { } work)
            way = Nearest(way, Object.ToLocal(work.Position) - Middle);
        way.X = MathF.Max(MathF.Abs(way.X) - Reach, 0);
        float border = isNear ? Far : Near;
        isNear = way.X * way.X + way.Z * way.Z < border * border;
        float now = Math.Clamp(cover + (isNear ? -1 : 1) * Time.Delta / Seconds, 0, 1);
        // Whatever is moved to another place gets all its own materials back.
        if (thin.Count > 0 && !thin[0].Materials.Contains(ghost!)) thin.Clear();
        else if (now == cover) return;
        cover = now;
        ghost ??= new Material("Thin", MaterialKind.Ghost);
        ghost.Colours[Material.BaseColour] = Colour.White.WithCover(now);
        if (now == 1) Thicken();
        else if (thin.Count == 0) Thin();
    }

    /// <summary>Where the way from the eye to the work comes nearest to the axis. Who stands behind the work is not in the way.</summary>
    static Vector3 Nearest(Vector3 eye, Vector3 work)
    {
        var sight = (work - eye) with { Y = 0 };
        float part = -Vector3.Dot(eye, sight) / sight.LengthSquared();
        return part is > 0 and < 1 ? eye + sight * part : eye;
    }

    protected override void OnDisable()
    {
        Thicken();
        (cover, isNear) = (1, false);
    }

    void Thin()
    {
        all.Clear();
        Object.GetAllBelow(all, inactive: true);
        foreach (var renderer in all)
        {
            // What has a material of its own, such as water, would only be drawn twice.
            if (renderer.Mesh is null || renderer.Materials.Count > 0 && renderer.Object != Object) continue;
            foreach (var _ in renderer.Mesh.Parts) renderer.Materials.Add(ghost!);
            thin.Add(renderer);
        }
    }

    void Thicken()
    {
        // What he has put down meanwhile is among them.
        foreach (var renderer in thin)
            while (renderer.Materials.Remove(ghost!)) { }
        thin.Clear();
    }
}
