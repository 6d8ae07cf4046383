namespace Engine;

/// <summary>The element is as wide or high as its content.</summary>
public sealed class FitContent : Component
{
    public bool Width { get; set; }
    public bool Height { get; set; }
}
