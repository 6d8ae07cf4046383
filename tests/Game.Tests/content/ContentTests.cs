using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

/// <summary>What the game brings, against what its rules ask of it.</summary>
public sealed class ContentTests : GameTest
{
    // Numbers that nothing uses yet. One goes from here when its template is there.
    static readonly HashSet<Key> unused =
    [
        // Interface effects
        Key.QVPfUIEffectEnergyCollectedBend,
        // Screens
        Key.QVPfUIGoal, Key.QVPfUIDialogDailyQuest,
        Key.QVPfUIMenuInMachine, Key.QVPfUIFillTrayByRV,
    ];

    [Fact]
    public void Every_template_that_is_due_is_there()
    {
        var missing = ContentCheck.MissingTemplates().Where(static key => !unused.Contains(key)).ToList();
        Assert.True(missing.Count == 0, $"no template for {string.Join(", ", missing)}");
        var done = unused.Except(ContentCheck.MissingTemplates()).ToList();
        Assert.True(done.Count == 0, $"a template for {string.Join(", ", done)}");
    }

    [Fact]
    public void Every_template_can_be_handed_out_by_the_pool()
    {
        var missing = ContentCheck.TemplatesWithoutClass();
        Assert.True(missing.Count == 0, $"no class on {string.Join(", ", missing)}");
    }

    [Fact]
    public void Nothing_is_missing_from_templates_texts_icons_and_data()
    {
        // Who misses a part stumbles over it at once, and could not say which.
        Log.Throws = false;
        var gaps = ContentCheck.All(QVStaticData.Instance!);
        Assert.True(gaps.Count == 0, "\n" + string.Join('\n', gaps.Select(static gap => $"{gap.Where,-50} {gap.What}")));
    }

    [Fact]
    public void Every_scene_opens_without_a_complaint()
    {
        var empty = new HashSet<ContentCheck.Gap>();
        foreach (string scene in Scenes.Names.ToList())
        {
            Scenes.Load(scene);
            Frames(5);
            Assert.True(Log.Lines.Count == 0, $"{scene}: {string.Join('\n', Log.Lines)}");
            if (!scene.StartsWith("gallery", StringComparison.Ordinal))
                empty.UnionWith(Scenes.Current.Roots.SelectMany(root => ContentCheck.EmptyFields(root, scene)));
        }
        Assert.True(empty.Count == 0, string.Join('\n', empty));
    }
}
