/*
 * Adds to a field what beds and orchards need: they take only water, darken when wet, and offer
 * the actions that suit their state. The collider is fitted again whenever plants come, go or grow
 * and whenever the status is told, so that aiming matches what is seen. Wetness runs in three
 * steps: _UpdateVisualForFeedAmount sets the target, OnFrame moves the current value towards it,
 * and _ShowWetness tints the soil.
 */
using System.Numerics;
using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game;

/// <summary>A bed or an orchard: takes water, and its soil shows it.</summary>
public class QVPfFarmFieldCropAndFruitsBase : QVPfFarmFieldBase
{
    const float _wettingSeconds = 0.3f;
    const float _soilHeight = 0.2f, _heapHeight = 0.6f, _witheredHeight = 0.5f;
    // Metres in which the collider grows: each new shape among the solid things costs something.
    const float _heightStep = 0.1f;

    static readonly Colour _waterTintColor = new(0.5f, 0.5f, 0.5f, 1), _noWaterTintColor = Colour.White;

    MeshRenderer[] _renderersForWaterTint = [];
    /// <summary>
    /// Both run from 0, dry, to 1, wet. OnFrame has work only while they differ.
    /// </summary>
    float _wetness, _wetnessTarget;
    // While somebody pours; 0 when nobody does.
    float _fillingSeconds;

    protected override void _SetUp()
    {
        _renderersForWaterTint = [.. Object.FindOwnRow("_renderersForWaterTint").Select(static soil => soil.Get<MeshRenderer>()!)];
        base._SetUp();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        _wetness = _wetnessTarget = _fillingSeconds = 0;
        _ShowWetness();
        // Fitted after base.Cleanup has cleared plants and produce, so a reused bed does not start
        // with the height of its former crop.
        _FitToPlants();
    }

    public override bool FarmSource_TryToAdd(QVPfFarmSourceBase? farmSource, float delay, float duration, bool ignoreDesignatedType, bool restoreFarmSourceScale)
    {
        bool isAdded = base.FarmSource_TryToAdd(farmSource, delay, duration, ignoreDesignatedType, restoreFarmSourceScale);
        _FitToPlants();
        return isAdded;
    }

    public override bool FarmSource_TryToDestroy(ulong farmSourceID)
    {
        bool isGone = base.FarmSource_TryToDestroy(farmSourceID);
        _FitToPlants();
        return isGone;
    }

    internal override void TellStatus()
    {
        _FitToPlants();
        base.TellStatus();
    }

    protected override bool _ShowGrowth(QVArchiveTypeFarmField record)
    {
        bool isRipe = base._ShowGrowth(record);
        _FitToPlants();
        return isRipe;
    }

    /// <summary>Whoever aims at the ears, or at a leaf of a tree, means their bed, and above them what lies behind.</summary>
    void _FitToPlants()
    {
        if (GetInteractableCollider() is not BoxCollider box) return;
        float height = FarmProduce_Peek() is not null ? _heapHeight : _soilHeight;
        // The tallest thing decides, but a withered plant counts for at most 0.5 metres: one that
        // is 1.8 high adds 0.5.
        foreach (var plant in FarmSource_GetAll())
            height = MathF.Max(height, plant.IsWithered() ? MathF.Min(plant.SeenHeight, _witheredHeight) : plant.SeenHeight);
        // Rounding goes up, so no plant sticks out: 0.43 becomes 0.5. The collider is then touched
        // only when growth crosses a step, and with its centre at half the height its underside
        // stays at 0.
        height = MathF.Ceiling(height / _heightStep) * _heightStep;
        if (box.Size.Y != height) (box.Size, box.Centre) = (box.Size with { Y = height }, box.Centre with { Y = height / 2 });
    }

    /// <summary>Between stalks, or between a crown and its soil, one sees what lies behind.</summary>
    public override bool IsSeenAlong(Vector3 from, Vector3 direction)
    {
        // Who has cut the ears and looks no lower means what they have given.
        if (FarmProduce_Peek() is not null || base.IsSeenAlong(from, direction)) return true;
        foreach (var plant in FarmSource_GetAll())
            if (plant.IsSeenAlong(from, direction)) return true;
        return false;
    }

    public override bool Feed_CanReceive(QVFeedType.QVType feedType) => feedType == QVFeedType.QVType.Water;

    protected override void _UpdateVisualForFeedAmount(bool withEffect)
    {
        base._UpdateVisualForFeedAmount(withEffect);
        // Wetness does not follow the amount: any water at all makes the soil fully wet, and so
        // does pouring before the amount has risen.
        _wetnessTarget = _fillingSeconds > 0 || Feed_GetCurrentAmount() > 0 ? 1 : 0;
        if (withEffect) return;
        // Without effect the soil jumps to its state at once; with it, OnFrame takes over.
        _wetness = _wetnessTarget;
        _ShowWetness();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (_wetness == _wetnessTarget) return;
        // The largest change in this frame. With 0.3 seconds for the whole way, a frame of 0.03
        // moves 0.1, and the clamp below keeps the last step from passing the target.
        float most = Time.Delta / (_fillingSeconds > 0 ? _fillingSeconds : _wettingSeconds);
        _wetness += Math.Clamp(_wetnessTarget - _wetness, -most, most);
        _ShowWetness();
    }

    public override void ShowFilling(float seconds)
    {
        // A call with 0 ends the pouring, and the soil again depends on the stored water alone.
        _fillingSeconds = seconds;
        _UpdateVisualForFeedAmount(withEffect: true);
    }

    void _ShowWetness()
    {
        // While the field is being placed the soil stays untinted, however wet it is.
        // SetRenderVisualMode therefore tints again after each change of mode.
        bool isBeingPlaced = GetRenderVisualMode() is QVRendererVisualMode.IsInstallable or QVRendererVisualMode.IsNotInstallable;
        var tint = isBeingPlaced ? Colour.White : Colour.Blend(_noWaterTintColor, _waterTintColor, _wetness);
        foreach (var soil in _renderersForWaterTint) soil.Override(tint);
    }

    public override void SetRenderVisualMode(QVRendererVisualMode mode)
    {
        if (mode == GetRenderVisualMode()) return;
        base.SetRenderVisualMode(mode);
        _ShowWetness();
    }

    /// <summary>Only the player waters with a can; staff and sprinklers are seen at work.</summary>
    public override void ShowVisual_Feeding(Vector3 posFrom, Quaternion rotFrom, QVWorkedByType workedBy)
    {
        if (workedBy != QVWorkedByType.ByPlayer || Pool.PopupObject<QVPfVisualEffectByAnimator>(QVObjectPoolItemType.QVPfVisualEffectWatering, null) is not { } can) return;
        can.Position = Position;
        can.StartVisualEffect();
    }

    public override ActionMenus? GetActionMenusForAimingTarget(QVPfVRToolBox? VRToolBox, QVPfContainerBoxBase? holdingBox)
    {
        if (holdingBox is not null || VRToolBox?.IsAnyToolActive() == true) return null;
        var status = CityRecord.StockFarmProduce.FarmField_GetStatus(EntityID);
        var (isPlanted, isProduceLying, own) = (FarmSource_GetCount() > 0, FarmProduce_Peek() is not null, new QVActionMenuTypeParam(EntityType));
        ActionMenus actions = [];
        if (status != QVFarmFieldStatus.QVType.Crop_Withered) actions.Add((Act.Farm_Crop_Fertilizing, own));
        if (isProduceLying) actions.Add((Act.Farm_Collect_FarmProduce, own));
        // The order of the cases matters, as the first match wins. A bare bed offers watering
        // whatever its status. Where produce lies, collecting was added above, so the empty case
        // ends the search before harvesting, or collecting a second time, is offered.
        switch (status)
        {
            case var _ when !isPlanted && !isProduceLying: actions.Add((Act.Farm_Crop_Watering, default)); break;
            case QVFarmFieldStatus.QVType.Crop_Withered when isPlanted: actions.Add((Act.Farm_DigUp_CropOrFruits, default)); break;
            case QVFarmFieldStatus.QVType.None: actions.Add((Act.Farm_Place_FarmSource, default)); break;
            case var _ when isProduceLying: break;
            case QVFarmFieldStatus.QVType.Crop_ReadyToHarvest: actions.Add((Act.Farm_Harvest_CropOrFruit, default)); break;
            case QVFarmFieldStatus.QVType.Crop_ReadyToCollect: actions.Add((Act.Farm_Collect_FarmProduce, own)); break;
            default: actions.Add((Act.Farm_Crop_Watering, default)); break;
        }
        return actions.Count > 0 ? actions : null;
    }
}
