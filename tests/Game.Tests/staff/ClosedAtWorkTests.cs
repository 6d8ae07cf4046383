/*
 * Restarts the running city at awkward moments, when staff hold boxes, crates or trays, and checks
 * that no goods appear or vanish. Goods counts everything by kind, wherever it lies, before and
 * after each restart. The list of moments drives the test: each entry gives commands to start with
 * and a condition to wait for. The same city goes through all moments in turn, once with a proper
 * goodbye and once without.
 */
using Engine;
using static Game.QVStaffType;
using static Game.Shortcuts;
using Field = Game.QVInteractableType.QVType;
using Produce = Game.QVFarmProduceType.QVType;
using Source = Game.QVFarmSourceType.QVType;

namespace Game.Tests;

/// <summary>The window is closed while the staff have their hands full.</summary>
public sealed class ClosedAtWorkTests : RunningCityTest
{
    /// <summary>Money, and all plants, animals, goods and dishes of the city by their kind, whoever has them.</summary>
    static SortedDictionary<string, int> Goods()
    {
        // The keys are sorted, so two counts can be compared pair by pair with SequenceEqual.
        var goods = new SortedDictionary<string, int>();
        foreach (var (id, field) in CityRecord.StockFarmProduce.FarmField_GetAll())
        {
            foreach (var source in field.FarmSource_GetAll().Values) Add(source.FarmSourceType, 1);
            foreach (var produce in field.FarmProduce_GetAll().Values) Add(produce.FarmProduceType, 1);
            foreach (var basket in CityRecord.StockFarmProduce.FarmProduceBasket_GetAll(id)!.Values)
                foreach (var produce in basket.Values) Add(produce.FarmProduceType, 1);
        }
        foreach (var fish in CityRecord.StockFishProduce.FishingBasket_GetAll(Field.FishingZone_1)?.Values ?? []) Add(fish.FarmProduceType, 1);
        foreach (var box in CityRecord.StockContainerBox.GetAllBoxes().Values) Add(box.StockType, box.GetStockCount());
        foreach (var type in Enum.GetValues<Produce>()) Add(type, InSilo(type));
        foreach (var menu in Enum.GetValues<QVMenuType.QVType>()) Add(menu, CityRecord.Pantry_GetMenuQuantityTotal(menu));
        // Money is compared in whole cents, which hides tiny differences between floats.
        goods["cents"] = (int)MathF.Round(Wallet.Money * 100);
        return goods;

        void Add(QVEntityTypeContainer type, int count)
        {
            // Places are added up by kind: 2 in a crate and 3 in the silo give 5, and so do 1 and
            // 4 after unloading. Kinds with nothing left get no entry, so they look the same as
            // kinds that were never there.
            if (count > 0) goods[$"{type}"] = goods.GetValueOrDefault($"{type}") + count;
        }
    }

    /// <summary>
    /// Gives the first hired person of this role who has something in hand, or null while nobody
    /// has.
    /// </summary>
    static QVPfNPCStaffAgent? Carrier(QVKind role) => Saves.Staff.GetAllHiredStaff(role, true, true)!.Keys
        .Select(static id => QVGameManager.Instance!.Staff.FindStaff(id)!).FirstOrDefault(static who => who.Carried is not null);

    static int InSilo(Produce type) => CityRecord.Silo_GetIngredientQuantity(type);

    /// <summary>
    /// The order matters. Entries without commands go on with the staff and goods that earlier ones
    /// brought into the city, such as the farmer whose box is then half planted.
    /// </summary>
    static readonly (string Moment, string[] Begin, Func<bool> HasCome)[] moments =
    [
        ("a box of seeds is carried to the bed", ["hire Farmer", "hire Hauler"], static () => Carrier(QVKind.Farmer) is not null),
        ("some of the seeds are planted", [], static () => Carrier(QVKind.Farmer)?.CarriedBox is { } box && !box.IsBoxEmpty() && Stock.FarmField_GetAll().Values.First().FarmSource_GetCount() > 0),
        ("a crate is half full", [], static () => Carrier(QVKind.Hauler)?.CarriedBox?.GetItemCountInBox() is 1 or 2),
        ("a crate is half unloaded", [], static () => Carrier(QVKind.Hauler)?.CarriedBox?.IsBoxEmpty() == false && InSilo(Produce.Crops_Wheat) + InSilo(Produce.Fish_Salmon) > 0),
        ("a tray is cleared away", ["hire Cashier", "hire Server", "hire Cleaner", "cook Bread 8", "visit"], static () => Carrier(QVKind.Cleaner) is not null),
    ];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]   // the machine lost its power
    public void Nothing_is_lost_or_doubled(bool isKilled)
    {
        // The ripe wheat is harvested here and the fish are caught below, so that the hauler has
        // crates to fill later.
        var bed = FarmGallery.Bed(Field.FarmField_Crop, CityPlan.FarmZone(2), Source.Crops_Wheat, 4, growth: 1, water: 5);
        Frames(10);
        Assert.True(bed.Harvest(QVWorkedByType.ByPlayer, null));
        Do("piers 1");
        var pier = QVGameManager.Instance!.City!.FishingZone_Get(Field.FishingZone_1)!;
        for (int i = 0; i < 3; i++) pier.FishBasket_TryToCatch(Produce.Fish_Salmon, Saves.ID.GetNextCommonID(), default, 0, 0);
        // Stores the catch before the first restart, which in the killed case comes without any
        // word of quitting.
        CityRecord.StockFishProduce.Save();

        foreach (var (moment, begin, hasCome) in moments)
        {
            Do(begin);
            Comes(hasCome, 200, $"never came: {moment}");
            // The count is taken while the hands are full, before the city hears that it will
            // close.
            var goods = Goods();
            if (!isKilled) Run.TellQuit();
            Restart(GameContent.FirstScene);
            // The staff may go on working in these frames. That does no harm to the comparison,
            // since goods keep their kind when they are carried, planted or unloaded.
            Frames(300);
            Assert.True(goods.SequenceEqual(Goods()), $"{moment}: {string.Join(' ', goods)} became {string.Join(' ', Goods())}");
            WholeDayTests.CompareWithSaves();
        }
    }
}
