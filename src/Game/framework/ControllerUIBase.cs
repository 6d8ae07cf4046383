using Engine;

namespace Game;

/// <summary>Shows full screens by number, one over the other. Who derives from it says which screen has which number.</summary>
public abstract partial class ControllerUIBase : Component
{
    readonly List<int> _uiMode = [];
    readonly List<SceneObject> _currentShowing = [];

    protected abstract SceneObject? _ObjectOfMode(int mode);

    /// <summary>-1 before the first one.</summary>
    public int GetCurrentUIMode() => _uiMode.Count > 0 ? _uiMode[^1] : -1;

    /// <summary>In place of all others. A negative number hides everything; the mode is then still the one before.</summary>
    public void SetUIMode(int mode)
    {
        var screen = mode < 0 ? null : _ObjectOfMode(mode);
        if (screen is null && mode >= 0) return;
        foreach (var shown in _currentShowing) shown.SetActive(false);
        _currentShowing.Clear();
        if (screen is null) return;
        _uiMode.Clear();
        PushUIMode(mode);
    }

    /// <summary>Shows a screen over the others until <see cref="PopupUIMode"/>.</summary>
    public SceneObject? PushUIMode(int mode)
    {
        if (_ObjectOfMode(mode) is not { } screen) return null;
        _Show(screen);
        _uiMode.Add(mode);
        return screen;
    }

    protected void _Show(SceneObject screen)
    {
        screen.SetActive(true);
        _currentShowing.Add(screen);
    }
}
