using System.Numerics;
using Engine;

namespace Game;

/// <summary>A card that shows how to look round or walk, until the player does it.</summary>
public abstract class QVPfUITutorialDialogBase : Component
{
    const float PopIn = 0.75f, TickSeconds = 0.7f;

    public SceneObject? _pivot;
    /// <summary>How it is done with each device, and that it is done.</summary>
    public SceneObject? _rootKeys, _rootFinger, _rootDone;

    // Shows its tick and leaves; the next card waits for its place.
    static QVPfUITutorialDialogBase? _leaving;

    Action? _onExit;

    static QVPfUITutorialDialogBase() => Run.OnEnd(static () => _leaving = null);

    protected override void OnCreate()
    {
        _pivot?.SetActive(false);
        _rootDone?.SetActive(false);
    }

    /// <summary>False without anybody who waits for its end.</summary>
    public bool ShowTutorial(bool withEffect, Action? onExit)
    {
        if (onExit is null) return false;
        _onExit = onExit;
        if (_pivot is null) return true;
        Tweens.StopOf(_pivot);
        _pivot.SetActive(true);
        _pivot.LocalScale = Vector3.One;
        if (withEffect) _pivot.ScaleTo(1, PopIn).From(0).With(Ease.OutBack).After(_leaving.IsAlive() ? TickSeconds : 0);
        return true;
    }

    protected override void OnFrame()
    {
        bool hasKeys = Input.Device == InputDevice.MouseAndKeys;
        _rootKeys?.SetActive(hasKeys);
        _rootFinger?.SetActive(!hasKeys);
    }

    /// <summary>Tells at once that it is over; the card shows a tick before it leaves.</summary>
    public void DestroySelf()
    {
        if (_onExit is not { } tell) return;
        (_onExit, _leaving) = (null, this);
        _rootDone?.SetActive(true);
        _rootDone?.Jump(1.3f);
        Tweens.Later(Object, TickSeconds, Object.Destroy);
        tell();
    }
}
