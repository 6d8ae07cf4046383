using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>
/// The picture while it is drawn, with several samples a pixel for clean edges. On its way to the window it gets the soft
/// darkness of corners and of places where things touch, and a shine round lamps and windows.
/// </summary>
sealed unsafe class FrameTarget
{
    readonly GL gl;
    readonly ShaderProgram corners, blend, bright, blur, finish;
    readonly uint empty, frame, colour, depth, flatFrame, flatColour, flatDepth;
    readonly (uint Frame, uint Colour) rough, smooth, glow, spread;
    readonly int mostSamples;
    bool isNew;
    (int Width, int Height, uint Samples) shape;

    public FrameTarget(GL gl)
    {
        this.gl = gl;
        corners = new(gl, FinishShaders.Screen, FinishShaders.Corners);
        blend = new(gl, FinishShaders.Screen, FinishShaders.Blend);
        bright = new(gl, FinishShaders.Screen, FinishShaders.Bright);
        blur = new(gl, FinishShaders.Screen, FinishShaders.Blur);
        finish = new(gl, FinishShaders.Screen, FinishShaders.Finish);
        (empty, mostSamples) = (gl.GenVertexArray(), gl.GetInteger(GLEnum.MaxSamples));
        (frame, colour, depth) = (gl.GenFramebuffer(), gl.GenRenderbuffer(), gl.GenRenderbuffer());
        (flatFrame, flatColour, flatDepth) = (gl.GenFramebuffer(), gl.GenTexture(), gl.GenTexture());
        (rough, smooth, glow, spread) = (New(), New(), New(), New());

        (uint, uint) New() => (gl.GenFramebuffer(), gl.GenTexture());
    }

    public void Begin(int width, int height)
    {
        Fit(width, height);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.StencilMask(255);
        gl.ColorMask(true, true, true, true);
        gl.Clear(ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
    }

    /// <summary>Brings the picture to the window.</summary>
    public void Show(Camera camera)
    {
        var (width, height, _) = shape;
        gl.ColorMask(true, true, true, true);
        if (Quality.Level < 2)
        {
            // Several samples a pixel only fit a picture of the same make, which the window need not be.
            if (Quality.Level == 1) Copy(frame, flatFrame, ClearBufferMask.ColorBufferBit);
            Copy(Quality.Level == 1 ? flatFrame : frame, 0, ClearBufferMask.ColorBufferBit);
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
            return;
        }
        Copy(frame, flatFrame, ClearBufferMask.ColorBufferBit);
        Copy(frame, flatFrame, ClearBufferMask.DepthBufferBit);
        if (isNew && gl.GetError() is var error && error != GLEnum.NoError)
        {
            Log.Write($"this graphics driver can't shade corners: {error}");
            Quality.Level = 1;
        }
        isNew = false;
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(empty);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Depth);
        gl.BindTexture(TextureTarget.Texture2D, flatDepth);

        gl.BindFramebuffer(FramebufferTarget.Framebuffer, rough.Frame);
        gl.Viewport(0, 0, (uint)(width + 1) / 2, (uint)(height + 1) / 2);
        corners.Use();
        corners.Set("uDepth", TextureUnits.Depth);
        float lens = MathF.Tan(Maths.ToRadians(camera.FieldOfView / 2));
        corners.Set("uLens", new Vector2(lens * width / height, lens));
        corners.Set("uReach", new Vector2(camera.Near, camera.Far));
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        blend.Use();
        blend.Set("uCorners", TextureUnits.Depth);
        Pass(rough.Colour, smooth.Frame);
        Pass(smooth.Colour, rough.Frame);

        var quarter = (Width: (width + 3) / 4, Height: (height + 3) / 4);
        gl.Viewport(0, 0, (uint)quarter.Width, (uint)quarter.Height);
        bright.Use();
        bright.Set("uPicture", TextureUnits.Depth);
        Pass(flatColour, glow.Frame);
        blur.Use();
        blur.Set("uPicture", TextureUnits.Depth);
        // As wide on every screen.
        float step = 1.4f / 180;
        blur.Set("uStep", new Vector2(step * height / width, 0));
        Pass(glow.Colour, spread.Frame);
        blur.Set("uStep", new Vector2(0, step));
        Pass(spread.Colour, glow.Frame);

        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Base);
        gl.BindTexture(TextureTarget.Texture2D, flatColour);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Depth);
        gl.BindTexture(TextureTarget.Texture2D, rough.Colour);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Glow);
        gl.BindTexture(TextureTarget.Texture2D, glow.Colour);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Distance);
        gl.BindTexture(TextureTarget.Texture2D, flatDepth);
        finish.Use();
        finish.Set("uGlow", TextureUnits.Glow);
        finish.Set("uPicture", TextureUnits.Base);
        finish.Set("uCorners", TextureUnits.Depth);
        finish.Set("uDepth", TextureUnits.Distance);
        finish.Set("uReach", new Vector2(camera.Near, camera.Far));
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    void Pass(uint from, uint to)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, to);
        gl.BindTexture(TextureTarget.Texture2D, from);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    void Copy(uint from, uint to, ClearBufferMask what)
    {
        var (width, height, _) = shape;
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, what, BlitFramebufferFilter.Nearest);
    }

    void Fit(int width, int height)
    {
        uint samples = Quality.Level == 0 || mostSamples < 4 ? 0u : 4;
        if (shape == (width, height, samples)) return;
        (shape, isNew) = ((width, height, samples), true);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Depth);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        Attach(colour, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        Attach(depth, InternalFormat.Depth24Stencil8, FramebufferAttachment.DepthStencilAttachment);

        gl.BindFramebuffer(FramebufferTarget.Framebuffer, flatFrame);
        AttachTexture(flatColour, InternalFormat.Rgba8, PixelFormat.Rgba, PixelType.UnsignedByte, FramebufferAttachment.ColorAttachment0, width, height);
        AttachTexture(flatDepth, InternalFormat.Depth24Stencil8, PixelFormat.DepthStencil, PixelType.UnsignedInt248, FramebufferAttachment.DepthStencilAttachment, width, height);
        foreach (var (half, open) in (ReadOnlySpan<(uint, uint)>)[rough, smooth])
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, half);
            AttachTexture(open, InternalFormat.RG16f, PixelFormat.RG, PixelType.Float, FramebufferAttachment.ColorAttachment0, (width + 1) / 2, (height + 1) / 2);
        }
        foreach (var (part, shine) in (ReadOnlySpan<(uint, uint)>)[glow, spread])
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, part);
            AttachTexture(shine, InternalFormat.Rgba16f, PixelFormat.Rgba, PixelType.Float, FramebufferAttachment.ColorAttachment0, (width + 3) / 4, (height + 3) / 4);
        }

        void Attach(uint buffer, InternalFormat format, FramebufferAttachment place)
        {
            gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, samples, format, (uint)width, (uint)height);
            gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
        }
    }

    void AttachTexture(uint texture, InternalFormat format, PixelFormat order, PixelType type, FramebufferAttachment place, int width, int height)
    {
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)width, (uint)height, 0, order, type, null);
        var filter = format is InternalFormat.RG16f or InternalFormat.Rgba16f ? GLEnum.Linear : GLEnum.Nearest;
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, place, TextureTarget.Texture2D, texture, 0);
    }
}
