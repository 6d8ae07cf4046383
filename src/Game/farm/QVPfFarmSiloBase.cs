using System.Numerics;
using Engine;

namespace Game;

/// <summary>Where the harvest is stored. What is in it stands in the saves.</summary>
public class QVPfFarmSiloBase : QVPfInstallableObjectBase
{
    // Seconds between two looks at the saves, and until the grain has settled.
    const float _lookPeriod = 0.5f, _settling = 0.4f;

    static readonly Dictionary<QVEntityTypeContainer, int> _stored = [];

    SceneObject? _visualObjectFlyTarget, _staffPoint, _grain;
    float _untilLook, _shownHeight;

    protected override void _SetUp()
    {
        base._SetUp();
        (_visualObjectFlyTarget, _staffPoint, _grain) = (Object.FindOwn("_visualObjectFlyTarget"), Object.FindOwn("_staffPoint"), Object.FindOwn("_grain"));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (EntityID == 0 || (_untilLook -= Time.Delta) > 0) return;
        _untilLook = _lookPeriod;
        float height = _Fullness();
        if (height == _shownHeight) return;
        _shownHeight = height;
        _grain?.ScaleTo(new Vector3(1, height, 1), _settling);
    }

    /// <summary>From 0 to 1: of what there is most of, since nothing more of it fits in when that is full.</summary>
    static float _Fullness()
    {
        float fullest = 0;
        CityRecord.Silo_GetAndFillIngredientsForQuery(_stored);
        foreach (var (type, count) in _stored)
            if (Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(type) is > 0 and var most) fullest = MathF.Max(fullest, (float)count / most);
        return MathF.Min(fullest, 1);
    }

    /// <summary>How much more of it the silos take.</summary>
    public static int RoomFor(QVEntityTypeContainer type) =>
        type.HasValue() ? Stock.FarmSilo_Util_GetMaxCountForItemInAllSilo(type) - CityRecord.Silo_GetIngredientQuantity(type) : 0;

    public static bool HasRoomFor(QVEntityTypeContainer type) => RoomFor(type) > 0;

    /// <summary>One unit flies out of the box into the silo. When it has no room for it, nothing changes.</summary>
    public bool StoreFrom(QVPfContainerBoxBase box, QVTaskMyGameMain? goals)
    {
        const float Seconds = 0.5f;
        var (type, boxes) = (box.PeekItemTypeInBox(), CityRecord.StockContainerBox);
        if (!HasRoomFor(type)) return false;
        var (from, turn) = (box.GetBoxItemPosition(), box.GetBoxItemRotation());
        var item = box.TryToPopupBoxItem();
        if (!item.IsEntityValid()) return false;
        if (!boxes.PopupStockID(box.EntityID, item, false))
        {
            box.TryToPushBoxItem(item);
            return false;
        }
        CityRecord.Silo_AddItem(type, 1, true);
        boxes.Save();
        if (Pool.PopupObject<QVPfVisualEffectEntityFly>(QVObjectPoolItemType.QVPfVisualEffectEntityFly, null) is { } flight)
        {
            flight.Object.SetPose(from, turn);
            _TurnHatchTo(from);
            flight.IsInFront = box.IsHeldByPlayer;
            flight.StartVisualEffect(type, GetVisualObjectFlyTarget(), Seconds, null,
                Managers.Instance!.AnimCurves.GetAnimationCurveFor(AnimationCurveManager.QVAnimationCurveType.PlaceStock_Level3_LowToHigh), null);
        }
        goals?.UserTask_ProcessComplete(QVTaskType.QVType.Task_StoreIn, EntityType, type);
        return true;
    }

    // It is round: behind its back nobody would see where his goods go.
    void _TurnHatchTo(Vector3 giver)
    {
        if (_visualObjectFlyTarget is not { } target) return;
        var way = giver - Position;
        float reach = new Vector2(target.Position.X - Position.X, target.Position.Z - Position.Z).Length();
        target.Position = Position + Maths.Normalised(way with { Y = 0 }) * reach + new Vector3(0, target.Position.Y - Position.Y, 0);
    }

    /// <summary>What is stored flies here.</summary>
    public SceneObject GetVisualObjectFlyTarget() => _visualObjectFlyTarget ?? Object;
    public override SceneObject? Occupier_GetStaffPoint(QVStaffPointType pointType) => _staffPoint ?? base.Occupier_GetStaffPoint(pointType);
}
