using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game;

/// <summary>The button with which the player leaves the till, the oven or whatever he uses. It slides in from the side.</summary>
public sealed partial class QVPfUIQueryExitEntity : QVObjectPoolItemBase
{
    const float Sliding = 0.5f, Away = 512;

    public SceneObject? _pivot, _slide;
    public QVPfUISimpleButton? _btnExitFacility;

    Act _actionType;
    QVActionMenuTypeParam _actionParameter;
    Action<QVPfUIQueryExitEntity>? _onExit;
    QVPfUITutorialTap? _tutorialTap;

    public Action<Act, QVActionMenuTypeParam>? OnButtonExitEntity { get; set; }

    protected override void OnCreate()
    {
        _btnExitFacility?.OnButtonClicked = _ => _OnButtonExitFacility();
        _ShowButton(false, false);
    }

    /// <summary>What leaving means is handed back when the button is pressed.</summary>
    public void ShowDialogBox(Act actionType, QVActionMenuTypeParam actionParam, Action<QVPfUIQueryExitEntity>? onExit)
    {
        (_actionType, _actionParameter, _onExit) = (actionType, actionParam, onExit);
        _ShowButton(true, true);
    }

    void _OnButtonExitFacility()
    {
        _TryToClearTutorialHandClick();
        OnButtonExitEntity?.Invoke(_actionType, _actionParameter);
        _onExit?.Invoke(this);
        DestroySelf();
    }

    void _ShowButton(bool bShow, bool withEffect)
    {
        if (_slide?.Rectangle is not { } area) return;
        Tweens.StopOf(_slide);
        _pivot?.SetActive(bShow || withEffect);
        var (from, to) = bShow ? (Away, 0f) : (0f, Away);
        area.Offset = new(withEffect ? from : to, 0);
        if (withEffect) Tweens.Value(_slide, from, to, Sliding, x => area.Offset = new(x, 0)).Then(() => _pivot?.SetActive(bShow));
    }

    /// <summary>Puts a hand on the button; false when it has one, or none can be had.</summary>
    public bool TryToShowTutorialHandClick()
    {
        if (_tutorialTap.IsAlive() || Pool.PopupObject<QVPfUITutorialTap>(QVObjectPoolItemType.QVPfUITutorialTap, null) is not { } hand) return false;
        _tutorialTap = hand;
        (hand.DestroyOnMouseTouch, hand.IsTargetInWorld) = (false, false);
        hand.SetTapTarget(_btnExitFacility?.GetCenterPoint());
        hand.StartTutorial(0);
        return true;
    }

    /// <summary>The hand steps back while something else comes first.</summary>
    public void HideTutorialHandClick(bool hide) => _tutorialTap?.SetObjectActive(!hide);

    void _TryToClearTutorialHandClick()
    {
        if (_tutorialTap.IsAlive()) _tutorialTap.DestroySelf();
        _tutorialTap = null;
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        (OnButtonExitEntity, _onExit, _actionType, _actionParameter) = (null, null, Act.None, default);
        _ShowButton(false, false);
        _TryToClearTutorialHandClick();
    }
}
