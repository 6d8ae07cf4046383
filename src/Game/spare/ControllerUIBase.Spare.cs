/*
 * Keeps screens in _stack, where pushing hides the one below and popping shows it again.
 * PopupUIMode works apart from it, on _currentShowing and _uiMode.
 */
using Engine;

namespace Game;

/// <summary>Screens in a pile, of which only the top one shows.</summary>
public abstract partial class ControllerUIBase
{
    readonly List<SceneObject> _stack = [];

    protected void _PushStack(SceneObject screen)
    {
        if (_stack.Count > 0) _stack[^1].SetActive(false);
        _stack.Add(screen);
        screen.SetActive(true);
    }

    protected void _PopStack()
    {
        if (_stack.Count == 0) return;
        _stack[^1].SetActive(false);
        _stack.RemoveAt(_stack.Count - 1);
        if (_stack.Count > 0) _stack[^1].SetActive(true);
    }

    public void PopupUIMode()
    {
        // Both lists lose their last entry together, and the entry beneath is not switched on
        // here.
        if (_currentShowing.Count == 0 || _uiMode.Count == 0) return;
        _currentShowing[^1].SetActive(false);
        _currentShowing.RemoveAt(_currentShowing.Count - 1);
        _uiMode.RemoveAt(_uiMode.Count - 1);
    }
}
