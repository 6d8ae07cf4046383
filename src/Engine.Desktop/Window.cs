using System.Numerics;
using System.Runtime.InteropServices;
using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Engine.Desktop;

/// <summary>The native window with its OpenGL context; what happens in it goes to <see cref="Input"/>.</summary>
public sealed unsafe class Window : IDisposable
{
    const float StickFull = 32767;
    // A hand turns the view as far in every window.
    const float HeldMouseSpeed = 1.5f;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    // The connection to a Wayland desktop, if there is one.
    readonly nint desktop;
    // A finger keeps the lowest free number from 1 on while it is down.
    readonly ulong[] fingers = new ulong[10];
    readonly Vector2[] sticks = new Vector2[2];
    // The gamepad in the player's hands. Others may lie beside it, or be built into the machine.
    SDL_JoystickID pad;
    readonly bool isHidden;
    // Nanoseconds for a picture.
    readonly ulong shortest;
    bool isTyping;
    ulong shown;
    // Where the system's cursor is on the virtual screen.
    Vector2 cursor;

    public GL Gl { get; }

    /// <param name="hidden">Draws into memory: same picture, no window.</param>
    /// <param name="fillsScreen">The size is what the window gets when the player makes it smaller.</param>
    public Window(string title, int width, int height, bool hidden, bool fillsScreen = false)
    {
        // A finger must not also arrive as the mouse, nor the mouse as a finger.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0"u8);
        isHidden = hidden;
        // Windows has no OpenGL without a window: there it is one that is never shown.
        if (hidden && !OperatingSystem.IsWindows()) SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        // Such a window never has the focus, without which gamepads are not heard.
        if (hidden) SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1"u8);
        Check(SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO | SDL_InitFlags.SDL_INIT_GAMEPAD));
        desktop = SDL_GetPointerProperty(SDL_GetGlobalProperties(), SDL_PROP_GLOBAL_VIDEO_WAYLAND_WL_DISPLAY_POINTER, 0);
        Input.CapOf = CapOf;

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 24);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);

        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_RESIZABLE;
        if (hidden) flags |= SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        window = SDL_CreateWindow(title, width, height, flags);
        Check(window != null);
        // Below this nobody could read anything.
        SDL_SetWindowMinimumSize(window, Math.Min(width, 640), Math.Min(height, 360));
        // In a narrower one all would be small.
        SDL_SetWindowAspectRatio(window, Math.Min((float)width / height, 4 / 3f), 0);
        // Only now: each limit gives the window its own size back, and Wayland closes a full one that has another.
        if (fillsScreen) SDL_MaximizeWindow(window);
        // Some drivers give exactly the version that is asked for. From 4.3 on many things are drawn in one call.
        context = CreateContext(4);
        if (context == null) context = CreateContext(3);
        Check(context != null);
        SDL_GL_SetSwapInterval(hidden ? 0 : 1);
        SDL_StopTextInput(window);
        Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        shortest = IsSlow ? 12_000_000u : 4_000_000u;
    }

    /// <summary>Of version 4.3 or 3.3; none where the driver has no such version.</summary>
    SDL_GLContextState* CreateContext(int major)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, major);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        return SDL_GL_CreateContext(window);
    }

    /// <summary>Says something to the player and waits for the click, with or without a window of the game.</summary>
    public static void Tell(string title, string text)
    {
        // Without this library SDL would crash. The terminal has the text, too.
        if (OperatingSystem.IsLinux() && !NativeLibrary.TryLoad("libXrandr.so.2", out _)) return;
        try { SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, text, null); }
        catch (DllNotFoundException) { /* What is missing may be the very library that shows messages. */ }
    }

    /// <summary>Stands for the game in the window's frame and among the running programs.</summary>
    public void ShowIcon(Picture icon)
    {
        fixed (byte* pixels = ProgramIcon.PixelsOf(icon))
        {
            var surface = SDL_CreateSurfaceFrom(icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, (nint)pixels, icon.Width * 4);
            SDL_SetWindowIcon(window, surface);
            SDL_DestroySurface(surface);
        }
    }

    /// <summary>This machine has no graphics card that could help: the processor draws.</summary>
    public bool IsSlow => Gl.GetStringS(StringName.Renderer) is { } name
        && (name.Contains("llvmpipe") || name.Contains("softpipe") || name.Contains("Basic Render") || name.Contains("GDI Generic"));

    /// <summary>Seconds between two pictures that still look smooth. A slow screen is not the machine's fault.</summary>
    public float LongestFrame
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode == null || mode->refresh_rate <= 0 ? 0.02f : MathF.Max(0.02f, 1.25f / mode->refresh_rate);
        }
    }

    public (int Width, int Height) PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return (width, height);
        }
    }

    (float From, float To) SafeArea
    {
        get
        {
            SDL_Rect safe;
            int width, height;
            return SDL_GetWindowSafeArea(window, &safe) && SDL_GetWindowSize(window, &width, &height) && width > 0
                ? (safe.x / (float)width, (safe.x + safe.w) / (float)width) : (0, 1);
        }
    }

    /// <summary>What draws into memory keeps the size that it began with.</summary>
    public bool CanGrow => !isHidden;

    public void Resize(int width, int height)
    {
        SDL_SetWindowSize(window, width, height);
        SDL_SyncWindow(window);
    }

    /// <summary>The player's languages as two-letter codes, best first.</summary>
    public static List<string> Languages()
    {
        var found = new List<string>();
        int count;
        SDL_Locale** locales = SDL_GetPreferredLocales(&count);
        if (locales == null) return found;
        for (int i = 0; i < count; i++)
            if (Marshal.PtrToStringUTF8((nint)locales[i]->language) is { Length: > 0 } language) found.Add(language);
        SDL_free((nint)locales);
        return found;
    }

    /// <summary>Hands on what happened since the last call, and follows the game's wish for the mouse and the keyboard.</summary>
    public void Pump()
    {
        if (IsDesktopGone)
        {
            Input.Send(new(InputKind.Close));
            return;
        }
        HoldMouse();
        ShowPointer();
        if (isTyping != Input.IsTyping)
        {
            isTyping = Input.IsTyping;
            if (isTyping) SDL_StartTextInput(window);
            else SDL_StopTextInput(window);
        }

        if (Rumble.Take() is { Strength: > 0 } shake)
            SDL_RumbleGamepad(SDL_GetGamepadFromID(pad), (ushort)(shake.Strength * 40000), (ushort)(shake.Strength * 65000), (uint)(shake.Seconds * 1000));

        SDL_Event e;
        while (SDL_PollEvent(&e)) Take(e);
    }

    /// <summary>After a logout or a crash of the desktop: SDL would wait for its answer for good.</summary>
    bool IsDesktopGone => desktop != 0 && wl_display_get_error(desktop) != 0;

    [DllImport("libwayland-client.so.0")]
    static extern int wl_display_get_error(nint display);

    /// <summary>A held mouse turns the view. It is taken in the middle of the window: from outside it would not reach the game.</summary>
    void HoldMouse()
    {
        bool isWanted = Input.IsMouseHeld && Input.HasFocus;
        if (isWanted == SDL_GetWindowRelativeMouseMode(window)) return;
        if (isWanted && !isHidden)
        {
            // Whoever moves the window by its frame lets go first.
            if (SDL_GetGlobalMouseState(null, null) != 0) return;
            SDL_WarpMouseInWindow(window, Screen.PixelWidth / Density / 2, Screen.PixelHeight / Density / 2);
        }
        SDL_SetWindowRelativeMouseMode(window, isWanted);
    }

    /// <summary>A stick moves the pointer too: the cursor that the player sees goes with it.</summary>
    void ShowPointer()
    {
        var pointer = Input.PointerPosition;
        if (Input.IsMouseHeld) cursor = default;
        else if (Input.HasFocus && !isHidden && Vector2.DistanceSquared(pointer, cursor) > 1)
        {
            cursor = pointer;
            float scale = Screen.PixelsPerUnit / Density;
            SDL_WarpMouseInWindow(window, pointer.X * scale, (Screen.Height - pointer.Y) * scale);
        }
    }

    void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT: Input.Send(new(InputKind.Close)); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Input.Send(InputEvent.Focus(e.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED));
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                Input.Send(InputEvent.Minimise(e.Type == SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED));
                break;
            case SDL_EventType.SDL_EVENT_DISPLAY_REMOVED: BringBack(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED: Input.Send(InputEvent.Resize(e.window.data1, e.window.data2)); break;
            case SDL_EventType.SDL_EVENT_WINDOW_SAFE_AREA_CHANGED: Screen.SafeArea = SafeArea; break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when e.key.scancode == SDL_Scancode.SDL_SCANCODE_F11 && !e.key.repeat:
                SDL_SetWindowFullscreen(window, (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) == 0);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP when !e.key.repeat || Input.IsTyping:
                // By place, not by letter: the four keys to walk with lie together on every keyboard.
                // Only the till's point also goes by what its key says, which on some lies where others have a W or an E.
                string place = SDL_GetScancodeName(e.key.scancode) ?? "";
                if (place is not ("." or ",") && SDL_GetKeyFromScancode(e.key.scancode, SDL_Keymod.SDL_KMOD_NONE, false)
                    is SDL_Keycode.SDLK_PERIOD or SDL_Keycode.SDLK_COMMA) Input.Send(InputEvent.Key(".", e.key.down));
                Input.Send(InputEvent.Key(place, e.key.down));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: Input.Send(InputEvent.Text(e.text.GetText() ?? "")); break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                // It passes over the window on its way in another program.
                if (Input.IsMouseHeld && !Input.HasFocus) break;
                if (Input.IsMouseHeld) Input.Send(InputEvent.Move(0, new Vector2(e.motion.xrel, -e.motion.yrel) * HeldMouseSpeed));
                else Input.Send(InputEvent.Move(0, cursor = Place(e.motion.x, e.motion.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.button == 1:
                Input.Send(InputEvent.Pointer(0, e.button.down, Place(e.button.x, e.button.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                Input.Send(InputEvent.Key(e.button.button == 3 ? "Mouse right" : "Mouse middle", e.button.down));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: Input.Send(InputEvent.Wheel(e.wheel.y)); break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN: Touch(e.tfinger, isDown: true); break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION: Touch(e.tfinger, isDown: null); break;
            case SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED: Touch(e.tfinger, isDown: false); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_ADDED:
                SDL_OpenGamepad(e.gdevice.which);
                if (pad == default) pad = e.gdevice.which;
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_REMOVED:
                SDL_CloseGamepad(SDL_GetGamepadFromID(e.gdevice.which));
                if (pad == e.gdevice.which) Hold(default);
                break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_AXIS_MOTION: Stick(e.gaxis); break;
            case SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_DOWN or SDL_EventType.SDL_EVENT_GAMEPAD_BUTTON_UP:
                if (e.gbutton.down) Hold(e.gbutton.which);
                if (pad == e.gbutton.which && ButtonName(e.gbutton.Button) is { } name) Input.Send(InputEvent.PadButton(name, e.gbutton.down));
                break;
        }
    }

    /// <summary>The screen that showed the window is gone: what remained of it on another one could not be reached.</summary>
    void BringBack()
    {
        SDL_Rect place, screen;
        SDL_GetWindowPosition(window, &place.x, &place.y);
        SDL_GetWindowSize(window, &place.w, &place.h);
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &screen)) return;
        var middle = new SDL_Point { x = place.x + place.w / 2, y = place.y + place.h / 2 };
        if (!SDL_PointInRect(&middle, &screen)) SDL_SetWindowPosition(window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED);
    }

    // What has no place on the keyboard keeps its name.
    static string CapOf(string key) =>
        SDL_GetKeyName(SDL_GetKeyFromScancode(SDL_GetScancodeFromName(key), SDL_Keymod.SDL_KMOD_NONE, true)) is { Length: > 0 } cap ? cap : key;

    float Density => SDL_GetWindowPixelDensity(window);

    Vector2 Place(float x, float y) => new(x * Density / Screen.PixelsPerUnit, Screen.Height - y * Density / Screen.PixelsPerUnit);

    void Touch(in SDL_TouchFingerEvent finger, bool? isDown)
    {
        ulong id = (ulong)finger.fingerID + 1;
        int index = Array.IndexOf(fingers, id);
        if (index < 0 && isDown == true) index = Array.IndexOf(fingers, 0ul);
        if (index < 0) return;
        fingers[index] = isDown == false ? 0 : id;
        var at = new Vector2(finger.x * Screen.Width, (1 - finger.y) * Screen.Height);
        Input.Send(isDown is { } down ? InputEvent.Pointer(index + 1, down, at) : InputEvent.Move(index + 1, at));
    }

    void Hold(SDL_JoystickID other)
    {
        if (pad == other) return;
        pad = other;
        Array.Clear(sticks);
        Input.Send(new(InputKind.PadGone));
    }

    void Stick(in SDL_GamepadAxisEvent axis)
    {
        int stick = axis.axis / 2;
        if (stick > 1) return;
        float value = Math.Clamp(axis.value / StickFull, -1, 1);
        // One that lies on the desk trembles.
        if (MathF.Abs(value) > 0.5f) Hold(axis.which);
        if (pad != axis.which) return;
        if (axis.axis % 2 == 0) sticks[stick].X = value;
        else sticks[stick].Y = -value;
        Input.Send(InputEvent.Stick(stick, sticks[stick]));
    }

    static string? ButtonName(SDL_GamepadButton button) => button switch
    {
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH => "a",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_EAST => "b",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_WEST => "x",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_NORTH => "y",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_START => "start",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_BACK => "back",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_SHOULDER => "left shoulder",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_RIGHT_SHOULDER => "right shoulder",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_LEFT_STICK => "left stick",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_UP => "up",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_DOWN => "down",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_LEFT => "left",
        SDL_GamepadButton.SDL_GAMEPAD_BUTTON_DPAD_RIGHT => "right",
        _ => null,
    };

    /// <summary>
    /// Shows the picture. Where the screen does not set the pace, more than 250 a second would only heat the machine; and a processor that
    /// draws has better things to do, at the start above all.
    /// </summary>
    public void Swap()
    {
        if (IsDesktopGone) return;
        SDL_GL_SwapWindow(window);
        ulong passed = SDL_GetTicksNS() - shown;
        if (!isHidden && passed < shortest) SDL_DelayNS(shortest - passed);
        shown = SDL_GetTicksNS();
    }

    public void Dispose()
    {
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_Quit();
    }

    static void Check(bool worked)
    {
        if (worked) return;
        string reason = SDL_GetError() ?? "unknown reason";
        // A half-made window must not stand behind the message.
        SDL_Quit();
        throw new NoWindowException(reason);
    }
}

/// <summary>This machine can't show the game.</summary>
public sealed class NoWindowException(string reason) : Exception(reason);
