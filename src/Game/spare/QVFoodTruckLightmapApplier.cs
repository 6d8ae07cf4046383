using Engine;

namespace Game;

/// <summary>Gives everything on a truck the baked light of its size. What has some stands still from then on.</summary>
public sealed class QVFoodTruckLightmapApplier : Component
{
    /// <summary>False when nothing there takes baked light.</summary>
    public bool ApplyLightMapInRenderer(int preset)
    {
        var setters = Object.GetAllBelow<QVLightMapSetter>();
        foreach (var setter in setters)
        {
            if (setter.Object.Get<MeshRenderer>() is not { } renderer) continue;
            renderer.IsStill |= setter.GetLightMapIndex(preset) >= 0;
            setter.Apply(preset);
        }
        return setters.Count > 0;
    }
}
