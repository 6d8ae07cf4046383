/*
 * Builds the little scenes and objects that stand for places: farm plot, pier, terrace, store,
 * city, counter, tip box and the like. Most zones begin with Ground, whose top surface is at y
 * 0.08, and pile painted shapes on it. Finished meshes such as Store, Bell or Coin are set into
 * larger ones with Pose and Add, so a change to one also shows in the scenes that hold it. Pose
 * stays in force for what follows, which is why chains either place unposed parts first or call an
 * empty Pose to return to the origin.
 */
using System.Numerics;
using Engine;

namespace Game;

static partial class Emblems
{
    // A piece of ground that a small scene stands on, 3 wide.
    static MeshBuilder Ground(string name, uint paint, uint side) => New(name)
        .Paint(side).Box(0, -0.5f, 0, 3, 0.5f, 3, 0.14f)
        .Paint(paint).Box(0, -0.12f, 0, 3.04f, 0.2f, 3.04f, 0.09f);

    /// <summary>
    /// Three beds of four plants with a fence behind them; the front of the scene is at negative z.
    /// </summary>
    static Mesh FarmZone()
    {
        var model = Ground("Farm plot", Palette.Grass, Palette.Soil);
        for (int row = 0; row < 3; row++)
        {
            // Beds are 0.52 deep and 0.72 apart, at z -0.86, -0.14 and 0.58, which leaves a path
            // of 0.2 between them.
            model.Pose().Paint(Palette.Soil).Box(0, 0.04f, row * 0.72f - 0.86f, 2.3f, 0.24f, 0.52f, 0.1f);
            // Plants stand at x -0.84, -0.28, 0.28 and 0.84. Their base at 0.26 is a little under
            // the bed's top at 0.28, so they look rooted.
            for (int i = 0; i < 4; i++)
                model.Pose(i * 0.56f - 0.84f, 0.26f, row * 0.72f - 0.86f)
                    .Paint(Palette.Leaf).Ball(0, 0.14f, 0, 0.17f, 0.24f, 0.17f, 8, 5)
                    .Paint(row == 1 ? Palette.Sun : Palette.Tomato).Ball(0, 0.3f, -0.12f, 0.12f, 0.12f, 0.12f, 8, 5);
        }
        model.Pose()
            .Paint(Palette.White).Box(0, 0.44f, 1.36f, 2.9f, 0.14f, 0.1f, 0.04f).Box(0, 0.14f, 1.36f, 2.9f, 0.14f, 0.1f, 0.04f);
        // Posts come at x -1.38, -0.46, 0.46 and 1.38, and take both the origin and the white
        // paint from the rails above.
        for (int i = 0; i < 4; i++) model.Box(i * 0.92f - 1.38f, 0.05f, 1.36f, 0.18f, 0.72f, 0.18f, 0.05f);
        return model.Build(0);
    }

    /// <summary>
    /// Pier and ripple ring are added before the first Pose, so they use scene coordinates. The
    /// fish shares the ring's x and z to leap out of it; the goods meshes are small and need a
    /// scale of about 5 here.
    /// </summary>
    static Mesh FishingZone() => Ground("Fishing place", Palette.Water, Palette.Denim)
        .Paint(Palette.Oak).Box(0.86f, 0.08f, 0, 1.26f, 0.16f, 2.9f, 0.05f)
        .Paint(Palette.Birch).Box(0.86f, 0.22f, -0.9f, 1.2f, 0.04f, 0.5f, 0.02f)
        .Box(0.86f, 0.22f, 0, 1.2f, 0.04f, 0.5f, 0.02f)
        .Box(0.86f, 0.22f, 0.9f, 1.2f, 0.04f, 0.5f, 0.02f)
        .Paint(Palette.White).Ring(-0.75f, 0.02f, -0.4f, 0.5f, 0.04f, 16, 4)
        .Pose(-0.75f, 0.1f, -0.4f, roll: -50, scale: 4.6f).Add(Goods.MeshOf(QVFarmProduceType.QVType.Fish_Salmon))
        .Pose(0.9f, 0.2f, 0.6f, yaw: 150, scale: 5).Add(Goods.MeshOf(QVFishingToolType.QVType.FishingRod_Normal))
        .Build(0);

    /// <summary>
    /// The pole ends at 2.4, inside the canopy that Parasol raises from a rim at 2.1 to a peak at
    /// 2.7, so its tip stays hidden.
    /// </summary>
    static Mesh TableZone() => Ground("Terrace", Palette.Paving, Palette.Stone)
        .Paint(Palette.White).Can(0, 0.8f, 0, 0.72f, 0.12f, 0.05f, 18)
        .Paint(Palette.Iron).Cylinder(0, 0, 0, 0.08f, 2.4f, 8)
        .Paint(Palette.Coral).Can(-1.0f, 0, -0.4f, 0.3f, 0.5f, 0.08f, 12)
        .Can(1.0f, 0, -0.4f, 0.3f, 0.5f, 0.08f, 12)
        .Parasol(2.1f, 1.35f)
        .Build(0);

    /// <summary>
    /// Draws a canopy of eight wedges round the current origin's upright axis, with a flap hanging
    /// 0.2 below the rim. The height given is that of the rim; the peak is 0.6 above it.
    /// </summary>
    static MeshBuilder Parasol(this MeshBuilder model, float height, float radius)
    {
        for (int i = 0; i < 8; i++)
        {
            // Each wedge ends at the angle where the next begins, and the last ends at a full
            // turn, which closes the ring. The even count keeps the two colours alternating across
            // that seam.
            float a = i * MathF.Tau / 8, b = (i + 1) * MathF.Tau / 8;
            Vector3 top = new(0, height + 0.6f, 0);
            Vector3 p = new(MathF.Cos(a) * radius, height, MathF.Sin(a) * radius);
            Vector3 q = new(MathF.Cos(b) * radius, height, MathF.Sin(b) * radius);
            Vector3 fall = new(0, 0.2f, 0);
            // Face wants four corners, so the top is given twice to make a triangle.
            model.Paint(i % 2 == 0 ? Palette.Coral : Palette.White)
                .Face(top, q, p, top)
                .TwoFaces(p, q, q - fall, p - fall);
        }
        return model;
    }

    /// <summary>The store as it stands at a level: wider and taller from one to the next.</summary>
    static Mesh Store(int level)
    {
        // Half the width and the wall height drive nearly every other measure. Level 1 gives 2.44
        // by 1.17, level 3 gives 3.32 by 1.31.
        float half = 1 + level * 0.22f, height = 1.1f + level * 0.07f;
        var model = New("Store " + level)
            .Paint(Palette.Paving).Box(0, -0.16f, -0.2f, half * 2 + 0.6f, 0.18f, 2.3f, 0.06f)
            .Paint(Palette.Cream).Box(0, 0, 0.2f, half * 2, height, 1.2f, 0.05f)
            .Paint(Palette.Teal).Box(0, height, 0.2f, half * 2 + 0.2f, 0.26f, 1.4f, 0.08f)
            .Paint(Palette.Glass, gloss: 0.8f).Box(-half * 0.42f, 0.4f, -0.4f, half * 0.8f, 0.46f, 0.06f, 0)
            .Paint(Palette.Coral).Box(half * 0.5f, 0, -0.4f, 0.46f, 0.82f, 0.08f, 0.03f);
        int stripes = 6 + level * 2;
        // Stripe centres divide the front evenly: at level 1 there are 8 stripes of 0.305, the
        // first centred at -1.0675, so its left edge falls exactly on the wall's corner at -1.22.
        for (int i = 0; i < stripes; i++)
            model.Pose((i + 0.5f) / stripes * half * 2 - half, height - 0.08f, -0.42f, pitch: -32)
                .Paint(i % 2 == 0 ? Palette.Coral : Palette.White).Box(0, 0, -0.25f, half * 2 / stripes, 0.08f, 0.54f, 0.02f);
        // Drops the tilt and offset of the last awning stripe, which the upper floor would
        // otherwise inherit.
        model.Pose();
        // One floor more for the large ones, and a star for each level on the roof.
        if (level >= 3)
            model.Paint(Palette.Cream).Box(0, height + 0.24f, 0.3f, half * 1.3f, 0.66f, 0.9f, 0.05f)
                .Paint(Palette.Glass, gloss: 0.8f).Box(-half * 0.32f, height + 0.42f, -0.15f, 0.4f, 0.32f, 0.06f, 0)
                .Box(half * 0.32f, height + 0.42f, -0.15f, 0.4f, 0.32f, 0.06f, 0)
                .Paint(Palette.Teal).Box(0, height + 0.88f, 0.3f, half * 1.3f + 0.2f, 0.18f, 1.1f, 0.06f);
        // Height of the topmost roof slab, so this must follow any change to the slabs above: 0.26
        // for one floor, about 0.88 + 0.18 with the second.
        float roof = height + (level >= 3 ? 1.05f : 0.26f);
        // Centres the row of stars: level 2 puts them at -0.22 and 0.22. Dividing by 2f matters,
        // since whole-number division would shift even counts sideways.
        for (int i = 0; i < level; i++)
            model.Pose((i - (level - 1) / 2f) * 0.44f, roof + 0.24f, -0.1f, scale: 0.24f)
                .Paint(Palette.Sun, gloss: 0.6f).Board(0, 0, 0, 0.5f, 0.16f, star);
        return model.Build(0);
    }

    /// <summary>
    /// The forgiving mark on WorkSpeed holds only while CheckoutSpeed maps to a mesh there. Till
    /// and bell both stand at 1.28, the top of the birch board.
    /// </summary>
    static Mesh Counter() => New("Counter")
        .Paint(Palette.Teal).Box(0, 0, 0, 2.6f, 1.1f, 0.9f, 0.12f, 2)
        .Paint(Palette.Mint).Box(0, 0.24f, -0.4f, 2.1f, 0.6f, 0.16f, 0.06f)
        .Paint(Palette.Birch).Box(0, 1.08f, 0, 2.9f, 0.2f, 1.2f, 0.08f)
        .Pose(-0.5f, 1.28f, 0, scale: 0.56f).Add(WorkSpeed(DescriptorElement.QVWorkSpeedType.CheckoutSpeed)!)
        .Pose(0.8f, 1.28f, 0, scale: 0.5f).Add(Bell())
        .Build(0);

    static Mesh Bell() => New("Bell")
        .Paint(Palette.Cocoa).Can(0, 0, 0, 0.62f, 0.14f, 0.05f, 16)
        .Paint(Palette.Gold, gloss: 0.9f).Lathe(0, 0.14f, 0, 18, (0.56f, 0), (0.5f, 0.3f), (0.28f, 0.5f), (0, 0.56f))
        .Ball(0, 0.76f, 0, 0.12f, 0.12f, 0.12f, 8, 6)
        .Build(0);

    static Mesh City()
    {
        var model = Ground("City", Palette.Grass, Palette.Soil)
            .Paint(Palette.Paving).Box(0, 0.02f, -1, 3, 0.1f, 0.7f, 0.02f)
            .Pose(-0.2f, 0.1f, 0.1f, scale: 0.72f).Add(Store(1));
        // The empty Pose ends the store's shift and 0.72 scale before the tower is placed. The
        // windows reach z 0.45, a little in front of the tower's face at 0.5.
        return model.Pose().Paint(Palette.Sky).Box(1.05f, 0, 0.9f, 0.7f, 2.1f, 0.8f, 0.06f)
            .Paint(Palette.White).Box(0.9f, 0.5f, 0.48f, 0.2f, 0.3f, 0.06f, 0)
            .Box(1.2f, 0.5f, 0.48f, 0.2f, 0.3f, 0.06f, 0)
            .Box(0.9f, 1, 0.48f, 0.2f, 0.3f, 0.06f, 0)
            .Box(1.2f, 1, 0.48f, 0.2f, 0.3f, 0.06f, 0)
            .Box(0.9f, 1.5f, 0.48f, 0.2f, 0.3f, 0.06f, 0)
            .Box(1.2f, 1.5f, 0.48f, 0.2f, 0.3f, 0.06f, 0)
            .Paint(Palette.Bark).Cylinder(1.1f, 0, -0.3f, 0.08f, 0.5f, 7)
            .Paint(Palette.Leaf).Ball(1.1f, 0.8f, -0.3f, 0.38f, 0.42f, 0.38f, 10, 7, 0.1f)
            .Build(0);
    }

    /// <summary>The sign on the door, turned to closed.</summary>
    static Mesh ClosedSign() => New("Close the store")
        .Paint(Palette.Ink).Tube(5, (new(-0.8f, 1.1f, 0), 0.05f), (new(0, 1.8f, 0), 0.05f), (new(0.8f, 1.1f, 0), 0.05f))
        .Paint(Palette.Gold, gloss: 0.6f).Ball(0, 1.84f, 0, 0.14f, 0.14f, 0.12f, 9, 6)
        .Paint(Palette.White).Board(0, 0.5f, 0, 0.2f, 0.06f, Round(1.3f, 0.72f, 0.2f))
        .Paint(Palette.Cherry, gloss: 0.3f).Board(0, 0.5f, -0.06f, 0.18f, 0.05f, Round(1.16f, 0.58f, 0.14f))
        .Pose(0, 0.5f, -0.2f)
        .Paint(Palette.White).Tube(7, (new(-0.3f, -0.3f, 0), 0.12f), (new(0.3f, 0.3f, 0), 0.12f))
        .Tube(7, (new(0.3f, -0.3f, 0), 0.12f), (new(-0.3f, 0.3f, 0), 0.12f))
        .Build(0);

    /// <summary>
    /// The layers on the front step outwards: jar wall -0.8, label -0.84, heart about -0.89. The
    /// dark slot rises only 0.02 above the lid, with the coin hovering over it.
    /// </summary>
    static Mesh TipBox() => New("Tip box")
        .Paint(Palette.Glass, gloss: 1).Lathe(0, 0, 0, 18, (0, 0), (0.72f, 0), (0.8f, 0.1f), (0.8f, 1.2f), (0.66f, 1.42f), (0.66f, 1.5f))
        .Paint(Palette.Coral).Can(0, 1.46f, 0, 0.76f, 0.22f, 0.06f, 18)
        .Paint(Palette.Ink).Box(0, 1.66f, 0, 0.7f, 0.04f, 0.14f, 0)
        .Paint(Palette.White)
        .Pose(0, 0.66f, -0.74f).Board(0, 0, 0, 0.2f, 0.05f, Round(0.48f, 0.36f, 0.1f))
        .Paint(Palette.Cherry)
        .Pose(0, 0.62f, -0.86f, scale: 0.28f).Board(0, 0, 0, 0.2f, 0.05f, heart)
        .Pose(0, 1.9f, 0, yaw: 20, scale: 0.3f).Add(Coin())
        .Build(0);

    static Mesh Empty() => New("Nothing")
        .Paint(Palette.Linen).Ring(0, 0, 0, 1, 0.1f, 24, 6)
        .Pose(0, 0.1f, 0, yaw: 45).Tube(7, (new(-0.9f, 0, 0), 0.1f), (new(0.9f, 0, 0), 0.1f))
        .Build(0);
}
