/*
 * Owns the offscreen buffers the world is drawn into and the passes that carry the result to the
 * window. Each frame calls Begin, draws, then calls Show; Begin rebuilds the buffers through Fit
 * only when size or quality has changed. With smooth edges the world goes into multisampled
 * buffers that Flatten resolves into the flat textures, otherwise straight into those textures.
 * Show then picks one way out: Finish with shade and glow, Enlarge as a plain copy, or Soften
 * where there is one sample a pixel. What the driver refuses is remembered in canSmooth and
 * canShade, which steer later frames.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>
/// The world's picture while it is drawn, with several samples a pixel for clean edges. On its way to the window it gets the
/// soft darkness of corners and of places where things touch, and a shine round lamps and windows.
/// </summary>
sealed unsafe class FrameTarget
{
    /// <summary>Finer windows show the world enlarged: nobody sees the difference, and small machines could not draw four times as much.</summary>
    const int MostRows = 1200;
    const uint Samples = 4;

    readonly GL gl;
    readonly ShaderProgram corners, blend, bright, blur, finish, soften;
    /// <summary>
    /// The first buffers hold several samples a pixel and can't be read by the passes; the flat
    /// ones are textures with one sample, which can.
    /// </summary>
    readonly uint empty, frame, colour, depth, flatFrame, flatColour, flatDepth;
    /// <summary>
    /// Two pairs, because a pass must not read the texture it writes: rough and smooth swap
    /// openness at half size, glow and spread swap light at quarter size.
    /// </summary>
    readonly (uint Frame, uint Colour) rough, smooth, glow, spread;
    /// <summary>
    /// isNew lasts from a rebuild in Fit to the next Show, the one time errors are asked for.
    /// </summary>
    bool isNew, canSmooth, canShade = true;
    (int Width, int Height, int Quality, bool IsSmooth) shape;
    (int Width, int Height) window;

    /// <summary>
    /// Makes names and programs only; the buffers get their storage in Fit, so Begin has to come
    /// before the first Show.
    /// </summary>
    public FrameTarget(GL gl)
    {
        this.gl = gl;
        corners = new(gl, FinishShaders.Screen, FinishShaders.Corners);
        blend = new(gl, FinishShaders.Screen, FinishShaders.Blend);
        bright = new(gl, FinishShaders.Screen, FinishShaders.Bright);
        blur = new(gl, FinishShaders.Screen, FinishShaders.Blur);
        finish = new(gl, FinishShaders.Screen, FinishShaders.Finish);
        soften = new(gl, FinishShaders.Screen, FinishShaders.Soften);
        (empty, canSmooth) = (gl.GenVertexArray(), gl.GetInteger(GLEnum.MaxSamples) >= Samples);
        (frame, colour, depth) = (gl.GenFramebuffer(), gl.GenRenderbuffer(), gl.GenRenderbuffer());
        (flatFrame, flatColour, flatDepth) = (gl.GenFramebuffer(), gl.GenTexture(), gl.GenTexture());
        (rough, smooth, glow, spread) = (New(), New(), New(), New());

        (uint, uint) New() => (gl.GenFramebuffer(), gl.GenTexture());
    }

    /// <summary>Takes what is drawn from here on, for a window of this size.</summary>
    public void Begin(int width, int height)
    {
        window = (width, height);
        // Keeps the proportions: a window of 3840 by 2160 gets a picture of 2133 by 1200.
        Fit(height <= MostRows ? width : width * MostRows / height, Math.Min(height, MostRows));
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, shape.IsSmooth ? frame : flatFrame);
        gl.Viewport(0, 0, (uint)shape.Width, (uint)shape.Height);
        // Clearing obeys the masks, so a stencil mask left narrower by earlier drawing would let
        // old values survive. Colour isn't cleared: what is drawn next has to cover it.
        gl.StencilMask(255);
        gl.ColorMask(true, true, true, true);
        gl.Clear(ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
    }

    /// <summary>Brings the picture to the window.</summary>
    public void Show(Camera camera)
    {
        gl.ColorMask(true, true, true, true);
        if (shape.IsSmooth)
        {
            Flatten(ClearBufferMask.ColorBufferBit);
            canSmooth = Worked("smooth edges");
        }
        // Only Finish reads depth, so other ways skip this copy. Without smooth edges the depth is
        // already in the flat texture.
        if (shape.IsSmooth && Quality.Level == 2 && canShade)
        {
            Flatten(ClearBufferMask.DepthBufferBit);
            canShade = Worked("shade corners");
        }
        // Only after both questions, or the second would go unasked.
        isNew = false;
        if (Quality.Level == 2 && canShade) Finish(camera);
        else if (shape.IsSmooth) Enlarge();
        else Soften();
    }

    /// <summary>Asks once for each new form of the picture. A driver that refuses one thing may do well without it.</summary>
    bool Worked(string what)
    {
        // Asking can make the processor wait for the driver, hence once for each form. True for an
        // old form changes nothing, since callers get here only while their flag is still true.
        if (!isNew || gl.GetError() is var error && error == GLEnum.NoError) return true;
        Log.Write($"this graphics driver can't {what}: {error}");
        return false;
    }

    /// <summary>
    /// Relies on Flatten having run: a multisampled buffer can't be copied to another size. The
    /// copy leaves the viewport at the picture's size, so BeginWindow sets it for whatever is drawn
    /// next.
    /// </summary>
    void Enlarge()
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, flatFrame);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.BlitFramebuffer(0, 0, shape.Width, shape.Height, 0, 0, window.Width, window.Height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
        BeginWindow();
    }

    void Soften()
    {
        BeginWindow();
        BeginPasses();
        gl.BindTexture(TextureTarget.Texture2D, flatColour);
        soften.Use();
        soften.Set("uPicture", TextureUnits.Depth);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    void BeginWindow()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Viewport(0, 0, (uint)window.Width, (uint)window.Height);
    }

    /// <summary>
    /// Leaves the Depth unit active, and Pass and Soften bind their input there whatever it
    /// contains. The two tests stay off afterwards, and later drawing must set its own state.
    /// </summary>
    void BeginPasses()
    {
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(empty);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Depth);
    }

    void Finish(Camera camera)
    {
        var (width, height) = (shape.Width, shape.Height);
        BeginPasses();
        gl.BindTexture(TextureTarget.Texture2D, flatDepth);

        gl.BindFramebuffer(FramebufferTarget.Framebuffer, rough.Frame);
        // Rounds up as Fit does, so 1081 rows give 541; the two must agree or an edge stays
        // undrawn.
        gl.Viewport(0, 0, (uint)(width + 1) / 2, (uint)(height + 1) / 2);
        corners.Use();
        corners.Set("uDepth", TextureUnits.Depth);
        // Half the picture's height at one metre, as the angle is the upright one: 60 degrees give
        // 0.577, and 1.026 for the width at 16 to 9.
        float lens = MathF.Tan(Maths.ToRadians(camera.FieldOfView / 2));
        corners.Set("uLens", new Vector2(lens * width / height, lens));
        corners.Set("uReach", new Vector2(camera.Near, camera.Far));
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        blend.Use();
        blend.Set("uCorners", TextureUnits.Depth);
        // There and back, so the result ends in rough, which the last pass binds.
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
        // The width is corrected for the picture's proportions to keep the glow round: at 1920 by
        // 1080 both steps are 2.1 pixels of the quarter-size picture.
        blur.Set("uStep", new Vector2(step * height / width, 0));
        Pass(glow.Colour, spread.Frame);
        blur.Set("uStep", new Vector2(0, step));
        Pass(spread.Colour, glow.Frame);

        BeginWindow();
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Base);
        gl.BindTexture(TextureTarget.Texture2D, flatColour);
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Depth);
        // In this last pass the Depth unit holds openness, and the real depth sits on Distance.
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

    /// <summary>
    /// Program, viewport and active texture unit must be set beforehand.
    /// </summary>
    void Pass(uint from, uint to)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, to);
        gl.BindTexture(TextureTarget.Texture2D, from);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
    }

    /// <summary>Makes one value of each pixel's samples.</summary>
    void Flatten(ClearBufferMask what)
    {
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, frame);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, flatFrame);
        // Equal rectangles are required when resolving samples, and depth can be copied only with
        // Nearest.
        gl.BlitFramebuffer(0, 0, shape.Width, shape.Height, 0, 0, shape.Width, shape.Height, what, BlitFramebufferFilter.Nearest);
    }

    void Fit(int width, int height)
    {
        var wanted = (width, height, Quality.Level, IsSmooth: Quality.Level > 0 && canSmooth);
        // The usual way out. When canSmooth has turned false, the comparison fails and the next
        // Begin rebuilds without samples.
        if (shape == wanted) return;
        (shape, isNew) = (wanted, true);
        // What went wrong before is not this picture's fault.
        for (int i = 0; i < 10; i++) _ = gl.GetError();
        gl.ActiveTexture(TextureUnit.Texture0 + TextureUnits.Depth);
        if (shape.IsSmooth)
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
            Attach(colour, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
            Attach(depth, InternalFormat.Depth24Stencil8, FramebufferAttachment.DepthStencilAttachment);
        }
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, flatFrame);
        AttachTexture(flatColour, InternalFormat.Rgba8, PixelFormat.Rgba, PixelType.UnsignedByte, FramebufferAttachment.ColorAttachment0, width, height);
        AttachTexture(flatDepth, InternalFormat.Depth24Stencil8, PixelFormat.DepthStencil, PixelType.UnsignedInt248, FramebufferAttachment.DepthStencilAttachment, width, height);
        foreach (var (half, open) in (ReadOnlySpan<(uint, uint)>)[rough, smooth])
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, half);
            // Floats, since the second channel is a distance in metres, far beyond 1.
            AttachTexture(open, InternalFormat.RG16f, PixelFormat.RG, PixelType.Float, FramebufferAttachment.ColorAttachment0, (width + 1) / 2, (height + 1) / 2);
        }
        foreach (var (part, shine) in (ReadOnlySpan<(uint, uint)>)[glow, spread])
        {
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, part);
            AttachTexture(shine, InternalFormat.Rgba16f, PixelFormat.Rgba, PixelType.Float, FramebufferAttachment.ColorAttachment0, (width + 3) / 4, (height + 3) / 4);
        }

        // Attaches to whichever framebuffer is bound, so the bind comes first; the same holds for
        // AttachTexture.
        void Attach(uint buffer, InternalFormat format, FramebufferAttachment place)
        {
            gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, Samples, format, (uint)width, (uint)height);
            gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
        }
    }

    void AttachTexture(uint texture, InternalFormat format, PixelFormat order, PixelType type, FramebufferAttachment place, int width, int height)
    {
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)width, (uint)height, 0, order, type, null);
        // Depths mustn't be averaged across an outline. Neither filter uses smaller copies of the
        // texture, which don't exist here and would leave it unreadable.
        var filter = format is InternalFormat.Depth24Stencil8 ? GLEnum.Nearest : GLEnum.Linear;
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)filter);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, place, TextureTarget.Texture2D, texture, 0);
    }
}
