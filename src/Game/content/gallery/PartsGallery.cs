/*
 * Shows what the interface toolkit can draw as nine cards in a grid of three by three. Build makes
 * a panel per method in its list, cuts an inner room out of it and hands that room to the method,
 * which fills it without knowing where the card lies. A new card therefore needs just a method and
 * an entry in the list, though a tenth would start a fourth row. The methods share nothing but the
 * pictures in wares.
 */
using Engine;
using Dish = Game.QVMenuType.QVType;

namespace Game;

/// <summary>What pictures, texts and layouts of the interface can do, a card each.</summary>
static class PartsGallery
{
    public const string Scene = "gallery_parts";

    /// <summary>
    /// Hole reads up to index 4 and Grid goes round the whole list, so keep at least five pictures
    /// here.
    /// </summary>
    static readonly Sprite[] wares =
    [
        Icons.Of(Dish.Bread)!, Icons.Of(Dish.Hamburger)!, Icons.Of(Dish.Pizza)!, Icons.Of(Dish.TomatoSoup)!, Icons.Of(Dish.Juice_Orange)!,
    ];

    public static void Build()
    {
        ShapeGallery.Build();
        new SceneObject("Events").Add<EventSystem>();
        var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
        Action<SceneObject>[] cards = [Pictures, Texts, Grid, Column, Pattern, Hole, Mask, Typing, Sparks];
        for (int i = 0; i < cards.Length; i++)
        {
            // Column and row come from remainder and quotient: card 5, Hole, has 5 % 3 = 2 and 5 /
            // 3 = 1, so it lies at x 560, y 0. Cards are named after their methods, so renaming a
            // method renames its object.
            var card = screen.Panel("Card " + cards[i].Method.Name, Look.Middle, new((i % 3 - 1) * 560, (1 - i / 3) * 340), new(530, 310));
            // The margins leave 470 by 258 of the panel's 530 by 310; the widths of 470 in the
            // methods below come from this.
            cards[i](card.Over("Room", 30, 26, 30, 26));
        }
    }

    static void Pictures(SceneObject room)
    {
        // Pictures of 84 stand 96 apart, so the fifth ends at 468, just inside the room. The names
        // made here are what Find looks for below.
        Image Ware(int place) => room.Icon($"Ware {place}", Look.TopLeft, new(place * 96, 0), 84, wares[0]);
        Ware(0);
        Ware(1).IsGrey = true;
        (Ware(2).Fill, Ware(3).Fill, Ware(4).Fill) = (0.6f, 0.6f, 0.7f);
        room.Find("Ware 3")!.Get<Image>()!.FillDirection = FillDirection.Up;
        room.Find("Ware 4")!.Get<Image>()!.FillDirection = FillDirection.Round;
        room.Bar("Bar", Look.Go, Look.Left, new(0, -10), new(300, 44)).Object.Find("Fill")!.Get<Image>()!.Fill = 0.65f;
        // A corner radius of 65 is half of 130, which turns the square plate into a circle; the
        // round fill then shows 0.7 of it as a pie.
        var round = room.Area("Round", Look.Right, new(0, -40), new(130)).Plate(Look.Buy, 65);
        (round.FillDirection, round.Fill) = (FillDirection.Round, 0.7f);
        room.Area("Plate", Look.BottomLeft, default, new(300, 60)).Plate(Look.Tell, 20, 4);
    }

    static void Texts(SceneObject room)
    {
        // Covers both spellings of a colour tag, the short one with six digits and the long one
        // with eight, closed by the same end tag.
        room.Write("Long", Look.Top, default, new(470, 130), 30, Look.Ink,
            "Bread costs <#e0503c>$3</color> and <#4ba83a>cheese</color> costs <color=#2f8fe8ff>$5</color>, but who buys both pays less.")
            .Wrapped();
        room.Write("Outlined", Look.Left, new(0, -40), new(230, 60), 46, Look.White, "Level 7").Outlined(4, Look.Gold);
        room.Write("Fitting", Look.Right, new(0, -40), new(220, 60), 46, Look.Ink, "Gets smaller to fit");
        // Mixes right-to-left Arabic with a number and a bracketed Latin word, which keep their
        // own left-to-right order; that is where reordering goes wrong most easily.
        room.Write("Backwards", Look.Bottom, default, new(470, 56), 34, Look.SoftInk, "افتح المطعم 24 (Open)");
    }

    static void Grid(SceneObject room)
    {
        // Five cells and four gaps take 438 of the 470 wide room, and a sixth would not fit.
        // Fifteen cells thus make three rows, which fill the height of 258 exactly.
        room.Add<GridLayout>(grid => (grid.Cell, grid.Gap, grid.Side) = (new(78), new(12), Look.Middle));
        for (int i = 0; i < 15; i++)
        {
            var cell = room.Card($"Cell {i}", Look.Middle, default, new(78), 16);
            cell.Icon("Ware", Look.Middle, default, 62, wares[i % wares.Length]);
        }
    }

    static void Column(SceneObject room)
    {
        // The height of 0 is a start value. The wrapped label sets its own height, the row fits
        // itself to the label, and the list to its rows; leaving out FitContent at one level
        // breaks this chain.
        var list = room.Area("Column", Look.Top, default, new(470, 0));
        list.Add<LineLayout>(lines => (lines.IsColumn, lines.Stretches, lines.Gap) = (true, true, new(0, 10)));
        list.Add<FitContent>(fit => fit.Height = true);
        foreach (string text in (string[])["One line", "A text that needs more room than one line has gets a second one."])
        {
            var row = list.Area("Row", Look.Top, default, default);
            row.Plate(Look.Card, 16, 3);
            row.Add<LineLayout>(lines =>
            {
                (lines.IsColumn, lines.Stretches) = (true, true);
                (lines.Left, lines.Right, lines.Low, lines.High) = (18, 18, 10, 10);
            });
            row.Add<FitContent>(fit => fit.Height = true);
            var line = row.Area("Text", Look.Top, default, default);
            line.Add<Label>(label => (label.Text, label.FontSize, label.Colour, label.Wraps) = (text, 30, Look.Ink, true));
            line.Add<FitContent>(fit => fit.Height = true);
        }
    }

    static void Pattern(SceneObject room)
    {
        room.Over("Band", 0, 80, 0, 80).Plate(Look.Tell, 24, 4);
        var arrows = room.Over("Arrows", 16, 92, 16, 92)
            .Add<RawImage>(image => (image.Texture, image.Part) = (Icons.Chevron.Picture, new(0, 0, 5, 1)));
        // Part holds the edges of the shown stretch, always 5 pictures wide. Sliding it left by
        // one whole picture moves the arrows right and ends on the same image as at the start, so
        // the repeat has no visible jump. Linear easing keeps the pace even across that seam.
        Tweens.Value(arrows.Object, 0, 1, 1, moved => arrows.Part = new(-moved, 0, 5 - moved, 1)).With(Ease.Linear).Repeat();
    }

    static void Hole(SceneObject room)
    {
        var wall = room.Area("Wall", Look.Middle, default, new(470, 200));
        for (int i = 0; i < 4; i++) wall.Icon($"Ware {i}", Look.Left, new(10 + i * 114, 0), 108, wares[i + 1]);
        wall.Over("Cover")
            .Add<Cover>(cover =>
            {
                (cover.Colour, cover.Radius, cover.Softness) = (Look.Dim, 40, 4);
                (cover.HoleCentre, cover.HoleSize) = (new(-57, 0), new(130));
            });
    }

    static void Mask(SceneObject room)
    {
        var window = room.Area("Window", Look.Middle, default, new(420, 160));
        window.Plate(Look.Well, 0, 0);
        window.Add<RectangleMask>();
        // The outer pictures reach 305 from the middle, but the window ends at 210, and at 230
        // high they also pass its 160. The turned ones show that the cut follows the window and
        // not the picture.
        for (int i = 0; i < 3; i++)
            window.Icon($"Ware {i}", Look.Middle, new((i - 1) * 190, 0), 230, wares[i + 1]).Object.LocalEuler = new(0, 0, i * 20);
    }

    static void Typing(SceneObject room)
    {
        room.Write("Question", Look.Top, default, new(470, 50), 34, Look.SoftInk, "What is your store called?");
        var field = room.Area("Name field", Look.Middle, new(0, 0), new(470, 84));
        field.Plate(Look.Well, 24, 3, isTouchable: true);
        var text = field.Over("Text", 24, 0, 24, 0)
            .Add<Label>(label => (label.FontSize, label.Colour, label.SmallestSize) = (40, Look.Ink, 20));
        // The label is set inside the callback, before Text is given, so the field already has
        // somewhere to show its first text.
        field.Add<TextField>(typed => typed.Label = text).Text = "Anna's";
        room.Button("Fine", Look.Go, Look.Bottom, default, new(220, 78), "TextOK");
    }

    static void Sparks(SceneObject room)
    {
        room.Icon("Ware", Look.Middle, default, 150, wares[0]);
        room.Area("Sparks", Look.Middle, default, new(10)).Add<InterfaceParticles>(sparks => sparks.Settings = new()
        {
            Loops = true, Rate = 24, Speed = (120, 260), Size = (18, 40), Gravity = 220, Spread = 180, Life = (0.8f, 1.4f), Picture = Dots.Star,
            Tints = [Look.Gold, Look.Good, Look.Energy, Look.Bad],
        });
        var faded = room.Over("Faded");
        // Set on the parent, so one value fades both pictures below it.
        faded.Add<Fade>(fade => fade.Cover = 0.35f);
        faded.Icon("Left", Look.Left, default, 110, wares[1]);
        faded.Icon("Right", Look.Right, default, 110, wares[2]);
    }
}
