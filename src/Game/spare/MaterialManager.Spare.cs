using Engine;

namespace Game;

public sealed partial class MaterialManager
{
    /// <summary>Copied by what flashes when it is hit.</summary>
    public Material OverlayMaterial { get; } = new("Flash", MaterialKind.Flat) { Colours = { [Material.BaseColour] = Colour.White } };
}
