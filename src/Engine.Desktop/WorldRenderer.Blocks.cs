using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine.Desktop;

/// <summary>What never moves: block by block in the form that its distance asks for, all in one call for each material.</summary>
sealed partial class WorldRenderer
{
    /// <summary>Metres before a block of still things is drawn by a simpler form.</summary>
    const float PlainBlocksFrom = 10, CoarseBlocksFrom = 23;

    sealed class KnownBlock
    {
        public int Version;
        public readonly StoredMesh[] Forms = new StoredMesh[3];
        /// <summary>Glass and water are drawn by themselves, in order with all that lets light through.</summary>
        public MeshBuffer? Clear;
        public DrawGroup[] ClearGroups = [];
    }

    readonly Dictionary<StillBlock, KnownBlock> blocks = [];
    readonly Dictionary<Material, PartList> seenBlocks = [];
    readonly PartList nearBlocks = new(), farBlocks = new(), plainBlocks = new();

    void GatherBlocks(in Frustum seen, in Frustum near, in Frustum far, Vector3 eye)
    {
        foreach (var (_, list) in seenBlocks) list.Clear();
        nearBlocks.Clear();
        farBlocks.Clear();
        StillBlocks.Refresh();
        foreach (var block in StillBlocks.All)
        {
            if (!blocks.TryGetValue(block, out var known)) blocks[block] = known = new();
            if (known.Version != block.Version) Follow(block, known);
            if (!block.IsShown || block.Parts.Count == 0) continue;
            var box = block.Bounds;
            float distance = Vector3.Distance(eye, Vector3.Clamp(eye, box.Low, box.High)) / Finesse;
            bool isSeen = seen.Sees(box), isNear = near.Sees(box), isFar = far.Sees(box);
            ref var coarse = ref Sent(block, known, BlockForm.Coarse);
            ref var form = ref distance > CoarseBlocksFrom ? ref coarse : ref Sent(block, known, distance > PlainBlocksFrom ? BlockForm.Plain : BlockForm.Fine);
            ref var shade = ref distance > PlainBlocksFrom ? ref coarse : ref Sent(block, known, BlockForm.Plain);
            for (int i = 0; i < block.Parts.Count; i++)
            {
                var (material, castsShadow) = block.Parts[i];
                if (material.IsSeeThrough) continue;
                if (isSeen) ListOf(material).Add(form, form.Parts[i]);
                if (castsShadow && isNear) nearBlocks.Add(shade, shade.Parts[i]);
                if (castsShadow && isFar) farBlocks.Add(coarse, coarse.Large[i]);
            }
            if (isSeen)
                foreach (var group in known.ClearGroups) clear.Add(new(Vector3.DistanceSquared(eye, box.Centre), group, 0));
        }
    }

    PartList ListOf(Material material)
    {
        if (!seenBlocks.TryGetValue(material, out var list)) seenBlocks[material] = list = new();
        return list;
    }

    void Follow(StillBlock block, KnownBlock known)
    {
        known.Version = block.Version;
        if (known.Clear is { } old) DropGroups(old);
        known.ClearGroups = [];
        if (block.Parts.Exists(static part => part.Material.IsSeeThrough))
        {
            var mesh = known.Clear ??= new(gl);
            mesh.Fill(block.Forms[(int)BlockForm.Fine]!, BufferUsageARB.DynamicDraw);
            known.ClearGroups = GroupsOf(mesh, block);
        }
    }

    /// <summary>Most of a city is never seen from near: each form of a block goes to the card when it is first needed.</summary>
    ref StoredMesh Sent(StillBlock block, KnownBlock known, BlockForm form)
    {
        ref var stored = ref known.Forms[(int)form];
        ref var mesh = ref block.Forms[(int)form];
        if (mesh is not null) store.Put(ref stored, mesh);
        mesh = null;
        return ref stored;
    }

    void Draw(PartList parts, ShaderProgram program)
    {
        if (parts.Triangles == 0) return;
        program.Set("uShapes", 0);
        var (calls, triangles) = store.Draw(parts);
        (DrawCalls, Triangles) = (DrawCalls + calls, Triangles + triangles);
    }

    /// <summary>The blocks stay from scene to scene, and so does their glass: it only needs groups in the new list.</summary>
    void RegroupBlocks()
    {
        foreach (var (block, known) in blocks)
            if (known is { Clear: { } mesh, ClearGroups.Length: > 0 }) known.ClearGroups = GroupsOf(mesh, block);
    }

    DrawGroup[] GroupsOf(MeshBuffer mesh, StillBlock block) =>
        [.. Enumerable.Range(0, block.Parts.Count).Where(i => block.Parts[i].Material.IsSeeThrough).Select(i => GroupOf(mesh, i, block.Parts[i].Material))];
}
