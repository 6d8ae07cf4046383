using Engine;

namespace Game;

/// <summary>
/// Turns to the camera over somebody's head, and shrinks when the camera comes near: it would fill the view. Before it could slide under what
/// stands on the screen, the clock and the money above and the next task at the side, it is gone.
/// </summary>
sealed class SignOverHead : Component
{
    const float WholeFrom = 4, GoneAbove = 130, GoneBesideTask = 640, GoneAboveTask = 350, Shrinks = 40;

    float _wholeScale;

    protected override void OnCreate() => _wholeScale = Object.LocalScale.X;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var away = (Object.Position - camera.Object.Position) with { Y = 0 };
        Object.Rotation = Maths.LookRotation(away);
        var place = camera.ToScreen(Object.Position);
        float fromTop = Screen.Height - place.Y, fromSide = Screen.BeginsRight ? Screen.Width - place.X : place.X;
        float free = MathF.Min(fromTop - GoneAbove, MathF.Max(fromTop - GoneAboveTask, fromSide - GoneBesideTask));
        Object.LocalScale = new(_wholeScale * MathF.Min(away.Length() / WholeFrom, 1) * Math.Clamp(free / Shrinks, 0, 1));
    }
}
