/*
 * Checks that the text table lists its languages in the order of the game's own list, and that the
 * text check reports translation mistakes. Each case pairs one English text with one faulty German
 * text.
 */
namespace Game.Tests.Framework;

public class TextTableTests : GameTest
{
    [Fact]
    public void The_table_has_every_language_in_its_place() =>
        Assert.Equal(QVLocaleHandler.GetAllLanguages().Select(language => language.ToString()), GameTexts.Languages);

    [Theory]
    [InlineData("", "missing")]
    [InlineData("Schon da", "has nothing where English has {0}")]
    [InlineData("{0} {1}", "has {0} {1} where English has {0}")]
    [InlineData("<#ff0000>{0}</color> da", "has <#ff0000> </color> {0} where English has {0}")]
    [InlineData("{0} ก da", "no font has ก")]
    [InlineData("{0} bereit !", "a line could begin with !")]
    [InlineData("{0} sind die Geschwindigkeitsbegrenzungen", "too long for a Title")]
    public void The_check_finds_what_a_translator_got_wrong(string german, string problem)
    {
        var text = new GameText("Ready", TextPlace.Title, ["{0} ready", german]);
        // Assert.Single also demands that a mistake is reported once and brings no further
        // problems with it.
        Assert.StartsWith($"Ready, German: {problem}", Assert.Single(TextCheck.Problems(["English", "German"], [text])));
    }
}
