/*
 * Builds a small flag mesh for a language: Flag lays a Cloth in the ground colour, adds Field
 * bands, Dot discs and loose shapes, and closes with Build. Paint and Pose set state on the
 * builder that holds until the next such call replaces it, so the order in a chain matters. The
 * viewer looks from negative z, and a part covers another by reaching further that way, not by
 * being added later.
 */
using Engine;
using static Game.QVLocaleHandler;

namespace Game;

static partial class Emblems
{
    const uint FlagBlue = 0x2f5cb5, FlagRed = 0xd0343c, FlagGreen = 0x2f8f4c;

    // 2.4 wide and 1.6 high round the origin; what lies on the cloth begins at z -0.1.
    static MeshBuilder Cloth(string name, uint paint) => New(name)
        .Paint(paint, gloss: 0.2f).Board(0, 0, 0, 0.2f, 0.06f, Round(1.2f, 0.8f, 0.1f));

    /// <summary>
    /// Box takes the bottom edge as y, so half the height comes off to let callers give the centre.
    /// The front face lands at -0.12, just clear of the cloth.
    /// </summary>
    static MeshBuilder Field(this MeshBuilder model, uint paint, float x, float y, float width, float height) => model
        .Paint(paint, gloss: 0.2f)
        .Box(x, y - height / 2, -0.02f, width, height, 0.2f, 0.05f);

    /// <summary>
    /// A flat lens reaching 0.05 either side of -lift, so its front is at -0.15 by default; a disc
    /// laid on another needs a larger lift.
    /// </summary>
    static MeshBuilder Dot(this MeshBuilder model, uint paint, float x, float radius, float lift = 0.1f) => model
        .Paint(paint, gloss: 0.2f)
        .Ball(x, 0, -lift, radius, radius, 0.05f, 22, 6);

    public static Mesh? Flag(QVLanguageType language)
    {
        switch (language)
        {
            case QVLanguageType.English:
                var cross = Cloth("English", 0x2c4a94);
                // The front faces step forward: white diagonals -0.12, red diagonals -0.13, white
                // upright cross -0.14, red cross -0.155. Bars that shared a depth would fight
                // where they cross.
                foreach (float turn in (ReadOnlySpan<float>)[33, -33])
                    cross.Pose(0, 0, -0.03f, roll: turn)
                        .Paint(Palette.White).Box(0, -0.15f, 0, 2.6f, 0.3f, 0.18f, 0)
                        .Paint(Palette.Cherry).Box(0, -0.06f, -0.01f, 2.56f, 0.12f, 0.18f, 0);
                return cross
                    .Pose(0, 0, -0.04f)
                    .Paint(Palette.White).Box(0, -0.26f, 0, 2.4f, 0.52f, 0.2f, 0).Box(0, -0.8f, 0, 0.52f, 1.6f, 0.2f, 0)
                    .Paint(Palette.Cherry).Box(0, -0.15f, -0.01f, 2.4f, 0.3f, 0.21f, 0)
                    .Box(0, -0.8f, -0.01f, 0.3f, 1.6f, 0.21f, 0)
                    .Build(0);
            case QVLanguageType.Korean:
                // The red half disc stands on the centre line; a red lobe bulges below it on the
                // right, and a blue lobe further forward bites into it on the left. Together they
                // make the curved border, and the shared Pose rolls all three.
                var circle = Cloth("Korean", Palette.White).Dot(FlagBlue, 0, 0.42f).Paint(Palette.Cherry)
                    .Pose(0, 0, -0.13f, roll: 24)
                    .Board(0, 0.16f, 0, 0.06f, 0.01f, (-0.42f, -0.16f), (-0.36f, 0.08f), (-0.2f, 0.22f), (0, 0.27f),
                        (0.2f, 0.22f), (0.36f, 0.08f), (0.42f, -0.16f))
                    .Ball(0.2f, -0.02f, 0, 0.21f, 0.2f, 0.04f, 12, 5)
                    .Paint(FlagBlue).Ball(-0.2f, 0.02f, -0.01f, 0.21f, 0.2f, 0.05f, 12, 5);
                ReadOnlySpan<(float X, float Y, float Turn)> corners =
                [
                    (-0.82f, 0.46f, 56), (0.82f, 0.46f, -56), (-0.82f, -0.46f, -56), (0.82f, -0.46f, 56),
                ];
                foreach (var (x, y, turn) in corners)
                    for (int i = -1; i <= 1; i++)
                        circle.Pose(x, y, -0.1f, roll: turn)
                            .Paint(Palette.Ink).Box(0, i * 0.13f - 0.04f, 0, 0.38f, 0.08f, 0.05f, 0);
                return circle.Build(0);
            case QVLanguageType.French:
                return Cloth("French", Palette.White)
                    .Field(FlagBlue, -0.8f, 0, 0.8f, 1.6f)
                    .Field(Palette.Cherry, 0.8f, 0, 0.8f, 1.6f)
                    .Build(0);
            case QVLanguageType.Spanish:
                return Cloth("Spanish", Palette.Honey).Field(FlagRed, 0, 0.6f, 2.4f, 0.4f).Field(FlagRed, 0, -0.6f, 2.4f, 0.4f)
                    .Dot(0xb5523a, -0.5f, 0.2f, 0.12f)
                    .Build(0);
            case QVLanguageType.Portuguese:
                // Without the Pose back to zero the disc would keep the diamond's -0.08 and its
                // front would come to -0.27, hiding the white band at about -0.2.
                return Cloth("Portuguese", FlagGreen)
                    .Pose(0, 0, -0.08f).Paint(Palette.Sun, gloss: 0.2f).Board(0, 0, 0, 0.06f, 0.02f, (-1, 0), (0, 0.64f), (1, 0), (0, -0.64f))
                    .Pose(0, 0, 0).Dot(FlagBlue, 0, 0.36f, 0.14f)
                    .Pose(0, 0.02f, -0.19f, roll: -14).Paint(Palette.White).Box(0, -0.04f, 0, 0.62f, 0.08f, 0.03f, 0)
                    .Build(0);
            case QVLanguageType.German:
                // Each band runs from 0.28 to the edge at 0.8, leaving 0.56 of cloth as the middle
                // stripe.
                return Cloth("German", Palette.Cherry)
                    .Field(Palette.Ink, 0, 0.54f, 2.4f, 0.52f)
                    .Field(Palette.Honey, 0, -0.54f, 2.4f, 0.52f)
                    .Build(0);
            case QVLanguageType.Arabic:
                // The extra -0.02 brings the upright band to -0.14, in front of the stripes it
                // crosses.
                return Cloth("Arabic", Palette.White)
                    .Field(FlagGreen, 0, 0.54f, 2.4f, 0.52f)
                    .Field(Palette.Ink, 0, -0.54f, 2.4f, 0.52f)
                    .Pose(0, 0, -0.02f).Field(Palette.Cherry, -0.9f, 0, 0.6f, 1.6f)
                    .Build(0);
            case QVLanguageType.Japanese: return Cloth("Japanese", Palette.White).Dot(Palette.Cherry, 0, 0.48f).Build(0);
            case QVLanguageType.Russian:
                return Cloth("Russian", FlagBlue)
                    .Field(Palette.White, 0, 0.54f, 2.4f, 0.52f)
                    .Field(Palette.Cherry, 0, -0.54f, 2.4f, 0.52f)
                    .Build(0);
            case QVLanguageType.Turkish:
                // The red disc is smaller, shifted right and lifted further, so only a crescent of
                // the white one stays visible on the left.
                return Cloth("Turkish", Palette.Cherry).Dot(Palette.White, -0.28f, 0.5f).Dot(Palette.Cherry, -0.14f, 0.4f, 0.14f)
                    .Paint(Palette.White)
                    .Pose(0.42f, 0, -0.12f, roll: 90, scale: 0.26f).Board(0, 0, 0, 0.2f, 0.02f, star)
                    .Build(0);
            default: return null;
        }
    }
}
