using System.Numerics;

namespace Engine;

/// <summary>
/// Where people can walk and how they get there. The ground is cut again, tile by tile, as soon as somebody asks after a
/// change, so a table that is put down is in the way within the same frame.
/// </summary>
public static partial class Navigation
{
    // The world reaches 400 m from its middle.
    const int Tiles = 128;
    static readonly WalkTile?[] tiles = new WalkTile?[Tiles * Tiles];
    static readonly List<WalkTile> staleTiles = [];

    static Navigation() => Run.OnEnd(Reset);

    static readonly List<SceneObject> roots = [];

    /// <summary>Everything switched on that lies or stands on the ground.</summary>
    internal static List<GroundPatch> Patches { get; } = [];
    internal static List<GroundPatch> Stale { get; } = [];
    /// <summary>Counts the cuts, so that walkers know when to look at their way again.</summary>
    internal static int Version { get; private set; }

    /// <summary>Takes the ground under a root into use, until all is removed or its scene ends.</summary>
    public static void Add(SceneObject root)
    {
        roots.RemoveAll(static root => !root.IsAlive());
        roots.Add(root);
        RecutGround();
    }

    public static void RemoveAll()
    {
        roots.Clear();
        RecutGround();
    }

    internal static bool IsInUse(SceneObject ground)
    {
        for (var above = ground; above is not null; above = above.Parent)
            if (roots.Contains(above)) return true;
        return false;
    }

    static void RecutGround()
    {
        foreach (var patch in Patches)
            if (patch is WalkGround) patch.Refresh();
    }

    /// <summary>Notes that something has changed there.</summary>
    internal static void Recut(Footprint place)
    {
        if (place.IsEmpty) return;
        var reach = place.Reach(WalkTile.Girth);
        int x1 = TileOf(WalkTile.CellOf(place.Centre.X + reach.X)), z1 = TileOf(WalkTile.CellOf(place.Centre.Y + reach.Y));
        for (int x = TileOf(WalkTile.CellOf(place.Centre.X - reach.X)); x <= x1; x++)
            for (int z = TileOf(WalkTile.CellOf(place.Centre.Y - reach.Y)); z <= z1; z++)
            {
                if (PlaceOf(x, z) is not { } at) continue;
                var tile = tiles[at] ??= new(x, z);
                if (tile.IsStale) continue;
                tile.IsStale = true;
                staleTiles.Add(tile);
            }
    }

    static void Settle()
    {
        if (Stale.Count > 0)
        {
            foreach (var patch in Stale) patch.Settle();
            Stale.Clear();
        }
        if (staleTiles.Count == 0) return;
        foreach (var tile in staleTiles) tile.Cut(Patches);
        staleTiles.Clear();
        Version++;
    }

    static int TileOf(int cell) => cell >> 6;

    static WalkTile? TileAt(int cellX, int cellZ) => Tile(TileOf(cellX), TileOf(cellZ));

    static WalkTile? Tile(int x, int z) => PlaceOf(x, z) is { } at ? tiles[at] : null;

    static int? PlaceOf(int x, int z) => (uint)(x + Tiles / 2) < Tiles && (uint)(z + Tiles / 2) < Tiles ? (z + Tiles / 2) * Tiles + x + Tiles / 2 : null;

    static WalkArea? AreaAt(int cellX, int cellZ) => TileAt(cellX, cellZ)?.At(cellX, cellZ);

    static WalkArea? AreaAt(Vector2 place) => AreaAt(WalkTile.CellOf(place.X), WalkTile.CellOf(place.Y));

    static void Reset()
    {
        Array.Clear(tiles);
        staleTiles.Clear();
        roots.Clear();
        Patches.Clear();
        Stale.Clear();
        Agents.Clear();
        Requests.Clear();
        Version = 0;
    }
}
