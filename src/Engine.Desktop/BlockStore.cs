using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>Where a mesh lies in the store.</summary>
struct StoredMesh
{
    public int Shelf, FirstCorner, CornerRoom, FirstIndex, IndexRoom;
    public CardPart[] Parts, Large;
}

/// <summary>Many meshes on few shelves, each a buffer: any number of those on one shelf is drawn in one call.</summary>
sealed unsafe class BlockStore(GL gl)
{
    /// <summary>Small enough that the frame which needs a new one does not wait for its memory. Most meshes have fewer than three indices for each corner.</summary>
    const int ShelfCorners = 1 << 17, ShelfIndices = ShelfCorners * 3;

    readonly List<MeshBuffer> shelves = [];
    readonly List<StoredMesh> free = [];
    // What is left of the newest shelf.
    StoredMesh rest;

    /// <summary>Puts a mesh in, at its old place when it fits there.</summary>
    public void Put(ref StoredMesh stored, CardMesh mesh)
    {
        if (!Fits(stored, mesh.Corners.Length, mesh.Indices.Length))
        {
            if (stored.CornerRoom > 0) free.Add(stored);
            // Room to grow: what is built and sold changes the same blocks again and again.
            stored = Take(mesh.Corners.Length * 5 / 4, mesh.Indices.Length * 5 / 4);
        }
        (stored.Parts, stored.Large) = (mesh.Parts, mesh.Large);
        if (mesh.Triangles == 0) return;
        gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, shelves[stored.Shelf].Corners);
        gl.BufferSubData<CardCorner>(BufferTargetARB.CopyWriteBuffer, stored.FirstCorner * sizeof(CardCorner), mesh.Corners);
        gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, shelves[stored.Shelf].Indices);
        gl.BufferSubData<int>(BufferTargetARB.CopyWriteBuffer, stored.FirstIndex * sizeof(int), mesh.Indices);
    }

    /// <summary>The smallest free place that is large enough, or a new one.</summary>
    StoredMesh Take(int corners, int indices)
    {
        int best = -1;
        for (int i = 0; i < free.Count; i++)
            if (Fits(free[i], corners, indices) && (best < 0 || free[i].CornerRoom < free[best].CornerRoom)) best = i;
        if (best >= 0)
        {
            var place = free[best];
            free.RemoveAt(best);
            return place;
        }
        if (!Fits(rest, corners, indices))
        {
            free.Add(rest);
            rest = AddShelf(Math.Max(corners, ShelfCorners), Math.Max(indices, ShelfIndices));
        }
        var taken = rest with { CornerRoom = corners, IndexRoom = indices };
        rest = rest with
        {
            FirstCorner = rest.FirstCorner + corners,
            CornerRoom = rest.CornerRoom - corners,
            FirstIndex = rest.FirstIndex + indices,
            IndexRoom = rest.IndexRoom - indices,
        };
        return taken;
    }

    StoredMesh AddShelf(int corners, int indices)
    {
        var shelf = new MeshBuffer(gl);
        shelves.Add(shelf);
        gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, shelf.Corners);
        gl.BufferData(BufferTargetARB.CopyWriteBuffer, (nuint)(corners * sizeof(CardCorner)), null, BufferUsageARB.DynamicDraw);
        gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, shelf.Indices);
        gl.BufferData(BufferTargetARB.CopyWriteBuffer, (nuint)(indices * sizeof(int)), null, BufferUsageARB.DynamicDraw);
        return new() { Shelf = shelves.Count - 1, CornerRoom = corners, IndexRoom = indices };
    }

    static bool Fits(in StoredMesh room, int corners, int indices) => corners <= room.CornerRoom && indices <= room.IndexRoom;

    /// <summary>Its place may be taken by another mesh.</summary>
    public void Free(in StoredMesh stored) => free.Add(stored);

    /// <summary>The next call draws from this shelf, for the things whose numbers lie in the bound buffer from that place on.</summary>
    public void BindFor(int shelf, int firstThing) => shelves[shelf].BindFor(firstThing);

    /// <summary>Draws the parts in one call for each shelf. The bound buffer of thing numbers begins with 0, the world itself.</summary>
    /// <returns>The numbers of calls and triangles.</returns>
    public (int Calls, int Triangles) Draw(PartList parts)
    {
        int calls = 0;
        for (int i = 0; i < parts.Shelves.Count; i++)
        {
            var (counts, places, bases) = parts.Shelves[i];
            if (counts.Count == 0) continue;
            BindFor(i, firstThing: 0);
            fixed (uint* count = CollectionsMarshal.AsSpan(counts))
            fixed (nint* place = CollectionsMarshal.AsSpan(places))
            fixed (int* corner = CollectionsMarshal.AsSpan(bases))
                gl.MultiDrawElementsBaseVertex(PrimitiveType.Triangles, count, DrawElementsType.UnsignedInt, (void**)place, (uint)counts.Count, corner);
            calls++;
        }
        return (calls, parts.Triangles);
    }
}

/// <summary>Parts of stored meshes, shelf by shelf as the graphics card reads them; listed anew each frame without allocating.</summary>
sealed class PartList
{
    public List<(List<uint> Counts, List<nint> Places, List<int> Corners)> Shelves { get; } = [];
    public int Triangles { get; private set; }

    public void Clear()
    {
        foreach (var (counts, places, corners) in Shelves)
        {
            counts.Clear();
            places.Clear();
            corners.Clear();
        }
        Triangles = 0;
    }

    public void Add(in StoredMesh mesh, CardPart part)
    {
        if (part.Count == 0) return;
        while (Shelves.Count <= mesh.Shelf) Shelves.Add(([], [], []));
        var (counts, places, corners) = Shelves[mesh.Shelf];
        counts.Add((uint)part.Count);
        places.Add((mesh.FirstIndex + part.First) * sizeof(int));
        corners.Add(mesh.FirstCorner);
        Triangles += part.Count / 3;
    }

    public void Add(PartList others)
    {
        while (Shelves.Count < others.Shelves.Count) Shelves.Add(([], [], []));
        for (int i = 0; i < others.Shelves.Count; i++)
        {
            Shelves[i].Counts.AddRange(others.Shelves[i].Counts);
            Shelves[i].Places.AddRange(others.Shelves[i].Places);
            Shelves[i].Corners.AddRange(others.Shelves[i].Corners);
        }
        Triangles += others.Triangles;
    }
}
