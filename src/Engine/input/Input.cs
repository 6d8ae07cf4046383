using System.Numerics;

namespace Engine;

/// <summary>What the player does, whatever device it comes from.</summary>
public static class Input
{
    // The right stick pushed all the way turns the view like a mouse that is moved this far in a second.
    const float StickLookSpeed = 1400, StickCursorSpeed = 900, StickRest = 0.15f;
    const float Nudge = 60;
    // Unscaled seconds between the two clicks of a double click, or the same with a key.
    const double Twice = 0.4;

    static readonly Queue<InputEvent> waiting = new();
    static readonly HashSet<string> held = [], pressed = [];
    static readonly Dictionary<string, string[]> bindings = [];
    static readonly List<Finger> fingers = [];
    static Vector2 leftStick, rightStick, pushed;
    static float nudged;
    static bool hasFocus = true, isMinimised;
    // As the frame found it. Its moves are meant so, whatever its clicks open or close.
    static bool wasFree = true;
    // The last press while the cursor was free, and when that was.
    static (string Button, double At) pointed = ("", double.NegativeInfinity);

    /// <summary>Every touch of the screen as it happens, before the frame's hooks.</summary>
    public static event Action<Finger>? FingerChanged;
    /// <summary>Typed letters, and "Backspace", "Return", "Left" and so on while <see cref="IsTyping"/>.</summary>
    public static event Action<string, bool>? Typed;

    /// <summary>The fingers that are down, in the order in which they came.</summary>
    public static IReadOnlyList<Finger> Fingers => fingers;
    public static bool IsTouched => fingers.Count > 0;
    /// <summary>The mouse's button, or the first touch while the mouse is up: the one pointer of simple gestures.</summary>
    public static (bool WentDown, bool IsDown, bool WentUp, Vector2 Position) Primary { get; private set; }
    /// <summary>A finger went down in this frame.</summary>
    public static bool WasTouched { get; private set; }
    public static Vector2 PointerPosition { get; private set; } = Middle;
    /// <summary>Turns of the mouse wheel in this frame, away from the player above 0.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Where the player wants to walk: x to the right, y forward, no longer than 1.</summary>
    public static Vector2 Walk { get; private set; }
    /// <summary>How far the view was turned in this frame by the held mouse or the right stick, in units of the screen.</summary>
    public static Vector2 Look { get; private set; }

    /// <summary>A text field has the keys: none of them reaches the game.</summary>
    public static bool IsTyping { get; set; }
    public static bool IsMouseHeld => !Cursor.IsFree;
    public static bool HasFocus => hasFocus && !isMinimised;
    public static bool IsMinimised => isMinimised;
    /// <summary>The player closed the window.</summary>
    public static bool IsClosed { get; private set; }

    /// <summary>What the player has in his hands: the device that was used last.</summary>
    public static InputDevice Device { get; private set; }

    static Vector2 Middle => new(Screen.Width / 2, Screen.Height / 2);

    /// <summary>Names the keys and pad buttons ("Pad a") of an action.</summary>
    public static void Bind(string action, params string[] buttons) => bindings[action] = buttons;

    /// <summary>What is printed on a key. Keys go by their place and are named as on an American keyboard.</summary>
    public static Func<string, string> CapOf { get; set; } = static key => key;

    /// <summary>The button of an action on the device in the player's hands; none for fingers.</summary>
    public static string? ButtonOf(string action)
    {
        if (Device == InputDevice.Finger || !bindings.TryGetValue(action, out var buttons)) return null;
        foreach (var button in buttons)
            if (button.StartsWith("Pad ", StringComparison.Ordinal) == (Device == InputDevice.Gamepad)) return button;
        return null;
    }

    public static bool IsHeld(string action) => Any(action, held);
    public static bool WasPressed(string action) => Any(action, pressed);

    /// <summary>Takes a press so that nobody else acts on it in this frame.</summary>
    public static bool Take(string action)
    {
        if (!WasPressed(action)) return false;
        foreach (var button in bindings[action]) pressed.Remove(button);
        return true;
    }

    static bool Any(string action, HashSet<string> among)
    {
        if (IsTyping || !bindings.TryGetValue(action, out var buttons)) return false;
        foreach (var button in buttons)
            if (among.Contains(button)) return true;
        return false;
    }

    /// <summary>Notes what the player did; it reaches the game at the start of the next frame.</summary>
    public static void Send(in InputEvent happened) => waiting.Enqueue(happened);

    internal static void Deliver()
    {
        pressed.Clear();
        (WasTouched, Wheel, pushed) = (false, 0, default);
        if (wasFree != Cursor.IsFree)
        {
            // The cursor appears where the eye rests. What was touched the old way is let go.
            wasFree = Cursor.IsFree;
            Lift(0);
            PointerPosition = Middle;
            if (!wasFree) Pointing.Rest(null);
        }
        Primary = (false, IsTouched, false, Primary.Position);
        for (int i = 0; i < fingers.Count; i++) fingers[i] = fingers[i] with { Phase = FingerPhase.Move };
        while (waiting.TryDequeue(out var happened))
            try { Take(happened); }
            catch (Exception error) { Log.Caught(error, $"input {happened.Kind}"); }

        Pointing.TellWheel(Wheel);
        var keys = IsTyping ? default : new Vector2(Key("Walk right") - Key("Walk left"), Key("Walk forward") - Key("Walk back"));
        Walk = keys + (Cursor.IsFree ? default : leftStick);
        if (Walk.LengthSquared() > 1) Walk = Vector2.Normalize(Walk);
        // Who points at a screen does not look around.
        Look = IsMouseHeld ? pushed + rightStick * StickLookSpeed * Time.UnscaledDelta : default;
        if (Cursor.IsFree && leftStick != default)
        {
            // The system's cursor follows to whole pixels: what it is off by must not add up to a mouse in the hand.
            nudged = 0;
            Point(0, Vector2.Clamp(PointerPosition + leftStick * StickCursorSpeed * Time.UnscaledDelta, default, new(Screen.Width, Screen.Height)));
        }

        static float Key(string action) => IsHeld(action) ? 1 : 0;
    }

    static void Take(in InputEvent happened)
    {
        NoteDevice(happened);
        switch (happened.Kind)
        {
            case InputKind.Pointer when happened.IsDown: Press(happened.Index, happened.Position); break;
            case InputKind.Pointer: Raise(happened.Index, happened.Position); break;
            case InputKind.MouseMove when happened.Index == 0 && !wasFree: pushed += happened.Position; break;
            case InputKind.MouseMove: Point(happened.Index, happened.Position); break;
            case InputKind.Wheel: Wheel += happened.Position.Y; break;
            case InputKind.Key:
                if (IsTyping && happened.IsDown) Typed?.Invoke(happened.Name, false);
                else Button(happened.Name, happened.IsDown);
                break;
            case InputKind.Text: if (IsTyping) Typed?.Invoke(happened.Name, true); break;
            case InputKind.PadAxis when happened.Index == 0: leftStick = Rested(happened.Position); break;
            case InputKind.PadAxis: rightStick = Rested(happened.Position); break;
            case InputKind.PadButton:
                Button("Pad " + happened.Name, happened.IsDown);
                if (happened.Name != "a") break;
                if (happened.IsDown) Press(0, PointerPosition);
                else Raise(0, PointerPosition);
                break;
            case InputKind.PadGone: LetGo(pad: true); break;
            case InputKind.Focus:
                hasFocus = happened.IsDown;
                TellPause();
                break;
            case InputKind.Minimise:
                isMinimised = happened.IsDown;
                TellPause();
                break;
            case InputKind.Resize: Screen.Resize((int)happened.Position.X, (int)happened.Position.Y); break;
            case InputKind.Close: IsClosed = true; break;
        }
    }

    static void NoteDevice(in InputEvent happened)
    {
        InputDevice? used = happened.Kind switch
        {
            InputKind.Pointer or InputKind.MouseMove when happened.Index > 0 => InputDevice.Finger,
            InputKind.Pointer or InputKind.Key or InputKind.Text or InputKind.Wheel => InputDevice.MouseAndKeys,
            InputKind.PadButton => InputDevice.Gamepad,
            InputKind.PadAxis when Rested(happened.Position) != default => InputDevice.Gamepad,
            _ => null,
        };
        if (happened.Kind == InputKind.MouseMove && used is null && Device != InputDevice.MouseAndKeys)
        {
            // A mouse that was bumped, or whose cursor followed the stick, is not in anybody's hand.
            nudged += wasFree ? Vector2.Distance(happened.Position, PointerPosition) : happened.Position.Length();
            if (nudged > Nudge) used = InputDevice.MouseAndKeys;
        }
        if (used is not { } device) return;
        (Device, nudged) = (device, 0);
    }

    static void Button(string name, bool isDown)
    {
        if (!isDown) held.Remove(name);
        else if (held.Add(name) && !IsEcho(name)) pressed.Add(name);
    }

    /// <summary>Who presses twice and has closed a dialog with the first did not mean what stands behind it.</summary>
    static bool IsEcho(string button)
    {
        if (!wasFree) return pointed.Button == button && Time.UnscaledSeconds < pointed.At + Twice;
        pointed = (button, Time.UnscaledSeconds);
        return false;
    }

    static Vector2 Rested(Vector2 stick) => stick.Length() < StickRest ? default : stick;

    static void Press(int index, Vector2 at)
    {
        if (PlaceOf(index) >= 0 || index == 0 && IsEcho("Pointer")) return;
        if (index == 0) PointerPosition = at = IsMouseHeld ? Middle : at;
        WasTouched = true;
        fingers.Add(new Finger(index, FingerPhase.Down, at));
        Tell(fingers[^1]);
    }

    static void Point(int index, Vector2 at)
    {
        if (index == 0) PointerPosition = at;
        int place = PlaceOf(index);
        if (place >= 0) Tell(fingers[place] = new Finger(index, FingerPhase.Move, at));
        else if (index == 0) Tell(new Finger(0, FingerPhase.Hover, at));
    }

    static void Raise(int index, Vector2 at)
    {
        int place = PlaceOf(index);
        if (place < 0) return;
        fingers.RemoveAt(place);
        Tell(new Finger(index, FingerPhase.Up, index == 0 && IsMouseHeld ? Middle : at));
    }

    static void Lift(int index)
    {
        int place = PlaceOf(index);
        if (place < 0) return;
        var last = fingers[place];
        fingers.RemoveAt(place);
        Tell(last with { Phase = FingerPhase.Cancel });
    }

    static int PlaceOf(int index)
    {
        for (int i = 0; i < fingers.Count; i++)
            if (fingers[i].Index == index) return i;
        return -1;
    }

    static void Tell(in Finger finger)
    {
        if (finger.Phase == FingerPhase.Down && fingers.Count == 1) Primary = (true, true, false, finger.Position);
        else if (fingers.Count == 0 && finger.Phase != FingerPhase.Hover) Primary = (Primary.WentDown, false, true, finger.Position);
        else if (fingers.Count == 0 || fingers[0].Index == finger.Index) Primary = Primary with { Position = finger.Position };
        // Each on its own: a button that fails may not keep the others from hearing that the finger is up.
        foreach (var listener in Delegate.EnumerateInvocationList(FingerChanged))
            try { listener(finger); }
            catch (Exception error) { Log.Caught(error, $"finger {finger.Phase}"); }
    }

    static bool wasPaused;

    static void TellPause()
    {
        if (wasPaused == !HasFocus) return;
        wasPaused = !HasFocus;
        if (wasPaused) LetGo(pad: false);
        Run.TellPause(wasPaused);
    }

    /// <summary>Nothing stays pressed that the program can no longer see being released.</summary>
    static void LetGo(bool pad)
    {
        (leftStick, rightStick, pushed) = (default, default, default);
        if (pad) held.RemoveWhere(static name => name.StartsWith("Pad ", StringComparison.Ordinal));
        else held.Clear();
        if (pad) Lift(0);
        else
            while (fingers.Count > 0) Lift(fingers[^1].Index);
    }

    internal static void Reset()
    {
        waiting.Clear();
        held.Clear();
        pressed.Clear();
        bindings.Clear();
        fingers.Clear();
        (FingerChanged, Typed) = (null, null);
        (leftStick, rightStick, pushed, Walk, Look, Wheel) = (default, default, default, default, default, 0);
        (hasFocus, isMinimised, wasFree, wasPaused, IsTyping, IsClosed, WasTouched) = (true, false, true, false, false, false, false);
        PointerPosition = Middle;
        (Primary, Device, nudged, pointed) = (default, default, 0, ("", double.NegativeInfinity));
        Cursor.Reset();
        // The interface hears of fingers before the game does.
        Pointing.Start();
    }
}
