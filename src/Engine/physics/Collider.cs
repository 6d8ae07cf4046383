namespace Engine;

/// <summary>A shape that rays, bodies and triggers meet.</summary>
public abstract class Collider : Component;
