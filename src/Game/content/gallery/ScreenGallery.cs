/*
 * Lays out a sample of the interface over the plain shapes of ShapeGallery. Build makes a sign on
 * a canvas in the world, then one screen with a money panel, a settings panel and a long list of
 * languages. The list draws its rows from a template that is registered by name just before, and
 * fills them by entry number.
 */
using Engine;

namespace Game;

/// <summary>All parts of the interface on one screen, and a sign in the world.</summary>
static class ScreenGallery
{
    public const string Scene = "gallery_screens";

    public static void Build()
    {
        ShapeGallery.Build();
        new SceneObject("Events").Add<EventSystem>();
        // The canvas is laid out in large units and shrunk by the scale: 420 by 160 at 0.004 gives
        // a sign of 1.68 by 0.64 in the world.
        var sign = new SceneObject("Sign") { Position = new(2, 4.2f, 0), LocalScale = new(0.004f) };
        sign.Add<Rectangle>(area => area.SizeDelta = new(420, 160));
        sign.Add<Canvas>(canvas => canvas.IsInWorld = true);
        sign.Over("Plate").Plate(Look.Paper, 30, 6);
        sign.Over("Text")
            .Add<Label>(label => (label.Text, label.FontSize, label.Side, label.Colour) = ("Fresh bread", 60, Look.Middle, Look.Ink));

        var screen = new SceneObject("Screen").Screen(Look.Hud, needsPointer: true);
        var money = screen.Panel("Money", Look.TopLeft, new(32, -32), new(330, 92), 46);
        money.Write("Amount", Look.Middle, new(30, 0), new(220, 60), 46, Look.Ink, "$12,480");

        var panel = screen.Panel("Settings", Look.Middle, new(-330, -20), new(760, 860));
        panel.Header(Look.Tell, "Settings_Title");
        panel.CloseButton();
        (string Key, bool On)[] rows = [("Settings_Music", true), ("Settings_Sound", false), ("Settings_Vibration", true)];
        // Cards are 96 high and 112 apart, which leaves gaps of 16. The three sit at -130, -242
        // and -354, so a fourth at -466 would run into the slider at -480.
        for (int i = 0; i < rows.Length; i++)
        {
            var row = panel.Card(rows[i].Key, Look.Top, new(0, -130 - i * 112), new(680, 96));
            row.Write("Name", Look.Left, new(30, 0), new(400, 60), 38, Look.Ink).Key(rows[i].Key);
            row.Toggle("Toggle", Look.Right, new(-24, 0)).ToggleOn = rows[i].On;
        }
        panel.Slider("Slider", Look.Top, new(0, -480), 600).Value = 0.4f;
        panel.Button("Go", Look.Go, Look.Bottom, new(-170, 130), new(300, 100), "TextOK");
        panel.Button("Warn", Look.Warn, Look.Bottom, new(170, 130), new(300, 100), "TextCANCEL");
        panel.Button("Buy", Look.Buy, Look.Bottom, new(-170, 30), new(300, 84), "Common_Buy");
        panel.Button("Off", Look.Buy, Look.Bottom, new(170, 30), new(300, 84), "TextUPGRADE").SetEnabled(false);

        var side = screen.Panel("Languages", Look.Right, new(-40, 0), new(560, 900));
        side.Header(Look.Warn, "Settings_Language");
        // The name must match the one that SetUp returns for each entry below, and the children
        // "Name" and "Text" are looked up by these names when a row is filled.
        Templates.Register("gallery row", static root =>
        {
            root.Add<Rectangle>();
            root.Over("Plate").Plate(Look.Card, 22, 3);
            root.Write("Name", Look.TopLeft, new(24, -12), new(430, 40), 26, Look.SoftInk);
            root.Write("Text", Look.BottomLeft, new(24, 10), new(430, 60), 38, Look.Ink);
        });
        side.List("List", high: 116).SetUp(200, static _ => ("gallery row", 108), static (entry, row) =>
        {
            // The 200 entries go through ten language numbers again and again. Entry 3 shows
            // language 3 with the first text, entry 13 the same language with the second, as do
            // all later ones. A text that is not found leaves the label empty.
            int language = entry % 10;
            row.Find("Name")!.Get<Label>()!.Text = QVLocaleHandler.Instance.GetLanguageName((QVLocaleHandler.QVLanguageType)language);
            row.Find("Text")!.Get<Label>()!.Text = GameTexts.Find(entry < 10 ? "WhatToDoTapToOpenStore" : "TextNotEnoughMoney", language) ?? "";
        });
    }
}
