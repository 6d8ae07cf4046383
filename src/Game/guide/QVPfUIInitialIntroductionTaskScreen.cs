/*
 * Shows a description that appears bit by bit, waits for a press, then moves the task's element to
 * its place and ends. ShowScreen starts the text, whose callback moves _status from None to
 * ReadyToTapToContinue. OnFrame reads presses according to that status, and _Fly sets InExit,
 * fades the words and leaves the end to _Destroy, which calls onExit before it destroys the
 * object.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Introduces the first task, which then flies to its place on the screen.</summary>
public class QVPfUIInitialIntroductionTaskScreen : Component
{
    enum _QVScreenStatus { None, ReadyToTapToContinue, InExit }

    const float PopIn = 0.75f, _durationMove = 1, Ready = 0.05f;

    public SceneObject? _scaleObject, _rootUINextTask, _rootTextTapToContinue;
    public QVTextEffectShowUp? _textEffectDescription;
    /// <summary>What goes when the task flies.</summary>
    public Fade[] _words = [];

    Action? _onExit;
    Vector3 _posUINextTask;
    _QVScreenStatus _status;

    protected virtual string KeyOfDescription => "TextTutorialTaskIntroductionDesc";

    protected override void OnCreate() => _rootTextTapToContinue?.SetActive(false);

    public void ShowScreen(Vector3 posUINextTask, Action? onExit)
    {
        if (onExit is null || _scaleObject is null || _textEffectDescription is null)
        {
            _Destroy();
            return;
        }
        (_posUINextTask, _onExit) = (posUINextTask, onExit);
        _scaleObject.ScaleTo(1, PopIn).From(0);
        _textEffectDescription.StartEffect(QVLocaleHandler.Instance.GetLocalizedString(KeyOfDescription), () =>
        {
            _status = _QVScreenStatus.ReadyToTapToContinue;
            _rootTextTapToContinue?.SetActive(true);
        });
    }

    protected override void OnFrame()
    {
        // _onExit also tells whether the screen is running: it is null before ShowScreen and again
        // after _Destroy.
        if (_onExit is null || !AfxGlobal.InputSystem_WasToldToGoOn()) return;
        // A press while the text still appears only hurries it; going on takes another press once
        // the callback has run. During the flight neither branch applies, so presses do nothing.
        if (_status == _QVScreenStatus.None) _textEffectDescription!.SetTextShowUpPeriod(0);
        else if (_status == _QVScreenStatus.ReadyToTapToContinue) _Fly();
    }

    void _Fly()
    {
        _status = _QVScreenStatus.InExit;
        _rootTextTapToContinue?.SetActive(false);
        if (_rootUINextTask is null)
        {
            _Destroy();
            return;
        }
        foreach (var part in _words) part.CoverTo(0, _durationMove / 2);
        _rootUINextTask.MoveTo(_posUINextTask, _durationMove);
        // The scaling starts 0.05 seconds late and so ends at 1.05, just after the move of 1
        // second; that is why _Destroy hangs on it and not on the move.
        _rootUINextTask.ScaleTo(1, _durationMove).After(Ready).Then(_Destroy);
    }

    void _Destroy()
    {
        // The callback is cleared before it is called, so it cannot run twice if _Destroy is
        // reached again.
        var tell = _onExit;
        _onExit = null;
        tell?.Invoke();
        Object.Destroy();
    }
}
