/*
 * Draws one frame of the world with OpenGL in a fixed order of passes. Draw takes the camera's
 * matrices, gathers what is seen and what throws shadows, and uploads the lists; only then do the
 * passes run: shadow maps, solid things, sky, see-through things, signs and outlines. The passes
 * share the matrices, the eye and the Start that Upload gives each view, so none of them may run
 * before Upload. Meshes that can be batched wait in a queue until SendMany draws them, with
 * whatever program and uniforms are set at that moment. Depth, stencil and blend settings are
 * global to OpenGL, so a pass that changes them must leave what the next one expects.
 */
using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>Draws the world as the main camera sees it.</summary>
sealed unsafe partial class WorldRenderer
{
    /// <summary>Metres round the middle of each shadow map, and how far the sun looks along its light.</summary>
    const float NearReach = 9, ShadeDepth = 90;
    /// <summary>The lowest quality has this map alone: it must be finer, and need not go so far.</summary>
    static float FarReach => Quality.Level == 0 ? 26 : 42;

    /// <summary>The part of the depth that belongs to what is drawn in front of the world: as much as nothing else gets into.</summary>
    const double FrontDepth = 0.05;

    readonly GL gl;
    readonly ShaderProgram shade;
    /// <summary>
    /// One program for each kind of material, filled by Compile on the first Draw and not by the
    /// constructor.
    /// </summary>
    readonly Dictionary<MaterialKind, ShaderProgram> programs = [];
    readonly TextureStore textures;
    /// <summary>
    /// The empty vertex array has no attributes: the sky's corners come from gl_VertexID alone, yet
    /// a vertex array must still be bound to draw.
    /// </summary>
    readonly uint empty, thingNumbers, rowBuffer, rowTexture, jointBuffer, jointTexture;
    readonly ShadeMap shadeMap;
    readonly FrameTarget target;
    readonly LampMap lamps = new();
    readonly BlockStore store, moving;
    readonly ManyDraws many;
    readonly uint lampLight, lampPlaces;
    ShaderProgram? sky;
    /// <summary>
    /// Level the programs were compiled for; -1 stands for none yet, so the first Draw compiles
    /// them.
    /// </summary>
    int quality = -1;
    /// <summary>
    /// Row numbers of the things to draw, one run after another for each view of each group. Entry
    /// 0 is kept for the world itself, and the array only grows.
    /// </summary>
    int[] numbers = new int[1024];
    Matrix4x4 toClip, toNear, toFar;
    Vector3 eye;
    int rowCount;

    public int DrawCalls { get; private set; }
    public int Triangles { get; private set; }
    /// <summary>Those that only throw shadows, near and far.</summary>
    public (int Near, int Far) ShadeTriangles { get; private set; }
    /// <summary>Milliseconds to find out what is to be drawn.</summary>
    public double GatherTime { get; private set; }

    public WorldRenderer(GL gl)
    {
        this.gl = gl;
        shade = new(gl, WorldShaders.ShadeVertex, WorldShaders.ShadeFragment);
        (textures, shadeMap, target) = (new(gl), new(gl), new(gl));
        (store, moving) = (new(gl), new(gl));
        many = new(gl, moving);
        (empty, thingNumbers) = (gl.GenVertexArray(), gl.GenBuffer());
        (lampLight, lampPlaces) = (gl.GenTexture(), gl.GenTexture());
        (rowBuffer, rowTexture, jointBuffer, jointTexture) = (gl.GenBuffer(), gl.GenTexture(), gl.GenBuffer(), gl.GenTexture());
    }

    /// <summary>The shaders leave out what the chosen quality does without.</summary>
    void Compile()
    {
        // Remembered first, so that Draw does not compile again until the level changes. The old
        // programs are disposed before new ones take their places in the dictionary.
        quality = Quality.Level;
        string start = $"#define QUALITY {quality}\n";
        sky?.Dispose();
        sky = new(gl, WorldShaders.SkyVertex, start + WorldShaders.SkyFragment);
        foreach (var program in programs.Values) program.Dispose();
        foreach (var kind in (MaterialKind[])[MaterialKind.Solid, MaterialKind.Glass, MaterialKind.Water, MaterialKind.Ghost, MaterialKind.Flat])
        {
            // At level 1 the glass program begins with "#define QUALITY 1" and "#define GLASS",
            // which choose the #if branches in both of its shaders.
            string own = $"{start}#define {kind.ToString().ToUpperInvariant()}\n";
            programs[kind] = new(gl, own + WorldShaders.ThingVertex, own + WorldShaders.ThingFragment);
        }
    }

    /// <summary>Draws into the window, with the signs and labels that stand in the world.</summary>
    public void Draw(int width, int height, InterfacePainter signs)
    {
        (DrawCalls, Triangles) = (0, 0);
        if (Camera.Main is not { } camera || Canvas.IsWorldHidden)
        {
            // With no world to show, the frame's time goes into building still blocks. The two
            // counts are already zero, but GatherTime and ShadeTriangles keep the values of the
            // last drawn frame.
            StillBlocks.BuildAhead();
            return;
        }
        if (quality != Quality.Level) Compile();
        long start = Stopwatch.GetTimestamp();
        eye = camera.Object.Position;
        // Vectors are rows here, so the view comes first and the projection second. The cast keeps
        // the aspect from being rounded down to a whole number.
        toClip = camera.View * camera.Projection((float)width / height);
        (toNear, toFar) = (SunView(camera, NearReach), SunView(camera, FarReach));
        // The last argument is how much the field of view enlarges: about 1.73 at 60 degrees and 1
        // at 90.
        Gather(new(toClip), new(toNear), new(toFar), eye, 1 / MathF.Tan(Maths.ToRadians(camera.FieldOfView / 2)));
        GatherOutlined();
        AddFaces(camera);
        GatherTime = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        Upload();
        // The lamp textures are sent again only when Follow reports a change; otherwise those of
        // an earlier frame stay bound to their units.
        if (lamps.Follow(eye)) SendLamps();

        gl.Enable(EnableCap.DepthTest);
        gl.Enable(EnableCap.CullFace);
        gl.FrontFace(FrontFaceDirection.CW);
        gl.Disable(EnableCap.Blend);
        gl.DepthMask(true);
        gl.DepthFunc(DepthFunction.Lequal);
        // Runs before target.Begin, because the shadow maps are drawn into a target of their own
        // and the programs below read them.
        DrawShade();

        target.Begin(width, height);
        // Uniforms stay with their program, so what the frame has in common is set once here and
        // the passes add only what differs by material.
        foreach (var (_, program) in programs) SetUp(program);
        DrawSolid();
        DrawSky();
        // From here on the cover stays: it says what shines by itself.
        gl.ColorMask(true, true, true, false);
        DrawSeeThrough();
        signs.DrawInWorld(toClip, eye);
        DrawOutlines(width, height);
        target.Show(camera);
    }

    void DrawShade()
    {
        shadeMap.Begin();
        shade.Use();
        SetThings(shade);
        ShadeTriangles = default;
        // Near must come before far: the far count is worked out as the total less the near one.
        foreach (var (view, matrix) in (ReadOnlySpan<(View, Matrix4x4)>)[(View.Near, toNear), (View.Far, toFar)])
        {
            // Weak machines do with the far map alone.
            if (view == View.Near && Quality.Level == 0) continue;
            shadeMap.Choose(view);
            shade.Set("uToClip", matrix);
            Draw(view == View.Near ? nearBlocks : farBlocks, shade);
            foreach (var group in groups) Draw(group, view, shade);
            // The queue has to be emptied before the next turn changes uToClip, or things queued
            // for the near map would be drawn with the far matrix.
            SendMany(shade);
            // Triangles was zero when the frame began and only shadows have been drawn so far.
            // With 1000 after the near map and 2500 after the far one, this gives (1000, 1500); at
            // the lowest quality it gives (0, total).
            ShadeTriangles = view == View.Near ? (Triangles, 0) : (ShadeTriangles.Near, Triangles - ShadeTriangles.Near);
        }
        shadeMap.End();
    }

    void DrawSolid()
    {
        // At the lowest quality light is so cheap that drawing twice costs more than it saves.
        if (Quality.Level > 0) DrawBlocksDepth();
        var program = programs[MaterialKind.Solid];
        program.Use();
        foreach (var (painted, parts) in seenBlocks)
        {
            if (parts.Triangles == 0) continue;
            Set(program, painted);
            Draw(parts, program);
        }
        DrawGroups(View.Seen, program);
        // Marked, so that no outline of what lies behind runs over it.
        gl.Enable(EnableCap.StencilTest);
        // Wherever a front thing passes the depth test, the stencil becomes 1; elsewhere it keeps
        // its value.
        gl.StencilFunc(StencilFunction.Always, 1, 255);
        gl.StencilOp(StencilOp.Keep, StencilOp.Keep, StencilOp.Replace);
        BeginFront(program);
        DrawGroups(View.Front, program);
        // Gives the whole depth back to the world. The depth function is reset below as well,
        // since the last material set may have left another one, and the sky needs Lequal.
        gl.DepthRange(0, 1);
        gl.Disable(EnableCap.StencilTest);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    /// <summary>From here on the program draws before the world. What the hand holds may reach into a wall, but is lit as if it did not.</summary>
    void BeginFront(ShaderProgram program)
    {
        // Depth is squeezed into the first twentieth: 0.5 becomes 0.025, ahead of nearly all the
        // world, while front things still sort among themselves.
        gl.DepthRange(0, FrontDepth);
        // Shade is looked up 30 percent of the way from the eye to the surface, and so on this
        // side of a wall the thing reaches into. The value stays in the program until SetUp puts
        // back 1 for the next frame.
        program.Set("uShadeAt", 0.3f);
    }

    /// <summary>
    /// Neighbouring groups of one material share a batch. When the material changes, the queue is
    /// sent before Set, because queued things would otherwise take the new material's colours and
    /// textures.
    /// </summary>
    void DrawGroups(View view, ShaderProgram program)
    {
        Material? material = null;
        foreach (var group in groups)
        {
            if (group.Views[(int)view].Count == 0) continue;
            if (material != group.Material)
            {
                SendMany(program);
                Set(program, material = group.Material);
            }
            Draw(group, view, program);
        }
        // Sends the last material's batch, which no further change of material would send.
        SendMany(program);
    }

    void SendMany(ShaderProgram program)
    {
        // A mesh drawn directly may have left its shape count here, and batched meshes must not be
        // moved by it.
        program.Set("uShapes", 0);
        var (calls, triangles) = many.Send();
        (DrawCalls, Triangles) = (DrawCalls + calls, Triangles + triangles);
    }

    /// <summary>First only how far away the still things are: then light is worked out once for each pixel, not for all that lies behind it.</summary>
    void DrawBlocksDepth()
    {
        plainBlocks.Clear();
        // Left out are blocks with another depth test and those raised by _FillAmount, since this
        // pass sets no uLevel and would store their depth at the wrong height. The rest land on
        // exactly the same depth again in the colour pass, which Lequal lets through.
        foreach (var (material, parts) in seenBlocks)
            if (TestOf(material) == DepthFunction.Lequal && material.NumberOf("_FillAmount") == 0) plainBlocks.Add(parts);
        gl.ColorMask(false, false, false, false);
        shade.Use();
        SetThings(shade);
        shade.Set("uToClip", toClip);
        Draw(plainBlocks, shade);
        // Without this the colour pass that follows would write nothing.
        gl.ColorMask(true, true, true, true);
    }

    void DrawSky()
    {
        sky!.Use();
        SetLight(sky);
        // The sky shader turns screen corners back into directions in the world, which takes the
        // inverse of the camera's matrix.
        Matrix4x4.Invert(toClip, out var fromClip);
        sky.Set("uFromClip", fromClip);
        sky.Set("uTime", (float)(Time.Seconds % 3600));
        // Stars come out only in the last tenth of the evening: 0.9 gives 0, 0.95 gives 0.5 and 1
        // gives 1.
        sky.Set("uStars", Math.Clamp(Daylight.Evening * 10 - 9, 0, 1));
        // The one big triangle is drawn whichever way it winds; culling is turned on again for the
        // passes after it.
        gl.Disable(EnableCap.CullFace);
        gl.BindVertexArray(empty);
        gl.DrawArrays(PrimitiveType.Triangles, 0, 3);
        gl.Enable(EnableCap.CullFace);
        DrawCalls++;
    }

    void Draw(DrawGroup group, View view, ShaderProgram program)
    {
        var list = group.Views[(int)view];
        if (list.Count == 0) return;
        // Queued meshes appear only at the next SendMany, the others at once. Either way
        // list.Start must already have been set by Upload.
        if (many.IsSupported && group.Mesh.IsStored) many.Add(group.Mesh.Shelf, group.Mesh.CommandFor(group.Part, list.Start, list.Count));
        else Draw(group, list.Start, list.Count, program);
    }

    void Draw(DrawGroup group, int first, int count, ShaderProgram program)
    {
        program.Set("uShapes", group.Mesh.ShapeCount);
        if (group.Mesh.ShapeCount > 0)
        {
            group.Mesh.BindShapes();
            program.Set("uCorners", group.Mesh.CornerCount);
        }
        Triangles += group.Mesh.Draw(group.Part, first, count);
        DrawCalls++;
    }

    void Upload()
    {
        // The first number is that of the world itself: blocks hang on it.
        int total = 1;
        foreach (var group in groups)
            foreach (var view in group.Views)
            {
                // Grows to at least double, or to what is needed if that is more: 1000 used and
                // 2000 to come make 3000, not 2048.
                if (total + view.Count > numbers.Length) Array.Resize(ref numbers, Math.Max(numbers.Length * 2, total + view.Count));
                view.Numbers.CopyTo(numbers.AsSpan(total));
                // Where the view's run begins in the shared buffer. Views of 3 and 2 things start
                // at 1 and 4, and the total becomes 6.
                view.Start = total;
                total += view.Count;
            }
        // May move the total on, so it has to come before the numbers are sent.
        SortSeeThrough(ref total);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, thingNumbers);
        gl.BufferData<int>(BufferTargetARB.ArrayBuffer, numbers.AsSpan(0, Math.Max(total, 1)), BufferUsageARB.StreamDraw);

        // Rows go up only when they changed, whereas joints are sent each frame, with at least one
        // entry so that the buffer is not empty.
        if (areRowsChanged) Send(rowBuffer, rowTexture, TextureUnits.Things, MemoryMarshal.Cast<Row, Vector4>(rows.AsSpan(0, rowCount)));
        areRowsChanged = false;
        Send(jointBuffer, jointTexture, TextureUnits.Joints, joints.AsSpan(0, Math.Max(jointCount, 1)));
    }

    /// <summary>
    /// Shaders read the buffer as a texture with one Vector4 to a texel; a thing's row is six of
    /// them.
    /// </summary>
    void Send(uint buffer, uint texture, int unit, ReadOnlySpan<Vector4> data)
    {
        gl.BindBuffer(BufferTargetARB.TextureBuffer, buffer);
        gl.BufferData(BufferTargetARB.TextureBuffer, data, BufferUsageARB.StreamDraw);
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.TextureBuffer, texture);
        gl.TexBuffer(TextureTarget.TextureBuffer, SizedInternalFormat.Rgba32f, buffer);
    }

    void SendLamps()
    {
        Send(lampLight, TextureUnits.LampLight, lamps.Light);
        Send(lampPlaces, TextureUnits.LampPlaces, lamps.Places);

        void Send(uint texture, int unit, ReadOnlySpan<Vector4> cells)
        {
            gl.ActiveTexture(TextureUnit.Texture0 + unit);
            gl.BindTexture(TextureTarget.Texture2D, texture);
            gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba16f, LampMap.Cells, LampMap.Cells, 0, PixelFormat.Rgba, PixelType.Float, cells);
            // The filter has to be set: OpenGL's default expects mipmaps, and without them the
            // texture would be incomplete.
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        }
    }

    /// <summary>The sun's view lies before the camera and moves in whole texels, so that edges do not crawl.</summary>
    static Matrix4x4 SunView(Camera camera, float reach)
    {
        var ahead = Maths.Normalised(camera.Object.Forward * new Vector3(1, 0, 1));
        // The map's middle lies 0.7 of its reach ahead on the ground plane. With a reach of 9 that
        // is 6.3 metres, which leaves 2.7 behind the camera when it looks along an axis of the
        // map.
        var middle = camera.Object.Position * new Vector3(1, 0, 1) + ahead * reach * 0.7f;
        var view = Matrix4x4.CreateLookAtLeftHanded(Daylight.LightDirection, Vector3.Zero, Vector3.UnitY);
        var at = Vector3.Transform(middle, view);
        float texel = 2 * reach / ShadeMap.Size;
        // Moves the middle to the centre, but across the map only by whole texels. With a texel of
        // 0.01, an X of 3.147 is moved by 3.15 and leaves -0.003. Depth needs no such steps.
        view.Translation -= new Vector3(MathF.Round(at.X / texel) * texel, MathF.Round(at.Y / texel) * texel, at.Z);
        // Brings the reach to each side, and ShadeDepth before and behind, to the range from -1 to
        // 1.
        return view * Matrix4x4.CreateScale(1 / reach, 1 / reach, 1 / ShadeDepth);
    }

    /// <summary>What all things of a frame have in common.</summary>
    void SetUp(ShaderProgram program)
    {
        program.Use();
        SetThings(program);
        SetLight(program);
        program.Set("uToClip", toClip);
        program.Set("uToNear", toNear);
        program.Set("uToFar", toFar);
        program.Set("uShadeAt", 1f);
        program.Set("uShade", TextureUnits.Shadows);
        program.Set("uBase", TextureUnits.Base);
        program.Set("uLampLight", TextureUnits.LampLight);
        program.Set("uLampPlaces", TextureUnits.LampPlaces);
        program.Set("uLampMap", new Vector3(lamps.Origin, 1 / (LampMap.Cells * LampMap.Cell)));
    }

    /// <summary>
    /// Shared by the depth and the colour programs. Both need the same uTime, since wind moves the
    /// corners and the depths found by the two must match.
    /// </summary>
    static void SetThings(ShaderProgram program)
    {
        program.Set("uTime", (float)(Time.Seconds % 3600));
        program.Set("uThings", TextureUnits.Things);
        program.Set("uJoints", TextureUnits.Joints);
        program.Set("uShapeMoves", TextureUnits.Shapes);
    }

    void SetLight(ShaderProgram program)
    {
        var look = Daylight.Now;
        // The ambient colour dims what comes from the sky, the exposure only the sky itself.
        var ambient = new Vector3(Daylight.Ambient.R, Daylight.Ambient.G, Daylight.Ambient.B) / 0.74f;
        // By full evening the ambient colour no longer counts and the look's own light is used as
        // it is.
        ambient = Vector3.Lerp(ambient, Vector3.One, Daylight.Evening);
        program.Set("uEye", eye);
        program.Set("uSunDirection", Daylight.LightDirection);
        program.Set("uSun", look.Sun * Math.Clamp(Daylight.SunStrength + Daylight.Evening, 0, 1));
        program.Set("uSkyLight", look.SkyLight * ambient);
        program.Set("uGroundLight", look.GroundLight * ambient);
        program.Set("uZenith", look.Zenith * Daylight.SkyExposure);
        program.Set("uHorizon", look.Horizon * Daylight.SkyExposure);
        program.Set("uLamps", look.Lamps);
    }

    void Set(ShaderProgram program, Material material)
    {
        // The depth function belongs to OpenGL and not to the program, so it outlasts this
        // material until someone sets it again.
        gl.DepthFunc(TestOf(material));
        program.Set("uColour", material.ColourOf(Material.BaseColour).Vector);
        // Without a young colour all four parts are zero, and the zero alpha makes the shader
        // leave the paint unchanged.
        var young = material.Colours.TryGetValue("_YoungColor", out var colour) ? colour.Vector : default;
        program.Set("uYoung", young);
        program.Set("uLevel", material.NumberOf("_FillAmount"));
        program.Set("uShine", new Vector4(material.NumberOf("_Glow"), material.NumberOf("_Gloss"), material.NumberOf("_Lit"), material.NumberOf("_Add")));
        bool isTextured = material.Textures.TryGetValue(Material.BaseMap, out var use);
        textures.Bind(isTextured ? use.Picture : null);
        // Scale comes first, then offset; 1, 1, 0, 0 leaves the coordinates as they are.
        program.Set("uBasePlace", isTextured ? new Vector4(use.Scale, use.Offset.X, use.Offset.Y) : new(1, 1, 0, 0));
    }
}
