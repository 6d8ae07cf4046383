using System.Globalization;
using System.Numerics;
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
        City1.BuildScene();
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
            carried.SetTargetPosition(new(Number(words[1]), 0, Number(words[2])), moveSmothly: false);
        };
        // "lids open" and "lids closed" for boxes and cans.
        Script.Commands["lids"] = words =>
        {
            foreach (var root in Scenes.Current.Roots)
                foreach (var lid in root.GetAllBelow<QVDoorBase>())
                    if (words[0] == "open") lid.OpenDoor(true);
                    else lid.CloseDoor(true);
        };
        // "dishes 5" stand ready on the station.
        Script.Commands["dishes"] = words => things.GetBelow<QVPfServingStationBase>()!.SetVisibleMenus(
            [.. QVMenuType.GetAllMenuTypes().Take((int)Number(words[0])).Select(static (menu, i) => new QVEntityIdentifier((ulong)i + 1, menu))]);
        // "sign open" or "sign closed" turns the sign at the door.
        Script.Commands["sign"] = words => Store.OpenSign!.SetOpened(words[0] == "open", withEffect: true);
    }

    static QVPfStore Store => Scenes.Find<QVPfStore>()!;

    static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);
}
