using System.Numerics;

namespace Engine;

/// <summary>What is below this element shows only inside its area.</summary>
public sealed class RectangleMask : Component
{
    /// <summary>What is hidden along the left, low, right and high edge.</summary>
    public Vector4 Padding { get; set; }

    internal (Vector2 Low, Vector2 High) AreaOf(Rectangle own) => (own.Low + new Vector2(Padding.X, Padding.Y), own.High - new Vector2(Padding.Z, Padding.W));
}
