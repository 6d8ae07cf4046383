/*
 * Reads the words of the command line into one Settings object. Parse goes from left to right and
 * offers each word, with the one after it, to TryTake, which stores the value and tells whether
 * the second word was used up. Unknown names and unusable values all end in a FormatException that
 * names them. A repeated option replaces the earlier value.
 */
using System.Globalization;

namespace Engine.Desktop;

/// <summary>What the program was started with. Players need none of it; tests and pictures do.</summary>
public sealed record Settings
{
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public bool HasSize { get; private set; }
    public string? Saves { get; private set; }
    public int? Seed { get; private set; }
    public string? Scene { get; private set; }
    public string? Language { get; private set; }
    public DateTime? Utc { get; private set; }
    public int Fps { get; private set; } = 60;
    public bool IsFast { get; private set; }
    public bool IsHeadless { get; private set; }
    public string? Script { get; private set; }

    public static Settings Parse(string[] words)
    {
        var settings = new Settings();
        for (int i = 0; i < words.Length; i++)
        {
            // The last word gets an empty value, which options that need one refuse.
            string name = words[i], value = i + 1 < words.Length ? words[i + 1] : "";
            try
            {
                if (!settings.TryTake(name, value, out bool takesValue)) throw new FormatException();
                if (takesValue) i++;
            }
            catch (Exception error) when (error is FormatException or OverflowException)
            {
                throw new FormatException($"can't use {name} {value}".TrimEnd());
            }
        }
        return settings;
    }

    bool TryTake(string name, string value, out bool takesValue)
    {
        takesValue = true;
        switch (name)
        {
            case "--size":
                // "800x600" gives 800 and 600. "800" alone is read as both sides without an error,
                // and the check of the length then refuses it.
                var size = value.Split('x');
                (Width, Height, HasSize) = (Whole(size[0]), Whole(size[^1]), true);
                return size.Length == 2 && Width > 0 && Height > 0;
            case "--saves": Saves = value; return value != "";
            case "--seed": Seed = Whole(value); return true;
            case "--scene": Scene = value; return value != "";
            case "--language": Language = value; return value != "";
            case "--utc":
                // A time without a zone counts as UTC; one with a zone is converted, so
                // 12:00+02:00 becomes 10:00.
                Utc = DateTime.Parse(value, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal);
                return true;
            case "--fps": Fps = Whole(value); return Fps > 0;
            case "--script": Script = value; return value != "";
        }
        // From here on the names stand alone, and Parse must not skip the next word.
        takesValue = false;
        switch (name)
        {
            case "--fast": IsFast = true; return true;
            case "--headless": IsHeadless = true; return true;
            default: return false;
        }
    }

    static int Whole(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
