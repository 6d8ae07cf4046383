/*
 * Draws a line between two objects as a ribbon of 12 points, worked out anew in each late frame.
 * SetStartEnd and SetVisualState only store what they get; OnLateFrame blends the style of the
 * state before into the present one, lets _Hang place the points and passes them on. Both have to
 * be called before anything is seen, as the ribbon is cleared while the state is None or an end is
 * gone.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// The line from the rod to its float, or from the hand to the net. How it hangs and trembles tells what happens at its end.
/// </summary>
public sealed class QVPfFishingRopeVisualBase : Component
{
    public enum QVRopeVisualState { None = 0, Casting = 1, CastingIdle = 2, Reeling = 3, ReelIdle = 4, FishHit = 5 }

    /// <summary>Sag and wave in metres; the sag grows with the length.</summary>
    readonly record struct Style(float Sag, float SagByDistance, float WaveAmplitude, float WaveFrequency, float WaveTiling, Colour Colour)
    {
        public static Style Blend(in Style a, in Style b, float part) => new(
            float.Lerp(a.Sag, b.Sag, part), float.Lerp(a.SagByDistance, b.SagByDistance, part), float.Lerp(a.WaveAmplitude, b.WaveAmplitude, part),
            float.Lerp(a.WaveFrequency, b.WaveFrequency, part), float.Lerp(a.WaveTiling, b.WaveTiling, part), Colour.Blend(a.Colour, b.Colour, part));
    }

    const int _segmentCount = 12;
    const float _stateBlendDuration = 0.15f, _waveEndDampingPower = 2;

    static readonly Style _idle = new(0.02f, 0.07f, 0, 0, 2, Colour.White), _casting = new(0.005f, 0.02f, 0, 0, 2, Colour.White),
        _floating = new(0.04f, 0.09f, 0.01f, 1.2f, 2, Colour.White), _reeling = new(0.005f, 0.03f, 0.003f, 10, 4, Colour.White),
        _fishHit = new(0.01f, 0.03f, 0.025f, 14, 6, new(1, 0.95f, 0.75f));

    readonly Vector3[] _points = new Vector3[_segmentCount];
    LineRibbon? _lineRenderer;
    SceneObject? _pointStart, _pointEnd;
    QVRopeVisualState _currentState, _blendFromState;
    float _stateBlendElapsed = _stateBlendDuration;

    /// <summary>
    /// None and ReelIdle both hang as _idle, so the first cast blends in from there.
    /// </summary>
    static Style _StyleOf(QVRopeVisualState state) => state switch
    {
        QVRopeVisualState.Casting => _casting,
        QVRopeVisualState.CastingIdle => _floating,
        QVRopeVisualState.Reeling => _reeling,
        QVRopeVisualState.FishHit => _fishHit,
        _ => _idle,
    };

    protected override void OnCreate() => _lineRenderer = Object.Get<LineRibbon>();

    public void SetStartEnd(SceneObject? start, SceneObject? end) => (_pointStart, _pointEnd) = (start, end);

    /// <summary>
    /// A change in the middle of a blend starts from the full style of the state just left, not
    /// from the mixture on view.
    /// </summary>
    public void SetVisualState(QVRopeVisualState state)
    {
        // The same state again must not restart the blend, or a call in each frame would hold it
        // at its beginning.
        if (state == _currentState) return;
        (_blendFromState, _currentState, _stateBlendElapsed) = (_currentState, state, 0);
    }

    // After everything has moved, the eye included.
    protected override void OnLateFrame()
    {
        if (_lineRenderer is null) return;
        if (_currentState == QVRopeVisualState.None || !_pointStart.IsAlive() || !_pointEnd.IsAlive())
        {
            _lineRenderer.Clear();
            return;
        }
        _stateBlendElapsed += Time.Delta;
        float part = Math.Clamp(_stateBlendElapsed / _stateBlendDuration, 0, 1);
        // Smooths the blend so that it starts and ends gently: a part of 0.25 becomes 0.0625 *
        // 2.5, about 0.16, while 0, 0.5 and 1 stay as they are.
        var style = Style.Blend(_StyleOf(_blendFromState), _StyleOf(_currentState), part * part * (3 - 2 * part));
        _Hang(_pointStart.Position, _pointEnd.Position, style);
        _lineRenderer.SetPoints(_points);
        (_lineRenderer.StartColour, _lineRenderer.EndColour) = (style.Colour, style.Colour);
    }

    void _Hang(Vector3 from, Vector3 to, in Style style)
    {
        var way = to - from;
        // Straight down there is no side; any will do.
        var side = Maths.Normalised(Vector3.Cross(way, Vector3.UnitY) is var across && across.LengthSquared() > 0.000001f ? across : Vector3.UnitX);
        float sag = style.Sag + way.Length() * style.SagByDistance, time = (float)(Time.Seconds * style.WaveFrequency % MathF.Tau);
        for (int i = 0; i < _segmentCount; i++)
        {
            float at = i / (_segmentCount - 1f);
            _points[i] = from + way * at;
            // The first and last point stay exactly on their objects, without sag or wave.
            if (i is 0 or _segmentCount - 1) continue;
            // The last factor lets the trembling die away towards the end: at i = 1 about 0.83 of
            // it is left, at i = 10 less than 0.01.
            float wave = style.WaveAmplitude * MathF.Sin(time + style.WaveTiling * at * MathF.Tau) * MathF.Pow(1 - at, _waveEndDampingPower);
            // The sine is 0 at both ends and 1 halfway, which makes the sag a bow that meets the
            // fixed ends without a kink.
            _points[i] += side * wave - new Vector3(0, sag * MathF.Sin(MathF.PI * at), 0);
            // What would hang deeper lies on the water.
            _points[i].Y = MathF.Max(_points[i].Y, MathF.Min(from.Y, to.Y));
        }
    }
}
