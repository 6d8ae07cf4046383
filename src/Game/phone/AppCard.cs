using System.Numerics;
using Engine;

namespace Game;

/// <summary>A card in a list of the phone. It may have a hand that points at its button while the current goal wants it.</summary>
public abstract class AppCard : Component
{
    readonly PointingHand _hand = new();

    public void ShowItem(bool bShow) => Object.SetActive(bShow);

    public Vector3 GetCenterPosition() => Object.Rectangle?.Centre ?? Vector3.Zero;

    protected void _PointAt(QVPfUISimpleButton? button) => _hand.PointAt(button?.GetCenterPoint());

    protected override void OnDisable() => _PointAt(null);
}

public class AppCardRow<TCard> : Component where TCard : AppCard
{
    public TCard[] _itemList = [];
}

/// <summary>The rows of a list: their template, how many cards each has, and how high it is.</summary>
readonly record struct AppCardRows(string Template, int Cards, float Height)
{
    public static readonly AppCardRows Goods = new("Phone/Goods", 2, 196), Cart = new("Phone/Cart", 1, 104),
        Recipes = new("Phone/Recipes", 3, 232), Prices = new("Phone/Prices", 3, 326), Sections = new("Phone/Sections", 3, 296),
        Trades = new("Phone/Trades", 3, 206), Speeds = new("Phone/Speeds", 1, 140);

    public static readonly AppCardRows[] All = [Goods, Cart, Recipes, Prices, Sections, Trades, Speeds];
}
