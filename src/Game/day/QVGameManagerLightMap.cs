namespace Game;

/// <summary>Has its place in the order of starting: the store's light is computed while it is drawn, whatever its size.</summary>
public sealed class QVGameManagerLightMap : QVGameManagerBase
{
}
