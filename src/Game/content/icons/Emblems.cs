/*
 * Builds the meshes behind many of the icons, which Icons draws as flat pictures and keeps. Each
 * sculpture is one chain: New starts a builder, Pose and Paint set place and colour for the shapes
 * after them until the next Pose or Paint, and Build ends it. Smaller z lies nearer to the viewer,
 * so details are laid on in layers of falling z. A sculpture's method builds its mesh anew on each
 * call. Icons.Warm calls in from several threads, so the outlines that sculptures share must only
 * be read.
 */
using Engine;
using static Game.Icons;

namespace Game;

/// <summary>Small sculptures that are only shown as icons, for what has no body in the world. They look to -z.</summary>
static partial class Emblems
{
    /// <summary>
    /// The name stays with the mesh, and Icons.Draw hands it on as the name of the picture and of
    /// the sprite; Coin, for one, shows up there as Money.
    /// </summary>
    static MeshBuilder New(string name) => new(name);

    public static Mesh? Of(QVPurchaseMethodType.QVType method) => method switch
    {
        QVPurchaseMethodType.QVType.Free => Gift(),
        QVPurchaseMethodType.QVType.ByAD => Postcard(),
        QVPurchaseMethodType.QVType.ByMoney => Coin(),
        QVPurchaseMethodType.QVType.ByEnergy => Bolt(),
        QVPurchaseMethodType.QVType.ByGem => Gem(),
        _ => null,
    };

    /// <summary>
    /// The arms above the last name each sign up to CollectFish, so only Store0 to Store5 fall
    /// through, and the subtraction turns them into 0 to 5. A new sign needs an arm of its own:
    /// without one it would be taken for a store, with a number below zero if it stood before
    /// Store0.
    /// </summary>
    public static Mesh Of(Sign sign) => sign switch
    {
        Sign.Star => Star(),
        Sign.Clock => Clock(),
        Sign.Trophy => Trophy(),
        Sign.Phone => Phone(),
        Sign.Ticket => Ticket(),
        Sign.Cart => Cart(),
        Sign.Manage => Clipboard(),
        Sign.Staff => Worker(QVStaffType.QVKind.Chef)!,
        Sign.Bank => Bank(),
        Sign.Card => Card(),
        Sign.Cash => Cash(),
        Sign.Empty => Empty(),
        Sign.City => City(),
        Sign.Counter => Counter(),
        Sign.CloseStore => ClosedSign(),
        Sign.Visitors => Customers(),
        Sign.TipBox => TipBox(),
        Sign.FarmZone => FarmZone(),
        Sign.FishingZone => FishingZone(),
        Sign.TableZone => TableZone(),
        Sign.TrashCan => Bin(),
        Sign.Hand => Hand(),
        Sign.Sprout => Sprout(),
        Sign.Sapling => Sapling(),
        Sign.Exchange => Exchange(),
        Sign.WateringCan => Goods.WateringCan,
        Sign.Pickaxe => Leaning(Goods.Pickaxe),
        Sign.Harvest => Leaning(Goods.Sickle),
        Sign.Shovel => Leaning(Goods.Shovel),
        Sign.Slaughter => Leaning(Goods.Cleaver),
        Sign.MilkPail => Goods.MilkPail(isFull: true),
        Sign.CollectCrop => Goods.BasketOfCrops,
        Sign.CollectFruit => Goods.BasketOfFruit,
        Sign.CollectMeat => Goods.BasketOfMeat,
        Sign.CollectEgg => Goods.BasketOfEggs,
        Sign.CollectMilk => Goods.BasketOfMilk,
        Sign.CollectFish => Goods.BasketOfFish,
        _ => Store(sign - Sign.Store0),
    };

    // Long tools fill a square best from corner to corner.
    static Mesh Leaning(Mesh tool) => New(tool.Name).Pose(roll: -42).Add(tool).Build(0);

    /// <summary>
    /// The lathe turns pairs of radius and height round the y axis, and the pitch of -90 lays that
    /// axis towards the viewer. The rim comes forward to -0.14 + 0.3 = 0.16; its inner edge, radius
    /// 0.74, ends at 0.1, where the gold disc of radius 0.75 closes the hole. The second Pose is
    /// upright again, so the S and its two bars are given in plain x and y, level with the rim.
    /// Bank and Cash add this coin scaled down, so moving its middle from y 1 shifts it there too.
    /// </summary>
    public static Mesh Coin() => New("Money")
        .Pose(0, 1, 0, pitch: -90)
        .Paint(0xf2a51f, gloss: 0.8f)
        .Lathe(0, -0.14f, 0, 28, (0, 0), (0.92f, 0), (1, 0.07f), (1, 0.23f), (0.92f, 0.3f), (0.78f, 0.3f), (0.74f, 0.24f))
        .Paint(Palette.Gold, gloss: 0.7f).Lathe(0, 0.1f, 0, 28, (0.75f, 0), (0, 0.01f))
        .Pose(0, 1, -0.16f).Paint(0xd98210, gloss: 0.4f)
        .Tube(8, (new(0.3f, 0.26f, 0), 0.1f), (new(0.12f, 0.42f, 0), 0.1f), (new(-0.16f, 0.4f, 0), 0.1f),
            (new(-0.3f, 0.2f, 0), 0.1f), (new(-0.12f, 0.03f, 0), 0.1f), (new(0.14f, -0.04f, 0), 0.1f),
            (new(0.3f, -0.22f, 0), 0.1f), (new(0.14f, -0.42f, 0), 0.1f), (new(-0.14f, -0.42f, 0), 0.1f), (new(-0.3f, -0.26f, 0), 0.1f))
        .Box(0, 0.34f, 0, 0.15f, 0.3f, 0.16f, 0.04f).Box(0, -0.64f, 0, 0.15f, 0.3f, 0.16f, 0.04f)
        .Build(0);

    // The dark edge of what shines yellow.
    const uint Amber = 0xf59a1b;

    static readonly (float, float)[] bolt =
    [
        (0.16f, 1.02f), (-0.62f, -0.1f), (-0.12f, -0.14f), (-0.3f, -1.02f), (0.62f, 0.18f), (0.1f, 0.2f), (0.44f, 1.02f),
    ];
    public static Mesh Bolt() => New("Energy")
        .Paint(Amber).Board(0, 1, 0.05f, 0.4f, 0.1f, bolt)
        .Paint(Palette.Sun, gloss: 0.6f).Board(0, 1, -0.05f, 0.4f, 0.16f, bolt)
        .Build(0);

    /// <summary>
    /// The lilac crown is a shell just outside the plum one, so that the two never share a surface:
    /// at the girdle its radius is 0.96 against 0.95, and its top lies at 1.06 + 0.46 = 1.52
    /// against 1.5. Change both profiles together.
    /// </summary>
    public static Mesh Gem() => New("Gem")
        .Paint(Palette.Plum, gloss: 0.9f).Lathe(0, 0, 0, 8, (0, 0), (0.95f, 1.05f), (0.95f, 1.05f), (0.62f, 1.45f), (0.62f, 1.45f), (0, 1.5f))
        .Paint(Palette.Lilac, gloss: 0.9f).Lathe(0, 1.06f, 0, 8, (0.96f, 0), (0.63f, 0.41f), (0.63f, 0.41f), (0, 0.46f))
        .Build(0);

    /// <summary>
    /// The y of a Box is its underside, so the lid ends at 1.05 + 0.4 = 1.45. The ribbons are 1.48
    /// high and 0.04 longer than the lid, which makes them stand out on top and at the sides
    /// instead of sinking in.
    /// </summary>
    public static Mesh Gift() => New("Gift")
        .Paint(Palette.Coral, gloss: 0.3f).Box(0, 0, 0, 1.6f, 1.1f, 1.5f, 0.1f).Box(0, 1.05f, 0, 1.8f, 0.4f, 1.7f, 0.1f)
        .Paint(Palette.Sun, gloss: 0.5f).Box(0, 0, 0, 0.34f, 1.48f, 1.74f, 0.04f).Box(0, 0, 0, 1.84f, 1.48f, 0.34f, 0.04f)
        .Pose(-0.34f, 1.68f, 0, roll: 24).Ball(0, 0, 0, 0.4f, 0.22f, 0.2f)
        .Pose(0.34f, 1.68f, 0, roll: -24).Ball(0, 0, 0, 0.4f, 0.22f, 0.2f)
        .Build(0);

    public static Mesh Postcard() => New("Postcard")
        .Pose(0, 1, 0, roll: 8)
        .Paint(Palette.Sky).Board(0, 0, 0, 0.16f, 0.04f, Round(1.2f, 0.88f, 0.1f))
        .Paint(Palette.White).Board(0, 0, -0.05f, 0.14f, 0.02f, Round(1.12f, 0.8f, 0.07f))
        .Paint(Palette.Coral, gloss: 0.3f).Box(0.62f, -0.04f, -0.12f, 0.74f, 0.7f, 0.12f, 0.03f)
        .Paint(Palette.Sun, gloss: 0.3f).Ball(0.62f, 0.31f, -0.18f, 0.2f, 0.2f, 0.06f, 12, 6)
        .Paint(Palette.Ink).Box(-0.44f, 0.34f, -0.12f, 0.96f, 0.14f, 0.08f, 0.03f)
        .Box(-0.44f, 0, -0.12f, 0.96f, 0.14f, 0.08f, 0.03f).Box(-0.14f, -0.46f, -0.12f, 1.56f, 0.14f, 0.08f, 0.03f)
        .Build(0);

    /// <summary>
    /// Ten corners, 36 degrees apart, starting at the top because x takes the sine and y the
    /// cosine. Even ones lie at radius 1 and odd ones at 0.56: i = 0 gives (0, 1), i = 1 about
    /// (0.33, 0.45), i = 2 about (0.95, 0.31). Trophy uses the same outline for its badge.
    /// </summary>
    static readonly (float, float)[] star = [.. Enumerable.Range(0, 10)
        .Select(i => (MathF.Sin(i * MathF.Tau / 10) * (i % 2 == 0 ? 1 : 0.56f), MathF.Cos(i * MathF.Tau / 10) * (i % 2 == 0 ? 1 : 0.56f)))];
    public static Mesh Star() => New("Star")
        .Paint(Amber).Board(0, 1, 0.05f, 0.36f, 0.12f, star)
        .Paint(Palette.Sun, gloss: 0.7f).Board(0, 1, -0.04f, 0.36f, 0.16f, star)
        .Build(0);

    /// <summary>
    /// The case and the white face are cans laid flat towards the viewer, with fronts at 0.22 and
    /// 0.25. The Pose at z -0.28 puts hands and marks before both. The long hand points to twelve;
    /// the short one, to (0.36, -0.16), stands at about 114 degrees, close to four.
    /// </summary>
    public static Mesh Clock() => New("Clock")
        .Pose(0, 1, 0, pitch: -90)
        .Paint(Palette.Coral, gloss: 0.5f).Can(0, -0.2f, 0, 1, 0.42f, 0.14f, 28)
        .Paint(Palette.White).Can(0, 0, 0, 0.8f, 0.25f, 0.03f, 26).Pose(0, 1, -0.28f)
        .Paint(Palette.Ink).Tube(7, (new(0, 0, 0), 0.08f), (new(0, 0.52f, 0), 0.08f))
        .Tube(7, (new(0, 0, 0), 0.08f), (new(0.36f, -0.16f, 0), 0.08f))
        .Ball(0, 0, 0, 0.12f, 0.12f, 0.08f)
        .Paint(Palette.Coral).Ball(0, 0.66f, 0.02f, 0.06f, 0.06f, 0.04f, 6, 4)
        .Ball(0.66f, 0, 0.02f, 0.06f, 0.06f, 0.04f, 6, 4)
        .Ball(0, -0.66f, 0.02f, 0.06f, 0.06f, 0.04f, 6, 4)
        .Ball(-0.66f, 0, 0.02f, 0.06f, 0.06f, 0.04f, 6, 4)
        .Build(0);

    /// <summary>
    /// The profile climbs the outside to the rim and then comes down inside to (0, 0.9), which
    /// leaves the cup hollow. At the height of the star, 1.62, the cup's radius is about 0.71, so z
    /// -0.74 sets the star just before the gold; a wider cup would swallow it.
    /// </summary>
    public static Mesh Trophy() => New("Trophy")
        .Paint(Palette.Gold, gloss: 0.9f)
        .Lathe(0, 0.5f, 0, 18, (0, 0), (0.3f, 0), (0.12f, 0.14f), (0.12f, 0.4f), (0.42f, 0.6f), (0.7f, 1.0f), (0.76f, 1.5f),
            (0.8f, 1.54f), (0.74f, 1.58f), (0.66f, 1.3f), (0, 0.9f))
        .Tube(7, (new(-0.6f, 1.3f, 0), 0.09f), (new(-1.05f, 1.5f, 0), 0.09f), (new(-1.06f, 1.84f, 0), 0.09f), (new(-0.7f, 1.9f, 0), 0.09f))
        .Tube(7, (new(0.6f, 1.3f, 0), 0.09f), (new(1.05f, 1.5f, 0), 0.09f), (new(1.06f, 1.84f, 0), 0.09f), (new(0.7f, 1.9f, 0), 0.09f))
        .Paint(Palette.Cocoa).Box(0, 0, 0, 1.1f, 0.34f, 0.9f, 0.08f)
        .Paint(Palette.Coral).Box(0, 0.3f, 0, 0.8f, 0.24f, 0.66f, 0.08f)
        .Pose(0, 1.62f, -0.74f, scale: 0.3f)
        .Paint(Palette.White).Board(0, 0, 0, 0.3f, 0.1f, star)
        .Build(0);

    public static Mesh Phone() => New("Phone")
        .Paint(Palette.Ink, gloss: 0.5f).Board(0, 1.1f, 0, 0.26f, 0.08f, Round(0.7f, 1.2f, 0.2f))
        .Paint(Palette.Sky, gloss: 0.4f).Board(0, 1.12f, -0.04f, 0.24f, 0.03f, Round(0.6f, 1.02f, 0.12f))
        .Pose(0, 0.68f, -0.16f, scale: 0.92f)
        .Paint(Palette.Coral).Box(-0.26f, 0.62f, 0, 0.34f, 0.34f, 0.1f, 0.05f)
        .Paint(Palette.Sun).Box(0.26f, 0.62f, 0, 0.34f, 0.34f, 0.1f, 0.05f)
        .Paint(Palette.Leaf).Box(-0.26f, 0.12f, 0, 0.34f, 0.34f, 0.1f, 0.05f)
        .Paint(Palette.White).Box(0.26f, 0.12f, 0, 0.34f, 0.34f, 0.1f, 0.05f)
        .Build(0);

    /// <summary>What a guest has ordered, torn off the roll.</summary>
    public static Mesh Ticket() => New("Ticket")
        .Pose(0, 1.1f, 0, roll: 6)
        .Paint(Palette.White).Board(0, 0, 0, 0.16f, 0.03f, (-0.78f, 1.05f), (0.78f, 1.05f), (0.78f, -0.9f),
            (0.52f, -1.1f), (0.26f, -0.9f), (0, -1.1f), (-0.26f, -0.9f), (-0.52f, -1.1f), (-0.78f, -0.9f))
        .Paint(Palette.Coral).Box(0, 0.6f, -0.08f, 1.1f, 0.24f, 0.12f, 0.04f)
        .Paint(Palette.Ink).Box(-0.14f, 0.16f, -0.08f, 0.82f, 0.14f, 0.1f, 0.03f).Box(-0.14f, -0.2f, -0.08f, 0.82f, 0.14f, 0.1f, 0.03f)
        .Box(-0.14f, -0.56f, -0.08f, 0.82f, 0.14f, 0.1f, 0.03f)
        .Paint(Palette.Leaf).Ball(0.48f, 0.23f, -0.08f, 0.1f, 0.1f, 0.06f, 8, 5).Ball(0.48f, -0.13f, -0.08f, 0.1f, 0.1f, 0.06f, 8, 5)
        .Build(0);

    /// <summary>
    /// The Pose for the cherry also holds for the green ball after it, which therefore sits at x
    /// -0.16 + 0.56 = 0.4. Both balls reach below the tray's upper edge at 1.55, so they look put
    /// in and not laid on.
    /// </summary>
    public static Mesh Cart() => New("Cart")
        .Paint(Palette.Coral, gloss: 0.4f)
        .Tube(8, (new(-1.3f, 1.7f, 0), 0.1f), (new(-0.95f, 1.68f, 0), 0.1f), (new(-0.62f, 0.56f, 0), 0.1f), (new(0.82f, 0.5f, 0), 0.1f))
        .Paint(Palette.Sun, gloss: 0.4f).Board(0.08f, 1.15f, 0, 1.0f, 0.14f, (-0.84f, 0.4f), (0.96f, 0.4f), (0.74f, -0.42f), (-0.6f, -0.42f))
        .Paint(Palette.Ink)
        .Pose(-0.4f, 0.2f, -0.3f, pitch: 90).Can(0, 0, 0, 0.22f, 0.16f, 0.05f, 12)
        .Pose(0.62f, 0.2f, -0.3f, pitch: 90).Can(0, 0, 0, 0.22f, 0.16f, 0.05f, 12)
        .Pose(-0.16f, 1.4f, 0).Paint(Palette.Cherry, gloss: 0.6f).Ball(0, 0.26f, 0, 0.34f, 0.34f, 0.34f, 12, 8)
        .Paint(Palette.Leaf).Ball(0.56f, 0.24f, 0.05f, 0.36f, 0.28f, 0.34f, 10, 7, 0.2f)
        .Build(0);

    public static Mesh Clipboard() => New("Manage")
        .Paint(Palette.Oak).Board(0, 1.1f, 0, 0.2f, 0.06f, Round(0.86f, 1.1f, 0.14f))
        .Paint(Palette.White).Board(0, 1.02f, -0.07f, 0.14f, 0.02f, Round(0.7f, 0.9f, 0.06f))
        .Paint(Palette.Iron, gloss: 0.6f).Box(0, 1.94f, -0.08f, 0.7f, 0.3f, 0.24f, 0.08f)
        .Paint(Palette.Teal).Box(0.14f, 1.4f, -0.15f, 0.66f, 0.14f, 0.08f, 0.03f)
        .Box(0.14f, 0.98f, -0.15f, 0.66f, 0.14f, 0.08f, 0.03f)
        .Paint(Palette.Pebble).Box(0.14f, 0.56f, -0.15f, 0.66f, 0.14f, 0.08f, 0.03f)
        .Paint(Palette.Coral).Ball(-0.42f, 1.47f, -0.15f, 0.12f, 0.12f, 0.06f, 8, 5)
        .Ball(-0.42f, 1.05f, -0.15f, 0.12f, 0.12f, 0.06f, 8, 5)
        .Ball(-0.42f, 0.63f, -0.15f, 0.12f, 0.12f, 0.06f, 8, 5)
        .Build(0);

    public static Mesh Bank() => New("Bank")
        .Paint(Palette.Cream).Box(0, 0, 0, 2.2f, 0.24f, 1.2f, 0.05f)
        .Box(0, 1.2f, 0, 2.1f, 0.24f, 1.1f, 0.05f)
        .Box(-0.8f, 0.2f, -0.3f, 0.3f, 1.04f, 0.3f, 0.08f)
        .Box(0, 0.2f, -0.3f, 0.3f, 1.04f, 0.3f, 0.08f).Box(0.8f, 0.2f, -0.3f, 0.3f, 1.04f, 0.3f, 0.08f)
        .Paint(Palette.Denim).Box(0, 0.2f, 0.2f, 1.9f, 1.04f, 0.6f, 0.04f)
        .Paint(Palette.Azure, gloss: 0.3f).Board(0, 1.4f, 0, 1.1f, 0.08f, (-1.2f, 0), (1.2f, 0), (0, 0.74f))
        .Pose(0, 1.64f, -0.56f, scale: 0.24f).Add(Coin())
        .Build(0);

    public static Mesh Card() => New("Card")
        .Pose(0, 0.7f, 0, roll: 10)
        .Paint(Palette.Azure, gloss: 0.5f).Board(0, 0, 0, 0.14f, 0.05f, Round(1.2f, 0.76f, 0.16f))
        .Paint(Palette.Navy).Box(0, 0.26f, -0.02f, 2.38f, 0.26f, 0.13f, 0)
        .Paint(Palette.Gold, gloss: 0.7f).Box(-0.74f, -0.22f, -0.03f, 0.42f, 0.32f, 0.14f, 0.05f)
        .Paint(Palette.White).Box(0.5f, -0.44f, -0.03f, 0.9f, 0.12f, 0.12f, 0)
        .Build(0);

    public static Mesh Cash() => New("Cash")
        .Pose(0.1f, 0.5f, 0.2f, pitch: -70, yaw: 8, scale: 10).Add(Goods.CashOf(DescriptorElement.QVCashType.Bill_10))
        .Pose(0, 0.95f, 0.1f, pitch: -70, yaw: -6, scale: 10).Add(Goods.CashOf(DescriptorElement.QVCashType.Bill_1))
        .Pose(0.86f, 0.1f, -0.5f, scale: 0.5f).Add(Coin())
        .Build(0);

    /// <summary>A rounded rectangle, half as wide and high as given.</summary>
    public static (float, float)[] Round(float x, float y, float corner)
    {
        // There are four points for each of four corners, whatever the size. The corner must not
        // exceed x or y, or the middles of the arcs change sides and the outline crosses itself.
        var outline = new (float, float)[16];
        for (int i = 0; i < 16; i++)
        {
            // i / 4 is a whole division and counts the corners, while i % 4 / 3f runs 0, 1/3, 2/3,
            // 1 within one. Each corner so sweeps a full quarter turn, and i = 3 and i = 4 both
            // stand at 90 degrees.
            var (sin, cos) = MathF.SinCos((i / 4 + i % 4 / 3f) * MathF.PI / 2);
            // The signs pick the middle of the corner's arc, and cosine and sine step out from it.
            // Round(1.2f, 0.88f, 0.1f) gives (1.2, 0.78) for i = 0, (1.1, 0.88) for i = 3 and
            // (-1.1, 0.88) for i = 4; the straight edges are the steps from one corner to the
            // next.
            outline[i] = ((i / 4 is 0 or 3 ? 1 : -1) * (x - corner) + cos * corner, (i / 4 < 2 ? 1 : -1) * (y - corner) + sin * corner);
        }
        return outline;
    }
}
