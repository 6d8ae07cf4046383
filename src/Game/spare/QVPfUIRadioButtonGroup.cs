/*
 * Builds a row of choice buttons from templates, reuses them through a pool, and keeps one index
 * as the selection. SetTotalRadioButtonCount fills the row, and a click or SetSelectedButtonIndex
 * changes the index. The change is only noted at that moment: OnFrame then updates the checks,
 * moves the mark and tells the owner. The first frame asks for the same work if an index was set
 * beforehand.
 */
using Engine;

namespace Game;

/// <summary>One choice of several, made of copies of one button, with a mark that moves to the chosen one.</summary>
public sealed class QVPfUIRadioButtonGroup : BehaviourProperty
{
    public SceneObject? _indicatorOnSelected, _rootPool, _rootRadioButton;
    public float _durationIndicatorMove = 0.25f;
    /// <summary>Paths of the templates that are copied for a choice and for the button that adds one.</summary>
    public string _prefabRadioButton = "", _prefabPlusButton = "";
    public int _selectedButtonIndex = -1;

    /// <summary>
    /// A button's place in this list equals its ButtonIndex; _OnButton relies on that.
    /// </summary>
    readonly List<QVPfUIRadioButtonGroupButton> _shown = [];
    readonly Queue<QVPfUIRadioButtonGroupButton> _pool = new();
    /// <summary>
    /// The plus button is kept apart from the choices, so it has no index and cannot be selected.
    /// </summary>
    QVPfUIRadioButtonGroupButton? _plusButton, _poolPlusButton;
    /// <summary>
    /// The flag marks a selection that OnFrame has still to show; the other says whether the mark
    /// may glide there.
    /// </summary>
    bool _indicator_flag, _indicator_move_with_effect;
    int _previousSelectedButtonIndex = -1;

    public Action<QVPfUIRadioButtonGroupButton>? OnRadioButtonSelectionChanged { get; set; }
    public Action<QVPfUIRadioButtonGroupButton>? OnRadioPlusButtonClicked { get; set; }

    public int GetSelectedButtonIndex() => _selectedButtonIndex;
    public int GetAllRadioButtonCount() => _shown.Count;
    /// <summary>
    /// Any index outside the list gives null, which lets callers pass -1 for no button.
    /// </summary>
    public QVPfUIRadioButtonGroupButton? GetRadioButtonAt(int index) => index >= 0 && index < _shown.Count ? _shown[index] : null;

    public QVPfUIRadioButtonGroupButton? GetSelectedRadioButton(out int index)
    {
        // An empty row gives -1, but the index is not checked against a filled one: selection 5
        // among 3 buttons gives index 5 and a null button.
        index = _shown.Count > 0 ? _selectedButtonIndex : -1;
        return GetRadioButtonAt(index);
    }

    public void SetRadioButtonText(int index, string text) => GetRadioButtonAt(index)?.SetButtonText(text);
    public void SetRadioButtonIcon(int index, Sprite? sprite) => GetRadioButtonAt(index)?.SetButtonIcon(sprite);
    public SceneObject? GetCenterPointOfButton(int index) => GetRadioButtonAt(index)?.GetCenterPoint();
    public SceneObject? GetCenterPointOfPlusButton() => _plusButton?.GetCenterPoint();

    protected override void OnCreate() => _indicatorOnSelected?.SetActive(false);

    protected override void OnFirstFrame()
    {
        // With -1 as the previous index, the mark is put on the initial choice without a glide.
        if (_selectedButtonIndex >= 0) _Ask(-1, withEffect: false);
    }

    protected override void OnDestroy()
    {
        // The mark may already be destroyed by now, so it is checked before its tween is stopped.
        if (_indicatorOnSelected.IsAlive()) Tweens.StopOf(_indicatorOnSelected);
    }

    /// <summary>
    /// Rebuilds the whole row. The selected index is kept, and a count of zero or less leaves the
    /// row empty, without a plus button.
    /// </summary>
    public void SetTotalRadioButtonCount(int count, bool showPlusButton)
    {
        if (_rootPool is null || _rootRadioButton is null) return;
        // All buttons go back first, so a row that shrinks from 5 to 3 takes three from the pool
        // and leaves two there.
        foreach (var button in _shown) _pool.Enqueue(_PutAway(button));
        _shown.Clear();
        if (_plusButton is not null) _poolPlusButton = _PutAway(_plusButton);
        _plusButton = null;
        if (count <= 0) return;
        for (int i = 0; i < count; i++)
        {
            // A template is copied only when the pool has run out.
            if (!_pool.TryDequeue(out var button)) button = Templates.Copy(_prefabRadioButton, _rootRadioButton)?.Get<QVPfUIRadioButtonGroupButton>();
            if (button is null) return;
            _TakeOut(button, _OnButton);
            button.ButtonIndex = i;
            // A pooled button still shows its old check, so it is set afresh for its new index.
            button.TryToSetCheck(i == _selectedButtonIndex);
            _shown.Add(button);
        }
        if (!showPlusButton) return;
        // The put-away plus button is reused before a new one is copied, and it joins the row
        // after all choices.
        _plusButton = _poolPlusButton ?? Templates.Copy(_prefabPlusButton, _rootRadioButton)?.Get<QVPfUIRadioButtonGroupButton>();
        _poolPlusButton = null;
        if (_plusButton is not null) _TakeOut(_plusButton, plus => OnRadioPlusButtonClicked?.Invoke(plus));
    }

    void _TakeOut(QVPfUIRadioButtonGroupButton button, Action<QVPfUIRadioButtonGroupButton> onClick)
    {
        button.Object.SetActive(true);
        button.OnRadioButtonSelectionClicked = onClick;
        button.Object.SetParent(_rootRadioButton, keepWorldPose: false);
    }

    QVPfUIRadioButtonGroupButton _PutAway(QVPfUIRadioButtonGroupButton button)
    {
        // Dropping the handler keeps a pooled button from reaching the group.
        button.OnRadioButtonSelectionClicked = null;
        button.Object.SetParent(_rootPool, keepWorldPose: false);
        button.Object.SetActive(false);
        return button;
    }

    void _OnButton(QVPfUIRadioButtonGroupButton button)
    {
        // Ignores a click on the present choice, and one from a button that is not in the row at
        // its own index.
        if (button.ButtonIndex != _selectedButtonIndex && GetRadioButtonAt(button.ButtonIndex) == button) SetSelectedButtonIndex(button.ButtonIndex, true);
    }

    /// <summary>Shown and told in the next frame.</summary>
    public void SetSelectedButtonIndex(int index, bool withEffect)
    {
        int before = _selectedButtonIndex;
        _selectedButtonIndex = index;
        _Ask(before, withEffect);
    }

    /// <summary>
    /// Overwrites any request still waiting, so the owner hears only of the last one made before
    /// the next frame.
    /// </summary>
    void _Ask(int before, bool withEffect) => (_previousSelectedButtonIndex, _indicator_flag, _indicator_move_with_effect) = (before, true, withEffect);

    protected override void OnFrame()
    {
        if (!_indicator_flag) return;
        // Cleared before the owner is told, so a selection made inside the callback is kept for a
        // later frame.
        _indicator_flag = false;
        if (GetRadioButtonAt(_selectedButtonIndex) is { } selected)
        {
            // Unchecking comes first: if both indices are the same, the button still ends up
            // checked.
            GetRadioButtonAt(_previousSelectedButtonIndex)?.TryToSetCheck(false);
            selected.TryToSetCheck(true);
            _PlaceIndicator(selected);
            OnRadioButtonSelectionChanged?.Invoke(selected);
        }
        _previousSelectedButtonIndex = _selectedButtonIndex;
    }

    void _PlaceIndicator(QVPfUIRadioButtonGroupButton selected)
    {
        if (_indicatorOnSelected is not { } mark) return;
        mark.SetActive(true);
        if (selected.GetSelectionIndicatorPoint() is not { } point) return;
        // A glide still running would go on pulling the mark away from its new place.
        Tweens.StopOf(mark);
        // Gliding needs a previous button to come from; otherwise the mark jumps.
        if (_indicator_move_with_effect && GetRadioButtonAt(_previousSelectedButtonIndex) is not null) mark.MoveTo(point.Position, _durationIndicatorMove);
        else mark.Position = point.Position;
    }
}
