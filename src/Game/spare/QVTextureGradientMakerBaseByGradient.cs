using Engine;

namespace Game;

/// <summary>The same with colours that change evenly on the whole way from stop to stop.</summary>
public sealed class QVTextureGradientMakerBaseByGradient : QVTextureGradientMakerMesh
{
    protected override Colour _ColourAt(IReadOnlyList<QVGradientColorItem> stops, float at)
    {
        var colour = stops.Count > 0 ? stops[0].gradientColor : Colour.White;
        for (int i = 1; i < stops.Count && at > stops[i - 1].offsetFrom; i++)
        {
            float way = stops[i].offsetFrom - stops[i - 1].offsetFrom;
            colour = Colour.Blend(stops[i - 1].gradientColor, stops[i].gradientColor, way > 0 ? Math.Clamp((at - stops[i - 1].offsetFrom) / way, 0, 1) : 1);
        }
        return colour;
    }
}
