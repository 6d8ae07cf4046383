/*
 * Draws a hand at the pointer that shrinks while the primary button is held. One instance lives at
 * a time: OnCreate registers it and binds the key, and a later one destroys itself. OnFrame
 * toggles the hand by key, turns presses into scale tweens on _moveObject and moves that object,
 * while showing and hiding act on _pivot.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hand that follows the pointer and presses with it, for films of the game. A key shows and hides it.</summary>
public sealed partial class QVPfUIHandSimulator : Component
{
    const float _pressedScale = 0.8f;

    static QVPfUIHandSimulator? _instance;

    static QVPfUIHandSimulator() => Run.OnEnd(static () => _instance = null);

    /// <summary>
    /// A destroyed instance counts as none, so a new one can take its place.
    /// </summary>
    public static QVPfUIHandSimulator? Instance => _instance.IsAlive() ? _instance : null;

    public SceneObject? _pivot, _moveObject;
    public float _durationClickDown = 0.25f, _durationClickUp = 0.25f;
    public bool _followMouse = true;
    public string _keyCodeForShowHand = "Show hand";

    bool _showing, _touched;

    protected override void OnCreate()
    {
        if (Instance is not null)
        {
            Object.Destroy();
            return;
        }
        _instance = this;
        // Films only: the game itself has no such key.
        Input.Bind(_keyCodeForShowHand, "H");
        Object.Keep();
        // Set directly, since ShowHand returns early when the value is unchanged, as it is at the
        // start.
        _pivot!.SetActive(_showing);
    }

    protected override void OnDestroy()
    {
        if (_moveObject.IsAlive()) Tweens.StopOf(_moveObject);
    }

    public void ShowHand(bool show)
    {
        if (_showing == show) return;
        _showing = show;
        _pivot!.SetActive(show);
    }

    public void SetPositionInScreen(Vector3 screenPoint) => _moveObject!.LocalPosition = MyHelper.ScreenToCanvasPoint(Object, screenPoint);

    protected override void OnFrame()
    {
        if (Input.WasPressed(_keyCodeForShowHand)) ShowHand(!_showing);
        var pointer = Input.Primary;
        if (pointer.WentDown)
        {
            _Press(_pressedScale, _durationClickDown);
            // Remembers that the press was seen here; a release without one is ignored.
            _touched = true;
        }
        else if (_touched && pointer.WentUp)
        {
            _touched = false;
            _Press(1, _durationClickUp);
            return;
        }
        // With _followMouse off the hand moves only while the button is held, and then stays where
        // it was let go.
        if (_followMouse || _touched) SetPositionInScreen(new(Input.PointerPosition, 0));
    }

    void _Press(float scale, float seconds)
    {
        // A quick click releases before the first tween has ended; without this stop both would
        // pull at the scale.
        Tweens.StopOf(_moveObject!);
        _moveObject!.ScaleTo(scale, seconds).Unscaled();
    }
}
