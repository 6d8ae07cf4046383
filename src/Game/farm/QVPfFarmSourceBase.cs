using System.Numerics;
using Engine;

namespace Game;

/// <summary>A plant or an animal on a field. The saves decide how far it has grown; it shows that.</summary>
public abstract class QVPfFarmSourceBase : QVPfEntityBase
{
    /// <summary>The field sets it.</summary>
    public QVPfFarmFieldBase? ParentFarmFieldRef;

    /// <summary>Seconds of the store's clock.</summary>
    public float TotalGrowingDuration { get; private set; } = 1;
    public float FeedConsumptionRate { get; private set; }

    public void InitializeFromAsset(float totalDurationToGrow, float feedConsumptionRate) =>
        (TotalGrowingDuration, FeedConsumptionRate) = (MathF.Max(totalDurationToGrow, 0), MathF.Max(feedConsumptionRate, 0));

    public void SetGrowingProcessInSeconds(float growthSeconds) { }
    public float GetCurrentGrowthSeconds() => 0;
    public float GetCurrentGrowingFactor() => 0;
    public bool IsFullyGrown() => false;

    public void SetFarmSourceStatus(QVFarmSourceStatus.QVType status) { }
    public QVFarmSourceStatus.QVType GetFarmSourceStatus() => default;
    public bool IsWithered() => false;

    // Where the harvest appears.
    public virtual Vector3 PositionOfSpawnedFarmProduce(int index) => Position;
    public virtual Quaternion RotationOfSpawnedFarmProduce(int index) => Rotation;
    public virtual Vector3 LocalScaleOfSpawnedFarmProduce(int index) => LocalScale;

    public virtual void OnFarmSourcePlacingInFarmField(Bounds boundFarmField, float yFloor, float delayPlaceTime) { }
    public virtual void OnFarmFieldRelocatingStart() { }
    public virtual void OnFarmFieldRelocatingComplete(Bounds boundFarmField, float yFloor, float delayPlaceTime) { }
}
