using Engine;

namespace Game;

/// <summary>A crop bed, an orchard or a cage as it stands in the city. It shows what the saves say of it.</summary>
public partial class QVPfFarmFieldBase : QVPfInstallableObjectBase
{
    /// <summary>Metres.</summary>
    public float _width = 1, _depth = 1, _height = 1;

    /// <summary>The plot sets it.</summary>
    public QVPfZoneFarm? ParentFarmZoneRef;

    public Bounds GetFarmFieldBounds() => default;
    public float GetFarmFieldFloorHeight() => Position.Y;
    public virtual void Visual_SetTransparent(bool transparent) { }
}
