using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Turns to the camera over somebody's head, and shrinks when the camera comes near: it would fill the view. Before it could slide under what
/// stands on the screen, the clock and the money above and the next task at the side, it is gone.
/// </summary>
sealed class SignOverHead : Component
{
    const float WholeFrom = 4, GoneAbove = Screens.BelowClock + 8, GoneBesideTask = Screens.BesideGoal + 80, GoneAboveTask = Screens.BelowGoal + 30, Shrinks = 40;
    // Units of the screen; and the part of the way to the thing at which its sign hangs before it.
    const float FarthestDown = 800, Before = 0.55f;

    /// <summary>Where it would be gone one sees it before the thing, as long as one does not work there.</summary>
    public bool ComesDown { get; set; }

    Vector3 _home;
    float _wholeScale;

    protected override void OnCreate() => (_home, _wholeScale) = (Object.LocalPosition, Object.LocalScale.X);

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;
        if (ComesDown) Object.LocalPosition = _home;
        var away = (Object.Position - camera.Object.Position) with { Y = 0 };
        Object.Rotation = Maths.LookRotation(away);
        var place = camera.ToScreen(Object.Position);
        float fromTop = Screen.Height - place.Y, fromSide = Screen.BeginsRight ? Screen.Width - place.X : place.X;
        float free = MathF.Min(fromTop - GoneAbove, MathF.Max(fromTop - GoneAboveTask, fromSide - GoneBesideTask));
        float size = MathF.Min(away.Length() / WholeFrom, 1);
        if (ComesDown && free < Shrinks && place.Z > 0 && (size < 1 || fromTop > 0) && _IsSeenFrom(camera.Object.Position)
            && AfxGlobal.GetControllerGame()?.MainPlayerRef?.Workplace is null)
        {
            float down = MathF.Min(Shrinks - free, FarthestDown);
            var (eye, direction) = camera.RayAt(new(place.X, place.Y - down));
            Object.Position = eye + direction * (Before * Vector3.Distance(eye, Object.Position));
            (free, size) = (free + down, size * Before);
        }
        Object.LocalScale = new(_wholeScale * size * Math.Clamp(free / Shrinks, 0, 1));
    }

    /// <summary>Nobody is to see it on his side of a wall.</summary>
    bool _IsSeenFrom(Vector3 eye) =>
        !Physics.Ray(eye, Object.Position - eye, Vector3.Distance(eye, Object.Position), out _, TagName.GetLayerMaskForObstacle());
}
