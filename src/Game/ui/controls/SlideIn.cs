using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lets an element come in from beyond the edge of the screen, and go there again. It begins hidden.</summary>
public sealed partial class SlideIn : Component
{
    const float Seconds = 0.75f;

    /// <summary>From its place to where it can't be seen.</summary>
    public Vector2 _away;
    public Ease _comes = Ease.OutQuad, _goes = Ease.OutQuad;

    Vector2? _rest;
    Tween? _slide;

    public bool IsShown { get; private set; }

    protected override void OnCreate() => Object.SetActive(IsShown);

    public void Show(bool bShow, bool withEffect)
    {
        if (IsShown != bShow) _Slide(bShow, withEffect);
    }

    void _Slide(bool bShow, bool withEffect)
    {
        IsShown = bShow;
        var area = Object.Rectangle!;
        var rest = _rest ??= area.Offset;
        _slide?.Stop();
        if (bShow) Object.SetActive(true);
        if (!withEffect)
        {
            area.Offset = rest;
            Object.SetActive(bShow);
            return;
        }
        var (from, to) = bShow ? (rest + _away, rest) : (area.Offset, rest + _away);
        area.Offset = from;
        _slide = Tweens.Value(Object, 0, 1, Seconds, part => area.Offset = from + (to - from) * part)
            .With(bShow ? _comes : _goes)
            .Then(() => Object.SetActive(IsShown));
    }
}
