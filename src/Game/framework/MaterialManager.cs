using Engine;

namespace Game;

/// <summary>Materials that things put on for a moment.</summary>
public sealed class MaterialManager : Component, IGameManager
{
    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;

    /// <summary>Copied by what flashes when it is hit.</summary>
    public Material OverlayMaterial { get; } = new("Flash", MaterialKind.Flat) { Colours = { [Material.BaseColour] = Colour.White } };

    // What is being placed wears one of these, by whether it can stand there.
    public Material[] FurnitureInstallable1 { get; } = [new("Can stand here", MaterialKind.Ghost) { Colours = { [Material.BaseColour] = Colour.Of(Palette.Leaf, 0.55f) } }];
    public Material[] FurnitureNotInstallable1 { get; } = [new("Can't stand here", MaterialKind.Ghost) { Colours = { [Material.BaseColour] = Colour.Of(Palette.Cherry, 0.55f) } }];
}
