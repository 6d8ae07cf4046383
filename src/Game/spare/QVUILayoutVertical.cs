/*
 * Stacks the switched-on children that have a rectangle from top to bottom, in child order, with
 * the column centred on its own origin.
 */
using Engine;

namespace Game;

/// <summary>A centred column of children, each with its own height.</summary>
public sealed class QVUILayoutVertical : Component
{
    public float _heightGap = 32;

    public void RefreshLayout()
    {
        // Begins at minus one gap because n children have n - 1 gaps: two of height 100 make 232.
        float whole = -_heightGap;
        foreach (var child in Object.Children)
            if (child is { IsSwitchedOn: true, Rectangle: { } area }) whole += area.Size.Y + _heightGap;
        float y = whole / 2;
        foreach (var child in Object.Children)
        {
            if (child is not { IsSwitchedOn: true, Rectangle: { } area }) continue;
            float height = area.Size.Y;
            child.LocalPosition = new(0, y - height / 2, 0);
            y -= height + _heightGap;
        }
    }
}
