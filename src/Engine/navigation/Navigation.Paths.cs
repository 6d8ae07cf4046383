using System.Numerics;

namespace Engine;

public static partial class Navigation
{
    // Keeps corners off the very edge, where the next step could count as beyond it.
    const float Inset = 0.01f;
    static readonly PriorityQueue<WalkArea, float> open = new();
    static readonly List<WalkArea> way = [];
    static int search, areasSeen;

    /// <summary>The nearest walkable point within the radius; without one it is the place itself.</summary>
    public static bool Nearest(Vector3 place, float radius, out Vector3 found, GroundUse use = default)
    {
        Settle();
        found = place;
        var area = NearestArea(place, radius, use, out var point);
        if (area is not null) found = new(point.X, area.Tile.Height, point.Y);
        return area is not null;
    }

    /// <summary>
    /// The corners of the way, both ends included; none when one of them has no ground within the reach. A goal that is
    /// cut off leads to the point nearest to it.
    /// </summary>
    public static bool FindPath(Vector3 from, Vector3 to, List<Vector3> corners, GroundUse use = default, float reach = 1.5f)
    {
        Settle();
        corners.Clear();
        if (NearestArea(from, reach, use, out var start) is not { } first || NearestArea(to, reach, use, out var goal) is not { } last) return false;
        float height = first.Tile.Height;
        corners.Add(new(start.X, height, start.Y));
        if (first != last && !IsOpen(start, goal, use))
        {
            var reached = Search(first, start, last, goal, use);
            if (reached != last) goal = reached.Nearest(goal);
            last = reached;
            Straighten(first, start, last, goal, use, corners);
            for (int i = corners.Count - 2; i > 0; i--)
                if (IsOpen(Flat(corners[i - 1]), Flat(corners[i + 1]), use)) corners.RemoveAt(i);
        }
        else corners.Add(new(goal.X, last.Tile.Height, goal.Y));
        return true;
    }

    /// <summary>Nothing stands between two points on the ground.</summary>
    /// <param name="evenOccupied">Also over ground that people go round where they can.</param>
    public static bool IsOpen(Vector3 from, Vector3 to, bool evenOccupied = false)
    {
        Settle();
        return IsOpen(Flat(from), Flat(to), default, evenOccupied);
    }

    static Vector2 Flat(Vector3 place) => new(place.X, place.Z);

    static WalkArea? NearestArea(Vector3 place, float radius, GroundUse use, out Vector2 point)
    {
        point = Flat(place);
        if (AreaAt(point) is { } under && use.CostOf(under.Kind) > 0 && MathF.Abs(place.Y - under.Tile.Height) <= radius) return under;
        WalkArea? best = null;
        var (from, nearest) = (point, radius * radius);
        int x1 = TileOf(WalkTile.CellOf(from.X + radius)), z1 = TileOf(WalkTile.CellOf(from.Y + radius));
        for (int x = TileOf(WalkTile.CellOf(from.X - radius)); x <= x1; x++)
            for (int z = TileOf(WalkTile.CellOf(from.Y - radius)); z <= z1; z++)
            {
                if (Tile(x, z) is not { } tile) continue;
                float up = place.Y - tile.Height;
                foreach (var area in tile.Areas)
                {
                    if (use.CostOf(area.Kind) <= 0) continue;
                    var there = area.Nearest(from);
                    float distance = Vector2.DistanceSquared(from, there) + up * up;
                    if (distance > nearest) continue;
                    (best, nearest, point) = (area, distance, there);
                }
            }
        return best;
    }

    /// <summary>Walks the straight line from area to area.</summary>
    static bool IsOpen(Vector2 from, Vector2 to, GroundUse use, bool evenOccupied = false)
    {
        var area = AreaAt(from);
        var step = to - from;
        while (area is not null && use.CostOf(area.Kind) is var cost && (cost == 1 || evenOccupied && cost > 0))
        {
            float atX = Leave(from.X, step.X, area.X0, area.X1), atZ = Leave(from.Y, step.Y, area.Z0, area.Z1), leave = MathF.Min(atX, atZ);
            if (leave >= 1) return true;
            int x = Math.Clamp(WalkTile.CellOf(from.X + step.X * leave), area.X0, area.X1 - 1), z = Math.Clamp(WalkTile.CellOf(from.Y + step.Y * leave), area.Z0, area.Z1 - 1);
            area = atX <= atZ ? AreaAt(step.X > 0 ? area.X1 : area.X0 - 1, z) : AreaAt(x, step.Y > 0 ? area.Z1 : area.Z0 - 1);
        }
        return false;

        static float Leave(float from, float step, int low, int high) =>
            step == 0 ? float.PositiveInfinity : ((step > 0 ? high : low) * WalkTile.Cell - from) / step;
    }

    /// <summary>The goal's area, or the reachable one nearest to it.</summary>
    static WalkArea Search(WalkArea first, Vector2 start, WalkArea last, Vector2 goal, GroundUse use)
    {
        search++;
        open.Clear();
        (first.Search, first.IsDone, first.Cost, first.From, first.Entry) = (search, false, 0, null, start);
        open.Enqueue(first, 0);
        var (best, nearest) = (first, float.MaxValue);
        while (open.TryDequeue(out var area, out _))
        {
            if (area == last) return last;
            if (area.IsDone) continue;
            area.IsDone = true;
            areasSeen++;
            float distance = Vector2.DistanceSquared(area.Nearest(goal), goal);
            if (distance < nearest) (best, nearest) = (area, distance);
            Look(area, goal, use, alongX: true, area.X1, area.X1, area.Z0, area.Z1);
            Look(area, goal, use, alongX: true, area.X0 - 1, area.X0, area.Z0, area.Z1);
            Look(area, goal, use, alongX: false, area.Z1, area.Z1, area.X0, area.X1);
            Look(area, goal, use, alongX: false, area.Z0 - 1, area.Z0, area.X0, area.X1);
        }
        return best;
    }

    /// <summary>Reaches the areas beyond one side: those in the next line of cells, from one end of the side to the other.</summary>
    static void Look(WalkArea area, Vector2 goal, GroundUse use, bool alongX, int beyond, int edge, int from, int to)
    {
        var tile = alongX ? TileAt(beyond, from) : TileAt(from, beyond);
        if (tile is null) return;
        for (int at = from; at < to;)
        {
            if ((alongX ? tile.At(beyond, at) : tile.At(at, beyond)) is not { } next) return;
            int end = Math.Min(to, alongX ? next.Z1 : next.X1);
            if (use.CostOf(next.Kind) > 0 && !(next.Search == search && next.IsDone)) Reach(area, next, goal, use, alongX, edge, at, end);
            at = end;
        }
    }

    static void Reach(WalkArea area, WalkArea next, Vector2 goal, GroundUse use, bool alongX, int edge, int from, int to)
    {
        float line = edge * WalkTile.Cell, low = from * WalkTile.Cell + Inset, high = to * WalkTile.Cell - Inset;
        var entry = alongX ? new(line, Cross(area.Entry, goal)) : new Vector2(Cross(Turned(area.Entry), Turned(goal)), line);
        float cost = area.Cost + Vector2.Distance(area.Entry, entry) * use.CostOf(area.Kind);
        if (next.Search == search && next.Cost <= cost) return;
        (next.Search, next.IsDone, next.Cost, next.From, next.Entry) = (search, false, cost, area, entry);
        var (a, b) = alongX ? (new Vector2(line, high), new Vector2(line, low)) : (new Vector2(low, line), new Vector2(high, line));
        // Left and right as seen by who goes through.
        bool forward = alongX ? area.X1 == edge : area.Z1 == edge;
        (next.Left, next.Right) = forward ? (a, b) : (b, a);
        open.Enqueue(next, cost + Vector2.Distance(entry, goal));

        // Where the shortest way to the goal touches the edge: a goal on this side is looked at as in a mirror.
        float Cross(Vector2 from, Vector2 to)
        {
            float before = MathF.Abs(line - from.X), after = MathF.Abs(line - to.X);
            return Math.Clamp(before == 0 ? from.Y : from.Y + (to.Y - from.Y) * before / (before + after), low, high);
        }

        static Vector2 Turned(Vector2 v) => new(v.Y, v.X);
    }

    /// <summary>Pulls a string through the edges that the way crosses.</summary>
    static void Straighten(WalkArea first, Vector2 start, WalkArea last, Vector2 goal, GroundUse use, List<Vector3> corners)
    {
        way.Clear();
        for (var area = last; area != first; area = area.From!) way.Add(area);
        way.Reverse();
        var (tip, left, right) = (start, start, start);
        int leftAt = 0, rightAt = 0;
        for (int i = 0; i <= way.Count; i++)
        {
            var (nextLeft, nextRight) = i < way.Count ? (way[i].Left, way[i].Right) : (goal, goal);
            if (Side(tip, right, nextRight) >= 0)
            {
                if (tip == right || Side(tip, left, nextRight) < 0) (right, rightAt) = (nextRight, i);
                else
                {
                    Turn(left, ref leftAt);
                    continue;
                }
            }
            if (Side(tip, left, nextLeft) <= 0)
            {
                if (tip == left || Side(tip, right, nextLeft) > 0) (left, leftAt) = (nextLeft, i);
                else Turn(right, ref rightAt);
            }

            // The string bends here; it goes on from this corner.
            void Turn(Vector2 corner, ref int at)
            {
                Add(OffTheEdge(corner, use));
                i = at;
                (tip, left, right, leftAt, rightAt) = (corner, corner, corner, i, i);
            }
        }
        Add(goal);

        void Add(Vector2 corner)
        {
            var place = new Vector3(corner.X, last.Tile.Height, corner.Y);
            if (corners[^1] != place) corners.Add(place);
        }

        // Above 0 when c lies to the left of the line from a to b, seen from above with x right and z forward.
        static float Side(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
    }

    /// <summary>A hair away from closed ground on any side, so that a way along an edge is not taken for one beyond it.</summary>
    static Vector2 OffTheEdge(Vector2 place, GroundUse use)
    {
        var away = Vector2.Zero;
        for (int x = -1; x <= 1; x += 2)
            for (int z = -1; z <= 1; z += 2)
                if (AreaAt(place + new Vector2(x, z) * (2 * Inset)) is not { } area || use.CostOf(area.Kind) <= 0) away -= new Vector2(x, z) * (Inset / 2);
        return place + away;
    }
}
