/*
 * Joins many houses into a few large meshes: rows along the street, houses that close its ends,
 * roofs behind them and an old town with a clock tower. Make turns a number into a House, Build
 * turns that into a mesh, and Pose sets the place at which Add puts it. A pose stays in force
 * until the next one, so it is cleared before a mesh is finished. ClockHands hangs separate hands
 * before the dial that ClockTower draws, and both rely on the shared tower position.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The rows of houses round the open ground, one mesh for each row or block.</summary>
static class Quarter
{
    /// <summary>
    /// Make steps through these with number * 7 % 10. As 7 and 10 share no factor, ten numbers in a
    /// row get ten different colours; another length should keep that.
    /// </summary>
    static readonly uint[] walls = [0xf7b89a, 0xf9d98c, 0xa9d8c6, 0xf3a9a2, 0xb6cdf0, 0xfbe6c4, 0xcdb9ea, 0xf8c3a2, 0xbfe0a8, 0xf6e3a6];
    /// <summary>
    /// Make picks the colour and the RoofKind by the same remainder, number * 3 % 5, so with five
    /// colours here each goes with one shape.
    /// </summary>
    static readonly uint[] roofs = [0xd9624f, 0xc4573f, 0x8f6a86, 0xe0784e, 0x5e8c94];
    /// <summary>
    /// 0 means a house without shutters.
    /// </summary>
    static readonly uint[] shutters = [Palette.DeepTeal, 0, Palette.Denim, Palette.Brick, 0, Palette.Moss];

    static readonly Shop[] shops =
    [
        new("BON BON", 0xd4567c, Palette.Candy, Wares.Cake(Palette.Blossom), Wares.Cake(Palette.White), Wares.Cake(Palette.Mint)),
        new("CAFE MIA", 0x8a5a42, Palette.Apricot, Wares.Cup(Palette.Coral), Wares.Cake(Palette.Cocoa), Wares.Cup(Palette.Teal)),
        new("LUNA", 0x4b6cb0, Palette.Sky, Wares.TableLamp(Palette.Honey), Wares.TableLamp(Palette.Candy), Wares.TableLamp(Palette.Mint)),
        new("FLORA", 0x3e9462, Palette.Leaf,
            Wares.Flowers(Palette.Candy), Wares.Flowers(Palette.White), Wares.Flowers(Palette.Honey), Wares.Flowers(Palette.Lilac)),
        new("VELO", 0x2b9c93, Palette.Teal, Wares.Bicycle(Palette.Coral), Wares.Bicycle(Palette.Azure), Wares.Bicycle(Palette.Honey)) { Room = 1.4f },
        new("PICCOLO", 0xd9553f, Palette.Coral, Wares.Bear(Palette.Oak), Wares.Bear(Palette.Blossom), Wares.Bear(Palette.Cream)),
        new("MUSICA", 0x7a5a9e, Palette.Lilac, Wares.Guitar(Palette.Copper), Wares.Guitar(Palette.Cherry), Wares.Guitar(Palette.Honey)),
        new("TEA", 0x5b8a4a, Palette.Mint, Wares.TeaPot(Palette.Coral), Wares.Cup(Palette.Mint), Wares.TeaPot(Palette.Azure)),
        new("GELATO", 0xe88aa6, Palette.Blossom, Wares.IceCream(Palette.Candy), Wares.IceCream(Palette.Mint), Wares.IceCream(Palette.Honey)),
        new("BAZAR", 0xc77a2e, Palette.Honey, Wares.Vase(Palette.Azure), Wares.Vase(Palette.Coral), Wares.TableLamp(Palette.Apricot), Wares.Vase(Palette.Plum)),
    ];

    /// <summary>The row across the street, from one alley to the next.</summary>
    public static Mesh SouthRow(int lot)
    {
        var m = new MeshBuilder($"SouthRow{lot}");
        // lot runs from 0 to CityPlan.Alleys, which makes one row more than there are alleys.
        // Keeping 1.5 from the middle on both sides leaves an alley 3 wide.
        float west = lot == 0 ? -50.5f : CityPlan.Alley(lot - 1) + 1.5f;
        float east = lot == CityPlan.Alleys ? 54.5f : CityPlan.Alley(lot) - 1.5f;
        // Some lots carry one broad house, others two narrow ones.
        float share = (lot % 3) switch { 0 => 0.5f, 1 => 0.56f, _ => 0.44f };
        // Each lot gets two houses, whatever the share: at 0.56 a lot 14 wide is split into 7.84
        // and 6.16. Doubling the lot gives no number twice.
        Put(m, west, west + (east - west) * share, lot * 2);
        Put(m, west + (east - west) * share, east, lot * 2 + 1);
        return m.Build(0);

        static void Put(MeshBuilder m, float from, float to, int number)
        {
            // Numbers 2, 7, 12 and so on have no shop and get an entrance. In Make, multiples of 3
            // gain a floor, and so do numbers that leave 3 when divided by 4: house 1 has 2
            // floors, house 3 gains both and has 4.
            var house = Make(to - from, number, number % 5 != 2);
            // They look to the street, so their right is our left.
            m.Pose((from + to) / 2, 0, -20.05f, yaw: 180).Add(house.Build(number)).Pose();
        }
    }

    /// <summary>The number stirs height, colours, roof and shop, so that neighbours differ.</summary>
    static House Make(float width, int number, bool hasShop, bool isPlain = false) => new(
        width,
        Floors: 2 + (number * 7 + 1) % 3 % 2 + (number % 4 == 3 ? 1 : 0),
        Wall: walls[number * 7 % walls.Length],
        Roof: roofs[number * 3 % roofs.Length],
        Kind: (RoofKind)(number * 3 % 5),
        Shutters: shutters[number * 5 % shutters.Length],
        Shop: hasShop && !isPlain ? shops[number * 3 % shops.Length] : null,
        IsPlain: isPlain);

    /// <summary>The houses that close the street at its ends.</summary>
    public static Mesh StreetEnds()
    {
        var m = new MeshBuilder("StreetEnds");
        for (int i = 0; i < 2; i++)
        {
            // The two houses at an end are 4.6 wide and 4.6 apart, so they stand wall to wall. The
            // opposite turns here and below make the two ends face each other along the street.
            m.Pose(-46.05f, 0, -17.9f + i * 4.6f, yaw: -90).Add(Make(4.6f, 21 + i, true).Build(21 + i));
            m.Pose(62.05f, 0, -17.9f + i * 4.6f, yaw: 90).Add(Make(4.6f, 24 + i, true).Build(24 + i));
        }
        // Else one would look past the corner to where the city ends.
        m.Pose(58.3f, 0, -20.05f, yaw: 180).Add(Make(7.6f, 27, true).Build(27));
        return m.Pose().Build(0);
    }

    /// <summary>Roofs that look over the front row and close the back yards.</summary>
    public static Mesh BackRow()
    {
        var m = new MeshBuilder("BackRow");
        int number = 40;
        // Height and distance hang on the same remainder: a house of 3 floors stands at z = -33,
        // one of 5 at -35, so the taller ones are farther back and show over the others.
        for (float x = -52; x < 66; x += 7.5f, number++)
            m.Pose(x, 0, -33 - number % 3, yaw: 180)
                .Add((Make(7.2f, number, hasShop: false, isPlain: true) with { Floors = 3 + number % 3 }).Build(number));
        return m.Pose().Build(0);
    }

    /// <summary>The old town behind the park and the farm, with its clock tower.</summary>
    public static Mesh OldTown()
    {
        var m = new MeshBuilder("OldTown");
        int number = 60;
        for (float x = -12.4f; x < 66; x += 6.4f, number++)
        {
            // Leaves room for the clock tower at x = 5: of the places -12.4, -6, 0.4, 6.8 and
            // onwards only 6.8 is dropped. The loop still counts number up, so the houses beyond
            // keep theirs.
            if (x is > 1 and < 9) continue;
            m.Pose(x, 0, 39 + number % 3 * 1.5f)
                .Add((Make(6, number, hasShop: false, isPlain: true) with { Floors = 2 + number % 2 }).Build(number));
            if (number % 2 == 0)
                m.Pose(x + 2, 0, 52 + number % 4, yaw: 5)
                    .Add((Make(7, number + 1, hasShop: false, isPlain: true) with { Floors = 4 }).Build(number));
        }
        m.Pose(tower.X, 0, tower.Z).Add(ClockTower());
        for (float z = -10; z < 34; z += 8.5f, number++)
            m.Pose(68 + number % 2, 0, z, yaw: 90).Add(Make(6.4f, number, hasShop: false, isPlain: true).Build(number));
        return m.Pose().Build(0);
    }

    static readonly Vector3 tower = new(5, 0, 44);

    /// <summary>They go by the store's clock.</summary>
    public static void ClockHands(SceneObject city)
    {
        // These offsets must follow ClockTower. Its marks reach out to z = -2.695 from the tower's
        // middle; hands centred on -2.72 and 0.03 thick pass 1 cm before them.
        var dial = city.Point("Tower clock", tower.X, tower.Z - 2.72f, y: 12.5f);
        dial.Add<QVPfTowerClock>(clock => (clock._hour, clock._minute) = (Hand("Hour", 0.14f, 0.95f), Hand("Minute", 0.1f, 1.25f)));

        SceneObject Hand(string name, float width, float length) =>
            dial.Show(name, new MeshBuilder(name).Paint(Palette.Ink).Box(0, -0.1f, 0, width, length, 0.03f, 0).Build(0));
    }

    static Mesh ClockTower()
    {
        var m = new MeshBuilder("ClockTower")
            .Paint(0xf6dcb4).Box(0, 0, 0, 5, 15, 5, 0.1f)
            .Paint(Palette.White).Box(0, 0, 0, 5.4f, 1.2f, 5.4f, 0.1f)
            .Box(0, 9.8f, 0, 5.5f, 0.4f, 5.5f, 0.1f)
            .Box(0, 14.8f, 0, 5.8f, 0.5f, 5.8f, 0.12f);
        m.Paint(0x4f9c97).Hip(15.3f, 0, 5.6f, 5.5f, 5.6f, 0)
            .Paint(Palette.Gold, gloss: 0.6f).Cylinder(0, 20.5f, 0, 0.07f, 1.6f, 6).Ball(0, 22, 0, 0.3f, 0.3f, 0.3f, 10, 6);
        m.Pose(0, 12.5f, -2.5f, pitch: -90)
            .Paint(Palette.Gold).Cylinder(0, 0, 0, 1.75f, 0.12f, 24)
            .Paint(Palette.White, glow: 1).Cylinder(0, 0, 0, 1.5f, 0.17f, 24)
            .Pose();
        m.Paint(Palette.Ink);
        // Twelve marks, 30 degrees apart: the roll turns each about the dial's middle, and the box
        // starts 1.1 out from there, within the white radius of 1.5.
        for (int i = 0; i < 12; i++) m.Pose(0, 12.5f, -2.68f, roll: i * 30).Box(0, 1.1f, 0, 0.1f, 0.26f, 0.03f, 0);
        m.Pose();
        for (int i = 0; i < 3; i++)
            m.Paint(Palette.White).Box(0, 2.6f + i * 2.3f, -2.5f, 1.2f, 1.7f, 0.12f, 0)
                .Paint(Palette.Glass, glow: 0.8f, gloss: 0.6f).Box(0, 2.72f + i * 2.3f, -2.54f, 0.92f, 1.46f, 0.12f, 0);
        return m.Build(0.15f, 2);
    }
}
