using Engine;

namespace Game;

/// <summary>The name of the key that does the same as a button, small on its corner; nothing for fingers, or while the key rests.</summary>
sealed class KeyName : Component
{
    static readonly Dictionary<string, string> shortNames = new()
    {
        ["Return"] = "↵", ["Escape"] = "Esc", ["Backspace"] = "←", ["Delete"] = "Del", ["Space"] = "␣",
        ["Pad left shoulder"] = "LB", ["Pad right shoulder"] = "RB", ["Pad left stick"] = "L3", ["Pad up"] = "↑", ["Pad down"] = "↓", ["Pad left"] = "←", ["Pad right"] = "→",
    };

    public string _action = "";
    public SceneObject? _cap;
    public Label? _text;

    ActionKey? _key;
    (InputDevice Device, bool IsResting, bool IsLooking)? _shownFor;

    protected override void OnCreate() => _key = Object.Get<ActionKey>();

    protected override void OnFrame()
    {
        var now = (Input.Device, IsResting: _key?.IsResting == true, IsLooking: Input.IsMouseHeld);
        if (_shownFor == now) return;
        _shownFor = now;
        // Whoever looks around has the pointer's button as his first hand. Bound to it as well, each press would act twice.
        bool isPointers = _action == "First hand" && now is { Device: InputDevice.Gamepad, IsLooking: true };
        string? name = now.IsResting ? null : isPointers ? "Pad a" : Input.ButtonOf(_action);
        _cap?.SetActive(name is not null);
        if (name is not null) _text?.Text = shortNames.GetValueOrDefault(name) ?? Input.CapOf(name).Replace("Pad ", "").ToUpperInvariant();
    }
}
