namespace Game;

/// <summary>
/// The numbers by which the saves know what stands in the city from the start, each once and all below 1000. Plots have
/// theirs from 100 on.
/// </summary>
static class FixedID
{
    public const ulong Counter1 = 1, Counter2 = 2, HandOffTable = 3, OpenSign = 6, MenuBoard = 7, NetShop = 8;
    /// <summary>The first of a row.</summary>
    public const ulong OutdoorCan = 11, IndoorCan = 21, FishingPoint = 210, FishBasket = 220;

    public static ulong TipBoxOf(ulong counter) => counter + 3;
}
