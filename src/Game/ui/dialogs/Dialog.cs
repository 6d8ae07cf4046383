using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// A question, offer or list that interrupts play: the pool hands it out, its opener fills and shows it, and it goes back
/// when the player closes it. It may stop the time of the game while it is open.
/// </summary>
public abstract partial class Dialog : QVObjectPoolItemBase
{
    const float _popIn = 0.5f;

    /// <summary>Shown exactly while the dialog is, and the panel in it that pops in.</summary>
    public SceneObject? _pivot, _rootScale;
    public QVPfUISimpleButton? _btnExit, _btnExitForBorder;

    protected override void OnCreate()
    {
        _btnExit?.OnButtonClicked = _ => _OnButtonExit();
        _btnExitForBorder?.OnButtonClicked = _ => _OnButtonExit();
        _ShowUI(false, false);
    }

    protected override void OnDestroy()
    {
        _KillTween();
        Pause.Release(this);
    }

    public override void InitializeObjectPool() { }

    public override void CleanupObjectPool()
    {
        Pause.Release(this);
        _KillTween();
        if (_pivot is { IsSwitchedOn: true }) Audio.PlaySfxDialogClosed();
        _ShowUI(false, false);
    }

    /// <summary>Closed by its cross or beside the panel.</summary>
    protected abstract void _OnButtonExit();

    protected void _ShowUI(bool bShow, bool withEffect)
    {
        if (_pivot is null) return;
        _pivot.SetActive(bShow);
        StopRoutines();
        if (bShow)
        {
            Audio.PlaySfxDialogOpened();
            EverySecond(_KeepUpToDate);
        }
        _KillTween();
        if (_rootScale is null) return;
        _rootScale.LocalScale = Vector3.One;
        if (bShow && withEffect) _rootScale.ScaleTo(1, _popIn).From(Vector3.Zero).With(Ease.OutBack).Unscaled();
    }

    /// <summary>Once a second while it is open: guests, staff and money go on while the player thinks.</summary>
    protected virtual void _KeepUpToDate() { }

    void _KillTween()
    {
        if (_rootScale.IsAlive()) Tweens.StopOf(_rootScale);
    }
}
