using System.Numerics;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>
/// An upright body that the game walks through the solid world: it slides along walls, climbs steps and follows the
/// ground down. Its centre is half its height up, so that its object stands at its feet. Switched off it neither moves
/// nor stops anybody.
/// </summary>
public sealed class CharacterController : CapsuleCollider
{
    // Ground this near counts as stood upon: a step of the game presses the feet down by less than a tenth of a millimetre.
    const float Probe = 0.04f;
    const float Gentle = 0.64f, Hair = 0.0005f;
    const int Rounds = 8;
    // Of its speed: how much is left to it along a wall, and when a wall counts as stopping it.
    const float Brisk = 0.8f, Stopped = 0.3f, Quickened = 3;
    // For each metre on its way.
    const float Widening = 0.3f;
    static readonly List<RigidBodyShape> walls = [];
    // Its measures in the world, the radius as slim as it is just now, and the highest step that it takes.
    float radius, height, step;

    /// <summary>Metres that it climbs in one step, and follows the ground down.</summary>
    public float StepHeight { get; set; } = 0.3f;

    /// <summary>The layers that it does not walk through.</summary>
    public int Walls { get; set; } = Physics.AllLayers;

    /// <summary>Metres that it steps aside for what stops it, when the way beside that is free. It then also slides along walls briskly.</summary>
    public float StepsAside { get; set; }

    /// <summary>The radius with which it squeezes through where it would not fit otherwise; 0 when it never does.</summary>
    public float Slimmest { get; set; }

    /// <summary>The last move ended on the ground.</summary>
    public bool IsGrounded { get; private set; }

    public CharacterController() => Centre = new(0, Height / 2, 0);

    /// <summary>Goes as far along the way as the world allows.</summary>
    public void Move(Vector3 way)
    {
        if (!IsRunning || !Maths.IsFinite(way)) return;
        Physics.Settle();
        var scale = Object.WorldScale;
        float widest = Radius * MathF.Max(scale.X, scale.Z);
        // Behind a narrow place it takes its room again bit by bit.
        radius = Slimmest > 0 && radius > 0 ? MathF.Min(widest, radius + Widening * (way with { Y = 0 }).Length()) : widest;
        height = Height * scale.Y;
        if (radius <= 0 || height <= 0) return;
        // A chicken climbs less than a person.
        step = MathF.Min(StepHeight, height / 2);
        var place = Object.Position;
        var start = Middle - new Vector3(0, height / 2, 0);
        var feet = start;
        // No part is long enough to get to the other side of a thin wall.
        int parts = Math.Max(1, (int)MathF.Ceiling(MathF.Sqrt(way.X * way.X + way.Z * way.Z) / (radius / 2)));
        for (int i = 0; i < parts; i++)
        {
            var from = feet;
            feet = Go(feet, way / parts);
            if (StepsAside > 0) feet = GoRound(from, feet, way with { Y = 0 } / parts);
        }
        Object.Position = place + feet - start;
    }

    /// <summary>Whoever was held up by a wall goes on along it, or past its near end.</summary>
    Vector3 GoRound(Vector3 from, Vector3 feet, Vector3 way)
    {
        float wanted = way.Length();
        var gone = (feet - from) with { Y = 0 };
        float share = wanted < Hair / 10 ? 1 : gone.Length() / wanted;
        if (share >= Brisk) return feet;
        if (share < Stopped)
        {
            if (WayPast(feet, way / wanted) is var aside && aside != Vector3.Zero) return Go(feet, aside * (wanted * Brisk));
            if (Slimmest > 0 && SqueezesThrough(from, way / wanted)) return Go(from, way);
        }
        return Go(feet, gone * (MathF.Min(Brisk / MathF.Max(share, Hair), Quickened) - 1));
    }

    /// <summary>To which side the nearer end of the wall before it lies; none when it is too far.</summary>
    Vector3 WayPast(Vector3 feet, Vector3 ahead)
    {
        const float Stride = 0.05f;
        var side = new Vector3(ahead.Z, 0, -ahead.X);
        float reach = StepsAside + 2 * radius;
        Physics.FindSolids(this, new(new(feet.X - reach, feet.Y + step, feet.Z - reach), new(feet.X + reach, feet.Y + height, feet.Z + reach)), walls);
        bool isRightOpen = true, isLeftOpen = true;
        for (float aside = Stride; aside <= StepsAside; aside += Stride)
        {
            if (IsPast(feet + side * aside, ref isRightOpen)) return side;
            if (IsPast(feet - side * aside, ref isLeftOpen)) return -side;
        }
        return Vector3.Zero;

        // Not so far ahead that its axis would be in the wall.
        bool IsPast(Vector3 place, ref bool isOpen) => isOpen && (isOpen = Depth(place) <= Hair) && Depth(place + ahead * (radius / 2)) <= Hair;
    }

    Vector3 Go(Vector3 feet, Vector3 way, bool stays = false)
    {
        var to = feet;
        if (!stays)
        {
            to += way with { Y = 0 };
            FindWalls(to, feet.Y);
            if (!KeepOffWalls(feet, ref to)) to = feet;
        }

        // The ground under a ball in the place of the feet, from the highest step down to the deepest.
        bool falls = way.Y <= 0;
        float ball = radius - 0.005f, deepest = IsGrounded && falls ? MathF.Max(step, -way.Y) : MathF.Max(-way.Y, 0);
        var top = to + new Vector3(0, step + ball, 0);
        if (!Physics.Drop(this, top, ball, step + deepest + Probe, out var ground, out float fall))
        {
            IsGrounded = false;
            return to + way with { X = 0, Z = 0 };
        }
        float level = feet.Y + step - fall;
        if (!stays && level > feet.Y + Hair && (IsTooSteep(ground, top) || !HasHeadRoom(to, feet.Y, level))) return Go(feet, way, stays: true);
        bool follows = falls && (IsGrounded || level >= feet.Y + way.Y);
        float end = follows ? level : MathF.Max(feet.Y + way.Y, level);
        IsGrounded = falls && end - level <= Probe;
        return to with { Y = end };
    }

    /// <summary>Everything that may stand in the way of the body above its highest step.</summary>
    void FindWalls(Vector3 feet, float low)
    {
        // Half a radius more, since walls push it about.
        float reach = radius * 1.5f;
        Physics.FindSolids(this, new(new(feet.X - reach, low + step, feet.Z - reach), new(feet.X + reach, low + height, feet.Z + reach)), walls);
    }

    /// <summary>Pushes it out of the walls, which makes it slide along them. False when there is no room.</summary>
    bool KeepOffWalls(Vector3 feet, ref Vector3 to)
    {
        var wanted = to;
        for (int round = 0; round < Rounds; round++)
        {
            float deepest = 0;
            foreach (var wall in walls)
            {
                if (!TouchesWall(wall, to, to.Y + step, to.Y + height, out var away, out float depth)) continue;
                to += away * depth;
                deepest = MathF.Max(deepest, depth);
            }
            if (deepest <= Hair / 10) return !GetsIntoWall(feet, to);
        }
        // In a wedge it goes no deeper; whoever already stands in one may leave.
        to = wanted;
        return Depth(wanted) <= Depth(feet) + Hair && !GetsIntoWall(feet, to);
    }

    /// <summary>One wall may push its axis into the next, which would not hold it any more.</summary>
    bool GetsIntoWall(Vector3 feet, Vector3 to)
    {
        foreach (var wall in walls)
            if (IsIn(wall, to) && !IsIn(wall, feet)) return true;
        return false;

        bool IsIn(RigidBodyShape wall, Vector3 at) =>
            !wall.Distance(new Upright(height - step), JQuaternion.Identity, new JVector(at.X, at.Y + step, at.Z), out _, out _, out _, out _);
    }

    /// <summary>Makes itself slim when a gap before it leads on.</summary>
    bool SqueezesThrough(Vector3 feet, Vector3 ahead)
    {
        const float Passage = 0.7f, Enough = 0.5f;
        float wide = radius, reach = Passage + Slimmest;
        radius = Slimmest;
        Physics.FindSolids(this, new(new(feet.X - reach, feet.Y + step, feet.Z - reach), new(feet.X + reach, feet.Y + height, feet.Z + reach)), walls);
        var place = feet;
        for (float gone = 0; gone < Passage; gone += radius / 2)
        {
            var to = place + ahead * (radius / 2);
            if (!KeepOffWalls(place, ref to)) break;
            place = to;
        }
        if (Vector3.Dot(place - feet, ahead) >= Enough) return true;
        radius = wide;
        return false;
    }

    float Depth(Vector3 feet)
    {
        float deepest = 0;
        foreach (var wall in walls)
            if (TouchesWall(wall, feet, feet.Y + step, feet.Y + height, out _, out float depth)) deepest = MathF.Max(deepest, depth);
        return deepest;
    }

    /// <summary>
    /// Measures from the upright axis. What the axis itself is in, say furniture that was put on the player, never holds
    /// it; what lies lower or higher than the axis reaches is a step or a ceiling.
    /// </summary>
    bool TouchesWall(RigidBodyShape wall, Vector3 feet, float low, float high, out Vector3 away, out float depth)
    {
        (away, depth) = (default, 0);
        var axis = new Upright(high - low);
        if (!wall.Distance(axis, JQuaternion.Identity, new JVector(feet.X, low, feet.Z), out _, out var nearest, out _, out float distance)) return false;
        if (distance >= radius || nearest.Y < low - Hair || nearest.Y > high + Hair) return false;
        away = Maths.Normalised(new Vector3(feet.X - nearest.X, 0, feet.Z - nearest.Z));
        depth = radius - distance;
        return away != Vector3.Zero;
    }

    /// <summary>The edge of a step is fine, a slope of more than 50 degrees is not.</summary>
    static bool IsTooSteep(Hit ground, Vector3 from)
    {
        if (ground.Normal.Y >= Gentle) return false;
        var inward = Maths.Normalised(new Vector3(ground.Point.X - from.X, 0, ground.Point.Z - from.Z)) * 0.01f;
        return !Physics.Ray(ground.Point + inward + new Vector3(0, 0.05f, 0), -Vector3.UnitY, 0.1f, out var face, Physics.AllLayers, triggers: false) || face.Normal.Y < Gentle;
    }

    bool HasHeadRoom(Vector3 to, float from, float level)
    {
        Physics.FindSolids(this, new(new(to.X - radius, from + height, to.Z - radius), new(to.X + radius, level + height, to.Z + radius)), walls);
        foreach (var wall in walls)
            if (TouchesWall(wall, to, from + height, level + height, out _, out float depth) && depth > Hair) return false;
        return true;
    }

    readonly struct Upright(float length) : ISupportMappable
    {
        public void SupportMap(in JVector direction, out JVector point) => point = new(0, direction.Y > 0 ? length : 0, 0);
        public void GetCenter(out JVector point) => point = new(0, length / 2, 0);
    }
}
