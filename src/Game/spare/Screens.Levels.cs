/*
 * Builds special item buttons, two kinds of level rows and a bar over a thing out of areas,
 * plates, icons and labels. The visible parts are made first and then handed to their component in
 * the callback of Add, where its fields are filled. The three extension methods hang their result
 * on a given parent and return the component, while BarOverThing furnishes a root that it is
 * given.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The looks of what belongs to a game in levels, and of a bar over a thing.</summary>
static partial class Screens
{
    public static QVPfUIItemButton SpecialItem(this SceneObject parent, DescriptorElement.QVSpecialItemType type, Vector2 place, Vector2 offset)
    {
        var root = parent.Area(type.ToString(), place, offset, new(150, 170));
        // Both buttons take the same spot at the top of the root, and both are left switched on
        // here.
        var normal = root.Button("_btnNormal", Look.Tell, Look.Top, default, new(150, 130), icon: Icons.Of(Icons.Sign.Clock));
        var locked = root.Button("_btnLocked", Look.Off, Look.Top, default, new(150, 130), hasTitle: true);
        var counter = root.Area("_counter", Look.TopRight, new(12, 12), new(50));
        counter.Plate(Look.Warn, 25);
        var count = counter.Write("_textCount", Look.Middle, default, new(44, 40), 30, Look.White);
        count.Side = Look.Middle;
        var sale = root.Area("_price", Look.Bottom, default, new(120, 50));
        sale.Plate(Look.Paper, 25, 2);
        var price = sale.Write("_textPrice", Look.Middle, default, new(110, 44), 32, Look.Gold);
        price.Side = Look.Middle;
        // Counter and price get components of their own inside this callback, because the item
        // button refers to those components and not to the bare areas.
        return root.Add<QVPfUIItemButton>(it =>
        {
            (it._specialItemType, it._btnNormal, it._btnLocked) = (type, normal, locked);
            it._counter = counter.Add<QVPfUIItemButtonCount>(left => left._textCount = count);
            it._price = sale.Add<QVPfUIItemButtonPrice>(cost => cost._textPrice = price);
        });
    }

    /// <summary>A row of stages; as many as the longest level has.</summary>
    public static QVPfUILevelProgress Stages(this SceneObject parent, Vector2 place, Vector2 offset, int most)
    {
        // A stage of 82 and the gap of 10 make one step, so five stages get a row of 460.
        const float Step = 92;
        var row = parent.Area("Stages", place, offset, new(Step * most, 84));
        row.Add<LineLayout>(line => (line.Gap, line.Side) = (new(10), Look.Middle));
        QVPfUILevelProgressItem[] stages = [.. Enumerable.Range(0, most).Select(i =>
        {
            var stage = row.Area($"Stage {i + 1}", Look.Middle, default, new(Step - 10));
            var (passed, open) = (stage.Over("Passed").Plate(Look.Go, 41, 4), stage.Over("Open").Plate(Look.Well, 41, 4));
            // Every stage begins as open; the passed plate waits below the open one, switched off.
            passed.Object.SetActive(false);
            var icon = stage.Icon("_imageIcon", Look.Middle, default, 56, i == 0 ? Icons.Home : Icons.Of(Icons.Sign.Star));
            return stage.Add<QVPfUILevelProgressItem>(it => (it._imageProgressButtonNormal, it._imageProgressButtonDisable, it._imageIcon) = (passed, open, icon));
        })];
        // The first and last stage are kept apart from those between: of five, indices 1 to 3 go
        // into the middle. At least two stages are needed, since with one the range 1..^1 would
        // end before it starts and throw.
        return row.Add<QVPfUILevelProgress>(it => (it._levelProgressBegin, it._levelProgressItems, it._levelProgressEnd) = (stages[0], stages[1..^1], stages[^1]));
    }

    /// <summary>The next levels with their numbers.</summary>
    public static QVPfUILevelProgress2 NextLevels(this SceneObject parent, Vector2 place, Vector2 offset, int count)
    {
        const float Step = 120;
        var row = parent.Area("Levels", place, offset, new(Step * count, 110));
        return row.Add<QVPfUILevelProgress2>(it => it._levelProgressItems = [.. Enumerable.Range(0, count).Select(i =>
        {
            // There is no line layout in this row, so the place is worked out here: the third
            // level begins at 240, and a width of 100 leaves 20 between neighbours.
            var level = row.Area($"Level {i + 1}", Look.Left, new(i * Step, 0), new(100));
            SceneObject Frame(string name, Colour colour)
            {
                // Negative margins let the frame stand out by 7 on every side. The frames are made
                // before the plates and so lie behind them, which leaves just a border to be seen.
                var frame = level.Over(name, -7, -7, -7, -7);
                frame.Fill(colour, 34);
                return frame;
            }
            var (light, hard, veryHard) = (Frame("_frameBorderLight", Look.Good), Frame("_frameHard", Look.Gold), Frame("_frameVeryHard", Look.Bad));
            var (normal, active) = (level.Over("_imageNormal").Plate(Look.Card, 28, 4), level.Over("_imageActivated").Plate(Look.Go, 28, 4));
            var number = level.Write("_textLevel", Look.Middle, default, new(90, 70), 46, Look.Ink);
            number.Side = Look.Middle;
            // Only the first level is marked as activated. All three frames and both plates are
            // still switched on at this point.
            return level.Add<QVPfUILevelProgress2Item>(item =>
            {
                (item._imageNormal, item._imageActivated, item._textLevel, item._activated) = (normal, active, number, i == 0);
                (item._frameBorderLight, item._frameHard, item._frameVeryHard) = (light, hard, veryHard);
            });
        })]);
    }

    public static void BarOverThing(SceneObject root)
    {
        root.Screen(Look.Markers);
        var pivot = root.Area("_pivot", Look.Middle, default, new(220, 44));
        var bar = pivot.Over("Bar");
        bar.Plate(Look.Well, 22, 3);
        // The inset of 5 leaves the rim of the bar visible around the fill.
        var fill = bar.Over("_imageFill", 5, 5, 5, 5).Plate(Look.Go, 17);
        var text = bar.Over("_textCustom").Add<Label>(label => (label.FontSize, label.Side, label.Colour) = (26, Look.Middle, Look.Ink)).Outlined(2.5f, Look.White);
        // The fade sits on the pivot, the common parent of bar, fill and text.
        root.Add<QVPfUIHUDProgress>(it => (it._pivot, it._fade, it._imageFill, it._textCustom, it._showCustomText) = (pivot, pivot.Add<Fade>(), fill, text, true));
    }
}
