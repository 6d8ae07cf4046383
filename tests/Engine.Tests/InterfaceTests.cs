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

    static SceneObject Area(SceneObject parent, string name, Vector2 place, Vector2 offset, Vector2 size)
    {
        var area = new SceneObject(name, parent);
        area.Add<Rectangle>(rectangle => rectangle.At(place, offset, size));
        return area;
    }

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
        inside.Add<Rectangle>(rectangle => rectangle.Fill(10, 20, 30, 40));
        panel.SetActive(false);
        Assert.Equal(new Vector2(260, 140), inside.Rectangle!.Size);
        Assert.Equal(new Vector3(Screen.Width - 310 + 10 + 130, 20 + 20 + 70, 0), inside.Rectangle.Centre);
        panel.Rectangle!.Size = new(400, 200);
        Assert.Equal(360, inside.Rectangle.Size.X);
    }

    [Fact]
    public void A_column_grows_with_what_it_holds()
    {
        var list = Area(screen, "List", new(0.5f), default, new(200, 10));
        list.Add<LineLayout>(layout => (layout.IsColumn, layout.Stretches, layout.Gap) = (true, true, new(8)));
        list.Add<FitContent>(fit => fit.Height = true);
        var rows = Enumerable.Range(0, 4).Select(_ => Area(list, "Row", new(0.5f), default, new(50, 30))).ToList();
        Assert.Equal(new Vector2(200, 4 * 30 + 3 * 8), list.Rectangle!.Size);
        rows[1].SetActive(false);
        Assert.Equal(3 * 30 + 2 * 8, list.Rectangle.Size.Y);
        Assert.Equal(200, rows[3].Rectangle!.Size.X);
        Assert.Equal(rows[0].Position.Y - 38, rows[2].Position.Y, 3);
    }

    [Fact]
    public void The_topmost_element_gets_the_click_and_icons_let_it_through()
    {
        var clicks = new List<string>();
        var low = Touchable(screen, new(0), new(0), new(200));
        low.Add<Button>(button => button.Clicked += () => clicks.Add("low"));
        var high = Touchable(low, new(0), new(0), new(100));
        high.Add<Button>(button => button.Clicked += () => clicks.Add("high"));
        Area(high, "Icon", new(0), default, new(100)).Add<Image>();

        void Click(Vector2 from, Vector2 to)
        {
            Press(from);
            Lift(to);
            Run.Step(0.02f);
        }

        Click(new(50, 50), new(50, 50));
        Click(new(150, 50), new(150, 50));
        Click(new(50, 50), new(150, 50));   // let go elsewhere: no click
        high.SetActive(false);
        Click(new(50, 50), new(50, 50));
        Assert.Equal(["high", "low", "low"], clicks);
    }

    [Fact]
    public void A_long_list_has_only_the_rows_that_can_be_seen()
    {
        var window = Touchable(screen, new(0), default, new(300, 400));
        var content = Area(window, "Content", new(0.5f, 1), default, new(300, 0));
        var view = window.Add<ScrollView>(scroll => scroll.Content = content);
        int made = 0;
        Templates.Register("row", root => { root.Add<Rectangle>(); made++; });
        var shown = new Dictionary<SceneObject, int>();
        var list = window.Add<RecyclingList>(rows => (rows.View, rows.Gap) = (view, 0));
        list.SetUp(1000, static _ => ("row", 100), (entry, row) => shown[row] = entry);

        Assert.True(made <= 5);
        list.ScrollTo(500);
        Assert.Equal(500, shown[list.RowOf(500)!]);
        Assert.Null(list.RowOf(0));
        for (int entry = 0; entry < 1000; entry += 3) list.ScrollTo(entry);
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
        for (int i = 0; i < 300; i++) Run.Step(0.02f);
        Assert.True(view.Moved.Y > 260, "it glides on when it is let go in motion");
    }
}
