using System.Numerics;

namespace Engine;

/// <summary>Sorts what never moves into blocks of the ground.</summary>
static class StillBlocks
{
    /// <summary>Metres: small enough that most of a city lies outside the view or takes a simpler form.</summary>
    const float Width = 12;
    /// <summary>In each block.</summary>
    const int ManyTriangles = 40;

    static readonly Dictionary<(int X, int Z), StillBlock> places = [];
    static readonly List<StillBlock> all = [], changed = [];
    // Placed when the next picture is drawn: until then their makers may still move them.
    static readonly List<MeshRenderer> arrivals = [];
    static int checkedLast;
    static Task? building;
    static readonly Melt melt = new();
    static readonly CoarseMesh coarse = new();
    // Whether the last frame had no picture of the world.
    static bool isUnseen = true;

    public static List<StillBlock> All => all;

    public static void Add(MeshRenderer renderer) => arrivals.Add(renderer);

    public static void Remove(MeshRenderer renderer)
    {
        if (renderer.Blocks.Count == 0) arrivals.Remove(renderer);
        foreach (var block in renderer.Blocks) block.Remove(renderer);
        renderer.Blocks.Clear();
    }

    /// <summary>
    /// Whoever buys ground or a wing of the house plays on while their meshes are built, and sees them some frames later.
    /// The first picture waits for all of it, and so do runs that play by themselves: their pictures never differ.
    /// </summary>
    public static void Refresh()
    {
        bool isAwaited = isUnseen || Quality.WaitsForMeshes;
        isUnseen = false;
        if (isAwaited) Show();
        Build(isAwaited);
        if (isAwaited) Show();
    }

    /// <summary>Nobody looks yet: what stands already gets its meshes while the frames go on.</summary>
    public static void BuildAhead()
    {
        isUnseen = true;
        Build(isAwaited: true);
    }

    static void Build(bool isAwaited)
    {
        foreach (var renderer in arrivals) Place(renderer);
        arrivals.Clear();
        if (all.Count == 0) return;
        checkedLast = (checkedLast + 1) % all.Count;
        all[checkedLast].Check();
        if (building is { IsCompleted: true }) Show();
        if (building is not null) return;
        foreach (var block in all)
        {
            if (!block.IsChanged) continue;
            block.Prepare();
            changed.Add(block);
        }
        if (changed.Count == 0) return;
        building = Task.Run(isAwaited ? BuildTogether : BuildAlone);
    }

    /// <summary>A new scene has dozens of them, and each worker keeps its tools.</summary>
    static void BuildTogether() => Parallel.ForEach(changed, static () => (Melt: new Melt(), Coarse: new CoarseMesh()), static (block, _, tools) =>
    {
        block.Build(tools.Melt, tools.Coarse);
        return tools;
    }, static _ => { });

    /// <summary>Always with the same tools: new ones for each wall that moves would soon fill the memory that a day has.</summary>
    static void BuildAlone()
    {
        foreach (var block in changed) block.Build(melt, coarse);
    }

    /// <summary>Waits when the meshes are still being built.</summary>
    static void Show()
    {
        if (building is null) return;
        building.GetAwaiter().GetResult();
        building = null;
        foreach (var block in changed) block.Show();
        changed.Clear();
    }

    /// <summary>A thing that is larger than a block is cut up, if what is not seen of it is worth the calls.</summary>
    static void Place(MeshRenderer renderer)
    {
        if (renderer.Mesh is not { } mesh)
        {
            // It may get one later.
            At(0, 0).Add(renderer);
            return;
        }
        var world = renderer.Object.World;
        var (low, high) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (int i = 0; i < 8; i++)
        {
            var corner = Vector3.Transform(new Vector3((i & 1) > 0 ? mesh.High.X : mesh.Low.X, (i & 2) > 0 ? mesh.High.Y : mesh.Low.Y, (i & 4) > 0 ? mesh.High.Z : mesh.Low.Z), world);
            (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));
        }
        var (first, last) = ((X: Number(low.X), Z: Number(low.Z)), (X: Number(high.X), Z: Number(high.Z)));
        int count = (last.X - first.X + 1) * (last.Z - first.Z + 1);
        bool isSmall = MathF.Max(high.X - low.X, high.Z - low.Z) < Width;
        if (isSmall || mesh.Triangles / count < ManyTriangles)
        {
            At(Number((low.X + high.X) / 2), Number((low.Z + high.Z) / 2)).Add(renderer);
            return;
        }
        for (int x = first.X; x <= last.X; x++)
            for (int z = first.Z; z <= last.Z; z++) At(x, z).Add(renderer);

        static int Number(float at) => (int)MathF.Floor(at / Width);
    }

    static StillBlock At(int x, int z)
    {
        if (places.TryGetValue((x, z), out var block)) return block;
        places[(x, z)] = block = new StillBlock(new Vector4(x, z, x + 1, z + 1) * Width);
        all.Add(block);
        return block;
    }

    /// <summary>A new window has nothing yet.</summary>
    public static void Renew()
    {
        Show();
        isUnseen = true;
        foreach (var block in all) block.Renew();
    }

    public static void Reset()
    {
        building?.Wait();
        (building, isUnseen) = (null, true);
        places.Clear();
        all.Clear();
        changed.Clear();
        arrivals.Clear();
    }
}
