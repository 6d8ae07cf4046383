/*
 * Reduces directions to axes and finds where the way between two points mainly leads. The
 * overloads compare the absolute parts to choose an axis, then Signed chooses its end by the sign.
 * Points that nearly coincide give None.
 */
using System.Numerics;

namespace Game;

public static partial class QVDirectionType
{
    public enum QVDirectionSimple2D { None = 0, Horizontal = 1, Vertical = 2 }
    public enum QVDirectionSimple3D { None = 0, X = 1, Y = 2, Z = 3 }

    /// <summary>
    /// Compared with a squared length, so it stands for a distance of about 0.00001.
    /// </summary>
    const float SamePlace = 1e-10f;

    public static QVDirectionSimple3D DirectionToSimple3D(QVDirection dir) => dir switch
    {
        QVDirection.Up or QVDirection.Down => QVDirectionSimple3D.Y,
        QVDirection.Left or QVDirection.Right => QVDirectionSimple3D.X,
        QVDirection.Forward or QVDirection.Backward => QVDirectionSimple3D.Z,
        _ => QVDirectionSimple3D.None,
    };

    /// <summary>
    /// Forward and Backward have no axis on a plane and give None.
    /// </summary>
    public static QVDirectionSimple2D DirectionToSimple2D(QVDirection dir) => dir switch
    {
        QVDirection.Up or QVDirection.Down => QVDirectionSimple2D.Vertical,
        QVDirection.Left or QVDirection.Right => QVDirectionSimple2D.Horizontal,
        _ => QVDirectionSimple2D.None,
    };

    public static bool IsMovingDirectionHorizontal(QVDirection dir) => dir is QVDirection.Left or QVDirection.Right;
    public static bool IsMovingDirectionVertical(QVDirection dir) => dir is QVDirection.Up or QVDirection.Down;
    public static bool IsMovingDirectionForwardBackward(QVDirection dir) => dir is QVDirection.Forward or QVDirection.Backward;

    /// <summary>The axis with the longest way; x wins over y and y over z when they are equal.</summary>
    public static QVDirection MovingDirectionOf(Vector3 from, Vector3 to)
    {
        var way = to - from;
        if (way.LengthSquared() < SamePlace) return QVDirection.None;
        var far = Vector3.Abs(way);
        // For a way of (3,-3,1) x and y tie at 3; x is asked first and is positive, so the result
        // is Right.
        if (far.X >= far.Y && far.X >= far.Z) return Signed(way.X, QVDirection.Right, QVDirection.Left);
        return far.Y >= far.Z ? Signed(way.Y, QVDirection.Up, QVDirection.Down) : Signed(way.Z, QVDirection.Forward, QVDirection.Backward);
    }

    /// <summary>On a plane y wins when both ways are equal.</summary>
    public static QVDirection MovingDirectionOf(Vector2 from, Vector2 to)
    {
        var way = to - from;
        if (way.LengthSquared() < SamePlace) return QVDirection.None;
        // The strict comparison leaves a tie to y: (2,-2) is Down, while the same way in space
        // would be Right.
        return MathF.Abs(way.X) > MathF.Abs(way.Y) ? Signed(way.X, QVDirection.Right, QVDirection.Left) : Signed(way.Y, QVDirection.Up, QVDirection.Down);
    }

    /// <summary>
    /// Cells are turned into vectors so that ties follow the rule of the plane.
    /// </summary>
    public static QVDirection MovingDirectionOf((int X, int Y) from, (int X, int Y) to) => MovingDirectionOf(new Vector2(from.X, from.Y), new Vector2(to.X, to.Y));

    /// <summary>
    /// Zero and NaN pass neither comparison and give None.
    /// </summary>
    static QVDirection Signed(float way, QVDirection ahead, QVDirection back) => way > 0 ? ahead : way < 0 ? back : QVDirection.None;
}
