using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

/// <summary>What the game brings, against what its rules ask of it.</summary>
public sealed class ContentTests : GameTest
{
    // Templates that come with the parts of the game that use them. A line goes when its last one is there.
    static readonly (Key First, Key Last)[] awaited =
    [
        (Key.QVPfCustomerChatDialog, Key.QVPfCustomerChatDialog),
        (Key.QVPfVisualEffectEntityFly, Key.QVPfVisualEffectEntityFly),
        (Key.QVPfUIEffectToastMessage, Key.EffectEnd),
        (Key.UIBegin, Key.UIEnd),
        (Key.TutorialBegin, Key.TutorialEnd),
    ];

    public ContentTests() => GameContent.Register();

    [Fact]
    public void Every_template_that_is_due_is_there()
    {
        var missing = ContentCheck.MissingTemplates().Where(static key => !awaited.Any(range => key >= range.First && key <= range.Last)).ToList();
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }

    [Fact]
    public void Nothing_is_missing_from_templates_texts_icons_and_data()
    {
        var gaps = ContentCheck.All(QVStaticData.Build().Get<QVStaticData>()!);
        Assert.True(gaps.Count == 0, "\n" + string.Join('\n', gaps.Select(static gap => $"{gap.Where,-50} {gap.What}")));
    }

    [Fact]
    public void Every_scene_opens_without_a_complaint()
    {
        foreach (string scene in Scenes.Names.ToList())
        {
            Scenes.Load(scene);
            Frames(5);
            Assert.True(Log.Lines.Count == 0, $"{scene}: {string.Join('\n', Log.Lines)}");
        }
    }
}
