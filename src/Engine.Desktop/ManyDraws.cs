using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>Collects what is drawn with the same material from one store, and sends it in one call for each shelf where the graphics driver can do that.</summary>
sealed unsafe class ManyDraws(GL gl, BlockStore store)
{
    /// <summary>As the graphics card reads it.</summary>
    [StructLayout(LayoutKind.Sequential)]
    public readonly record struct Command(uint Indices, uint Things, uint FirstIndex, int FirstCorner, uint FirstThing);

    readonly List<List<Command>> shelves = [];
    readonly uint buffer = gl.GenBuffer();

    public bool IsSupported { get; } = (gl.GetInteger(GLEnum.MajorVersion), gl.GetInteger(GLEnum.MinorVersion)) is ( > 4, _) or (4, >= 3);

    public void Add(int shelf, Command command)
    {
        while (shelves.Count <= shelf) shelves.Add([]);
        shelves[shelf].Add(command);
    }

    /// <returns>The numbers of calls and triangles.</returns>
    public (int Calls, int Triangles) Send()
    {
        int calls = 0, triangles = 0;
        for (int i = 0; i < shelves.Count; i++)
        {
            var commands = shelves[i];
            if (commands.Count == 0) continue;
            foreach (var command in commands) triangles += (int)(command.Indices / 3 * command.Things);
            gl.BindBuffer(BufferTargetARB.DrawIndirectBuffer, buffer);
            gl.BufferData<Command>(BufferTargetARB.DrawIndirectBuffer, CollectionsMarshal.AsSpan(commands), BufferUsageARB.StreamDraw);
            store.BindFor(i, firstThing: 0);
            gl.MultiDrawElementsIndirect(PrimitiveType.Triangles, DrawElementsType.UnsignedInt, null, (uint)commands.Count, 0);
            commands.Clear();
            calls++;
        }
        return (calls, triangles);
    }
}
