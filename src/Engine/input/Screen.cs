namespace Engine;

/// <summary>
/// The virtual screen: 1080 units high, as wide as the window's shape asks, from the bottom left corner; in a narrow window higher.
/// Pointers, projected points and interface positions are all in its units; only the renderer knows pixels.
/// </summary>
public static class Screen
{
    // The dialogs fit side to side on an upright screen, too, and in half of a wide one.
    const float LeastWidth = 1440;

    public static float Height => MathF.Max(1080, LeastWidth * PixelHeight / PixelWidth);
    public static float Width => Height * PixelWidth / PixelHeight;
    public static int PixelWidth { get; private set; } = 1280;
    public static int PixelHeight { get; private set; } = 720;
    public static float PixelsPerUnit => PixelHeight / Height;

    /// <summary>The part of the width that no notch and no round corner covers, from 0 to 1.</summary>
    public static (float From, float To) SafeArea { get; set; } = (0, 1);

    /// <summary>The player reads from right to left: elements that follow the reading change sides.</summary>
    public static bool BeginsRight { get; set; }

    /// <summary>The window has another size.</summary>
    public static event Action? Resized;

    internal static void Resize(int width, int height)
    {
        (width, height) = (Math.Max(width, 1), Math.Max(height, 1));
        if ((width, height) == (PixelWidth, PixelHeight)) return;
        (PixelWidth, PixelHeight) = (width, height);
        Resized?.Invoke();
    }

    internal static void Reset(int width, int height) => (PixelWidth, PixelHeight, SafeArea, BeginsRight, Resized) = (width, height, (0, 1), false, null);
}
