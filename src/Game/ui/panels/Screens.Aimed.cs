/*
 * Builds, in code, what the player sees beside the reticle when he aims at a box, the tip jar, a
 * farm field or a silo. Each builder gets a root, lets AimPanel lay the sheet of paper on it,
 * hangs rows of icons and labels in that, and at last adds to the root the component that gets the
 * finished parts in its fields. Heights come from below: rows have fixed heights, sections and
 * grids fit their rows, and the sheet fits them all. Lines stand in the order in which they are
 * made. Nothing is kept here between calls.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The panels beside the reticle, which tell about the aimed thing.</summary>
static partial class Screens
{
    /// <summary>The name of a thing in a text with values; one for all fish.</summary>
    public static QVLocalizeWithParam.QVParamValue NameOf(QVEntityTypeContainer type) => new(QVLocaleHandler.KeyOfEntityType(QVEntityTypeContainer.ConvertedTypeOf(type)), NeedTranslate: true);

    /// <summary>Numbers that matter, on paper.</summary>
    public static string Golden(string text) => $"<#f39a1f>{text}</color>";
    /// <summary>What is missing.</summary>
    public static string Red(string text) => $"<#e0503c>{text}</color>";

    /// <summary>Units from the edge of the screen to what is told about something large: the round buttons hang there.</summary>
    public const float BesideButtons = 130;

    /// <summary>A sheet of paper, as high as the lines that hang in it: beside the reticle, or at the edge when the aimed thing is so large that it would be covered.</summary>
    static SceneObject AimPanel(SceneObject root, float width = 400, bool isAtEdge = false)
    {
        const float BesideReticle = 160;
        // An offer that comes meanwhile would hide its first lines.
        root.Screen(Look.Hud + 1);
        // The panel hangs by its middle or by its right side. A width of 400 gives an offset of
        // 160 + 200 = 360 and a width of 260 gives 290, so the near edge is 160 from the reticle
        // for both. At the edge, its right side stays 130 inside the screen.
        var (place, offset) = isAtEdge ? (Look.Right, -BesideButtons) : (Look.Middle, BesideReticle + width / 2);
        var panel = root.Over("_pivot").Area("Panel", place, new(offset, 0), new(width, 0));
        // The height starts at 0 and follows the lines, so a line that is hidden or shown changes
        // the sheet by itself.
        panel.Add<FitContent>().Height = true;
        // Shadow and sheets are children of the panel like the lines are. Without this the column
        // would give each of them a place of its own.
        panel.Shadow(28).Rectangle!.IgnoresLayout = true;
        foreach (var (name, margin) in (ReadOnlySpan<(string, float)>)[("Edge", 0), ("Paper", 5)])
        {
            // The white edge fills the whole panel with a radius of 28, and the paper lies on it 5
            // further in with a radius of 23, so the rim is equally wide around the corners.
            var sheet = panel.Over(name, margin, margin, margin, margin);
            sheet.Rectangle!.IgnoresLayout = true;
            if (margin == 0) sheet.Fill(Colour.White, 28);
            else sheet.Plate(Look.Paper, 28 - margin, 2);
        }
        panel.Add<LineLayout>(line =>
        {
            (line.IsColumn, line.Stretches, line.Gap) = (true, true, new(8));
            (line.Left, line.Right, line.Low, line.High) = (22, 22, 18, 16);
        });
        panel.Add<SoftEntrance>();
        return panel;
    }

    /// <summary>
    /// The width of 0 is only a start, since the column stretches its lines; the height is what
    /// counts.
    /// </summary>
    static SceneObject Row(this SceneObject panel, string name, float height) => panel.Area(name, Look.Middle, default, new(0, height));

    /// <summary>Lines with a title that come and go together.</summary>
    static SceneObject Section(this SceneObject panel, string name, out QVLocalizeWithParam title)
    {
        // The section fits its own title and rows, and the panel fits the section. Hiding this one
        // object takes the title and the rows away together.
        var section = panel.Row(name, 0);
        section.Add<FitContent>().Height = true;
        section.Add<LineLayout>(line => (line.IsColumn, line.Stretches, line.Gap) = (true, true, new(2)));
        title = section.Row("Title", 34).Line(0, 24, Look.SoftInk).Object.Add<QVLocalizeWithParam>();
        return section;
    }

    /// <summary>
    /// The text fills the row from the left margin on and may shrink to half its size before it
    /// runs out of room.
    /// </summary>
    static Label Line(this SceneObject row, float left, float fontSize, Colour colour) => row.Over("Text", left, 0, 0, 0)
        .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (fontSize, fontSize * 0.5f, Look.Left, colour));

    static void ContainerBoxContents(SceneObject root)
    {
        var panel = AimPanel(root);
        var row = panel.Row("Row", 92);
        var icon = row.Icon("_imgItem", Look.Left, default, 92);
        // The text begins 16 after the icon of 92 and ends at 108 + 248 = 356, the end of the
        // line. The two heights, 48 and 44, make up the row of 92.
        var name = row.Write("_textItemNameParam", Look.TopLeft, new(108, 0), new(248, 48), 32, Look.Ink);
        var count = row.Write("_textItemCountParam", Look.BottomLeft, new(108, 0), new(248, 44), 32, Look.SoftInk);
        name.Object.Add<QVLocalizeWithParam>();
        count.Key("Common_Count");
        // The component wants the localizers and not the labels. For the name it is added by hand
        // above, as no key is known yet; for the count only the call of Key can have brought it.
        root.Add<QVPfUIContainerBoxContents>(it => (it._imgItem, it._textItemNameParam, it._textItemCountParam) =
            (icon, name.Object.Get<QVLocalizeWithParam>(), count.Object.Get<QVLocalizeWithParam>()));
    }

    static void TipBoxContents(SceneObject root)
    {
        var row = AimPanel(root, 260).Row("Row", 64);
        row.Icon("Icon", Look.Left, default, 64, Icons.Of(QVPurchaseMethodType.QVType.ByMoney));
        var amount = row.Line(78, 40, Look.Ink);
        // Only the label is handed over, because the icon stays the same. The component compares
        // the amount in each frame and writes again when it has changed.
        root.Add<QVPfUITipBoxContents>(it => it._textTipAmount = amount);
    }

    static void AimUIFarmField(SceneObject root)
    {
        const int Kinds = 3;
        var panel = AimPanel(root, isAtEdge: true);
        var title = panel.Row("_textTitleParam", 44).Line(0, 34, Look.Ink).Object.Add<QVLocalizeWithParam>();
        (Image Icon, QVPfUIProgressBarEx Bar, QVLocalizeWithParam Name) Gauge(SceneObject row, Shade shade, float right)
        {
            // The bar starts at 60, behind the icon, and ends at 356 when nothing is kept free.
            // The special feed keeps 130 free: its bar is 166 wide and ends at 226, and the time
            // takes the last 120 from 236 on.
            var bar = row.Bar("Bar", shade, Look.Left, new(60, 0), new(296 - right, 36));
            var name = bar.Object.Over("Name", 14, 0, 14, 0).Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side) = (24, 12, Look.Middle));
            return (row.Icon("Icon", Look.Left, default, 46), bar, name.Outlined(2.5f, Colour.Of(shade.Edge)).Object.Add<QVLocalizeWithParam>());
        }
        var feedRow = panel.Row("_rootFeed", 46);
        // Made before the icon, so that it lies behind it. It is a clear disc, 48 wide with a
        // radius of 24, which is seen only when the blinking colours it.
        var alarm = feedRow.Area("Alarm", Look.Left, default, new(48)).Fill(Colour.Clear, 24);
        var feed = Gauge(feedRow, Look.Tell, 0);
        var special = panel.Row("_rootSpecialFeed", 46);
        var dose = Gauge(special, Look.Go, 130);
        var time = special.Write("_specialfeedRemainedTime", Look.Right, default, new(120, 40), 24, Look.Ink);
        // All rows are made ahead and handed over as an array, so a section has room for three
        // kinds and no more.
        QVPfUIAimUIFarmFieldItemEntityCount[] Rows(SceneObject section) => [.. Enumerable.Range(0, Kinds).Select(i =>
        {
            var row = section.Row($"Kind_{i}", 44);
            var (icon, text) = (row.Icon("_icon", Look.Left, default, 42), row.Line(54, 28, Look.Ink));
            return row.Add<QVPfUIAimUIFarmFieldItemEntityCount>(it => (it._icon, it._textName) = (icon, text));
        })];
        root.Add<QVPfUIAimUIFarmField>(it =>
        {
            (it._textTitleParam, it._feedIcon, it._feedProgress, it._feedName) = (title, feed.Icon, feed.Bar, feed.Name);
            // Neither this pulse nor the blinking of the disc begins at awake; both are handed
            // over to be started when needed.
            it._iconScaleEffect = feed.Icon.Object.Add<ObstacleScaleByOffset>(pulse => (pulse._beginAtAwake, pulse._frameOffset) = (false, [new(new(0.2f), 0.22f)]));
            it._iconColorEffect = feed.Icon.Object.Add<ObstacleColorChange>(blink =>
                (blink._targetImages, blink._startAtAwake, blink._frame) = ([alarm], false, [new(Look.Bad.WithCover(0), Look.Bad.WithCover(0.8f), 0.22f)]));
            (it._rootSpecialFeed, it._specialfeedIcon, it._specialfeedProgress, it._specialfeedName) = (special, dose.Icon, dose.Bar, dose.Name);
            it._specialfeedRemainedTime = time;
            // The sections are made here, below the feed rows, and before Rows fills them, so that
            // each title stands above its kinds.
            it._rootFarmSource = panel.Section("_rootFarmSource", out it._textFarmSourceTitle);
            it._rootFarmProduces = panel.Section("_rootFarmProduces", out it._textFarmProduceTitle);
            (it._itemCountFarmSources, it._itemCountFarmProduces) = (Rows(it._rootFarmSource), Rows(it._rootFarmProduces));
        });
    }

    /// <summary>A few kinds stand large below each other; three columns have a place for every kind that a silo takes.</summary>
    static void AimUISilo(SceneObject root)
    {
        // Both grids are filled ahead. If a silo ever takes more than 24 kinds, this number has to
        // grow with it.
        const int Few = 5, Kinds = 24;
        var panel = AimPanel(root, QVPfUIAimUISilo.WidthOfFew, isAtEdge: true);
        (SceneObject Grid, QVPfUIAimUISiloItem[] Items) Rows(string name, int count, int columns, Vector2 cell, float fontSize)
        {
            var grid = panel.Row(name, 0);
            grid.Add<FitContent>().Height = true;
            grid.Add<GridLayout>(it => (it.Cell, it.Columns, it.Gap) = (cell, columns, new(8, 4)));
            return (grid, [.. Enumerable.Range(0, count).Select(i =>
            {
                var row = grid.Area($"Kind_{i}", Look.Middle, default, cell);
                // The icon is 4 lower than the cell, and the text starts 8 behind it: in a cell 80
                // high the icon has 76 and the text begins at 84.
                var (icon, text) = (row.Icon("_imageIcon", Look.Left, default, cell.Y - 4), row.Line(cell.Y + 4, fontSize, Look.Ink));
                return row.Add<QVPfUIAimUISiloItem>(item => (item._imageIcon, item._textName) = (icon, text));
            })]);
        }
        // A large cell of 424 and the margins of 44 need a panel of 468. The small cells take size
        // and columns from the component, so the numbers stand in one place.
        var (few, many) = (Rows("_rootFew", Few, 1, new(424, 80), 32), Rows("_rootMany", Kinds, QVPfUIAimUISilo.Columns, QVPfUIAimUISilo.Cell, 21));
        var empty = panel.Row("_rootNoStock", 92);
        empty.Icon("Silo", Look.Left, new(84, 0), 88, Icons.Of(QVInteractableType.QVType.FarmSilo_Silo)).IsGrey = true;
        empty.Line(196, 36, Look.SoftInk).Key("TextEmpty");
        root.Add<QVPfUIAimUISilo>(it =>
        {
            (it._panel, it._rootFew, it._rootMany, it._rootNoStock) = (panel, few.Grid, many.Grid, empty);
            (it._few, it._many) = (few.Items, many.Items);
        });
    }
}
