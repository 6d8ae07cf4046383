/*
 * Adds held-down repeats to the simple button by handing its settings to a QVContinuousButton,
 * when the normal face is one. Each repeat arrives through _OnButtonNormal like a single click.
 * With another kind of normal face it acts as a plain button.
 */
namespace Game;

/// <summary>A button that repeats its action while it is held.</summary>
public sealed partial class QVPfUISimpleContinuousButton : QVPfUISimpleButton
{
    public bool _enableContinuousClick = true;
    public float _delayForStartingContinuousClick = 0.3f, _continuousClickInterval = 0.1f;

    QVContinuousButton? Repeating => _btnNormal as QVContinuousButton;

    public bool EnableContinuousClick
    {
        get => _enableContinuousClick;
        set
        {
            _enableContinuousClick = value;
            if (Repeating is { } button) button.EnableContinuousMode = value;
        }
    }

    public bool PlayDefaultClickSfx { get => _playDefaultClickSfx; set => _playDefaultClickSfx = value; }

    public void ResetContinuousButtonWorking() => Repeating?.ResetContinuousButtonWorking();

    protected override void OnCreate()
    {
        base.OnCreate();
        // Delay and interval are copied here, so writing these fields afterwards does not reach
        // the button; EnableContinuousClick passes its value on at once.
        if (Repeating is { } button) (button.EnableContinuousMode, button.Delay, button.Interval) = (_enableContinuousClick, _delayForStartingContinuousClick, _continuousClickInterval);
    }

    /// <summary>A repeat can come after the owner has disabled the button.</summary>
    protected override void _OnButtonNormal()
    {
        // Such a late repeat is answered as a click on the disabled face, so the normal action
        // does not run.
        if (GetEnabled()) base._OnButtonNormal();
        else _OnButtonDisabled();
    }
}
