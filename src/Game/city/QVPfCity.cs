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

    public void DestroySelf() => Object.Destroy();
}
