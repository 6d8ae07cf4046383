using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>Everything that can be carried, as templates with their named points.</summary>
static class GoodsTemplates
{
    public static void Register()
    {
        foreach (var type in QVMenuType.GetAllMenuTypes()) Piece(type);
        foreach (var type in QVFarmProduceType.GetAllTypes())
            // Fish bend and flop, so they have templates of their own.
            if (!QVFarmProduceType.IsTypeFish(type)) Piece(type);
        foreach (var type in QVFarmProcessedType.GetAllTypes()) Piece(type);
        foreach (var type in Enum.GetValues<QVFeedType.QVType>()) Piece(type);
        foreach (var type in Enum.GetValues<QVInteractableType.QVType>())
            if (Goods.IsBox(type))
                ObjectPoolManager.RegisterTemplate(ObjectPoolManager.KeyOf((QVEntityTypeContainer)type), root => Box(root, type));

        Register(Key.QVPfFarmMilkBasket, Pail);
        Register(Key.QVPfFarmProduceBasketEgg, static root => Basket(root, QVInteractableType.QVType.FarmProduceBasket_Egg, 4, 3, 0.075f));
        Register(Key.QVPfFarmProduceBasketMilk, static root => Basket(root, QVInteractableType.QVType.FarmProduceBasket_Milk, 2, 2, 0.11f));
        Register(Key.QVPfFarmProduceBasketFish, static root => Basket(root, QVInteractableType.QVType.FarmProduceBasket_Fish, 4, 3, 0.09f));
        Register(Key.QVPfMenuServeTableTray, Tray);
        Register(Key.QVPfCustomerTrayTrash, Trash);
        Register(Key.QVPfCustomerTray, static root =>
        {
            root.Touchable(0.48f, 0.1f, 0.36f);
            root.Show("_rootTray", Goods.Tray);
            root.Point("_posTutorialHandClick", 0, 0, y: 0.05f);
            root.Add<QVInputHandler3DClick>();
            root.Add<QVPfCustomerTray>();
        });
        Register(Key.QVPfDeliveryBag, static root =>
        {
            root.Show("_pivot", Goods.TakeAwayBag);
            root.Add<QVPfDeliveryBag>();
        });
        Register(Key.QVPfCashItem, static root =>
        {
            var shown = root.Show("_pivot", Goods.CashOf(DescriptorElement.QVCashType.Bill_1));
            root.Add<QVPfCashItem>(item => item._renderer = shown.Get<MeshRenderer>());
        });
        Register(Key.QVPfEffectMoneyForTipBox, static root =>
        {
            root.Show("_pivot", Goods.CashOf(DescriptorElement.QVCashType.Cent_25));
            root.Add<QVPfEffectMoneyForTipBox>();
        });
    }

    static void Register(Key key, Action<SceneObject> build) => ObjectPoolManager.RegisterTemplate(key, build);

    static void Piece(QVEntityTypeContainer pair)
    {
        var key = pair.MenuType != 0 ? ObjectPoolManager.KeyOf(pair.MenuType) : ObjectPoolManager.KeyOf(pair);
        if (key != Key.None)
            ObjectPoolManager.RegisterTemplate(key, root =>
            {
                Piece(root, Goods.MeshOf(pair));
                if (pair.MenuType != 0) root.Thing<QVPfMenuObjectBase>(pair);
                else if (QVFarmProduceType.IsTypeMeat(pair.FarmProduceType))
                {
                    // It is picked up where it lies, far below the eye: whoever aims beside it means it too.
                    var touch = root.Get<BoxCollider>()!;
                    (touch.Size, touch.Centre) = (new(0.44f, 0.3f, 0.4f), new(0, 0.15f, 0));
                    root.Thing<QVPfFarmProduceAnimalBase>(pair, isAlwaysInUse: true);
                }
                // Everything else would hide its bed or its basket from the aim. Flour and feed are carried just as the harvest is.
                else (QVFarmProduceType.IsTypeDairy(pair.FarmProduceType) ? root.Thing<QVPfFarmProduceAnimalBase>(pair) : root.Thing<QVPfFarmProduceBase>(pair))
                    .IgnoreInteractableTarget = true;
            });
    }

    static void Piece(SceneObject root, Mesh mesh)
    {
        root.Show("_scaleRoot", mesh);
        root.Layer = TagName.LayerOf(TagName.LayerInteractable);
        var size = Vector3.Max(mesh.High - mesh.Low, new Vector3(0.06f));
        root.Add<BoxCollider>(box => (box.Size, box.Centre, box.IsTrigger) = (size, mesh.Centre with { Y = size.Y / 2 }, true));
    }

    /// <summary>The lid turns about its hinge; the contents lie on the floor of the box.</summary>
    static void Box(SceneObject root, QVInteractableType.QVType type)
    {
        var size = Goods.BoxSize;
        root.Touchable(size.X, size.Y, size.Z);
        // Cardboard slides a little and stays where it lies.
        root.Add<Body>(static body => (body.Mass, body.Friction, body.Bounce, body.IsKinematic) = (1, 0.5f, 0.1f, true));
        var (box, lid) = Goods.BoxOf(type);
        root.Show("Body", box);
        if (lid is not null)
        {
            var cover = root.Show("_door_0", lid);
            cover.LocalPosition = new(0, size.Y - 0.02f, size.Z / 2);
            // It falls back over the edge, out of the way of the eye.
            cover.Add<QVRotatingDoor>(static door => door._angleOpened = new(205, 0, 0));
        }
        var space = new SceneObject("_containerBoxSpace", root);
        new SceneObject("_parentEntity", new SceneObject("_pivot", space) { LocalPosition = new(0, 0.03f, 0) });
        space.Point("_entityTypePoints", 0, 0).Add<QVPointOfEntityType>();
        // Some galleries show boxes without the design data.
        space.Add<QVPfContainerBoxSpace>(it => it._maxCount = QVStaticData.Instance?.ContainerBox.UnitCountInBox(type) ?? it._maxCount);
        root.Point("_centerPoint", 0, 0, y: size.Y / 2);
        QVPfContainerBoxBase it = lid is null ? root.Thing<QVPfContainerBoxFarmProduce>(type) : root.Thing<QVPfContainerBoxBase>(type);
        // Low in the view and leaning towards the eye, so that it shows its card and, when it is open, what lies in it.
        (it.LocalOffsetPosInFrontOfCamera, it.LocalOffsetRotateInFrontOfCamera) = (new(0, -0.7f, 1), new(-20, 0, 0));
    }

    /// <summary>The milk rises from its lower to its upper place.</summary>
    static void Pail(SceneObject root)
    {
        root.Touchable(0.26f, 0.24f, 0.26f);
        var pivot = root.Show("_pivot", Goods.MilkPail(isFull: false));
        pivot.Show("_surfaceMilk", milk).LocalPosition = new(0, 0.03f, 0);
        pivot.Point("_surfacePosFrom", 0, 0, y: 0.03f);
        pivot.Point("_surfacePosTo", 0, 0, y: 0.165f);
        // In the crate of the cows it is taken out by its crate.
        root.Add<QVPfFarmMilkBasket>().IgnoreInteractableTarget = true;
    }

    static readonly Mesh milk = new MeshBuilder("Milk surface")
        .Paint(Palette.White, gloss: 0.7f).Lathe(0, 0, 0, 18, (0.108f, 0), (0, 0.002f))
        .Build(0);

    static void Basket(SceneObject root, QVInteractableType.QVType type, int across, int deep, float step)
    {
        root.Touchable(0.44f, 0.3f, 0.44f, isTrigger: true);
        root.Show("_rootMesh", Goods.Basket);
        root.Point("_pointIndicator", 0, 0, y: 0.6f);
        root.Point("_entityContainer", 0, 0, y: 0.05f).Grid(across, deep, step, step);
        root.Thing<QVPfFarmProduceBasketBase>(type);
    }

    /// <summary>One dish stands in the middle, several on their own places.</summary>
    public static void Tray(SceneObject root)
    {
        root.Show("_objTrayMesh", Goods.Tray);
        root.Point("_pointCenter", 0, 0, y: 0.02f);
        for (int i = 0; i < 4; i++) root.Point($"_pointsForMenu_{i}", (i % 2 * 2 - 1) * 0.115f, (i / 2 * 2 - 1) * 0.087f, y: 0.02f).LocalScale = new(0.74f);
        root.Add<QVPfMenuServeTableTray>();
    }

    static void Trash(SceneObject root)
    {
        root.Touchable(0.5f, 0.3f, 0.4f);
        root.Point("_pointIndicator", 0, 0, y: 0.3f);
        var pivot = new SceneObject("_pivot", root);
        pivot.Show("_trashMainFood", Goods.Leftovers);
        var cash = pivot.Show("_rootCash", Goods.CashOf(DescriptorElement.QVCashType.Bill_1));
        (cash.LocalPosition, cash.LocalEuler) = (new(-0.06f, 0.06f, -0.02f), new(0, 25, 0));
        cash.SetActive(false);
        root.Thing<QVPfCustomerTrayTrash>(QVInteractableType.QVType.CustomerTrayTrash);
    }
}
