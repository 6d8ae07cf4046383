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

    static readonly ConcurrentDictionary<QVEntityTypeContainer, Sprite?> things = [];

    static class Members<T> where T : struct, Enum
    {
        public static readonly ConcurrentDictionary<T, Sprite?> Known = [];
    }

    public static Sprite? Of(QVEntityTypeContainer pair) => things.GetOrAdd(pair, static pair => Goods.MeshOf(pair) is { } model ? Draw(model, TurnOf(pair)) : null);

    public static Sprite? Of<T>(T member) where T : struct, Enum => Members<T>.Known.GetOrAdd(member, static member => member switch
    {
        QVCashType cash when cash is not (QVCashType.None or QVCashType.Cent_Begin or QVCashType.Cent_End or QVCashType.Bill_Begin or QVCashType.Bill_End) => Draw(Goods.CashOf(cash), -10, 68),
        QVPurchaseMethodType.QVType method => Emblem(Emblems.Of(method)),
        QVLocaleHandler.QVLanguageType language => Emblem(Emblems.Flag(language)),
        QVNPCEmotionType emotion when emotion != QVNPCEmotionType.None => Emblem(Emblems.Face(emotion)),
        QVCustomerTalkType talk => Emblem(Emblems.Face(talk)),
        QVWorkSpeedType work => Emblem(Emblems.WorkSpeed(work)),
        QVStaffType.QVKind kind => Emblem(Emblems.Worker(kind)),
        Sign sign => Draw(Emblems.Of(sign), 24, sign is Sign.Hand or Sign.Phone or Sign.Clock or Sign.Star ? 12 : 28),
        _ => null,
    });

    /// <summary>What has no number of its own in the game.</summary>
    public enum Sign
    {
        Star, Clock, Trophy, Phone, Cart, Manage, Staff, Bank, Card, Cash, Empty, City, Counter, CloseStore, Visitors, TipBox,
        FarmZone, FishingZone, TableZone, TrashCan, Hand, Pickaxe, Sprout, Sapling, Chick, WateringCan, Harvest, Exchange, Shovel, Slaughter, MilkPail,
        CollectCrop, CollectFruit, CollectMeat, CollectEgg, CollectMilk, CollectFish, Store0, Store1, Store2, Store3, Store4, Store5,
    }

    /// <summary>Draws everything ahead of time, so that no screen waits for its icons.</summary>
    public static Task Warm() => Task.Run(static () => Parallel.ForEach(Askers(), static ask => ask()));

    /// <summary>Every icon that there is.</summary>
    public static IEnumerable<Sprite> All() => Askers().Select(static ask => ask()).OfType<Sprite>();

    static IEnumerable<Func<Sprite?>> Askers() =>
    [
        .. Pairs(QVMenuType.GetAllMenuTypes(), static type => type), .. Pairs(QVFarmProduceType.GetAllTypes(), static type => type),
        .. Pairs(QVFarmSourceType.GetAllTypes(), static type => type), .. Pairs(QVFarmProcessedType.GetAllTypes(), static type => type),
        .. Pairs(Enum.GetValues<QVInteractableType.QVType>(), static type => type), .. Pairs(Enum.GetValues<QVFeedType.QVType>(), static type => type),
        .. Pairs(Enum.GetValues<QVFertilizerType.QVType>(), static type => type), .. Pairs(Enum.GetValues<QVFishingToolType.QVType>(), static type => type),
        .. Every<Sign>(), .. Every<QVCashType>(), .. Every<QVPurchaseMethodType.QVType>(), .. Every<QVLocaleHandler.QVLanguageType>(),
        .. Every<QVNPCEmotionType>(), .. Every<QVCustomerTalkType>(), .. Every<QVWorkSpeedType>(), .. Every<QVStaffType.QVKind>(),
    ];

    static IEnumerable<Func<Sprite?>> Every<T>() where T : struct, Enum => Enum.GetValues<T>().Select(static member => (Func<Sprite?>)(() => Of(member)));
    static IEnumerable<Func<Sprite?>> Pairs<T>(IEnumerable<T> types, Func<T, QVEntityTypeContainer> pair) => types.Select(type => (Func<Sprite?>)(() => Of(pair(type))));

    static Sprite? Emblem(Mesh? model) => model is null ? null : Draw(model, 14, 18);

    static Sprite Draw(Mesh model, float turn, float tilt = 30) => new(model.Name, Portrait.Draw(model.Name, Size, [new(model, Matrix4x4.Identity, Colour.White)], turn, tilt));

    // Sacks and bottles show their label.
    static float TurnOf(QVEntityTypeContainer pair) => pair.FeedType != 0 || pair.FertilizerType != 0 || pair.FarmProcessedType == QVFarmProcessedType.QVType.Flour ? 6 : 28;
}
