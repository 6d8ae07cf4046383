using System.Numerics;
using Engine;
using Act = Game.QVActionMenuType.QVType;
using Kind = Game.QVActionMenuType.QVActionButtonKind;

namespace Game.Tests;

/// <summary>Boxes, fields and the silo.</summary>
sealed partial class Newcomer
{
    static QVPfContainerBoxBase? Held => Player.GetHoldingContainerBox();

    static QVPfUISimpleContinuousButton? ButtonOf(Act deed) => QVActionMenuType.ActionButtonKindOf(deed) switch
    {
        Kind.FirstHand => Offers._btnPick,
        Kind.SecondHand => Offers._btnSecondHand,
        Kind.ThirdHand => Offers._btnThirdHand,
        Kind.OpenClose => Offers._btnOpenClose,
        _ => Offers._btnDrop,
    };

    static bool Offered(Act deed) => ButtonOf(deed) is { } button && (Act)button.CustomDataInt == deed && button.GetEnabled();

    /// <summary>Goes to the thing, aims at it and presses the key when the deed is offered.</summary>
    bool Use(QVPfEntityBase? thing, Act deed, float seconds = 0.1f)
    {
        if (thing is null) return false;
        LeaveUnanswered();
        PutPhoneAway();
        Leave();
        CloseSettings();
        // A field that found no place is in his way.
        if (Held is null && Floating is not null) Key("Escape");
        ulong id = thing.EntityID;
        // The staff may have taken it while he was on his way; he would walk to where the pool keeps it.
        bool IsGone() => !thing.Object.IsActive || thing.EntityID != id;
        Vector3 Middle() => IsGone() ? Here : thing.GetInteractableCollider()?.Bounds.Centre ?? thing.Position;
        if (!Offered(deed) || Aimed != thing)
        {
            for (float near = 2.2f; near > 0.6f && Aimed != thing; near -= 0.5f)
            {
                // A new level may be announced on the way.
                LookUp();
                WalkTo(Middle, near);
                if (IsGone()) return false;
                LookAt(Middle);
                Wait(0.1f);
            }
        }
        if (!WaitUntil(() => Offered(deed), 1))
        {
            Note($"          {Seconds:0} can't do {deed} at {thing.EntityType} {thing.Position}, aims at {Aimed?.EntityType}");
            return false;
        }
        Note($"          {Seconds:0} {deed} {thing.EntityType}");
        Key(QVActionMenuType.ActionButtonKindOf(deed) == Kind.FirstHand ? "E" : "R", seconds);
        Wait(0.4f);
        // One that still gives something is not taken without a question.
        if (deed == Act.Farm_Animal_Slaughter && Scenes.Find<QVPfUIAskYesNo>() is not null) Key("Return", 0.6f);
        return true;
    }

    bool PickUpBoxOf(QVEntityTypeContainer contents) =>
        Held?.PeekItemTypeInBox() == contents || FreeHands() || PickUp(Stock.ContainerBox_FindWithContentsType(contents));

    bool PickUp(QVPfEntityBase? box) => Use(box, Act.CommonPickUp);

    bool Open()
    {
        if (Held is not { } box || box.IsBoxOpened()) return false;
        Leave();
        Key("Q");
        Wait(0.5f);
        return true;
    }

    /// <summary>Produce goes into the silo, an empty box into the trash, and all else is put down.</summary>
    bool FreeHands()
    {
        if (Held is not { } box) return false;
        // What he was about to put up goes back into its box first.
        if (Floating is not null) Key("Escape");
        if (box.IsBoxEmpty()) return Use(Stock.FindNearestTrashCan(Here, true, false), Act.BoxThrowAway);
        if (Stock.Util_FindBest_SiloToStore(Here, box.PeekItemTypeInBox()) is { } silo && box.PeekItemTypeInBox().FarmProduceType != 0)
            return Open() || Use(silo, Act.BoxPlaceItem, 1.5f);
        PutAside();
        return true;
    }

    /// <summary>A crate before a bed or a machine is what he would aim at afterwards.</summary>
    void PutAside()
    {
        const float Clear = 2.4f, Farthest = 9;
        Leave();
        for (float far = 0; far <= Farthest; far += 1.5f)
            for (int turn = 0; turn < 8; turn++)
            {
                var (x, z) = MathF.SinCos(turn * MathF.PI / 4);
                var spot = Here + new Vector3(x, 0, z) * far;
                if (!IsFree(spot, Clear) || !Navigation.FindPath(Here, spot, way, GroundUse.People, 0.5f)) continue;
                WalkTo(() => spot, 1.6f);
                LookAt(() => spot);
                far = Farthest;
                break;
            }
        Key("G");
        Wait(0.5f);
    }

    bool Plant(QVEntityTypeContainer field, QVEntityTypeContainer seeds)
    {
        if (Stock.Util_FindBest_FarmField_PlacingFarmSource(Here, field, seeds) is not { } bed) return false;
        if (!PickUpBoxOf(seeds)) return false;
        // In one go: whoever wants his hands free next would put the box down again.
        if (Held?.PeekItemTypeInBox() != seeds) return true;
        Open();
        if (Use(bed, Act.Farm_Place_FarmSource)) return true;
        // The bed can't be reached from here: the next one may.
        FreeHands();
        return false;
    }

    /// <summary>In a bed of which there is more than one, and of whose crop the silo takes no more.</summary>
    bool GrowInsteadOfOthers(QVEntityTypeContainer source)
    {
        var beds = Stock.FarmField_GetAll().Values.Where(bed => bed.EntityType == Design.EntityWrapper.CanBeAcceptedIn(source)).ToList();
        var spare = beds.Find(bed => bed.DesignatedFarmSource_Get() is var other && other.HasValue() && other != source && !Stock.HasRoomFor(ProduceOf(bed))
            && beds.Count(bed => bed.DesignatedFarmSource_Get() == other) > 1);
        if (spare is null) return false;
        if (FreeHands()) return true;
        // From behind it he would mean the plants before it.
        var sign = spare.Object.FindOwn("_farmFieldSourceSign")!;
        WalkTo(() => sign.Position - sign.Forward, 0.3f);
        if (!Use(sign.Get<QVPfFarmFieldSourceSign>(), Act.Farm_Change_PlantingSource)) return false;
        Wait(1);
        if (LookThrough(() => Scenes.Find<QVPfUIQueryEntityToChange>()?.Object.GetAllBelow<ChoiceRow>()
            .FirstOrDefault(row => row._icon!.Sprite == Design.Util_IconOf(source) && IsInReach(row._btnChoose!.Object))) is { } row) Click(row._btnChoose!.Object);
        return AnswerYes();
    }

    bool Feed(QVPfFarmFieldBase? hungry)
    {
        if (hungry is null) return false;
        if (FreeHands()) return true;
        return QVInteractableType.IsTypeFarmFieldAnimal(hungry.EntityType.InteractableType)
            ? Use(hungry.Feed_GetFeedBinRef(), Act.Farm_Animal_Feed) : Use(hungry, Act.Farm_Crop_Watering);
    }

    /// <summary>Two strokes, and the pail is full.</summary>
    bool Milk()
    {
        if (Stock.Util_FindBest_FarmField_Milking(Here, out var cow) is null || !GoTo(cow, Act.Farm_Animal_Cow_Milking)) return false;
        for (int strokes = 0; strokes < 2; strokes++)
        {
            Drag(new Vector2(1050, 700), new Vector2(1050, 480));
            Wait(0.8f);
        }
        return true;
    }

    bool Harvest(QVEntityTypeContainer field, QVEntityTypeContainer source) =>
        Stock.Util_FindBest_FarmField_Harvest(Here, field, source) is { } ripe && (FreeHands() || Use(ripe, Act.Farm_Harvest_CropOrFruit));

    /// <summary>From the field into a box; what is in his hands already goes into the silo.</summary>
    bool Collect(QVEntityTypeContainer produce)
    {
        if (QVFarmProduceType.IsTypeFish(produce.FarmProduceType))
            return Stock.Util_FindBest_FishingBasket_CollectFarmProduce(Here, produce) is { } catches
                ? FreeHands() || Use(catches, Act.Farm_Collect_FarmProduce) : Fish(Stock.Util_FindBest_FishingPoint_Fishing(Here));
        if (Stock.Util_FindBest_FarmField_CollectFarmProduce(Here, produce) is { } place)
            return FreeHands() || Use(place is QVPfFarmFieldAnimal pen ? pen.FarmProduce_Peek() : place, Act.Farm_Collect_FarmProduce);
        // Guests who want meat don't wait for the last egg.
        if (QVFarmProduceType.IsTypeMeat(produce.FarmProduceType) && Stock.Util_FindBest_FarmField_Slaughter(Here, SourceOf(produce.FarmProduceType), out var animal) is not null)
            return FreeHands() || Use(animal, Act.Farm_Animal_Slaughter);
        foreach (var field in Stock.FarmField_GetAll().Values)
            if ((ProduceOf(field) == produce.FarmProduceType || MeatOf(field) == produce.FarmProduceType) && Tend(field)) return true;
        return false;
    }

    static QVFarmProduceType.QVType ProduceOf(QVPfFarmFieldBase field) =>
        field.DesignatedFarmSource_Get() is var source && source.HasValue() ? Design.EntityWrapper.Util_GetFarmProduceTypeOnHarvest(source) : default;

    static QVFarmProduceType.QVType MeatOf(QVPfFarmFieldBase field) =>
        field.DesignatedFarmSource_Get() is var source && source.HasValue() ? Design.EntityWrapper.Util_GetFarmProduceTypeOnSlaughter(source) : default;

    /// <summary>Does what a field needs most.</summary>
    bool Tend(QVPfFarmFieldBase field)
    {
        var (type, source, farm) = (field.EntityType, field.DesignatedFarmSource_Get(), CityRecord.StockFarmProduce);
        if (!source.HasValue()) return false;
        // What no silo takes he leaves there.
        if (field.FarmProduce_PeekType() is var lying && Stock.HasRoomFor(lying)) return Collect(lying);
        if (Harvest(type, source)) return true;
        foreach (var animal in field.FarmSource_GetAll().OfType<QVPfFarmSourceAnimalBase>())
            if (animal.CanShowSlaughterIndicator()) return FreeHands() || Use(animal, Act.Farm_Animal_Slaughter);
        if (type == QVInteractableType.QVType.FarmField_CageCow && Milk()) return true;
        if (CityRecord.Util_HasWitheredFarmSource(field.EntityID)) return FreeHands() || Use(field, Act.Farm_DigUp_CropOrFruits);
        // He fills up what is half empty.
        if (farm.FarmField_GetResourceCurrentAmount(field.EntityID) < Design.EntityWrapper.Util_GetMaxFeedAmountSpace(type) / 2) return Feed(field);
        return farm.FarmSource_GetCurrentCount(field.EntityID) == 0 && (Plant(type, source) || CanPay(source) && Order(source));
    }

    bool CleanTable() =>
        Stock.FindTableToClean(null, out var table, out int chair) && (FreeHands() || Use(table!.PeekTrayTrash(chair), Act.Trash_CleanUpTable));
}
