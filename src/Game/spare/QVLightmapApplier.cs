using Engine;

namespace Game;

/// <summary>Gives everything in the store the baked light of its size.</summary>
public sealed class QVLightmapApplier : Component
{
    /// <summary>False when nothing is drawn there.</summary>
    public bool ApplyLightMapInRenderer(int preset)
    {
        bool found = false;
        foreach (var renderer in Object.GetAllBelow<MeshRenderer>(inactive: true))
        {
            if (!renderer.Object.IsSwitchedOn) continue;
            found = true;
            renderer.Object.Get<QVLightMapSetter>()?.Apply(preset);
        }
        return found;
    }
}
