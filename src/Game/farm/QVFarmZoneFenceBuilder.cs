/*
 * Turns a map of plots into a list of fence parts in three steps. FindSegments collects the sides
 * of wild plots that need a fence, FindCorners sets a post wherever such sides end, and PieceOf
 * spans each side between its two posts. The steps must run in this order, because a piece takes
 * its place and its length type from the finished posts. Sides and posts find each other through
 * keys, the grid points where plots meet. Nothing is kept between calls.
 */
using System.Numerics;
using Rotation = Game.QVDirectionType.QVRotation;

namespace Game;

/// <summary>
/// Works out the fence between bought and wild plots: a post for each corner and a piece for each side, all on the wild
/// ground. Plots are squares on a grid; x runs to the right and y to the top, which is +z.
/// </summary>
static class QVFarmZoneFenceBuilder
{
    public const float FarmZoneSizeMeters = 6, FenceThicknessMeters = 0.2f;

    /// <summary>A plot as the fence sees it.</summary>
    public readonly record struct Plot(QVInteractableType.QVType Type, Vector3 Centre, bool IsPurchased);
    public readonly record struct QVFarmFenceInstallInfo(QVFarmZoneFenceType FenceType, Vector3 FencePosition, Rotation RotationType, QVInteractableType.QVType ConnectedFarmZoneType);

    enum Side { Left, Right, Bottom, Top }

    enum Placement { LeftTop, RightTop, RightBottom, LeftBottom }

    /// <summary>
    /// The keys are whole centimetres, so that ends worked out from the centres of two different
    /// plots compare as equal in spite of float rounding.
    /// </summary>
    sealed record Segment((int X, int Y) Owner, Side Side, (int X, int Z) KeyA, (int X, int Z) KeyB)
    {
        public bool IsUpright => Side is Side.Left or Side.Right;
        public bool Touches((int, int) key) => KeyA == key || KeyB == key;
    }

    sealed record Corner((int X, int Y) Zone, Placement Placement, (int X, int Z) Key, Vector3 Position);

    static readonly (Side Side, int X, int Y)[] neighbours = [(Side.Left, -1, 0), (Side.Right, 1, 0), (Side.Bottom, 0, -1), (Side.Top, 0, 1)];

    /// <param name="atOutmostBoundary">Also where the farm ends.</param>
    /// <param name="atHoleBorder">Also round gaps within the farm.</param>
    public static List<QVFarmFenceInstallInfo> BuildFenceInfo(Dictionary<(int X, int Y), Plot> plots, bool atOutmostBoundary, bool atHoleBorder)
    {
        // A side belongs to the wild plot it bounds, so a border between bought and wild is found
        // once, from the wild side.
        var segments = FindSegments(plots, atOutmostBoundary, atHoleBorder);
        var corners = FindCorners(plots, segments);
        List<QVFarmFenceInstallInfo> fence =
        [
            .. corners.Select(corner => new QVFarmFenceInstallInfo(QVFarmZoneFenceType.Corner, corner.Position, TurnOf(corner.Placement), plots.GetValueOrDefault(corner.Zone).Type)),
        ];
        foreach (var segment in segments)
            if (PieceOf(segment, corners) is var (type, middle)) fence.Add(new(type, middle, TurnOf(segment.Side), plots[segment.Owner].Type));
        return fence;
    }

    static List<Segment> FindSegments(Dictionary<(int X, int Y), Plot> plots, bool atOutmostBoundary, bool atHoleBorder)
    {
        List<Segment> segments = [];
        if (plots.Count == 0) return segments;
        // The box round all plots decides what a missing neighbour means: beyond the box the farm
        // ends, within it there is a gap, even where that gap opens to the outside.
        var (minX, maxX) = (plots.Keys.Min(static at => at.X), plots.Keys.Max(static at => at.X));
        var (minY, maxY) = (plots.Keys.Min(static at => at.Y), plots.Keys.Max(static at => at.Y));
        foreach (var (at, plot) in plots)
        {
            if (plot.IsPurchased) continue;
            foreach (var (side, x, y) in neighbours)
            {
                var next = (X: at.X + x, Y: at.Y + y);
                bool isOutside = next.X < minX || next.X > maxX || next.Y < minY || next.Y > maxY;
                // A known neighbour needs a fence only if it is bought; two wild plots have none
                // between them. A missing one follows the switch for its kind.
                if (!(plots.TryGetValue(next, out var other) ? other.IsPurchased : isOutside ? atOutmostBoundary : atHoleBorder)) continue;
                // Its ends lie on the right and on the left of whoever looks out of the plot.
                var way = new Vector3(x, 0, y) * (FarmZoneSizeMeters / 2);
                // A quarter turn of the way out. For the right side, way is (3, 0, 0) and aside
                // (0, 0, -3), so around a centre at the origin the keys are (300, -300) and (300,
                // 300).
                var aside = new Vector3(way.Z, 0, -way.X);
                segments.Add(new(at, side, KeyOf(plot.Centre + way + aside), KeyOf(plot.Centre + way - aside)));
            }
        }
        return segments;
    }

    // Centimetres.
    static (int, int) KeyOf(Vector3 point) => ((int)MathF.Round(point.X * 100), (int)MathF.Round(point.Z * 100));

    static List<Corner> FindCorners(Dictionary<(int X, int Y), Plot> plots, List<Segment> segments)
    {
        List<Corner> corners = [];
        foreach (var key in segments.SelectMany(static segment => new[] { segment.KeyA, segment.KeyB }).Distinct())
        {
            // Two sides usually touch a point, on a straight run or at a bend. A single one is
            // left where the fence simply ends, as at a gap that is not fenced.
            var touching = segments.FindAll(segment => segment.Touches(key));
            // Where two wild plots meet only at this point, each has a post of its own.
            if (touching.Count == 4)
                foreach (var group in touching.GroupBy(static segment => segment.Owner)) corners.Add(CornerAt(key, [.. group], plots));
            else corners.Add(CornerAt(key, touching, plots));
        }
        // Sorted by row, column and placement, so that the order of the posts does not hang on the
        // order of the dictionary.
        return [.. corners.OrderBy(static corner => corner.Zone.Y).ThenBy(static corner => corner.Zone.X).ThenBy(static corner => corner.Placement)];
    }

    /// <summary>
    /// Picks the plot in which the post stands, then the corner of that plot nearest to the key.
    /// </summary>
    static Corner CornerAt((int X, int Z) key, List<Segment> segments, Dictionary<(int X, int Y), Plot> plots)
    {
        int upright = segments.FindLastIndex(static segment => segment.IsUpright), level = segments.FindLastIndex(static segment => !segment.IsUpright);
        // Column from the upright side, row from the level one. Round a bought plot (1, 1), the
        // right side of (0, 1) and the top side of (1, 0) give (0, 0), the wild plot across the
        // corner. On a straight run one direction is lacking, and the lowest row, then the lowest
        // column, wins, so both sides share one post.
        var zone = upright >= 0 && level >= 0 ? (segments[upright].Owner.X, segments[level].Owner.Y)
            : segments.Select(static segment => segment.Owner).OrderBy(static owner => owner.Y).ThenBy(static owner => owner.X).First();
        // The plot across the corner may be missing from the map; then the post stands with the
        // owner of the first side.
        if (!plots.ContainsKey(zone)) zone = segments[0].Owner;
        var centre = plots[zone].Centre;
        var (isRight, isTop) = (key.X / 100f >= centre.X, key.Z / 100f >= centre.Z);
        // (6 - 0.2) / 2 = 2.9, which puts the post 0.1 m inside each edge of its plot.
        const float Aside = (FarmZoneSizeMeters - FenceThicknessMeters) / 2;
        return new(zone, isTop ? isRight ? Placement.RightTop : Placement.LeftTop : isRight ? Placement.RightBottom : Placement.LeftBottom, key,
            centre + new Vector3(isRight ? Aside : -Aside, 0, isTop ? Aside : -Aside));
    }

    /// <summary>Between the two posts that belong together; none when they are one.</summary>
    static (QVFarmZoneFenceType, Vector3)? PieceOf(Segment segment, List<Corner> corners)
    {
        var (atA, atB) = (corners.FindAll(corner => corner.Key == segment.KeyA), corners.FindAll(corner => corner.Key == segment.KeyB));
        if (atA.Count == 0 || atB.Count == 0) return null;
        var (a, b) = (atA[0], atB[0]);
        // A point where two wild plots touch diagonally has two posts under one key. The pair
        // whose plots are the same or adjacent belongs together; if there is none, the first post
        // of each end serves.
        foreach (var one in atA)
        {
            int near = atB.FindIndex(other => StepsBetween(one, other) <= 1);
            if (near < 0) continue;
            (a, b) = (one, atB[near]);
            break;
        }
        // The distance is squared, so the limit is one centimetre.
        if (Vector3.DistanceSquared(a.Position, b.Position) <= 0.0001f) return null;
        // The plots of the posts tell the length. Both in one plot lie 5.8 m apart, in adjacent
        // plots along the side 6 m, and with one plot between them 6.2 m, since each post stands
        // 0.1 m off the plot's edge.
        var type = StepsBetween(a, b) switch
        {
            0 => QVFarmZoneFenceType.Straight_TwoCorner,
            1 => QVFarmZoneFenceType.Straight_OneCorner,
            _ => QVFarmZoneFenceType.Straight_NoCorner,
        };
        return (type, (a.Position + b.Position) / 2);
    }

    static int StepsBetween(Corner a, Corner b) => Math.Abs(a.Zone.X - b.Zone.X) + Math.Abs(a.Zone.Y - b.Zone.Y);

    /// <summary>
    /// The turns go clockwise seen from above, beginning at RightTop, which falls to the default.
    /// </summary>
    static Rotation TurnOf(Placement placement) => placement switch
    {
        Placement.LeftTop => Rotation.Rotation270,
        Placement.RightBottom => Rotation.Rotation90,
        Placement.LeftBottom => Rotation.Rotation180,
        _ => Rotation.Rotation0,
    };

    /// <summary>
    /// Clockwise as well, but beginning at Bottom, the default here; opposite sides differ by half
    /// a turn.
    /// </summary>
    static Rotation TurnOf(Side side) => side switch
    {
        Side.Left => Rotation.Rotation90,
        Side.Right => Rotation.Rotation270,
        Side.Top => Rotation.Rotation180,
        _ => Rotation.Rotation0,
    };
}
