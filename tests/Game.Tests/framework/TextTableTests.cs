using Engine;

namespace Game.Tests.Framework;

public class TextTableTests
{
    [Fact]
    public void Every_text_is_there_in_every_language_and_fits()
    {
        foreach (var font in Directory.GetFiles(ContentFiles.PathOf("fonts"), "*.ttf").Order()) Fonts.Add(font);
        Assert.Equal(10, GameTexts.Languages.Count);
        var problems = TextCheck.Problems([.. GameTexts.Languages], GameTexts.All.Values);
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }
}
