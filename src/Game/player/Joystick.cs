using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// Where the player wants to walk: keys, a gamepad, or a thumb on the stick in the lower left corner. The stick shows
/// itself to players who touch the screen.
/// </summary>
public sealed class Joystick : Component
{
    /// <summary>Units of the screen that the thumb moves for a full step.</summary>
    public const float Radius = 128;
    // A thumb need not hit the base exactly.
    const float Reach = 1.6f;

    public SceneObject? _rootVisual;
    public Rectangle? _knob;

    Vector2 _thumb;
    int _finger;

    /// <summary>x to the right, y forward, no longer than 1.</summary>
    public Vector2 Direction
    {
        get
        {
            // While a dialog has the cursor nobody walks away from it.
            var wish = (Cursor.IsFree ? default : Input.Walk) + _thumb;
            return wish.LengthSquared() > 1 ? Vector2.Normalize(wish) : wish;
        }
    }

    /// <summary>The touch is for the stick. The mouse has keys beside it and goes past.</summary>
    public bool Takes(in Finger finger) => finger.Index > 0 && Vector2.Distance(finger.Position, _centre) <= Radius * Reach;

    Vector2 _centre => Object.Rectangle is { Centre: var centre } ? new(centre.X, centre.Y) : default;

    protected override void OnEnable() => QVPfGlobalTouchHandler.Listen(Object, _OnFingerDown, _OnFingerMove, _OnFingerUp);

    protected override void OnDisable()
    {
        QVPfGlobalTouchHandler.StopListening(Object);
        _LetGo();
    }

    // Whoever walks by other means does not need it.
    protected override void OnFrame()
    {
        if (Input.Walk != default && _finger == 0) _rootVisual?.SetActive(false);
    }

    void _LetGo()
    {
        (_finger, _thumb) = (0, default);
        _knob?.Offset = default;
    }

    void _OnFingerDown(Finger finger)
    {
        if (finger.Index > 0) _rootVisual?.SetActive(true);
        if (_finger != 0 || !Takes(finger) || MyHelper.PointOverGui(finger.Position)) return;
        _finger = finger.Index;
        _OnFingerMove(finger);
    }

    void _OnFingerMove(Finger finger)
    {
        if (finger.Index != _finger || _finger == 0) return;
        _thumb = (finger.Position - _centre) / Radius;
        if (_thumb.LengthSquared() > 1) _thumb = Vector2.Normalize(_thumb);
        _knob?.Offset = _thumb * Radius * 0.7f;
    }

    void _OnFingerUp(Finger finger)
    {
        if (finger.Index == _finger) _LetGo();
    }
}
