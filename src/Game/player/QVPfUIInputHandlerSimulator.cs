using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// What the player's hands say: the stick walks, a drag beside it or the held mouse turns the view, a finger that rests
/// on something holds it, a short one taps it. One finger at a time; the others wait.
/// </summary>
public sealed partial class QVPfUIInputHandlerSimulator : Component
{
    const float DefaultCorrectionValue = 0.0075f, _WidthOfCorrection = 1920;

    public SceneObject? _pivot;
    public Joystick? _joystick;
    /// <summary>How much a drag turns at the lowest and the highest sensitivity.</summary>
    public Vector2 _sensitivenessRange = new(1, 9);

    public Action<float, float>? OnRotatingDelta;

    bool _enabled;
    Finger? _touchFinger;
    Vector2? _previousFingerTouch;

    protected override void OnCreate()
    {
        if (_pivot is not null && _joystick is not null) SetEnabled(true);
    }

    protected override void OnEnable()
    {
        QVPfGlobalTouchHandler.Listen(Object, _OnTouchFingerDown, _OnTouchFingerMove, _OnTouchFingerUp);
        if (_enabled) Cursor.Look(this, true);
    }

    protected override void OnDisable()
    {
        QVPfGlobalTouchHandler.StopListening(Object);
        Cursor.Look(this, false);
        _ForceClearTouch();
    }

    protected override void OnApplicationPause(bool paused) => _ForceClearTouch();

    protected override void OnFrame()
    {
        if (_touchFinger is { } finger && !_IsDown(finger.Index)) _ForceClearTouch();
        _UpdateForHolding(Time.Delta);
    }

    public bool GetEnabled() => _enabled;

    public void SetEnabled(bool bEnable)
    {
        if (_enabled == bEnable) return;
        _enabled = bEnable;
        _joystick?.Object.SetActive(bEnable);
        Cursor.Look(this, bEnable && IsRunning);
        if (!bEnable) _ForceClearTouch();
    }

    public float GetJoystickHorizontal() => _joystick?.Direction.X ?? 0;
    public float GetJoystickVertical() => _joystick?.Direction.Y ?? 0;

    public float GetSensitiveOf(float factor) => float.Lerp(_sensitivenessRange.X, _sensitivenessRange.Y, Math.Clamp(factor, 0, 1));

    /// <summary>Large moves of a held mouse are meant, unlike those of a finger, and small ones are exact.</summary>
    public void TurnByHeldMouse()
    {
        if (Input.Look != default) _Turn(Input.Look);
    }

    void _Turn(Vector2 moved)
    {
        var delta = moved * (DefaultCorrectionValue * _WidthOfCorrection / Screen.Width * GetSensitiveOf(Saves.Option.Sensitivity));
        OnRotatingDelta?.Invoke(delta.X, delta.Y);
    }

    static bool _IsDown(int finger)
    {
        for (int i = 0; i < Input.Fingers.Count; i++)
            if (Input.Fingers[i].Index == finger) return true;
        return false;
    }

    void _ForceClearTouch()
    {
        (_touchFinger, _previousFingerTouch) = (null, null);
        ResetHoldTouch();
    }

    void _OnTouchFingerDown(Finger finger)
    {
        if (!_enabled || _touchFinger is not null || _joystick?.Takes(finger) == true || MyHelper.PointOverGui(finger.Position)) return;
        (_touchFinger, _previousFingerTouch) = (finger, finger.Position);
        _BeginHolding(finger.Position);
    }

    void _OnTouchFingerMove(Finger finger)
    {
        if (!_enabled || _touchFinger?.Index != finger.Index || _CancelsHolding(finger.Position)) return;
        var moved = finger.Position - (_previousFingerTouch ?? finger.Position);
        _previousFingerTouch = finger.Position;
        if (!float.IsFinite(moved.X) || !float.IsFinite(moved.Y)) _ForceClearTouch();
        // A finger can't jump a quarter of the screen: another one took its place. Less than a unit is trembling.
        else if (moved.Length() <= Screen.Height / 4 && moved.LengthSquared() >= 1) _Turn(moved);
    }

    void _OnTouchFingerUp(Finger finger)
    {
        if (!_enabled || _touchFinger?.Index != finger.Index) return;
        _EndTouch(isTap: finger.Phase == FingerPhase.Up);
        _ForceClearTouch();
    }
}
