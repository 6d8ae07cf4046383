using Engine;

namespace Game;

[Flags]
public enum PointerDevices { None = 0, Mouse = 1, Pen = 2, Touch = 4, All = Mouse | Pen | Touch }

/// <summary>The mouse and up to five touches as one pointer. A pen comes as the mouse that it moves.</summary>
public sealed class InputAction_PointerControls : IDisposable
{
    const int MostTouches = 5, MouseId = -1;

    bool isEnabled;

    public PointerDevices bindingMask = PointerDevices.All;

    /// <summary>Every change of a pointer and the second at which it happened.</summary>
    public event Action<QVPointerInput, double>? point;

    public void Enable()
    {
        if (isEnabled) return;
        isEnabled = true;
        Input.FingerChanged += OnFinger;
    }

    public void Disable()
    {
        isEnabled = false;
        Input.FingerChanged -= OnFinger;
    }

    public void Dispose() => Disable();

    void OnFinger(Finger finger)
    {
        bool isMouse = finger.Index == 0;
        if (finger.Index > MostTouches || (bindingMask & (isMouse ? PointerDevices.Mouse | PointerDevices.Pen : PointerDevices.Touch)) == 0) return;
        point?.Invoke(new(finger.Phase is FingerPhase.Down or FingerPhase.Move, isMouse ? MouseId : finger.Index, finger.Position), Time.UnscaledSeconds);
    }
}
