namespace Engine;

/// <summary>A view that the main camera can take. The one with the highest priority is live.</summary>
public sealed class VirtualCamera : Component
{
    static readonly List<VirtualCamera> all = [];

    static VirtualCamera() => Run.OnEnd(all.Clear);

    public int Priority { get; set; }
    public float FieldOfView { get; set; } = 60;

    /// <summary>Among equals the one that was switched on last.</summary>
    public static VirtualCamera? Live
    {
        get
        {
            VirtualCamera? best = null;
            foreach (var camera in all)
                if (best is null || camera.Priority >= best.Priority) best = camera;
            return best;
        }
    }

    protected internal override void OnEnable() => all.Add(this);
    protected internal override void OnDisable() => all.Remove(this);
}
