using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>What one drawn copy of a mesh needs: its place, its tint and where its joints begin.</summary>
readonly record struct MeshCopy(Vector4 Row0, Vector4 Row1, Vector4 Row2, Vector4 Tint);

/// <summary>A mesh in video memory with the copies of it that each view of this frame shows.</summary>
sealed unsafe class MeshBuffer(GL gl)
{
    [StructLayout(LayoutKind.Sequential)]
    readonly record struct Corner(Vector3 Position, Vector3 Normal, uint Colour, Surface Surface, JointShare Joints, byte Rest);

    readonly uint array = gl.GenVertexArray(), corners = gl.GenBuffer(), indices = gl.GenBuffer();
    int version = -1, indexCount;

    public CopyList[] Views { get; } = [new(), new()];
    public Vector3 Centre { get; private set; }
    public float Radius { get; private set; }
    public int Triangles => indexCount / 3;

    public void Follow(Mesh mesh)
    {
        if (version == mesh.Version) return;
        version = mesh.Version;
        (Centre, Radius) = (mesh.Centre, (mesh.High - mesh.Low).Length() / 2);
        var packed = new Corner[mesh.Corners.Count];
        for (int i = 0; i < packed.Length; i++)
            packed[i] = new(mesh.Corners[i], mesh.Normals[i], mesh.Colours.Count > i ? mesh.Colours[i] : uint.MaxValue,
                mesh.Surfaces.Count > i ? mesh.Surfaces[i] : default, mesh.Joints.Count > i ? mesh.Joints[i] : default, 0);
        int[] triangles = [.. mesh.Parts.SelectMany(part => part)];
        indexCount = triangles.Length;

        uint size = (uint)sizeof(Corner);
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, corners);
        gl.BufferData<Corner>(BufferTargetARB.ArrayBuffer, packed, BufferUsageARB.StaticDraw);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        gl.BufferData<int>(BufferTargetARB.ElementArrayBuffer, triangles, BufferUsageARB.StaticDraw);
        gl.VertexAttribPointer(0, 3, VertexAttribPointerType.Float, false, size, (void*)0);
        gl.VertexAttribPointer(1, 3, VertexAttribPointerType.Float, false, size, (void*)12);
        for (uint i = 0; i < 3; i++) gl.VertexAttribPointer(2 + i, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)(24 + 4 * i));
        for (uint i = 0; i < 9; i++) gl.EnableVertexAttribArray(i);
        for (uint i = 5; i < 9; i++) gl.VertexAttribDivisor(i, 1);
    }

    /// <summary>Draws copies that lie in the bound buffer from the given place on.</summary>
    public void Draw(int first, int count)
    {
        uint size = (uint)sizeof(MeshCopy);
        gl.BindVertexArray(array);
        for (uint i = 0; i < 4; i++) gl.VertexAttribPointer(5 + i, 4, VertexAttribPointerType.Float, false, size, (void*)(first * size + i * 16));
        gl.DrawElementsInstanced(PrimitiveType.Triangles, (uint)indexCount, DrawElementsType.UnsignedInt, null, (uint)count);
    }
}

/// <summary>A list that is filled anew each frame without allocating.</summary>
sealed class CopyList
{
    MeshCopy[] items = new MeshCopy[8];

    public int Count { get; private set; }
    /// <summary>Where the list lies in the frame's buffer.</summary>
    public int Start { get; set; }
    public ReadOnlySpan<MeshCopy> Items => items.AsSpan(0, Count);

    public void Clear() => Count = 0;

    public void Add(in MeshCopy item)
    {
        if (Count == items.Length) Array.Resize(ref items, Count * 2);
        items[Count++] = item;
    }
}
