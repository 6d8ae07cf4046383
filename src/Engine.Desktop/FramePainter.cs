/*
 * Draws a whole frame into the window in a fixed order: clear, let the interface begin, draw the
 * world, then lay the interface over it. The world's renderer is handed the interface painter, so
 * the interface must have begun before the world is drawn. Measure repeats that same Draw and
 * reports its cost as text.
 */
using System.Diagnostics;
using System.Globalization;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>Draws one frame: the world with what stands in it, then what lies over it.</summary>
sealed class FramePainter(GL gl)
{
    readonly WorldRenderer world = new(gl);
    readonly InterfacePainter overlay = new(gl);

    public void Draw(int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
        overlay.Begin();
        world.Draw(width, height, overlay);
        overlay.DrawOnScreen();
    }

    /// <summary>What a frame of this view costs, as the median of some that are drawn again.</summary>
    public string Measure(int width, int height)
    {
        // An odd number, so that after sorting, index 10 is the true middle with ten frames on
        // either side.
        const int Frames = 21;
        var work = new double[Frames];
        var whole = new double[Frames];
        long bytes = 0;
        for (int i = 0; i < Frames; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread(), start = Stopwatch.GetTimestamp();
            Draw(width, height);
            work[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // Overwritten each time: the report shows the last frame, when growing lists have
            // mostly settled.
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            // Waits for the graphics card, so whole includes its work while work holds only the
            // sending.
            gl.Finish();
            whole[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(work);
        Array.Sort(whole);
        return string.Create(CultureInfo.InvariantCulture,
            $"calls {world.DrawCalls + overlay.DrawCalls}, triangles {world.Triangles} (for shadows near {world.ShadeTriangles.Near}, far {world.ShadeTriangles.Far}), calls for the interface {overlay.DrawCalls}, gathering {world.GatherTime:0.00} ms, sending {work[Frames / 2]:0.00} ms, drawn after {whole[Frames / 2]:0.0} ms, allocated {bytes} bytes\n");
    }
}
