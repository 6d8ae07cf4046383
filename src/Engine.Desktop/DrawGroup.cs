namespace Engine.Desktop;

/// <summary>The views of a frame: what the camera sees, what throws shadows near and far, and what it sees before all else.</summary>
enum View { Seen, Near, Far, Front }

/// <summary>One part of a mesh with one material: all things that show it are drawn in one call for each view.</summary>
sealed class DrawGroup(MeshBuffer mesh, int part, Material material)
{
    public MeshBuffer Mesh { get; } = mesh;
    public int Part { get; } = part;
    public Material Material { get; } = material;
    public ThingList[] Views { get; } = [new(), new(), new(), new()];
}

/// <summary>Numbers of things, listed anew each frame without allocating.</summary>
sealed class ThingList
{
    int[] numbers = new int[4];

    public int Count { get; private set; }
    /// <summary>Where the list lies in the frame's buffer.</summary>
    public int Start { get; set; }
    public ReadOnlySpan<int> Numbers => numbers.AsSpan(0, Count);

    public void Clear() => Count = 0;

    public void Add(int number)
    {
        if (Count == numbers.Length) Array.Resize(ref numbers, Count * 2);
        numbers[Count++] = number;
    }
}

/// <summary>What one thing shows: its groups for the eye and, joined where possible, for the sun.</summary>
sealed record Look(DrawGroup[] Solid, DrawGroup[] SeeThrough, DrawGroup[] Shade);
