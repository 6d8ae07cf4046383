using Engine;

namespace Game;

/// <summary>
/// Tells when a pointer is pressed, dragged and released. One flag serves all pointers: while one is down, the press of
/// another counts as a drag.
/// </summary>
public class QVPointerInputManager : Component
{
    readonly InputAction_PointerControls m_Controls = new();
    bool m_Dragging;

    public bool m_UseMouse { get; set => Use(ref field, value); } = true;
    public bool m_UsePen { get; set => Use(ref field, value); } = true;
    public bool m_UseTouch { get; set => Use(ref field, value); } = true;

    public event Action<QVPointerInput, double>? Pressed, Dragged, Released;

    protected override void OnCreate()
    {
        m_Controls.point += OnAction;
        SyncBindingMask();
    }

    protected override void OnEnable() => m_Controls.Enable();
    protected override void OnDisable() => m_Controls.Disable();

    void Use(ref bool device, bool value)
    {
        device = value;
        SyncBindingMask();
    }

    void SyncBindingMask() => m_Controls.bindingMask = (m_UseMouse ? PointerDevices.Mouse : 0) | (m_UsePen ? PointerDevices.Pen : 0) | (m_UseTouch ? PointerDevices.Touch : 0);

    void OnAction(QVPointerInput input, double time)
    {
        var told = !input.Contact ? Released : m_Dragging ? Dragged : Pressed;
        m_Dragging = input.Contact;
        told?.Invoke(input, time);
    }
}
