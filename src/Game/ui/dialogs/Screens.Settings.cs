/*
 * Builds the settings screen and the choice of language. Settings stacks one card for each option
 * through the local Row, then adds the buttons and two roots for the two modes in which it is
 * opened. Steps makes the switch with three positions used for the quality. Languages is a screen
 * of its own, one layer higher, with a grid of buttons. In both, the component that runs the
 * screen is added after its widgets exist.
 */
using Engine;

namespace Game;

static partial class Screens
{
    static void Settings(SceneObject root)
    {
        root.Screen(Look.Dialogs, needsPointer: true);
        root.Over("Dim").Veil();
        var panel = root.Panel("_pivotScale", Look.Middle, default, new(860, 980));
        panel.Header(Look.Tell, "Settings_Title");
        var setting = new QVPfUISetting { _pivotScale = panel };

        // Top of the next card; Row moves it down, so the order of the calls is the order on the
        // screen.
        float y = -120;
        // The key serves as the card's name and as the text shown on it.
        SceneObject Row(string key, Sprite sign)
        {
            var row = panel.Card(key, Look.Top, new(0, y), new(776, 90));
            var coin = row.Area("Sign", Look.Left, new(16, 0), new(60));
            coin.Fill(Look.Gold, 30);
            coin.Icon("Icon", Look.Middle, default, 48, sign);
            row.Write("Name", Look.Left, new(94, 0), new(310, 60), 36, Look.Ink).Key(key);
            // A card of 90 and a gap of 10. Six rows end 710 below the top and the resume button
            // starts at 752, so a seventh would run into it.
            y -= 100;
            return row;
        }

        setting._toggleBGM = Row("Settings_Music", Icons.Note).Toggle("_toggleBGM", Look.Right, new(-26, 0));
        setting._toggleSFX = Row("Settings_Sound", Icons.Speaker).Toggle("_toggleSFX", Look.Right, new(-26, 0));
        setting._toggleVibration = Row("Settings_Vibration", Icons.Vibration).Toggle("_toggleVibration", Look.Right, new(-26, 0));
        setting._sliderSensitivity = Row("Settings_Sensitivity", Icons.Eye)
            .Slider("_sliderSensitivity", Look.Right, new(-34, 0), 320);
        setting._trippleToggleQuality = Steps(Row("Settings_Quality", Icons.Picture));

        var language = Row("Settings_Language", Icons.Globe)
            .Button("_buttonLanguage", Look.Buy, Look.Right, new(-22, 0), new(330, 76),
                icon: Icons.Of(QVLocaleHandler.QVLanguageType.English), fontSize: 30, hasTitle: true);
        // The same component serves the buttons in Languages, where it is also given a language of
        // its own.
        setting._buttonLanguage = language.Object.Add<QVPfUILanguageButton>(button => button._button = language);

        setting._btnResume = panel.Button("_btnResume", Look.Go, Look.Bottom, new(0, 132), new(500, 96), "Settings_Resume")
            .ForBackKey().ForMainKey();
        // The title screen shows the other layout: it has nowhere to go back to.
        (setting._rootMainMode, setting._rootPlayMode) = (panel.Over("_rootMainMode"), panel.Area("_rootPlayMode", Look.Middle, default, default));
        setting._btnHome = setting._rootMainMode.Button("_btnHome", Look.Back, Look.Bottom, new(0, 30), new(400, 80),
            "Settings_Home", fontSize: 30);
        // Spans 10 to 330 from the middle while Home spans -200 to 200. To show both, Home has to
        // move aside.
        setting._btnPrivacy = setting._rootMainMode.Button("_btnPrivacy", Look.Back, Look.Bottom, new(170, 30), new(320, 80),
            "Settings_Privacy", fontSize: 30);
        // Everything stays on the player's own machine: there is nothing to read there.
        setting._btnPrivacy.Object.SetActive(false);
        root.Add(setting, null);
    }

    /// <summary>Three positions; the caption on the handle tells which.</summary>
    static QVUISimpleTrippleToggle Steps(SceneObject row)
    {
        var root = row.Area("_trippleToggleQuality", Look.Right, new(-22, 0), new(330, 72));
        // Created first, so it lies behind the handles and the caption, and takes touches over the
        // whole switch.
        root.Over("Background").Plate(Look.Well, 36, 3, isTouchable: true);
        const float Width = 0.44f;
        // Makes the handle for one position, from 0 at the left to 1 at the right. With a width of
        // 0.44 the three start at 0, 0.28 and 0.56 of the switch; the last ends exactly at 1.
        Image Handle(float at)
        {
            var part = root.Over("Handle");
            float left = at * (1 - Width);
            (part.Rectangle!.AnchorLow, part.Rectangle.AnchorHigh) = (new(left, 0), new(left + Width, 1));
            // Keeps the handle 12 smaller than its share in both directions, so that the
            // background shows around it.
            part.Rectangle.SizeDelta = new(-12);
            return part.Plate(Look.Tell, 28, 0);
        }
        // Neighbours overlap, as 0.28 is less than 0.44, so one handle at a time should be
        // visible. The order here is that of the toggle's three fields.
        Image[] handles = [Handle(0), Handle(0.5f), Handle(1)];
        // Comes after the handles, so that it is drawn on top of them.
        var text = root.Over("Caption", 16, 0, 16, 0)
            .Add<Label>(label => (label.FontSize, label.SmallestSize, label.Side, label.Colour) = (30, 16, Look.Middle, Look.White));
        text.Outlined(2.5f, Colour.Of(Look.Tell.Edge));
        root.Add<Button>();
        return root.Add<QVUISimpleTrippleToggle>(toggle =>
        {
            (toggle._imageHandle1, toggle._imageHandle2, toggle._imageHandle3) = (handles[0], handles[1], handles[2]);
            toggle._textCustom = text;
        });
    }

    static void Languages(SceneObject root)
    {
        // One layer above the settings, so that it covers them when both are open.
        root.Screen(Look.Dialogs + 1, needsPointer: true);
        var border = Border(root);
        var panel = root.Panel("_pivotScale", Look.Middle, default, new(860, 860));
        panel.Header(Look.Buy, "Settings_Language");
        var grid = panel.Over("Languages", 44, 40, 44, 124);
        // Two columns of 372 and a gap of 24 take 768 of the 772 between the margins. In height
        // five rows take 670 of 696, so there is room for ten languages.
        grid.Add<GridLayout>(layout => (layout.Cell, layout.Gap, layout.Columns) = (new(372, 118), new(24, 20), 2));
        // ConvertAll runs at once, so the buttons are complete before the dialog takes them.
        var buttons = QVLocaleHandler.GetAllLanguages().ConvertAll(language =>
        {
            var button = grid.Button(language.ToString(), Look.Back, Look.Middle, default, new(372, 118),
                icon: Icons.Of(language), fontSize: 36, hasTitle: true);
            return button.Object.Add<QVPfUILanguageButton>(it => (it._button, it._languageType) = (button, language));
        });
        root.Add<QVPfUIQueryLanguage>(dialog =>
        {
            (dialog._pivotScale, dialog._buttonLanguage) = (panel, [.. buttons]);
            (dialog._btnExit, dialog._btnExitBorder) = (panel.CloseButton(), border);
        });
    }
}
