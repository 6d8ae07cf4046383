using Engine;

namespace Game;

/// <summary>Dresses a body: each copy of a template gets the next look of its kind, so that no two in a line are alike.</summary>
sealed class PersonBody : Component
{
    // How many have been dressed of each kind and in all.
    static readonly Dictionary<PersonLook[], int> dressed = [];
    static int all;
    static readonly Dictionary<PersonLook, Mesh> meshes = [];

    static PersonBody() => Run.OnEnd(() =>
    {
        dressed.Clear();
        all = 0;
    });

    public PersonLook[] Looks { get; set; } = [];
    /// <summary>Shirt colours; none leaves the shirt as the look paints it.</summary>
    public uint[] Shirts { get; set; } = [];

    protected override void OnCreate() => Dress();

    /// <summary>Changes into the next clothes: somebody else comes back from the pool.</summary>
    public void Dress()
    {
        int turn = dressed.GetValueOrDefault(Looks);
        dressed[Looks] = turn + 1;
        var renderer = Object.Get<MeshRenderer>()!;
        renderer.Mesh = MeshOf(Looks[turn % Looks.Length]);
        if (Shirts.Length > 0) renderer.Tint = Colour.Of(Shirts[all++ % Shirts.Length]);
    }

    public static Mesh MeshOf(PersonLook look)
    {
        if (!meshes.TryGetValue(look, out var mesh)) meshes[look] = mesh = PersonModel.Build(look);
        return mesh;
    }
}
