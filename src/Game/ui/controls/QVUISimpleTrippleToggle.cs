/*
 * Steps a number through 0, 1 and 2 and back to 0 as its button is clicked, and shows the handle
 * that belongs to it. It begins at 2, so the first click gives 0. OnToggleClick carries no
 * argument: the owner reads ToggleNumber, which is already the new one by then.
 */
using Engine;

namespace Game;

/// <summary>A switch with three positions; each click goes on to the next.</summary>
public sealed class QVUISimpleTrippleToggle : Component
{
    public Image? _imageHandle1, _imageHandle2, _imageHandle3;
    public Label? _textCustom;

    Button? _toggleButton;
    int _toggleNumber = 2;

    public Action? OnToggleClick { get; set; }

    public int ToggleNumber
    {
        get => _toggleNumber;
        set
        {
            _toggleNumber = value;
            _Draw();
        }
    }

    public void SetCustomText(string text) => _textCustom?.Text = text;

    protected override void OnCreate() => _toggleButton = Object.Get<Button>();

    protected override void OnEnable()
    {
        _toggleButton?.Clicked += _OnClick;
        _Draw();
    }

    protected override void OnDisable() => _toggleButton?.ForgetListeners();

    void _OnClick()
    {
        // With >= a number above 2 returns to 0 as well.
        ToggleNumber = _toggleNumber >= 2 ? 0 : _toggleNumber + 1;
        OnToggleClick?.Invoke();
    }

    void _Draw()
    {
        _imageHandle1?.Object.SetActive(_toggleNumber == 0);
        _imageHandle2?.Object.SetActive(_toggleNumber == 1);
        _imageHandle3?.Object.SetActive(_toggleNumber == 2);
        // The caption lies on the handle.
        var handle = _toggleNumber switch { 0 => _imageHandle1, 1 => _imageHandle2, _ => _imageHandle3 };
        // Only the anchors are copied, so the caption keeps its own offset and size; if either
        // rectangle is missing it stays where it is.
        if (_textCustom?.Object.Rectangle is { } caption && handle?.Object.Rectangle is { } shown) (caption.AnchorLow, caption.AnchorHigh) = (shown.AnchorLow, shown.AnchorHigh);
    }
}
