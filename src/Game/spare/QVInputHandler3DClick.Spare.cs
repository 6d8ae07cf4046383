namespace Game;

public sealed partial class QVInputHandler3DClick
{
    public bool GetEnabled() => _enabled;

    /// <summary>For taps that somebody else has made out; how long they took does not matter.</summary>
    public void _OnTapped(QVTapInput input)
    {
        if (MyHelper.ColliderUnder(input.ReleasePosition) is { } tapped) OnClickObject?.Invoke(tapped);
    }
}
