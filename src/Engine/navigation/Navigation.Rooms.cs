using System.Numerics;

namespace Engine;

/// <summary>What would become of the ways if something stood in them.</summary>
public static partial class Navigation
{
    // Each cell is marked with the number of the walk that has seen it.
    static readonly Stack<(int X, int Z)> ahead = new();
    static readonly List<(int X, int Z)> sides = [];
    static int[] seen = [];
    static int walk;

    /// <summary>Whether somebody gets from a place in the room to its rim, round something that would stand there.</summary>
    public static bool CanLeave(Vector3 from, Bounds room, Bounds standing = default)
    {
        Settle();
        return Leaves((WalkTile.CellOf(from.X), WalkTile.CellOf(from.Z)), CellsOf(room), CellsTouching(standing));
    }

    /// <summary>Whether something that would stand there cuts one of these places off from the rim of the room. Those that are cut off already do not count.</summary>
    public static bool CutsOff(List<Vector3> places, Bounds room, Bounds standing)
    {
        Settle();
        var (cells, taken) = (CellsOf(room), CellsTouching(standing));
        FindSides(taken);
        // With free ground on one side only it is in nobody's way.
        if (sides.Count < 2) return false;
        foreach (var side in sides)
        {
            if (Leaves(side, cells, taken)) continue;
            int shut = walk;
            foreach (var place in places)
            {
                int x = WalkTile.CellOf(place.X) - cells.X0, z = WalkTile.CellOf(place.Z) - cells.Z0, width = cells.X1 - cells.X0;
                if ((uint)x >= width || (uint)z >= cells.Z1 - cells.Z0 || seen[z * width + x] != shut) continue;
                if (CanLeave(place, room)) return true;
                // The others on this side were shut in with it.
                break;
            }
        }
        return false;
    }

    /// <summary>One cell of each stretch of free ground around it.</summary>
    static void FindSides((int X0, int Z0, int X1, int Z1) taken)
    {
        sides.Clear();
        var (x0, z0, x1, z1) = taken;
        bool wasFree = IsFree(x0, z0);
        for (int x = x0 + 1; x <= x1; x++) Look(x, z0);
        for (int z = z0 + 1; z <= z1; z++) Look(x1, z);
        for (int x = x1 - 1; x >= x0; x--) Look(x, z1);
        for (int z = z1 - 1; z >= z0; z--) Look(x0, z);

        void Look(int x, int z)
        {
            bool isFree = IsFree(x, z);
            if (isFree && !wasFree) sides.Add((x, z));
            wasFree = isFree;
        }
    }

    static bool Leaves((int X, int Z) from, (int X0, int Z0, int X1, int Z1) room, (int X0, int Z0, int X1, int Z1) taken)
    {
        int width = room.X1 - room.X0, size = width * (room.Z1 - room.Z0);
        if (seen.Length < size) seen = new int[size];
        walk++;
        ahead.Clear();
        ahead.Push(from);
        while (ahead.TryPop(out var cell))
        {
            var (x, z) = cell;
            if (!IsFree(x, z) || x > taken.X0 && x < taken.X1 && z > taken.Z0 && z < taken.Z1) continue;
            if (x <= room.X0 || z <= room.Z0 || x >= room.X1 - 1 || z >= room.Z1 - 1) return true;
            ref int mark = ref seen[(z - room.Z0) * width + x - room.X0];
            if (mark == walk) continue;
            mark = walk;
            ahead.Push((x + 1, z));
            ahead.Push((x - 1, z));
            ahead.Push((x, z + 1));
            ahead.Push((x, z - 1));
        }
        return false;
    }

    static bool IsFree(int x, int z) => AreaAt(x, z) is { } area && GroundUse.People.CostOf(area.Kind) > 0;

    static (int X0, int Z0, int X1, int Z1) CellsOf(Bounds room) =>
        (WalkTile.CellOf(room.Low.X), WalkTile.CellOf(room.Low.Z), WalkTile.CellOf(room.High.X), WalkTile.CellOf(room.High.Z));

    /// <summary>With the first cells in which nobody touches it.</summary>
    static (int X0, int Z0, int X1, int Z1) CellsTouching(Bounds standing)
    {
        var room = new Vector3(WalkTile.Girth + WalkTile.Cell, 0, WalkTile.Girth + WalkTile.Cell);
        return standing == default ? default : CellsOf(new(standing.Low - room, standing.High + room));
    }
}
