using System.Numerics;
using Engine;

namespace Game;

public abstract partial class QVPfInteractableObjectBase
{
    int _facilityLevel = 1;

    public virtual int GetFacilityLevel() => _facilityLevel;
    public virtual void SetFacilityLevel(int level) => _facilityLevel = Math.Max(level, 0);

    /// <summary>Adds what the thing and all below it wear.</summary>
    public virtual void FindOriginalSharedMaterials(SceneObject? parent, List<Material> mats)
    {
        foreach (var renderer in parent?.GetAllBelow<MeshRenderer>(inactive: true) ?? []) mats.AddRange(renderer.Materials);
    }

    /// <summary>The corners of its foot, a little inwards, for something that hangs on below it.</summary>
    public Vector3[] GetRaycastEdgeForAttach(out Vector3 raycastDirection)
    {
        const float Inwards = 0.1f;
        var (low, high) = GetInstallAreaBounds();
        raycastDirection = -Object.Up;
        return [new(low.X + Inwards, low.Y, low.Z + Inwards), new(low.X + Inwards, low.Y, high.Z - Inwards),
            new(high.X - Inwards, low.Y, high.Z - Inwards), new(high.X - Inwards, low.Y, low.Z + Inwards)];
    }

    public virtual SceneObject GetCenterPoint() => Object;
}
