using System.Globalization;
using Engine;

namespace Game;

/// <summary>Writes the frames per second on the label beside it, for developers; players never see it.</summary>
public sealed class QVFPSDisplay : Component
{
    const float Smoothing = 0.1f;

    float _deltaTime;
    int _shown;

    protected override void OnCreate()
    {
        if (!Define.DebugShowFPSDisplay) Object.Destroy();
    }

    protected override void OnFrame()
    {
        _deltaTime += (Time.UnscaledDelta - _deltaTime) * Smoothing;
        int framesPerSecond = _deltaTime > 0 ? (int)MathF.Round(1 / _deltaTime) : 0;
        if (framesPerSecond == _shown || Object.Get<Label>() is not { } label) return;
        _shown = framesPerSecond;
        label.Text = framesPerSecond.ToString(CultureInfo.InvariantCulture) + " FPS";
    }
}
