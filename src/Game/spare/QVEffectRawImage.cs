using System.Numerics;
using Engine;

namespace Game;

/// <summary>A pattern that runs over its element without end.</summary>
public sealed class QVEffectRawImage : Component
{
    public RawImage? _rawImage;
    public bool _applyOffset = true, _applyUVWidth;
    /// <summary>In whole pictures; the speed is that of a second.</summary>
    public Vector2 _offsetInitial, _offsetSpeed = new(-0.25f);
    /// <summary>How many pictures fit the width. In height there are as many as keep them square on a full screen.</summary>
    public float _baseWidth = 1;

    Vector2 _offsetCurrent;

    protected override void OnCreate()
    {
        _rawImage ??= Object.Get<RawImage>();
        _offsetCurrent = _offsetInitial;
    }

    protected override void OnFirstFrame()
    {
        if (_applyUVWidth && _rawImage is { } image) image.Part = image.Part with { Z = _baseWidth, W = Screen.Height / Screen.Width * _baseWidth };
    }

    protected override void OnFrame()
    {
        if (!_applyOffset || _rawImage is not { } image) return;
        _offsetCurrent += _offsetSpeed * Time.Delta;
        image.Part = image.Part with { X = _offsetCurrent.X, Y = _offsetCurrent.Y };
    }
}
