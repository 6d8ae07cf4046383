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
        public StoredMesh Fine, Plain, Coarse;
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
            ref var form = ref distance > CoarseBlocksFrom ? ref known.Coarse : ref distance > PlainBlocksFrom ? ref known.Plain : ref known.Fine;
            ref var shade = ref distance > PlainBlocksFrom ? ref known.Coarse : ref known.Plain;
            for (int i = 0; i < block.Parts.Count; i++)
            {
                var (material, castsShadow) = block.Parts[i];
                if (material.IsSeeThrough) continue;
                if (isSeen) ListOf(material).Add(form, form.Parts[i]);
                if (castsShadow && isNear) nearBlocks.Add(shade, shade.Parts[i]);
                if (castsShadow && isFar) farBlocks.Add(known.Coarse, known.Coarse.Large[i]);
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
        store.Put(ref known.Fine, block.Fine);
        store.Put(ref known.Plain, block.Plain);
        store.Put(ref known.Coarse, block.Coarse);
        if (known.Clear is { } old) DropGroups(old);
        known.ClearGroups = [];
        if (block.Parts.Exists(static part => part.Material.IsSeeThrough))
        {
            var mesh = known.Clear ??= new(gl);
            mesh.Fill(block.Fine, BufferUsageARB.DynamicDraw);
            known.ClearGroups = GroupsOf(mesh, block);
        }
        block.Forget();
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
