/*
 * Turns the elements of canvases into boxes and draws them as copies of one strip with four
 * corners. Begin starts the count of calls anew; DrawInWorld and DrawOnScreen then pick the root
 * canvases and hand each to Draw. Draw lets the shared drawing list the elements, Add appends a
 * box for each that can be seen, and Flush sends the gathered boxes when another texture is needed
 * and at the end of the canvas. Letters and sprites lie on two sheets that may still be filled
 * while boxes are added, so Flush binds them just before the call.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>Draws the interface: all elements of a canvas in one call, unless one brings a texture of its own.</summary>
sealed unsafe class InterfacePainter
{
    // Letters of canvases in the world are made this much larger than their units, to stay clear from near.
    const float WorldLetterScale = 1.5f;
    // Pixels: larger letters need not be exact.
    const int LargestSharp = 72;

    /// <summary>
    /// Goes to the graphics card byte for byte, so order and sizes must match the pointers set in
    /// the constructor: six groups of four floats make 96 bytes, then four numbers of 4 bytes make
    /// 112. Rest is written as 0 and read by no attribute.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    readonly record struct Box(Matrix2 Turn, Vector4 At, Vector4 Shape, Vector4 Part, Vector4 Clip, Vector4 Look, uint High, uint Low, uint Border, uint Rest);

    [StructLayout(LayoutKind.Sequential)]
    readonly record struct Matrix2(float A, float B, float C, float D);

    readonly GL gl;
    readonly ShaderProgram program;
    readonly uint array, buffer;
    readonly LetterSheet letters;
    readonly Sheet sprites;
    /// <summary>
    /// Generation is the sheet's when the picture was put there; a spot with another number is out
    /// of date.
    /// </summary>
    readonly Dictionary<Picture, (int Generation, Vector4 Part)> spriteSpots = [];
    readonly Dictionary<Picture, uint> textures = [];
    readonly InterfaceDrawing drawing = new();
    /// <summary>
    /// Only the first count boxes wait to be sent. The array doubles when it is full and is kept
    /// from canvas to canvas.
    /// </summary>
    Box[] boxes = new Box[512];
    int count;
    bool hidesWorld;

    public int DrawCalls { get; private set; }

    public InterfacePainter(GL gl)
    {
        this.gl = gl;
        program = new(gl, InterfaceShaders.Vertex, InterfaceShaders.Fragment);
        (letters, sprites) = (new(gl), new(gl, isColoured: true));
        (array, buffer) = (gl.GenVertexArray(), gl.GenBuffer());
        // The vertex array remembers each pointer with the buffer bound at that moment, so both
        // are bound before the pointers are set.
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        uint size = (uint)sizeof(Box);
        for (uint i = 0; i < 6; i++) gl.VertexAttribPointer(i, 4, VertexAttribPointerType.Float, false, size, (void*)(i * 16));
        // The colours begin behind six groups of 16 bytes, at 96. Each byte from 0 to 255 reaches
        // the shader as 0 to 1.
        for (uint i = 0; i < 3; i++) gl.VertexAttribPointer(6 + i, 4, VertexAttribPointerType.UnsignedByte, true, size, (void*)(96 + i * 4));
        for (uint i = 0; i < 9; i++)
        {
            gl.EnableVertexAttribArray(i);
            // Moves on once for each box instead of each corner; the shader makes the corners from
            // their number alone.
            gl.VertexAttribDivisor(i, 1);
        }
    }

    public void Begin()
    {
        DrawCalls = 0;
        // Puts these sprites on the sheet before an element asks for them. The returned part is
        // dropped, as SpotOf remembers it.
        foreach (var sprite in Sprite.Coming ?? []) SpotOf(sprite.Picture);
        Sprite.Coming = null;
    }

    /// <summary>Canvases that stand in the world, behind whatever is nearer.</summary>
    public void DrawInWorld(in Matrix4x4 toClip, Vector3 eye)
    {
        var seen = new Frustum(toClip);
        gl.Enable(EnableCap.DepthTest);
        // Canvases are tested against the depth of the world but leave none themselves, except
        // through HideWorld.
        gl.DepthMask(false);
        hidesWorld = Quality.Level == 2;
        foreach (var canvas in Canvas.Shown)
        {
            // The radius tested here was found by earlier draws, because the elements are listed
            // only in Draw.
            if (!canvas.IsInWorld || !canvas.IsRoot || canvas.CoverFrom(eye) is not (> 0 and var cover) || !seen.Sees(canvas.Object.Position, canvas.Radius)) continue;
            var world = canvas.Object.World;
            Draw(canvas, world * toClip, WorldLetterScale, isExact: false, cover);
            // Must follow Draw, which fills drawing with this canvas. The radius never shrinks
            // here, so a canvas that once was larger is still tested at that size.
            canvas.Radius = MathF.Max(canvas.Radius, drawing.Radius * Maths.LongestAxis(world));
        }
        hidesWorld = false;
        gl.DepthMask(true);
        gl.Disable(EnableCap.Blend);
        gl.Enable(EnableCap.CullFace);
    }

    /// <summary>
    /// Leaves the depth test off and, once a canvas had elements, culling off and blending on.
    /// </summary>
    public void DrawOnScreen()
    {
        gl.Disable(EnableCap.DepthTest);
        // Rows are multiplied, so the scale works before the shift: on a screen 1280 wide, x = 0
        // lands at -1, 640 at 0 and 1280 at 1.
        var toClip = Matrix4x4.CreateScale(2 / Screen.Width, 2 / Screen.Height, 1) * Matrix4x4.CreateTranslation(-1, -1, 0);
        foreach (var canvas in Canvas.Shown)
            if (!canvas.IsInWorld && canvas.IsRoot) Draw(canvas, toClip, Screen.PixelsPerUnit, isExact: true);
    }

    void Draw(Canvas canvas, in Matrix4x4 toClip, float pixels, bool isExact, float cover = 1)
    {
        drawing.Fill(canvas, cover);
        if (drawing.Count == 0) return;
        gl.Disable(EnableCap.CullFace);
        gl.Enable(EnableCap.Blend);
        // The shader's colours are already multiplied by their cover, so they are added as they
        // are.
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        program.Use();
        program.Set("uToClip", toClip);
        program.Set("uGlyphs", 0);
        program.Set("uSprites", 1);
        program.Set("uTexture", 2);

        uint texture = 0;
        foreach (ref readonly var element in drawing.Elements)
        {
            // Boxes gathered so far must be sent with the texture they were added under. Elements
            // of other kinds don't read it and so never cause a call; keeping the order lets later
            // elements lie over earlier ones.
            if (element.Kind == DrawnKind.Texture && TextureOf(element.Texture!) is var own && own != texture)
            {
                Flush(texture);
                texture = own;
            }
            Add(element, pixels, isExact);
        }
        Flush(texture);
    }

    void Add(in DrawnElement element, float pixels, bool isExact)
    {
        var turn = new Matrix2(element.Place.M11, element.Place.M12, element.Place.M21, element.Place.M22);
        var (centre, half, part) = (element.Centre, element.Half, element.Part);
        var origin = element.Place.Translation;
        if (element.Kind == DrawnKind.Glyph)
        {
            if (!PlaceLetter(element, pixels, isExact, ref origin, ref centre, ref half, ref part)) return;
        }
        else if (element.Kind == DrawnKind.Sprite)
        {
            var spot = SpotOf(element.Sprite!.Picture);
            // Part is a share of the picture and becomes a share of the sheet: if the picture lies
            // from 0.2 to 0.6 across, 0.5 becomes 0.2 + 0.5 * 0.4 = 0.4.
            part = new(spot.X + part.X * (spot.Z - spot.X), spot.Y + part.Y * (spot.W - spot.Y), spot.X + part.Z * (spot.Z - spot.X), spot.Y + part.W * (spot.W - spot.Y));
        }
        if (count == boxes.Length) Array.Resize(ref boxes, count * 2);
        // A softness below 0 is no width but the sign for grey; the shader gets 0 as the width and
        // a flag instead.
        bool isGrey = element.Softness < 0;
        boxes[count++] = new(turn, new(origin, centre.X, centre.Y), new(half, element.Radius, isGrey ? 0 : element.Softness), part, element.Clip,
            new(element.Border, element.Round, KindOf(element.Kind), isGrey ? 1 : 0), element.High, element.Low, element.BorderColour, 0);
    }

    /// <summary>
    /// The fragment shader compares with these very numbers, so both must change together. Other
    /// kinds are drawn as panels.
    /// </summary>
    static float KindOf(DrawnKind kind) => kind switch { DrawnKind.Sprite => 1, DrawnKind.Glyph => 2, DrawnKind.Texture => 3, DrawnKind.Cover => 4, _ => 0 };

    /// <summary>Letters stand on whole pixels, a quarter of one at the most beside where they belong: anything else would blur them.</summary>
    bool PlaceLetter(in DrawnElement element, float pixels, bool isExact, ref Vector2 origin, ref Vector2 centre, ref Vector2 half, ref Vector4 part)
    {
        // The length of the element's upward axis, in pixels for each unit of the font size.
        float grown = MathF.Sqrt(element.Place.M21 * element.Place.M21 + element.Place.M22 * element.Place.M22) * pixels;
        int size = (int)MathF.Round(element.FontSize * grown);
        if (size < 3) return false;
        // Whatever stands in the world, grows or shrinks would fill the sheet with sizes.
        bool isSharp = isExact && MathF.Abs(grown / pixels - 1) < 0.01f;
        if (!isSharp || size > LargestSharp) size = NextOfFewSizes(size);
        // Units of the element for one pixel of the letter. It uses the size really made, so a
        // letter rounded to another size still appears as large as asked.
        float unit = element.FontSize / size;
        // An outline that is wanted at all gets at least one pixel.
        int outline = element.Outline > 0 ? Math.Max((int)MathF.Round(element.Outline / unit), 1) : 0, shift = 0;
        bool isStraight = isSharp && element.Place is { M12: 0, M21: 0 };
        if (isStraight)
        {
            var at = Vector2.Transform(centre, element.Place) * pixels;
            // Adding an eighth rounds to the nearest quarter: 10.3 gives 10.425, so whole is 10
            // and shift 1, which means 10.25. 10.9 gives 11.025, so whole is 11 and shift 0.
            float whole = MathF.Floor(at.X + 0.125f);
            shift = (int)((at.X + 0.125f - whole) * 4);
            var snapped = new Vector2(whole, MathF.Round(at.Y)) / pixels;
            // From here on the letter is placed on the canvas itself.
            centre = new((snapped.X - origin.X) / element.Place.M11, (snapped.Y - origin.Y) / element.Place.M22);
        }
        var spot = letters.Find(element.Letter, size, shift, outline);
        // Letters without an outline, such as a space, need no box.
        if (spot.Size.X == 0) return false;
        half = spot.Size * unit / 2;
        // Until here centre was the point the letter stands on; the offset leads to the lower left
        // corner of its picture and half to the middle.
        centre += spot.Offset * unit + half;
        part = spot.Part;
        return true;
    }

    /// <summary>Four sizes from one power of two to the next: a letter that is drawn a little smaller than it was made stays clear.</summary>
    static int NextOfFewSizes(int size)
    {
        // A quarter of the power of two below: 37 has 32 below it and a step of 8, so it becomes
        // 40. Sizes under 8 get a step of 1 and stay.
        int step = Math.Max(1 << BitOperations.Log2((uint)size) >> 2, 1);
        return (size + step - 1) / step * step;
    }

    Vector4 SpotOf(Picture picture)
    {
        if (spriteSpots.TryGetValue(picture, out var spot) && spot.Generation == sprites.Generation) return spot.Part;
        var part = sprites.Add(picture.Width, picture.Height, picture.Pixels);
        // The generation is read after Add, which may have changed it.
        spriteSpots[picture] = (sprites.Generation, part);
        return part;
    }

    uint TextureOf(Picture picture)
    {
        if (textures.TryGetValue(picture, out uint texture)) return texture;
        texture = gl.GenTexture();
        gl.ActiveTexture(TextureUnit.Texture2);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        Sheet.SendWhole(gl, picture.Width, picture.Height, picture.Pixels);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.LinearMipmapLinear);
        textures[picture] = texture;
        return texture;
    }

    /// <summary>
    /// Draws the waiting boxes in one call and empties the list; with none waiting it does nothing.
    /// The texture may be 0 when no box reads one.
    /// </summary>
    void Flush(uint texture)
    {
        if (count == 0) return;
        gl.ActiveTexture(TextureUnit.Texture1);
        gl.BindTexture(TextureTarget.Texture2D, sprites.Texture);
        gl.ActiveTexture(TextureUnit.Texture2);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        gl.ActiveTexture(TextureUnit.Texture0);
        gl.BindTexture(TextureTarget.Texture2D, letters.Texture);
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        gl.BufferData<Box>(BufferTargetARB.ArrayBuffer, boxes.AsSpan(0, count), BufferUsageARB.StreamDraw);
        gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)count);
        DrawCalls++;
        if (hidesWorld) HideWorld();
        // Comes last, as HideWorld draws the same boxes again and needs their number.
        count = 0;
    }

    /// <summary>
    /// The corners of what lies behind a bubble would be shaded on it otherwise. A little farther away than the colours, or the next ones would not show.
    /// </summary>
    void HideWorld()
    {
        // Pixels with less cover than this are discarded and leave no depth, so soft edges still
        // show what is behind.
        const float Solid = 0.5f;
        program.Set("uLeast", Solid);
        gl.ColorMask(false, false, false, false);
        gl.DepthMask(true);
        gl.Enable(EnableCap.PolygonOffsetFill);
        gl.PolygonOffset(1, 8);
        gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)count);
        DrawCalls++;
        gl.Disable(EnableCap.PolygonOffsetFill);
        gl.DepthMask(false);
        // Writing of alpha stays off.
        gl.ColorMask(true, true, true, false);
        program.Set("uLeast", 0f);
    }
}
