/*
 * Slides a button in from the left and out again, and lets it be pressed only while it rests in
 * view. ShowButton, HideButton and the pool's cleanup all pass through _Show, which keeps
 * _isShowing and moves the rectangle of _slide.
 */
using Engine;

namespace Game;

/// <summary>A button that slides in from the left when selling may begin.</summary>
public sealed class QVPfUIButtonStartSelling : QVObjectPoolItemBase
{
    const float Sliding = 0.5f, Away = -512;

    public SceneObject? _pivot, _slide;
    public QVPfUISimpleButton? _button;

    bool _isShowing;

    public Action? OnButtonClicked { get; set; }

    protected override void OnCreate()
    {
        _button?.OnButtonClicked = _ => OnButtonClicked?.Invoke();
        _pivot?.SetActive(false);
    }

    public void ShowButton() => _Show(true, withEffect: true);
    public void HideButton(bool withEffect) => _Show(false, withEffect);
    public void SetEnabled(bool enable) => _button?.SetEnabled(enable);
    public SceneObject GetCenterPoint() => _button?.GetCenterPoint() ?? Object;

    void _Show(bool isShown, bool withEffect)
    {
        if (_isShowing == isShown || _slide?.Rectangle is not { } area) return;
        _isShowing = isShown;
        Tweens.StopOf(_slide);
        // On a slide out the pivot stays active until the tween has ended, or the movement would
        // not be seen.
        _pivot?.SetActive(isShown || withEffect);
        var (from, to) = isShown ? (Away, 0f) : (0f, Away);
        // With the effect it starts at the near end of the way, without it it jumps to the far
        // end: hiding at once puts it at -512.
        area.Offset = new(withEffect ? from : to, 0);
        SetEnabled(isShown && !withEffect);
        if (withEffect)
            Tweens.Value(_slide, from, to, Sliding, x => area.Offset = new(x, 0)).Then(() =>
            {
                _pivot?.SetActive(isShown);
                SetEnabled(isShown);
            });
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        // The callback goes before the object is used again, so a new owner's button does not call
        // the old one.
        OnButtonClicked = null;
        _Show(false, withEffect: false);
    }
}
