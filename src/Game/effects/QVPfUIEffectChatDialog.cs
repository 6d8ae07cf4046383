using System.Numerics;
using Engine;

namespace Game;

/// <summary>A speech bubble at an element or a thing.</summary>
public sealed class QVPfUIEffectChatDialog : PassingEffect
{
    public const float DefaultFontSize = 40;

    public string Message { get; set; } = "";
    public float FontSize { get; set; } = DefaultFontSize;
    public Colour TextColor { get; set; } = Colour.White;
    /// <summary>Where the tail sits, from 0 at the left to 1 at the right.</summary>
    public float ChatArrowPositionRatio { get; set; } = 0.5f;
    public float DurationShow { get; set; } = 1;
    public float DurationFadeOut { get; set; } = 0.5f;

    public void SetPositionInWorld(Vector3 posInWorld) { }
    public void SetPositionInScreen(Vector3 posInScreen) { }
    public void SetPositionInCanvas(Vector3 position) { }
    public void SetPositionToCenter() { }

    public void StartEffect(float delay, Action? onComplete) { }
    public void StopEffect() { }
    public Vector2 GetDialogFrameSize() => Vector2.Zero;
}
