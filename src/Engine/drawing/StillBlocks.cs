namespace Engine;

/// <summary>Sorts what never moves into blocks of the ground.</summary>
static class StillBlocks
{
    /// <summary>Metres: large enough for few calls, small enough that most of a city lies outside the view.</summary>
    const float Width = 24;

    static readonly Dictionary<(int X, int Z), StillBlock> places = [];
    static readonly List<StillBlock> all = [];
    // Placed when the next picture is drawn: until then their makers may still move them.
    static readonly List<MeshRenderer> arrivals = [];
    static int checkedLast;

    public static IReadOnlyList<StillBlock> All => all;

    public static void Add(MeshRenderer renderer) => arrivals.Add(renderer);

    public static void Remove(MeshRenderer renderer)
    {
        if (renderer.Block is { } block) block.Remove(renderer);
        else arrivals.Remove(renderer);
    }

    public static void Refresh()
    {
        foreach (var renderer in arrivals) Place(renderer);
        arrivals.Clear();
        if (all.Count == 0) return;
        checkedLast = (checkedLast + 1) % all.Count;
        all[checkedLast].Check();
        for (int i = 0; i < all.Count; i++)
            if (all[i].IsChanged) all[i].Build();
    }

    static void Place(MeshRenderer renderer)
    {
        var at = renderer.Object.ToWorld(renderer.Mesh?.Centre ?? default) / Width;
        var place = ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Z));
        if (!places.TryGetValue(place, out var block))
        {
            places[place] = block = new StillBlock();
            all.Add(block);
        }
        block.Add(renderer);
    }

    public static void Reset()
    {
        places.Clear();
        all.Clear();
        arrivals.Clear();
    }
}
