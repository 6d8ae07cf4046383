using Engine;

namespace Game;

/// <summary>
/// Lets a key press the button on this object, and repeat it if the button repeats. It reaches what a click would reach:
/// what does not show, or lies under something else, cannot be done.
/// </summary>
sealed class ActionKey : Component
{
    static readonly Finger key = new(-1, FingerPhase.Down, default);

    public string _action = "";
    /// <summary>Works only while the mouse turns the view; a free one clicks.</summary>
    public bool _restsWhilePointing = true;
    /// <summary>The button of the held mouse presses it too.</summary>
    public bool _takesHeldMouse;
    /// <summary>So does a touch of anything at all.</summary>
    public bool _takesAnyTouch;
    /// <summary>Unscaled seconds for which it is deaf at first: whoever hits a key twice must not answer the next question, too.</summary>
    public float _deafFor;
    /// <summary>Only a key that was still down from the press before may be hit twice.</summary>
    public bool _hearsFreshHand;

    QVPfUISimpleButton? _button;
    Button? _pressed;
    double _hearsFrom;

    public bool IsResting => !Enabled || _restsWhilePointing && !Input.IsMouseHeld;
    bool TakesMouse => _takesAnyTouch || _takesHeldMouse && Input.IsMouseHeld && Input.Device != InputDevice.Finger;

    protected override void OnCreate() => _button = Object.Get<QVPfUISimpleButton>();

    protected override void OnEnable() => _hearsFrom = Time.UnscaledSeconds + (_hearsFreshHand && !Input.IsHeld(_action) ? 0 : _deafFor);
    protected override void OnDisable() => _LetGo();

    protected override void OnFrame()
    {
        if (_pressed is not null && (IsResting || !Input.IsHeld(_action) && !(TakesMouse && Input.Primary.IsDown))) _LetGo();
        if (IsResting || Time.UnscaledSeconds < _hearsFrom || !Input.WasPressed(_action) && !(TakesMouse && Input.Primary.WentDown) || !_IsReachable()) return;
        Input.Take(_action);
        if ((_button!.GetEnabled() ? _button._btnNormal : _button._btnDisabled) is not { IsInteractable: true } face) return;
        _pressed = face;
        face.OnPointerDown(key);
        face.Click();
    }

    void _LetGo()
    {
        _pressed?.OnPointerUp(key);
        _pressed = null;
    }

    bool _IsReachable()
    {
        if (_button!.GetCenterPoint().Rectangle is not { } area) return false;
        return Pointing.TopAt(new(area.Centre.X, area.Centre.Y))?.IsWithin(Object) == true;
    }
}
