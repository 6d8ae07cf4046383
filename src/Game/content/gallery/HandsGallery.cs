/*
 * Builds a yard for trying out what the player's hands can do, and two script commands to go with
 * it. Build makes the ground, walls, counter and player and adds this component to the yard.
 * OnFirstFrame then fills the yard, since it needs the records that come with the services. Later
 * "hold" swaps the box in the player's hands and "guest" brings a paying customer to the counter.
 * Put makes the boxes for both the yard and "hold".
 */
using System.Numerics;
using Engine;
using static Game.DescriptorElement;
using static Game.QVInteractableType;

namespace Game;

/// <summary>
/// A yard with one thing of each kind that the hands have to do with. In the front boxes, a silo, a can, a shelf, a table, an
/// oven and ground for more; to the left a counter with its guest, a station with dishes, beds and a pen.
/// </summary>
sealed class HandsGallery : Component
{
    public const string Scene = "gallery_hands";

    /// <summary>
    /// The yard reaches from -24 to 10 along x and from -10 to 10 along z, so it is 34 wide with
    /// its middle at x = -7.
    /// </summary>
    const float Half = 10, West = -24;

    /// <summary>
    /// Looked up at each use, so it works once the counter stands in the scene; before that it
    /// gives null and the caller fails.
    /// </summary>
    static QVPfCounterBase Counter => Scenes.Find<QVPfCounterFront>()!;

    public static void Build()
    {
        SceneStart.BuildServices();
        FarmGallery.AddCommands();
        var yard = new SceneObject("Yard");
        yard.Ground(West, Half, -Half, Half);
        const float Width = Half - West, Middle = (Half + West) / 2;
        yard.Still(new MeshBuilder("Floor").Paint(Palette.Linen).Box(Middle, -0.2f, 0, Width, 0.2f, 2 * Half).Build(0));
        // Thicker than the visible floor, but with the same top: a box 1 high around -0.5 ends at
        // height 0, as does the floor that starts at -0.2 and is 0.2 thick.
        yard.Add<BoxCollider>(floor => (floor.Size, floor.Centre) = (new(Width, 1, 2 * Half), new(Middle, -0.5f, 0)));
        yard.Wall(-Half, Half, Half - 0.2f, Half);
        yard.Still(new MeshBuilder("Back wall").Paint(Palette.Teal).Box(0, 0, 0, 2 * Half, 2.6f, 0.2f).Build(0), 0, Half - 0.1f);
        yard.InstallArea(InstallGround.Store, -8, 0, -3, Half - 0.2f);
        Navigation.Add(yard);
        Facilities.TrashCan(yard, 0, 4.6f, 2, 0);

        // Brings OnFirstFrame into play, which does the rest of the filling.
        yard.Add<HandsGallery>();
        // "hold Crops_Corn" gives the player an open box of such seeds, "hold Table_TableAnd2Chair_1" one with a table.
        Script.Commands["hold"] = static words =>
        {
            var player = Scenes.Find<QVPfCharacterPlayer>()!;
            // The word is tried as a farm source first, then as an interactable, so a name found
            // in both means the source. A word that is neither makes Parse throw, before anything
            // in the player's hands has changed.
            QVEntityTypeContainer contents = Enum.TryParse(words[0], out QVFarmSourceType.QVType source) ? source : Enum.Parse<QVType>(words[0]);
            // Asked for before Cleanup, because the old box must still be known by its id
            // afterwards.
            var old = player.GetHoldingContainerBox();
            player.Cleanup();
            if (old is not null)
            {
                // The box lives twice, as a record and as an object in the scene, and both have to
                // go under the same id.
                CityRecord.StockContainerBox.RemoveBox(old.EntityID, true);
                Stock.RemoveInteractableObject(old.EntityID, 0, true);
            }
            // The new box is as full as a box of such contents gets, and is opened at once after
            // the player has taken it.
            player.Take(Put(contents, QVEntityTypeContainerUtility.GetUnitCountInBoxFor(contents), player.GetPosition()));
            player._HandleActionMenu_BoxOpen();
        };
        // "guest card 12.5" or "guest cash 12.35 20" brings somebody to the counter who offers that.
        Script.Commands["guest"] = static words => BringGuest(words[0] == "card" ? QVPaymentType.CreditCard : QVPaymentType.Cash,
            Script.Number(words[1]), words.Length > 2 ? Script.Number(words[2]) : 0);
        StoreFront.Counter(new SceneObject("Store", yard) { LocalPosition = new(-15, 0, 0) }, "_counterFront1", 0, QVType.Counter_FrontDesk1, FixedID.Counter1);
        PlayerStart.Build(new(0.8f, 0, -1.4f), heading: 0);
    }

    // The records come with the services.
    protected override void OnFirstFrame()
    {
        // Set before anything is put up, along with the money, so that what follows meets a store
        // of level 10.
        Saves.Status.BusinessLevel_SetCurrentLevel(10, false);
        Wallet.ChangeMoney(1000);
        // Counts the two checkout lessons as shown three times already, before the counter opens.
        foreach (var known in (ReadOnlySpan<QVTutorialID.TutorialID>)[QVTutorialID.TutorialID.Checkout_Card, QVTutorialID.TutorialID.Checkout_Cash])
            Saves.Tutorial.AddTutorialShowCountForTutorialID(known, 3, false);
        Counter.SetFacilityOpened(true);
        QVTaskMyGameMain.PutUp(QVType.BoxShelf_BoxShelf, new(-1.4f, 0, 5.6f));
        QVTaskMyGameMain.PutUp(QVType.Table_TableAnd2Chair_1, new(-4.4f, 0, 3));
        QVTaskMyGameMain.PutUp(QVType.Cooker_Oven, new(-6.4f, 0, 5.6f));
        QVTaskMyGameMain.PutUp(QVType.FarmSilo_Silo, new(6.6f, 0, 6.6f));
        // Three boxes in reach of the player's start: seeds, harvested wheat and a packed table.
        Put(QVFarmSourceType.QVType.Crops_Wheat, 4, new(0.8f, 0, 1.4f));
        Put(QVFarmProduceType.QVType.Crops_Wheat, 8, new(2, 0, 1.4f));
        Put(QVType.Table_TableAnd2Chair_1, 1, new(3.2f, 0, 1.4f));
        QVTaskMyGameMain.PutUp(QVType.ServingStation_ServingStation, new(-11, 0, 6));
        CityRecord.Pantry_AddMenuAuto(QVMenuType.QVType.Bread, 3, false);
        FarmGallery.Bed(QVType.FarmField_Crop, new(-11.5f, 0, -4), QVFarmSourceType.QVType.Crops_Wheat, 4, growth: 1, water: 1);
        FarmGallery.Bed(QVType.FarmField_Crop, new(-14, 0, -4), QVFarmSourceType.QVType.Crops_Tomato, 0, growth: 0, water: 1);
        FarmGallery.Bed(QVType.FarmField_CageCow, new(-20, 0, -4), QVFarmSourceType.QVType.Animal_Cow, 1, growth: 1, water: 20);
    }

    /// <summary>
    /// Puts a customer at the counter who is ready to pay, without the walk and the meal before it.
    /// For "guest cash 12.35 20" the total is 12.35 and the cash offered 20; without a third word
    /// the cash is 0.
    /// </summary>
    static void BringGuest(QVPaymentType method, float total, float cash)
    {
        // The customer before is destroyed while the counter still refers to him, and then the
        // counter forgets him. With nobody there the first step does nothing.
        Counter.PendingCustomer?.DestroySelf();
        Counter.ClearCustomer();
        var guest = Pool.PopupObject<QVPfNPCCustomer>(QVObjectPoolItemType.QVPfNPCCustomer1, null)!;
        // With his behaviour tree off, the guest does not act by himself and stays at the place
        // given next, 0.9 from the counter along z.
        guest.EnableBehaviourTree(false);
        guest.Object.SetPose(Counter.Position - 0.9f * Vector3.UnitZ, Quaternion.Identity);
        guest.TargetCounter = Counter;
        guest.SetMenuToOrder([QVMenuType.QVType.Bread]);
        // The counter must know the guest before a payment is asked of him, and the payment is
        // submitted last, when its method is set.
        Counter.PendingOrder_RegisterCustomer(guest);
        guest.RequestPayment(total, Counter, requestByPlayer: false);
        guest.PaymentMethod_SetMethod(method);
        Counter.PendingOrder_SubmitRequestPayment(method, total, cash);
    }

    /// <summary>
    /// Makes a box of count units, records it and then creates its object from that record. The box
    /// and every unit draw ids of their own from the same counter. A count of 0 gives an empty box.
    /// </summary>
    internal static QVPfContainerBoxBase Put(QVEntityTypeContainer contents, int count, Vector3 at)
    {
        var box = new QVArchiveTypeContainerBox
        {
            EntityIdentifier = new(Saves.ID.GetNextCommonID(), QVEntityTypeContainerUtility.GetDeliveryBoxType(contents)),
            StockType = contents, Position = at, Rotation = Quaternion.Identity, LocalScale = Vector3.One,
        };
        for (int i = 0; i < count; i++) box.PushStock(new(Saves.ID.GetNextCommonID(), contents));
        // Recorded first, so that the object created next stands for a box the stock already
        // knows.
        CityRecord.StockContainerBox.AddNewBox(box, true);
        return Stock.CreateNewContainerBoxAt(box, at, box.Rotation, 0)!;
    }
}
