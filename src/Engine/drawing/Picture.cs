namespace Engine;

/// <summary>Pixels in memory: red, green, blue and cover, colours already multiplied by their cover, the top row first.</summary>
public sealed class Picture(string name, int width, int height, byte[]? pixels = null)
{
    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;
    public byte[] Pixels { get; } = pixels ?? new byte[width * height * 4];
}
