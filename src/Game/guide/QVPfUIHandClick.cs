/*
 * Keeps a pulsing hand at a button for as long as that button can be found and nothing lies over
 * it. StartHandClick stores the button and the mask around it. OnLateFrame then follows the button
 * in each frame, but asks only at intervals what covers it and which HandPose suits. The pulse
 * begins with the first frame that shows the hand and goes on until _KillTween, which cleanup
 * calls.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A hand inside a panel that points at one of its buttons, and scrolls along with it.</summary>
public sealed class QVPfUIHandClick : QVObjectPoolItemBase
{
    const float Pressed = 0.8f, Seconds = 0.5f;

    public SceneObject? _pivot;
    public Image? _imageHand;

    SceneObject? _pointHand;
    // The list that would cut the hand off at its edge.
    Rectangle? _window;
    bool _flagStartHandClick, _isFlipped, _isUnderDialog;
    HandPose _pose;
    float _sinceLook;

    /// <summary>
    /// The image stays off until OnLateFrame has found a place for it.
    /// </summary>
    protected override void OnCreate() => _imageHand?.Enabled = false;

    public void StartHandClick(SceneObject? point)
    {
        // _sinceLook begins at the full interval, so the first frame that finds the button looks
        // at once and no pose of an earlier button is used.
        ShowObject(true);
        (_pointHand, _window, _flagStartHandClick, _sinceLook) = (point, point?.GetAbove<RectangleMask>()?.Object.Rectangle, true, HandPose.BetweenLooks);
    }

    /// <summary>
    /// Reaches the pose only with the next look, as the side that Choose tries first.
    /// </summary>
    public void SetFlip(bool flip) => _isFlipped = flip;

    public override void ShowObject(bool bShow, bool withEffect = false) => (_pivot ?? Object).SetActive(bShow);

    // By now the button has moved.
    protected override void OnLateFrame()
    {
        if (_pivot is null || _imageHand is null) return;
        bool isFound = QVTutorialBase.TryFind(_pointHand, isInWorld: false, out var point);
        // The time counts only while the button is found, because the sum stands behind the &&.
        if (isFound && (_sinceLook += Time.UnscaledDelta) >= HandPose.BetweenLooks)
        {
            (_isUnderDialog, _sinceLook) = (_LiesUnderSomething(point), 0);
            if (!_isUnderDialog) _pose = HandPose.Choose(_pointHand!, _isFlipped, list: _window);
        }
        _imageHand.Enabled = isFound && !_isUnderDialog;
        if (!_imageHand.Enabled) return;
        Object.Position = point + new Vector3(_pose.Fingertip, 0);
        _pose.Turn(_pivot);
        // The flag waits through hidden frames, so the pulse starts once, when the hand is first
        // seen.
        if (!_flagStartHandClick) return;
        _flagStartHandClick = false;
        // Back to full size first, or a second start in the middle of a pulse would swing from a
        // shrunken scale.
        _KillTween();
        _pivot.ScaleTo(Pressed, Seconds).Repeat(-1, swing: true);
    }

    /// <summary>What lies open above the button has a hand of its own.</summary>
    bool _LiesUnderSomething(Vector3 point) =>
        _pointHand?.GetAbove<QVPfUISimpleButton>() is { } button && Pointing.TopAt(new(point.X, point.Y)) is { } top && !top.IsWithin(button.Object);

    void _KillTween()
    {
        if (!_pivot.IsAlive()) return;
        Tweens.StopOf(_pivot);
        _pivot.LocalScale = Vector3.One;
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        (_flagStartHandClick, _pointHand, _window) = (false, null, null);
        ShowObject(true);
        SetFlip(false);
        // The pulse repeats without end, so it has to be stopped here before the hand is used
        // again.
        _KillTween();
        _imageHand?.Enabled = false;
    }
}
