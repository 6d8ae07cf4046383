/*
 * Checks the price of a thing sold from the city and what its sale leaves in the records. Each
 * test puts a thing into the stock records and the scene under one ID, sells it with
 * Util_RemoveInstallingObject, then reads the records or tries to sell it again. The constructor
 * sets the prices first, as the expected sum rests on them.
 */
using Engine;

namespace Game.Tests;

using Thing = QVInteractableType.QVType;

public sealed class SellingTests : GameTest
{
    sealed class Furniture : QVPfEntityBase;

    public SellingTests()
    {
        Design.EntityWrapper.EntityInfoItemOf(Thing.BoxShelf_BoxShelf)!.PriceCondition = new(priceAmount: 50);
        Design.EntityWrapper.EntityInfoItemOf(QVFarmSourceType.QVType.Crops_Wheat)!.PriceCondition = new(priceAmount: 2);
    }

    /// <summary>
    /// The stock record and the scene object must carry the same ID and type, as the sale is given
    /// only the scene object.
    /// </summary>
    static Furniture Install(ulong id, Thing type)
    {
        CityRecord.StockEtcInCity.AddNewStock(new() { ItemID = id, SelfType = type }, true);
        var thing = new SceneObject("installed").Add<Furniture>();
        (thing.EntityID, thing.EntityType) = (id, type);
        return thing;
    }

    [Fact]
    public void A_shelf_is_sold_with_the_boxes_on_it()
    {
        var shelf = Install(2001, Thing.BoxShelf_BoxShelf);
        foreach (var (boxID, items) in ((ulong, int)[])[(2002, 10), (2003, 4)])
        {
            var box = new QVArchiveTypeContainerBox { EntityIdentifier = new(boxID, Thing.ContainerBox_Entity_Wheat), StockType = QVFarmSourceType.QVType.Crops_Wheat };
            for (int i = 0; i < items; i++) box.PushStock(new(Saves.ID.GetNextCommonID(), QVFarmSourceType.QVType.Crops_Wheat));
            CityRecord.StockContainerBox.AddNewBox(box, true);
            CityRecord.BoxShelf.AddBoxInShelf(2001, (int)boxID, boxID, true);
        }
        // Half of what all is worth: 50 for the shelf and 14 pieces of wheat at 2 make 78, so 39.
        Assert.Equal([new QVPurchaseMethodAmount(QVPurchaseMethodType.QVType.ByMoney, 39)], CityRecord.Util_GetTotalSellingPriceForFurniture(shelf)!);

        Assert.True(CityRecord.Util_RemoveInstallingObject(shelf, true));
        // Only a removal that reached the saves is still seen after the restart.
        Restart();
        Assert.Empty(CityRecord.StockEtcInCity.GetAllStocks());
        Assert.Empty(CityRecord.StockContainerBox.GetAllBoxes());
        Assert.Empty(CityRecord.BoxShelf.GetAllBoxesInShelves());
    }

    [Theory]
    [InlineData(Thing.BoxShelf_BoxShelf)]
    [InlineData(Thing.Table_TableAnd2Chair_1)]
    [InlineData(Thing.ServingStation_ServingStation)]
    [InlineData(Thing.Cooker_Oven)]
    public void An_empty_thing_can_be_sold_too_but_only_once(Thing type)
    {
        var thing = Install(2001, type);
        Assert.True(CityRecord.Util_RemoveInstallingObject(thing, true));
        Assert.False(CityRecord.Util_RemoveInstallingObject(thing, true));
    }
}
