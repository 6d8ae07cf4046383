/*
 * Draws the flat signs once, in static initialisers that have all run by the time a static field
 * of Icons is first used. Lines serves signs made of strokes alone; the others hand Drawn a
 * function that fills, strokes and cuts on one Pen, where later steps work on what earlier ones
 * left. Paths use the letters of SVG path data, with y growing downwards. The initialisers must
 * not lean on fields in the other half of the class, as the order between the two is not fixed.
 */
using Engine;

namespace Game;

/// <summary>The white signs on buttons, drawn with a thick round pen on a square of 96 units. Images may tint them.</summary>
public static partial class Icons
{
    public static readonly Sprite Cross = Lines("Cross", "M32 32 L64 64 M64 32 L32 64");
    public static readonly Sprite Tick = Lines("Tick", "M25 50 L42 67 L72 32");
    /// <summary>
    /// Both strokes reach 22 units either way from the middle at 48, and the round ends of the 14
    /// wide pen add 7, so the sign spans 19 to 77.
    /// </summary>
    public static readonly Sprite Plus = Lines("Plus", "M48 26 L48 70 M26 48 L70 48");
    public static readonly Sprite Minus = Lines("Minus", "M26 48 L70 48");
    public static readonly Sprite ArrowLeft = Lines("Arrow left", "M56 26 L34 48 L56 70");
    public static readonly Sprite ArrowRight = Lines("Arrow right", "M40 26 L62 48 L40 70");
    public static readonly Sprite Chevron = Lines("Chevron", "M34 20 L60 48 L34 76", 16);
    public static readonly Sprite ArrowUp = Lines("Arrow up", "M48 72 L48 28 M28 46 L48 26 L68 46");
    public static readonly Sprite ArrowDown = Lines("Arrow down", "M48 24 L48 68 M28 50 L48 70 L68 50");
    /// <summary>
    /// TurnRight is this path mirrored, each x becoming 96 - x and the arc's last flag, its
    /// direction, going from 0 to 1. Change both together.
    /// </summary>
    public static readonly Sprite TurnLeft = Lines("Turn left", "M70 62 A25 25 0 1 0 30 66 M24 46 L30 68 L50 62", 11);
    public static readonly Sprite TurnRight = Lines("Turn right", "M26 62 A25 25 0 1 1 66 66 M72 46 L66 68 L46 62", 11);
    public static readonly Sprite Leave = Lines("Leave", "M44 22 L22 22 L22 74 L44 74 M40 48 L78 48 M62 32 L78 48 L62 64", 10);
    /// <summary>
    /// Two half circles, because an arc that ends where it starts draws nothing.
    /// </summary>
    public static readonly Sprite Ring = Lines("Ring", "M48 10 A38 38 0 0 1 48 86 A38 38 0 0 1 48 10", 13);
    public static readonly Sprite BoxOpen = Lines("Box open", "M26 42 L26 74 L70 74 L70 42 M26 42 L12 28 M70 42 L84 28 M38 52 L58 52", 9);
    public static readonly Sprite BoxClosed = Lines("Box closed", "M22 34 L74 34 L74 74 L22 74 Z M48 34 L48 50", 9);
    public static readonly Sprite PutDown = Lines("Put down", "M48 20 L48 56 M32 42 L48 58 L64 42 M26 76 L70 76", 10);

    public static readonly Sprite Can = Lines("Can", "M22 32 L74 32 M40 30 L42 20 L54 20 L56 30 M30 34 L34 76 L62 76 L66 34 M44 46 L45 64 M54 46 L53 64", 8);
    public static readonly Sprite Filter = Drawn("Filter", static pen => pen.Fill("M18 24 L78 24 L56 50 L56 74 L40 66 L40 50 Z", 6));

    public static readonly Sprite Bin = Drawn("Bin", static pen =>
    {
        pen.Line("M22 32 L74 32 M40 22 L56 22", 8);
        pen.Fill("M28 40 L68 40 L64 78 L32 78 Z", 5);
    });

    public static readonly Sprite Speaker = Drawn("Speaker", static pen =>
    {
        pen.Fill("M20 40 L32 40 L48 26 L48 70 L32 56 L20 56 Z", 6);
        pen.Line("M60 38 A14 14 0 0 1 60 58 M69 27 A28 28 0 0 1 69 69", 7);
    });

    public static readonly Sprite Note = Drawn("Note", static pen =>
    {
        pen.Line("M38 66 L38 28 L70 22 L70 60", 8);
        pen.Fill(Outline.Oval(30, 67, 12, 10));
        pen.Fill(Outline.Oval(62, 61, 12, 10));
    });

    public static readonly Sprite Vibration = Drawn("Vibration", static pen =>
    {
        // Board takes the left and top edge, then width and height: 35 + 26 / 2 = 48 puts it in
        // the middle.
        pen.Line(Outline.Board(35, 20, 26, 56, 7), 8);
        pen.Line("M22 34 L22 62 M74 34 L74 62 M11 42 L11 54 M85 42 L85 54", 7);
    });

    public static readonly Sprite Lock = Drawn("Lock", static pen =>
    {
        pen.Line("M35 46 L35 34 A13 13 0 0 1 61 34 L61 46", 9);
        pen.Fill(Outline.Board(24, 44, 48, 36, 9));
        // The cuts come after the fill that they pierce. The slot starts at the height of the
        // circle's middle, so the two join into one keyhole.
        pen.Cut(Outline.Circle(48, 58, 6));
        pen.Cut(Outline.Board(45, 58, 6, 13, 3));
    });

    public static readonly Sprite Gear = Drawn("Gear", static pen =>
    {
        Outline tooth = "M48 23 L48 73";
        // Each bar runs through the middle and makes two teeth, so turns of 0, 45, 90 and 135
        // degrees give eight. The disc then covers their crossing, and the hole is cut last.
        for (int i = 0; i < 4; i++) pen.Line(tooth.Turned(i * 45, new(48, 48)), 14);
        pen.Fill(Outline.Circle(48, 48, 23));
        pen.Cut(Outline.Circle(48, 48, 10));
    });

    public static readonly Sprite Eye = Drawn("Eye", static pen =>
    {
        pen.Line("M14 48 Q48 14 82 48 Q48 82 14 48 Z", 8);
        pen.Fill(Outline.Circle(48, 48, 12));
    });

    public static readonly Sprite Globe = Lines("Globe",
        "M48 17 A31 31 0 1 0 48 79 A31 31 0 1 0 48 17 M17 48 L79 48 M48 17 Q26 48 48 79 M48 17 Q70 48 48 79", 7);

    public static readonly Sprite Picture = Drawn("Picture", static pen =>
    {
        pen.Line(Outline.Board(16, 22, 64, 52, 9), 8);
        pen.Fill("M26 64 L42 46 L52 56 L60 49 L70 64 Z", 4);
        pen.Fill(Outline.Circle(60, 37, 5), 4);
    });

    /// <summary>Points to the right; its tip is a little inside the picture.</summary>
    public static readonly Sprite BorderArrow = Drawn("Border arrow", static pen =>
    {
        Outline drop = "M90 48 L62 22 A32 32 0 1 0 62 74 Z";
        pen.Line(drop, 10);
        pen.Fill(drop, Colour.Of(0xffc95a), Colour.Of(0xff9f2f));
    });
    /// <summary>
    /// A fraction of the picture: 0.98 * 96 is about 94, just inside the 95 that the pen's half
    /// width of 5 reaches beyond the corner at 90. Move it along with the path.
    /// </summary>
    public static readonly System.Numerics.Vector2 BorderArrowTip = new(0.98f, 0.5f);

    // What moves when the player looks round or walks.
    public static readonly Sprite Mouse = Drawn("Mouse", static pen =>
    {
        pen.Fill(Outline.Board(27, 14, 42, 68, 21));
        pen.Cut(Outline.Board(45, 24, 6, 16, 3));
    });
    public static readonly Sprite Thumb = Drawn("Thumb", static pen =>
    {
        pen.Line(Outline.Circle(48, 34, 22), 6);
        pen.Fill(Outline.Board(36, 24, 24, 64, 12));
    });

    static Sprite Lines(string name, string path, float width = 14) => Drawn(name, pen => pen.Line(path, width));

    static Sprite Drawn(string name, Action<Pen> draw)
    {
        // The picture is taken from the pen before the using disposes of it, since the return
        // value is worked out first.
        using var pen = new Pen(96, 96);
        draw(pen);
        return new(name, pen.ToPicture(name));
    }
}
