using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>A mesh in video memory: in buffers of its own or, when it belongs to a store and has no shapes, at a place there.</summary>
sealed unsafe class MeshBuffer : IDisposable
{
    const uint ThingNumber = 8;

    readonly GL gl;
    readonly BlockStore? store;
    uint array, corners, indices, shapeBuffer, shapeTexture;
    StoredMesh stored;
    CardPart[] parts = [];
    int indexCount;

    public uint Corners => corners;
    public uint Indices => indices;
    public int ShapeCount { get; private set; }
    public int CornerCount { get; private set; }

    public bool IsStored { get; private set; }
    /// <summary>Of the store.</summary>
    public int Shelf => stored.Shelf;

    public MeshBuffer(GL gl, BlockStore? store = null)
    {
        (this.gl, this.store) = (gl, store);
        if (store is null) Create();
    }

    void Create()
    {
        (array, corners, indices, shapeBuffer, shapeTexture) = (gl.GenVertexArray(), gl.GenBuffer(), gl.GenBuffer(), gl.GenBuffer(), gl.GenTexture());
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, corners);
        uint size = (uint)sizeof(CardCorner);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
        for (uint i = 1; i < 3; i++) gl.VertexAttribPointer(i, 4, VertexAttribPointerType.Byte, true, size, (void*)(8 + 4 * i));
        for (uint i = 3; i < 5; i++) gl.VertexAttribPointer(i, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)(8 + 4 * i));
        gl.VertexAttribIPointer(5, 4, VertexAttribIType.UnsignedByte, size, (void*)28);
        gl.VertexAttribPointer(6, 2, VertexAttribPointerType.Float, false, size, (void*)32);
        for (uint i = 0; i < 7; i++) gl.EnableVertexAttribArray(i);
        gl.EnableVertexAttribArray(ThingNumber);
        gl.VertexAttribDivisor(ThingNumber, 1);
    }

    public void Fill(CardMesh mesh, BufferUsageARB usage = BufferUsageARB.StaticDraw)
    {
        (parts, indexCount) = (mesh.Parts, mesh.Indices.Length);
        IsStored = store is not null && mesh.ShapeCount == 0;
        if (IsStored)
        {
            store!.Put(ref stored, mesh);
            return;
        }
        if (array == 0) Create();
        Fill(mesh.Corners, mesh.Indices, usage);
        (ShapeCount, CornerCount) = (mesh.ShapeCount, mesh.Corners.Length);
        if (ShapeCount == 0) return;
        gl.BindBuffer(BufferTargetARB.TextureBuffer, shapeBuffer);
        gl.BufferData<System.Numerics.Vector4>(BufferTargetARB.TextureBuffer, mesh.Shapes, BufferUsageARB.StaticDraw);
    }

    public void Fill(ReadOnlySpan<CardCorner> points, ReadOnlySpan<int> triangles, BufferUsageARB usage)
    {
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, corners);
        gl.BufferData(BufferTargetARB.ArrayBuffer, points, usage);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, triangles, usage);
        indexCount = triangles.Length;
    }

    /// <summary>Puts the mesh's shapes where the shader reads them.</summary>
    public void BindShapes()
    {
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Shapes);
        gl.BindTexture(TextureTarget.TextureBuffer, shapeTexture);
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, shapeBuffer);
    }

    /// <summary>Draws a part (-1: all) once for each thing whose number lies in the bound buffer from the given place on.</summary>
    /// <returns>The number of triangles.</returns>
    public int Draw(int part, int firstThing, int things) => Draw(RangeOf(part), firstThing, things);

    CardPart RangeOf(int part) => part < 0 ? new(0, indexCount) : parts[part];

    /// <summary>The same for a mesh in a store, where it waits to be drawn together with others.</summary>
    public ManyDraws.Command CommandFor(int part, int firstThing, int things)
    {
        var range = RangeOf(part);
        return new((uint)range.Count, (uint)things, (uint)(stored.FirstIndex + range.First), stored.FirstCorner, (uint)firstThing);
    }

    public int Draw(CardPart range, int firstThing, int things)
    {
        if (range.Count == 0) return 0;
        if (IsStored)
        {
            store!.BindFor(Shelf, firstThing);
            gl.DrawElementsInstancedBaseVertex(PrimitiveType.Triangles, (uint)range.Count, DrawElementsType.UnsignedInt, (void*)((stored.FirstIndex + range.First) * 4),
                (uint)things, stored.FirstCorner);
            return range.Count / 3 * things;
        }
        BindFor(firstThing);
        gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)range.Count, DrawElementsType.UnsignedInt, (void*)(range.First * 4), (uint)things);
        return range.Count / 3 * things;
    }

    /// <summary>The next call draws from here, for the things whose numbers lie in the bound buffer from that place on.</summary>
    public void BindFor(int firstThing)
    {
        gl.BindVertexArray(array);
        gl.VertexAttribIPointer(ThingNumber, 1, VertexAttribIType.Int, 4, (void*)(firstThing * 4));
    }

    public void Dispose()
    {
        if (IsStored) store!.Free(stored);
        if (array == 0) return;
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(corners);
        gl.DeleteBuffer(indices);
        gl.DeleteBuffer(shapeBuffer);
        gl.DeleteTexture(shapeTexture);
    }
}

/// <summary>Which texture the shaders find where. The interface has the first three for itself.</summary>
static class TextureUnits
{
    public const int Base = 0, Shadows = 3, Things = 4, Joints = 5, Shapes = 6, LampLight = 7, LampPlaces = 8, Depth = 9, Glow = 10, Distance = 11;
}
