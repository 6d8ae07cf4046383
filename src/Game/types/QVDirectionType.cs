/*
 * Steps a placed thing through quarter turns and turns the chosen step into a quaternion. The two
 * stepping methods only pick the next enum value; RotationOf applies it to a base rotation.
 */
using System.Numerics;

namespace Game;

/// <summary>The four ways in which a placed thing can face, and directions of movement.</summary>
public static partial class QVDirectionType
{
    public enum QVRotation { None = 0, Rotation0 = 1001, Rotation90 = 2001, Rotation180 = 3001, Rotation270 = 4001 }
    public enum QVDirection { None = 0, Up = 1, Down = 2, Left = 3, Right = 4, Forward = 5, Backward = 6 }

    /// <summary>
    /// None counts as Rotation0, so the first step from either gives Rotation90, and four steps
    /// from Rotation0 lead back to it.
    /// </summary>
    public static QVRotation RotateTypeRotate(QVRotation type) => type switch
    {
        QVRotation.None or QVRotation.Rotation0 => QVRotation.Rotation90,
        QVRotation.Rotation90 => QVRotation.Rotation180,
        QVRotation.Rotation180 => QVRotation.Rotation270,
        QVRotation.Rotation270 => QVRotation.Rotation0,
        _ => QVRotation.None,
    };

    /// <summary>
    /// Undoes RotateTypeRotate, except that None comes back as Rotation0: None to Rotation90 to
    /// Rotation0.
    /// </summary>
    public static QVRotation RotateTypeInverseRotate(QVRotation type) => type switch
    {
        QVRotation.None or QVRotation.Rotation0 => QVRotation.Rotation270,
        QVRotation.Rotation90 => QVRotation.Rotation0,
        QVRotation.Rotation180 => QVRotation.Rotation90,
        QVRotation.Rotation270 => QVRotation.Rotation180,
        _ => QVRotation.None,
    };

    /// <summary>
    /// The order of the product matters: the turn is applied first and the base after it, so the
    /// thing turns within the frame of its base. None and Rotation0 leave the base as it is.
    /// </summary>
    public static Quaternion RotationOf(Quaternion baseRotation, QVRotation type) => type switch
    {
        QVRotation.Rotation90 => baseRotation * Engine.Maths.Euler(0, 90, 0),
        QVRotation.Rotation180 => baseRotation * Engine.Maths.Euler(0, 180, 0),
        QVRotation.Rotation270 => baseRotation * Engine.Maths.Euler(0, 270, 0),
        _ => baseRotation,
    };
}
