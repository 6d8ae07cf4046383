/*
 * Finds the icon for a thing or an enumeration member and draws it on first demand. Both forms of
 * Of look in a cache, and on a miss pick a model from Goods, Emblems or Furniture, which the Draw
 * methods hand to Portrait with a turn and a tilt. The two call each other: members that a pair
 * can name go to the pair's cache, and some pairs borrow the icon of a sign or tool. Warm runs the
 * same calls from several threads, leaving two cores free where it can, so the caches must stay
 * safe for concurrent use.
 */
using System.Collections.Concurrent;
using System.Numerics;
using Engine;
using static Game.DescriptorElement;

namespace Game;

/// <summary>
/// The pictures of everything, drawn from the models when first asked for or ahead of time by <see cref="Warm"/>.
/// Things are found by their pair, everything else by its member of an enumeration.
/// </summary>
public static partial class Icons
{
    const int Size = 128;

    /// <summary>
    /// Null is kept as well, so a pair without a picture is searched for only once. Two threads
    /// that miss at the same time may both draw, but GetOrAdd keeps one sprite and gives it to
    /// both.
    /// </summary>
    static readonly ConcurrentDictionary<QVEntityTypeContainer, Sprite?> things = [];

    /// <summary>
    /// A static field of a generic class exists once for each T, so members of different
    /// enumerations with the same number cannot meet in one cache.
    /// </summary>
    static class Members<T> where T : struct, Enum
    {
        public static readonly ConcurrentDictionary<T, Sprite?> Known = [];
    }

    /// <summary>
    /// The first match wins: a model of its own, then a farm source, then furniture, and only then
    /// a borrowed sign by kind. The inner calls of Of may fill this same cache under another key,
    /// which works because GetOrAdd runs the function outside its locks.
    /// </summary>
    public static Sprite? Of(QVEntityTypeContainer pair) => things.GetOrAdd(pair, static pair =>
        Goods.FindMesh(pair) is { } model ? Draw(model, TurnOf(pair))
        : Emblems.Source(pair.FarmSourceType) is { } source ? Draw(source, 22, 18)
        : Furniture.PiecesOf(pair.InteractableType) is { } pieces ? DrawFurniture(pair.InteractableType, pieces)
        : QVInteractableType.KindOf(pair.InteractableType) switch
        {
            QVInteractableType.QVKind.FarmZone => Of(Sign.FarmZone),
            QVInteractableType.QVKind.FishingZone => Of(Sign.FishingZone),
            QVInteractableType.QVKind.TableZone => Of(Sign.TableZone),
            QVInteractableType.QVKind.Counter => Of(Sign.Counter),
            QVInteractableType.QVKind.MenuServeTable => Of(QVWorkSpeedType.MenuServingSpeed),
            QVInteractableType.QVKind.TrashCan => Of(Sign.TrashCan),
            QVInteractableType.QVKind.TipBox => Of(Sign.TipBox),
            QVInteractableType.QVKind.FishingNetShop => Of(QVFishingToolType.QVType.FishingNet_Normal),
            QVInteractableType.QVKind.FishingPoint => Of(QVFishingToolType.QVType.FishingRod_Normal),
            QVInteractableType.QVKind.FarmProduceBasket => Of(pair.InteractableType switch
            {
                QVInteractableType.QVType.FarmProduceBasket_Egg => Sign.CollectEgg,
                QVInteractableType.QVType.FarmProduceBasket_Milk => Sign.CollectMilk,
                _ => Sign.CollectFish,
            }),
            _ => null,
        });

    public static Sprite? Of<T>(T member) where T : struct, Enum => Members<T>.Known.GetOrAdd(member, static member => member switch
    {
        // These must stay ahead of the next arm, which takes the rest of the cash and would ask
        // Goods for a model of them.
        QVCashType.None or QVCashType.Cent_Begin or QVCashType.Cent_End or QVCashType.Bill_Begin or QVCashType.Bill_End => null,
        QVCashType cash => Draw(Goods.CashOf(cash), -10, 68),
        QVPurchaseMethodType.QVType method => Emblem(Emblems.Of(method)),
        QVLocaleHandler.QVLanguageType language => Emblem(Emblems.Flag(language)),
        QVNPCEmotionType emotion when emotion != QVNPCEmotionType.None => Emblem(Emblems.Face(emotion)),
        QVCustomerTalkType talk => Emblem(Emblems.Face(talk)),
        QVWorkSpeedType work => Emblem(Emblems.WorkSpeed(work)),
        QVStaffType.QVKind kind => Emblem(Emblems.Worker(kind)),
        Sign sign => Draw(Emblems.Of(sign), 24, sign is Sign.Hand or Sign.Phone or Sign.Ticket or Sign.Clock or Sign.Star ? 12 : 28),
        // The members that a pair can name are things too.
        QVMenuType.QVType type => Of(new QVEntityTypeContainer(type)),
        QVFarmSourceType.QVType type => Of(new QVEntityTypeContainer(type)),
        QVFarmProduceType.QVType type => Of(new QVEntityTypeContainer(type)),
        QVFarmProcessedType.QVType type => Of(new QVEntityTypeContainer(type)),
        QVInteractableType.QVType type => Of(new QVEntityTypeContainer(type)),
        QVFeedType.QVType type => Of(new QVEntityTypeContainer(type)),
        QVFertilizerType.QVType type => Of(new QVEntityTypeContainer(type)),
        QVFishingToolType.QVType type => Of(new QVEntityTypeContainer(type)),
        _ => null,
    });

    /// <summary>What has no number of its own in the game.</summary>
    public enum Sign
    {
        Star, Clock, Trophy, Phone, Ticket, Cart, Manage, Staff, Bank, Card, Cash, Empty, City, Counter, CloseStore, Visitors, TipBox,
        FarmZone, FishingZone, TableZone, TrashCan,
        Hand, Pickaxe, Sprout, Sapling, WateringCan, Harvest, Exchange, Shovel, Slaughter, MilkPail,
        /// <summary>
        /// The stores stay in sequence, because Emblems.Of subtracts Store0 to get their number:
        /// Store2 gives 2.
        /// </summary>
        CollectCrop, CollectFruit, CollectMeat, CollectEgg, CollectMilk, CollectFish, Store0, Store1, Store2, Store3, Store4, Store5,
    }

    /// <summary>The hand of the hints, large enough for them. Its fingertip is at <see cref="Fingertip"/> of the picture.</summary>
    public static Sprite PointingHand => pointingHand.Value;
    /// <summary>
    /// A fraction of the width and height, so it holds at any size. It belongs to the turn and tilt
    /// of 10 below and has to be measured again when they or the hand change.
    /// </summary>
    public static readonly Vector2 Fingertip = new(0.2f, 0.93f);

    /// <summary>Who was neither cross nor delighted.</summary>
    public static Sprite ContentFace => contentFace.Value;

    /// <summary>The hand at the left edge of the phone, behind and before it.</summary>
    public static Sprite HoldingPalm => holdingPalm.Value;
    public static Sprite HoldingThumb => holdingThumb.Value;

    /// <summary>
    /// Lazy draws on first use, not while the class is set up, and draws once even when Warm and a
    /// screen ask together. These pictures, except the face, have twice the usual side, 256.
    /// </summary>
    static readonly Lazy<Sprite> pointingHand = new(static () => Draw(Emblems.PointingHand(), 10, 10, Size * 2)),
        holdingPalm = new(static () => Draw(Emblems.HoldingPalm(), 0, 6, Size * 2)), holdingThumb = new(static () => Draw(Emblems.HoldingThumb(), 0, 6, Size * 2)),
        contentFace = new(static () => Emblem(Emblems.ContentFace())!);

    /// <summary>Draws everything ahead of time, so that no screen waits for its icons. The game's own thread keeps its core.</summary>
    public static void Warm() =>
        Parallel.ForEach(Askers(), new ParallelOptions { MaxDegreeOfParallelism = Math.Max(Environment.ProcessorCount - 2, 1) }, static ask => ask());

    /// <summary>Every icon that there is.</summary>
    public static IEnumerable<Sprite> All() => Askers().Select(static ask => ask()).OfType<Sprite>().Distinct();

    /// <summary>
    /// Lists calls and draws nothing until they are made. An enumeration missing here still gets
    /// its icons on demand, but Warm and All pass it by. The same sprite can come from several
    /// calls, as FishingZone does from its sign and from a pair, which is why All removes doubles.
    /// </summary>
    static IEnumerable<Func<Sprite?>> Askers() =>
    [
        static () => PointingHand, static () => HoldingPalm, static () => HoldingThumb, static () => ContentFace,
        .. Every<QVMenuType.QVType>(), .. Every<QVFarmSourceType.QVType>(), .. Every<QVFarmProduceType.QVType>(),
        .. Every<QVFarmProcessedType.QVType>(), .. Every<QVInteractableType.QVType>(),
        .. Every<QVFeedType.QVType>(), .. Every<QVFertilizerType.QVType>(), .. Every<QVFishingToolType.QVType>(),
        .. Every<Sign>(), .. Every<QVCashType>(), .. Every<QVPurchaseMethodType.QVType>(), .. Every<QVLocaleHandler.QVLanguageType>(),
        .. Every<QVNPCEmotionType>(), .. Every<QVCustomerTalkType>(), .. Every<QVWorkSpeedType>(), .. Every<QVStaffType.QVKind>(),
    ];

    static IEnumerable<Func<Sprite?>> Every<T>() where T : struct, Enum => Enum.GetValues<T>()
        .Select(static member => (Func<Sprite?>)(() => Of(member)));

    static Sprite DrawFurniture(QVInteractableType.QVType type, Piece[] pieces)
    {
        // Glass is left out, so it cannot hide what stands behind it.
        var solid = pieces.Where(static piece => piece.Material != MaterialKind.Glass).Select(static piece => piece.Portrait);
        return Draw(type.ToString(), [.. solid, .. DwellersOf(type)], 28, 24);
    }

    /// <summary>Empty beds and pens say little: their icons show who lives there, and large.</summary>
    static PortraitPart[] DwellersOf(QVInteractableType.QVType field)
    {
        // Scale comes before translation, so the place is not scaled: the sapling with size 0.55
        // stands at y 0.05, not at 0.0275.
        PortraitPart At(Mesh mesh, float x, float y, float z, float size) =>
            new(mesh, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(x, y, z), Colour.White);
        PortraitPart Plant(float x, float z) => At(Emblems.Leaves(), x, 0.1f, z, 0.26f);
        return field switch
        {
            QVInteractableType.QVType.FarmField_Crop => [Plant(-0.22f, -0.22f), Plant(0.24f, -0.2f), Plant(-0.2f, 0.26f), Plant(0.26f, 0.26f)],
            QVInteractableType.QVType.FarmField_Fruits => [At(Emblems.Sapling(), 0, 0.05f, 0, 0.55f)],
            QVInteractableType.QVType.FarmField_CageChicken => [At(Emblems.Chick(), 0.3f, 0, 0.1f, 1)],
            QVInteractableType.QVType.FarmField_CageCow => [At(Emblems.Source(QVFarmSourceType.QVType.Animal_Cow)!, 0.5f, 0.3f, -0.1f, 0.95f)],
            QVInteractableType.QVType.FarmField_CagePig => [At(Emblems.Source(QVFarmSourceType.QVType.Animal_Pig)!, 0.5f, 0.2f, -0.1f, 0.9f)],
            _ => [],
        };
    }

    /// <summary>
    /// A missing model becomes a missing icon, which the caller's cache then remembers.
    /// </summary>
    static Sprite? Emblem(Mesh? model) => model is null ? null : Draw(model, 14, 18);

    static Sprite Draw(Mesh model, float turn, float tilt = 30, int size = Size) =>
        Draw(model.Name, [new(model, Matrix4x4.Identity, Colour.White)], turn, tilt, size);
    static Sprite Draw(string name, PortraitPart[] parts, float turn, float tilt, int size = Size) => new(name, Portrait.Draw(name, size, parts, turn, tilt));

    // Sacks and bottles show their label.
    static float TurnOf(QVEntityTypeContainer pair) =>
        pair.FeedType != 0 || pair.FertilizerType != 0 || pair.FarmProcessedType == QVFarmProcessedType.QVType.Flour ? 6 : 28;
}
