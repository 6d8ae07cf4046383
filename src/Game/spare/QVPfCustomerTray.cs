/*
 * Holds a tray that records a tap and keeps it until cleanup. Setup finds the click handler and
 * leaves it disabled, so the tray takes taps only after SetInteractable(true); IsClicked can then
 * be polled. Cleanup clears the flag and disables the handler again.
 */
using Engine;

namespace Game;

/// <summary>A tray that waits at the till until it is tapped.</summary>
public sealed class QVPfCustomerTray : QVPfTweenObjectBase
{
    const float Popping = 0.25f, Flying = 0.5f;
    const int MostHints = 3;

    QVInputHandler3DClick? _inputHandlerTapObject;
    SceneObject? _posTutorialHandClick;

    public bool IsClicked { get; private set; }

    protected override void _SetUp()
    {
        base._SetUp();
        _posTutorialHandClick = Object.FindOwn("_posTutorialHandClick");
        _inputHandlerTapObject = Object.Get<QVInputHandler3DClick>();
        _inputHandlerTapObject?.OnClickObject = _ => IsClicked = true;
        _inputHandlerTapObject?.SetEnabled(false);
    }

    public void ShowShowupEffect() => DO_LocalPopup(0, Popping, System.Numerics.Vector3.One, localScaleFromZero: true);

    public void DOLocalReset(bool move, bool rotate, bool withEffect) => DO_LocalReset(null, 0, withEffect ? Flying : 0, move, rotate, scale: false);

    public void SetInteractable(bool enable)
    {
        // Comes first because the handler is found in _SetUp; while that field is null, the call
        // below does nothing.
        _VerifyAwake();
        _inputHandlerTapObject?.SetEnabled(enable);
    }

    /// <summary>
    /// Without a marked place the hand points at the tray itself.
    /// </summary>
    public void TryToShowTutorialHandForClick() => QVPfUITutorialTap.TryToShowOnce(
        QVTutorialID.TutorialID.TapRecipeToCompleteOrder_UIHand, MostHints, _posTutorialHandClick ?? Object, isInWorld: true, endsByTouch: true);

    public override void Cleanup()
    {
        base.Cleanup();
        IsClicked = false;
        SetInteractable(false);
    }
}
