using System.Numerics;
using Engine;

namespace Game;

/// <summary>The root of the running city: where its people, boxes and the player begin.</summary>
public sealed partial class QVPfCity : Component
{
    public DescriptorElement.QVCityType _cityType = DescriptorElement.QVCityType.City1;
    public float _startRotationAngle;
    /// <summary>Ordered boxes land within so many metres of the mark.</summary>
    public Vector3 _deliveryPointHalfSize;

    public Vector3 GetCharacterStartingPosition() => Object.Find("_startPosition")?.Position ?? Vector3.Zero;
    public float GetCharacterStartingRotationAngle() => _startRotationAngle;

    public QVPfStore? Store => Object.GetBelow<QVPfStore>();
    public QVPfMenuTitle? GetMenuTitle() => Store?.MenuTitle;

    public QVNPCSpawnPoints? CustomerSpawnPoints => null;
    /// <summary>Where the next customer goes first.</summary>
    public SceneObject? GetStoreRandomInitialEntrancePointForCustomer() =>
        Object.Part<QVRandomPoints>("_customerInitialEntrancePoints")?.GetNextRandomPoint();

    public SceneObject? GetStaffSpawnPoint(QVStaffType.QVKind staffRole) => null;
    public QVStaffReadyPoints? GetStaffReadyPoints() => null;

    /// <summary>Where somebody may put a box down.</summary>
    public SceneObject? GetNearestBoxDropPoint(Vector3 position) => null;
    public Vector3 GetDeliveryPoint() => default;
    public Quaternion GetDeliveryBoxRotation() => Quaternion.Identity;

    public List<QVPfTrashCan>? GetTrashCansForPlayer() => null;
    public List<QVPfInstallableArea> GetAllFurnitureInstallableArea() => [];
    public void FishingShop_SetUnlocked(bool isUnlocked) { }

    public void DestroySelf() => Object.Destroy();
}
