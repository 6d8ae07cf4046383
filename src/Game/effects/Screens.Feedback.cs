/*
 * Builds the objects for the effects that collect, drop and sparkle: each method gets a root, puts
 * a screen layer and the images or labels on it, and adds the effect with its fields pointing to
 * them. Flight is shared by all that fly a currency, and Heap calls it before it spreads the
 * images.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>What flies, falls and sparkles over the screens.</summary>
static partial class Screens
{
    static void EntityCollected(SceneObject root)
    {
        root.Screen(Look.Hints);
        // The size of 92 holds only until a flight takes over the size of its source image.
        var image = root.Icon("_image", Look.Middle, default, 92);
        root.Add<QVPfUIEffectEntityCollectedBend>(effect => effect._image = image);
    }

    // Tips have cents.
    static void CoinFlight(SceneObject root) => Flight(root, new QVPfUIEffectCoinCollectedCircle { _textType = 1 }, QVPurchaseMethodType.QVType.ByMoney, 15);
    static void EnergyFlight(SceneObject root) => Flight(root, new QVPfUIEffectEnergyCollected(), QVPurchaseMethodType.QVType.ByEnergy, 1);

    /// <summary>
    /// The count is the number of images made, and so the most that can fly at once.
    /// </summary>
    static void Flight(SceneObject root, CurrencyFlight flight, QVPurchaseMethodType.QVType currency, int count)
    {
        root.Screen(Look.Toasts);
        var place = flight._imageRoot = root.Area("_imageRoot", Look.Middle, default, default);
        flight._allImages = [.. Enumerable.Range(0, count).Select(_ => place.Icon("Sign", Look.Middle, default, 84, Icons.Of(currency)).Object)];
        // All but money, gems too, get the colour of energy.
        flight._textCoin = place.Write("_textCoin", Look.Middle, default, new(340, 90), 60, currency == QVPurchaseMethodType.QVType.ByMoney ? Look.Gold : Look.Energy)
            .Outlined(4, Look.White);
        // Added last, when its root, images and label are already set.
        root.Add(flight, null);
    }

    static void HeapOfCoins(SceneObject root) => Heap(root, new QVPfUIEffectCoinCollected(), QVPurchaseMethodType.QVType.ByMoney);
    static void HeapOfGems(SceneObject root) => Heap(root, new QVPfUIEffectGemCollected(), QVPurchaseMethodType.QVType.ByGem);

    static void Heap(SceneObject root, CurrencyFlight flight, QVPurchaseMethodType.QVType currency)
    {
        const float GoldenAngle = 2.4f;
        // Has to come first, as it makes the images that are moved below.
        Flight(root, flight, currency, 12);
        for (int i = 0; i < flight._allImages.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * GoldenAngle);
            // A spiral like the seeds of a sunflower: turning by 2.4 radians each time and going
            // out with the root of the index keeps the coins about evenly apart. The first lies in
            // the middle, the second 50 away, the fifth 100 and the twelfth about 166.
            flight._allImages[i].Rectangle!.Offset = new Vector2(cos, sin) * 50 * MathF.Sqrt(i);
        }
    }

    static void FloatingAmount(SceneObject root)
    {
        root.Screen(Look.Toasts);
        // Text and colour are only a beginning; StartEffect sets both for each amount.
        var text = root.Write("_text", Look.Middle, default, new(260, 50), 40, Look.Good).Outlined(4, Look.White);
        root.Add<QVPfUIEffectMoneyEarningText>(effect => effect._text = text);
    }

    static void ProcessingObjectAdded(SceneObject root)
    {
        root.Screen(Look.Hints);
        var pivot = root.Area("_pivotMove", Look.Middle, default, new(10));
        // The images hang below the pivot, so moving the pivot to the slot moves the whole fall.
        // It is 190 deep here instead of the default 256.
        root.Add<QVPfUIEffectProcessingObjectAdded>(effect => (effect._pivotMove, effect._parentImage, effect._fallDistance) = (pivot, pivot.Over("_parentImage"), 190));
    }

    /// <summary>Dust where something was thrown away.</summary>
    static void ItemRemoved(SceneObject root) => Shower(root, Look.Middle, new()
    {
        Seconds = 0.3f, Bursts = [(0, 14)], Most = 16, Life = (0.35f, 0.6f), Speed = (90, 260), Size = (40, 80),
        Spread = 180, Radius = 20, Gravity = -60, Drag = 3, Picture = Dots.Soft, Tints = [Look.PaleInk, Look.White], Sizes = [0.6f, 1, 1.3f],
    });

    /// <summary>A sparkle where something has landed.</summary>
    static void ItemArrived(SceneObject root) => Shower(root, Look.Middle, new()
    {
        Seconds = 0.3f, Bursts = [(0, 10)], Most = 12, Life = (0.25f, 0.45f), Speed = (160, 380), Size = (16, 34),
        Spin = (-300, 300), Spread = 180, Radius = 10, Gravity = 0, Drag = 3, Picture = Dots.Star, Tints = [Look.Gold, Look.White], Sizes = [1, 0.2f],
    });
}
