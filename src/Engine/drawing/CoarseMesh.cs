using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Makes the coarse form of a mesh. Each piece that is connected in itself becomes simpler on its own: corners that lie
/// close together, face alike and have like colours become one. So a window stays before its wall and a pole stays a pole.
/// Who makes many uses the same maker: its memory serves all of them.
/// </summary>
sealed class CoarseMesh
{
    const int FewTriangles = 24;
    /// <summary>Metres: smaller pieces throw no shadow that could be seen from afar.</summary>
    const float LargeReach = 0.45f;
    const float LargestRound = 2.5f;
    /// <summary>Metres.</summary>
    const float LeastDetail = 0.002f;
    /// <summary>The letters of signs and whatever else glows keep details that are so much finer.</summary>
    const float ReadFromAfar = 0.25f;

    struct Piece
    {
        public Vector3 Low, High;
        public bool Glows;
        public float Reach => (High - Low).Length() / 2;
    }

    readonly Dictionary<(Vector3, uint), int> paintedAt = [];
    // For each corner the number of one corner of its piece, and the pieces by that number.
    int[] pieceOf = [];
    Piece[] pieces = [];
    // Corners of a cell share their place; those that face elsewhere or have another colour stay their own.
    readonly Dictionary<long, int> cells = [], numbers = [];
    readonly List<(Vector3 Sum, int Count)> places = [];
    readonly List<CardCorner> corners = [];
    readonly List<Vector3> normals = [];
    readonly List<int> cellOf = [], indices = [];
    int[] merged = [];

    /// <summary>Two forms for the price of little more than one.</summary>
    /// <param name="detail">Metres: finer details are evened out, and pieces that are smaller go.</param>
    public (CardMesh, CardMesh) Of(CardMesh fine, float detail, float other)
    {
        if (fine.Triangles < FewTriangles) return (fine, fine);
        FindPieces(fine);
        return (Of(fine, detail), Of(fine, other));
    }

    CardMesh Of(CardMesh fine, float detail)
    {
        cells.Clear();
        numbers.Clear();
        places.Clear();
        corners.Clear();
        normals.Clear();
        cellOf.Clear();
        indices.Clear();
        for (int i = 0; i < fine.Corners.Length; i++)
        {
            ref readonly var corner = ref fine.Corners[i];
            ref int cell = ref CollectionsMarshal.GetValueRefOrAddDefault(cells, (long)pieceOf[i] << 30 | (uint)CellOf(pieces[pieceOf[i]], corner.Position, detail), out bool isKnown);
            if (!isKnown)
            {
                cell = places.Count;
                places.Add(default);
            }
            var (sum, count) = places[cell];
            places[cell] = (sum + corner.Position, count + 1);
            var normal = CardCorner.Unpack(corner.Normal);
            uint look = (uint)Facing(normal) | corner.Colour & 0xc0c0c0 | (uint)corner.Joints.First << 24;
            ref int number = ref CollectionsMarshal.GetValueRefOrAddDefault(numbers, (long)cell << 32 | look, out isKnown);
            if (!isKnown)
            {
                number = corners.Count;
                corners.Add(corner);
                normals.Add(default);
                cellOf.Add(cell);
            }
            // A flat side keeps its own direction, whatever its rounded rim does.
            normals[number] += normal * (Straightness(normal) > 0.98f ? 1000 : 1);
            merged[i] = number;
        }
        var kept = corners.ToArray();
        for (int i = 0; i < kept.Length; i++)
        {
            var (sum, count) = places[cellOf[i]];
            kept[i].Position = sum / count;
            kept[i].Normal = kept[i].Push = CardCorner.Pack(Maths.Normalised(normals[i]));
        }

        var (parts, large) = (new CardPart[fine.Parts.Length], new CardPart[fine.Parts.Length]);
        for (int p = 0; p < parts.Length; p++)
        {
            int first = indices.Count;
            AddTriangles(fine.Parts[p], isLarge: true);
            large[p] = new(first, indices.Count - first);
            AddTriangles(fine.Parts[p], isLarge: false);
            parts[p] = new(first, indices.Count - first);
        }
        // All of it is small, like the fruits of a tree: what remains of them is coarse too.
        if (indices.Count == 0) return detail > LeastDetail ? Of(fine, detail / 2) : fine;
        return new(kept, [.. indices], parts) { Large = large, ShapeCount = fine.ShapeCount, Shapes = ShapesOf(fine) };

        void AddTriangles(CardPart part, bool isLarge)
        {
            for (int i = part.First; i < part.First + part.Count; i += 3)
            {
                ref readonly var piece = ref pieces[pieceOf[fine.Indices[i]]];
                float reach = piece.Reach;
                if (reach < (piece.Glows ? detail * ReadFromAfar : detail) || reach >= LargeReach != isLarge) continue;
                var (a, b, c) = (merged[fine.Indices[i]], merged[fine.Indices[i + 1]], merged[fine.Indices[i + 2]]);
                if (cellOf[a] != cellOf[b] && cellOf[b] != cellOf[c] && cellOf[c] != cellOf[a]) indices.AddRange([a, b, c]);
            }
        }
    }

    /// <summary>Each shape moves and turns a cell like the mean of its corners.</summary>
    Vector4[] ShapesOf(CardMesh fine)
    {
        if (fine.ShapeCount == 0) return [];
        var sums = new Vector4[fine.ShapeCount * places.Count * 2];
        for (int i = 0; i < fine.Shapes.Length; i++)
        {
            var (shape, corner) = Math.DivRem(i / 2, fine.Corners.Length);
            sums[(shape * places.Count + cellOf[merged[corner]]) * 2 + i % 2] += fine.Shapes[i];
        }
        var shapes = new Vector4[fine.ShapeCount * cellOf.Count * 2];
        for (int i = 0; i < shapes.Length; i++)
        {
            var (shape, corner) = Math.DivRem(i / 2, cellOf.Count);
            shapes[i] = sums[(shape * places.Count + cellOf[corner]) * 2 + i % 2] / places[cellOf[corner]].Count;
        }
        return shapes;
    }

    /// <summary>Cells are as wide as the details that go, but thin things keep their two sides.</summary>
    static int CellOf(in Piece piece, Vector3 at, float detail)
    {
        // Crowns of trees may lose more than small things; whatever is larger still, like hills, may not.
        if (piece.Reach is > 1 and < LargestRound) detail *= piece.Reach;
        if (piece.Glows) detail *= ReadFromAfar;
        return Along(piece.Low.X, piece.High.X, at.X) | Along(piece.Low.Y, piece.High.Y, at.Y) << 10 | Along(piece.Low.Z, piece.High.Z, at.Z) << 20;

        int Along(float low, float high, float here)
        {
            float length = high - low;
            if (length < 1e-4f) return 0;
            int count = Math.Clamp((int)(length / detail / 1.5f), 1, 1000);
            // The outer cells are half as wide, so that the outline stays where it is.
            return (int)MathF.Round((here - low) / length * count);
        }
    }

    void FindPieces(CardMesh mesh)
    {
        int count = mesh.Corners.Length;
        if (pieceOf.Length < count) (pieceOf, pieces, merged) = (new int[count], new Piece[count], new int[count]);
        // Things that touch are told apart by their paint.
        paintedAt.Clear();
        for (int i = 0; i < count; i++)
        {
            ref int first = ref CollectionsMarshal.GetValueRefOrAddDefault(paintedAt, (mesh.Corners[i].Position, mesh.Corners[i].Colour), out bool isKnown);
            if (!isKnown) first = i;
            pieceOf[i] = first;
        }
        for (int i = 0; i < mesh.Indices.Length; i += 3)
        {
            int first = Top(mesh.Indices[i]);
            pieceOf[Top(mesh.Indices[i + 1])] = first;
            pieceOf[Top(mesh.Indices[i + 2])] = first;
        }
        Array.Fill(pieces, new Piece { Low = new(float.MaxValue), High = new(float.MinValue) }, 0, count);
        for (int i = 0; i < count; i++)
        {
            ref var piece = ref pieces[pieceOf[i] = Top(i)];
            var at = mesh.Corners[i].Position;
            (piece.Low, piece.High) = (Vector3.Min(piece.Low, at), Vector3.Max(piece.High, at));
            piece.Glows |= mesh.Corners[i].Surface.Glow > 0;
        }

        int Top(int corner)
        {
            while (pieceOf[corner] != corner) corner = pieceOf[corner] = pieceOf[pieceOf[corner]];
            return corner;
        }
    }

    static float Straightness(Vector3 normal) => MathF.Max(MathF.Abs(normal.X), MathF.Max(MathF.Abs(normal.Y), MathF.Abs(normal.Z)));

    /// <summary>One of six directions.</summary>
    static int Facing(Vector3 normal)
    {
        var size = Vector3.Abs(normal);
        return size.X > size.Y && size.X > size.Z ? normal.X > 0 ? 0 : 1 : size.Y > size.Z ? normal.Y > 0 ? 2 : 3 : normal.Z > 0 ? 4 : 5;
    }
}
