using System.Numerics;
using Engine;

namespace Game;

/// <summary>Carries the camera slowly to and fro before the store, which stays on the right side of the picture.</summary>
sealed class TitleFlight : Component
{
    static readonly Vector3 around = new(0, 2.4f, 3);
    // Metres, degrees and seconds.
    const float Distance = 22, Height = 4.5f, Rise = 1.5f, Swing = 34, Round = 70, Aside = 14;

    protected override void OnCreate() => OnFrame();

    protected override void OnFrame()
    {
        float turn = (float)(Time.UnscaledSeconds % Round / Round) * MathF.Tau, heading = Maths.ToRadians(Swing * MathF.Sin(turn) - 8);
        var eye = around + new Vector3(MathF.Sin(heading) * Distance, Height + Rise * MathF.Cos(turn * 2), -MathF.Cos(heading) * Distance);
        Object.SetPose(eye, Maths.Euler(0, -Aside, 0) * Maths.LookRotation(around - eye));
    }
}
