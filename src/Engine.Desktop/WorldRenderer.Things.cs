using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Which things each view of the frame shows. What did not move since the last frame costs a comparison.</summary>
sealed unsafe partial class WorldRenderer
{
    /// <summary>Parts of the screen's height: smaller things are left out or drawn by a simpler form.</summary>
    const float TooSmall = 0.004f, Small = 0.06f, Plain = 0.2f;
    /// <summary>Metres: smaller things throw no shadow near the camera, and none farther away.</summary>
    const float LeastNear = 0.12f, LeastFar = 0.4f;
    /// <summary>In place of the mesh's version, while its simpler forms are still worked out.</summary>
    const int LookAgain = -2;
    /// <summary>Materials that were copied for single objects leave groups behind.</summary>
    const int ManyGroups = 4000;

    /// <summary>Weak machines see the simpler forms from half as far.</summary>
    static float Finesse => Quality.Level == 0 ? 0.5f : 1;

    /// <summary>What the shader reads of a thing.</summary>
    [StructLayout(LayoutKind.Sequential)]
    record struct Row(Vector4 X, Vector4 Y, Vector4 Z, Vector4 Tint, Vector4 Own, Vector4 More);

    struct Thing
    {
        public MeshRenderer? Owner;
        public int Pose, Changes, MeshVersion, FirstJoint;
        public Vector3 Centre;
        public float Reach;
        public Look? Fine, Plain, Coarse;
    }

    readonly Dictionary<CardMesh, MeshBuffer> buffers = [];
    readonly Dictionary<Mesh, CardMesh> newest = [];
    readonly Dictionary<(MeshBuffer, int, Material), DrawGroup> groupOf = [];
    readonly Dictionary<(CardMesh, Material), Look> looks = [];
    // In the order of their materials, so that these change seldom.
    readonly List<DrawGroup> groups = [];
    Thing[] things = new Thing[1024];
    Row[] rows = new Row[1024];
    Vector4[] joints = new Vector4[1024];
    int jointCount;
    bool areRowsChanged = true, waitsForForms;
    Scene? scene;

    /// <summary>Thing 0 stands at the middle of the world: what was melted together hangs on it.</summary>
    static readonly Row World = new(Vector4.UnitX, Vector4.UnitY, Vector4.UnitZ, new(1, 1, 1, -1), Vector4.One, Vector4.UnitX);

    void Gather(in Frustum seen, in Frustum near, in Frustum far, Vector3 eye, float lens)
    {
        // A scene begins behind a curtain: what its first picture needs is made there, not during the first deeds.
        waitsForForms = scene != Scenes.Current || Quality.WaitsForMeshes;
        if (scene != Scenes.Current || groups.Count > ManyGroups) Forget();
        foreach (var group in groups)
            foreach (var view in group.Views) view.Clear();
        clear.Clear();
        jointCount = 0;
        rows[0] = World;

        GatherBlocks(seen, near, far, eye);

        var all = CollectionsMarshal.AsSpan(MeshRenderer.Moving);
        if (all.Length >= things.Length) Grow(all.Length);
        for (int i = 0; i < all.Length; i++)
        {
            int number = i + 1;
            ref var thing = ref things[number];
            var renderer = all[i];
            if (thing.Owner != renderer || thing.Changes != renderer.Changes || thing.Pose != renderer.Object.PoseStamp || (renderer.Mesh?.Version ?? -1) != thing.MeshVersion)
                Refresh(ref thing, number, renderer);
            if (thing is not { Fine: { } fine, Plain: { } plain, Coarse: { } coarse }) continue;

            bool isSeen = seen.Sees(thing.Centre, thing.Reach);
            bool isNear = renderer.CastsShadow && thing.Reach > LeastNear && near.Sees(thing.Centre, thing.Reach);
            bool isFar = renderer.CastsShadow && thing.Reach > LeastFar && far.Sees(thing.Centre, thing.Reach);
            if (renderer.Joints.Length > 0) AddJoints(ref thing, number, renderer, isSeen || isNear || isFar);
            if (!isSeen && !isNear && !isFar) continue;

            float size = thing.Reach * lens * Finesse / MathF.Max(Vector3.Distance(eye, thing.Centre), 0.1f);
            if (size < TooSmall) continue;
            var look = size < Small ? coarse : size < Plain ? plain : fine;
            if (isSeen) Show(look, number, Vector3.DistanceSquared(eye, thing.Centre), renderer.IsInFront);
            if (isNear) Shade(size < Plain ? coarse : plain, View.Near, number);
            if (isFar) Shade(coarse, View.Far, number);
        }
    }

    void Grow(int least)
    {
        Array.Resize(ref things, least * 2);
        Array.Resize(ref rows, least * 2);
    }

    void Show(Look look, int number, float distance, bool isInFront)
    {
        foreach (var group in look.Solid) group.Views[(int)(isInFront ? View.Front : View.Seen)].Add(number);
        // What is in front comes after all the rest: below 0, and still the farthest first.
        foreach (var group in look.SeeThrough)
            if (!IsGone(group.Material)) clear.Add(new(isInFront ? -1 / (1 + distance) : distance, group, number));
    }

    /// <summary>It would still hide what lies behind it, and shade its surroundings.</summary>
    static bool IsGone(Material material) => material.Kind == MaterialKind.Ghost && material.ColourOf(Material.BaseColour).A == 0;

    static bool IsSeen(Look look) => look.Solid.Length > 0 || Array.Exists(look.SeeThrough, static group => !IsGone(group.Material));

    static void Shade(Look look, View view, int number)
    {
        foreach (var group in look.Shade) group.Views[(int)view].Add(number);
    }

    void Refresh(ref Thing thing, int number, MeshRenderer renderer)
    {
        areRowsChanged = true;
        if (thing.Owner != renderer || thing.Changes != renderer.Changes || (renderer.Mesh?.Version ?? -1) != thing.MeshVersion)
        {
            thing = new Thing { Owner = renderer, Changes = renderer.Changes, MeshVersion = renderer.Mesh?.Version ?? -1, FirstJoint = -1 };
            if (renderer.Mesh is { Corners.Count: > 0 } mesh)
            {
                if (newest.TryGetValue(mesh, out var old) && old != mesh.Packed) Drop(old);
                var fine = newest[mesh] = mesh.Packed;
                thing.Fine = thing.Plain = thing.Coarse = LookOf(renderer, fine);
                if (waitsForForms || fine.IsSimplified) (thing.Plain, thing.Coarse) = (LookOf(renderer, fine.Plain), LookOf(renderer, fine.Coarse));
                else thing.MeshVersion = LookAgain;
            }
        }
        thing.Pose = renderer.Object.PoseStamp;
        if (thing.Fine is null) return;

        var world = renderer.Object.World;
        thing.Centre = Vector3.Transform(renderer.Mesh!.Centre, world);
        // A body may stretch its limbs, and a shape may grow.
        float spare = renderer.Joints.Length > 0 || renderer.Weights.Length > 0 ? 1.6f : 1;
        thing.Reach = (renderer.Mesh.High - renderer.Mesh.Low).Length() / 2 * Maths.LongestAxis(world) * spare;
        // The rows of the table are the columns of the matrix.
        rows[number] = new Row(new(world.M11, world.M21, world.M31, world.M41), new(world.M12, world.M22, world.M32, world.M42), new(world.M13, world.M23, world.M33, world.M43),
            new(renderer.Tint.R, renderer.Tint.G, renderer.Tint.B, thing.FirstJoint), renderer.OwnColour.Vector, Weights(renderer));
    }

    /// <summary>Age, and the weights of the first three shapes.</summary>
    static Vector4 Weights(MeshRenderer renderer) =>
        new(renderer.OwnAge, renderer.WeightOf(0) / 100, renderer.WeightOf(1) / 100, renderer.WeightOf(2) / 100);

    void AddJoints(ref Thing thing, int number, MeshRenderer renderer, bool isShown)
    {
        int first = jointCount, count = renderer.Joints.Length;
        jointCount += count * 3;
        if (jointCount > joints.Length) Array.Resize(ref joints, Math.Max(joints.Length * 2, jointCount));
        if (thing.FirstJoint != first)
        {
            thing.FirstJoint = first;
            rows[number] = rows[number] with { Tint = rows[number].Tint with { W = first } };
            areRowsChanged = true;
        }
        if (!isShown) return;
        for (int i = 0; i < count; i++, first += 3)
        {
            var m = renderer.AtRest[i] * renderer.Joints[i].World;
            joints[first] = new(m.M11, m.M21, m.M31, m.M41);
            joints[first + 1] = new(m.M12, m.M22, m.M32, m.M42);
            joints[first + 2] = new(m.M13, m.M23, m.M33, m.M43);
        }
    }

    Look LookOf(MeshRenderer renderer, CardMesh mesh)
    {
        int count = renderer.DrawnCount;
        // Most things are one piece, so they share what is drawn for them.
        var only = renderer.Drawn(0);
        if (count == 1 && looks.TryGetValue((mesh, only.Material), out var shared)) return shared;
        if (!buffers.TryGetValue(mesh, out var buffer))
        {
            buffers[mesh] = buffer = new MeshBuffer(gl, moving);
            buffer.Fill(mesh);
        }
        List<DrawGroup> solid = [], seeThrough = [];
        for (int i = 0; i < count; i++)
        {
            var (part, material) = renderer.Drawn(i);
            // A mesh of one piece needs no second group for its shadow.
            if (mesh.Parts.Length == 1) part = -1;
            (material.IsSeeThrough ? seeThrough : solid).Add(GroupOf(buffer, part, material));
        }
        var look = new Look([.. solid], [.. seeThrough], ShadeOf(buffer, solid, seeThrough.Count == 0 && count >= mesh.Parts.Length));
        if (count == 1) looks[(mesh, only.Material)] = look;
        return look;
    }

    /// <summary>The sun does not care for materials: a mesh without gaps throws its shadow in one piece.</summary>
    DrawGroup[] ShadeOf(MeshBuffer buffer, List<DrawGroup> solid, bool isWhole) =>
        isWhole ? [GroupOf(buffer, -1, Material.Painted)] : [.. solid.Select(group => GroupOf(buffer, group.Part, Material.Painted))];

    DrawGroup GroupOf(MeshBuffer buffer, int part, Material material)
    {
        if (groupOf.TryGetValue((buffer, part, material), out var group)) return group;
        groupOf[(buffer, part, material)] = group = new DrawGroup(buffer, part, material);
        int place = groups.FindLastIndex(other => other.Material == material);
        groups.Insert(place < 0 ? groups.Count : place + 1, group);
        return group;
    }

    /// <summary>The game changed a mesh: its old form goes, and everything that shows it looks again in this frame.</summary>
    void Drop(CardMesh old)
    {
        foreach (var mesh in old.IsSimplified ? (CardMesh[])[old, old.Plain, old.Coarse] : [old])
            if (buffers.Remove(mesh, out var buffer))
            {
                DropGroups(buffer);
                foreach (var key in looks.Keys.Where(key => key.Item1 == mesh).ToList()) looks.Remove(key);
                buffer.Dispose();
            }
    }

    void DropGroups(MeshBuffer buffer)
    {
        groups.RemoveAll(group => group.Mesh == buffer);
        foreach (var key in groupOf.Keys.Where(key => key.Item1 == buffer).ToList()) groupOf.Remove(key);
    }

    /// <summary>A new scene brings new things; what the old one had on the card goes.</summary>
    void Forget()
    {
        if (scene is null) StillBlocks.Renew();
        scene = Scenes.Current;
        foreach (var buffer in buffers.Values) buffer.Dispose();
        buffers.Clear();
        newest.Clear();
        groupOf.Clear();
        groups.Clear();
        looks.Clear();
        Array.Clear(things);
        RegroupBlocks();
    }
}
