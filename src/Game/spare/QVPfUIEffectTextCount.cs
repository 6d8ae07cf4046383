/*
 * Shows a count such as +5: after an optional delay the text grows and rises, bobs, fades and
 * returns itself. StartEffect first undoes what the last run left, then one routine times the
 * stages. The pivot carries place and size, the label text and cover, so StopEffect stops the
 * tweens of both. Set the position before the start, as the rise begins where the pivot then
 * stands.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace Game;

/// <summary>A count that pops up, bobs and fades.</summary>
public sealed class QVPfUIEffectTextCount : PassingEffect
{
    const float _popUp = 0.25f, _poppedUp = 0.26f, _bob = 0.5f, _bobbing = 1.1f, _fade = 0.5f, _faded = 0.6f, _bobDepth = 32;
    static readonly Vector3 _moveOffset = new(0, 128, 0);

    public SceneObject? _pivot;
    public Label? _text;

    public void SetPositionInWorld(Vector3 place) => _pivot!.Position = OnScreen(place);
    public void SetPositionInScreen(Vector3 place) => _pivot!.Position = place;
    public void SetPositionInCanvas(Vector3 place) => _pivot!.LocalPosition = place;
    public void SetPositionToCenter() => _pivot!.LocalPosition = Vector3.Zero;

    public void StartEffect(int count, float delay)
    {
        StopEffect();
        // A negative count is shown as +0.
        StartRoutine(_Show(Math.Max(count, 0), delay));
    }

    IEnumerator<Wait> _Show(int count, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        _text!.Text = string.Create(CultureInfo.InvariantCulture, $"+{count}");
        // The fade of an earlier run left the cover at 0.
        _text.Colour = _text.Colour.WithCover(1);
        _pivot!.MoveLocallyTo(_pivot!.LocalPosition + _moveOffset, _popUp).With(Ease.OutSine);
        _pivot.ScaleTo(1, _popUp).From(0);
        yield return Wait.Seconds(_poppedUp);
        Tweens.StopOf(_pivot);
        // The bob repeats without end, so it runs on beneath the fade until its tweens are
        // stopped.
        _pivot.MoveLocallyTo(_pivot.LocalPosition - new Vector3(0, _bobDepth, 0), _bob).With(Ease.InOutSine).Repeat(-1, swing: true);
        yield return Wait.Seconds(_bobbing);
        _text.CoverTo(0, _fade);
        yield return Wait.Seconds(_faded);
        ReturnNow();
    }

    public void StopEffect()
    {
        Tweens.StopOf(_pivot!);
        Tweens.StopOf(_text!.Object);
        (_pivot!.LocalScale, _text!.Text) = (Vector3.One, "");
    }

    protected override void Reset()
    {
        base.Reset();
        StopEffect();
    }
}
