namespace Game;

/// <summary>A crop bed, an orchard or a cage as it stands in the city.</summary>
public class QVPfFarmFieldBase : QVPfInstallableObjectBase
{
    /// <summary>One source for each authored point.</summary>
    public int FarmSource_GetMaximumCount() => Object.Parts("_pointsFarmSources").Count;
}
