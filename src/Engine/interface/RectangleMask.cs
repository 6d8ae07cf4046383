using System.Numerics;

namespace Engine;

/// <summary>What is below this element shows only inside its area.</summary>
public sealed class RectangleMask : Component
{
    /// <summary>What is hidden along the left, low, right and high edge; left and right change with the reading.</summary>
    public Vector4 Padding { get; set; }

    internal (Vector2 Low, Vector2 High) AreaOf(Rectangle own)
    {
        var (left, right) = own.IsMirrored ? (Padding.Z, Padding.X) : (Padding.X, Padding.Z);
        return (own.Low + new Vector2(left, Padding.Y), own.High - new Vector2(right, Padding.W));
    }
}
