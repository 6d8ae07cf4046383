using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>Draws the world as the main camera sees it, with one call for all copies of a mesh.</summary>
sealed unsafe class WorldRenderer
{
    const int Seen = 0, Shading = 1, ShadowSize = 2048, Samples = 4;
    const float ShadowReach = 28, ShadowDepth = 70, Fog = 0.0055f;

    readonly GL gl;
    readonly ShaderProgram things, shadow, sky;
    readonly Dictionary<Mesh, MeshBuffer> meshes = [];
    readonly List<MeshBuffer> used = [];
    readonly uint empty, copies, jointBuffer, jointTexture, shadowFrame, shadowMap;
    uint frame, colour, depth;
    (int Width, int Height) frameSize;
    MeshCopy[] upload = new MeshCopy[1024];
    Vector4[] joints = new Vector4[1024];
    int jointCount;

    public int DrawCalls { get; private set; }
    public int Triangles { get; private set; }

    public WorldRenderer(GL gl)
    {
        this.gl = gl;
        things = new(gl, WorldShaders.ThingVertex, WorldShaders.ThingFragment);
        shadow = new(gl, WorldShaders.ShadowVertex, WorldShaders.ShadowFragment);
        sky = new(gl, WorldShaders.SkyVertex, WorldShaders.SkyFragment);
        (empty, copies, jointBuffer, jointTexture) = (gl.GenVertexArray(), gl.GenBuffer(), gl.GenBuffer(), gl.GenTexture());

        shadowMap = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, shadowMap);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.DepthComponent24, ShadowSize, ShadowSize, 0, PixelFormat.DepthComponent, PixelType.UnsignedInt, null);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)GLEnum.CompareRefToTexture);
        shadowFrame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, shadowFrame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthAttachment, TextureTarget.Texture2D, shadowMap, 0);
        gl.DrawBuffer(DrawBufferMode.None);
        gl.ReadBuffer(ReadBufferMode.None);
    }

    /// <summary>Draws into the window.</summary>
    public void Draw(int width, int height)
    {
        (DrawCalls, Triangles) = (0, 0);
        if (Camera.Main is not { } camera) return;
        var toClip = camera.View * camera.Projection((float)width / height);
        var toShadow = SunView(camera);
        Gather(toClip, toShadow);
        Upload();

        gl.Enable(EnableCap.DepthTest);
        gl.Enable(EnableCap.CullFace);
        gl.FrontFace(FrontFaceDirection.CW);
        gl.Disable(EnableCap.Blend);
        gl.DepthMask(true);
        gl.DepthFunc(DepthFunction.Lequal);
        gl.ActiveTexture(TextureUnit.Texture1);
        gl.BindTexture(TextureTarget.TextureBuffer, jointTexture);

        gl.BindFramebuffer(FramebufferTarget.Framebuffer, shadowFrame);
        gl.Viewport(0, 0, ShadowSize, ShadowSize);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        gl.Enable(EnableCap.PolygonOffsetFill);
        gl.PolygonOffset(2, 4);
        Use(shadow, toShadow);
        DrawView(Shading);
        gl.Disable(EnableCap.PolygonOffsetFill);

        Fit(width, height);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.Viewport(0, 0, (uint)width, (uint)height);
        gl.Clear(ClearBufferMask.DepthBufferBit);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, shadowMap);
        Use(things, toClip);
        SetLight(things, camera);
        things.Set("uToShadow", toShadow);
        things.Set("uShadow", 0);
        things.Set("uShadowTexel", 1f / ShadowSize);
        things.Set("uFog", Fog);
        DrawView(Seen);

        sky.Use();
        SetLight(sky, camera);
        Matrix4x4.Invert(toClip, out var fromClip);
        sky.Set("uFromClip", fromClip);
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(empty);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        DrawCalls++;

        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, frame);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    void Use(ShaderProgram program, Matrix4x4 toClip)
    {
        program.Use();
        program.Set("uToClip", toClip);
        program.Set("uTime", (float)Time.Seconds);
        program.Set("uJoints", 1);
    }

    static void SetLight(ShaderProgram program, Camera camera)
    {
        var look = Daylight.Now;
        // The ambient colour dims what comes from the sky, the exposure only the sky itself.
        var ambient = new Vector3(Daylight.Ambient.R, Daylight.Ambient.G, Daylight.Ambient.B) / 0.74f;
        ambient = Vector3.Lerp(ambient, Vector3.One, Daylight.Evening);
        program.Set("uEye", camera.Object.Position);
        program.Set("uSunDirection", Daylight.SunDirection);
        program.Set("uSun", look.Sun);
        program.Set("uSkyLight", look.SkyLight * ambient);
        program.Set("uGroundLight", look.GroundLight * ambient);
        program.Set("uZenith", look.Zenith * Daylight.SkyExposure);
        program.Set("uHorizon", look.Horizon * Daylight.SkyExposure);
        program.Set("uLamps", look.Lamps);
    }

    /// <summary>The sun's view lies before the camera and moves in whole texels, so that edges do not crawl.</summary>
    static Matrix4x4 SunView(Camera camera)
    {
        var ahead = Maths.Normalised(camera.Object.Forward * new Vector3(1, 0, 1));
        var middle = camera.Object.Position * new Vector3(1, 0, 1) + ahead * ShadowReach * 0.7f;
        var view = Matrix4x4.CreateLookAtLeftHanded(Daylight.SunDirection, Vector3.Zero, Vector3.UnitY);
        var at = Vector3.Transform(middle, view);
        const float Texel = 2 * ShadowReach / ShadowSize;
        view.Translation -= new Vector3(MathF.Round(at.X / Texel) * Texel, MathF.Round(at.Y / Texel) * Texel, at.Z);
        return view * Matrix4x4.CreateScale(1 / ShadowReach, 1 / ShadowReach, 1 / ShadowDepth);
    }

    void Gather(in Matrix4x4 toClip, in Matrix4x4 toShadow)
    {
        foreach (var mesh in used)
            foreach (var view in mesh.Views) view.Clear();
        used.Clear();
        jointCount = 0;
        Span<Plane> seen = stackalloc Plane[6], shading = stackalloc Plane[6];
        Edges(toClip, seen);
        Edges(toShadow, shading);

        foreach (var renderer in MeshRenderer.All)
        {
            if (renderer.Mesh is not { Corners.Count: > 0 } mesh) continue;
            if (!meshes.TryGetValue(mesh, out var buffer)) meshes[mesh] = buffer = new MeshBuffer(gl);
            buffer.Follow(mesh);
            var world = renderer.Object.World;
            var centre = Vector3.Transform(buffer.Centre, world);
            float reach = buffer.Radius * MathF.Sqrt(MathF.Max(Row(world.M11, world.M12, world.M13), MathF.Max(Row(world.M21, world.M22, world.M23), Row(world.M31, world.M32, world.M33))));
            // A body may stretch its limbs.
            if (renderer.Joints.Length > 0) reach *= 1.5f;
            bool isSeen = Touches(seen, centre, reach), shades = renderer.CastsShadow && Touches(shading, centre, reach);
            if (!isSeen && !shades) continue;

            float firstJoint = renderer.Joints.Length == 0 ? -1 : AddJoints(renderer);
            var tint = renderer.Tint;
            var copy = new MeshCopy(new(world.M11, world.M21, world.M31, world.M41), new(world.M12, world.M22, world.M32, world.M42),
                new(world.M13, world.M23, world.M33, world.M43), new(tint.R, tint.G, tint.B, firstJoint));
            if (buffer.Views[Seen].Count + buffer.Views[Shading].Count == 0) used.Add(buffer);
            if (isSeen) buffer.Views[Seen].Add(copy);
            if (shades) buffer.Views[Shading].Add(copy);
        }

        static float Row(float x, float y, float z) => x * x + y * y + z * z;
    }

    int AddJoints(MeshRenderer renderer)
    {
        int first = jointCount;
        if (jointCount + renderer.Joints.Length * 3 > joints.Length) Array.Resize(ref joints, joints.Length * 2);
        for (int i = 0; i < renderer.Joints.Length; i++)
        {
            var m = renderer.AtRest[i] * renderer.Joints[i].World;
            joints[jointCount++] = new(m.M11, m.M21, m.M31, m.M41);
            joints[jointCount++] = new(m.M12, m.M22, m.M32, m.M42);
            joints[jointCount++] = new(m.M13, m.M23, m.M33, m.M43);
        }
        return first;
    }

    static void Edges(in Matrix4x4 m, Span<Plane> planes)
    {
        var (x, y, z, w) = (new Vector4(m.M11, m.M21, m.M31, m.M41), new Vector4(m.M12, m.M22, m.M32, m.M42), new Vector4(m.M13, m.M23, m.M33, m.M43), new Vector4(m.M14, m.M24, m.M34, m.M44));
        planes[0] = Plane.Normalize(new(w + x));
        planes[1] = Plane.Normalize(new(w - x));
        planes[2] = Plane.Normalize(new(w + y));
        planes[3] = Plane.Normalize(new(w - y));
        planes[4] = Plane.Normalize(new(w + z));
        planes[5] = Plane.Normalize(new(w - z));
    }

    static bool Touches(ReadOnlySpan<Plane> planes, Vector3 centre, float reach)
    {
        foreach (var plane in planes)
            if (Plane.DotCoordinate(plane, centre) < -reach) return false;
        return true;
    }

    void Upload()
    {
        int total = 0;
        foreach (var mesh in used)
            foreach (var view in mesh.Views)
            {
                if (total + view.Count > upload.Length) Array.Resize(ref upload, Math.Max(upload.Length * 2, total + view.Count));
                view.Items.CopyTo(upload.AsSpan(total));
                view.Start = total;
                total += view.Count;
            }
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, copies);
        gl.BufferData<MeshCopy>(BufferTargetARB.ArrayBuffer, upload.AsSpan(0, total), BufferUsageARB.StreamDraw);
        gl.BindBuffer(BufferTargetARB.TextureBuffer, jointBuffer);
        gl.BufferData<Vector4>(BufferTargetARB.TextureBuffer, joints.AsSpan(0, Math.Max(jointCount, 1)), BufferUsageARB.StreamDraw);
        gl.ActiveTexture(TextureUnit.Texture1);
        gl.BindTexture(TextureTarget.TextureBuffer, jointTexture);
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, jointBuffer);
    }

    void DrawView(int view)
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, copies);
        foreach (var mesh in used)
        {
            var list = mesh.Views[view];
            if (list.Count == 0) continue;
            mesh.Draw(list.Start, list.Count);
            DrawCalls++;
            Triangles += mesh.Triangles * list.Count;
        }
    }

    void Fit(int width, int height)
    {
        if (frameSize == (width, height)) return;
        frameSize = (width, height);
        if (frame == 0) (frame, colour, depth) = (gl.GenFramebuffer(), gl.GenRenderbuffer(), gl.GenRenderbuffer());
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        Attach(colour, InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0);
        Attach(depth, InternalFormat.Depth24Stencil8, FramebufferAttachment.DepthStencilAttachment);

        void Attach(uint buffer, InternalFormat format, FramebufferAttachment place)
        {
            gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, Samples, format, (uint)width, (uint)height);
            gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
        }
    }
}
