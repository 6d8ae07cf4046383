/*
 * Asks the player, by a panel with one button, to close the store. ShowDialogBox slides the panel
 * in and may put a tutorial hand at the button; a press removes that hand and then calls
 * OnButtonCloseStore, and HideCloseButton takes the panel away. The object is pooled, so
 * CleanupObjectPool has to drop the callback, the hand and the slide of one use before the next.
 */
using Engine;

namespace Game;

/// <summary>Slides in when the store's day is over, and lets the player close it. The player goes on walking meanwhile.</summary>
public sealed class QVPfUIQueryCloseStore : QVObjectPoolItemBase
{
    // Not as far as the button that leaves a place.
    const float Sliding = 0.5f, Away = 40;

    public SceneObject? _pivot, _slide;
    public QVPfUISimpleButton? _btnCloseStore;

    QVPfUITutorialTap? _tutorialTap;

    public Action? OnButtonCloseStore { get; set; }

    protected override void OnCreate()
    {
        _btnCloseStore?.OnButtonClicked = _ => _OnButton();
        _pivot?.SetActive(false);
    }

    void _OnButton()
    {
        _ClearHand();
        OnButtonCloseStore?.Invoke();
    }

    void _ClearHand()
    {
        if (_tutorialTap.IsAlive()) _tutorialTap.DestroySelf();
        _tutorialTap = null;
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        OnButtonCloseStore = null;
        _ClearHand();
        // A slide that is still running would go on moving the panel after its use has ended.
        if (_slide is not null) Tweens.StopOf(_slide);
        _pivot?.SetActive(false);
    }

    public void ShowDialogBox()
    {
        _pivot?.SetActive(true);
        _Slide(Away, 0);
        // A hand that is still alive is kept, so showing the panel twice does not put up a second
        // one.
        if (!_tutorialTap.IsAlive())
            _tutorialTap = QVPfUITutorialTap.TryToShowOnce(
                QVTutorialID.TutorialID.CloseStore_CloseButton, 1, _btnCloseStore?.GetCenterPoint(), isInWorld: false, endsByTouch: false);
    }

    public void HideCloseButton(bool withEffect)
    {
        if (withEffect) _Slide(0, Away)?.Then(() => _pivot?.SetActive(false));
        else _pivot?.SetActive(false);
    }

    Tween? _Slide(float from, float to)
    {
        if (_slide?.Rectangle is not { } area) return null;
        Tweens.StopOf(_slide);
        Move(from);
        return Tweens.Value(_slide, from, to, Sliding, Move);

        // Place and cover change together: at x = 40 the cover is 0, at 10 it is 0.75, and at 0 it
        // is 1.
        void Move(float x) => (area.Offset, _slide.Get<Fade>()!.Cover) = (new(x, 0), 1 - x / Away);
    }
}
