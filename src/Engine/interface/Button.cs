using System.Numerics;

namespace Engine;

/// <summary>Something to press. While it is held, its face sinks onto its lower edge.</summary>
public class Button : Component, IPointerDown, IPointerUp, IPointerClick
{
    Vector2 rest;

    public bool IsInteractable { get; set; } = true;
    public SceneObject? Face { get; set; }
    public float Depth { get; set; }

    public event Action? Clicked;

    /// <summary>Acts as a click does.</summary>
    public void Click() => Clicked?.Invoke();

    public void ForgetListeners() => Clicked = null;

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
    protected internal override void OnDisable() => Sink(0);

    void Sink(float part)
    {
        if (Face?.Rectangle is { } face) face.Offset = rest - new Vector2(0, Depth * part);
    }
}
