/*
 * Builds interface elements as scene objects below one screen object, feeds them input events and
 * reads places, texts, drawn elements or the calls they received. The constructor gives each test
 * a screen with a canvas and a free cursor, and an event system beside it. Press and Lift only
 * hand in events, so a test runs a frame with Run.Step or Frames before it reads the outcome.
 * Sizes and places, by contrast, are mostly read right after a change, without a frame. The y axis
 * points upwards, with 0 at the bottom of the screen.
 */
using System.Numerics;

namespace Engine.Tests;

public class InterfaceTests : RunTest
{
    readonly SceneObject screen = new("Screen");

    public InterfaceTests()
    {
        screen.Add<Rectangle>();
        screen.Add<Canvas>();
        screen.Add<FreeCursor>();
        new SceneObject("Events").Add<EventSystem>();
    }

    /// <summary>
    /// The place is a fraction of the parent and also the point of the area that is put there. With
    /// place (1, 0), offset (-10, 20) and size (300, 200) the right edge lies 10 inside the
    /// parent's right edge and the bottom 20 above its bottom.
    /// </summary>
    static SceneObject Area(SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size)
    {
        var area = new SceneObject(name, parent);
        area.Add<Rectangle>(rectangle => rectangle.At(place, offset, size));
        return area;
    }

    /// <summary>
    /// The touchable image is what lets a finger meet the area; an image without the flag lets it
    /// through.
    /// </summary>
    SceneObject Touchable(SceneObject parent, Vector2 place, Vector2 offset, Vector2 size)
    {
        var area = Area(parent, "Area", place, offset, size);
        area.Add<Image>(image => image.IsTouchable = true);
        return area;
    }

    static void Press(Vector2 at) => Input.Send(InputEvent.Pointer(0, true, at));
    static void Lift(Vector2 at) => Input.Send(InputEvent.Pointer(0, false, at));

    [Fact]
    public void Elements_hang_on_their_place_and_are_measured_at_once_even_when_hidden()
    {
        var panel = Area(screen, "Panel", new(1, 0), new(-10, 20), new(300, 200));
        var inside = new SceneObject("Inside", panel);
        // The margins are left, bottom, right and top: 300 - 10 - 30 = 260 wide and 200 - 20 - 40
        // = 140 high.
        inside.Add<Rectangle>(rectangle => rectangle.Fill(10, 20, 30, 40));
        panel.SetActive(false);
        Assert.Equal(new Vector2(260, 140), inside.Rectangle!.Size);
        Assert.Equal(new Vector3(Screen.Width - 310 + 10 + 130, 20 + 20 + 70, 0), inside.Rectangle.Centre);
        // The child follows its parent at once, though both are hidden and no frame runs: 400 - 40
        // = 360.
        panel.Rectangle!.Size = new(400, 200);
        Assert.Equal(360, inside.Rectangle.Size.X);
    }

    /// <summary>
    /// A wide window is 1080 units high, which makes 1366 by 768 about 1921 wide. At 1080 by 1920
    /// that height would leave only about 608 in width, so the height grows to 2560 and the width
    /// becomes 1440.
    /// </summary>
    [Theory]
    [InlineData(1366, 768, 1080)]
    [InlineData(1080, 1920, 2560)]
    public void An_upright_window_has_room_for_the_dialogs(int width, int height, float units)
    {
        Input.Send(InputEvent.Resize(width, height));
        // A step of no time applies the new size without moving anything else on.
        Run.Step(0);
        Assert.Equal(units, Screen.Height);
        Assert.InRange(screen.Rectangle!.Size.X, 1440, 1921);
    }

    [Fact]
    public void A_column_grows_with_what_it_holds()
    {
        var list = Area(screen, "List", new(0.5f), default, new(200, 10));
        list.Add<LineLayout>(layout => (layout.IsColumn, layout.Stretches, layout.Gap) = (true, true, new(8)));
        list.Add<FitContent>(fit => fit.Height = true);
        var rows = Enumerable.Range(0, 4).Select(_ => Area(list, "Row", new(0.5f), default, new(50, 30))).ToList();
        Assert.Equal(new Vector2(200, 4 * 30 + 3 * 8), list.Rectangle!.Size);
        // A hidden row gives up its height and its gap, so 144 becomes 106 and the third row moves
        // up to 30 + 8 below the first.
        rows[1].SetActive(false);
        Assert.Equal(3 * 30 + 2 * 8, list.Rectangle.Size.Y);
        // Stretches widens the rows from 50 to the 200 of the column.
        Assert.Equal(200, rows[3].Rectangle!.Size.X);
        Assert.Equal(rows[0].Position.Y - 38, rows[2].Position.Y, 3);
    }

    [Fact]
    public void A_panel_changes_sides_for_those_who_read_from_the_right()
    {
        var panel = Area(screen, "Panel", new(0), new(100, 0), new(400, 200));
        (screen.Rectangle!.FollowsReading, panel.Rectangle!.FollowsReading) = (false, true);
        var row = Area(panel, "Row", new(0, 1), new(10, 0), new(300, 100));
        row.Add<LineLayout>();
        SceneObject first = Area(row, "First", new(0), default, new(40, 20)), second = Area(row, "Second", new(0), default, new(60, 20));
        var keys = Area(panel, "Keys", new(0), default, new(200, 50));
        // The setting governs what lies inside: the keys area itself still changes sides with the
        // panel, but the key in it keeps its 20 units from the left.
        keys.Rectangle!.FollowsReading = false;
        var key = Area(keys, "Key", new(0), new(20, 0), new(30));
        var slider = Area(panel, "Slider", new(0.5f), default, new(200, 20)).Add<Slider>();
        slider.Object.Add<Image>().IsTouchable = true;
        float[] Places() => [first.Rectangle!.Centre.X, second.Rectangle!.Centre.X, key.Rectangle!.Centre.X];
        // The panel starts at 100 and the row at 110, so the elements of 40 and 60 have their
        // centres at 130 and 180. The key lies at 100 + 20 + 15.
        Assert.Equal([130, 180, 135], Places());

        Screen.BeginsRight = true;
        // The panel stays between 100 and 500, as the screen does not mirror. The row now ends at
        // 490 and fills from the right: 470, then 420. The keys area begins at 300, so its key is
        // at 335.
        Assert.Equal([470, 420, 335], Places());
        // Whoever puts it somewhere on the screen finds it there.
        second.Position = new(250, 150, 0);
        second.MoveTo(new(350, 150, 0), 1).With(Ease.Linear);
        Run.Step(0.5f);
        Assert.Equal(300, second.Position.X, 0.1f);
        // The slider reaches from 200 to 400 and now counts from the right: (400 - 360) / 200 =
        // 0.2.
        Press(new(360, 100));
        Run.Step(0.02f);
        Assert.Equal(0.2f, slider.Value, 0.001f);
    }

    [Fact]
    public void The_topmost_element_gets_the_click_and_icons_let_it_through()
    {
        var clicks = new List<string>();
        var low = Touchable(screen, new(0), new(0), new(200));
        low.Add<Button>(button => button.Clicked += () => clicks.Add("low"));
        var high = Touchable(low, new(0), new(0), new(100));
        high.Add<Button>(button =>
        {
            (button.Face, button.Depth) = (high, 8);
            button.Clicked += () => clicks.Add("high");
        });
        // Covers the whole upper button without being touchable, so the clicks below would be lost
        // if it stopped them.
        Area(high, "Icon", new(0), default, new(100)).Add<Image>();

        // Press and lift arrive in the same frame, and the click must still come through.
        void Click(Vector2 from, Vector2 to)
        {
            Press(from);
            Lift(to);
            Run.Step(0.02f);
        }

        Click(new(50, 50), new(50, 50));
        Click(new(150, 50), new(150, 50));
        Click(new(50, 50), new(150, 50));   // let go elsewhere: no click
        // The button is 100 high and sinks by 8, so a finger at 97 is above its edge once it is
        // down. The click must count all the same.
        Click(new(50, 97), new(50, 97));    // where it sinks from under the finger
        high.SetActive(false);
        Click(new(50, 50), new(50, 50));
        Assert.Equal(["high", "low", "high", "low"], clicks);
    }

    [Fact]
    public void A_button_shines_under_the_mouse_and_keeps_its_colours()
    {
        var (left, right) = (Touchable(screen, new(0), new(0), new(100)), Touchable(screen, new(0), new(100, 0), new(100)));
        var plate = left.Get<Image>()!;
        plate.Colour = new(0.5f, 0, 0);
        var (first, second) = (left.Add<Button>(), right.Add<Button>());
        Move(new(50, 50));
        Assert.Equal((true, false), (first.IsHovered, second.IsHovered));
        Assert.True(Drawn() > 140);
        // The shine goes into the drawing only; the colour set on the image stays untouched.
        Assert.Equal(new(0.5f, 0, 0), plate.Colour);
        // Whoever is hidden and shown again begins anew, and so does everybody when the mouse is held.
        left.SetActive(false);
        left.SetActive(true);
        // Checked without a frame: the hover state and the resting brightness are back at once,
        // although the mouse still lies there.
        Assert.Equal((false, 128), (first.IsHovered, Drawn()));
        Move(new(150, 50));
        Assert.True(second.IsHovered);
        Cursor.Look(this, true);
        screen.Get<FreeCursor>()!.Enabled = false;
        Frames(1);
        Assert.False(second.IsHovered);
        screen.Get<FreeCursor>()!.Enabled = true;
        // Pointer 1 is a finger and not the mouse, so its touch must not leave a hover behind.
        Input.Send(InputEvent.Pointer(1, true, new(50, 50)));
        Frames(1);
        Assert.False(first.IsHovered);

        static void Move(Vector2 to)
        {
            // The shine comes gradually, so some frames pass before anybody looks.
            Input.Send(InputEvent.Move(0, to));
            Frames(15);
        }

        int Drawn()
        {
            var drawing = new InterfaceDrawing();
            drawing.Fill(screen.Get<Canvas>()!);
            // The lowest byte of High carries the red of the first element, the left plate: 0.5
            // comes out as 128.
            return (int)(drawing.Elements[0].High & 255);
        }
    }

    [Fact]
    public void A_hand_lies_over_the_rows_below_its_own_and_is_cut_off_with_its_list()
    {
        var list = Area(screen, "List", new(0), new(0), new(100, 300));
        list.Add<RectangleMask>();
        list.Add<Fade>(fade => fade.Cover = 0.5f);
        var hand = Touchable(Touchable(list, new(0), new(0, 200), new(100)), new(0.5f), new(10, -50), new(40));
        // The hand reaches down into the row that is added after it and would otherwise be painted
        // over by it.
        hand.Rectangle!.IsDrawnLast = true;
        Touchable(list, new(0), new(0, 100), new(100));
        var drawing = new InterfaceDrawing();
        drawing.Fill(screen.Get<Canvas>()!);

        // Half widths in drawing order: the two rows of 100, then the hand of 40.
        Assert.Equal([50, 50, 20], drawing.Elements.ToArray().Select(element => element.Half.X));
        var drawn = drawing.Elements[2];
        // The hand's row has its centre at (50, 250), and the offset of (10, -50) leads to (60,
        // 200).
        Assert.Equal(new Vector2(60, 200), Vector2.Transform(drawn.Centre, drawn.Place));
        // The clip is the rectangle of the list, and the top byte of High is the opacity, halved
        // by the Fade of the list.
        Assert.Equal((new Vector4(0, 0, 100, 300), 128u), (drawn.Clip, drawn.High >> 24));
    }

    sealed class Witness : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerDrag, IPointerDrop
    {
        /// <summary>
        /// Static, so that both witnesses write into one list in the order of the calls. It
        /// outlasts a test case, which is why the test clears it first.
        /// </summary>
        public static readonly List<string> Seen = [];
        void Note(string what) => Seen.Add($"{Object.Name} {what}");
        public void OnPointerDown(Finger finger) => Note("down");
        public void OnPointerUp(Finger finger) => Note("up");
        public void OnPointerClick(Finger finger) => Note("click");
        public void OnPointerEnter(Finger finger) => Note("enter");
        public void OnPointerExit(Finger finger) => Note("exit");
        public void OnBeginDrag(Finger finger) => Note("begin");
        public void OnDrag(Finger finger, Vector2 moved) => Note($"drag {moved.X}");
        public void OnEndDrag(Finger finger) => Note("end");
        public void OnDrop(Finger finger, SceneObject dragged) => Note($"drop {dragged.Name}");
    }

    /// <summary>
    /// Nine units are still a click, ten begin a drag. After a drag the lift goes to where it
    /// began, the drop to what lies under the finger, and the end comes last. When the focus is
    /// lost there is no drop.
    /// </summary>
    [Theory]
    [InlineData("a click", "0 9", "a enter, a down, a up, a click")]
    [InlineData("a drag within", "0 10 20", "a enter, a down, a begin, a drag 10, a drag 10, a up, a drop a, a end")]
    [InlineData("a drag to a neighbour", "0 100", "a enter, a down, a exit, b enter, a begin, a drag 100, a up, b drop a, a end")]
    [InlineData("a drag into nothing", "0 500", "a enter, a down, a exit, a begin, a drag 500, a up, a end")]
    [InlineData("the window loses the focus", "0 20 lost", "a enter, a down, a begin, a drag 20, a up, a end")]
    public void A_finger_is_told_in_one_fixed_order(string what, string way, string told)
    {
        Area(screen, "a", new(0), new(0), new(100)).Add<Image>(image => image.IsTouchable = true).Object.Add<Witness>();
        Area(screen, "b", new(0), new(100, 0), new(100)).Add<Image>(image => image.IsTouchable = true).Object.Add<Witness>();
        Witness.Seen.Clear();
        var steps = way.Split(' ');
        Press(new(50, 50));
        // The steps are distances from the press at x = 50. The first one stands for the press
        // itself and is skipped; 100 leads to the middle of b and 500 into nothing.
        foreach (string step in steps[1..])
            if (step == "lost") Input.Send(InputEvent.Focus(false));
            else Input.Send(InputEvent.Move(0, new(50 + int.Parse(step), 50)));
        Run.Step(0.02f);
        // A lost focus has already ended the touch, so no lift is sent then.
        if (steps[^1] != "lost") Lift(new(50 + int.Parse(steps[^1]), 50));
        Run.Step(0.02f);
        Assert.True(told == string.Join(", ", Witness.Seen), $"{what}: {string.Join(", ", Witness.Seen)}");
    }

    [Fact]
    public void Only_one_field_has_the_keys_until_something_else_is_touched()
    {
        var (name, town) = (Touchable(screen, new(0), new(0), new(100)).Add<TextField>(), Touchable(screen, new(0), new(100, 0), new(100)).Add<TextField>());
        Input.Bind("Walk forward", "W");
        void Type(Vector2 at, string text)
        {
            Press(at);
            Lift(at);
            // The same key press is offered to the field and to the walk; it may lead the walk
            // only when no field has the keys.
            Input.Send(InputEvent.Key("W", true));
            Input.Send(InputEvent.Text(text));
            Run.Step(0.02f);
        }

        Type(new(50, 50), "Anna");
        Assert.Equal(0, Input.Walk.Y);
        Type(new(150, 50), "Ulm");
        Assert.Equal(("Anna", "Ulm"), (name.Text, town.Text));
        // Nothing lies at 500, 500, so the touch takes the keys from the field: the x is written
        // nowhere and W is heard again.
        Type(new(500, 500), "x");
        Assert.Equal(("Anna", "Ulm", 1), (name.Text, town.Text, Input.Walk.Y));
    }

    /// <summary>
    /// The text holds half of a surrogate pair, and a width of 1 is less than any letter. A line
    /// must still take one, or breaking would not get on.
    /// </summary>
    [Fact]
    public void A_line_takes_a_letter_at_least_also_a_broken_one() => Assert.Equal(3, new TextBlock("a\ud83cb", 20, 1, 0).Lines);

    /// <summary>Without fonts every letter is half as wide as high.</summary>
    [Theory]
    [InlineData("Fresh bread  today", 11, "Fresh bread|today")]
    [InlineData("Ein T-Shirt, 10-20", 7, "Ein T-|Shirt,|10-20")]
    [InlineData("Et plantez-y du blé", 11, "Et|plantez-y|du blé")]
    [InlineData("Alors, c'est prêt !", 18, "Alors, c'est|prêt !")]
    [InlineData("パンがやけたよ。", 7, "パンがやけた|よ。")]
    [InlineData("お店が広くなりました！テーブルをもっと置けます。", 13, "お店が広くなりました！|テーブルをもっと置けます。")]
    [InlineData("次のお客さん", 3, "次の|お客さ|ん")]
    [InlineData("チキン\u200bステーキ", 6, "チキン\u200b|ステーキ")]
    [InlineData("Tomaten\u00adsuppe", 9, "Tomaten\u00ad|suppe")]
    [InlineData("Eine Tomaten\u00adsuppe", 14, "Eine|Tomaten\u00adsuppe")]
    [InlineData("コーヒーとジュース", 3, "コー|ヒーと|ジュー|ス")]
    [InlineData("きょうは「パン」だ", 5, "きょうは|「パン」だ")]
    [InlineData("合計を入力して決定してください。", 9, "合計を入力して|決定してください。")]
    public void Lines_end_where_a_reader_expects_it(string text, int letters, string lines)
    {
        var broken = new List<string>();
        // Each line starts where the last one ended, so EndOfLine has to move forward or the loop
        // would not end.
        for (int start = 0, end; start < text.Length; start = end)
        {
            // The width is given in letter heights, hence half a unit for each letter.
            end = LineBreaks.EndOfLine(text, start, letters * 0.5f, out bool cutsWord);
            Assert.False(cutsWord);
            // Spaces at a break stay with the line above, beyond its width, and are taken off for
            // the comparison.
            broken.Add(text[start..end].TrimEnd(' '));
        }
        Assert.Equal(lines, string.Join('|', broken));
        // At a height of 20 a letter is 10 wide, so the block has the same room and must come to
        // the same number of lines.
        Assert.Equal(broken.Count, new TextBlock(text, 20, letters * 10, 0).Lines);
    }

    [Fact]
    public void A_text_that_appears_letter_by_letter_never_moves()
    {
        const string Text = "The oven is ready, come and look";
        var whole = Places(Text);
        // A width of 130 holds 13 letters: "The oven is", "ready, come" and "and look".
        Assert.Equal(3, whole.Select(place => place.Y).Distinct().Count());
        // The rest stays in the text with a transparent colour, so the lines break as in the
        // whole. The tag may split a line into more pieces, which is why single letters are
        // compared.
        for (int i = 1; i < Text.Length; i++) Assert.Equal(whole, Places($"{Text[..i]}<#00000000>{Text[i..]}</color>"));

        // Without fonts every letter is half as wide as high.
        static List<Vector2> Places(string text) =>
            [.. new TextBlock(text, 20, 130, 0.5f).Pieces.SelectMany(piece => Enumerable.Range(0, (int)(piece.Line.Width * 2)).Select(letter => piece.At + new Vector2(letter * 10, 0)))];
    }

    /// <summary>
    /// The Latin letters inside a tag must not count, or the first text would be taken for one that
    /// reads from the left.
    /// </summary>
    [Theory]
    [InlineData("<#ffff00>خبز</color> 24", true)]
    [InlineData("<#ffff00>24</color> bread", false)]
    public void A_colour_has_no_direction(string text, bool isBackwards) => Assert.Equal(isBackwards, Fonts.IsBackwards(text));

    [Fact]
    public void A_text_is_cut_between_letters()
    {
        var field = Touchable(screen, new(0), new(0), new(100)).Add<TextField>(name => name.LongestText = 5);
        // The emoji takes two chars, so the text has six. A cut after five would split the pair;
        // the whole sign goes and four remain.
        field.Text = "Anna🍞";
        Assert.Equal("Anna", field.Text);
    }

    [Fact]
    public void A_row_may_redraw_the_list_and_a_broken_one_leaves_the_others_alone()
    {
        var window = Touchable(screen, new(0), default, new(300, 400));
        var content = Area(window, "Content", new(0.5f, 1), default, new(300, 0));
        var thumb = Area(window, "Thumb", new(1, 0.5f), default, new(20, 0));
        (thumb.Rectangle!.AnchorLow, thumb.Rectangle.AnchorHigh) = (new(1, 0), new(1, 1));
        var view = window.Add<ScrollView>(scroll => (scroll.Content, scroll.Thumb) = (content, thumb));
        Templates.Register("row", static root => root.Add<Rectangle>());
        var list = window.Add<RecyclingList>(rows => (rows.View, rows.Gap) = (view, 0));
        var written = new List<int>();
        Log.Throws = false;
        list.SetUp(20, static _ => ("row", 100), (entry, _) =>
        {
            written.Add(entry);
            // Asks for a redraw while the first row is being written. It must wait for the next
            // frame instead of writing rows within the writing.
            if (written.Count == 1) list.RedrawShown();
            if (entry == 1) throw new InvalidOperationException("no such ware");
        });
        // Four rows of 100 fill the 400 of the window, and the failure of row 1 does not stop rows
        // 2 and 3.
        Assert.Equal([0, 1, 2, 3], written);
        Run.Step(0.02f);
        Assert.Equal([0, 1, 2, 3, 0, 1, 2, 3], written);
        Run.Step(0.02f);
        Assert.Equal(8, written.Count);

        // The thumb covers a fifth of the bar: dragged to its end it shows the last rows.
        Press(new(290, 390));
        // The thumb is 80 high and can travel 320 of the 400. Dragging it by 160 is half the way,
        // so the list moves by half of its 2000 - 400 = 1600.
        Input.Send(InputEvent.Move(0, new(290, 230)));
        Run.Step(0.02f);
        Assert.Equal(800, view.Moved.Y, 0.5f);
        // Pulled 380 units, more than the 320 there are, it stops at the end.
        Input.Send(InputEvent.Move(0, new(290, 10)));
        Run.Step(0.02f);
        Assert.NotNull(list.RowOf(19));
        Assert.Equal(1600, view.Moved.Y, 0.5f);

        // All but one row go while the thumb is in the hand.
        list.SetCount(1);
        Input.Send(InputEvent.Move(0, new(290, 20)));
        // A single row is lower than the window, so there is nothing left to scroll. The frames
        // give the list 1.8 seconds to come back to 0.
        Frames(90, 0.02f);
        Assert.NotNull(list.RowOf(0));
        Assert.Equal(0, view.Moved.Y);
    }

    [Fact]
    public void A_long_list_has_only_the_rows_that_can_be_seen()
    {
        var window = Touchable(screen, new(0), default, new(300, 400));
        var content = Area(window, "Content", new(0.5f, 1), default, new(300, 0));
        var view = window.Add<ScrollView>(scroll => scroll.Content = content);
        int made = 0, clicks = 0;
        Templates.Register("row", root =>
        {
            root.Add<Rectangle>();
            root.Add<Image>(image => image.IsTouchable = true);
            root.Add<Button>(button => button.Clicked += () => clicks++);
            made++;
        });
        var shown = new Dictionary<SceneObject, int>();
        var list = window.Add<RecyclingList>(rows => (rows.View, rows.Gap) = (view, 0));
        // Rows are reused, so this notes for a row object the entry it was last written for.
        list.SetUp(1000, static _ => ("row", 100), (entry, row) => shown[row] = entry);

        Assert.True(made <= 5);
        list.ScrollTo(500);
        Assert.Equal(500, shown[list.RowOf(500)!]);
        Assert.Null(list.RowOf(0));
        for (int entry = 0; entry < 1000; entry += 3) list.ScrollTo(entry);
        // A walk through the whole list must reuse the rows it has, so the number made stays near
        // what is visible and does not grow with the entries.
        Assert.True(made <= 10, $"{made} rows were made");

        // Dragged by 250 units, it shows what lies that much further down, and the row under the finger is not clicked.
        list.ScrollTo(0);
        Press(new(100, 100));
        for (int y = 110; y <= 350; y += 10)
        {
            Input.Send(InputEvent.Move(0, new(100, y)));
            Run.Step(0.02f);
        }
        Assert.InRange(view.Moved.Y, 230, 260);
        Lift(new(100, 350));
        for (int i = 0; i < 5; i++) Run.Step(0.02f);
        Assert.True(view.Moved.Y > 270, "it glides on when it is let go in motion");
        Press(new(100, 100));
        Run.Step(0.02f);
        // The new touch has stopped the gliding, and another frame must not move the list. No
        // click has come yet, as the drag did not count as one.
        float stopped = view.Moved.Y;
        Run.Step(0.02f);
        Assert.Equal((stopped, 0), (view.Moved.Y, clicks));
        Lift(new(100, 100));
        Run.Step(0.02f);
        Assert.Equal(1, clicks);

        // One entry more or fewer: who stays in view keeps his row, and the list its place.
        list.ScrollTo(500);
        // Remembers the row objects themselves, so the comparisons below fail if an entry is
        // handed a different row, even with the same contents.
        var rows = Enumerable.Range(500, 4).Select(list.RowOf).ToList();
        list.SetCount(1001);
        Assert.Equal(rows, Enumerable.Range(500, 4).Select(list.RowOf));
        list.SetCount(502);
        Assert.Equal((rows[0], rows[1], null), (list.RowOf(500), list.RowOf(501), list.RowOf(502)));

        // The wheel moves another row below the resting mouse.
        list.SetCount(1000);
        Input.Send(InputEvent.Move(0, new(100, 350)));
        // The list still begins with entry 500, whose row lies between 300 and 400, under the
        // mouse at 350.
        Frames(1);
        Assert.True(list.RowOf(500)!.Get<Button>()!.IsHovered);
        // The mouse stays still, so the hover must be worked out again from the moved rows and not
        // only when the pointer moves.
        Input.Send(InputEvent.Wheel(-1));
        Frames(1);
        Assert.Equal((false, true), (list.RowOf(500)!.Get<Button>()!.IsHovered, list.RowOf(501)!.Get<Button>()!.IsHovered));

        // Beside the list it still means the list.
        Touchable(screen, new(0), new(400, 0), new(100));
        float before = view.Moved.Y;
        Input.Send(InputEvent.Move(0, new(450, 50)));
        Input.Send(InputEvent.Wheel(-1));
        Frames(1);
        Assert.True(view.Moved.Y > before);

        // Softly, with air above; a touch stops it.
        list.SetCount(1000);
        list.ScrollTo(100);
        list.ScrollTo(20, above: 128, seconds: 0.5f);
        // After 0.3 of the 0.5 seconds the list is on its way from 10000 down to 1872; after 0.6
        // it must stand there exactly.
        Frames(15, 0.02f);
        Assert.InRange(view.Moved.Y, 2000, 9000);
        Frames(15, 0.02f);
        Assert.Equal(2000 - 128, view.Moved.Y);
        list.ScrollTo(100, seconds: 0.5f);
        Frames(10, 0.02f);
        Press(new(100, 100));
        Frames(1);
        stopped = view.Moved.Y;
        // The scroll would have had time left, so an unchanged place shows that the touch ended it
        // for good.
        Frames(30);
        Assert.Equal(stopped, view.Moved.Y);
    }
}
