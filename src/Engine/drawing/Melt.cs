/*
 * Bakes placed meshes into one set of corners and index lists, moving positions into world space
 * and painting colours in on the way. Clear starts a new collection, Begin readies the numbering
 * for a mesh, Add takes its triangles, and Finish copies the result out, so the collector can be
 * cleared and filled again. The numbering knows only corner indices, so Begin must come before
 * each mesh, each further placing of the same mesh, and the first Add after Clear.
 */
using System.Numerics;

namespace Engine;

/// <summary>Collects the triangles of many things that stand in the world into one mesh. Serves for any number of them, one by one.</summary>
sealed class Melt
{
    readonly List<CardCorner> corners = [];
    readonly List<List<int>> parts = [];
    /// <summary>
    /// Places in use since Clear; parts may hold more lists, kept empty for reuse. A skipped place
    /// still becomes an empty part.
    /// </summary>
    int partCount;
    // For each corner of the present thing its number here, or -1.
    int[] numbers = [];
    Vector3 low = new(float.MaxValue), high = new(float.MinValue);

    public Bounds Bounds => corners.Count == 0 ? default : new(low, high);

    public void Clear()
    {
        corners.Clear();
        foreach (var part in parts) part.Clear();
        (partCount, low, high) = (0, new(float.MaxValue), new(float.MinValue));
    }

    /// <summary>The next triangles come from this mesh.</summary>
    public void Begin(CardMesh mesh)
    {
        if (numbers.Length < mesh.Corners.Length) numbers = new int[mesh.Corners.Length];
        Array.Fill(numbers, -1, 0, mesh.Corners.Length);
    }

    /// <param name="cut">Takes only triangles whose middle lies on this ground: low x and z, high x and z.</param>
    public void Add(int place, CardMesh mesh, int part, in Matrix4x4 world, Colour tint, Colour own, Vector4? cut)
    {
        while (parts.Count <= place) parts.Add([]);
        partCount = Math.Max(partCount, place + 1);
        var into = parts[place];
        var (first, count) = part < 0 ? (0, mesh.Indices.Length) : (mesh.Parts[part].First, mesh.Parts[part].Count);
        // Mirroring reverses the turning order, so b and c are swapped below to keep the outside
        // facing out.
        bool isMirrored = world.GetDeterminant() < 0;
        for (int i = first; i < first + count; i += 3)
        {
            var (a, b, c) = (mesh.Indices[i], mesh.Indices[i + 1], mesh.Indices[i + 2]);
            if (cut is { } ground)
            {
                var middle = Vector3.Transform((mesh.Corners[a].Position + mesh.Corners[b].Position + mesh.Corners[c].Position) / 3, world);
                // Low edges count as inside and high ones as outside, so a triangle on the border
                // of two adjoining grounds falls to just one.
                if (middle.X < ground.X || middle.Z < ground.Y || middle.X >= ground.Z || middle.Z >= ground.W) continue;
            }
            into.Add(NumberOf(mesh, a, world, tint, own));
            into.Add(NumberOf(mesh, isMirrored ? c : b, world, tint, own));
            into.Add(NumberOf(mesh, isMirrored ? b : c, world, tint, own));
        }
    }

    /// <summary>
    /// Adds a corner at its first use and afterwards returns the same number, so triangles share it
    /// with the pose and colours of that first use.
    /// </summary>
    int NumberOf(CardMesh mesh, int index, in Matrix4x4 world, Colour tint, Colour own)
    {
        if (numbers[index] >= 0) return numbers[index];
        var corner = mesh.Corners[index];
        corner.Position = Vector3.Transform(corner.Position, world);
        corner.Normal = corner.Push = CardCorner.Pack(Maths.Normalised(Vector3.TransformNormal(CardCorner.Unpack(corner.Normal), world)));
        if (tint != Colour.White || own != Colour.White) corner.Colour = Paint(corner, tint, own);
        // The tint is in the colour now; a share left here would let it count twice.
        corner.Surface = corner.Surface with { Tint = 0 };
        (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
        corners.Add(corner);
        return numbers[index] = corners.Count - 1;
    }

    static uint Paint(in CardCorner corner, Colour tint, Colour own)
    {
        // A share of 51 is 0.2, so a tint channel of 0.5 multiplies by 0.9; own always counts in
        // full.
        float share = corner.Surface.Tint / 255f;
        var colour = new Vector4(corner.Colour & 255, corner.Colour >> 8 & 255, corner.Colour >> 16 & 255, corner.Colour >> 24) / 255;
        return Colour.From(colour * Vector4.Lerp(Vector4.One, tint.Vector with { W = 1 }, share) * own.Vector).Packed;
    }

    public CardMesh Finish()
    {
        var ranges = new CardPart[partCount];
        int total = 0;
        // Counts of 6, 0 and 3 give starts 0, 6 and 6 and a total of 9.
        for (int i = 0; i < ranges.Length; total += ranges[i++].Count) ranges[i] = new(total, parts[i].Count);
        var indices = new int[total];
        for (int i = 0; i < ranges.Length; i++) parts[i].CopyTo(indices, ranges[i].First);
        return new([.. corners], indices, ranges);
    }
}
