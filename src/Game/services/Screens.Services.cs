/*
 * Builds the two windows of the services. ServiceSettings makes the settings with their language
 * choice and version line, and has ServiceTools make the tools window that the version line leads
 * to. Each window gets its parts first and joins its root last, since its OnCreate wires them.
 */
using Engine;

namespace Game;

/// <summary>The windows of the services. They have texts of their own.</summary>
static partial class Screens
{
    public static void ServiceSettings(SceneObject root)
    {
        var window = new SettingsWindow();
        var languages = VTManager.Instance!.i18nManager!.i18NResourcesManager.Languages;
        // The higher panel has room for the language row or grid; with one language or none only
        // the version line is shown.
        var (panel, title) = Frame(root, window, Look.Tell, "", new(760, languages.Count > 1 ? 380 : 220));
        title.Text = "Settings";
        // I18nElement takes the text it finds on the label as its key, so the text must be there
        // before it is added.
        title.Object.Add<I18nElement>();

        // Has the same insets as langsContent below: the two share one place, and SettingsWindow
        // shows at most one of them.
        window.buttonsParent = panel.Over("buttonsParent", 60, 110, 60, 110);
        window.buttonsParent.Write("Language", Look.Left, default, new(300, 60), 38, Look.Ink, "Language").Object.Add<I18nElement>();
        window._btnLanguage = window.buttonsParent.Button("_btnLanguage", Look.Buy, Look.Right, default, new(280, 90), hasTitle: true);
        window.langsContent = panel.Over("langsContent", 60, 110, 60, 110);
        window.langsContent.Add<GridLayout>(grid => (grid.Cell, grid.Gap, grid.Side) = (new(110, 70), new(16), Look.Middle));
        // One button for each loaded language, titled with its code. The selector keeps the code
        // for the click, which SettingsWindow wires later.
        window.langSelectors = [.. languages.Select(language =>
        {
            var button = window.langsContent.Button(language, Look.Buy, Look.Middle, default, new(110, 70), hasTitle: true, fontSize: 30);
            button.MainTitle = language;
            return button.Object.Add<LangSelector>(selector => selector._lang = language);
        })];

        var version = panel.Area("Version", Look.Bottom, new(0, 30), new(680, 60));
        window._btnVersion = version.TouchArea("_btnVersion");
        window._btnVersion._textMainTitle = version.Write("Text", Look.Middle, default, new(680, 60), 28, Look.SoftInk);
        // Built on the VTManager's object and not on root, so the tools do not hang below the
        // settings window, which closes before they open.
        window.debugWindow = SceneObject.Build("SettingsDebugWindow", VTManager.Instance.Object, ServiceTools).Get<SettingsDebugWindow>();
        root.Add(window, null);
    }

    static void ServiceTools(SceneObject root)
    {
        var window = new SettingsDebugWindow();
        var (panel, title) = Frame(root, window, Look.Royal, "", new(760, 700));
        title.Text = "Tools";
        // The code page and the tools page take turns in the same place, so they share these
        // insets.
        SceneObject Page(string name) => panel.Over(name, 50, 40, 50, 120);
        static TextField Field(SceneObject page)
        {
            var area = page.Area("Field", Look.Top, new(0, -120), new(620, 84));
            area.Plate(Look.Well, 24, 3, isTouchable: true);
            var text = area.Over("Text", 24, 0, 24, 0).Add<Label>(label => (label.FontSize, label.Colour, label.SmallestSize) = (40, Look.Ink, 20));
            // The field writes into this label, which is also what SettingsDebugWindow colours
            // when a code is wrong.
            return area.Add<TextField>(field => field.Label = text);
        }

        window.pwdPopup = Page("pwdPopup");
        window.pwdPopup.Write("Question", Look.Top, new(0, -40), new(620, 60), 36, Look.SoftInk, "Access code");
        window.pwdInput = Field(window.pwdPopup);
        window._btnCode = window.pwdPopup.Button("_btnCode", Look.Go, Look.Bottom, default, new(300, 90), "TextOK").ForMainKey();

        window.cheatsWindow = Page("cheatsWindow");
        window.cheatsContent = window.cheatsWindow.Over("cheatsContent");
        // The tool buttons come later, from SettingsDebugWindow, without a place of their own;
        // this column arranges them.
        window.cheatsContent.Add<LineLayout>(line => (line.IsColumn, line.Gap, line.Side) = (true, new(14), Look.Bottom));

        window.customInputWindow = panel.Over("customInputWindow", 14, 14, 14, 110);
        // The tools page stays active beneath while a value is typed, so this window needs a
        // touchable plate of its own.
        window.customInputWindow.Plate(Look.Paper, 28, 0, isTouchable: true);
        window.customInput = Field(window.customInputWindow);
        window._btnCancelInput = window.customInputWindow.Button("_btnCancelInput", Look.Back, Look.Bottom, new(-165, 30), new(300, 90), "Settings_Back");
        // The code page's button has the main key too. They do not meet: this window opens only
        // from a tool, after the code page is gone.
        window._btnInput = window.customInputWindow.Button("_btnInput", Look.Go, Look.Bottom, new(165, 30), new(300, 90), "TextOK").ForMainKey();
        root.Add(window, null);
    }
}
