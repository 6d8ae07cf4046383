using System.Collections.Concurrent;
using Engine;

namespace Game;

/// <summary>Dresses a body: each copy of a template gets the next look of its kind, so that no two in a line are alike.</summary>
sealed class PersonBody : Component
{
    // How many have been dressed of each kind and in all.
    static readonly Dictionary<PersonLook[], int> dressed = [];
    static int all;
    static readonly ConcurrentDictionary<PersonLook, Lazy<Mesh>> meshes = [];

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

    public static Mesh MeshOf(PersonLook look) => meshes.GetOrAdd(look, static look => new(() => PersonModel.Build(look))).Value;

    /// <summary>Models everybody who may walk in the street or work in the store ahead of time: each takes as long as a frame.</summary>
    public static void Warm() =>
        Parallel.ForEach(People.Customers.SelectMany(static looks => looks).Concat(People.Staff.Select(static one => one.Look)), static look => MeshOf(look).Prepare());
}
