/*
 * Ties each action name to the keys and pad buttons that trigger it, through one call of
 * Input.Bind per action. Code that asks for an action must use the same text, so a name can't be
 * changed here alone.
 */
using Engine;

/// <summary>Which keys and gamepad buttons an action gets.</summary>
public static class Buttons
{
    public static void Bind()
    {
        Input.Bind("Walk forward", "W", "Up");
        Input.Bind("Walk back", "S", "Down");
        Input.Bind("Walk left", "A", "Left");
        Input.Bind("Walk right", "D", "Right");
        // Escape serves this action and Menu alike. Such sharing recurs below, so the code that
        // asks must settle which action is meant at the moment.
        Input.Bind("Back", "Escape", "Pad b");
        Input.Bind("Close store", "Return", "Pad y");
        Input.Bind("Main button", "Return", "Keypad Enter");
        Input.Bind("Only button", "E", "Return", "Keypad Enter");
        Input.Bind("Menu", "Escape", "Pad start");
        Input.Bind("Phone", "Tab", "Pad back");
        Input.Bind("Orders", "C", "Pad up");
        Input.Bind("Goals", "T", "Pad right");
        Input.Bind("Show way", "B", "Pad right stick");
        Input.Bind("Deliver now", "F", "Pad down");
        Input.Bind("Video", "V", "Pad left");
        Input.Bind("Helper's video", "H", "Pad left stick");
        // Pad a is the pointer's button: bound here too, each press would act twice.
        Input.Bind("First hand", "E");
        Input.Bind("Other hand", "R", "Pad x");
        Input.Bind("Open or close", "Q", "Pad left shoulder");
        Input.Bind("Drop", "G", "Pad right shoulder");
        // Shares both its key and its pad button with Open or close; changing one does not change
        // the other.
        Input.Bind("Turn left", "Q", "Pad left shoulder");
        Input.Bind("Turn right", "R", "Pad right shoulder");
        Input.Bind("Sell", "X", "Pad x");
        // Makes ten actions, from Till 0 to Till 9, each with the digit's key and its keypad twin:
        // 7 gives Till 7 on 7 and Keypad 7.
        for (int digit = 0; digit < 10; digit++) Input.Bind($"Till {digit}", $"{digit}", $"Keypad {digit}");
        // The comma counts as a point too, for keyboards whose decimal key is a comma.
        Input.Bind("Till .", ".", ",", "Keypad .");
        Input.Bind("Till back", "Backspace");
        Input.Bind("Till reset", "Delete");
        Input.Bind("Till confirm", "Return", "Keypad Enter");
    }
}
