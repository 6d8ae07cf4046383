using Engine;
using static Game.QVInteractableType;
using Mode = Game.QVPfInteractableObjectBase.QVRendererVisualMode;

namespace Game;

/// <summary>A furnished store, and lines for scripts that show what the things in it can look like.</summary>
static class StoreGallery
{
    public const string Scene = "gallery_store";

    static readonly (QVType Type, float X, float Z, float Turn)[] furniture =
    [
        (QVType.FarmProcessUnit_Mill, 5.8f, 7.2f, 0), (QVType.Cooker_Oven, 4.6f, 7.2f, 0), (QVType.Cooker_Pan, 3.4f, 7.2f, 0),
        (QVType.ServingStation_ServingStation, 1.6f, 7.2f, 0), (QVType.BoxShelf_BoxShelf, -0.8f, 7.2f, 0),
        (QVType.Table_TableAnd2Chair_1, -5, 4.2f, 0), (QVType.Table_TableAnd2Chair_1, -2.4f, 4.2f, 0), (QVType.Table_TableAnd2Chair_1, -5, 6.4f, 0),
    ];

    public static void Build()
    {
        CityGallery.Build();
        var things = new SceneObject("Furniture");
        foreach (var (type, x, z, turn) in furniture)
            Exhibit.Of(ObjectPoolManager.KeyOf((QVEntityTypeContainer)type), things).SetPose(new(x, 0, z), Maths.Euler(0, turn, 0));

        // "place free -1 3.4", "place taken -4.8 4.4" or "place no" carries a table there, with the ground that takes it.
        QVPfInstallableObjectBase? carried = null;
        Script.Commands["place"] = words =>
        {
            carried?.Object.Destroy();
            carried = null;
            foreach (var area in Store.Object.GetAllBelow<QVPfInstallableArea>()) area.ShowGuide(words[0] != "no");
            if (words[0] == "no") return;
            carried = Exhibit.Of(QVObjectPoolItemType.QVPfTableTableAnd2Chair_1).Get<QVPfInstallableObjectBase>()!;
            carried.IsRelocating = true;
            carried.SetRenderVisualMode(words[0] == "free" ? Mode.IsInstallable : Mode.IsNotInstallable);
            carried.SetTargetPosition(new(Script.Number(words[1]), 0, Script.Number(words[2])), moveSmothly: false);
        };
        // "lids open" and "lids closed" for boxes and cans.
        Script.Commands["lids"] = words =>
        {
            foreach (var root in Scenes.Current.Roots)
                foreach (var lid in root.GetAllBelow<QVRotatingDoor>())
                    if (words[0] == "open") lid.OpenDoor(true);
                    else lid.CloseDoor(true);
        };
        // "dishes 5" stand ready on the station.
        Script.Commands["dishes"] = words => things.GetBelow<QVPfServingStationBase>()!.SetVisibleMenus(
            [.. QVMenuType.GetAllMenuTypes().Take((int)Script.Number(words[0])).Select(static (menu, i) => new QVEntityIdentifier((ulong)i + 1, menu))]);
        // "shelf 4" fills so many places.
        Script.Commands["shelf"] = words =>
        {
            var shelf = things.GetBelow<QVPfBoxShelf>()!;
            for (int i = 0; i < Script.Number(words[0]); i++)
            {
                var goods = goodsOnShelf[i % goodsOnShelf.Length];
                var box = Pool.PopupEntity<QVPfContainerBoxBase>(QVType.ContainerBox_FarmProduce, null)!;
                for (int unit = 0; unit < 3 + i; unit++) box.TryToPushBoxItem(new((ulong)(500 + 20 * i + unit), goods));
                shelf.GetStorageOf(i)!.AddBox(isByPlayer: false, box, withEffect: true);
            }
        };
        // "dirty 3.5" leaves leftovers and so much money on a table, "dirty 0" only leftovers.
        Script.Commands["dirty"] = words =>
        {
            var table = things.GetBelow<QVPfTableBase>()!;
            for (int chair = 0; chair < table.GetChairCount(); chair++)
                table.CreateTrashTrayAt(chair, new() { ChairIndex = chair, CashTip = Script.Number(words[0]) });
        };
        // "jar 0" to "jar 30", in dollars.
        Script.Commands["jar"] = words =>
        {
            foreach (var jar in Store.Object.GetAllBelow<QVPfTipBox>()) jar.SetCurrentTip(Script.Number(words[0]));
        };
        // "trays 8" serves so many orders.
        Script.Commands["trays"] = words =>
        {
            for (int i = 0; i < Script.Number(words[0]); i++)
                Store.MenuServeTableFront!.Tray_TryToPutMenuOnTray(QVWorkedByType.ByPlayer, (ulong)(900 + i),
                    i % 3 == 2 ? DescriptorElement.QVCustomerOrderType.ToGo : DescriptorElement.QVCustomerOrderType.ForHere,
                    QVMenuType.GetAllMenuTypes().Skip(i * 2).Take(1 + i % 4).ToDictionary(static menu => menu, static _ => 1), withEffect: true);
        };
        // "pay card 12.5" and "pay cash 12.5" at both tills, the latter with a note of twenty and some change laid out.
        Script.Commands["pay"] = words =>
        {
            bool isCash = words[0] == "cash";
            foreach (var till in Store.Object.GetAllBelow<QVPfPosDeviceBase>())
            {
                till.SetPaymentMethod(isCash ? DescriptorElement.QVPaymentType.Cash : DescriptorElement.QVPaymentType.CreditCard,
                    Script.Number(words[1]), isCash ? 20 : 0, null);
                if (isCash) till.SetPaymentCashGiving(5);
            }
        };
        // "counter open" and "counter closed" is the second one.
        Script.Commands["counter"] = words => Store.CounterFront2!.SetFacilityOpened(words[0] == "open");
        // "sign open" or "sign closed" turns the sign at the door.
        Script.Commands["sign"] = words => Store.OpenSign!.SetOpened(words[0] == "open", withEffect: true);
    }

    static readonly QVFarmProduceType.QVType[] goodsOnShelf =
    [
        QVFarmProduceType.QVType.Crops_Wheat, QVFarmProduceType.QVType.Crops_Tomato, QVFarmProduceType.QVType.Fruits_Apple, QVFarmProduceType.QVType.Crops_Corn,
    ];

    static QVPfStore Store => Scenes.Find<QVPfStore>()!;
}
