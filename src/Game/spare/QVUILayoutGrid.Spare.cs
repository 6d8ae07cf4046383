/*
 * Lets others read the layout size that the grid holds.
 */
using System.Numerics;

namespace Game;

public sealed partial class QVUILayoutGrid
{
    public Vector2 GetLayoutSize() => _layoutSize;
}
