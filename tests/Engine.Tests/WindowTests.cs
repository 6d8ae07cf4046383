/*
 * Attaches two virtual gamepads to SDL and checks that the start button of either one reaches the
 * bound action. Each helper finishes its changes with Next, which pumps the window's events before
 * it steps the run, so that the step already sees them.
 */
using Engine.Desktop;
using SDL;
using static SDL.SDL3;

namespace Engine.Tests;

public sealed unsafe class WindowTests : RunTest
{
    [PictureFact]
    public void The_gamepad_that_somebody_takes_in_his_hands_counts()
    {
        using var window = new Window("Window tests", 16, 16, hidden: true);
        Input.Bind("Menu", "Pad start");
        var (first, second) = (Attach(), Attach());
        Assert.True(PressesStart(first));
        Assert.True(PressesStart(second));
        SDL_DetachVirtualJoystick(second);
        Next();
        // The second pad was detached with its button still down, which must not leave the action
        // held.
        Assert.False(Input.IsHeld("Menu"));
        Assert.True(PressesStart(first));

        void Next()
        {
            window.Pump();
            Run.Step(Frame);
        }

        SDL_JoystickID Attach()
        {
            var form = new SDL_VirtualJoystickDesc { version = (uint)sizeof(SDL_VirtualJoystickDesc), type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD, naxes = 6, nbuttons = 15 };
            var id = SDL_AttachVirtualJoystick(&form);
            Next();
            return id;
        }

        bool PressesStart(SDL_JoystickID pad)
        {
            var stick = SDL_OpenJoystick(pad);
            // The button stays down after each call, so it is let go first; otherwise a second
            // call for the same pad would bring no new press.
            foreach (bool isDown in (ReadOnlySpan<bool>)[false, true])
            {
                SDL_SetJoystickVirtualButton(stick, (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_START, isDown);
                Next();
            }
            SDL_CloseJoystick(stick);
            return Input.WasPressed("Menu");
        }
    }
}
