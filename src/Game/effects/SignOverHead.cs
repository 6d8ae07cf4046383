using Engine;

namespace Game;

/// <summary>
/// Turns to the camera over somebody's head, and shrinks when the camera comes near: it would fill the view. Before it could slide under the
/// clock and the money at the top of the screen it is gone.
/// </summary>
sealed class SignOverHead : Component
{
    const float WholeFrom = 4, WholeBelow = 190, GoneAt = 130;

    float _wholeScale;

    protected override void OnCreate() => _wholeScale = Object.LocalScale.X;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var away = (Object.Position - camera.Object.Position) with { Y = 0 };
        Object.Rotation = Maths.LookRotation(away);
        float fromTop = Screen.Height - camera.ToScreen(Object.Position).Y;
        Object.LocalScale = new(_wholeScale * MathF.Min(away.Length() / WholeFrom, 1) * Math.Clamp((fromTop - GoneAt) / (WholeBelow - GoneAt), 0, 1));
    }
}
