/*
 * Keeps the depth texture for shadows and the framebuffer that draws into it. Begin makes or
 * resizes both as needed, clears them and binds the frame; Choose then selects the square for a
 * view, and End hands the texture to the shaders. Choose relies on the width that Begin has
 * settled.
 */
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>What the sun sees, near the camera in the left half and farther away in the right one. Weak machines have the far one alone.</summary>
sealed unsafe class ShadeMap(GL gl)
{
    public const int Size = 2048;

    /// <summary>
    /// A frame of 0 means that nothing has been made yet.
    /// </summary>
    uint frame, texture;
    int width;

    void Create()
    {
        texture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, texture);
        Fit();
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)GLEnum.CompareRefToTexture);
        frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, texture, 0);
        // Only depth is attached, so no colour may be written or read.
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
    }

    static int WantedWidth => Quality.Level == 0 ? Size : Size * 2;

    /// <summary>
    /// Gives the same texture new memory without content, so the framebuffer needs no new
    /// attachment.
    /// </summary>
    void Fit()
    {
        width = WantedWidth;
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, (uint)width, Size, 0, PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
    }

    public void Begin()
    {
        // So much memory takes time: the first screens do without.
        if (frame == 0) Create();
        else if (width != WantedWidth) Fit();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        gl.Enable(EnableCap.PolygonOffsetFill);
        // Pushes the stored depth a little away, or lit surfaces would shade themselves in
        // stripes.
        gl.PolygonOffset(2, 4);
    }

    /// <summary>
    /// At a width of 4096 the far view starts at 2048; at 2048 it starts at 0 and fills the whole
    /// texture.
    /// </summary>
    public void Choose(View view) => gl.Viewport(view == View.Near ? 0 : width - Size, 0, Size, Size);

    public void End()
    {
        gl.Disable(EnableCap.PolygonOffsetFill);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Shadows);
        gl.BindTexture(TextureTarget.Texture2D, texture);
    }
}
