/*
 * Runs a cow's milking: when she has milk, how she stands for a milker, and how a full pail
 * reaches the field's basket and the saves. _currentMilkCount and _lastMilkingTime form one cycle:
 * pails are counted until the design's number is reached, then SnapLastMilkTime starts a rest of
 * _milkingInterval seconds. For staff, TryToStandForMilking halts her and claims a place, and
 * EndMilkingByStaff must follow to give it up and let her stroll again. OnMilked books one pail,
 * while ShowVisualEffect_Milking only moves the udder and plays effects.
 */
using System.Numerics;
using Engine;

namespace Game;

/// <summary>Gives some pails of milk and then rests for a while.</summary>
public sealed class QVPfFarmSourceAnimalCow : QVPfFarmSourceAnimalBase
{
    const int BLEND_SHAPE_INDEX_MILKING = 1;

    /// <summary>Seconds.</summary>
    public float _milkingInterval = 10, _durationMilkingBlendShape = 1;

    /// <summary>
    /// Shared by all cows as a buffer for the overlap query, so its content counts only right after
    /// that call.
    /// </summary>
    static readonly List<Collider> inTheWay = [];

    SceneObject? _milkBasketPoint, _roomForMilker;
    SceneObject[] _milkingEffectPoints = [];
    /// <summary>
    /// Pails given since the last rest began.
    /// </summary>
    int _currentMilkCount;
    // Of her udder, from 0 to 1.
    float _emptied;
    /// <summary>
    /// When the present rest began, in Time.Seconds. Pails within a cycle do not move it.
    /// </summary>
    double _lastMilkingTime;
    // Where somebody of the staff milks her.
    Vector3? _milkersPlace;
    Tween? _udder;

    protected override void _SetUp()
    {
        (_milkBasketPoint, _roomForMilker) = (Object.FindOwn("_milkBasketPoint"), Object.FindOwn("_roomForMilker"));
        _milkingEffectPoints = Object.FindOwnRow("_milkingEffectPoints");
        base._SetUp();
    }

    public override void Initialize()
    {
        base.Initialize();
        SnapLastMilkTime();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        // A pooled cow must not keep a place claimed, or it would still block other milkers.
        _LeaveMilker();
        // Stopped before the udder is set back, or the running tween would write its own weight
        // over it.
        _udder?.Stop();
        _ShowUdder(0);
    }

    /// <summary>
    /// Remembers the value as well, so that the next stroke can start from what is seen now. Weight
    /// 100 is a fully emptied udder.
    /// </summary>
    void _ShowUdder(float emptied) => _skinnedMeshRenderer?.SetWeight(BLEND_SHAPE_INDEX_MILKING, 100 * (_emptied = emptied));

    protected override void _OnGrowingVisualFactor(float factor)
    {
        base._OnGrowingVisualFactor(factor);
        // The first milk comes some time after it has grown up.
        if (!IsFullyGrown()) _lastMilkingTime = Time.Seconds;
    }

    /// <summary>
    /// Stands still for the staff, turns until there is room beside her within the pen, and keeps it free of others. False while a colleague
    /// milks another cow there.
    /// </summary>
    public bool TryToStandForMilking()
    {
        const int Step = 30;
        const float TurnSeconds = 0.4f;
        if (Occupier_GetStaffPoint(QVStaffPointType.Working) is not { } place || ParentFarmFieldRef is not { } pen) return false;
        // The milker's offset is taken back into the cow's own frame, so that _Beside can try it
        // at any angle without turning her.
        var (beside, bounds) = (Vector3.Transform(place.Position - Position, Quaternion.Inverse(Rotation)), pen.GetFarmFieldBounds());
        int? best = null;
        // Tries twelve turns, from 0 to 330 degrees. The first place that is in the pen, on
        // walkable ground and unclaimed is kept as a fallback; the first that is also free of
        // bodies wins. If 30 is valid but blocked and 60 is free, she turns by 60; if none is
        // free, she takes 30.
        for (int angle = 0; angle < 360; angle += Step)
        {
            var there = _Beside(angle);
            if (!QVSimpleAnimalMovements.IsIn(bounds, there) || !Navigation.Nearest(there, 0.05f, out _) || _IsMilkersPlace(there, pen)) continue;
            best ??= angle;
            if (!_IsFree(there)) continue;
            best = angle;
            break;
        }
        if (best is not { } turn) return false;
        PauseWorking();
        // Worked out before TurnTo, since _Beside starts from the present Rotation and would add
        // the turn twice afterwards.
        _milkersPlace = _Beside(turn);
        if (turn > 0) Object.TurnTo(Rotation * Maths.Euler(0, turn, 0), TurnSeconds);
        _roomForMilker?.SetActive(true);
        return true;

        Vector3 _Beside(int angle) => Position + Vector3.Transform(beside, Rotation * Maths.Euler(0, angle, 0));
    }

    /// <summary>
    /// Places count as the same when less than 0.7 metres apart, since two milkers rarely get
    /// exactly equal points.
    /// </summary>
    static bool _IsMilkersPlace(Vector3 place, QVPfFarmFieldBase pen)
    {
        const float Elbowroom = 0.7f;
        foreach (var animal in pen.FarmSource_GetAll())
            if (animal is QVPfFarmSourceAnimalCow { _milkersPlace: { } taken } && Vector3.Distance(place, taken) < Elbowroom) return true;
        return false;
    }

    bool _IsFree(Vector3 place)
    {
        const float Shoulders = 0.3f;
        // The sphere spans 0.2 to 0.8 above the place, so the ground itself is not touched. Only
        // the cow's own layer is asked.
        Physics.OverlapSphere(place with { Y = place.Y + 0.5f }, Shoulders, inTheWay, 1 << Object.Layer, triggers: false);
        foreach (var other in inTheWay)
            if (!other.Object.IsWithin(Object)) return false;
        return true;
    }

    /// <summary>She strolls on, unless the player milks her now or carries her pen.</summary>
    public void EndMilkingByStaff()
    {
        // The place is given up even when she may not stroll on yet.
        _LeaveMilker();
        if (!Occupier_IsOccupiedByPlayer() && ParentFarmFieldRef is not { IsRelocating: true }) ResumeWorking();
    }

    void _LeaveMilker()
    {
        _milkersPlace = null;
        _roomForMilker?.SetActive(false);
    }

    /// <summary>She gives nothing more until somebody milks her.</summary>
    public bool WaitsForHarvest() =>
        IsFullyGrown() && CanMilk() && ParentFarmFieldRef is { } pen && !CityRecord.Util_IsFarmSourceMaxHarvestReached(pen.EntityID, EntityID);
    /// <summary>
    /// With an interval of 10 seconds, 4 seconds of rest leave 6 and give false; after 12 the
    /// remainder is held at 0 and gives true.
    /// </summary>
    public bool CanMilk() => GetRemainedTimeToNextMilk() <= 0;
    /// <summary>Seconds.</summary>
    public float GetRemainedTimeToNextMilk() => MathF.Max(_milkingInterval - (float)(Time.Seconds - _lastMilkingTime), 0);
    /// <summary>
    /// Begins a new cycle: no pails yet, and a full rest before the first.
    /// </summary>
    public void SnapLastMilkTime() => (_currentMilkCount, _lastMilkingTime) = (0, Time.Seconds);
    public SceneObject GetMilkBasetPoint() => _milkBasketPoint ?? Object;

    /// <summary>The pail is full and goes to the field's basket. When the cow refuses it, it stays with whoever brought it.</summary>
    public bool OnMilked(QVPfFarmMilkBasket? milkBasket, QVWorkedByType workedBy)
    {
        if (milkBasket is null || EntityID == 0 || ParentFarmFieldRef is not { EntityID: not 0 and var fieldID } field) return false;
        if (CityRecord.Util_IsFarmSourceMaxHarvestReached(fieldID, EntityID)) return false;
        int perCycle = Design.EntityWrapper.Util_GetFarmProduceCountOnHarvest(EntityType);
        if (_currentMilkCount >= perCycle) SnapLastMilkTime();
        // The pail needs its id before it enters the basket, as the saves record it, and remove it
        // again, under that id.
        milkBasket.EntityID = Saves.ID.GetNextCommonID();
        if (!field.FarmProduceBasket_TryToAdd(milkBasket, 0.2f, 1.5f)) return false;

        var (farm, rack) = (CityRecord.StockFarmProduce, (QVEntityTypeContainer)QVInteractableType.QVType.FarmProduceBasket_Milk);
        bool isAdded = farm.FarmProduceBasket_Add(fieldID, rack, milkBasket.EntityID, QVFarmProduceType.QVType.Dairy_Milk, default, false);
        // The harvest count is raised only after the pail is recorded. If either fails, the basket
        // point is freed and a recorded pail taken out again, so that field and saves agree.
        if (!isAdded || !farm.FarmSource_AddCurrentHarvestedCount(fieldID, EntityID, 1, out _, out _, false))
        {
            field.FarmProduceBasket_Get()!.Util_TryToUnoccupyPoint(milkBasket, null);
            if (isAdded) farm.FarmProduceBasket_Remove(fieldID, rack, milkBasket.EntityID, false);
            return false;
        }
        farm.Save();
        Saves.Achievements.Util_TryToUpdate_FarmProduceAdded(workedBy, QVFarmProduceType.QVType.Dairy_Milk, true, 1, true, true);
        // Comes after the count was raised, because the sign depends on whether the maximum is
        // reached.
        RefreshSlaughterIndicator();
        field.TellStatus();
        // With 3 pails a cycle, the first two leave the rest's start alone, so CanMilk stays true;
        // the third sets the count to 0 and starts the rest.
        if (++_currentMilkCount >= perCycle) SnapLastMilkTime();
        return true;
    }

    /// <summary>The udder swells and empties with the stroke. The staff's milking is seen on the staff.</summary>
    public void ShowVisualEffect_Milking(QVWorkedByType workedBy)
    {
        const float Swelling = 0.2f;
        if (workedBy != QVWorkedByType.ByPlayer) return;
        _udder?.Stop();
        // Read after the old tween has stopped, so an interrupted stroke goes on from where it
        // was.
        float before = _emptied;
        // The first fifth fills the udder from its present state, the remainder empties it.
        // Starting at 1, part 0.1 gives 0.5, 0.2 gives 0, 0.6 gives 0.5 and 1 gives 1; both
        // branches meet at 0, so nothing jumps.
        _udder = Tweens.Value(Object, 0, 1, _durationMilkingBlendShape, part => _ShowUdder(part < Swelling
            ? before * (1 - part / Swelling) : (part - Swelling) / (1 - Swelling))).With(Ease.InOutSine);
        foreach (var point in _milkingEffectPoints)
        {
            if (Pool.PopupObject<QVPfEffectParticleAutoDestroy>(QVObjectPoolItemType.QVPfEffectMilking, null) is not { } effect) continue;
            effect.Position = point.Position;
            effect.StartEffect();
        }
    }

    protected override ActionMenus _Actions => [(QVActionMenuType.QVType.Farm_Animal_Cow_Milking, default), .. base._Actions];
}
