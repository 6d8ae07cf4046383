using Engine;

namespace Game;

/// <summary>
/// Turns a row round for readers who begin at the right: each part that hangs on it changes sides, and its text with it.
/// What the parts hold stays as it is.
/// </summary>
public sealed class MirroredRow : Component
{
    bool _isMirrored;

    protected override void OnEnable()
    {
        QVLocaleHandler.Instance.OnLocaleChanged += _Refresh;
        _Refresh();
    }

    protected override void OnDisable()
    {
        if (QVLocaleHandler.HasInstance()) QVLocaleHandler.Instance.OnLocaleChanged -= _Refresh;
    }

    void _Refresh()
    {
        if (_isMirrored == QVLocaleHandler.Instance.IsRightToLeft) return;
        _isMirrored = !_isMirrored;
        foreach (var part in Object.Children)
        {
            part.Rectangle?.Mirror();
            if (part.Get<Label>() is { } label) (label.KeepsSide, label.Side) = (_isMirrored, label.Side with { X = 1 - label.Side.X });
        }
    }
}
