using System.Numerics;
using Engine;

namespace Game;

/// <summary>A card that shows how to look round or walk, until the player does it.</summary>
public abstract class QVPfUITutorialDialogBase : Component
{
    const float PopIn = 0.75f;

    public SceneObject? _pivot;
    /// <summary>How it is done with each device.</summary>
    public SceneObject? _rootKeys, _rootFinger;

    Action? _onExit;

    protected override void OnCreate() => _pivot?.SetActive(false);

    /// <summary>False without anybody who waits for its end.</summary>
    public bool ShowTutorial(bool withEffect, Action? onExit)
    {
        if (onExit is null) return false;
        _onExit = onExit;
        if (_pivot is null) return true;
        Tweens.StopOf(_pivot);
        _pivot.SetActive(true);
        _pivot.LocalScale = Vector3.One;
        if (withEffect) _pivot.ScaleTo(1, PopIn).From(0).With(Ease.OutBack);
        return true;
    }

    protected override void OnFrame()
    {
        bool hasKeys = Input.Device == InputDevice.MouseAndKeys;
        _rootKeys?.SetActive(hasKeys);
        _rootFinger?.SetActive(!hasKeys);
    }

    public void DestroySelf()
    {
        _onExit?.Invoke();
        _onExit = null;
        Object.Destroy();
    }
}
