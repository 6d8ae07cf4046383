/*
 * Fills a bubble with rewards, fits its frame to them and shows it for a while before it removes
 * itself. SetRewardInfo and one of the position methods prepare it, then StartEffect runs the
 * _Show routine. The routine only waits, while the fades run as tweens beside it, so StopEffect
 * has to end both.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A speech bubble that lists rewards. It is as large as its list.</summary>
public sealed class QVPfUIDialogRewardInfo : PassingEffect
{
    const float Appearing = 0.1f, Gone = 0.1f, Shortest = 0.01f;

    public SceneObject? _pivotMove, _imageChatFrame, _imageChatFrameArrow;
    public Fade? _fade;
    public Vector2 _padding = new(48);
    public QVUILayoutGrid? _layout;
    /// <summary>As many as can be shown at once.</summary>
    public QVPfUIDialogRewardInfoItem[] _rewardItems = [];

    float _durationShow = 1, _durationFadeOut = 0.5f;

    /// <summary>
    /// Held at 0.01 or more, so zero and negative durations do not reach the routine.
    /// </summary>
    public float DurationShow { get => _durationShow; set => _durationShow = MathF.Max(value, Shortest); }
    public float DurationFadeOut { get => _durationFadeOut; set => _durationFadeOut = MathF.Max(value, Shortest); }

    public void SetRewardInfo(IReadOnlyList<QVDialogRewardDataInfo> rewards)
    {
        // Rewards beyond the length of _rewardItems are left out, and spare items are switched
        // off.
        for (int i = 0; i < _rewardItems.Length; i++)
        {
            _rewardItems[i].Object.SetActive(i < rewards.Count);
            if (i < rewards.Count) _rewardItems[i].SetRewardInfo(rewards[i]);
        }
        // An empty list keeps the frame's last size.
        if (rewards.Count == 0 || _layout is null) return;
        // The layout has to be refreshed after items were switched on or off, because the frame
        // takes its size from it.
        _layout.RefreshLayout();
        _imageChatFrame?.Rectangle?.SizeDelta = _layout.GetLayoutSize() + _padding;
    }

    public void ShowChatFrameArrow(bool show) => _imageChatFrameArrow?.SetActive(show);
    public Vector2 GetDialogFrameSize() => _imageChatFrame?.Rectangle?.Size ?? Vector2.Zero;

    public void SetPositionInWorld(Vector3 place) => SetPositionInScreen(OnScreen(place));
    public void SetPositionInScreen(Vector3 place) => _pivotMove?.Position = place;
    public void SetPositionInCanvas(Vector3 place) => SetPositionInScreen(place);
    public void SetPositionToCenter() => SetPositionInScreen(new(Screen.Width / 2, Screen.Height / 2, 0));

    public void StartEffect(float delay, Action? onComplete)
    {
        // A second start replaces a running one, whose onComplete is then not called.
        StopEffect();
        StartRoutine(_Show(delay, onComplete));
    }

    IEnumerator<Wait> _Show(float delay, Action? onComplete)
    {
        _pivotMove?.SetActive(true);
        // Set before the delay, so the bubble is already active but not yet faded in while it
        // waits.
        _fade?.Cover = 0;
        if (delay > 0) yield return Wait.Seconds(delay);
        _fade?.CoverTo(1, Appearing);
        // The wait includes the fade in, so _durationShow counts from full view. With the defaults
        // the bubble lasts 0.1 + 1 + 0.5 + 0.1 = 1.7 seconds after the delay.
        yield return Wait.Seconds(Appearing + _durationShow);
        _fade?.CoverTo(0, _durationFadeOut);
        yield return Wait.Seconds(_durationFadeOut + Gone);
        // Called while the bubble still exists; it is destroyed right after.
        onComplete?.Invoke();
        DestroySelf();
    }

    public void StopEffect()
    {
        StopRoutines();
        if (_fade is not null) Tweens.StopOf(_fade.Object);
        _pivotMove?.SetActive(false);
    }

    public void Cleanup()
    {
        ShowChatFrameArrow(true);
        SetRewardInfo([]);
    }

    // No number names its template, so the pool has no place for it.
    public override void DestroySelf(float delay = 0, float durationEffect = 0) => Object.Destroy();
}
