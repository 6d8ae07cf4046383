/*
 * Builds a working farm for pictures: crops and fruit at several stages, pens with animals, and
 * machines in four states. Build only lays the ground, adds the commands and leaves a Start
 * component, which calls Furnish on the first frame. Bed makes a field twice over, as an object in
 * the scene and as an entry in CityRecord.StockFarmProduce, joined by the same ids. Grow and
 * Wither then work on the plants of such a field, for Bed as well as for the typed commands.
 */
using System.Numerics;
using Engine;
using Field = Game.QVInteractableType.QVType;
using Source = Game.QVFarmSourceType.QVType;

namespace Game;

/// <summary>Beds at all ages, dry, wet, ripe and withered; orchards, pens, and all machines in their four states. It is a real farm and goes on growing.</summary>
static class FarmGallery
{
    public const string Scene = "gallery_farm";

    public static void Build()
    {
        PlayerStart.Build(new(0, 0, -7), heading: 0);
        PlayerTemplate.AddCommands();
        AddCommands();
        var ground = new SceneObject("Ground");
        // One unit thick and centred half a unit down, so its top lies exactly at height 0, level
        // with the drawn ground.
        ground.Add<BoxCollider>(box => (box.Size, box.Centre) = (new(60, 1, 60), new(0, -0.5f, 0)));
        ground.Still(new MeshBuilder("Ground").Paint(Palette.Sand).Box(0, -0.4f, 0, 60, 0.4f, 60, 0).Build(0));
        // Furnishing waits for this component's first frame because the services it uses are not
        // awake while the scene is being built.
        new SceneObject("Farm").Add<Start>();
    }

    // The services wake with the scene.
    sealed class Start : Component
    {
        protected override void OnFirstFrame() => Furnish();
    }

    static void Furnish()
    {
        // The game must run before any field is made, and the resumed clock is what lets the farm
        // go on growing.
        Hub.StartGame();
        Clock.Resume();
        var crops = QVFarmSourceType.GetAllCropTypes();
        // One row for each crop. Steps 0 to 4 show growth from nothing to ripe in quarters; step 5
        // asks for 1.25, which Grow limits to 1, and is then withered. Odd steps get 8 water and
        // even ones stay dry.
        for (int row = 0; row < crops.Count; row++)
            for (int step = 0; step < 6; step++)
                Bed(Field.FarmField_Crop, new(step * 1.3f - 6, 0, row * 1.35f - 4), crops[row], 4, growth: step / 4f, water: step % 2 * 8, isWithered: step == 5);
        var fruits = QVFarmSourceType.GetAllFruitTypes();
        // Two orchards for each fruit, half grown and fully grown, with a single plant in each.
        for (int i = 0; i < fruits.Count; i++)
            for (int step = 0; step < 2; step++)
                Bed(Field.FarmField_Fruits, new(step * 1.6f + 3, 0, i * 1.9f - 4), fruits[i], 1, growth: 0.5f + step * 0.5f, water: 4);
        QVTaskMyGameMain.PutUp(Field.Sprinkler_Sprinkler, new(1.7f, 0, -3.3f));
        QVTaskMyGameMain.PutUp(Field.FarmSilo_Silo, new(-10, 0, 0));
        Machines();
        // In a pen the water argument serves as the amount of feed, since Bed passes it to
        // Feed_SetCurrentAmount for every type of field.
        Bed(Field.FarmField_CageChicken, new(-5, 0, 8), Source.Animal_Chicken, 6, growth: 1, water: 20);
        Bed(Field.FarmField_CageCow, new(0, 0, 8), Source.Animal_Cow, 3, growth: 1, water: 10);
        Bed(Field.FarmField_CagePig, new(5, 0, 8), Source.Animal_Pig, 3, growth: 0.3f, water: 26);
    }

    static void Machines()
    {
        Field[] machines =
        [
            Field.FarmProcessUnit_Mill, Field.FarmProcessUnit_CheeseMaker, Field.FarmProcessUnit_SausageMaker, Field.FarmProcessUnit_CoffeeMaker, Field.Cooker_Pan,
            Field.Cooker_Oven, Field.Cooker_CookingPot, Field.Cooker_Fryer, Field.Cooker_Juicer, Field.Cooker_CoffeeMachine,
        ];
        for (int i = 0; i < machines.Length; i++)
            for (int state = 0; state < 4; state++)
            {
                // A machine the pool cannot supply is skipped; its place stays empty and the
                // others do not move up.
                if (Pool.PopupEntity<QVPfFarmProcessUnitBase>(machines[i], Stock.RootInteractableObject) is not { } machine) continue;
                machine.Position = new(i * 1.5f - 6.7f, 0, 14 + state * 2.1f);
                // The state is read as two switches: odd states are processing, and states 2 and 3
                // have a finished item. So 0 is idle, 1 works, 2 is done and 3 is both.
                if (state % 2 == 1) machine.StartProcessing();
                machine.SetHasCompletedItemVisual(state >= 2);
            }
    }

    /// <summary>A field with all that is saved of it.</summary>
    public static QVPfFarmFieldBase Bed(Field type, Vector3 place, Source source, int count, float growth, float water, bool isWithered = false)
    {
        var farm = CityRecord.StockFarmProduce;
        var field = Pool.PopupEntity<QVPfFarmFieldBase>(type, Stock.RootInteractableObject)!;
        (field.EntityID, field.Position) = (Saves.ID.GetNextCommonID(), place);
        // The id and position must be set by now, because the entry is stored under that id with
        // the field's current transform. The plot is recorded as FarmZone_1 wherever the field
        // stands.
        farm.FarmField_AddOrUpdate(Field.FarmZone_1, field.EntityID, type, field.GetCurrentTransformValue(), field.RotationType, false);
        // The amount goes into the record here and into the field itself below, so that both
        // agree.
        farm.FarmField_SafelyAddResourceAmount(field.EntityID, water, false);
        field.TryToSetInteractable(true);
        field.SetFacilityOpened(true);
        field.Feed_SetCurrentAmount(water, false, QVWorkedByType.None);
        // It goes with its plot when the next day begins.
        QVGameManager.Instance?.City?.FarmZone_Get(Field.FarmZone_1)?.AddFarmField(field);
        // Registering makes the field known to Stock, where the "grow" and "wither" commands look
        // for fields.
        Stock.FarmField_Register(field);
        for (int i = 0; i < count; i++)
        {
            // A plant that cannot be made is left out, so the field may end up with fewer than
            // count.
            if (QVPfFarmSourceBase.Popup(Saves.ID.GetNextCommonID(), source, null) is not { } plant) continue;
            farm.FarmSource_SafelyAdd(field.EntityID, plant.EntityID, source, false);
            field.FarmSource_TryToAdd(plant, 0, 0, ignoreDesignatedType: true, restoreFarmSourceScale: true);
            plant.TryToSetInteractable(true);
        }
        // An empty field is not bound to a source. Otherwise the binding is written to both the
        // field and the record.
        if (count > 0)
        {
            field.DesignatedFarmSource_Set(source);
            farm.DesignatedFarmSource_Set(field.EntityID, source, false);
        }
        // Comes after the planting, since growth is set only for plants already recorded.
        // Withering follows, so a withered bed keeps its full growth.
        Grow(field, growth);
        if (isWithered) Wither(field);
        return field;
    }

    /// <summary>
    /// "field 2 FarmField_CageCow Animal_Cow 3" puts three young cows into a pen on the second plot, "grow 0.8" brings every plant and
    /// animal to that part of its growth, and "wither" ends all plants.
    /// </summary>
    public static void AddCommands()
    {
        // Words are plot number, field type, source and count. The two names must match the enum
        // names exactly, including capitals, or Enum.Parse throws.
        Script.Commands["field"] = static words => Bed(Enum.Parse<Field>(words[1]), CityPlan.FarmZone((int)Script.Number(words[0])),
            Enum.Parse<Source>(words[2]), (int)Script.Number(words[3]), growth: 0.5f, water: 1);
        Script.Commands["grow"] = static words => Each(field => Grow(field, Script.Number(words[0])));
        Script.Commands["wither"] = static _ => Each(Wither);

        static void Each(Action<QVPfFarmFieldBase> change)
        {
            foreach (var field in Stock.FarmField_GetAll().Values) change(field);
        }
    }

    static void Grow(QVPfFarmFieldBase field, float part)
    {
        var farm = CityRecord.StockFarmProduce;
        // Growth is stored as seconds: part 0.8 of a plant that needs 100 seconds gives 80, and
        // parts above 1 count as 1. The duration comes from the plant in the field, so ids without
        // one are skipped, and a field with no entry does nothing.
        foreach (ulong id in farm.FarmSource_GetAll(field.EntityID)?.Keys ?? [])
            if (field.FarmSource_Get(id) is { } source) farm.FarmSource_SetSafelyGrowthSecondsMany(field.EntityID, [id], source.TotalGrowingDuration * Math.Min(part, 1), false);
    }

    static void Wither(QVPfFarmFieldBase field)
    {
        // Animals do not wither, so "wither" passes over the pens.
        if (field is QVPfFarmFieldAnimal) return;
        foreach (var (id, source) in CityRecord.StockFarmProduce.FarmSource_GetAll(field.EntityID) ?? new Dictionary<ulong, QVArchiveTypeFarmSource>())
        {
            // The saved status is changed first and then copied to the plant in the scene, if
            // there is one, so record and picture stay the same.
            source.FarmSourceStatus = QVFarmSourceStatus.QVType.Common_Withered;
            field.FarmSource_Get(id)?.SetFarmSourceStatus(source.FarmSourceStatus);
        }
    }
}
