using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>Crops and fruit trees with the parts that grow, ripen and wither.</summary>
static class PlantTemplates
{
    static readonly (Key Key, Lazy<PlantModel> Plant)[] plants =
    [
        (Key.QVPfFarmSourceCropWheat, new(Crops.Wheat)),
        (Key.QVPfFarmSourceCropCorn, new(Crops.Corn)),
        (Key.QVPfFarmSourceCropPotato, new(Crops.Potato)),
        (Key.QVPfFarmSourceCropTomato, new(Crops.Tomato)),
        (Key.QVPfFarmSourceCropPaprika, new(Crops.Paprika)),
        (Key.QVPfFarmSourceCropCarrot, new(Crops.Carrot)),
        (Key.QVPfFarmSourceCropMushroom, new(Crops.Mushroom)),
        (Key.QVPfFarmSourceFruitApple, new(FruitTrees.Apple)),
        (Key.QVPfFarmSourceFruitGrape, new(FruitTrees.Grape)),
        (Key.QVPfFarmSourceFruitCherry, new(FruitTrees.Cherry)),
        (Key.QVPfFarmSourceFruitOrange, new(FruitTrees.Orange)),
        (Key.QVPfFarmSourceFruitCoffee, new(FruitTrees.Coffee)),
    ];

    public static void Register()
    {
        foreach (var (key, plant) in plants) ObjectPoolManager.RegisterTemplate(key, root => Build(root, plant.Value));
    }

    static void Build(SceneObject root, PlantModel plant)
    {
        var grows = new SceneObject("_scaleRootForGrowing_0", root);
        var normal = new SceneObject("_visualNormal_0", grows);
        if (plant.Ripe is null) normal.Show("Green", plant.Green);
        else
        {
            // Green until it is full-grown.
            var pair = new SceneObject("_wheatVisual_0", normal);
            pair.Show("_on", plant.Ripe).SetActive(false);
            pair.Show("_off", plant.Green);
        }
        // Fruits grow by the cube of what the green does, out of its middle: a young plant has none to be seen.
        if (plant.Fruits is not null)
        {
            float middle = plant.Fruits.Centre.Y;
            var fruits = new SceneObject("_scaleRootForGrowing_1", normal) { LocalPosition = new(0, middle, 0) };
            new SceneObject("_scaleRootForGrowing_2", fruits).Show("Fruits", plant.Fruits).LocalPosition = new(0, -middle, 0);
        }
        grows.Show("_visualWithered_0", plant.Withered).SetActive(false);
        for (int i = 0; i < 3; i++)
            root.Point($"_spawnPointForFarmProduces_{i}", MathF.Sin(i * 2.1f) * 0.14f, MathF.Cos(i * 2.1f) * 0.14f, i * 120, 0.03f);
    }
}
