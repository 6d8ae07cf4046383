/*
 * Dresses the person with what goes over body and hair: headgear in Hat, and stripes, badge,
 * dungarees, apron, tie and bag in Extras. Both add shapes to one shared mesh, whose joint, paint
 * and pose stay in force until they are set again. So each piece names its own joint and colour
 * where the last one may have changed them, and a tilted piece ends with an empty Pose. Cloth on
 * the body is laid at small distances above the trunk, and those distances decide which layer is
 * seen.
 */
namespace Game;

partial class PersonModel
{
    void Hat()
    {
        // Headgear without a Paint of its own, such as the bucket, the visor and the scarf, takes
        // this accent. With no hat, no case matches and nothing is added.
        mesh.Joint(PersonJoint.Head).Paint(look.Accent);
        switch (look.Hat)
        {
            case PersonHat.Cap:
                // The rim lies 64 degrees down from the crown at the forehead and 104 at the neck,
                // so the cap sits lower behind.
                Shell(0.1f, 64, 82, 104);
                // The peak is a flattened ball pushed forward. The button sits at 1.455 because
                // the shell's top is at 1.215 + 0.212 * 1.1, about 1.448.
                mesh.Paint(Darker(look.Accent, 0.85f))
                    .Pose(0, 1.3f, 0.17f, pitch: 10).Ball(0, 0, 0.05f, 0.15f, 0.014f, 0.12f, 12, 4)
                    .Pose().Ball(0, 1.455f, 0, 0.02f, 0.014f, 0.02f, 6, 4);
                break;
            case PersonHat.Beanie:
                Shell(0.1f, 60, 78, 92);
                // The profile of the turned-up edge begins and ends at a smaller radius than its
                // middle (0.2 and 0.19 against 0.24), so its open ends are hidden inside the
                // shell.
                mesh.Paint(Darker(look.Accent, 0.88f))
                    .Pose(0, 1.262f, -0.008f, pitch: -9)
                    .Lathe(0, 0, 0, 18, (0.2f, 0), (0.232f, 0.004f), (0.24f, 0.03f), (0.228f, 0.06f), (0.19f, 0.065f))
                    .Pose();
                mesh.Paint(0xfff6e5).Ball(0, 1.47f, -0.01f, 0.05f, 0.047f, 0.05f, 9, 6, 0.1f);
                break;
            case PersonHat.Straw or PersonHat.Brimmed:
                // One shape serves two hats: the straw one has its own colour, an accent ribbon
                // and a brim that droops to -0.04; the other is accent coloured with a brown
                // ribbon and a brim that turns up to 0.015.
                bool isStraw = look.Hat == PersonHat.Straw;
                uint felt = isStraw ? 0xf2cf7au : look.Accent;
                mesh.Pose(0, 1.325f, -0.01f, pitch: -5)
                    .Paint(felt)
                    .Lathe(0, 0, 0, 20, (0.19f, -0.008f), (0.3f, -0.028f), (0.355f, isStraw ? -0.04f : 0.005f),
                        (0.357f, isStraw ? -0.03f : 0.015f), (0.3f, -0.01f), (0.205f, 0.012f), (0.205f, 0.012f), (0.196f, 0.08f),
                        (0.17f, 0.128f), (0.11f, 0.15f), (0, 0.152f));
                mesh.Paint(isStraw ? look.Accent : 0x5a3a28)
                    .Lathe(0, 0, 0, 20, (0.2f, 0.01f), (0.212f, 0.014f), (0.208f, 0.048f), (0.195f, 0.05f))
                    .Pose();
                break;
            case PersonHat.Bucket:
                mesh.Pose(0, 1.3f, -0.01f, pitch: -4)
                    .Lathe(0, 0, 0, 18, (0.2f, 0.015f), (0.285f, -0.035f), (0.288f, -0.028f), (0.212f, 0.045f), (0.196f, 0.13f),
                        (0.17f, 0.15f), (0, 0.158f))
                    .Pose();
                break;
            case PersonHat.Toque:
                mesh.Paint(0xffffff)
                    .Pose(0, 1.32f, -0.015f, pitch: -6).Lathe(0, 0, 0, 18, (0.18f, -0.005f), (0.214f, 0), (0.212f, 0.085f), (0.2f, 0.09f));
                // Seven puffs in a ring. Neighbours are about 0.117 apart and 0.105 in radius, so
                // they merge, and the larger ball after them fills the middle. The tilt set above
                // must last until then.
                for (int i = 0; i < 7; i++)
                {
                    var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
                    mesh.Ball(cos * 0.135f, 0.165f, sin * 0.135f, 0.105f, 0.095f, 0.105f, 8, 5);
                }
                mesh.Ball(0, 0.205f, 0, 0.16f, 0.09f, 0.16f, 10, 5).Pose();
                break;
            case PersonHat.Net:
                Shell(0.11f, 58, 84, 118);
                mesh.Paint(Darker(look.Accent, 0.9f))
                    .Pose(0, 1.285f, -0.025f, pitch: -14).Lathe(0, 0, 0, 18, (0.2f, 0), (0.234f, 0.006f), (0.234f, 0.022f), (0.2f, 0.03f))
                    .Pose();
                break;
            case PersonHat.Visor:
                // There is no shell, as a visor leaves the crown open; Hair counts it as no cover
                // for the same reason.
                mesh.Pose(0, 1.32f, 0, pitch: 3)
                    .Lathe(0, 0, 0, 20, (0.2f, 0), (0.224f, 0.004f), (0.22f, 0.045f), (0.19f, 0.046f));
                mesh.Ball(0, 0.004f, 0.2f, 0.16f, 0.013f, 0.12f, 12, 4).Pose();
                break;
            case PersonHat.Scarf:
                Shell(0.1f, 54, 82, 116);
                // A knot at the nape with two flat ends spread 30 degrees to either side.
                mesh.Ball(0, 1.14f, -0.215f, 0.04f, 0.035f, 0.03f, 7, 5)
                    .Pose(0.05f, 1.1f, -0.22f, roll: 30).Ball(0, 0, 0, 0.03f, 0.06f, 0.014f, 7, 4)
                    .Pose(-0.05f, 1.1f, -0.22f, roll: -30).Ball(0, 0, 0, 0.03f, 0.06f, 0.014f, 7, 4)
                    .Pose();
                break;
        }
    }

    /// <summary>A patch of cloth on the front of the body, between two heights, as wide as given at its ends.</summary>
    void Front(float low, float high, float wideLow, float wideHigh, float above) => mesh.Sheet(8, 4, (u, v) =>
        OnTrunk((1 - 2 * u) * float.Lerp(wideLow, wideHigh, v), float.Lerp(low, high, v), above));

    void Extras()
    {
        mesh.Joint(Trunk).Paint(Palette.White);
        // Each stripe is 0.04 high and starts 0.085 above the last: 0.61 to 0.65, then 0.695 to
        // 0.735. Its edges lie 0.004 inside the trunk and its middle 0.0035 outside, so no open
        // edge shows.
        for (int i = 0; i < look.Stripes; i++)
            mesh.Loft(14, TrunkAt(0.61f + 0.085f * i, -0.004f), TrunkAt(0.615f + 0.085f * i, 0.0035f),
                TrunkAt(0.645f + 0.085f * i, 0.0035f), TrunkAt(0.65f + 0.085f * i, -0.004f));
        if (look.Badge != 0)
        {
            // A heart: two round halves and a point.
            mesh.Paint(look.Badge).Sheet(14, 2, (u, v) =>
            {
                // Half a column on, no corner lies in the notch, where the sheet has no direction.
                float turn = (u + 1 / 28f) * MathF.Tau, sin = MathF.Sin(turn);
                // With the next line this is the well-known heart curve. The notch is at 0.79 +
                // 0.0036 * 5 = 0.808 and the point at 0.79 - 0.0036 * 17, about 0.729.
                float x = 0.058f * sin * sin * sin;
                float y = 0.0036f * (13 * MathF.Cos(turn) - 5 * MathF.Cos(2 * turn) - 2 * MathF.Cos(3 * turn) - MathF.Cos(4 * turn));
                // As v goes from 0 to 1 the outline shrinks to the centre. The rim lies lower than
                // the rest, which makes the heart look padded.
                return OnTrunk(x * (1 - v), 0.79f + y * (1 - v), v < 0.02f ? 0.004f : 0.01f);
            });
        }
        if (look.HasDungarees)
        {
            mesh.Joint(Trunk).Paint(look.BottomColour);
            // Waistband, bib and pocket lie 0.009, 0.012 and 0.018 above the body, so each covers
            // the one before. The bib starts at 0.64, below the band's upper edge at 0.66, which
            // leaves no gap.
            Band(0.53f, 0.66f, 0.009f);
            Front(0.64f, 0.85f, 0.105f, 0.085f, 0.012f);
            mesh.Paint(Darker(look.BottomColour, 0.85f));
            Front(0.71f, 0.785f, 0.05f, 0.05f, 0.018f);
            for (int side = -1; side <= 1; side += 2)
            {
                // Joint and colour are set anew for each side, because the button at the end of
                // the loop leaves the paint yellow. The strap runs from the bib over the shoulder
                // and down the back.
                mesh.Joint(PersonJoint.Chest)
                    .Paint(look.BottomColour)
                    .Tube(5, (new(side * 0.075f, 0.83f, 0.115f), 0.014f), (new(side * 0.085f, 0.91f, 0.1f), 0.014f),
                        (new(side * 0.088f, 0.953f, 0.03f), 0.014f), (new(side * 0.085f, 0.93f, -0.07f), 0.014f),
                        (new(side * 0.06f, 0.66f, -0.115f), 0.014f));
                mesh.Paint(0xffd75e, gloss: 0.4f).Ball(side * 0.075f, 0.832f, 0.127f, 0.014f, 0.014f, 0.008f, 7, 4);
            }
        }
        if (look.Apron != 0)
        {
            mesh.Joint(Cloth).Paint(look.Apron);
            // Only somebody with a tie and no hat goes without a bib, which leaves the tie in
            // view; the skirt then reaches 0.68 instead of 0.66, level with the top of the band.
            bool hasBib = look.Hat != PersonHat.None || !look.HasTie;
            Front(0.36f, hasBib ? 0.66f : 0.68f, 0.15f, 0.135f, 0.014f);
            mesh.Joint(Trunk);
            Band(0.645f, 0.68f, 0.01f);
            if (hasBib)
            {
                Front(0.65f, 0.87f, 0.12f, 0.08f, 0.013f);
                // Both straps end at the same point behind the neck, so together they form one
                // loop.
                for (int side = -1; side <= 1; side += 2)
                    mesh.Joint(PersonJoint.Chest)
                        .Tube(4, (new(side * 0.07f, 0.86f, 0.108f), 0.009f), (new(side * 0.08f, 0.94f, 0.07f), 0.009f),
                            (new(side * 0.07f, 0.965f, -0.02f), 0.009f), (new(0, 0.955f, -0.085f), 0.009f));
            }
            // The straps have left the joint at the chest. The pocket belongs to the skirt and has
            // to move with Cloth.
            mesh.Joint(Cloth).Paint(Darker(look.Apron, 0.88f));
            Front(0.48f, 0.57f, 0.07f, 0.07f, 0.021f);
        }
        if (look.HasTie)
            for (int side = -1; side <= 1; side += 2)
                mesh.Joint(PersonJoint.Chest)
                    .Paint(look.Accent)
                    .Pose(side * 0.028f, 0.945f, 0.085f, roll: side * 8).Ball(0, 0, 0, 0.03f, 0.021f, 0.012f, 7, 4)
                    .Pose().Ball(0, 0.945f, 0.091f, 0.011f, 0.013f, 0.01f, 6, 4);
        if (look.HasBag)
        {
            // The strap goes with the trunk, but the bag itself hangs on the hips, so it stays at
            // the side when the upper body bends.
            mesh.Joint(Trunk)
                .Paint(look.Accent)
                .Tube(5, (new(-0.1f, 0.935f, 0.02f), 0.011f), (new(-0.075f, 0.88f, 0.108f), 0.011f),
                    (new(0.03f, 0.74f, 0.122f), 0.011f), (new(0.15f, 0.6f, 0.05f), 0.011f), (new(0.14f, 0.62f, -0.06f), 0.011f),
                    (new(0.075f, 0.7f, -0.111f), 0.011f), (new(0, 0.78f, -0.119f), 0.011f), (new(-0.06f, 0.865f, -0.104f), 0.011f),
                    (new(-0.1f, 0.935f, -0.03f), 0.011f));
            mesh.Joint(PersonJoint.Hips)
                .Pose(0.172f, 0.49f, 0.0f, roll: 4).Box(0, 0, 0, 0.06f, 0.12f, 0.15f, 0.025f)
                .Paint(Darker(look.Accent, 0.85f)).Box(0.018f, 0.055f, 0, 0.035f, 0.07f, 0.155f, 0.016f)
                .Pose();
        }
    }
}
