using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>Where a mesh lies in the store.</summary>
struct StoredMesh
{
    public int FirstCorner, CornerRoom, FirstIndex, IndexRoom;
    public CardPart[] Parts, Large;
}

/// <summary>Many meshes in one buffer: any number of them is drawn in one call.</summary>
/// <param name="firstRoom">Corners that fit in without moving house.</param>
sealed unsafe class BlockStore(GL gl, int firstRoom) : IDisposable
{
    /// <summary>About so many in all that the game draws.</summary>
    const int IndicesOfCorner = 3;

    readonly MeshBuffer buffer = new(gl);
    readonly List<StoredMesh> free = [];
    int cornerRoom, indexRoom, corners, indices;

    /// <summary>Puts a mesh in, at its old place when it fits there.</summary>
    public void Put(ref StoredMesh stored, CardMesh mesh)
    {
        if (!Fits(stored, mesh))
        {
            if (stored.CornerRoom > 0) free.Add(stored);
            stored = TakeFree(mesh);
        }
        if (!Fits(stored, mesh))
        {
            // Room to grow: what is built and sold changes the same blocks again and again.
            (stored.CornerRoom, stored.IndexRoom) = (mesh.Corners.Length * 5 / 4, mesh.Indices.Length * 5 / 4);
            (stored.FirstCorner, stored.FirstIndex) = (corners, indices);
            (corners, indices) = (corners + stored.CornerRoom, indices + stored.IndexRoom);
            if (corners > cornerRoom) Grow(buffer.Corners, ref cornerRoom, Math.Max(corners * 2, firstRoom), sizeof(CardCorner));
            if (indices > indexRoom) Grow(buffer.Indices, ref indexRoom, Math.Max(indices * 2, firstRoom * IndicesOfCorner), sizeof(int));
        }
        (stored.Parts, stored.Large) = (mesh.Parts, mesh.Large);
        gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, buffer.Corners);
        gl.BufferSubData<CardCorner>(BufferTargetARB.CopyWriteBuffer, stored.FirstCorner * sizeof(CardCorner), mesh.Corners);
        gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, buffer.Indices);
        gl.BufferSubData<int>(BufferTargetARB.CopyWriteBuffer, stored.FirstIndex * sizeof(int), mesh.Indices);
    }

    /// <summary>The smallest free place that is large enough; one without room when there is none.</summary>
    StoredMesh TakeFree(CardMesh mesh)
    {
        int best = -1;
        for (int i = 0; i < free.Count; i++)
            if (Fits(free[i], mesh) && (best < 0 || free[i].CornerRoom < free[best].CornerRoom)) best = i;
        if (best < 0) return default;
        var place = free[best];
        free.RemoveAt(best);
        return place;
    }

    static bool Fits(in StoredMesh room, CardMesh mesh) => mesh.Corners.Length <= room.CornerRoom && mesh.Indices.Length <= room.IndexRoom;

    /// <summary>Its place may be taken by another mesh.</summary>
    public void Free(in StoredMesh stored) => free.Add(stored);

    /// <summary>The next call draws from here, for the things whose numbers lie in the bound buffer from that place on.</summary>
    public void BindFor(int firstThing) => buffer.BindFor(firstThing);

    void Grow(uint id, ref int room, int wanted, int size)
    {
        var (old, spare) = (room, gl.GenBuffer());
        room = wanted;
        gl.BindBuffer(BufferTargetARB.CopyReadBuffer, id);
        gl.BindBuffer(BufferTargetARB.CopyWriteBuffer, spare);
        gl.BufferData(BufferTargetARB.CopyWriteBuffer, (nuint)Math.Max(old * size, 1), null, BufferUsageARB.StreamCopy);
        gl.CopyBufferSubData(CopyBufferSubDataTarget.CopyReadBuffer, CopyBufferSubDataTarget.CopyWriteBuffer, 0, 0, (nuint)(old * size));
        gl.BufferData(BufferTargetARB.CopyReadBuffer, (nuint)(room * size), null, BufferUsageARB.DynamicDraw);
        gl.CopyBufferSubData(CopyBufferSubDataTarget.CopyWriteBuffer, CopyBufferSubDataTarget.CopyReadBuffer, 0, 0, (nuint)(old * size));
        gl.DeleteBuffer(spare);
    }

    /// <summary>Draws the parts in one call. The bound buffer of thing numbers begins with 0, the world itself.</summary>
    /// <returns>The number of triangles.</returns>
    public int Draw(PartList parts)
    {
        buffer.BindFor(firstThing: 0);
        fixed (uint* counts = parts.Counts)
        fixed (nint* places = parts.Places)
        fixed (int* bases = parts.Bases)
            gl.MultiDrawElementsBaseVertex(PrimitiveType.Triangles, counts, DrawElementsType.UnsignedInt, (void**)places, (uint)parts.Count, bases);
        return parts.Triangles;
    }

    public void Dispose() => buffer.Dispose();
}

/// <summary>Parts of stored meshes, listed anew each frame without allocating.</summary>
sealed class PartList
{
    public uint[] Counts = new uint[64];
    public nint[] Places = new nint[64];
    public int[] Bases = new int[64];

    public int Count { get; private set; }
    public int Triangles { get; private set; }

    public void Clear() => (Count, Triangles) = (0, 0);

    public void Add(in StoredMesh mesh, CardPart part)
    {
        if (part.Count == 0) return;
        if (Count == Counts.Length)
        {
            Array.Resize(ref Counts, Count * 2);
            Array.Resize(ref Places, Count * 2);
            Array.Resize(ref Bases, Count * 2);
        }
        (Counts[Count], Places[Count], Bases[Count]) = ((uint)part.Count, (mesh.FirstIndex + part.First) * sizeof(int), mesh.FirstCorner);
        Count++;
        Triangles += part.Count / 3;
    }

    public void Add(PartList others)
    {
        if (Count + others.Count > Counts.Length)
        {
            int room = Math.Max(Counts.Length * 2, Count + others.Count);
            Array.Resize(ref Counts, room);
            Array.Resize(ref Places, room);
            Array.Resize(ref Bases, room);
        }
        Array.Copy(others.Counts, 0, Counts, Count, others.Count);
        Array.Copy(others.Places, 0, Places, Count, others.Count);
        Array.Copy(others.Bases, 0, Bases, Count, others.Count);
        (Count, Triangles) = (Count + others.Count, Triangles + others.Triangles);
    }
}
