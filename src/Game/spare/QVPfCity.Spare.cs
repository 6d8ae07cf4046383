/*
 * Answers questions about a city's farm, table and fishing zones by passing them on to the group
 * that holds each sort, and tells where a character starts before the store is built.
 */
using System.Numerics;

namespace Game;

using Zone = QVInteractableType.QVType;

public sealed partial class QVPfCity
{
    public DescriptorElement.QVCityType _cityType = DescriptorElement.QVCityType.City1;
    public float _startRotationAngleBeforeConstructStore;

    /// <summary>For a city that begins without its store.</summary>
    public Vector3 GetCharacterStartingPositionBeforeConstructStore() =>
        Object.Part("_startPositionBeforeConstructStore")?.Position ?? GetCharacterStartingPosition();
    /// <summary>
    /// Unlike the position, this has no fall-back to the ordinary start: it is 0 until the field is
    /// set.
    /// </summary>
    public float GetCharacterStartingRotationAngleBeforeConstructStore() => _startRotationAngleBeforeConstructStore;

    public List<Zone> FarmZone_GetAllTypes() => _farmZones.Types;
    public List<Zone> TableZone_GetAllTypes() => _tableZones.Types;
    public QVPfZoneFishing? FishingZone_GetNearest(Vector3 position, bool includeOpened, bool includeNotOpened) =>
        _fishingZones.GetNearest(position, includeOpened, includeNotOpened);
    public QVPfZoneTable? TableZone_GetNearest(Vector3 position, bool includeOpened, bool includeNotOpened) =>
        _tableZones.GetNearest(position, includeOpened, includeNotOpened);
}
