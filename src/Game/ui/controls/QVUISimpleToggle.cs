/*
 * Flips a two-state switch on a button click and swaps the frame and handle images to match. A
 * click goes through the ToggleOn setter, which stores and redraws, and only then calls
 * OnToggleClick, so the owner reads the new state. Setting ToggleOn from code redraws without that
 * callback.
 */
using Engine;

namespace Game;

/// <summary>A switch. It shows its own state and tells of clicks; the owner does the rest.</summary>
public sealed class QVUISimpleToggle : BehaviourProperty
{
    public Image? _imageFrameOn, _imageFrameOff, _imageHandleOn, _imageHandleOff;

    Button? _toggleButton;
    bool _toggleOn = true;

    public Action<QVUISimpleToggle>? OnToggleClick { get; set; }

    public bool ToggleOn
    {
        get => _toggleOn;
        set
        {
            _toggleOn = value;
            _Draw();
        }
    }

    protected override void OnCreate() => _toggleButton = Object.Get<Button>();

    protected override void OnEnable()
    {
        _toggleButton?.Clicked += _OnClick;
        _Draw();
    }

    /// <summary>
    /// OnEnable subscribes anew each time; a listener left over would flip the switch twice for one
    /// click.
    /// </summary>
    protected override void OnDisable() => _toggleButton?.ForgetListeners();

    void _OnClick()
    {
        ToggleOn = !_toggleOn;
        OnToggleClick?.Invoke(this);
    }

    void _Draw()
    {
        _imageFrameOn?.Object.SetActive(_toggleOn);
        _imageHandleOn?.Object.SetActive(_toggleOn);
        _imageFrameOff?.Object.SetActive(!_toggleOn);
        _imageHandleOff?.Object.SetActive(!_toggleOn);
    }
}
