using System.Numerics;

namespace Engine;

/// <summary>
/// Builds a mesh from rounded shapes with painted corners, top to bottom like a description. Shapes stand on the point
/// that is given for them (balls have it in the middle); paint and pose count for the shapes that follow.
/// </summary>
public sealed partial class MeshBuilder(string name)
{
    readonly Mesh mesh = new(name);
    Matrix4x4 pose = Matrix4x4.Identity;
    uint colour = 0xffffffff;
    Surface surface;
    JointShare joint;
    Func<Vector3, JointShare>? jointAt;
    bool hasJoints;

    /// <summary>How many corners there are so far: the next shapes begin there.</summary>
    public int CornerCount => mesh.Corners.Count;

    /// <summary>Colour of the next shapes as 0xRRGGBB, with how much they take the object's tint, glow at night, sway and shine.</summary>
    public MeshBuilder Paint(uint rgb, float tint = 0, float glow = 0, float sway = 0, float gloss = 0)
    {
        colour = Colour.Of(rgb).Packed;
        surface = new Surface(Byte(tint), Byte(glow), Byte(sway), Byte(gloss));
        return this;

        static byte Byte(float part) => (byte)(Math.Clamp(part, 0, 1) * 255);
    }

    /// <summary>Places the next shapes: scaled, turned by the given degrees, then moved. Without arguments: as they are.</summary>
    public MeshBuilder Pose(float x = 0, float y = 0, float z = 0, float pitch = 0, float yaw = 0, float roll = 0, float scale = 1)
    {
        pose = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Maths.Euler(pitch, yaw, roll)) * Matrix4x4.CreateTranslation(x, y, z);
        return this;
    }

    /// <summary>The next shapes follow this joint of a body.</summary>
    public MeshBuilder Joint(int first, int second = 0, float secondShare = 0)
    {
        joint = new JointShare((byte)first, (byte)second, (byte)(secondShare * 255));
        (jointAt, hasJoints) = (null, true);
        return this;
    }

    /// <summary>The next shapes bend softly: each corner follows the joints that the function finds for its place.</summary>
    public MeshBuilder Joint(Func<Vector3, JointShare> at)
    {
        (jointAt, hasJoints) = (at, true);
        return this;
    }

    public MeshBuilder Box(float x, float y, float z, float width, float height, float depth, float round = 0.04f, int steps = 1)
    {
        var half = new Vector3(width, height, depth) / 2;
        round = MathF.Min(round, MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * 0.999f);
        if (round <= 0) steps = 0;
        var inner = half - new Vector3(round);
        var centre = new Vector3(x, y + half.Y, z);
        int side = 2 * steps + 2;
        for (int face = 0; face < 6; face++)
        {
            int axis = face / 2, start = mesh.Corners.Count;
            float sign = face % 2 == 0 ? 1 : -1;
            for (int i = 0; i < side; i++)
                for (int j = 0; j < side; j++)
                {
                    var (cornerU, offsetU) = Along(i);
                    var (cornerV, offsetV) = Along(j);
                    var normal = Vector3.Normalize(Axes(axis, sign, offsetU, offsetV));
                    Add(centre + Axes(axis, sign, cornerU, cornerV) * inner + normal * round, normal);
                }
            Grid(start, side, side);
        }
        return this;

        (float Corner, float Offset) Along(int i) =>
            steps == 0 ? (i == 0 ? -1 : 1, 0) : i <= steps ? (-1, -1 + (float)i / steps) : (1, (float)(i - steps - 1) / steps);

        // The face's own axis first, the two others in turning order.
        static Vector3 Axes(int axis, float n, float u, float v) => axis switch { 0 => new(n, u, v), 1 => new(v, n, u), _ => new(u, v, n) };
    }

    /// <summary>Turns a profile of (radius, height) points round the upright axis. A point given twice makes a hard edge.</summary>
    public MeshBuilder Lathe(float x, float y, float z, int sides, params ReadOnlySpan<(float R, float Y)> profile)
    {
        int start = mesh.Corners.Count, ring = sides + 1;
        for (int p = 0; p < profile.Length; p++)
        {
            var before = p > 0 && profile[p - 1] != profile[p] ? Slope(profile[p - 1], profile[p]) : Vector2.Zero;
            var after = p < profile.Length - 1 && profile[p + 1] != profile[p] ? Slope(profile[p], profile[p + 1]) : Vector2.Zero;
            var slope = before + after;
            slope = slope == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(slope);
            for (int s = 0; s <= sides; s++)
            {
                var (sin, cos) = MathF.SinCos(s * MathF.Tau / sides);
                Add(new(x + cos * profile[p].R, y + profile[p].Y, z + sin * profile[p].R), new(cos * slope.X, slope.Y, sin * slope.X));
            }
        }
        for (int p = 0; p < profile.Length - 1; p++)
            if (profile[p] != profile[p + 1]) Grid(start + p * ring, 2, ring);
        return this;

        static Vector2 Slope((float R, float Y) a, (float R, float Y) b) => Vector2.Normalize(new(b.Y - a.Y, a.R - b.R));
    }

    public MeshBuilder Cylinder(float x, float y, float z, float radius, float height, int sides = 12, float top = -1)
    {
        if (top < 0) top = radius;
        return Lathe(x, y, z, sides, (0, 0), (radius, 0), (radius, 0), (top, height), (top, height), (0, height));
    }

    /// <summary>A ball whose surface may be uneven, for leaves, stones and heads.</summary>
    public MeshBuilder Ball(float x, float y, float z, float rx, float ry, float rz, int sides = 10, int rings = 6, float uneven = 0)
    {
        int start = mesh.Corners.Count;
        var radii = new Vector3(rx, ry, rz);
        for (int i = 0; i <= rings; i++)
            for (int s = 0; s <= sides; s++)
            {
                var (sinV, cosV) = MathF.SinCos(i * MathF.PI / rings);
                var (sinU, cosU) = MathF.SinCos(s % sides * MathF.Tau / sides);
                var n = new Vector3(sinV * cosU, -cosV, sinV * sinU);
                float bump = 1 + uneven * MathF.Sin(n.X * 7 + x * 5 + 1) * MathF.Sin(n.Y * 6 + y * 3) * MathF.Sin(n.Z * 7 + z * 5 + 2);
                Add(new Vector3(x, y, z) + n * radii * bump, Vector3.Normalize(n / radii));
            }
        Grid(start, rings + 1, sides + 1);
        return this;
    }

    /// <summary>A round bar along a line of points, thick at each as given; smooth round the bends.</summary>
    public MeshBuilder Tube(int sides, params ReadOnlySpan<(Vector3 At, float Radius)> points)
    {
        int start = mesh.Corners.Count;
        var side = Vector3.Zero;
        for (int p = 0; p < points.Length; p++)
        {
            var along = Maths.Normalised(points[Math.Min(p + 1, points.Length - 1)].At - points[Math.Max(p - 1, 0)].At);
            // The ring's first direction is carried along, so that the bar does not twist.
            side = Maths.Normalised(side - along * Vector3.Dot(side, along));
            if (side == Vector3.Zero) side = Maths.Normalised(Vector3.Cross(along, MathF.Abs(along.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
            var other = Vector3.Cross(along, side);
            for (int s = 0; s <= sides; s++)
            {
                var (sin, cos) = MathF.SinCos(s % sides * MathF.Tau / sides);
                var normal = side * cos + other * sin;
                Add(points[p].At + normal * points[p].Radius, normal);
            }
        }
        Grid(start, points.Length, sides + 1);
        return this;
    }

    /// <summary>A smooth body through level ovals, from its lower to its upper end. An oval without size closes an end.</summary>
    public MeshBuilder Loft(int sides, params Oval[] ovals) => Sheet(sides, ovals.Length - 1, (u, v) =>
    {
        float way = Math.Clamp(v, 0, 1) * (ovals.Length - 1);
        int below = Math.Min((int)way, ovals.Length - 2);
        var (a, b, part) = (ovals[below], ovals[below + 1], way - below);
        var (sin, cos) = MathF.SinCos(u * MathF.Tau);
        return new(float.Lerp(a.X + a.Width * cos, b.X + b.Width * cos, part), float.Lerp(a.Y, b.Y, part), float.Lerp(a.Z + a.Depth * sin, b.Z + b.Depth * sin, part));
    });

    /// <summary>A curved sheet. The function places each point by two numbers from 0 to 1; seen from outside, the first runs to the right and the second up.</summary>
    public MeshBuilder Sheet(int columns, int rows, Func<float, float, Vector3> at)
    {
        int start = mesh.Corners.Count;
        for (int r = 0; r <= rows; r++)
            for (int c = 0; c <= columns; c++)
            {
                float u = (float)c / columns, v = (float)r / rows;
                var normal = Facing(u, v);
                // Where a closed sheet ends in one point, the sides around it decide together.
                if (normal == Vector3.Zero) normal = Maths.Normalised(Facing(u, Inward(v)) + Facing(u + 0.5f, Inward(v)));
                Add(at(u, v), normal);
            }
        Grid(start, rows + 1, columns + 1);
        return this;

        static float Inward(float v) => v < 0.5f ? 0.01f : 0.99f;

        Vector3 Facing(float u, float v)
        {
            const float Step = 0.01f;
            var across = at(u + Step, v) - at(u - Step, v);
            var up = at(u, MathF.Min(v + Step, 1)) - at(u, MathF.Max(v - Step, 0));
            var facing = Vector3.Cross(up, across);
            return facing.LengthSquared() < 1e-17f ? Vector3.Zero : Vector3.Normalize(facing);
        }
    }

    /// <summary>A gable roof whose ridge runs along x.</summary>
    public MeshBuilder Gable(float x, float y, float z, float width, float height, float depth)
    {
        Vector3 P(float px, float py, float pz) => new(x + px * width / 2, y + py * height, z + pz * depth / 2);
        return Face(P(-1, 0, 1), P(1, 0, 1), P(1, 1, 0), P(-1, 1, 0))
            .Face(P(1, 0, -1), P(-1, 0, -1), P(-1, 1, 0), P(1, 1, 0))
            .Face(P(1, 0, 1), P(1, 0, -1), P(1, 1, 0), P(1, 1, 0))
            .Face(P(-1, 0, -1), P(-1, 0, 1), P(-1, 1, 0), P(-1, 1, 0))
            .Face(P(-1, 0, -1), P(1, 0, -1), P(1, 0, 1), P(-1, 0, 1));
    }

    /// <summary>A flat face, corners clockwise as seen from outside.</summary>
    public MeshBuilder Face(Vector3 a, Vector3 b, Vector3 c, Vector3 d)
    {
        var normal = Maths.Normalised(Vector3.Cross(b - a, c - a));
        int start = mesh.Corners.Count;
        Add(a, normal);
        Add(b, normal);
        Add(d, normal);
        Add(c, normal);
        Grid(start, 2, 2);
        return this;
    }

    /// <summary>Puts in a finished mesh, standing on the current pose.</summary>
    public MeshBuilder Add(Mesh other)
    {
        int start = mesh.Corners.Count;
        for (int i = 0; i < other.Corners.Count; i++)
        {
            var (oldColour, oldSurface) = (colour, surface);
            (colour, surface) = (other.Colours[i], other.Surfaces[i]);
            Add(other.Corners[i], other.Normals[i]);
            (colour, surface) = (oldColour, oldSurface);
        }
        foreach (var part in other.Parts)
            foreach (int corner in part) mesh.Parts[^1].Add(start + corner);
        return this;
    }

    /// <summary>Darkens what is near the ground a little: a cheap contact shadow that softens every shape.</summary>
    public Mesh Build(float groundShade = 0.25f, float shadeHeight = 0.7f)
    {
        if (groundShade > 0)
            for (int i = 0; i < mesh.Corners.Count; i++)
            {
                float light = 1 - groundShade * (1 - Math.Clamp(mesh.Corners[i].Y / shadeHeight, 0, 1));
                uint c = mesh.Colours[i];
                uint Channel(int shift) => (uint)((c >> shift & 255) * light) << shift;
                mesh.Colours[i] = 0xff000000 | Channel(0) | Channel(8) | Channel(16);
            }
        return mesh.Changed();
    }

    void Add(Vector3 corner, Vector3 normal)
    {
        mesh.Corners.Add(Vector3.Transform(corner, pose));
        mesh.Normals.Add(Maths.Normalised(Vector3.TransformNormal(normal, pose)));
        mesh.Colours.Add(colour);
        mesh.Surfaces.Add(surface);
        if (!hasJoints) return;
        while (mesh.Joints.Count < mesh.Corners.Count - 1) mesh.Joints.Add(default);
        mesh.Joints.Add(jointAt?.Invoke(mesh.Corners[^1]) ?? joint);
    }

    /// <summary>Fills a net of corners, row by row, with triangles.</summary>
    void Grid(int start, int rows, int columns)
    {
        for (int r = 0; r < rows - 1; r++)
            for (int c = 0; c < columns - 1; c++)
            {
                int at = start + r * columns + c;
                Triangle(at, at + columns, at + columns + 1);
                Triangle(at, at + columns + 1, at + 1);
            }
    }

    void Triangle(int p, int q, int r)
    {
        var cross = Vector3.Cross(mesh.Corners[q] - mesh.Corners[p], mesh.Corners[r] - mesh.Corners[p]);
        if (cross.LengthSquared() < 1e-14f) return;
        // Shapes may name corners either way round; the normals decide.
        bool turned = Vector3.Dot(cross, mesh.Normals[p] + mesh.Normals[q] + mesh.Normals[r]) < 0;
        mesh.Parts[^1].AddRange([p, turned ? r : q, turned ? q : r]);
    }
}

/// <summary>A level oval at a height, with half its width and depth.</summary>
public readonly record struct Oval(float Y, float Width, float Depth, float Z = 0, float X = 0);
