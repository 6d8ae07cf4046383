using Engine;

namespace Game;

/// <summary>A crop bed, an orchard or a cage as it stands in the city. It shows what the saves say of it.</summary>
public partial class QVPfFarmFieldBase : QVPfInstallableObjectBase
{
    // Seconds between two looks at the saves.
    const float _updateFeedingPeriod = 0.03f;

    /// <summary>Metres.</summary>
    public float _width = 1, _depth = 1, _height = 1;

    /// <summary>The plot sets it.</summary>
    public QVPfZoneFarm? ParentFarmZoneRef;

    SceneObject? _center;
    float _updateFeedingElapsed;

    protected override void _SetUp()
    {
        base._SetUp();
        _center = Object.FindOwn("_center");
        _SetUpSources();
        _SetUpProduce();
        _SetUpFeeding();
    }

    public override void Cleanup()
    {
        _VerifyAwake();
        _updateFeedingElapsed = 0;
        ParentFarmZoneRef?.RemoveFarmField(EntityID);
        ParentFarmZoneRef = null;
        _CleanupSources();
        _CleanupProduce();
        _CleanupFeeding();
        base.Cleanup();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // What was never placed has no record.
        if (EntityID == 0 || IsRelocating) return;
        _updateFeedingElapsed += Time.Delta;
        if (_updateFeedingElapsed < _updateFeedingPeriod) return;
        _updateFeedingElapsed -= _updateFeedingPeriod;
        _Update(CityRecord.StockFarmProduce);
    }

    void _Update(ArchiveCityStockFarmProduce farm)
    {
        if (farm.FarmField_Get(EntityID) is not { } record) return;
        Fertilizer_SetCurrentRemainedSecondsInWorldTime(record.GetGrowthBoostRemainingWorldSeconds());
        // Without water, feed or boost nothing grows.
        if ((record.GetCurrentResourceAmount() > 0 || _currentFertilizerRemainedSecondsInWorldTime > 0) && record.Util_UpdateFeeding(out _) is not null)
            farm.SetDirty();
        // Also otherwise: whoever changed the record may have let it grow up to that moment.
        if (_ShowGrowth(record)) TellStatus();
        Feed_SetCurrentAmount(record.GetCurrentResourceAmount(), true, QVWorkedByType.None);
    }

    /// <summary>Who looks on while somebody else works here gets the buttons for what is left to do.</summary>
    internal virtual void TellStatus() => Messages.FarmFieldStatusChanged.Send(new HashSet<ulong> { EntityID });

    public Bounds GetFarmFieldBounds() =>
        _center is null ? default : Bounds.Around(new(0, _height / 2, 0), new(_width / 2, _height / 2, _depth / 2)).Under(_center);

    public float GetFarmFieldFloorHeight() => _center?.Position.Y ?? 0;

    public override void ShowObject(bool bShow, bool withEffect = false)
    {
        base.ShowObject(bShow, withEffect);
        _farmFeedBin?.ShowObject(bShow, withEffect);
        _farmFieldSourceSign?.ShowObject(bShow && DesignatedFarmSource_Get().HasValue(), withEffect);
        _farmProduceBasket?.ShowObject(bShow, withEffect);
    }

    public override void TryToSetInteractable(bool interactable)
    {
        base.TryToSetInteractable(interactable);
        _farmFeedBin?.TryToSetInteractable(interactable);
        _farmProduceBasket?.TryToSetInteractable(interactable);
    }

    public override void OnRelocatingStart()
    {
        base.OnRelocatingStart();
        QVGameManager.Instance?.Stock.Sprinkler_NotifyFarmFieldRelocatingStart(this);
    }

    public override void OnRelocatingComplete()
    {
        base.OnRelocatingComplete();
        QVGameManager.Instance?.Stock.Sprinkler_NotifyFarmFieldRelocatingComplete(this);
    }
}
