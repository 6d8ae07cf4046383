/*
 * A click flips IsOn, whose setter redraws the mark before it tells OnValueChanged.
 */
using Engine;

namespace Game;

/// <summary>A switch whose mark shows while it is off.</summary>
public sealed class VTInvertedToggle : Component
{
    public Button? _button;
    public Graphic? _mark;

    public Action<bool>? OnValueChanged { get; set; }

    public bool IsOn
    {
        get;
        set
        {
            // Stops a listener that writes the same value back from going round for ever.
            if (field == value) return;
            field = value;
            _Draw();
            OnValueChanged?.Invoke(value);
        }
    }

    protected override void OnCreate() => _button?.Clicked += () => IsOn = !IsOn;
    /// <summary>
    /// Draws the starting state, which no change has announced.
    /// </summary>
    protected override void OnFirstFrame() => _Draw();

    void _Draw() => _mark?.Colour = _mark.Colour.WithCover(IsOn ? 0 : 1);
}
