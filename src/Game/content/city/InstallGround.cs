/*
 * Makes the ground on which the player may put things: trigger areas with a hidden grid of lines,
 * strips that stay free, and markers for what stands there on the first day. InstallArea comes
 * first, since Installed hangs its markers on the area it returns; Installed hands the area back,
 * so calls can be chained. Grid draws the lines and keeps each mesh by its size and cut-out
 * corner, so areas of equal measure share one.
 */
using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game;

/// <summary>Ground on which the player puts things up, and what stands there from the first day.</summary>
static class InstallGround
{
    const float Cell = 0.2f;

    /// <summary>
    /// InstallArea knows the store by comparing references with this very list. Another list with
    /// the same kinds would get neither the free corner nor the start on awake.
    /// </summary>
    public static readonly List<QVKind>
        Store =
        [
            QVKind.InventoryTable, QVKind.InventoryBoxShelf, QVKind.InventoryCooker, QVKind.InventoryFarmProcessUnit, QVKind.InventoryServingStation,
            QVKind.InventoryDecoratorPot,
        ],
        Farm = [QVKind.InventoryBoxShelf, QVKind.InventoryFarmSilo, QVKind.InventorySprinkler, QVKind.FarmField],
        Terrace = [QVKind.InventoryTable];

    /// <summary>Its origin is that of the parent, its top lies at floor height. That of a plot opens when the plot is bought.</summary>
    public static SceneObject InstallArea(this SceneObject parent, List<QVKind> takes, float west, float east, float south, float north)
    {
        var area = new SceneObject("Area", parent) { Layer = TagName.LayerOf(TagName.LayerFurnitureInstallable) };
        area.Add<BoxCollider>(box =>
        {
            (box.Size, box.IsTrigger) = (new(east - west, 0.04f, north - south), true);
            box.Centre = new((west + east) / 2, -0.02f, (south + north) / 2);
        });
        var guide = area.Point("_rootGuide", (west + east) / 2, (south + north) / 2, y: 0.025f);
        guide.Add<MeshRenderer>(renderer =>
        {
            // Size of the free corner in the south-east, measured from the area's east and south
            // edges. Elsewhere it is zero, and Grid then shortens no line.
            var passage = takes == Store ? new Vector2(east - CityPlan.PassageWest, CityPlan.PassageNorth - south) : default;
            (renderer.Mesh, renderer.CastsShadow) = (Grid(east - west, north - south, passage), false);
            renderer.Materials.Add(chalk);
        });
        guide.SetActive(false);
        area.Add<QVPfInstallableArea>(it =>
        {
            (it._acceptableKinds, it._activateOnAwake) = (takes, takes == Store);
        });
        return area;
    }

    /// <summary>Nothing may stand there, since people pass.</summary>
    public static SceneObject Passage(this SceneObject parent, float west, float east, float south, float north)
    {
        var passage = new SceneObject("Passage", parent) { Layer = TagName.LayerOf(TagName.LayerIgnoreWithPlayer) };
        passage.Add<BoxCollider>(box => (box.Size, box.Centre) = (new(east - west, 0.03f, north - south), new((west + east) / 2, 0.015f, (south + north) / 2)));
        passage.Add<QVPfUnInstallableArea>();
        return passage;
    }

    /// <summary>Something that stands on this ground from the first day on.</summary>
    public static SceneObject Installed(this SceneObject area, string id, QVType type, float x, float z, float turn = 0)
    {
        area.Point(id, x, z, turn).Add<QVPfDefaultInstallMarker>(marker => (marker._markerID, marker._installEntityType) = (id, type));
        return area;
    }

    static readonly Material chalk = new("Grid", MaterialKind.Flat) { Colours = { [Material.BaseColour] = new(1, 1, 1, 0.6f) } };
    static readonly Dictionary<(float, float, Vector2), Mesh> grids = [];

    /// <summary>Fine lines between the cells, stronger ones every metre; none in the corner where people pass.</summary>
    static Mesh Grid(float width, float depth, Vector2 passage)
    {
        if (grids.TryGetValue((width, depth, passage), out var known)) return known;
        var m = new MeshBuilder("Grid").Paint(Palette.White);
        // Rounded, not cut, since a quotient such as 14.9999 would lose the last line. Sides
        // should be multiples of 0.2, so that this line meets the edge.
        int across = (int)MathF.Round(width / Cell), deep = (int)MathF.Round(depth / Cell);
        for (int i = 0; i <= across; i++)
        {
            // East of the corner's edge a line loses the corner's depth, and its middle moves
            // north by half of that, so it still ends at the north edge.
            float less = i * Cell > width - passage.X ? passage.Y : 0;
            m.Flat(i * Cell - width / 2, 0, less / 2, Thick(i), depth - less);
        }
        for (int i = 0; i <= deep; i++)
        {
            float less = (i + 0.5f) * Cell < passage.Y ? passage.X : 0;
            m.Flat(-less / 2, 0, i * Cell - depth / 2, width - less, Thick(i));
        }
        return grids[(width, depth, passage)] = m.Build(0);

        static float Thick(int line) => line % 5 == 0 ? 0.035f : 0.01f;
    }
}
