/*
 * Registers three scenes for looking at models and icons, each with its own build method. The main
 * one sets meshes from Goods on stepped tables, then boxes, furniture and plants in rows behind
 * them, the furniture and plants coming from Exhibit by pool key. The kitchen scene puts a few of
 * the same exhibits into the city, and the icon scene fills a screen with cards. Several rows are
 * chosen as ranges of enum values, so the order in which the keys are declared decides what is
 * shown.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>All goods, plants and furniture in rows on a lawn; a scene of its own shows all icons.</summary>
static class GoodsGallery
{
    public const string Scene = "gallery_goods";

    public static void Register()
    {
        Scenes.Register(Scene, Build);
        Scenes.Register("gallery_icons", BuildIcons);
        Scenes.Register("gallery_kitchen", BuildKitchen);
    }

    static void Build()
    {
        new SceneObject("Camera") { Position = new(0, 2.6f, -5), LocalEuler = new(24, 0, 0) }.Add<Camera>();
        var root = new SceneObject("Goods");
        // The box starts at -0.4 and is 0.4 high, so the grass surface lies at height 0, where the
        // rest stands.
        root.Still(new MeshBuilder("Lawn").Paint(Palette.Grass).Box(0, -0.4f, 0, 80, 0.4f, 80, 0).Build(0));
        // Small things lie on tables.
        var meshes = new List<Mesh>();
        // The order of adding is the order on the tables, from the front row backwards.
        foreach (var type in QVMenuType.GetAllMenuTypes()) meshes.Add(Goods.MeshOf(type));
        // Produce without a mesh is left out before it is counted, so it leaves no gap in the row.
        foreach (var type in QVFarmProduceType.GetAllTypes())
            if (Goods.FindMesh(type) is { } produce) meshes.Add(produce);
        foreach (var type in QVFarmProcessedType.GetAllTypes()) meshes.Add(Goods.MeshOf(type));
        foreach (var type in DescriptorElement.GetAllCashTypes()) meshes.Add(Goods.CashOf(type));
        meshes.AddRange([Goods.Tray, Goods.TakeAwayBag, Goods.Leftovers, Goods.MilkPail(isFull: true), Goods.Basket, Goods.WateringCan]);
        // Twelve to a row, centred on x 0. Number 13 is the second of the second row: x = (1 -
        // 5.5) * 0.38 = -1.71, z = 0.42 - 2.6 = -2.18, y = 0.82.
        const int Row = 12;
        for (int i = 0; i < meshes.Count; i++)
            root.Still(meshes[i], (i % Row - (Row - 1) / 2f) * 0.38f, i / Row * 0.42f - 2.6f, y: 0.7f + i / Row * 0.12f);
        // One table under each row, with the same steps of 0.42 in depth and 0.12 in height as the
        // goods above, so that these lie on its top. The last row may be partly filled: 30 goods
        // need rows 0 to 2.
        for (int row = 0; row <= meshes.Count / Row; row++)
            root.Still(new MeshBuilder("Table")
                .Paint(Palette.Birch).Box(0, 0, row * 0.42f - 2.6f, 4.7f, 0.7f + row * 0.12f, 0.42f, 0.01f)
                .Build());

        // Moves on before a box is placed, so the first stands at -8.1. The step is taken for
        // boxes that have a mesh, and the others leave no gap.
        float x = -9;
        foreach (var type in Enum.GetValues<QVInteractableType.QVType>())
            if (QVInteractableType.IsTypeContainerBox(type) && Goods.FindMesh(type) is { } box) root.Still(box, x += 0.9f, 2.2f);
        Plants(root);
        Rows(Key.QVPfCookerPan, Key.QVPfFarmProcessUnitCoffeeMaker, 7.5f, 1.7f);
        Rows(Key.QVPfDecoratorPot_1, Key.QVPfDecoratorPot_5, 5.4f, 1.4f);
        Rows(Key.QVPfTableTableAnd2Chair_1, Key.QVPfFarmSprinkler, 12, 4.4f);
        Rows(Key.QVPfFarmFieldCrops, Key.QVPfFarmFieldCagePig, 18, 4.6f);

        // Shows the keys from first to last, both included, in the order of their values. A key
        // put between them in the enum joins the row by itself.
        void Rows(Key first, Key last, float z, float step)
        {
            // Keys without a template are dropped here, before the row is centred.
            var keys = Enum.GetValues<Key>()
                .Where(key => key >= first && key <= last && Templates.Has(ObjectPoolManager._PathOf(key)))
                .ToList();
            // Centred on x 0: three things with a step of 1.7 stand at -1.7, 0 and 1.7.
            for (int i = 0; i < keys.Count; i++)
                Exhibit.Of(keys[i], root).LocalPosition = new((i - (keys.Count - 1) / 2f) * step, 0, z);
        }
    }

    /// <summary>Four to a bed: young, half grown, ripe and withered.</summary>
    static void Plants(SceneObject root)
    {
        // Crops and fruits must follow one another in the enum, with the apple as the first of the
        // trees, for this range and the test below to hold.
        var kinds = Enum.GetValues<Key>()
            .Where(static key => key is >= Key.QVPfFarmSourceCropWheat and <= Key.QVPfFarmSourceFruitCoffee)
            .ToList();
        for (int kind = 0; kind < kinds.Count; kind++)
        {
            bool isTree = kinds[kind] >= Key.QVPfFarmSourceFruitApple;
            for (int stage = 0; stage < 4; stage++)
            {
                // The stages form a square of two by two: stage % 2 moves to the side, stage / 2
                // to the back. The first crop has its stages 0 and 3 at (-4.44, 4.6) and (-3.96,
                // 5.08), and its bed, 0.24 further each way from stage 0, lies in their middle at
                // (-4.2, 4.84).
                var place = isTree
                    ? new Vector3((kind - 9) * 2.6f + stage % 2 * 1.1f - 0.5f, 0, 24 + stage / 2 * 1.2f)
                    : new Vector3((kind - 3) * 1.4f + stage % 2 * 0.48f - 0.24f, 0, 4.6f + stage / 2 * 0.48f);
                // Each tree has a bed of its own, crops share one.
                if (isTree) Exhibit.Of(Key.QVPfFarmFieldFruits, root).LocalPosition = place;
                else if (stage == 0) Exhibit.Of(Key.QVPfFarmFieldCrops, root).LocalPosition = place + new Vector3(0.24f, 0, 0.24f);
                var plant = Exhibit.Of(kinds[kind], root);
                plant.LocalPosition = place + new Vector3(0, 0.1f, 0);
                // Ripe and withered plants are both of full size; the parts switched below tell
                // them apart.
                foreach (var grows in plant.Parts("_scaleRootForGrowing"))
                    grows.LocalScale = new(stage switch { 0 => 0.4f, 1 => 0.75f, _ => 1 });
                // A plant must have both visuals, or this fails, while "_on" and "_off" may be
                // missing. "_on" shows for the ripe stage alone.
                plant.Find("_visualWithered_0")!.SetActive(stage == 3);
                plant.Find("_visualNormal_0")!.SetActive(stage != 3);
                plant.Find("_on")?.SetActive(stage == 2);
                plant.Find("_off")?.SetActive(stage != 2);
            }
        }
    }

    /// <summary>The first kitchen and the first farm in their places in the city.</summary>
    static void BuildKitchen()
    {
        CityGallery.Build();
        ReadOnlySpan<(Key Key, float X, float Z)> things =
        [
            (Key.QVPfFarmProcessUnitMill, 5.8f, 7.2f), (Key.QVPfCookerOven, 3.8f, 7.2f),
            (Key.QVPfServingStation, 1.4f, 7.2f),
            (Key.QVPfTableTableAnd2Chair_1, -5, 4.2f), (Key.QVPfTableTableAnd2Chair_1, -5, 6.4f),
            (Key.QVPfFarmSilo, 14.4f, -8.4f), (Key.QVPfFarmFieldCrops, 17, -7),
        ];
        foreach (var (key, x, z) in things) Exhibit.Of(key).Position = new(x, 0, z);
        // Four plants around the middle of the field set down above at (17, -7), each 0.24 away
        // from it along both axes: the first at (16.76, -7.24), the last at (17.24, -6.76).
        for (int i = 0; i < 4; i++)
            Exhibit.Of(Key.QVPfFarmSourceCropWheat).Position = new(17 + i % 2 * 0.48f - 0.24f, 0.1f, -7 + i / 2 * 0.48f - 0.24f);
        Exhibit.Of(Key.QVPfContainerBoxCropWheat).Position = new(10, 0, -5);
    }

    static void BuildIcons()
    {
        new SceneObject("Camera").Add<Camera>();
        var screen = new SceneObject("Screen").Screen(Look.Hud);
        screen.Fill(Colour.Of(Palette.Sky));
        var icons = Icons.All().ToList();
        for (int i = 0; i < icons.Count; i++)
        {
            // 48 pixels on a picture 1280 wide.
            const int Size = 72, Step = 82, Columns = 23;
            // The layout is 1920 wide, as 72 units make 48 pixels of 1280. The last of the 23
            // columns begins at 16 + 22 * 82 = 1820 and its card of 78 ends at 1898, so a wider
            // step or one more column would leave the screen.
            screen.Card($"Card{i}", Look.TopLeft, new(16 + i % Columns * Step, -16 - i / Columns * Step), new(Step - 4))
                .Icon("Icon", Look.Middle, default, Size, icons[i]);
        }
    }
}
