/*
 * Rounds the chosen axes of a position to whole steps and leaves the others as they are. _Snap
 * counts the steps, rounds the count and multiplies back: 0.47 is 2.35 steps, so nearest and down
 * give 0.4 and up gives 0.6.
 */
using System.Numerics;

namespace Game;

/// <summary>Places on a grid of 0.2 m.</summary>
public static class QVGridMap
{
    public const float StepSize = 0.2f;

    public static Vector3 SnapToNearest(Vector3 pos, bool x, bool y, bool z) => _Snap(pos, x, y, z, static steps => MathF.Round(steps));
    public static Vector3 SnapDown(Vector3 pos, bool x, bool y, bool z) => _Snap(pos, x, y, z, MathF.Floor);
    public static Vector3 SnapUp(Vector3 pos, bool x, bool y, bool z) => _Snap(pos, x, y, z, MathF.Ceiling);

    static Vector3 _Snap(Vector3 pos, bool x, bool y, bool z, Func<float, float> round) =>
        new(x ? round(pos.X / StepSize) * StepSize : pos.X, y ? round(pos.Y / StepSize) * StepSize : pos.Y, z ? round(pos.Z / StepSize) * StepSize : pos.Z);
}
