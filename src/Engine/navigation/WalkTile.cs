using System.Numerics;

namespace Engine;

/// <summary>A rectangle of one kind of ground, in cells, with what a search notes on it.</summary>
sealed class WalkArea(int x0, int z0, int x1, int z1, GroundKind kind, WalkTile tile)
{
    // A hand's breadth off the rim, so that a point on it never counts as beyond it.
    const float Inside = 0.005f;

    public readonly int X0 = x0, Z0 = z0, X1 = x1, Z1 = z1;
    public readonly GroundKind Kind = kind;
    public readonly WalkTile Tile = tile;

    // The search that reached it last, how, and over which edge.
    public int Search;
    public bool IsDone;
    public float Cost;
    public WalkArea? From;
    public Vector2 Entry, Left, Right;

    public Vector2 Nearest(Vector2 point) => Vector2.Clamp(point,
        new Vector2(X0, Z0) * WalkTile.Cell + new Vector2(Inside), new Vector2(X1, Z1) * WalkTile.Cell - new Vector2(Inside));
}

/// <summary>A square piece of the ground, cut into areas that have nothing in the way.</summary>
sealed class WalkTile(int column, int row)
{
    public const float Cell = 0.1f;
    public const int Side = 64;
    /// <summary>Half the width of a person, in metres and in cells.</summary>
    public const float Girth = 0.3f;
    const int Margin = 3, Wide = Side + 2 * Margin;

    static readonly GroundKind[] ground = new GroundKind[Wide * Wide], kinds = new GroundKind[Side * Side];
    static readonly bool[] fitsAlong = new bool[Wide * Wide];

    readonly short[] owners = new short[Side * Side];

    public List<WalkArea> Areas { get; } = [];
    public float Height { get; private set; }
    public bool IsStale { get; set; }
    int Left => column * Side;
    int Near => row * Side;

    /// <summary>The area of a cell, counted across the world.</summary>
    public WalkArea? At(int x, int z)
    {
        int owner = owners[(z - Near) * Side + x - Left];
        return owner == 0 ? null : Areas[owner - 1];
    }

    /// <summary>Cuts the tile anew from all that lies and stands on it.</summary>
    public void Cut(List<GroundPatch> patches)
    {
        IsStale = false;
        Areas.Clear();
        Array.Clear(owners);
        if (!LayGround(patches)) return;
        StandObstacles(patches);
        MakeAreas();
    }

    bool LayGround(List<GroundPatch> patches)
    {
        Array.Fill(ground, GroundKind.Wall);
        bool any = false;
        foreach (var patch in patches)
            if (patch is WalkGround && Fill(patch.Footprint, 0, ground, Margin, GroundKind.Open)) (any, Height) = (true, patch.Footprint.Height);
        if (!any) return false;
        // People keep off the rim: a cell stays when all within half their width is ground, first along, then across.
        for (int z = 0; z < Wide; z++)
            for (int x = 0, run = 0; x < Wide; x++)
            {
                run = ground[z * Wide + x] == GroundKind.Open ? run + 1 : 0;
                if (x >= 2 * Margin) fitsAlong[z * Wide + x - Margin] = run > 2 * Margin;
            }
        for (int x = 0; x < Side; x++)
            for (int z = 0, run = 0; z < Wide; z++)
            {
                run = fitsAlong[z * Wide + x + Margin] ? run + 1 : 0;
                if (z >= 2 * Margin) kinds[(z - 2 * Margin) * Side + x] = run > 2 * Margin ? GroundKind.Open : GroundKind.Wall;
            }
        return true;
    }

    void StandObstacles(List<GroundPatch> patches)
    {
        for (var kind = GroundKind.Private; kind <= GroundKind.Wall; kind++)
            foreach (var patch in patches)
                if (patch is WalkObstacle obstacle && obstacle.Kind == kind) Fill(patch.Footprint, Girth, kinds, 0, kind);
    }

    /// <summary>Writes the kind into every cell whose middle lies in the footprint; answers whether any does.</summary>
    bool Fill(in Footprint place, float girth, GroundKind[] cells, int margin, GroundKind kind)
    {
        if (place.IsEmpty) return false;
        int wide = Side + 2 * margin, left = Left - margin, near = Near - margin;
        var (low, high) = (place.Centre - place.Reach(girth), place.Centre + place.Reach(girth));
        int x0 = Math.Max(FirstAfter(low.X) - left, 0), x1 = Math.Min(FirstAfter(high.X) - left, wide);
        int z0 = Math.Max(FirstAfter(low.Y) - near, 0), z1 = Math.Min(FirstAfter(high.Y) - near, wide);
        for (int z = z0; z < z1; z++)
            for (int x = x0; x < x1; x++)
            {
                ref var cell = ref cells[z * wide + x];
                // Nothing stands where there is no ground.
                if (kind != GroundKind.Open && cell == GroundKind.Wall) continue;
                if (place.IsStraight || place.Holds(new Vector2(left + x + 0.5f, near + z + 0.5f) * Cell, girth)) cell = kind;
            }
        return x0 < x1 && z0 < z1;

        static int FirstAfter(float metres) => (int)MathF.Ceiling(metres / Cell - 0.5f);
    }

    /// <summary>Covers each kind with few rectangles, walls too: from each cell that is left the larger of the wide and the deep one.</summary>
    void MakeAreas()
    {
        for (int cell = 0; cell < kinds.Length; cell++)
        {
            if (owners[cell] != 0) continue;
            var (z, x) = (cell / Side, cell % Side);
            var kind = kinds[cell];
            int wide = Run(x, z, 1, 0), deep = Run(x, z, 0, 1);
            int wideDepth = 1, deepWidth = 1;
            while (z + wideDepth < Side && IsFree(x, z + wideDepth, wide, 1)) wideDepth++;
            while (x + deepWidth < Side && IsFree(x + deepWidth, z, 1, deep)) deepWidth++;
            var (width, depth) = wide * wideDepth >= deep * deepWidth ? (wide, wideDepth) : (deepWidth, deep);
            Areas.Add(new(Left + x, Near + z, Left + x + width, Near + z + depth, kind, this));
            for (int i = 0; i < depth; i++) Array.Fill(owners, (short)Areas.Count, (z + i) * Side + x, width);

            int Run(int fromX, int fromZ, int stepX, int stepZ)
            {
                int length = 1;
                while (fromX + length * stepX < Side && fromZ + length * stepZ < Side && IsFree(fromX + length * stepX, fromZ + length * stepZ, 1, 1)) length++;
                return length;
            }

            bool IsFree(int fromX, int fromZ, int width, int depth)
            {
                for (int i = fromZ; i < fromZ + depth; i++)
                    for (int j = fromX; j < fromX + width; j++)
                        if (kinds[i * Side + j] != kind || owners[i * Side + j] != 0) return false;
                return true;
            }
        }
    }

    public static int CellOf(float metres) => (int)MathF.Floor(metres / Cell);
}
