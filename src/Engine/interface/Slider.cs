/*
 * Keeps a number between two ends in step with a finger on its area. Presses and drags go through
 * Follow, which turns the finger's place into a value, and each change then passes Set, which
 * snaps, limits, stores and shows it before telling OnChanged. SetQuietly takes the same way
 * without telling.
 */
using System.Numerics;

namespace Engine;

/// <summary>A value from 0 to 1 (or between other ends) that the player drags along its area.</summary>
public sealed class Slider : Component, IPointerDown, IPointerUp, IPointerDrag
{
    float value;

    public float Lowest { get; set; }
    public float Highest { get; set; } = 1;
    /// <summary>Only multiples of this are taken; 0 takes all.</summary>
    public float Step { get; set; }
    public bool IsInteractable { get; set; } = true;
    /// <summary>Shows the value.</summary>
    public Image? FillImage { get; set; }
    public SceneObject? Handle { get; set; }

    public Action<float>? OnChanged { get; set; }
    /// <summary>The player has let go of it.</summary>
    public Action? OnLetGo { get; set; }

    public float Value { get => value; set => Set(value, tells: true); }

    public void SetQuietly(float to) => Set(to, tells: false);

    void Set(float to, bool tells)
    {
        // Steps count from Lowest, not from 0. The limit comes after the rounding because the
        // nearest step may lie past an end: from 0 to 1 in steps of 0.6, 1 rounds to 1.2 and is
        // brought back to 1.
        if (Step > 0) to = Lowest + MathF.Round((to - Lowest) / Step) * Step;
        to = Math.Clamp(to, Lowest, Highest);
        bool isNew = to != value;
        value = to;
        Show();
        if (isNew && tells) OnChanged?.Invoke(value);
    }

    /// <summary>
    /// 0 when the ends meet, which avoids a division by zero.
    /// </summary>
    float Part => Highest > Lowest ? (value - Lowest) / (Highest - Lowest) : 0;

    void Show()
    {
        FillImage?.Fill = Part;
        if (Handle?.Rectangle is not { } handle) return;
        handle.AnchorLow = handle.AnchorHigh = new(Part, 0.5f);
    }

    protected internal override void OnEnable() => Show();

    public void OnPointerDown(Finger finger) => Follow(finger);
    public void OnPointerUp(Finger finger) => OnLetGo?.Invoke();
    public void OnBeginDrag(Finger finger) { }
    public void OnDrag(Finger finger, Vector2 moved) => Follow(finger);
    public void OnEndDrag(Finger finger) { }

    void Follow(Finger finger)
    {
        if (!IsInteractable || Object.Rectangle is not { } area) return;
        float along = Math.Clamp((Object.ToLocal(new(finger.Position, 0)).X - area.Low.X) / area.Size.X, 0, 1);
        // Mirrored areas count from the right: with ends 0 and 10, a finger a quarter of the way
        // from the left gives 7.5 instead of 2.5.
        Value = Lowest + (area.IsMirrored ? 1 - along : along) * (Highest - Lowest);
    }
}
