using System.Numerics;
using Engine;

namespace Game;

/// <summary>For a mesh that is one metre long: its scale is its size.</summary>
public sealed class UtilScaleToMeter : Component
{
    Vector3 _originalLocalScale = Vector3.One;

    public Vector3 _size = Vector3.One;

    public Vector3 Size
    {
        get => _size;
        set
        {
            _size = value;
            _Apply();
        }
    }

    protected override void OnCreate() => _originalLocalScale = Object.LocalScale;

    protected override void OnFirstFrame() => _Apply();

    void _Apply() => Object.LocalScale = _originalLocalScale * _size;
}
