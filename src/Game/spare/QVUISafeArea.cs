using Engine;

namespace Game;

/// <summary>Keeps a panel out of notches and round corners, as far as it does not become much narrower.</summary>
public sealed class QVUISafeArea : Component
{
    /// <summary>Parts of the width: how far the left side gives way, and the right one.</summary>
    public float _anchorMinAcceptableMaxValue = 0.06f, _anchorMaxAcceptableMinValue = 0.94f;

    /// <summary>How a phone lies: with its camera at the left, at the right, or unknown.</summary>
    public enum Orientation { LandscapeLeft = 3, LandscapeRight = 4, AutoRotation = 5 }

    public Orientation _orientation = Orientation.AutoRotation;

    ((float, float), Orientation)? _last;

    protected override void OnCreate() => _Fit();
    protected override void OnFrame() => _Fit();

    void _Fit()
    {
        if (_last == (Screen.SafeArea, _orientation) || Object.Rectangle is not { } panel) return;
        _last = (Screen.SafeArea, _orientation);
        var (from, to) = Screen.SafeArea;
        // Both sides keep the same room, but the camera is only at one.
        if (from > 0 && to < 1)
        {
            if (_orientation == Orientation.LandscapeRight) from = 0;
            if (_orientation == Orientation.LandscapeLeft) to = 1;
        }
        panel.AnchorLow = new(Math.Clamp(from, 0, _anchorMinAcceptableMaxValue), 0);
        panel.AnchorHigh = new(Math.Clamp(to, _anchorMaxAcceptableMinValue, 1), 1);
    }
}
