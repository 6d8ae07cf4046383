/*
 * Opens the dialogs of the gallery one after another, in ten languages at 960 by 720, and fails
 * with the names of the labels whose text is larger than their rectangle. The test changes the
 * language and the size first, then loads the scene anew for each button. Labels gathers the texts
 * that are on show, and Fits judges each.
 */
using Engine;
using Language = Game.QVLocaleHandler.QVLanguageType;

namespace Game.Tests;

/// <summary>Words are longer in other languages, and windows narrower.</summary>
public sealed class ReadabilityTests : GameTest
{
    [Theory]
    [InlineData(Language.English)]
    [InlineData(Language.Korean)]
    [InlineData(Language.French)]
    [InlineData(Language.Spanish)]
    [InlineData(Language.Portuguese)]
    [InlineData(Language.German)]
    [InlineData(Language.Arabic)]
    [InlineData(Language.Japanese)]
    [InlineData(Language.Russian)]
    [InlineData(Language.Turkish)]
    public void No_dialog_has_a_text_that_leaves_its_place(Language language)
    {
        QVLocaleHandler.Instance.ChangeLocale(language);
        Script.Parse(["0 resize 960 720"]).Play();
        int opened = 0;
        for (; ; opened++)
        {
            // Loading again gives each dialog a fresh scene, but also makes new buttons, so the
            // list is built again in each round. The last round only finds that no button is left.
            Scenes.Load(DialogGallery.Scene);
            Frames(3);
            var buttons = Scenes.FindNamed("Screen")!.Children.Where(static thing => thing.Name.StartsWith("Open", StringComparison.Ordinal)).ToList();
            if (opened == buttons.Count) break;
            buttons[opened].Get<QVPfUISimpleButton>()!._btnNormal!.Click();
            Frames(60);
            Assert.Empty(Labels().Where(static label => !Fits(label)).Select(label => $"{buttons[opened].Name}: {label}"));
        }
        // Without this the test would pass when no button is found, since the loop would end at
        // once.
        Assert.True(opened > 20);
    }

    /// <summary>
    /// Kept roots outlive a scene change and are searched too. Empty or inactive labels and those
    /// without a rectangle cannot be judged.
    /// </summary>
    static IEnumerable<Label> Labels() => Scenes.Current.Roots.Concat(Scenes.Kept.Roots).Where(static root => root.IsActive)
        .SelectMany(static root => root.GetAllBelow<Label>()).Where(static label => label.Text != "" && label.Object is { IsActive: true, Rectangle: not null });

    /// <summary>A line is a little higher than its letters.</summary>
    static bool Fits(Label label)
    {
        var (text, room) = (label.TextSize, label.Object.Rectangle!.Size);
        // A room of 100 by 20 takes a text of up to 101 by 26.
        return text.X <= room.X + 1 && text.Y <= room.Y * 1.25f + 1;
    }
}
