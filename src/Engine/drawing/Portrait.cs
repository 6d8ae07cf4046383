/*
 * Renders meshes on the processor into square pictures. Draw makes a short-lived Portrait that
 * holds a depth and a colour buffer; Fill fits the model into them and hands its triangles to
 * Triangle, which keeps the nearest surface for each fine pixel and colours it through Light.
 * Shrink then averages the fine pixels, which smooths the edges. CutOut lays rim and shade behind
 * the result, and Pack turns it into bytes. The buffers are rented, so nothing may read them once
 * Draw has given them back.
 */
using System.Buffers;
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>One mesh of a portrait, where it stands and its tint.</summary>
public readonly record struct PortraitPart(Mesh Mesh, Matrix4x4 Pose, Colour Tint);

/// <summary>
/// Draws models into small pictures without a window, from any thread: from slightly above, in warm light, cut out with
/// a white rim and a soft shade so that they read on light and on coloured ground.
/// </summary>
public sealed class Portrait
{
    /// <summary>Each pixel is the mean of this many in each direction.</summary>
    const int Fine = 3;
    // The lights, as seen by the camera: x right, y up, z away.
    static readonly Vector3 key = Vector3.Normalize(new(-0.45f, 0.75f, -0.6f)), shine = Vector3.Normalize(key - Vector3.UnitZ);
    static readonly Vector3 warm = new(0.48f, 0.44f, 0.36f), above = new(0.76f, 0.75f, 0.77f), below = new(0.7f, 0.64f, 0.66f);

    /// <summary>
    /// The edge of the picture and that of the buffers: a picture of 100 is drawn with a side of
    /// 300.
    /// </summary>
    readonly int size, side;
    /// <summary>
    /// How far away the nearest surface so far lies; smaller is nearer.
    /// </summary>
    readonly float[] depths;
    /// <summary>
    /// Red in the lowest byte, then green, blue and cover. 0 means that nothing was drawn: even
    /// black has its cover at 255.
    /// </summary>
    readonly uint[] pixels;

    Portrait(int size)
    {
        (this.size, side) = (size, size * Fine);
        // Rented arrays may be longer than asked for and hold old numbers, so the part in use is
        // set here.
        depths = ArrayPool<float>.Shared.Rent(side * side);
        pixels = ArrayPool<uint>.Shared.Rent(side * side);
        depths.AsSpan(0, side * side).Fill(float.MaxValue);
        pixels.AsSpan(0, side * side).Clear();
    }

    /// <summary>A square picture that the model fills, turned and tilted by degrees. The rim is a part of the picture's width; 0 leaves it away.</summary>
    public static Picture Draw(string name, int size, ReadOnlySpan<PortraitPart> parts, float turn = 28, float tilt = 30, float rim = 0.022f)
    {
        var portrait = new Portrait(size);
        var view = Matrix4x4.CreateRotationY(turn * MathF.PI / 180) * Matrix4x4.CreateRotationX(-tilt * MathF.PI / 180);
        // Room on each side for rim and shade. With the usual rim it is 0.054, so the model takes
        // 0.892 of the width.
        portrait.Fill(parts, view, margin: rim * 2 + 0.01f);
        var picture = portrait.Shrink();
        // Shrink has put its result into an array of its own, so the buffers are free from here
        // on.
        ArrayPool<float>.Shared.Return(portrait.depths);
        ArrayPool<uint>.Shared.Return(portrait.pixels);
        return new(name, size, size, rim > 0 ? CutOut(picture, size, rim * size) : Pack(picture));
    }

    /// <summary>
    /// Goes over the corners twice: first to find the box round all parts as the camera sees them,
    /// then to place that box in the middle of the picture. Without corners nothing is drawn and
    /// the picture stays clear.
    /// </summary>
    void Fill(ReadOnlySpan<PortraitPart> parts, Matrix4x4 view, float margin)
    {
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var part in parts)
        {
            var pose = part.Pose * view;
            foreach (var corner in part.Mesh.Corners)
            {
                var at = Vector3.Transform(corner, pose);
                (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
            }
        }
        var (middle, extent) = ((low + high) / 2, high - low);
        // The larger of width and height decides, so the proportions stay. The lower limit avoids
        // a division by zero when the model has no extent.
        float scale = side * (1 - 2 * margin) / MathF.Max(MathF.Max(extent.X, extent.Y), 1e-6f);
        foreach (var part in parts)
        {
            var (mesh, pose, tint) = (part.Mesh, part.Pose * view, new Vector3(part.Tint.R, part.Tint.G, part.Tint.B));
            var seen = new Seen[mesh.Corners.Count];
            for (int i = 0; i < seen.Length; i++)
            {
                var at = (Vector3.Transform(mesh.Corners[i], pose) - middle) * scale;
                uint packed = mesh.Colours[i];
                // The surface says how far the part's tint counts: at 0 the corner keeps its own
                // colour, at 255 it is multiplied by the whole tint.
                var colour = new Vector3(packed & 255, packed >> 8 & 255, packed >> 16 & 255) / 255 * Vector3.Lerp(Vector3.One, tint, mesh.Surfaces[i].Tint / 255f);
                // Y is turned over because rows count downwards. The normal may have another
                // length than 1 here: Triangle normalises it for each pixel.
                seen[i] = new(new(side / 2f + at.X, side / 2f - at.Y, at.Z), Vector3.TransformNormal(mesh.Normals[i], pose), colour);
            }
            // Three indices make a triangle; one or two left over are ignored. The surface comes
            // from the first corner alone, while colours and normals blend.
            foreach (var triangles in mesh.Parts)
                for (int i = 0; i + 2 < triangles.Count; i += 3)
                    Triangle(seen[triangles[i]], seen[triangles[i + 1]], seen[triangles[i + 2]], mesh.Surfaces[triangles[i]]);
        }
    }

    /// <summary>A corner as the camera sees it: in fine pixels, y down.</summary>
    readonly record struct Seen(Vector3 At, Vector3 Normal, Vector3 Colour);

    /// <summary>
    /// Calculates for each row the stretch inside the triangle instead of testing every pixel of
    /// its box. The shares say how much each corner counts at a point: they add up to 1, and inside
    /// none is negative.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Triangle(in Seen a, in Seen b, in Seen c, Surface surface)
    {
        var (p, q, r) = (a.At, b.At, c.At);
        // Twice the area, with a sign for the direction of turning. Triangles without area are
        // dropped too, which keeps the divisions below finite.
        float area = (q.X - p.X) * (r.Y - p.Y) - (q.Y - p.Y) * (r.X - p.X);
        // Clockwise as seen, with y down: the others look away.
        if (area <= 1e-4f) return;
        int top = Math.Max((int)MathF.Min(p.Y, MathF.Min(q.Y, r.Y)), 0), bottom = Math.Min((int)MathF.Max(p.Y, MathF.Max(q.Y, r.Y)) + 1, side - 1);
        // How the shares of the first and second corner change along a row.
        float stepU = (q.Y - r.Y) / area, stepV = (r.Y - p.Y) / area, stepW = -stepU - stepV;
        for (int y = top; y <= bottom; y++)
        {
            float py = y + 0.5f;
            // The shares at x = 0, at the height of the pixel centres; the steps lead on from
            // there.
            float u = ((r.X - q.X) * (py - q.Y) - (r.Y - q.Y) * -q.X) / area, v = ((p.X - r.X) * (py - r.Y) - (p.Y - r.Y) * -r.X) / area;
            float from = 0, to = side;
            Cut(u, stepU, ref from, ref to);
            Cut(v, stepV, ref from, ref to);
            Cut(1 - u - v, stepW, ref from, ref to);
            // Pixels count when their centre lies in the stretch: from 2.3 to 5.6 gives pixels 2
            // to 5, with centres at 2.5 to 5.5.
            int last = (int)MathF.Floor(to - 0.5f);
            for (int x = Math.Max((int)MathF.Ceiling(from - 0.5f), 0); x <= last && x < side; x++)
            {
                float su = u + stepU * (x + 0.5f), sv = v + stepV * (x + 0.5f), sw = 1 - su - sv;
                float depth = p.Z * su + q.Z * sv + r.Z * sw;
                int pixel = y * side + x;
                // At equal depth the surface drawn first stays.
                if (depth >= depths[pixel]) continue;
                depths[pixel] = depth;
                var light = Light(Vector3.Normalize(a.Normal * su + b.Normal * sv + c.Normal * sw), a.Colour * su + b.Colour * sv + c.Colour * sw, surface) * 255;
                // Light gives at most 1 for a channel, so none spills into the next byte.
                pixels[pixel] = (uint)light.X | (uint)light.Y << 8 | (uint)light.Z << 16 | 0xff000000;
            }
        }

        // Keeps the stretch of a row where a share is not negative.
        static void Cut(float start, float step, ref float from, ref float to)
        {
            // A growing share limits the left end, a falling one the right end: start -2 and step
            // 0.5 leave x from 4 on. A share that stays negative empties the row.
            if (step > 1e-9f) from = MathF.Max(from, -start / step);
            else if (step < -1e-9f) to = MathF.Min(to, -start / step);
            else if (start < 0) to = -1;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector3 Light(Vector3 normal, Vector3 colour, Surface surface)
    {
        // The light reaches a little round the form: a normal straight towards it gives 1, one at
        // right angles 0.2, and from a dot product of -0.25 on there is none.
        float lit = MathF.Max((Vector3.Dot(normal, key) + 0.25f) / 1.25f, 0);
        var light = Vector3.Lerp(below, above, normal.Y * 0.5f + 0.5f) + warm * lit;
        if (surface.Glow > 0) light = Vector3.Lerp(light, Vector3.One * 1.05f, surface.Glow / 255f);
        // Shine points halfway between the light and the camera. The steps below raise the value
        // to the power of 24, which keeps the spot small: 0.9 falls to about 0.08.
        float glint = MathF.Max(Vector3.Dot(normal, shine), 0);
        glint *= glint;
        glint *= glint;
        glint *= glint;
        glint *= glint * glint;
        // Colours grow richer in the shade instead of grey.
        colour = Vector3.Lerp(colour, colour * colour, 0.36f * (1 - lit));
        return Vector3.Min(colour * light + new Vector3(glint * (0.08f + surface.Gloss / 255f * 0.6f)), Vector3.One);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    Vector4[] Shrink()
    {
        var picture = new Vector4[size * size];
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                uint red = 0, green = 0, blue = 0, cover = 0;
                for (int fine = 0; fine < Fine * Fine; fine++)
                {
                    // Counts through the square row by row: 5 is row 1, column 2.
                    uint pixel = pixels[(y * Fine + fine / Fine) * side + x * Fine + fine % Fine];
                    if (pixel == 0) continue;
                    (red, green, blue, cover) = (red + (pixel & 255), green + (pixel >> 8 & 255), blue + (pixel >> 16 & 255), cover + 255);
                }
                // Empty fine pixels count as zero in the colours too, so these come out multiplied
                // by cover: three white ones of nine give 765 / 2295, a third, in all four
                // numbers.
                if (cover > 0) picture[y * size + x] = new Vector4(red, green, blue, cover) / (Fine * Fine * 255);
            }
        return picture;
    }

    /// <summary>Puts the white rim and, a little lower, the soft shade behind a picture.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static byte[] CutOut(Vector4[] picture, int size, float rim)
    {
        int reach = (int)MathF.Ceiling(rim);
        var wide = new float[size * size];
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                float cover = picture[y * size + x].W;
                // A pixel with covered neighbours on all four sides can be left out: for any place
                // outside, one of the covered pixels nearer to it spreads at least as much.
                if (cover == 0 || cover == 1 && IsInside(x, y)) continue;
                for (int dy = Math.Max(-reach, -y); dy <= Math.Min(reach, size - 1 - y); dy++)
                    for (int dx = Math.Max(-reach, -x); dx <= Math.Min(reach, size - 1 - x); dx++)
                    {
                        // Full up to half a pixel inside the rim's width, then fading within one
                        // pixel: with a rim of 2.2, distance 1 gives 1, distance 2 gives 0.7 and
                        // distance 3 nothing.
                        float near = Math.Clamp(rim + 0.5f - MathF.Sqrt(dx * dx + dy * dy), 0, 1) * cover;
                        ref float at = ref wide[(y + dy) * size + x + dx];
                        if (near > at) at = near;
                    }
            }
        // Fills in the inner pixels left out above; otherwise the shade would be blurred from a
        // hollow form.
        for (int i = 0; i < wide.Length; i++) wide[i] = MathF.Max(wide[i], picture[i].W);
        var soft = Blur(Blur(wide, size, reach), size, reach);
        int drop = Math.Max(1, size / 80);
        for (int y = 0; y < size; y++)
            for (int x = 0; x < size; x++)
            {
                int i = y * size + x;
                float shade = y >= drop ? soft[i - drop * size] * 0.34f : 0;
                // White rim over brown shade, both multiplied by their cover. The picture then
                // goes on top and hides them as far as it covers.
                var back = new Vector4(new Vector3(0.42f, 0.24f, 0.16f) * shade, shade) * (1 - wide[i]) + new Vector4(wide[i]);
                picture[i] += back * (1 - picture[i].W);
            }
        return Pack(picture);

        // Pixels at the picture's edge never count as inside, which also keeps the neighbours'
        // indices in range.
        bool IsInside(int x, int y) => x > 0 && y > 0 && x < size - 1 && y < size - 1 && picture[y * size + x - 1].W == 1
            && picture[y * size + x + 1].W == 1 && picture[(y - 1) * size + x].W == 1 && picture[(y + 1) * size + x].W == 1;
    }

    /// <summary>The mean of the square round each pixel.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static float[] Blur(float[] from, int size, int reach)
    {
        var (across, both) = (new float[from.Length], new float[from.Length]);
        for (int pass = 0; pass < 2; pass++)
        {
            // First along the rows, then down the columns of that result: together they give the
            // mean of the square at far less cost.
            var (source, target, step, row) = pass == 0 ? (from, across, 1, size) : (across, both, size, 1);
            for (int line = 0; line < size; line++)
            {
                float sum = 0;
                // Starts before the line so that the sum already holds the right half of the
                // window when the first pixel is written. Each step then adds one value and drops
                // one.
                for (int i = -reach; i < size; i++)
                {
                    if (i + reach < size) sum += source[line * row + (i + reach) * step];
                    if (i - reach - 1 >= 0) sum -= source[line * row + (i - reach - 1) * step];
                    // Divides by the full width at the ends as well, so what lies outside counts
                    // as empty.
                    if (i >= 0) target[line * row + i * step] = sum / (2 * reach + 1);
                }
            }
        }
        return both;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static byte[] Pack(Vector4[] picture)
    {
        var bytes = new byte[picture.Length * 4];
        for (int i = 0; i < picture.Length; i++)
        {
            // The half rounds to the nearest byte, as the cast cuts off: 0.5 becomes 128, and 1
            // stays 255.
            var pixel = Vector4.Clamp(picture[i], Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
            (bytes[i * 4], bytes[i * 4 + 1], bytes[i * 4 + 2], bytes[i * 4 + 3]) = ((byte)pixel.X, (byte)pixel.Y, (byte)pixel.Z, (byte)pixel.W);
        }
        return bytes;
    }
}
