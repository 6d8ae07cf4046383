using System.Numerics;
using Engine;

namespace Game;

/// <summary>A plant or an animal on a field. The saves decide how far it has grown; it shows that.</summary>
public abstract partial class QVPfFarmSourceBase : QVPfEntityBase
{
    /// <summary>The size at the beginning and at the end, in parts of the full one.</summary>
    public Vector2 _growingVisualFactorRange = new(0.2f, 1);
    /// <summary>Of a full-grown plant.</summary>
    public float _height;

    /// <summary>The field sets it.</summary>
    public QVPfFarmFieldBase? ParentFarmFieldRef;

    SceneObject[] _scaleRootForGrowing = [], _spawnPointForFarmProduces = [], _visualNormal = [], _visualWithered = [];
    QVUtilObjectOnOff[] _ripeVisual = [];
    QVFarmSourceStatus.QVType _farmSourceStatus;
    float _currentGrowingSeconds;

    /// <summary>Seconds of the store's clock.</summary>
    public float TotalGrowingDuration { get; private set; } = 1;
    public float FeedConsumptionRate { get; private set; }

    protected override void _SetUp()
    {
        base._SetUp();
        (_scaleRootForGrowing, _spawnPointForFarmProduces) = (Object.FindOwnRow("_scaleRootForGrowing"), Object.FindOwnRow("_spawnPointForFarmProduces"));
        (_visualNormal, _visualWithered) = (Object.FindOwnRow("_visualNormal"), Object.FindOwnRow("_visualWithered"));
        _ripeVisual = [.. Object.FindOwnRow("_ripeVisual").Select(static pair => pair.Get<QVUtilObjectOnOff>()!)];
        _ShowWithered(IsWithered());
    }

    public override void Cleanup()
    {
        base.Cleanup();
        SetFarmSourceStatus(QVFarmSourceStatus.QVType.None);
        SetGrowingProcessInSeconds(0);
        ParentFarmFieldRef = null;
        InitializeFromAsset(0, 0);
    }

    /// <summary>Out of the pool, with its id and all that the design says of it.</summary>
    public static QVPfFarmSourceBase? Popup(ulong id, QVEntityTypeContainer type, SceneObject? parent)
    {
        if (Pool.PopupEntity<QVPfFarmSourceBase>(type, parent) is not { } source) return null;
        source.EntityID = id;
        source.BeginToGrow();
        return source;
    }

    /// <summary>As the design says of its kind.</summary>
    public void BeginToGrow()
    {
        InitializeFromAsset(Design.StoreOption.ConvertWorldSecondsToGameSeconds(Design.EntityWrapper.Util_GetGrowingDurationInWorldTime(EntityType)),
            Design.StoreOption.ConvertWorldConsumptionRateToGameRate(Design.EntityWrapper.Util_GetFeedConsumptionRateInWorldTime(EntityType)));
        SetGrowingProcessInSeconds(0);
    }

    public override bool IsOpenToStaff => base.IsOpenToStaff && ParentFarmFieldRef is not { IsRelocating: true };

    public void InitializeFromAsset(float totalDurationToGrow, float feedConsumptionRate) =>
        (TotalGrowingDuration, FeedConsumptionRate) = (MathF.Max(totalDurationToGrow, 0), MathF.Max(feedConsumptionRate, 0));

    public void SetGrowingProcessInSeconds(float growthSeconds)
    {
        _VerifyAwake();
        _currentGrowingSeconds = MathF.Max(growthSeconds, 0);
        if (IsFullyGrown()) _currentGrowingSeconds = TotalGrowingDuration;
        _RefreshGrowth();
    }

    public float GetCurrentGrowthSeconds() => _currentGrowingSeconds;
    /// <summary>From 0 to 1.</summary>
    public float GetCurrentGrowingFactor() => TotalGrowingDuration > 0 ? Math.Clamp(_currentGrowingSeconds / TotalGrowingDuration, 0, 1) : 1;
    public bool IsFullyGrown() => QVArchiveTypeFarmField.IsFarmSourceFullyGrown(_currentGrowingSeconds, TotalGrowingDuration);

    float _Size => float.Lerp(_growingVisualFactorRange.X, _growingVisualFactorRange.Y, GetCurrentGrowingFactor());
    public float SeenHeight => _height * _Size;

    void _RefreshGrowth() => _OnGrowingVisualFactor(_Size);

    /// <summary>Fruits hang below roots within those of their plant, so they come late by themselves. Their colour comes with the last moment.</summary>
    protected virtual void _OnGrowingVisualFactor(float factor)
    {
        foreach (var root in _scaleRootForGrowing) root.LocalScale = new(Math.Clamp(factor, 0, 1));
        foreach (var pair in _ripeVisual) pair.IsOn = IsFullyGrown();
    }

    public void SetFarmSourceStatus(QVFarmSourceStatus.QVType status)
    {
        if (_farmSourceStatus == status) return;
        _VerifyAwake();
        _farmSourceStatus = status;
        _ShowWithered(IsWithered());
        _RefreshGrowth();
    }

    public bool IsWithered() => _farmSourceStatus == QVFarmSourceStatus.QVType.Common_Withered;

    void _ShowWithered(bool withered)
    {
        foreach (var part in _visualNormal) part.SetActive(!withered);
        foreach (var part in _visualWithered) part.SetActive(withered);
    }

    // Where the harvest appears; at the plant itself when it has no points for it.
    SceneObject _SpawnPoint(int index) =>
        _spawnPointForFarmProduces.Length > 0 && index >= 0 ? _spawnPointForFarmProduces[index % _spawnPointForFarmProduces.Length] : Object;

    public virtual Vector3 PositionOfSpawnedFarmProduce(int index) => _SpawnPoint(index).Position;
    public virtual Quaternion RotationOfSpawnedFarmProduce(int index) => _SpawnPoint(index).Rotation;
    public virtual Vector3 LocalScaleOfSpawnedFarmProduce(int index) => _SpawnPoint(index).LocalScale;

    public virtual void OnFarmSourcePlacingInFarmField(Bounds boundFarmField, float yFloor, float delayPlaceTime) { }
    public virtual void OnFarmFieldRelocatingStart() { }
    public virtual void OnFarmFieldRelocatingComplete(Bounds boundFarmField, float yFloor, float delayPlaceTime) { }
}
