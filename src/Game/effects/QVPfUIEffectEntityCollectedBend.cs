/*
 * Copies the sprite and size of a source image onto its own image, lifts it, flies it along a
 * Bezier curve and ends with a punch and a sparkle at the goal. ShowEffect hands the steps of _Fly
 * to the base class, which calls the caller back and returns the effect when they are over. _Bend
 * only starts the tween; _Fly waits for it, and both use _durationMove.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>The picture of something that was collected lifts off and flies in an arc to where it is kept.</summary>
public sealed partial class QVPfUIEffectEntityCollectedBend : ScreenEffect
{
    const float _liftDuration = 0.15f, _liftHeight = 128;
    // The arc: how far across and how high its bend lies, and how far it may lean to either side.
    const float _bezierControlPointPosX = 0.25f, _bezierControlPointPosYSizeRatio = 0.5f, _bezierSideOffset = 36;
    const float _endScale = 0.7f, _maxTiltZ = 12, _fadeOutStartNormalized = 0.72f;
    const float _arrivePunchScale = 0.18f, _arrivePunchDuration = 0.15f;

    public Image? _image;

    float _durationMove = 0.5f;

    /// <summary>One that is flying already has nothing to show: the caller hears at once.</summary>
    public void ShowEffect(Image sourceImage, Vector3 posFrom, Vector3 posTo, Action? onComplete)
    {
        if (IsShowing) onComplete?.Invoke();
        else Show(_Fly(sourceImage, posFrom, posTo), onComplete);
    }

    IEnumerator<Wait> _Fly(Image source, Vector3 from, Vector3 to)
    {
        if (_image is not { } image) yield break;
        var flying = image.Object;
        (image.Sprite, flying.Rectangle!.SizeDelta) = (source.Sprite, source.Object.Rectangle!.Size);
        (flying.Position, image.Enabled) = (from, true);

        flying.MoveTo(from + new Vector3(0, _liftHeight, 0), _liftDuration);
        // Twice the lift, so the picture hangs still for 0.15 seconds before it sets out.
        yield return Wait.Seconds(2 * _liftDuration);
        _Bend(image, flying.Position, to);
        yield return Wait.Seconds(_durationMove);

        // The sparkle comes from the pool and ends by itself, so nothing here waits for it.
        // Without one the flight ends just the same.
        if (Pool.PopupObject<QVPfUIEffectUIParticleAutoDestroy>(QVObjectPoolItemType.QVPfUIEffectPunchOnCollectedItemArrive, null) is { } sparkle)
        {
            sparkle.SetPositionInCanvas(to);
            sparkle.StartEffect();
        }
        (flying.Position, flying.LocalScale, image.Colour) = (to, new(_endScale), Colour.White);
        // The flight has faded the picture out; it has its full colour again by now, or nobody
        // would see the punch.
        flying.Punch(_arrivePunchScale, _arrivePunchDuration, swings: 2);
        yield return Wait.Seconds(_arrivePunchDuration);
        image.Enabled = false;
    }

    void _Bend(Image image, Vector3 from, Vector3 to)
    {
        var way = to - from;
        var along = Maths.Normalised(way);
        float side = RandomGenerator.Instance.value < 0.5f ? -_bezierSideOffset : _bezierSideOffset;
        float tilt = RandomGenerator.Instance.GetRange(-_maxTiltZ, _maxTiltZ);
        // The bend lies a quarter of the way across and half of the way up, then 36 to one side,
        // at a right angle to the way. For a level way of 400 that is 100 along and 36 above or
        // below the line.
        var control = from + way * new Vector3(_bezierControlPointPosX, _bezierControlPointPosYSizeRatio, 0) + new Vector3(along.Y, -along.X, 0) * side;
        var flying = image.Object;
        Tweens.Value(flying, 0, 1, _durationMove, t =>
        {
            (flying.Position, flying.LocalScale) = (AfxGlobal.Bezier_GetPositionAt(from, to, control, t), new(1 + t * (_endScale - 1)));
            flying.LocalEuler = new(0, 0, t * tilt);
            // Full cover until t is 0.72, then down to nothing at the goal: at 0.86 it is 0.14 /
            // 0.28, which is half.
            image.Colour = Colour.White.WithCover(Math.Clamp((1 - t) / (1 - _fadeOutStartNormalized), 0, 1));
        }).With(Ease.Linear);
    }

    protected override void Reset()
    {
        base.Reset();
        _durationMove = 0.5f;
        if (_image is not { } image) return;
        // Before the values are put back, as a tween that still runs would write over them.
        Tweens.StopOf(image.Object);
        (image.Enabled, image.Colour) = (false, Colour.White);
        (image.Object.LocalScale, image.Object.LocalEuler) = (Vector3.One, Vector3.Zero);
    }
}
