using System.Numerics;

namespace Engine;

/// <summary>Something to press. Under the mouse it grows lighter; while it is held, its face sinks onto its lower edge.</summary>
public class Button : Component, IPointerEnter, IPointerDown, IPointerUp, IPointerClick
{
    const float HoverShine = 0.1f, HoverSeconds = 0.1f;

    Vector2 rest;
    Tween? shining;

    public bool IsInteractable { get; set; } = true;
    public SceneObject? Face { get; set; }
    public float Depth { get; set; }

    public event Action? Clicked;

    /// <summary>Acts as a click does.</summary>
    public void Click() => Clicked?.Invoke();

    public void ForgetListeners() => Clicked = null;

    /// <summary>The mouse rests on it; fingers only press.</summary>
    public bool IsHovered { get; private set; }

    public virtual void OnPointerEnter(Finger finger)
    {
        if (finger.Index == 0 && IsInteractable) Hover(true);
    }

    public virtual void OnPointerExit(Finger finger)
    {
        if (finger.Index == 0) Hover(false);
    }

    public virtual void OnPointerDown(Finger finger)
    {
        if (!IsInteractable) return;
        Sink(1);
    }

    public virtual void OnPointerUp(Finger finger) => Sink(0);

    public virtual void OnPointerClick(Finger finger)
    {
        if (IsInteractable) Click();
    }

    protected internal override void OnCreate() => rest = Face?.Rectangle?.Offset ?? default;

    protected internal override void OnDisable()
    {
        Sink(0);
        Hover(false);
    }

    void Hover(bool isHovered)
    {
        if (IsHovered == isHovered) return;
        IsHovered = isHovered;
        if (Object.Get<Image>() is not { } plate) return;
        shining?.Stop();
        // Without a target: who stops the tweens of a pressed button does not mean this one.
        shining = Tweens.Value(null, plate.Shine, isHovered ? HoverShine : 0, HoverSeconds, shine => plate.Shine = shine).Unscaled();
        if (!IsRunning) shining.Finish();
    }

    void Sink(float part)
    {
        if (Face?.Rectangle is { } face) face.Offset = rest - new Vector2(0, Depth * part);
    }
}
