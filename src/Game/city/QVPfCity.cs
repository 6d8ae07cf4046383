using System.Numerics;
using Engine;

namespace Game;

/// <summary>The root of the running city: where its people, boxes and the player begin.</summary>
public sealed class QVPfCity : Component
{
    public DescriptorElement.QVCityType _cityType = DescriptorElement.QVCityType.City1;
    public float _startRotationAngle;

    public Vector3 GetCharacterStartingPosition() => Object.Find("_startPosition")?.Position ?? Vector3.Zero;
    public float GetCharacterStartingRotationAngle() => _startRotationAngle;

    public QVPfStore? Store => Object.GetBelow<QVPfStore>();

    /// <summary>Where the next customer goes first.</summary>
    public SceneObject? GetStoreRandomInitialEntrancePointForCustomer() => Object.Part<QVRandomPoints>("_customerInitialEntrancePoints")?.GetNextRandomPoint();

    public void DestroySelf() => Object.Destroy();
}
