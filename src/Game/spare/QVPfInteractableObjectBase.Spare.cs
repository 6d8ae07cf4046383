using System.Numerics;
using Engine;

namespace Game;

public abstract partial class QVPfInteractableObjectBase
{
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
