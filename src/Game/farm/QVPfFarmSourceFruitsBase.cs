using System.Numerics;
using Engine;

namespace Game;

/// <summary>A tree keeps its size once it has borne: then only its fruits grow anew.</summary>
public class QVPfFarmSourceFruitsBase : QVPfFarmSourceBase
{
    SceneObject? _tree;

    bool _HasBorne => ParentFarmFieldRef is { EntityID: not 0 and var orchard }
        && CityRecord.StockFarmProduce.FarmSource_GetCurrentHarvestedCount(orchard, EntityID) > 0;

    protected override void _SetUp()
    {
        _tree = Object.FindOwn("_scaleRootForGrowing_0");
        base._SetUp();
    }

    protected override void _OnGrowingVisualFactor(float factor)
    {
        base._OnGrowingVisualFactor(factor);
        if (_HasBorne) _tree?.LocalScale = Vector3.One;
    }
}
