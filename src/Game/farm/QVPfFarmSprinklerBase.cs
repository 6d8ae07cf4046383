/*
 * Waters the fields in reach at a fixed interval and highlights them while the sprinkler is being
 * moved. OnFrame drives it all: it sets the radius preview and the rotator, then either waters or
 * highlights. The fields to water are held in a cache, built on the first frame with a valid
 * EntityID and again after each move of the sprinkler. When a field moves or is removed, the
 * OnFarmField methods must be called to keep that cache right, as it is not searched anew each
 * frame.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Waters the fields around it.</summary>
public class QVPfFarmSprinklerBase : QVPfInstallableObjectBase
{
    // The water does not reach the very edge of the disc.
    const float _reachMargin = -0.65f;

    /// <summary>Metres.</summary>
    public float _wateringRadius = 2;
    public float _wateringIntervalSec = 1, _wateringAmountPerTick = 1;
    /// <summary>Otherwise it stands still while nothing is in reach.</summary>
    public bool _rotateWhenNoTargetField = true;
    public bool _showRadiusPreviewWhenPlaced;

    /// <summary>
    /// The first set is the watering cache; the second holds the fields now highlighted, so that
    /// their look can be set back.
    /// </summary>
    readonly HashSet<QVPfFarmFieldBase> _farmFieldToWater = [], _previewFarmFields = [];
    QVPfFarmSprinklerRotator? _rotator;
    QVPfFarmSprinklerRadiusPreview? _radiusPreview;
    float _wateringElapsed;
    /// <summary>
    /// False makes the next watering update search for fields; an empty cache alone does not, since
    /// there may be none in reach.
    /// </summary>
    bool _isWateringCacheInitialized;

    protected override void _SetUp()
    {
        base._SetUp();
        _rotator = Object.FindOwn("_rotator")?.Get<QVPfFarmSprinklerRotator>();
        _radiusPreview = Object.FindOwn("_radiusPreview")?.Get<QVPfFarmSprinklerRadiusPreview>();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _ForgetFields();
        _radiusPreview?.Cleanup();
        _rotator?.StopRotation();
    }

    /// <summary>
    /// Highlights go first, while the set still knows which fields to set back.
    /// </summary>
    void _ForgetFields()
    {
        _ClearHighlight();
        _farmFieldToWater.Clear();
        (_wateringElapsed, _isWateringCacheInitialized) = (0, false);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _radiusPreview?.ShowPreview(IsRelocating || _showRadiusPreviewWhenPlaced);
        _radiusPreview?.SetRange(_wateringRadius);
        if (!IsRelocating && (_rotateWhenNoTargetField || _farmFieldToWater.Count > 0)) _rotator?.StartRotating();
        else _rotator?.StopRotation();
        // Highlights are taken off each frame and set anew below, so a field that falls out of
        // reach loses its colour at once.
        _ClearHighlight();
        if (!IsRelocating) _UpdateForWatering(Time.Delta);
        else if (GetRenderVisualMode() == QVRendererVisualMode.IsInstallable) _Highlight();
    }

    void _ClearHighlight()
    {
        foreach (var field in _previewFarmFields)
            if (field.IsAlive()) field.SetRenderVisualMode(QVRendererVisualMode.Normal);
        _previewFarmFields.Clear();
    }

    void _Highlight()
    {
        foreach (var field in _FindFields())
        {
            field.SetRenderVisualMode(QVRendererVisualMode.IsRangeTarget);
            _previewFarmFields.Add(field);
        }
    }

    /// <summary>
    /// Serves both watering and highlighting, so the player sees the same choice of fields that
    /// will get water.
    /// </summary>
    IEnumerable<QVPfFarmFieldBase> _FindFields() =>
        Stock.Util_Find_FarmFieldsInRadius(GetTargetPosition(), _wateringRadius, includeRelocating: false, _reachMargin).Where(_IsForWater);

    static bool _IsForWater(QVPfFarmFieldBase field) => field.Feed_CanReceive(QVFeedType.QVType.Water);

    void _UpdateForWatering(float deltaTime)
    {
        if (!_isWateringCacheInitialized)
        {
            // What was never placed has nobody to ask.
            if (EntityID == 0) return;
            RebuildWateringCacheByExternalRequest();
        }
        if (_farmFieldToWater.Count == 0 || _wateringIntervalSec <= 0 || _wateringAmountPerTick <= 0) return;
        _wateringElapsed += deltaTime;
        if (_wateringElapsed < _wateringIntervalSec) return;
        // Set to 0 rather than lowered by the interval: with an interval of 1 and 1.3 elapsed, the
        // 0.3 is dropped, and a long frame waters only once.
        _wateringElapsed = 0;
        bool isAnyWatered = false;
        // A field that is gone, pooled or moving is dropped here. HashSet allows Remove during its
        // own enumeration, but an Add would break it.
        foreach (var field in _farmFieldToWater)
        {
            if (field.IsAlive() && !field.IsObjectPooled() && !field.IsRelocating) isAnyWatered |= _TryToWater(field);
            else _farmFieldToWater.Remove(field);
        }
        // Marked once after the loop, and only if some field took water.
        if (isAnyWatered) CityRecord.StockFarmProduce.SetDirty();
    }

    bool _TryToWater(QVPfFarmFieldBase field)
    {
        var farm = CityRecord.StockFarmProduce;
        float missing = Design.EntityWrapper.Util_GetMaxFeedAmountSpace(field.EntityType) - farm.FarmField_GetResourceCurrentAmount(field.EntityID);
        // Never adds more than fits: with room for 10, 9.5 present and 1 a tick, 0.5 is added. A
        // full field returns false and shows no effect.
        if (missing <= 0 || !farm.FarmField_SafelyAddResourceAmount(field.EntityID, MathF.Min(_wateringAmountPerTick, missing), false)) return false;
        // The amount is read back from the saves, so the field shows what is stored there.
        field.Feed_SetCurrentAmount(farm.FarmField_GetResourceCurrentAmount(field.EntityID), true, QVWorkedByType.ByTool);
        field.ShowVisual_Feeding(GetTargetPosition(), _rotator?.Rotation ?? Quaternion.Identity, QVWorkedByType.ByTool);
        return true;
    }

    public override void OnRelocatingStart()
    {
        base.OnRelocatingStart();
        // The old place no longer counts; while the sprinkler moves, only highlights are
        // refreshed.
        _ForgetFields();
    }

    public override void OnRelocatingComplete()
    {
        base.OnRelocatingComplete();
        _ClearHighlight();
        RebuildWateringCacheByExternalRequest();
    }

    /// <summary>
    /// Also restarts the interval, so the first water comes a full interval after each rebuild.
    /// </summary>
    public void RebuildWateringCacheByExternalRequest()
    {
        _farmFieldToWater.Clear();
        _farmFieldToWater.UnionWith(_FindFields());
        (_wateringElapsed, _isWateringCacheInitialized) = (0, true);
    }

    public void OnFarmFieldRelocatingStart(QVPfFarmFieldBase? field)
    {
        if (field is null) return;
        // Its look is set back here, because once out of the set _ClearHighlight would not reach
        // it.
        if (_previewFarmFields.Remove(field)) field.SetRenderVisualMode(QVRendererVisualMode.Normal);
        _farmFieldToWater.Remove(field);
    }

    public void OnFarmFieldRelocatingComplete(QVPfFarmFieldBase? field)
    {
        // While the sprinkler itself moves, the field can be left out, as OnRelocatingComplete
        // searches for all of them again.
        if (field is null || IsRelocating) return;
        // A field may have come into reach or left it, so it is added or removed; adding one
        // already present changes nothing.
        if (_IsForWater(field) && Stock.FarmField_IsInRadius(field, GetTargetPosition(), _wateringRadius, includeRelocating: false, _reachMargin)) _farmFieldToWater.Add(field);
        else _farmFieldToWater.Remove(field);
    }

    /// <summary>
    /// Matched by id, so this must run while the field still carries its EntityID.
    /// </summary>
    public void OnFarmFieldRemoved(ulong farmFieldID)
    {
        _farmFieldToWater.RemoveWhere(field => field.EntityID == farmFieldID);
        _previewFarmFields.RemoveWhere(field => field.EntityID == farmFieldID);
    }
}
