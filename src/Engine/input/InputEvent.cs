using System.Numerics;

namespace Engine;

public enum InputKind { Pointer, MouseMove, Wheel, Key, PadAxis, PadButton, PadGone, Text, Focus, Minimise, Resize, Close }

public enum InputDevice { MouseAndKeys, Finger, Gamepad }

/// <summary>
/// Something that the player did, from the window or from a script. Positions are in units of the virtual screen.
/// Index is the pointer (0 the mouse), Name the key, button or typed text.
/// </summary>
public readonly record struct InputEvent(InputKind Kind, int Index = 0, Vector2 Position = default, bool IsDown = false, string Name = "")
{
    public static InputEvent Pointer(int index, bool isDown, Vector2 position) => new(InputKind.Pointer, index, position, isDown);
    /// <summary>A pointer that moves; for the held mouse, how far it was pushed.</summary>
    public static InputEvent Move(int index, Vector2 position) => new(InputKind.MouseMove, index, position);
    public static InputEvent Wheel(float turns) => new(InputKind.Wheel, Position: new(0, turns));
    public static InputEvent Key(string name, bool isDown) => new(InputKind.Key, IsDown: isDown, Name: name);
    /// <summary>Stick 0 is the left one, 1 the right one; y points up.</summary>
    public static InputEvent Stick(int stick, Vector2 position) => new(InputKind.PadAxis, stick, position);
    public static InputEvent PadButton(string name, bool isDown) => new(InputKind.PadButton, IsDown: isDown, Name: name);
    public static InputEvent Text(string text) => new(InputKind.Text, Name: text);
    public static InputEvent Focus(bool has) => new(InputKind.Focus, IsDown: has);
    public static InputEvent Minimise(bool minimised) => new(InputKind.Minimise, IsDown: minimised);
    public static InputEvent Resize(int width, int height) => new(InputKind.Resize, Position: new(width, height));
}
