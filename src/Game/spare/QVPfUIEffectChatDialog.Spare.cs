/*
 * Lets callers place a chat bubble, time it and move its tail. The position methods all end in
 * SetPositionInCanvas, with world positions turned into screen positions first.
 */
using System.Numerics;
using Engine;

namespace Game;

public sealed partial class QVPfUIEffectChatDialog
{
    const float Shortest = 0.01f;

    /// <summary>Where the tail sits, from 0 at the left to 1 at the right.</summary>
    public float ChatArrowPositionRatio
    {
        get => _chatArrowPositionRatio;
        set
        {
            // Stored before _Layout, so that the bubble is laid out again with the new ratio at
            // once.
            _chatArrowPositionRatio = value;
            _Layout();
        }
    }

    /// <summary>
    /// Zero or less becomes 0.01.
    /// </summary>
    public float DurationShow { get => _durationShow; set => _durationShow = MathF.Max(value, Shortest); }
    public float DurationFadeOut { get => _durationFadeOut; set => _durationFadeOut = MathF.Max(value, Shortest); }

    public void SetPositionInWorld(Vector3 posInWorld) => SetPositionInCanvas(OnScreen(posInWorld));
    public void SetPositionInScreen(Vector3 posInScreen) => SetPositionInCanvas(posInScreen);
    public void SetPositionToCenter() => SetPositionInCanvas(new(Screen.Width / 2, Screen.Height / 2, 0));

    public Vector2 GetDialogFrameSize() => _imageChatFrame?.Rectangle?.Size ?? Vector2.Zero;
}
