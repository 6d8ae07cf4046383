using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game;

/// <summary>A yard with what the hands have to do with: boxes, a silo, a can, a shelf, tables, an oven and ground for more.</summary>
sealed class HandsGallery : Component
{
    public const string Scene = "gallery_hands";

    const float Half = 10;

    public static void Build()
    {
        SceneStart.BuildServices();
        var yard = new SceneObject("Yard");
        yard.Ground(-Half, Half, -Half, Half);
        yard.Still(new MeshBuilder("Floor").Paint(Palette.Linen).Box(0, -0.2f, 0, 2 * Half, 0.2f, 2 * Half).Build(0));
        yard.Add<BoxCollider>(floor => (floor.Size, floor.Centre) = (new(2 * Half, 1, 2 * Half), new(0, -0.5f, 0)));
        yard.Wall(-Half, Half, Half - 0.2f, Half);
        yard.Still(new MeshBuilder("Back wall").Paint(Palette.Teal).Box(0, 0, 0, 2 * Half, 2.6f, 0.2f).Build(0), 0, Half - 0.1f);
        yard.InstallArea(InstallGround.Store, -8, 0, -3, 7);
        Navigation.Add(yard);
        Facilities.TrashCan(yard, 0, 4.6f, 2, 0);

        yard.Add<HandsGallery>();
        // "hold Crops_Corn" gives the player an open box of such seeds, "hold Table_TableAnd2Chair_1" one with a table.
        Script.Commands["hold"] = static words =>
        {
            var player = Scenes.Find<QVPfCharacterPlayer>()!;
            QVEntityTypeContainer contents = Enum.TryParse(words[0], out QVFarmSourceType.QVType source) ? source : Enum.Parse<QVType>(words[0]);
            player.Take(Put(contents, QVEntityTypeContainerUtility.GetUnitCountInBoxFor(contents), player.GetPosition()));
        };
        PlayerStart.Build(new(0.8f, 0, -1.4f), heading: 0);
    }

    // The records come with the services.
    protected override void OnFirstFrame()
    {
        Install(QVType.BoxShelf_BoxShelf, -1.4f, 5.6f);
        Install(QVType.Table_TableAnd2Chair_1, -4.4f, 3);
        Install(QVType.Cooker_Oven, -6.4f, 5.6f);
        Install(QVType.FarmSilo_Silo, 6.6f, 6.6f);
        Put(QVFarmSourceType.QVType.Crops_Wheat, 4, new(0.8f, 0, 1.4f));
        Put(QVFarmProduceType.QVType.Crops_Wheat, 8, new(2, 0, 1.4f));
        Put(QVType.Table_TableAnd2Chair_1, 1, new(3.2f, 0, 1.4f));
    }

    static void Install(QVType type, float x, float z)
    {
        var info = new QVDataTypeInteractableInfo { ItemID = Saves.ID.GetNextCommonID(), SelfType = type, Position = new(x, 0, z), Rotation = Quaternion.Identity, LocalScale = Vector3.One };
        CityRecord.StockEtcInCity.AddOrUpdateStock(info, true);
        Stock.CreateNewInventoryAt(info, info.Position, info.Rotation, out _);
    }

    static QVPfContainerBoxBase Put(QVEntityTypeContainer contents, int count, Vector3 at)
    {
        var box = new QVArchiveTypeContainerBox
        {
            EntityIdentifier = new(Saves.ID.GetNextCommonID(), QVEntityTypeContainerUtility.GetDeliveryBoxType(contents)),
            StockType = contents, Position = at, Rotation = Quaternion.Identity, LocalScale = Vector3.One,
        };
        for (int i = 0; i < count; i++) box.PushStock(new(Saves.ID.GetNextCommonID(), contents));
        CityRecord.StockContainerBox.AddNewBox(box, true);
        return Stock.CreateNewContainerBoxAt(box, at, box.Rotation, 0)!;
    }
}
