/*
 * Edits a single line from key events and shows it in a label with a blinking caret. Focus hooks
 * the field to the input events and unhooks it again, and a shared static reference lets one field
 * at a time have the keys. Typed words reach Type, which edits through Text so that the length
 * limit holds; only Type tells OnChanged, not the setter.
 */
namespace Engine;

/// <summary>A line that the player types. While it has the keys none reaches the game.</summary>
public sealed class TextField : Component, IPointerClick
{
    const float Blink = 0.53f;

    static TextField? typing;

    string text = "";
    bool showsCaret;

    public Label? Label { get; set; }
    public int LongestText { get; set; } = 40;
    public Action<string>? OnChanged { get; set; }
    public Action<string>? OnEntered { get; set; }
    public bool HasFocus { get; private set; }

    public string Text
    {
        get => text;
        set
        {
            text = value.Length > LongestText ? value[..LongestText] : value;
            // Half a letter is none.
            if (text != "" && char.IsHighSurrogate(text[^1])) text = text[..^1];
            Show();
        }
    }

    public void OnPointerClick(Finger finger) => Focus(true);

    public void Focus(bool has)
    {
        // Without this an unfocused field that is disabled would clear the focus of another, and a
        // repeated call would subscribe twice.
        if (HasFocus == has) return;
        // The former holder leaves first, since its own leaving clears the shared reference and
        // IsTyping, which are set for this field below.
        if (has) typing?.Focus(false);
        typing = has ? this : null;
        HasFocus = Input.IsTyping = has;
        if (has)
        {
            Input.Typed += Type;
            Input.FingerChanged += LeaveWhenTouchedElsewhere;
        }
        else
        {
            Input.Typed -= Type;
            Input.FingerChanged -= LeaveWhenTouchedElsewhere;
        }
        Show();
    }

    void LeaveWhenTouchedElsewhere(Finger finger)
    {
        if (finger.Phase == FingerPhase.Down && Pointing.TopAt(finger.Position)?.GetAbove<TextField>() != this) Focus(false);
    }

    protected internal override void OnDisable() => Focus(false);

    protected internal override void OnFrame()
    {
        // Shown for 0.53 seconds, then hidden for as long; the label is written only when that
        // changes.
        bool shows = HasFocus && Time.UnscaledSeconds % (2 * Blink) < Blink;
        if (shows == showsCaret) return;
        showsCaret = shows;
        Show();
    }

    void Type(string word, bool isText)
    {
        if (isText) Text += word;
        else if (word == "Backspace" && text.Length > 0) Text = text[..^(char.IsLowSurrogate(text[^1]) ? 2 : 1)];
        else if (word is "Return" or "Escape")
        {
            // Focus goes before the call, so a handler of OnEntered may give it to a field without
            // losing it again here.
            Focus(false);
            if (word == "Return") OnEntered?.Invoke(text);
            return;
        }
        else return;
        OnChanged?.Invoke(text);
    }

    void Show()
    {
        // HasFocus is asked too, because showsCaret stays set until the next frame after the focus
        // has gone.
        Label?.Text = showsCaret && HasFocus ? text + "|" : text;
    }
}
