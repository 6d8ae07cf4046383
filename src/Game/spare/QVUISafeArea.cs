using Engine;

namespace Game;

/// <summary>Keeps a panel out of notches and round corners, as far as it does not become much narrower.</summary>
public sealed class QVUISafeArea : Component
{
    /// <summary>Parts of the width: how far the left side gives way, and the right one.</summary>
    public float _anchorMinAcceptableMaxValue = 0.06f, _anchorMaxAcceptableMinValue = 0.94f;

    (float, float)? _lastSafeArea;

    protected override void OnCreate() => _Fit();
    protected override void OnFrame() => _Fit();

    void _Fit()
    {
        if (_lastSafeArea == Screen.SafeArea || Object.Rectangle is not { } panel) return;
        _lastSafeArea = Screen.SafeArea;
        var (from, to) = Screen.SafeArea;
        panel.AnchorLow = new(Math.Clamp(from, 0, _anchorMinAcceptableMaxValue), 0);
        panel.AnchorHigh = new(Math.Clamp(to, _anchorMaxAcceptableMinValue, 1), 1);
    }
}
