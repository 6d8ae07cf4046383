using Engine;

namespace Game;

/// <summary>The baked light for one size of the store, in the order of its maps.</summary>
public sealed class QVLightmapConfig
{
    public readonly record struct QVLightMapTexture(Picture? TextureDirection, Picture? TextureColor);

    public QVLightMapTexture[] LightMapTextures = [];

    public bool IsValid() => LightMapTextures is not []
        && Array.TrueForAll(LightMapTextures, static map => map is { TextureDirection: not null, TextureColor: not null });
}
