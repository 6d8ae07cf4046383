/*
 * Scrolls a raw image by shifting the offset of its picture part every frame once started. At a
 * speed of -0.5 the pattern has moved by one whole picture after two seconds.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Moves the pattern of the image beside it.</summary>
public sealed class QVUIImageEffectTiling : Component
{
    public bool _autoStart = true;
    /// <summary>Whole pictures a second.</summary>
    public Vector2 _tilingSpeed = new(-0.5f);

    RawImage? _image;
    bool _started;

    protected override void OnCreate()
    {
        _image = Object.Get<RawImage>();
        // Only ever adds to the flag, so a StartEffect that came before OnCreate is kept.
        _started |= _autoStart;
    }

    public void StartEffect() => _started = true;

    protected override void OnFrame()
    {
        if (_started && _image is not null) _image.Part += new Vector4(_tilingSpeed * Time.Delta, 0, 0);
    }
}
