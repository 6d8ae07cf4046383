/*
 * Places the switched-on children in local space, either in the cells of a flat grid or around a
 * circle. DoLayout picks the method and its values from the fields; both layouts can also be
 * called directly with other values, though the circle still takes its facing from
 * _circleSpreadLookOutward. Nothing here calls DoLayout, so it has to be called again when
 * children come, go or are switched.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Places the children of a thing of the world on a flat grid or on a circle.</summary>
public sealed class QVUtilLayoutHelper : Component
{
    public enum QVLayoutMethod { Layout_Rectangle = 0, Layout_SpreadCircle = 1 }

    /// <summary>Its own object without another.</summary>
    public SceneObject? _parent;
    public QVLayoutMethod _layoutMethod;
    public bool _reverseOrder, _rectangleResetLocalRotation = true, _circleSpreadEvenly = true, _circleSpreadLookOutward = true;
    public int _rectangleCountX = 4, _rectangleCountY = 4;
    public float _rectangleWidth = 1, _rectangleDepth = 1, _circleSpreadAngle = 30, _circleSpreadRadius = 1;

    /// <summary>
    /// Even spreading divides the full turn by the number of children, so 8 stand 45 degrees apart;
    /// the lower limit of 1 avoids a division by zero.
    /// </summary>
    public void DoLayout()
    {
        if (_layoutMethod == QVLayoutMethod.Layout_Rectangle)
            LayoutRectangle(_rectangleCountX, _rectangleCountY, _rectangleWidth, _rectangleDepth, _rectangleResetLocalRotation, _reverseOrder);
        else LayoutCircle(_circleSpreadEvenly ? 360f / Math.Max(_Children(false).Count, 1) : _circleSpreadAngle, _circleSpreadRadius, _reverseOrder);
    }

    /// <summary>Row by row from the far left; those without a cell stay where they are.</summary>
    public void LayoutRectangle(int countX, int countY, float width, float depth, bool resetLocalRotation, bool reverseOrder)
    {
        if (countX <= 0 || countY <= 0) return;
        var children = _Children(reverseOrder);
        for (int i = 0; i < Math.Min(children.Count, countX * countY); i++)
        {
            // The grid is centred on the parent. With 4 by 4 cells of size 1, index 5 falls into
            // column 1 and row 1, which is (-0.5, 0, 0.5).
            children[i].LocalPosition = new((i % countX - (countX - 1) / 2f) * width, 0, ((countY - 1) / 2f - i / countX) * depth);
            if (resetLocalRotation) children[i].LocalRotation = Quaternion.Identity;
        }
    }

    /// <summary>Begins straight ahead.</summary>
    public void LayoutCircle(float angle, float radius, bool reverseOrder)
    {
        var children = _Children(reverseOrder);
        for (int i = 0; i < children.Count; i++)
        {
            // 90 degrees points along +Z. With steps of 30 and radius 1 the second child stands at
            // 120 degrees, or about (-0.5, 0, 0.87).
            float turn = 90 + i * angle;
            var (sin, cos) = MathF.SinCos(Maths.ToRadians(turn));
            children[i].LocalPosition = new(cos * radius, 0, sin * radius);
            // Towards the middle of the circle.
            children[i].LocalRotation = _circleSpreadLookOutward ? Maths.Euler(0, -90 - turn, 0) : Quaternion.Identity;
        }
    }

    List<SceneObject> _Children(bool reversed)
    {
        // ToList makes a new list, so reversing it does not touch the order of the parent's own
        // children.
        var children = (_parent ?? Object).Children.Where(static child => child.IsSwitchedOn).ToList();
        if (reversed) children.Reverse();
        return children;
    }
}
