/*
 * Builds the screen before a level and the two result screens out of scene objects. Each method
 * makes a root, hangs labels, counters and buttons below it and stores them in the fields of the
 * screen's component, which relies on them later. LevelWon and LevelLost share their dimmed frame
 * from Result and their counters from MoneyAndGems, and Factors adds the row of multipliers to the
 * won screen. Names, positions and sizes are given right where each part is made.
 */
using Engine;

namespace Game;

/// <summary>What stands before a level, and how it ended. The city starts by itself and never ends, so nobody meets them there.</summary>
static partial class Screens
{
    public static QVPfUIMenuMain LevelAhead()
    {
        var root = new SceneObject("_menuMain").Screen(Look.Hud, needsPointer: true);
        // QVPfUIMenuMain uses its labels, counters and settings button without a null check once
        // created and enabled, so all of them must be filled here.
        return root.Add<QVPfUIMenuMain>(menu =>
        {
            menu._textLevel = root.Panel("Level", Look.TopLeft, new(28, -28), new(300, 92), 46).Write("_textLevel", Look.Middle, default, new(260, 64), 44, Look.Ink);
            menu._textLevel.Side = Look.Middle;
            menu._uiMoney = root.Counter("_uiMoney", Look.TopRight, new(-140, -28), 290, QVPurchaseMethodType.QVType.ByMoney);
            menu._uiGem = root.Counter("_uiGem", Look.TopRight, new(-454, -28), 230, QVPurchaseMethodType.QVType.ByGem);
            menu._btnSettings = root.Button("_btnSettings", Look.Back, Look.TopRight, new(-28, -24), new(84), icon: Icons.Gear);
            menu._btnSettings._icon!.Colour = Look.Ink;
            // This button and the two below it need no field: their clicks are wired here and
            // nothing changes them later. They stand above one another at heights 280, 160 and 60.
            root.Button("Play", Look.Go, Look.BottomRight, new(-60, 280), new(340, 120), "Title_Continue", fontSize: 50).OnButtonClicked = _ => menu._OnButtonPlay();
            root.Button("PlaySpecial", Look.Post, Look.BottomRight, new(-60, 160), new(340, 100), "Title_Continue", Icons.Of(QVPurchaseMethodType.QVType.ByAD))
                .OnButtonClicked = _ => menu._OnButtonPlayForSpecialLevel();
            root.Button("Skip", Look.Back, Look.BottomRight, new(-60, 60), new(340, 84), "Level_Skip").OnButtonClicked = _ => menu._OnButtonSkipForSpecialLevel();
        });
    }

    public static QVPfUIMenuPlayResultSuccess LevelWon()
    {
        var (root, panel) = Result("_menuPlayResultSuccess", Look.Go);
        return root.Add<QVPfUIMenuPlayResultSuccess>(it =>
        {
            (it._uiMoney, it._uiGem) = MoneyAndGems(panel.Object);
            // The header's title doubles as the level label, which is written when levelNumber is
            // set.
            it._textLevel = panel.Title;
            it._textCollectedMoney = panel.Object.Write("_textCollectedMoney", Look.Middle, new(0, 70), new(500, 110), 90, Look.Gold);
            it._textCollectedMoney.Side = Look.Middle;
            it._chooseMultiplier = Factors(panel.Object);
            // This button has a title but no fixed text, because the screen writes the multiplied
            // sum into it whenever the factor changes.
            it._btnClaimWithADInRV = panel.Object.Button("_btnClaimWithADInRV", Look.Post, Look.Bottom, new(-170, 44), new(310, 104),
                icon: Icons.Of(QVPurchaseMethodType.QVType.ByAD), hasTitle: true);
            it._btnContinueInRV = panel.Object.Button("_btnContinueInRV", Look.Go, Look.Bottom, new(170, 44), new(310, 104), "TextCONTINUE").ForMainKey();
        });
    }

    public static QVPfUIMenuPlayResultFail LevelLost()
    {
        var (root, panel) = Result("_menuPlayResultFail", Look.Warn);
        panel.Object.Icon("Face", Look.Middle, new(0, 10), 220, Icons.Of(DescriptorElement.QVNPCEmotionType.Angry));
        return root.Add<QVPfUIMenuPlayResultFail>(it =>
        {
            (it._uiMoney, it._uiGem) = MoneyAndGems(panel.Object);
            it._txtLevel = panel.Title;
            it._btnRestart = panel.Object.Button("_btnRestart", Look.Go, Look.Bottom, new(0, 44), new(160, 104), icon: Icons.TurnRight).ForMainKey();
        });
    }

    /// <summary>
    /// Taken by their middles, the counters reach from -280 to 10 and from 50 to 280, so the pair
    /// is centred with a gap of 40.
    /// </summary>
    static (QVPfUIMoney Money, QVPfUIMoney Gems) MoneyAndGems(SceneObject panel) =>
    (
        panel.Counter("_uiMoney", Look.Top, new(-135, -130), 290, QVPurchaseMethodType.QVType.ByMoney),
        panel.Counter("_uiGem", Look.Top, new(165, -130), 230, QVPurchaseMethodType.QVType.ByGem)
    );

    /// <summary>It sleeps until the level has ended.</summary>
    static (SceneObject Root, (SceneObject Object, Label Title) Panel) Result(string name, Shade shade)
    {
        var root = new SceneObject(name);
        // Put to sleep before the screen's component is added, because its OnEnable starts the
        // showing and needs the results first.
        root.SetActive(false);
        root.Screen(Look.Dialogs, needsPointer: true);
        root.Over("Dim").Veil();
        var panel = root.Panel("Panel", Look.Middle, default, new(800, 720), 44);
        return (root, (panel, panel.Header(shade, "", 100)));
    }

    /// <summary>
    /// Lays out five factors side by side in cells of 130, which makes the row 650 wide, with the
    /// best factor in the middle.
    /// </summary>
    static QVPfUIChooseMultiplierHorizontal Factors(SceneObject panel)
    {
        const float Step = 130;
        float[] factors = [1.5f, 2, 3, 2, 1.5f];
        var row = panel.Area("_chooseMultiplier", Look.Middle, new(0, -70), new(Step * factors.Length, 100));
        var pivot = row.Over("_pivot");
        pivot.Over("Plate").Plate(Look.Well, 30, 4);
        var items = new QVPfUIChooseMultiplierHorizontal.QVPickerItem[factors.Length];
        for (int i = 0; i < factors.Length; i++)
        {
            // Index 2 is the middle of five, so the places run -260, -130, 0, 130, 260. Another
            // number of factors needs another middle here and in End below.
            var text = pivot.Write("Factor", Look.Middle, new((i - 2) * Step, 0), new(Step, 80), 44, Look.Ink);
            text.Side = Look.Middle;
            items[i] = new(text, factors[i]);
        }
        // The ends lie 66 above the centres of the outermost factors: side * 2 * 130 gives -260
        // and 260.
        SceneObject End(string end, int side) => pivot.Area(end, Look.Middle, new(side * 2 * Step, 66), default);
        // The automatic start is off because the won screen calls StartSpin itself, once the row
        // is revealed.
        return row.Add<QVPfUIChooseMultiplierHorizontal>(it =>
        {
            (it._pivot, it._pickerItemInfo, it._autoStart) = (pivot, items, false);
            (it._pickerPosFrom, it._pickerPosTo) = (End("_pickerPosFrom", -1), End("_pickerPosTo", 1));
            it._picker = pivot.Icon("_picker", Look.Middle, default, 60, Icons.ArrowDown).Object;
            it._picker.Get<Image>()!.Colour = Look.Gold;
        });
    }
}
