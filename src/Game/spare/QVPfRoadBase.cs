using System.Numerics;
using Engine;

namespace Game;

/// <summary>A piece of road. Its pattern repeats with its length, so that it never stretches.</summary>
public sealed class QVPfRoadBase : Component
{
    public SceneObject? _scalingRoot;
    public MeshRenderer? _meshFloorTexture;
    public float _meshTextureScalingFactor = 5;

    protected override void OnCreate()
    {
        if (_scalingRoot is null || _meshFloorTexture is null) return;
        // The pattern of the others stays as it is.
        _meshFloorTexture.Materials.Set([.. _meshFloorTexture.Materials.Select(static material => material.Copy())]);
        _UpdateTextureScale();
    }

    // Whoever lays the road may have stretched it meanwhile.
    protected override void OnFirstFrame() => _UpdateTextureScale();

    void _UpdateTextureScale()
    {
        if (_scalingRoot is not null && _meshFloorTexture is { Materials: [var floor, ..] })
            floor.SetScale(Material.BaseMap, new Vector2(1, _scalingRoot.LocalScale.Z * _meshTextureScalingFactor));
    }

    public void SetRoadColor(Colour colour)
    {
        if (_meshFloorTexture is null) return;
        foreach (var material in _meshFloorTexture.Materials) material.Colours[Material.BaseColour] = colour;
    }
}
