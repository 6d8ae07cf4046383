using System.Text;
using Engine;

namespace Game.Tests.Framework;

public class TextOrderTests : GameTest
{
    static readonly string[] signs = [.. "Open24510%$()#+".Select(static sign => sign.ToString())];

    /// <summary>What stands on the screen from left to right; a star for anything but the signs above.</summary>
    static string Seen(string text)
    {
        var seen = new StringBuilder();
        foreach (var glyph in Fonts.Shape(text).Glyphs)
        {
            string sign = signs.FirstOrDefault(sign => Fonts.Shape(sign).Glyphs[0] is var own && (own.Font, own.Id) == (glyph.Font, glyph.Id)) ?? "*";
            if (sign != "*" || !seen.ToString().EndsWith('*')) seen.Append(sign);
        }
        return seen.ToString();
    }

    [Theory]
    [InlineData("Open 24", "Open*24")]
    [InlineData("افتح 24 (Open)", "(Open)*24*")]
    [InlineData("السعر $5", "$5*")]
    [InlineData("100% جديد", "*100%")]
    [InlineData("الطلب #0012", "#0012*")]
    [InlineData("#12 +$5 جديد", "*+$5*#12")]
    public void Words_and_numbers_stand_in_the_order_of_their_script(string text, string seen) => Assert.Equal(seen, Seen(text));

    [Fact]
    public void The_space_before_a_number_lies_on_the_side_from_which_one_reads()
    {
        // From the left: the number, its space, and the rest.
        var number = new TextBlock("قمح <#f39a1f>x4</color> 0%", 10, 0, 0).Pieces[0].Line;
        Assert.Equal(Fonts.Shape("0").Glyphs[0].Id, number.Glyphs[0].Id);
    }
}
