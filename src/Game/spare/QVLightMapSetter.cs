using System.Numerics;
using Engine;

namespace Game;

/// <summary>Which part of which baked light belongs to the renderer beside it, for each size of the store.</summary>
public sealed class QVLightMapSetter : Component
{
    public readonly record struct QVLightMapSettingInfoItem(int PresetIndex, int LightMapIndex, Vector4 LightMapScaleOffset);

    static readonly QVLightMapSettingInfoItem _none = new(-1, -1, default);

    /// <summary>Of two for the same size the later one counts.</summary>
    public QVLightMapSettingInfoItem[] _lightMapData = [];

    /// <summary>What was applied last. The light itself is computed while it is drawn.</summary>
    public QVLightMapSettingInfoItem Applied { get; private set; } = _none;

    QVLightMapSettingInfoItem _Of(int preset) => Array.FindLastIndex(_lightMapData, item => item.PresetIndex == preset) is >= 0 and var i ? _lightMapData[i] : _none;

    public int GetLightMapIndex(int preset) => _Of(preset).LightMapIndex;
    public Vector4 GetLightMapScaleOffset(int preset) => _Of(preset).LightMapScaleOffset;
    public void Apply(int preset) => Applied = _Of(preset);
}
