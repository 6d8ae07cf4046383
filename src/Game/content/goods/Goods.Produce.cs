/*
 * Maps produce types to their meshes and models the field crops among them. Produce is the entry:
 * it calls one modelling method per type, here or elsewhere in Goods, and each call runs that
 * method again, as nothing is kept here. Crops are made by repeating one part round an axis, with
 * the angle in radians for SinCos but in degrees for Pose. Leaves and stems are added after the
 * body and stay in its pose, so a crop that lies tilted is modelled upright.
 */
using Engine;
using static Game.QVFarmProduceType;

namespace Game;

public static partial class Goods
{
    /// <summary>
    /// Gives null for a type without an arm rather than throwing, so a new type stays without a
    /// model, unnoticed by the switch, until it is added here. The fish differ only in arguments:
    /// back, belly and marks colour, then sizes; leaving out stripes and spots gives plain flanks.
    /// </summary>
    static Mesh? Produce(QVType type) => type switch
    {
        QVType.Crops_Wheat => Wheat(),
        QVType.Crops_Corn => Corn(),
        QVType.Crops_Potato => Potato(),
        QVType.Crops_Tomato => Tomato(),
        QVType.Crops_Paprika => Paprika(),
        QVType.Crops_Carrot => Carrot(),
        QVType.Crops_Mushroom => Mushroom(),
        QVType.Fruits_Apple => Apple(),
        QVType.Fruits_Grape => Grape(),
        QVType.Fruits_Cherry => Cherry(),
        QVType.Fruits_Orange => Orange(),
        QVType.Fruits_Coffee => CoffeeCherries(),
        QVType.Dairy_Egg => Egg(),
        QVType.Dairy_Milk => Milk(),
        QVType.Meat_Chicken => ChickenMeat(),
        QVType.Meat_Beef => BeefMeat(),
        QVType.Meat_Pork => PorkMeat(),
        QVType.Fish_Mackerel => Fish("Mackerel", 0x3f86a8, Palette.Steel, Palette.Navy, length: 2.5f, height: 0.42f, stripes: 5),
        QVType.Fish_Cod => Fish("Cod", 0xa88a5c, Palette.Cream, 0x7d6240, length: 2.7f, height: 0.55f, spots: 5),
        QVType.Fish_Salmon => Fish("Salmon", Palette.Salmon, 0xffe3d3, 0xd8604e, length: 2.8f, height: 0.55f, spots: 3),
        QVType.Fish_SeaBream => Fish("Sea bream", Palette.Candy, Palette.Rose, Palette.Berry, length: 2.1f, height: 0.78f),
        QVType.Fish_Tuna => Fish("Tuna", Palette.Navy, Palette.Steel, Palette.Sun, length: 3.2f, height: 0.72f),
        QVType.Fish_Random => Fish("Fish", Palette.Azure, Palette.Steel, Palette.Denim, length: 2.4f, height: 0.6f),
        _ => null,
    };

    // A sheaf, tied with a ribbon.
    static Mesh Wheat()
    {
        var model = Small("Wheat")
            .Paint(Palette.Honey).Lathe(0, 0, 0, 10, (0, 0), (0.42f, 0), (0.2f, 0.75f), (0.3f, 1.2f), (0, 1.25f))
            .Paint(Palette.Coral).Ring(0, 0.66f, 0, 0.22f, 0.07f, 12, 5);
        for (int i = 0; i < 7; i++)
        {
            // Six ears stand 60 degrees apart and lean out by 24; the seventh is upright in the
            // middle. Turn stays in degrees because Pose takes it as yaw, and is converted only
            // for SinCos.
            float turn = i * 60, lean = i == 6 ? 0 : 24, reach = i == 6 ? 0 : 0.22f;
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            model.Pose(sin * reach, 1.05f, cos * reach, pitch: lean, yaw: turn);
            model.Paint(i % 2 == 0 ? Palette.Honey : 0xf2b845);
            // Three husks of height 0.42 every 0.26, so each overlaps the next by 0.16 and no gap
            // shows.
            for (int k = 0; k < 3; k++) model.Lathe(0, k * 0.26f, 0, 6, (0.04f, 0), (0.17f, 0.14f), (0.13f, 0.3f), (0, 0.42f));
        }
        return model.Done();
    }

    static Mesh Corn()
    {
        // This pose stays for the whole method, so cob, husk and leaves are all written along an
        // upright axis and tip over together.
        var model = Small("Corn").Pose(0, 0.38f, 0, roll: 62).Paint(Palette.Sun, gloss: 0.3f);
        for (int row = 0; row < 8; row++)
        {
            // The square makes the cob taper slowly at first and quickly near the tip: 0.36 at row
            // 0, 0.302 at row 4, 0.184 at row 7. Rows are 0.22 apart and 0.23 high, so they just
            // overlap.
            float thick = 0.36f - row * row * 0.0036f, y = -0.75f + row * 0.22f;
            model.Paint(row % 2 == 0 ? Palette.Sun : Palette.Honey, gloss: 0.3f)
                .Lathe(0, y, 0, 10, (thick * 0.82f, 0), (thick, 0.05f), (thick, 0.16f), (thick * 0.78f, 0.23f));
        }
        // Rounds off the tip; the last row ends at 1.02 and would otherwise be cut flat.
        model.Ball(0, 1.0f, 0, 0.15f, 0.16f, 0.15f, 8, 5);
        model.Paint(Palette.Leaf)
            .Lathe(0, -1.15f, 0, 10, (0, 0), (0.16f, 0.02f), (0.36f, 0.3f), (0.42f, 0.7f), (0.4f, 0.9f), (0.36f, 0.86f));
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 4 + 0.4f);
            model.Paint(i % 2 == 0 ? Palette.Grass : Palette.Leaf)
                .Blade(new(sin * 0.3f, -0.9f, cos * 0.3f), new(sin * 0.68f, 0.5f, cos * 0.68f), 0.5f, 0.12f);
        }
        return model.Done();
    }

    /// <summary>
    /// The eyes are placed in the same rolled pose as the body, so they stay on its skin if the
    /// roll changes.
    /// </summary>
    static Mesh Potato() => Small("Potato")
        .Paint(0xdba566)
        .Pose(0, 0.46f, 0, roll: 12).Ball(0, 0, 0, 0.8f, 0.5f, 0.54f, 14, 9, 0.1f)
        .Paint(0xb27a45).Ball(0.3f, 0.3f, -0.36f, 0.07f, 0.05f, 0.05f, 6, 4)
        .Ball(-0.32f, 0.22f, -0.42f, 0.08f, 0.05f, 0.05f, 6, 4)
        .Ball(0.05f, -0.05f, -0.54f, 0.08f, 0.05f, 0.04f, 6, 4)
        .Ball(-0.1f, 0.49f, -0.05f, 0.08f, 0.03f, 0.06f, 6, 4)
        .Done();

    static Mesh Tomato()
    {
        var model = Small("Tomato").Paint(Palette.Tomato, gloss: 0.6f);
        // Five overlapping balls, 0.2 off the axis, give the ribbed outline. The hollow between
        // them is at about 0.95, so the stalk, set at 0.92, starts just under the skin.
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            model.Ball(sin * 0.2f, 0.5f, cos * 0.2f, 0.48f, 0.5f, 0.48f, 12, 8);
        }
        return Calyx(model, 0.92f, 0.42f, 5).Done();
    }

    // The green star on top of a fruit, with its stem.
    static MeshBuilder Calyx(MeshBuilder model, float height, float reach, int leaves)
    {
        // One paint serves leaves and stem. The method sets no pose, so height and reach are read
        // in the caller's; the axis of the fruit must be at x and z 0.
        model.Paint(Palette.Moss);
        for (int i = 0; i < leaves; i++)
        {
            // The extra 0.3 turns the star against the body: the tomato has five lobes and five
            // leaves, so without it each leaf would lie right along a lobe.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / leaves + 0.3f);
            model.Blade(new(0, height + 0.05f, 0), new(sin * reach, height + 0.02f, cos * reach), 0.22f, 0.14f, 2);
        }
        return model.Tube(6, (new(0, height, 0), 0.06f), (new(0.03f, height + 0.16f, 0), 0.05f), (new(0.1f, height + 0.26f, 0), 0.06f));
    }

    static Mesh Paprika()
    {
        var model = Small("Paprika").Paint(Palette.Sun, gloss: 0.7f);
        // Four closed bodies, a quarter turn apart and 0.22 off the axis, run into each other and
        // leave furrows between the lobes.
        for (int i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 4 + 0.6f);
            model.Lathe(sin * 0.22f, 0, cos * 0.22f, 10, (0, 0.02f), (0.17f, 0.04f), (0.3f, 0.25f), (0.38f, 0.75f),
                (0.36f, 1.05f), (0.2f, 1.22f), (0, 1.2f));
        }
        // This cap ends at radius 0.08 and so is open in the middle; the stem, about 0.1 thick
        // there, plugs it.
        return model.Paint(Palette.Moss).Lathe(0, 1.08f, 0, 8, (0.26f, 0.06f), (0.16f, 0.12f), (0.08f, 0.14f))
            .Tube(7, (new(0, 1.12f, 0), 0.1f), (new(0.02f, 1.35f, 0), 0.08f), (new(0.14f, 1.52f, 0), 0.1f), (new(0.17f, 1.55f, 0), 0))
            .Done();
    }

    static Mesh Carrot()
    {
        // The two rings are grooves set to the profile's own radius at their height: about 0.23 at
        // -0.62 and 0.36 at -0.15. Change the profile and they sink in or stand off.
        var model = Small("Carrot")
            .Pose(0.1f, 0.4f, 0, roll: -58).Paint(Palette.Orange, gloss: 0.2f)
            .Lathe(0, -1.1f, 0, 12, (0, 0), (0.12f, 0.05f), (0.24f, 0.5f), (0.37f, 1), (0.43f, 1.35f), (0.34f, 1.54f), (0, 1.6f))
            .Paint(Palette.Pumpkin).Ring(0, -0.62f, 0, 0.23f, 0.03f, 10, 4).Ring(0, -0.15f, 0, 0.36f, 0.03f, 10, 4);
        for (int i = 0; i < 6; i++)
        {
            // Divides by 5 although there are six leaves: the last has the same angle as the
            // first, but its reach of 0.02 makes it stand upright in the middle of the tuft.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            float reach = i == 5 ? 0.02f : 0.36f;
            model.Paint(i % 2 == 0 ? Palette.Leaf : Palette.Meadow)
                .Blade(new(sin * 0.06f, 0.42f, cos * 0.06f), new(sin * reach, 1.25f, cos * reach), 0.3f, 0.1f);
        }
        return model.Done();
    }

    /// <summary>
    /// The cap starts at 0.61 with radius 0.2, about as wide as the stalk, and the stalk goes on to
    /// 0.7, so its top is hidden inside.
    /// </summary>
    static Mesh Mushroom() => Small("Mushroom")
        .Paint(Palette.Cream).Lathe(0, 0, 0, 12, (0, 0), (0.27f, 0.02f), (0.3f, 0.14f), (0.2f, 0.4f), (0.22f, 0.7f), (0, 0.7f))
        .Paint(0xc78455, gloss: 0.25f)
        .Lathe(0, 0.55f, 0, 16, (0.2f, 0.06f), (0.56f, -0.02f), (0.66f, 0.08f), (0.6f, 0.32f), (0.38f, 0.55f), (0, 0.64f))
        .Paint(0xf6ddb8).Ball(-0.24f, 1.04f, -0.3f, 0.1f, 0.07f, 0.09f, 7, 4)
        .Ball(0.22f, 0.94f, -0.42f, 0.09f, 0.08f, 0.06f, 7, 4)
        .Ball(0.16f, 1.17f, 0.02f, 0.1f, 0.04f, 0.1f, 7, 4)
        .Ball(-0.5f, 0.82f, -0.2f, 0.06f, 0.07f, 0.08f, 7, 4)
        .Done();
}
