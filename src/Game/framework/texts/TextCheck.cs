using System.Text.RegularExpressions;
using Engine;

namespace Game;

/// <summary>
/// Looks for what is wrong in the text table: texts that are missing, other placeholders than in English, letters that no
/// font has, marks that could begin a line, and texts too long for their place. It measures with the fonts that are loaded.
/// </summary>
public static partial class TextCheck
{
    // What a filled placeholder may look like, to measure with.
    const string Filling = "Mmmmm";

    /// <summary>The room at each place on the virtual screen: the letters' size, the width and how many lines there are.</summary>
    static (float Size, float Width, int Lines) RoomOf(TextPlace place) => place switch
    {
        TextPlace.Name => (28, 300, 2),
        TextPlace.Button => (32, 260, 1),
        TextPlace.Title => (44, 620, 1),
        TextPlace.Line => (30, 420, 2),
        TextPlace.Toast => (40, 900, 2),
        TextPlace.Speech => (30, 340, 3),
        _ => (30, 620, 4),
    };

    [GeneratedRegex(@"\{[^}]*\}|</?[#a-z][^>]*>")]
    private static partial Regex Marks();

    // French sets a space before them, which must be U+00A0.
    [GeneratedRegex(" [!?:;»…]")]
    private static partial Regex LooseMark();

    /// <summary>One line for each problem; none when all is well.</summary>
    public static List<string> Problems(IReadOnlyList<string> languages, IEnumerable<GameText> texts)
    {
        var problems = new List<string>();
        foreach (var text in texts)
        {
            string marks = MarksOf(text.Languages[0]);
            for (int i = 0; i < languages.Count; i++)
            {
                string words = text.Languages[i];
                void Tell(string problem) => problems.Add($"{text.Key}, {languages[i]}: {problem}");

                if (string.IsNullOrWhiteSpace(words))
                {
                    Tell("missing");
                    continue;
                }
                if (MarksOf(words) is var own && own != marks) Tell($"has {own} where English has {marks}");
                foreach (var letter in words.EnumerateRunes())
                    if (letter.Value != '\n' && !Fonts.Has(letter)) Tell($"no font has {letter}");
                if (LooseMark().Match(words) is { Success: true } loose) Tell($"a line could begin with {loose.Value[1]}");
                var (size, width, lines) = RoomOf(text.Place);
                var block = new TextBlock(Marks().Replace(words, mark => mark.Value[0] == '{' ? Filling : ""), size, width, 0);
                if (block.Lines > lines || block.CutsWord) Tell($"too long for a {text.Place}: \"{words}\"");
            }
        }
        return problems;
    }

    /// <summary>Placeholders, whatever their format, and colour marks, each as often as it is there.</summary>
    static string MarksOf(string text) =>
        Marks().Matches(text) is { Count: > 0 } marks ? string.Join(' ', marks.Select(static mark => mark.Value.Split(':')[0]).Order(StringComparer.Ordinal)) : "nothing";
}
