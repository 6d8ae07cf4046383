using System.Numerics;
using Engine;

namespace Game;

/// <summary>The game's name in big friendly letters, a picture for each word.</summary>
static class Logo
{
    /// <summary>A word, and where its middle stands on the logo in units of the screen.</summary>
    public readonly record struct Word(Sprite Sprite, Vector2 Place, Vector2 Size);

    // Drawn finer than shown, so that it stays crisp on large screens.
    const float Fineness = 2;
    const int Margin = 60;

    static readonly Lazy<Word[]> words = new(static () =>
    [
        Draw("Farm", 250, new(-140, 120), 0xa4e05c, 0x4fae45, bend: 5, lean: -4),
        Draw("to", 130, new(260, 105), 0xff9a7e, 0xe8463f, bend: 0, lean: 8),
        Draw("Table", 290, new(55, -115), 0xffd257, 0xf4702e, bend: 5, lean: -4),
    ]);

    public static Word[] Words => words.Value;

    /// <summary>Letters that dance a little on a bow, with a white rim, a dark edge below and a gleam above.</summary>
    static Word Draw(string text, float height, Vector2 place, uint high, uint low, float bend, float lean)
    {
        float size = height * Fineness, unit = size / 100, width = Fonts.Shape(text).Width * size;
        int pixelWidth = (int)(width + 2 * Margin * Fineness), pixelHeight = (int)(size + 2 * Margin * Fineness);
        var letters = Outline.Of(Fonts.Letters(text, size).Select(one =>
        {
            // Highest in the middle, the ends turned outwards.
            float part = (one.X + size * 0.25f) / width * 2 - 1;
            return one.Letter.Turned(part * bend)
                .Moved(one.X + Margin * Fineness, size * 0.82f + Margin * Fineness + part * part * bend * size * 0.012f);
        })).Turned(lean * 0.5f, new(pixelWidth / 2f, pixelHeight / 2f));

        using var pen = new Pen(pixelWidth, pixelHeight);
        pen.Fill(letters.Moved(0, 6 * unit), 22 * unit, Colour.Of(0x6b3f2a));
        pen.Fill(letters, 22 * unit, Colour.Of(0x8a5233));
        pen.Fill(letters, 11 * unit);
        pen.Fill(letters, Colour.Of(high), Colour.Of(low));
        // The gleam: the upper rim of each letter.
        pen.Fill(letters.Without(letters.Moved(0, 3.5f * unit)), colour: Colour.White.WithCover(0.6f));
        return new(new Sprite(text, pen.ToPicture(text)), place, new Vector2(pixelWidth, pixelHeight) / Fineness);
    }

    /// <summary>Hangs the words into an area of the screen.</summary>
    public static Image[] Hang(SceneObject parent, Vector2 place, Vector2 offset, float scale = 1)
    {
        var logo = parent.Area("Logo", place, offset, new(900, 560)).KeepsSides();
        logo.LocalScale = new(scale);
        return Array.ConvertAll(Words, word => logo.Area(word.Sprite.Name, Look.Middle, word.Place, word.Size).Add<Image>(image => image.Sprite = word.Sprite));
    }
}
