/*
 * Collects blended things and faces in one list, sorts it and draws it in runs. Gather empties the
 * list and adds groups, then AddFaces paints the visible face renderers into one shared buffer.
 * SortSeeThrough must come after both and after GatherOutlined, as it fixes the order and writes a
 * number for each entry. DrawSeeThrough relies on entry i having its number at firstClear + i, so
 * nothing may be added or moved after the sort.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>What lets the world behind it through, drawn from the farthest to the nearest, and the outlines over it.</summary>
sealed unsafe partial class WorldRenderer
{
    /// <summary>A thing of a group, or faces that were made for this picture.</summary>
    readonly record struct ClearThing(float Distance, DrawGroup? Group, int Number, Material Material, CardPart Faces) : IComparable<ClearThing>
    {
        public ClearThing(float distance, DrawGroup group, int number) : this(distance, group, number, group.Material, default) { }

        /// <summary>
        /// Turned round, so that the greatest distance comes first. Things in front carry values
        /// below 0 and so end up last: 25, 4, -0.25, -0.5.
        /// </summary>
        public int CompareTo(ClearThing other) => other.Distance.CompareTo(Distance);
    }

    readonly List<ClearThing> clear = [];
    readonly Faces faces = new();
    readonly List<(float Distance, FaceRenderer Renderer)> painted = [];
    /// <summary>
    /// Stays null until a picture has faces; only ranges that are not empty are drawn from it.
    /// </summary>
    MeshBuffer? faceBuffer;
    /// <summary>
    /// Where the numbers of the clear things and of the outlined ones begin in the common array.
    /// </summary>
    int firstClear, firstOutlined;

    void AddFaces(Camera camera)
    {
        faces.Clear();
        var seen = new Frustum(toClip);
        var view = new ViewPoint(eye, camera.Object.Right, camera.Object.Up, camera.Object.Forward);
        painted.Clear();
        foreach (var renderer in FaceRenderer.All)
            if (!IsShine(renderer.Material) && IsInView(renderer, seen)) painted.Add((Vector3.DistanceSquared(eye, renderer.Middle), renderer));
        // In the order in which they are drawn, so that neighbours can go together.
        CollectionsMarshal.AsSpan(painted).Sort(static (one, other) => other.Distance.CompareTo(one.Distance));
        // Painting appends indices, so painting in sorted order puts the ranges of neighbours end
        // to end, which lets DrawSeeThrough join them.
        foreach (var (_, renderer) in painted)
            clear.Add(PaintOf(renderer, view));
        // Shines only brighten: their order does not matter, so neighbours in the list are drawn together, over all else.
        ClearThing? shines = null;
        foreach (var renderer in FaceRenderer.All)
        {
            if (!IsShine(renderer.Material) || !IsInView(renderer, seen)) continue;
            var shine = PaintOf(renderer, view);
            // Nothing else is painted between two shines, so their ranges touch: 60 indices from
            // 300 and 30 from 360 become 90 from 300. Another material closes the run and starts a
            // new one.
            if (shines is { } before && before.Material == shine.Material) shine = before with { Faces = new(before.Faces.First, before.Faces.Count + shine.Faces.Count) };
            else if (shines is { } other) clear.Add(other);
            shines = shine;
        }
        if (shines is { } last) clear.Add(last with { Distance = 0 });
        if (faces.Indices.Length == 0) return;
        faceBuffer ??= new MeshBuffer(gl);
        faceBuffer.Fill(faces.Corners, faces.Indices, BufferUsageARB.StreamDraw);
    }

    // Drops and sparks fly less than 5 m, and beyond 40 m nobody sees them.
    bool IsInView(FaceRenderer renderer, in Frustum seen) => renderer is not ParticleSystem particles
        || particles.Count > 0 && seen.Sees(renderer.Middle, 5) && Vector3.DistanceSquared(eye, renderer.Middle) < 40 * 40;

    static bool IsShine(Material material) => material.NumberOf("_Add") == 1;

    /// <summary>
    /// The range is what the renderer added to the indices, and is empty if it painted nothing.
    /// Number 0 is the world's row, which leaves the corners where they were painted.
    /// </summary>
    ClearThing PaintOf(FaceRenderer renderer, in ViewPoint view)
    {
        int first = faces.Indices.Length;
        renderer.Paint(faces, view);
        return new(Vector3.DistanceSquared(eye, renderer.Middle), null, 0, renderer.Material, new(first, faces.Indices.Length - first));
    }

    /// <summary>Puts the things in order and their numbers behind those of the solid ones.</summary>
    void SortSeeThrough(ref int total)
    {
        CollectionsMarshal.AsSpan(clear).Sort();
        // Makes room for both lists before anything is written: 900 solid, 100 clear and 24
        // outlined numbers do not fit the check for 1024 places, so the array grows to 2048.
        if (total + clear.Count + outlined.Count + 1 > numbers.Length) Array.Resize(ref numbers, (total + clear.Count + outlined.Count) * 2);
        firstClear = total;
        foreach (var thing in clear) numbers[total++] = thing.Number;
        firstOutlined = total;
        foreach (var (_, number) in outlined) numbers[total++] = number;
    }

    void DrawSeeThrough()
    {
        if (clear.Count == 0) return;
        gl.Enable(EnableCap.Blend);
        // Colours are taken as already multiplied by their alpha. With alpha 0 a colour is purely
        // added: 0.2 over 0.5 gives 0.7.
        gl.BlendFunc(BlendingFactor.One, BlendingFactor.OneMinusSrcAlpha);
        // Clear things are still hidden by solid ones, but do not hide each other.
        gl.DepthMask(false);
        Material? material = null;
        for (int i = 0; i < clear.Count;)
        {
            var thing = clear[i];
            var program = programs[thing.Material.Kind];
            if (thing.Material != material)
            {
                material = thing.Material;
                program.Use();
                Set(program, material);
                if (material.Kind == MaterialKind.Flat) gl.Disable(EnableCap.CullFace);
                else gl.Enable(EnableCap.CullFace);
            }
            // Things in front are sorted last, so none of the others follows once this has begun.
            // It is repeated for each run, because the program may have changed.
            if (thing.Distance < 0) BeginFront(program);
            int count = 1;
            if (thing.Group is null)
            {
                var range = thing.Faces;
                // Joins faces only if the material is the same and the indices follow on directly:
                // 600 from 0 and 300 from 600 become one call for 900.
                for (; i + count < clear.Count && clear[i + count] is { Group: null } next && next.Material == material && next.Faces.First == range.First + range.Count; count++)
                    range = new(range.First, range.Count + next.Faces.Count);
                if (range.Count > 0)
                {
                    program.Set("uShapes", 0);
                    Triangles += faceBuffer!.Draw(range, firstClear + i, 1);
                    DrawCalls++;
                }
            }
            else
            {
                while (i + count < clear.Count && clear[i + count].Group == thing.Group) count++;
                if (material.Kind == MaterialKind.Ghost) DrawDepthOnly(thing.Group, firstClear + i, count, program);
                // Equal groups side by side have their numbers side by side too, so one call draws
                // them as instances; i = 4 and count = 3 use the places firstClear + 4 to + 6.
                Draw(thing.Group, firstClear + i, count, program);
            }
            i += count;
        }
        gl.DepthRange(0, 1);
        gl.Enable(EnableCap.CullFace);
        gl.Disable(EnableCap.Blend);
        gl.DepthMask(true);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    /// <summary>First the place of the nearest surface, so that a ghost hides its own inside.</summary>
    void DrawDepthOnly(DrawGroup group, int first, int count, ShaderProgram program)
    {
        gl.ColorMask(false, false, false, false);
        gl.DepthMask(true);
        Draw(group, first, count, program);
        // Closed again before the colours are drawn, as the rest of the loop expects.
        gl.DepthMask(false);
        gl.ColorMask(true, true, true, false);
    }
}
