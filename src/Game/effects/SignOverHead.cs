using Engine;

namespace Game;

/// <summary>Turns to the camera over somebody's head, and shrinks when the camera comes near: it would fill the view.</summary>
sealed class SignOverHead : Component
{
    const float WholeFrom = 4;

    float _wholeScale;

    protected override void OnCreate() => _wholeScale = Object.LocalScale.X;

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;
        var away = (Object.Position - camera.Object.Position) with { Y = 0 };
        Object.Rotation = Maths.LookRotation(away);
        Object.LocalScale = new(_wholeScale * MathF.Min(away.Length() / WholeFrom, 1));
    }
}
