using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Where the player wants to walk: keys, a gamepad, or a thumb on the stick in the lower left corner. The stick shows
/// itself to players who touch the screen.
/// </summary>
public sealed class Joystick : Component
{
    // Units of the screen. A thumb need not hit the base exactly.
    const float Radius = 128, Reach = 1.6f;
    static readonly Vector2 _centre = new(270, 250);

    Vector2 _thumb;
    int _finger;

    /// <summary>x to the right, y forward, no longer than 1.</summary>
    public Vector2 Direction
    {
        get
        {
            var wish = Input.Walk + _thumb;
            return wish.LengthSquared() > 1 ? Vector2.Normalize(wish) : wish;
        }
    }

    /// <summary>The touch is for the stick. The mouse has keys beside it and goes past.</summary>
    public static bool Takes(in Finger finger) => finger.Index > 0 && Vector2.Distance(finger.Position, _centre) <= Radius * Reach;

    protected override void OnEnable() => QVPfGlobalTouchHandler.Listen(Object, _OnFingerDown, _OnFingerMove, _OnFingerUp);

    protected override void OnDisable()
    {
        QVPfGlobalTouchHandler.StopListening(Object);
        _LetGo();
    }

    void _LetGo() => (_finger, _thumb) = (0, default);

    void _OnFingerDown(Finger finger)
    {
        if (_finger != 0 || !Takes(finger)) return;
        _finger = finger.Index;
        _OnFingerMove(finger);
    }

    void _OnFingerMove(Finger finger)
    {
        if (finger.Index != _finger || _finger == 0) return;
        _thumb = (finger.Position - _centre) / Radius;
        if (_thumb.LengthSquared() > 1) _thumb = Vector2.Normalize(_thumb);
    }

    void _OnFingerUp(Finger finger)
    {
        if (finger.Index == _finger) _LetGo();
    }
}
