using System.Collections.Concurrent;
using Engine;
using static Game.QVEntityTypeContainer;

namespace Game;

/// <summary>
/// The models of everything that can be held, eaten or bought, made when first asked for. They stand on their origin
/// and show their front to -z. Any thread may ask.
/// </summary>
public static partial class Goods
{
    static readonly ConcurrentDictionary<QVEntityTypeContainer, Mesh?> meshes = [];

    public static Mesh MeshOf(QVEntityTypeContainer pair) => FindMesh(pair) ?? throw new InvalidOperationException($"{pair} has no shape in content/goods");

    /// <summary>None for what is no single piece, such as zones, furniture and animals.</summary>
    public static Mesh? FindMesh(QVEntityTypeContainer pair) => meshes.GetOrAdd(pair, static pair => pair.Category switch
    {
        QVEntityTypeContainerCategory.FarmProduceType => Produce(pair.FarmProduceType),
        QVEntityTypeContainerCategory.FarmProcessedType => Processed(pair.FarmProcessedType),
        QVEntityTypeContainerCategory.InteractableType => ClosedBox(pair.InteractableType),
        QVEntityTypeContainerCategory.FeedType => Feed(pair.FeedType),
        QVEntityTypeContainerCategory.FertilizerType => Fertilizer(pair.FertilizerType),
        QVEntityTypeContainerCategory.FishingToolType => FishingTool(pair.FishingToolType),
        QVEntityTypeContainerCategory.MenuType => Dish(pair.MenuType),
        _ => null,
    });

    /// <summary>Starts a model whose numbers are decimetres, which keeps them short; <see cref="Done"/> brings it to metres.</summary>
    static MeshBuilder Small(string name) => new(name);

    static Mesh Done(this MeshBuilder model, float shade = 0.16f, float shadeHeight = 0.6f)
    {
        var large = model.Build(shade, shadeHeight);
        return new MeshBuilder(large.Name).Pose(scale: 0.1f).Add(large).Build(0);
    }
}
