using Engine;
using Source = Game.QVFarmSourceType.QVType;

namespace Game;

/// <summary>Crops and fruit trees with the parts that grow, ripen and wither.</summary>
static class PlantTemplates
{
    // Metres.
    const float Shoulders = 1;

    static readonly (Source Type, Lazy<PlantModel> Plant)[] plants =
    [
        (Source.Crops_Wheat, new(Crops.Wheat)),
        (Source.Crops_Corn, new(Crops.Corn)),
        (Source.Crops_Potato, new(Crops.Potato)),
        (Source.Crops_Tomato, new(Crops.Tomato)),
        (Source.Crops_Paprika, new(Crops.Paprika)),
        (Source.Crops_Carrot, new(Crops.Carrot)),
        (Source.Crops_Mushroom, new(Crops.Mushroom)),
        (Source.Fruits_Apple, new(FruitTrees.Apple)),
        (Source.Fruits_Grape, new(FruitTrees.Grape)),
        (Source.Fruits_Cherry, new(FruitTrees.Cherry)),
        (Source.Fruits_Orange, new(FruitTrees.Orange)),
        (Source.Fruits_Coffee, new(FruitTrees.Coffee)),
    ];

    public static void Register()
    {
        foreach (var (type, plant) in plants) ObjectPoolManager.RegisterTemplate(ObjectPoolManager.KeyOf((QVEntityTypeContainer)type), root => Build(root, type, plant.Value));
    }

    /// <summary>Makes the model ahead of time, on any thread.</summary>
    public static void Prepare(Source type) => _ = Array.Find(plants, plant => plant.Type == type).Plant?.Value;

    static void Build(SceneObject root, Source type, PlantModel plant)
    {
        // It swells while the plant still hops into its bed.
        var popup = new SceneObject("Popup", root);
        var grows = new SceneObject("_scaleRootForGrowing_0", popup);
        var normal = new SceneObject("_visualNormal_0", grows);
        if (plant.Ripe is null) normal.Show("Green", plant.Green);
        else Ripens(normal, plant.Ripe, plant.Green);
        // Fruits grow by the cube of what the green does, out of its middle: a young plant has none to be seen.
        if (plant.Fruits is not null)
        {
            float middle = plant.Fruits.Centre.Y;
            var fruits = new SceneObject("_scaleRootForGrowing_1", normal) { LocalPosition = new(0, middle, 0) };
            var hung = new SceneObject("_scaleRootForGrowing_2", fruits);
            (plant.Unripe is null ? hung.Show("Fruits", plant.Fruits) : Ripens(hung, plant.Fruits, plant.Unripe)).LocalPosition = new(0, -middle, 0);
        }
        grows.Show("_visualWithered_0", plant.Withered).SetActive(false);
        // With its fruits, which are smaller for long. One looks over most crops.
        if (!QVFarmSourceType.IsTypeCrop(type) || plant.Green.High.Y > Shoulders) grows.Add<SeeThrough>();
        for (int i = 0; i < 3; i++)
            root.Point($"_spawnPointForFarmProduces_{i}", MathF.Sin(i * 2.1f) * 0.14f, MathF.Cos(i * 2.1f) * 0.14f, i * 120, 0.03f);
        QVPfFarmSourceBase source = QVFarmSourceType.IsTypeCrop(type) ? root.Add<QVPfFarmSourceCropBase>() : root.Add<QVPfFarmSourceFruitsBase>();
        (source.EntityType, source._rootLocalPopup, source._height) = (type, popup, (plant.Ripe ?? plant.Green).High.Y);
    }

    /// <summary>Green until it is full-grown.</summary>
    static SceneObject Ripens(SceneObject parent, Mesh ripe, Mesh green)
    {
        var pair = new SceneObject("_ripeVisual_0", parent);
        var (on, off) = (pair.Show("_on", ripe), pair.Show("_off", green));
        pair.Add<QVUtilObjectOnOff>(it => (it._on, it._off, it._isOn) = (on, off, false));
        return pair;
    }
}
