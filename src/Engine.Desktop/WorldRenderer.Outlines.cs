/*
 * Marks the shapes of chosen renderers in the stencil buffer, then paints their widened forms
 * where no mark is. GatherOutlined has to follow Gather, which may empty the table of things and
 * makes it longer than the moving ones need. SortSeeThrough then writes the gathered numbers from
 * firstOutlined on. Both drawing passes find a number by its index in the list, so the list must
 * not change in between.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>A line of constant width on the screen round single things: first all marks, then the lines round them.</summary>
sealed unsafe partial class WorldRenderer
{
    readonly List<(MeshRenderer Renderer, int Number)> outlined = [];

    /// <summary>Things that were melted into blocks get a row of their own behind the moving ones.</summary>
    void GatherOutlined()
    {
        outlined.Clear();
        int row = MeshRenderer.Moving.Count + 1;
        foreach (var renderer in MeshRenderer.Outlined)
        {
            if (!renderer.IsRunning || renderer.Mesh is not { Corners.Count: > 0 } mesh) continue;
            int number = renderer.Place + 1;
            // A Place of -1 gives 0, which is the world's own row, so such a renderer takes the
            // next free one: behind 10 moving things the first gets 11, the second 12.
            if (number == 0)
            {
                if (row == things.Length) Grow(row);
                number = row++;
                // The row may still hold another thing; without an owner, Refresh works everything
                // out anew.
                things[number] = default;
                Refresh(ref things[number], number, renderer);
            }
            if (things[number].Fine is { } look && IsSeen(look)) outlined.Add((renderer, number));
        }
        rowCount = row;
    }

    void DrawOutlines(int width, int height)
    {
        if (outlined.Count == 0) return;
        // The signs came with a buffer of their own.
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, thingNumbers);
        shade.Use();
        shade.Set("uToClip", toClip);
        gl.DepthMask(false);
        gl.Enable(EnableCap.StencilTest);
        gl.StencilMask(255);
        gl.StencilFunc(StencilFunction.Always, 1, 255);
        // Only what passes the depth test leaves a mark, so the mask's _ZTest decides whether
        // covered parts count.
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
        gl.ColorMask(false, false, false, false);
        DrawOutlines(MaterialKind.OutlineMask, default);
        gl.ColorMask(true, true, true, false);
        gl.StencilFunc(StencilFunction.Notequal, 1, 255);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Keep);
        DrawOutlines(MaterialKind.OutlineFill, new((float)height / width, 1));
        shade.Set("uPush", Vector2.Zero);
        gl.Disable(EnableCap.StencilTest);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.DepthMask(true);
    }

    void DrawOutlines(MaterialKind kind, Vector2 shape)
    {
        for (int i = 0; i < outlined.Count; i++)
        {
            var (renderer, number) = outlined[i];
            if (MaterialOf(renderer, kind) is not { } material) continue;
            gl.DepthFunc(TestOf(material));
            shade.Set("uColour", material.ColourOf("_OutlineColor").Vector);
            // Clip space is 2 high: a width of 3 at a Screen.Height of 1080 pushes by 0.0056, and
            // by height / width of that sideways. The mask has shape 0 and stays unwidened.
            shade.Set("uPush", shape * (material.NumberOf("_OutlineWidth") * 2 / Screen.Height));
            // Neither lookup can miss, since Refresh fills both tables before it sets Fine.
            var buffer = buffers[newest[renderer.Mesh!]];
            shade.Set("uShapes", buffer.ShapeCount);
            if (buffer.ShapeCount > 0)
            {
                buffer.BindShapes();
                shade.Set("uCorners", buffer.CornerCount);
            }
            Triangles += buffer.Draw(-1, firstOutlined + i, 1);
            DrawCalls++;
        }
    }

    static Material? MaterialOf(MeshRenderer renderer, MaterialKind kind)
    {
        for (int i = 0; i < renderer.Materials.Count; i++)
            if (renderer.Materials[i].Kind == kind) return renderer.Materials[i];
        return null;
    }

    /// <summary>The numbers of the comparison as the game's data has them.</summary>
    static DepthFunction TestOf(Material material) => (int)material.NumberOf("_ZTest", 4) switch
    {
        2 => DepthFunction.Less,
        3 => DepthFunction.Equal,
        5 => DepthFunction.Greater,
        6 => DepthFunction.Notequal,
        7 => DepthFunction.Gequal,
        8 => DepthFunction.Always,
        _ => DepthFunction.Lequal,
    };
}
