/*
 * Builds the mesh of one house: body, roof, front windows, then a shop front or an entrance, and
 * last the windows in the side walls. Build is the way in and hands one MeshBuilder from step to
 * step, each adding its parts. Paint and Pose stay in force on that builder, so a part takes the
 * colour set last, and a step that sets a pose clears it with an empty Pose() before others draw.
 * Remainders of the house number choose lights, door side and wares, so the same record and number
 * give the same house again.
 */
using Engine;

namespace Game;

/// <summary>
/// The order counts: Quarter casts a remainder of 5 to this type. A kind added at the end is not
/// drawn there until that divisor grows, and BuildRoof treats a kind it has no case for as flat.
/// </summary>
enum RoofKind { Gable, FrontGable, Hip, Flat, Mansard }

/// <summary>A shop in the ground floor: its name, the colours of its front and awning, and what stands in its window.</summary>
sealed record Shop(string Name, uint Front, uint Stripe, params Mesh[] Wares)
{
    /// <summary>Large wares stand in one row, each with so much room; small ones fill two shelves.</summary>
    public float Room { get; init; } = 0.42f;
}

/// <summary>
/// A house of the quarter. It looks to -z, its front stands at z = 0 and its middle at x = 0. Plain houses are for the
/// distance and have no small parts.
/// </summary>
sealed record House(float Width, int Floors, uint Wall, uint Roof, RoofKind Kind, uint Shutters = 0, Shop? Shop = null,
    float Depth = 7.6f, bool IsPlain = false)
{
    const float GroundFloor = 3.1f, Floor = 2.6f;
    float Height => GroundFloor + (Floors - 1) * Floor + 0.25f;

    /// <summary>
    /// The number must not be negative: ShopFront turns a remainder of it into an index into the
    /// wares.
    /// </summary>
    public Mesh Build(int number)
    {
        var m = new MeshBuilder($"House{number}");
        float w = Width, h = Height, d = Depth;
        m.Paint(Wall).Box(0, 0, d / 2, w, h, d, 0).Paint(Palette.Stone).Box(0, 0, d / 2, w + 0.08f, 0.35f, d + 0.08f, 0);
        if (Floors > 1 && !IsPlain) m.Paint(Palette.White).Box(0, GroundFloor - 0.05f, -0.02f, w, 0.14f, 0.16f, 0);
        BuildRoof(m, w, h, d);
        // One column for each full 1.75 of width, but two at least: 7.2 gives 4 columns, 1.8 apart
        // and centred on x = 0.
        int columns = Math.Max(2, (int)(w / 1.75f));
        for (int floor = 0; floor < Floors; floor++)
        {
            float y = floor == 0 ? 1.0f : GroundFloor + (floor - 1) * Floor + 0.75f;
            // In a detailed house the ground floor belongs to ShopFront or Entrance, which set
            // their own windows beside the door.
            if (floor == 0 && !IsPlain) continue;
            // Seeds rise by 3 along a row, so neighbours differ: 40, 43, 46 and 49 make Window
            // choose the glows 0.05, 0.55, 1 and 1.
            for (int i = 0; i < columns; i++)
                Window(m, (i - (columns - 1) / 2f) * (w / columns), y, number + floor * 5 + i * 3, floor);
        }
        if (!IsPlain)
        {
            if (Shop is not null) ShopFront(m, number);
            else Entrance(m, number);
            if (Floors > 2 && number % 3 == 0) Balcony(m, GroundFloor + 0.42f);
        }
        Sides(m, number);
        return m.Build(0.22f, 1.2f);
    }

    void BuildRoof(MeshBuilder m, float w, float h, float d)
    {
        m.Paint(Palette.White).Box(0, h - 0.12f, d / 2, w + 0.24f, 0.2f, d + 0.3f, 0);
        // The white trim reaches from h - 0.12 to h + 0.08, so the roof starts 2 cm inside it and
        // no gap shows between them.
        h += 0.06f;
        switch (Kind)
        {
            case RoofKind.Gable:
                // The second gable, in the wall's colour, is 1 cm wider on either side but lower
                // and shallower. So it covers the triangular ends of the first and leaves a rim of
                // tiles round them.
                m.Paint(Roof).Gable(0, h, d / 2, w + 0.3f, 2, d + 0.7f)
                    .Paint(Wall).Gable(0, h - 0.02f, d / 2, w + 0.32f, 1.76f, d - 0.1f);
                Rows(m, w + 0.34f, h, 2, d);
                if (!IsPlain) Dormer(m, 0, h + 0.35f);
                break;
            case RoofKind.FrontGable:
                m.Pose(0, 0, d / 2, yaw: 90)
                    .Paint(Roof).Gable(0, h, 0, d + 0.5f, w * 0.42f, w + 0.5f)
                    .Pose();
                m.Paint(Wall)
                    .Face(new(-w / 2, h, -0.04f), new(w / 2, h, -0.04f), new(0, h + w * 0.42f * w / (w + 0.5f) - 0.1f, -0.04f),
                        new(0, h + w * 0.42f * w / (w + 0.5f) - 0.1f, -0.04f));
                // The turned roof ends at z = -0.25, so this triangle stands 1 cm before it. It
                // rises 0.36 of the width against the roof's 0.42, which leaves a band of roof
                // colour above. Face takes four corners, hence the top one twice.
                m.Face(new(w / 2, h, -0.26f), new(-w / 2, h, -0.26f), new(0, h + w * 0.36f, -0.26f), new(0, h + w * 0.36f, -0.26f));
                if (!IsPlain)
                    m.Pose(0, h + w * 0.13f, -0.27f, pitch: -90)
                        .Paint(Palette.White).Cylinder(0, 0, 0, 0.4f, 0.06f, 14)
                        .Paint(Palette.Glass, glow: 0.9f, gloss: 0.6f).Cylinder(0, 0, 0, 0.3f, 0.08f, 14)
                        .Pose();
                break;
            case RoofKind.Hip: m.Paint(Roof).Hip(h, d / 2, w + 0.5f, 1.9f, d + 0.5f, w * 0.4f); break;
            case RoofKind.Mansard:
                m.Paint(Roof).Wedge(0, h, d / 2, w + 0.1f, 1.7f, d + 0.1f, w - 0.9f, d - 1.1f)
                    .Paint(Palette.White).Box(0, h + 1.66f, d / 2, w - 0.8f, 0.12f, d - 1, 0.03f);
                if (!IsPlain)
                    for (int i = -1; i <= 1; i++) Dormer(m, i * w / 3.2f, h + 0.15f);
                break;
            default:
                m.Paint(Wall).Box(0, h, 0.05f, w + 0.1f, 0.75f, 0.25f, 0)
                    .Paint(Palette.White).Box(0, h + 0.7f, 0.05f, w + 0.26f, 0.13f, 0.4f, 0.03f);
                m.Paint(Palette.Stone).Flat(0, h + 0.16f, d / 2, w, d);
                if (!IsPlain)
                    m.Paint(Palette.Copper).Cylinder(w * 0.2f, h, d * 0.4f, 0.9f, 1.6f, 12)
                        .Paint(Roof).Lathe(w * 0.2f, h + 1.6f, d * 0.4f, 12, (1, 0), (1, 0), (0, 0.7f));
                break;
        }
        if (Kind is RoofKind.Flat) return;
        float x = w * 0.3f;
        m.Paint(Palette.Brick).Box(x, h + 0.6f, d * 0.68f, 0.6f, 1.9f, 0.6f, 0)
            .Paint(Palette.White).Box(x, h + 2.45f, d * 0.68f, 0.74f, 0.12f, 0.74f, 0);
    }

    /// <summary>A few darker courses of tiles keep a large roof from looking like paper.</summary>
    void Rows(MeshBuilder m, float w, float h, float rise, float d)
    {
        if (IsPlain) return;
        m.Paint(Darker(Roof));
        float run = d / 2 + 0.35f;
        for (int i = 1; i < 5; i++)
        {
            // Each course is a strip 0.05 high that follows the slope, so rise and run must match
            // the gable in BuildRoof. With d = 7.6 the run is 4.15: course 1 starts 0.4 up at z =
            // 0.48 and goes back 0.05 * 4.15 / 2 = 0.104. The small offsets in the corners lift it
            // off the tiles, or both surfaces would flicker.
            float part = i / 5f, y = h + rise * part, z = -0.35f + run * part, up = 0.05f, back = up * run / rise;
            m.Face(new(w / 2, y + 0.03f, z - 0.02f), new(-w / 2, y + 0.03f, z - 0.02f),
                new(-w / 2, y + up + 0.03f, z + back - 0.02f), new(w / 2, y + up + 0.03f, z + back - 0.02f));
        }
    }

    /// <summary>
    /// Scales each channel by 215/256 and rounds down: 0xf7 = 247 becomes 207. The channels are
    /// taken apart first, and as none can grow, nothing spills into its neighbour.
    /// </summary>
    static uint Darker(uint rgb) => (rgb >> 16 & 255) * 215 / 256 << 16 | (rgb >> 8 & 255) * 215 / 256 << 8 | (rgb & 255) * 215 / 256;

    void Dormer(MeshBuilder m, float x, float y)
    {
        // The turn by 90 degrees lets the ridge run back from the front. The little roof spans z =
        // -0.05 to 2.15 and so overhangs the front wall, at 0.15, by 0.2.
        m.Paint(Wall).Box(x, y, 1.1f, 1.2f, 1.05f, 1.9f, 0)
            .Pose(x, y + 1.03f, 1.05f, yaw: 90)
            .Paint(Roof).Gable(0, 0, 0, 2.2f, 0.6f, 1.6f)
            .Pose();
        m.Paint(Palette.White).Box(x, y + 0.15f, 0.13f, 0.86f, 0.86f, 0.06f, 0)
            .Paint(Palette.Glass, glow: 0.85f, gloss: 0.6f).Box(x, y + 0.22f, 0.1f, 0.7f, 0.72f, 0.06f, 0);
    }

    /// <summary>
    /// The seed settles light and tint. seed * 7 % 5 is 0 for multiples of 5, which stay dark, and
    /// 1 for seeds such as 3 and 8, which are dim; others are fully lit. Entrance adds a position
    /// that may be negative; a remainder below zero matches no special case and gives full light.
    /// </summary>
    void Window(MeshBuilder m, float x, float y, int seed, int floor)
    {
        const float W = 0.92f, H = 1.35f;
        // Not everybody is at home in the evening.
        float glow = (seed * 7 % 5) switch { 0 => 0.05f, 1 => 0.55f, _ => 1 };
        m.Paint(Palette.White).Box(x, y - 0.06f, -0.02f, W + 0.2f, H + 0.14f, 0.1f, 0)
            .Paint(seed % 4 == 1 ? Palette.WindowLight : Palette.Glass, glow: glow, gloss: 0.7f).Box(x, y, -0.045f, W, H, 0.1f, 0);
        if (IsPlain) return;
        m.Paint(Palette.White)
            .Box(x, y, -0.1f, 0.05f, H, 0.03f, 0)
            .Box(x, y + H * 0.62f, -0.1f, W, 0.045f, 0.03f, 0)
            .Box(x, y - 0.13f, -0.12f, W + 0.32f, 0.09f, 0.22f, 0);
        if (Shutters != 0)
            foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            {
                float at = x + side * (W / 2 + 0.26f);
                m.Paint(Shutters).Box(at, y - 0.03f, -0.05f, 0.34f, H + 0.08f, 0.07f, 0).Paint(Darker(Shutters));
                for (int i = 0; i < 4; i++) m.Box(at, y + 0.14f + i * 0.3f, -0.09f, 0.24f, 0.13f, 0.02f, 0);
            }
        // The first floor above the ground has flowers at all its front windows, other floors only
        // where the seed divides by 3. Whatever a window without flowers needs must come before
        // this return.
        if (floor != 1 && seed % 3 != 0) return;
        // Flowers on the sill.
        m.Paint(Palette.Brick).Box(x, y - 0.06f, -0.2f, W + 0.1f, 0.17f, 0.17f, 0);
        for (int i = 0; i < 5; i++)
            m.Paint(i % 2 == 0 ? Palette.Leaf : seed % 2 == 0 ? Palette.Candy : Palette.Coral)
                .Ball(x - 0.4f + i * 0.2f, y + 0.16f, -0.22f, 0.14f, 0.1f, 0.12f, 5, 3);
    }

    void Balcony(MeshBuilder m, float y)
    {
        m.Paint(Palette.White).Box(0, y - 0.12f, -0.5f, 2.6f, 0.12f, 0.95f, 0.03f)
            .Paint(Palette.Ink).Box(0, y + 0.85f, -0.94f, 2.6f, 0.05f, 0.05f, 0);
        for (int i = 0; i <= 12; i++) m.Box(-1.27f + i * 0.212f, y, -0.94f, 0.03f, 0.87f, 0.03f, 0);
        foreach (float x in (ReadOnlySpan<float>)[-1.27f, 1.27f])
            m.Box(x, y + 0.85f, -0.5f, 0.05f, 0.05f, 0.9f, 0)
                .Box(x, y, -0.5f, 0.03f, 0.87f, 0.03f, 0)
                .Box(x, y, -0.25f, 0.03f, 0.87f, 0.03f, 0);
        m.Pose(-0.8f, y, -0.66f, scale: 0.75f).Add(Greenery.FlowerBush)
            .Pose(0.8f, y, -0.66f, scale: 0.75f).Add(Greenery.FlowerBush)
            .Pose();
    }

    void Entrance(MeshBuilder m, int number)
    {
        float x = number % 2 == 0 ? -Width / 4 : Width / 4;
        uint door = (number % 4) switch { 0 => Palette.Coral, 1 => Palette.DeepTeal, 2 => Palette.Denim, _ => Palette.Walnut };
        m.Paint(Palette.Stone).Box(x, 0, -0.25f, 1.7f, 0.12f, 0.6f, 0.03f)
            .Paint(Palette.White).Box(x, 0.1f, -0.02f, 1.34f, 2.45f, 0.16f, 0.03f);
        m.Paint(door).Box(x, 0.12f, -0.07f, 1.04f, 2.1f, 0.12f, 0.02f)
            .Paint(Darker(door)).Box(x, 0.3f, -0.13f, 0.7f, 0.6f, 0.03f, 0)
            .Paint(Palette.Glass, glow: 1, gloss: 0.6f).Box(x, 1.15f, -0.13f, 0.7f, 0.8f, 0.03f, 0)
            .Paint(Palette.Gold, gloss: 0.6f).Ball(x + 0.4f, 1.05f, -0.17f, 0.05f, 0.05f, 0.05f, 6, 4);
        // A small roof and a lamp over the door.
        m.Paint(Roof)
            .Face(new(x + 0.95f, 2.62f, -0.85f), new(x - 0.95f, 2.62f, -0.85f), new(x - 0.95f, 2.92f, 0), new(x + 0.95f, 2.92f, 0))
            .Paint(Palette.White).Box(x, 2.54f, -0.42f, 1.9f, 0.08f, 0.86f, 0);
        m.Paint(Palette.LampLight, glow: 1).Ball(x, 2.44f, -0.4f, 0.11f, 0.1f, 0.11f, 8, 5);
        // Windows stand every 1.75, save near the door. At width 8 with an even number the door is
        // at -2: of the places -3, -1.25, 0.5 and 2.25 the first two lie within 1.35 of it and are
        // left out.
        for (float at = -Width / 2 + 1; at < Width / 2 - 0.5f; at += 1.75f)
            if (MathF.Abs(at - x) > 1.35f) Window(m, at, 1.05f, number + (int)(at * 3), 0);
        m.Pose(x - 1.05f, 0, -0.42f, scale: 0.8f).Add(StreetThings.PotTree)
            .Pose(x + 1.05f, 0, -0.42f, scale: 0.8f).Add(StreetThings.PotTree)
            .Pose();
    }

    void ShopFront(MeshBuilder m, int number)
    {
        var (name, front, stripe, wares) = Shop!;
        int shelves = Shop.Room > 1 ? 1 : 2;
        // The parity of the number picks the end at which the door stands. With w = 8 and an even
        // number it is at 3.2, and the window reaches from -3.9 to 2.45, which is 6.35 wide.
        float w = Width - 0.35f, doorAt = number % 2 == 0 ? w / 2 - 0.8f : 0.8f - w / 2;
        const float Bay = 0.32f;
        // The window lies between the door and the other end of the front, in a bay that is open to the street.
        float from = doorAt > 0 ? -w / 2 + 0.1f : doorAt + 0.75f;
        float to = doorAt > 0 ? doorAt - 0.75f : w / 2 - 0.1f;
        float x = (from + to) / 2;
        float wide = to - from;
        m.Paint(front)
            .Box(doorAt, 0, -0.04f, 1.6f, 2.5f, 0.22f, 0)
            .Box(0, 2.28f, -Bay / 2, w, 0.67f, Bay, 0)
            .Box(x, 0, -Bay / 2, wide + 0.2f, 0.6f, Bay, 0)
            .Paint(Darker(front)).Box(x, 0.12f, -Bay, wide - 0.1f, 0.36f, 0.03f, 0);
        m.Paint(Palette.White).Box(x, 0.58f, -Bay / 2, wide + 0.24f, 0.07f, Bay + 0.06f, 0);
        foreach (float side in (ReadOnlySpan<float>)[from, to]) m.Box(side, 0.6f, -Bay / 2, 0.09f, 1.7f, Bay, 0);
        m.Paint(Palette.WindowLight, glow: 0.8f).Box(x, 0.62f, -0.01f, wide, 1.68f, 0.04f, 0);
        if (shelves > 1) m.Paint(Palette.Birch, glow: 0.1f).Box(x, 1.4f, -0.12f, wide, 0.035f, 0.2f, 0);
        // 6.35 at 0.42 each gives 15 places. A window narrower than one ware gives 0; then the
        // loop does not run, and its divisions by places are not reached.
        int places = (int)(wide / Shop.Room);
        // i / places is 0 on the lower shelf and 1 on the upper, which shifts the upper row by one
        // ware; with 15 places and 3 wares the same one would else stand right above itself. The
        // heights are the tops of the sill, 0.58 + 0.07, and of the shelf, 1.4 + 0.035. A shop
        // needs at least one ware, or the remainder throws.
        for (int i = 0; i < places * shelves; i++)
            m.Pose(from + (i % places + 0.5f) * wide / places, i < places ? 0.65f : 1.435f, -0.15f, scale: 1.15f)
                .Add(wares[(i + i / places + number) % wares.Length]);
        m.Pose();
        m.Paint(Palette.White).Box(doorAt, 0, -0.08f, 1.2f, 2.4f, 0.2f, 0)
            .Paint(Darker(front)).Box(doorAt, 0.04f, -0.12f, 1, 2.22f, 0.18f, 0)
            .Paint(Palette.Glass, glow: 0.9f, gloss: 0.6f).Box(doorAt, 0.82f, -0.15f, 0.72f, 1.28f, 0.16f, 0)
            .Paint(front).Box(doorAt, 0.16f, -0.15f, 0.72f, 0.5f, 0.16f, 0)
            .Paint(Palette.Gold, gloss: 0.6f).Bar(new(doorAt - 0.42f, 1, -0.27f), new(doorAt - 0.42f, 1.35f, -0.27f), 0.025f, 5);
        // Light falls across the glass; a small board tells from two strings that nobody can go in, and a mat lies before the step.
        m.Paint(0xd9f1f6, glow: 0.4f);
        foreach (float at in (ReadOnlySpan<float>)[-0.3f, -0.12f])
            m.Face(new(doorAt + at, 0.86f, -0.236f), new(doorAt + at + 0.3f, 2.06f, -0.236f), new(doorAt + at + 0.38f, 2.06f, -0.236f), new(doorAt + at + 0.08f, 0.86f, -0.236f));
        m.Paint(Palette.White).Bar(new(doorAt - 0.12f, 1.6f, -0.25f), new(doorAt, 1.78f, -0.25f), 0.008f, 3)
            .Bar(new(doorAt + 0.12f, 1.6f, -0.25f), new(doorAt, 1.78f, -0.25f), 0.008f, 3)
            .Box(doorAt, 1.39f, -0.25f, 0.52f, 0.24f, 0.02f, 0)
            .Paint(Palette.Cherry).Box(doorAt, 1.415f, -0.265f, 0.47f, 0.19f, 0.02f, 0)
            .Paint(Palette.White, glow: 0.4f).Write("CLOSED", doorAt, 1.475f, -0.28f, 0.07f)
            .Paint(Darker(front)).Flat(doorAt, 0.012f, -0.62f, 1, 0.5f);
        // Name board and awning.
        float size = MathF.Min(0.36f, (w - 0.5f) / (name.Length + 0.5f));
        // Letters are 0.36 high at most and shrink for a long name: 12 letters on w = 4.25 get
        // 3.75 / 12.5 = 0.3. Half of the height left over goes below the text, which centres it on
        // the board.
        m.Paint(Darker(front)).Box(0, 2.62f, -0.28f, w, 0.55f, 0.16f, 0.04f)
            .Paint(Palette.White, glow: 0.6f).Write(name, 0, 2.62f + (0.55f - size) / 2, -0.39f, size, 0.09f);
        // The | 1 makes the count odd, so both ends of the awning have the shop's colour: w = 8
        // gives 16, then 17.
        int stripes = (int)(w / 0.5f) | 1;
        float part = w / stripes;
        for (int i = 0; i < stripes; i++)
        {
            float l = -w / 2 + i * part, r = l + part;
            m.Paint(i % 2 == 0 ? stripe : Palette.White)
                .Face(new(r, 2.2f, -1.3f), new(l, 2.2f, -1.3f), new(l, 2.6f, -0.3f), new(r, 2.6f, -0.3f))
                .Face(new(l, 2.2f, -1.3f), new(r, 2.2f, -1.3f), new(r, 2.58f, -0.3f), new(l, 2.58f, -0.3f))
                .TwoFaces(new(r, 2, -1.3f), new(l, 2, -1.3f), new(l, 2.2f, -1.3f), new(r, 2.2f, -1.3f));
        }
        // A lamp in a bracket beside the name.
        m.Paint(Palette.Ink).Bar(new(-w / 2 + 0.1f, 3.3f, -0.05f), new(-w / 2 + 0.1f, 3.3f, -0.45f), 0.02f, 4)
            .Paint(Palette.LampLight, glow: 1).Ball(-w / 2 + 0.1f, 3.18f, -0.45f, 0.1f, 0.12f, 0.1f, 7, 5);
    }

    /// <summary>A few windows on the sides, where alleys and gaps show them.</summary>
    void Sides(MeshBuilder m, int number)
    {
        for (int floor = 1; floor < Floors; floor++)
            for (int side = -1; side <= 1; side += 2)
                for (int i = 0; i < 2; i++)
                {
                    // The boxes are centred on the wall's surface, so only their outer half shows,
                    // and the thicker glass stands 2.5 cm before its frame. With Depth 7.6 the
                    // windows are at z = 2.28 and 5.32.
                    float y = GroundFloor + (floor - 1) * Floor + 0.75f, z = Depth * (0.3f + 0.4f * i), x = side * Width / 2;
                    m.Paint(Palette.White).Box(x, y - 0.06f, z, 0.08f, 1.4f, 1.05f, 0)
                        .Paint(Palette.Glass, glow: (number + floor + i) % 3 == 0 ? 0.1f : 0.9f, gloss: 0.7f).Box(x, y, z, 0.13f, 1.28f, 0.88f, 0);
                }
    }
}
