using Engine;

namespace Game;

/// <summary>Materials that things put on for a moment.</summary>
public sealed partial class MaterialManager : Component, IGameManager
{
    public ManagerStatus status { get; private set; }

    public void Initialize() => status = ManagerStatus.Started;

    // What is being placed wears one of these, by whether it can stand there.
    public Material[] FurnitureInstallable1 { get; } = Figure("Can stand here", 0x7bea62);
    public Material[] FurnitureNotInstallable1 { get; } = Figure("Can't stand here", 0xff5c4a);

    static Material[] Figure(string name, uint paint) =>
        [new(name, MaterialKind.Ghost) { Colours = { [Material.BaseColour] = Colour.Of(paint, 0.72f) } }];
}
