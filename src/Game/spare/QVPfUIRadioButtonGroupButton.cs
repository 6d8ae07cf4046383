/*
 * Wraps a simple button as one choice: it passes clicks on with itself as the argument and shows
 * its checked state. The group that owns it assigns the index and the handler.
 */
using Engine;

namespace Game;

/// <summary>One choice of a group.</summary>
public sealed class QVPfUIRadioButtonGroupButton : Component
{
    public QVPfUISimpleButton? _mainButton;
    public SceneObject? _indicatorOnSelectionPoint, _rootChecked, _rootNotChecked;

    public Action<QVPfUIRadioButtonGroupButton>? OnRadioButtonSelectionClicked { get; set; }
    public int ButtonIndex { get; set; } = -1;

    protected override void OnCreate() => _mainButton?.OnButtonClicked = _ => OnRadioButtonSelectionClicked?.Invoke(this);

    /// <summary>
    /// Only changes the look; the selection itself is held by the group.
    /// </summary>
    public void TryToSetCheck(bool isChecked)
    {
        _rootChecked?.SetActive(isChecked);
        _rootNotChecked?.SetActive(!isChecked);
    }

    public void SetButtonText(string text) => _mainButton?.MainTitle = text;

    public void SetButtonIcon(Sprite? sprite) => _mainButton?.SetIcon(sprite);
    public SceneObject GetCenterPoint() => _mainButton?.GetCenterPoint() ?? Object;
    /// <summary>
    /// May be null, and the group then leaves its mark where it is.
    /// </summary>
    public SceneObject? GetSelectionIndicatorPoint() => _indicatorOnSelectionPoint;
}
