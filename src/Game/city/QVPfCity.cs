using System.Numerics;
using Engine;

namespace Game;

/// <summary>The root of the running city: where its people, boxes and the player begin.</summary>
public sealed partial class QVPfCity : Component
{
    public float _startRotationAngle;
    /// <summary>Ordered boxes appear within so many metres of their point.</summary>
    public Vector3 _deliveryPointHalfSize;

    SceneObject? _startPosition, _deliveryPoint, _staffSpawnGlobalPosition;
    QVRandomPoints? _globalBoxDropPoints, _sights;
    QVStaffReadyPoints? _customerInitialEntrancePoints, _staffReadyPoints;
    QVPfFishingNetShop? _fishingNetShop;

    public QVPfStore? Store { get; private set; }
    public QVPfMenuTitle? GetMenuTitle() => Store?.MenuTitle;
    public QVNPCSpawnPoints? CustomerSpawnPoints { get; private set; }

    protected override void OnCreate()
    {
        (_startPosition, _deliveryPoint) = (Object.Part("_startPosition"), Object.Part("_deliveryPoint"));
        _staffSpawnGlobalPosition = Object.Part("_staffSpawnGlobalPosition");
        _customerInitialEntrancePoints = Object.Part<QVStaffReadyPoints>("_customerInitialEntrancePoints");
        _globalBoxDropPoints = Object.Part<QVRandomPoints>("_globalBoxDropPoints");
        _sights = Object.Part<QVRandomPoints>("_sights");
        CustomerSpawnPoints = Object.Part<QVNPCSpawnPoints>("_customerSpawnPoints");
        _staffReadyPoints = Object.Part<QVStaffReadyPoints>("_staffReadyPoints");
        _fishingNetShop = Object.GetBelow<QVPfFishingNetShop>();
        _fenceManager = Object.Get<QVPfFarmZoneFenceManager>();
        Store = Object.GetBelow<QVPfStore>();
        _FindZones();
    }

    public Vector3 GetCharacterStartingPosition() => _startPosition?.Position ?? Vector3.Zero;
    public float GetCharacterStartingRotationAngle() => _startRotationAngle;

    /// <summary>Where the next customer goes first.</summary>
    public SceneObject? GetStoreRandomInitialEntrancePointForCustomer() => _customerInitialEntrancePoints?.GetRandomPointWithMinimalOverlap();

    /// <summary>Something that passers-by look at on their way.</summary>
    public SceneObject? GetNextSight() => _sights?.GetNextRandomPoint();

    /// <summary>All come out of the same hut.</summary>
    public SceneObject? GetStaffSpawnPoint(QVStaffType.QVKind staffRole) => _staffSpawnGlobalPosition;
    public QVStaffReadyPoints? GetStaffReadyPoints() => _staffReadyPoints;

    /// <summary>Where somebody may put a box down.</summary>
    public SceneObject? GetNearestBoxDropPoint(Vector3 position) => _globalBoxDropPoints?.GetNearestPointFrom(position);

    /// <summary>A new one for each box, so that they fall beside each other.</summary>
    public Vector3 GetDeliveryPoint()
    {
        if (_deliveryPoint is null) return Vector3.Zero;
        return _deliveryPoint.Position + _deliveryPointHalfSize * new Vector3(Side(), Side(), Side());

        static float Side() => 2 * RandomGenerator.Instance.value - 1;
    }

    public Quaternion GetDeliveryBoxRotation() => _deliveryPoint?.Rotation ?? Quaternion.Identity;

    public List<QVPfTrashCan>? GetTrashCansForPlayer() => Object.Part("_rootOutdoorTrashCan")?.GetAllBelow<QVPfTrashCan>();
    public List<QVPfInstallableArea> GetAllFurnitureInstallableArea() => Store?.GetAllFurnitureInstallableAreaInStore() ?? [];
    /// <summary>How many of a kind stand here from the first day on.</summary>
    public int CountOfFirstThings(QVEntityTypeContainer type) =>
        Object.GetAllBelow<QVPfDefaultInstallMarker>(inactive: true)
            .Count(marker => marker._isEnabledByDefault && marker._installEntityType == type);

    public void FishingShop_SetUnlocked(bool isUnlocked) => _fishingNetShop?.SetUnlocked(isUnlocked);

    public void DestroySelf() => Object.Destroy();
}
