/*
 * Tells whether a city is among the retained ones.
 */
namespace Game;

using City = DescriptorElement.QVCityType;

public sealed partial class ArchiveGlobalItems
{
    public bool HasCity(City city) => _retainedCity.Contains(city);
}
