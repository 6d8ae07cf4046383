namespace Game;

/// <summary>What the player may ask for a dish. Only what is above the usual price costs energy.</summary>
readonly record struct PriceRange(float Cost, float Lowest, float Highest, float Usual, float Next = 0.01f)
{
    public static PriceRange Of(QVMenuType.QVType menu)
    {
        float cost = Design.MenuInfo.Util_GetMenuPriceOf(menu);
        var option = Design.MenuPriceOption;
        return new(cost, option.MinPriceOf(menu, cost), option.MaxPriceOf(menu, cost), option.MarketPriceOf(menu, cost), option.PriceStep);
    }

    /// <summary>Where a price lies between the lowest and the highest, from 0 to 1.</summary>
    public float PartOf(float price) => Lowest < Highest ? Math.Clamp(1 - (Highest - price) / (Highest - Lowest), 0, 1) : 0;
    public float PriceAt(float part) => AfxGlobal.RoundMoney(Lowest + Math.Clamp(part, 0, 1) * (Highest - Lowest));

    /// <summary>So many steps up or down.</summary>
    public float Step(float price, int steps) => Round(price + steps * Next);

    /// <summary>The nearest price that a step can reach.</summary>
    public float Round(float price) => Math.Clamp(AfxGlobal.RoundMoney(MathF.Round(price / Next) * Next), Lowest, Highest);

    /// <summary>The energy that the price asks for beyond what was paid for the dish before.</summary>
    public int EnergyFor(QVMenuType.QVType menu, float price) =>
        Math.Max(Design.EnergyPriceInfo.EnergyForMoney(menu, price - Usual) - Saves.MenuPrice.GetPreviousMaxPaidEnergy(menu), 0);
}
