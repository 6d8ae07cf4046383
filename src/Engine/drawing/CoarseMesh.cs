using System.Numerics;

namespace Engine;

/// <summary>Makes the coarse form of a mesh: corners that lie close together, face alike and have like colours become one.</summary>
static class CoarseMesh
{
    const int FewTriangles = 60;
    // Thin bars would collapse in large cells; a shape that loses more than this of its surface is tried with smaller ones.
    const float KeptSurface = 0.8f, WorthIt = 0.6f;

    public static CardMesh Of(CardMesh fine)
    {
        if (fine.Triangles < FewTriangles || fine.ShapeCount > 0) return fine;
        float surface = SurfaceOf(fine);
        foreach (int cells in (ReadOnlySpan<int>)[4, 6, 9, 14])
        {
            var coarse = Melt(fine, cells);
            if (coarse.Triangles > fine.Triangles * WorthIt) break;
            if (SurfaceOf(coarse) > surface * KeptSurface) return coarse;
        }
        return fine;
    }

    static CardMesh Melt(CardMesh fine, int cells)
    {
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (ref readonly var corner in fine.Corners.AsSpan()) (low, high) = (Vector3.Min(low, corner.Position), Vector3.Max(high, corner.Position));
        var size = high - low;
        // Cells of a flat thing stay as wide as they are long, so that its edge keeps its thickness.
        float widest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        var cell = Vector3.Max(size / cells, new Vector3(widest / cells / 3)) + new Vector3(1e-6f);

        // All corners of a cell stand at one place; those that face elsewhere or have another colour stay their own.
        var places = new Dictionary<int, (Vector3 Sum, int Count)>();
        var numbers = new Dictionary<long, int>();
        var merged = new int[fine.Corners.Length];
        var kept = new List<CardCorner>();
        var cellsOf = new List<int>();
        for (int i = 0; i < merged.Length; i++)
        {
            ref readonly var corner = ref fine.Corners[i];
            var at = (corner.Position - low) / cell;
            int place = (int)at.X | (int)at.Y << 8 | (int)at.Z << 16;
            var (sum, count) = places.GetValueOrDefault(place);
            places[place] = (sum + corner.Position, count + 1);
            long look = (long)Facing(CardCorner.Unpack(corner.Normal)) << 32 | (long)(corner.Colour & 0xe0e0e0) << 36 | (long)corner.Joints.First << 24;
            if (!numbers.TryGetValue(look | (uint)place, out int number))
            {
                numbers[look | (uint)place] = number = kept.Count;
                kept.Add(corner);
                cellsOf.Add(place);
            }
            merged[i] = number;
        }
        var corners = kept.ToArray();
        for (int i = 0; i < corners.Length; i++)
        {
            var (sum, count) = places[cellsOf[i]];
            corners[i].Position = sum / count;
        }

        var indices = new List<int>(fine.Indices.Length / 4);
        var parts = new CardPart[fine.Parts.Length];
        for (int p = 0; p < parts.Length; p++)
        {
            var (first, count) = (fine.Parts[p].First, indices.Count);
            for (int i = first; i < first + fine.Parts[p].Count; i += 3)
            {
                var (a, b, c) = (merged[fine.Indices[i]], merged[fine.Indices[i + 1]], merged[fine.Indices[i + 2]]);
                if (cellsOf[a] != cellsOf[b] && cellsOf[b] != cellsOf[c] && cellsOf[c] != cellsOf[a]) indices.AddRange([a, b, c]);
            }
            parts[p] = new(count, indices.Count - count);
        }
        return new(corners, [.. indices], parts);
    }

    /// <summary>One of six directions.</summary>
    static int Facing(Vector3 normal)
    {
        var size = Vector3.Abs(normal);
        return size.X > size.Y && size.X > size.Z ? normal.X > 0 ? 0 : 1 : size.Y > size.Z ? normal.Y > 0 ? 2 : 3 : normal.Z > 0 ? 4 : 5;
    }

    static float SurfaceOf(CardMesh mesh)
    {
        float sum = 0;
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            var (a, b, c) = (mesh.Corners[mesh.Indices[i]].Position, mesh.Corners[mesh.Indices[i + 1]].Position, mesh.Corners[mesh.Indices[i + 2]].Position);
            sum += Vector3.Cross(b - a, c - a).Length();
        }
        return sum;
    }
}
