namespace Engine;

/// <summary>What is below this element shows only inside its area.</summary>
public sealed class RectangleMask : Component;
