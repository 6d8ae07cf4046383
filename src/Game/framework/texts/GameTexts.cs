using Engine;

namespace Game;

/// <summary>Where a text stands, which limits its length.</summary>
public enum TextPlace { Name, Button, Title, Line, Toast, Speech, Paragraph }

/// <summary>One text in all languages.</summary>
public sealed record GameText(string Key, TextPlace Place, string[] Languages);

/// <summary>
/// All texts of the game, from one table that any spreadsheet opens: the key, the place, a column for each language in the
/// order of <see cref="QVLocaleHandler.QVLanguageType"/>, and a note. It is read once and never changes.
/// </summary>
public static class GameTexts
{
    const string File = "texts/texts.tsv";
    const int ColumnsBefore = 2, ColumnsBehind = 1;

    static readonly Lazy<(string[] Languages, Dictionary<string, GameText> Texts)> table = new(static () =>
        Read(ContentFiles.ReadText(File) ?? throw new InvalidDataException($"{File} is missing")));

    /// <summary>The languages by their English names.</summary>
    public static IReadOnlyList<string> Languages => table.Value.Languages;
    public static IReadOnlyDictionary<string, GameText> All => table.Value.Texts;

    /// <summary>None when the table lacks the key or the language.</summary>
    public static string? Find(string key, int language) =>
        table.Value.Texts.TryGetValue(key, out var text) && language >= 0 && language < text.Languages.Length ? text.Languages[language] : null;

    /// <summary>Reads a table; of two lines with one key the first counts. Missing cells are empty texts.</summary>
    public static (string[] Languages, Dictionary<string, GameText> Texts) Read(string table)
    {
        var texts = new Dictionary<string, GameText>();
        string[]? head = null;
        foreach (var line in table.AsSpan().EnumerateLines())
        {
            if (line.IsWhiteSpace()) continue;
            var cells = line.ToString().Split('\t');
            if (head is null)
            {
                head = cells;
                continue;
            }
            Array.Resize(ref cells, head.Length);
            cells = Array.ConvertAll(cells, Unquoted);
            if (!Enum.TryParse<TextPlace>(cells[1], ignoreCase: true, out var place)) Log.Write($"{File}: {cells[0]} has no place called {cells[1]}");
            if (!texts.TryAdd(cells[0], new(cells[0], place, cells[ColumnsBefore..^ColumnsBehind]))) Log.Write($"{File}: {cells[0]} is there twice");
        }
        // A copy that broke off ends within a line. Some spreadsheets leave only the last line's end out.
        if (head is null || !table.EndsWith('\n') && table.AsSpan(table.LastIndexOf('\n') + 1).Count('\t') < head.Length - 1)
            throw new InvalidDataException($"{File} is not complete");
        return (head[ColumnsBefore..^ColumnsBehind], texts);
    }

    // Spreadsheets put a cell with quotation marks into quotation marks and double its own.
    static string Unquoted(string? cell) =>
        cell is ['"', .. var inner, '"'] ? inner.Replace("\"\"", "\"", StringComparison.Ordinal) : cell?.Trim(' ') ?? "";

    /// <summary>Fills {0}, {1} and so on. A text whose placeholders are wrong is shown as it is.</summary>
    public static string Fill(string text, params ReadOnlySpan<object?> values)
    {
        try { return string.Format(System.Globalization.CultureInfo.InvariantCulture, text, values); }
        catch (FormatException) { return text; }
    }
}
