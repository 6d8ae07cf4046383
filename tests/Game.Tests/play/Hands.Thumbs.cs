using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>
/// The same without keys and mouse: the left thumb is on the stick, the right one pulls the view and taps the buttons that
/// have the keys' names otherwise.
/// </summary>
partial class Hands
{
    const int Mouse = 0, LeftThumb = 1, RightThumb = 2;

    static readonly Vector2 stick = new(268, 248), restOfView = new(1300, 640);

    Vector2? _thumb;
    float _pulled;

    /// <summary>What the key would press, as far as a finger reaches it.</summary>
    static QVPfUISimpleButton? ButtonFor(string key)
    {
        string[] actions = key switch
        {
            "E" => ["First hand", "Only button"],
            "R" => ["Other hand", "Turn right"],
            "Q" => ["Open or close", "Turn left"],
            "G" => ["Drop"],
            "F" => ["Deliver now"],
            "Tab" => ["Phone"],
            "Return" => ["Main button", "Only button", "Till confirm", "Close store"],
            _ => [$"Till {key}"],
        };
        var all = Scenes.Current.Roots.Concat(Scenes.Kept.Roots).ToList();
        var buttons = key == "Escape" ? all.SelectMany(static root => root.GetAllBelow<BackKey>()).Select(static back => back.Object)
            : all.SelectMany(static root => root.GetAllBelow<ActionKey>()).Where(button => actions.Contains(button._action)).Select(static button => button.Object);
        return buttons.Select(static button => button.Get<QVPfUISimpleButton>()!)
            .FirstOrDefault(static button => Pointing.TopAt(MiddleOf(button.GetCenterPoint()))?.IsWithin(button.Object) == true);
    }

    void Touch(string key, float seconds)
    {
        LiftThumb();
        var way = key switch { "W" => Vector2.UnitY, "A" => -Vector2.UnitX, "D" => Vector2.UnitX, _ => default };
        var at = way == default && ButtonFor(key) is { } button ? MiddleOf(button.GetCenterPoint()) : default;
        if (way != default) PushStick(way);
        else if (at != default) Press(at, true);
        Wait(seconds);
        if (way != default) LetStickGo();
        else if (at != default) Press(at, false);
        Wait(Frame);
    }

    void PushStick(Vector2 way)
    {
        Send(Line($"pointer {LeftThumb} down {stick.X} {stick.Y}"), InputEvent.Pointer(LeftThumb, true, stick));
        var to = stick + way * Joystick.Radius;
        Send(Line($"pointer {LeftThumb} move {to.X} {to.Y}"), InputEvent.Move(LeftThumb, to));
    }

    void LetStickGo() => Send(Line($"pointer {LeftThumb} up {stick.X} {stick.Y}"), InputEvent.Pointer(LeftThumb, false, stick));

    /// <summary>The thumb stays on the glass as long as it has room; less than a unit is trembling.</summary>
    void Pull(Vector2 way)
    {
        if (way.Length() < 1.2f) way = Vector2.Normalize(way) * 1.2f;
        if (_thumb is { } old && Vector2.Distance(old + way, restOfView) > 260) LiftThumb();
        if (_thumb is null)
        {
            Press(restOfView, true);
            (_thumb, _pulled) = (restOfView, 0);
            Run.Step(Frame);
        }
        _thumb += way;
        _pulled = MathF.Max(_pulled, Vector2.Distance(_thumb.Value, restOfView));
        Move(_thumb.Value);
    }

    /// <summary>A thumb that has hardly moved must rest for a moment, or it would tap what is below it.</summary>
    void LiftThumb()
    {
        if (_thumb is not { } at) return;
        if (_pulled < 32) Wait(0.3f);
        Press(at, false);
        _thumb = null;
        Run.Step(Frame);
    }
}
