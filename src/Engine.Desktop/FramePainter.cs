using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>Draws one frame: the world with what stands in it, then what lies over it.</summary>
sealed class FramePainter(GL gl)
{
    readonly WorldRenderer world = new(gl);
    readonly InterfacePainter overlay = new(gl);

    public int DrawCalls => world.DrawCalls + overlay.DrawCalls;

    public void Draw(int width, int height)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.ClearColor(0, 0, 0, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
        world.Draw(width, height, overlay);
        overlay.DrawOnScreen();
    }
}
