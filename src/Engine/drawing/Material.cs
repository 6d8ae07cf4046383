namespace Engine;

/// <summary>How a part of a mesh is drawn: named colours, numbers and textures. Shared unless copied.</summary>
public sealed class Material(string name)
{
    public string Name { get; } = name;
    public Dictionary<string, Colour> Colours { get; } = [];
    public Dictionary<string, float> Numbers { get; } = [];

    public Material Copy()
    {
        var copy = new Material(Name);
        foreach (var (key, colour) in Colours) copy.Colours[key] = colour;
        foreach (var (key, number) in Numbers) copy.Numbers[key] = number;
        return copy;
    }
}
