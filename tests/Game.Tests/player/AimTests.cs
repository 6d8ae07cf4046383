/*
 * Checks which thing the dot picks and how exactly a thing has to be hit. The tests build machines
 * round one spot, let some frames pass, and then either put the camera somewhere and ask
 * QVPfUIAim.FindAt, or ask a thing's own IsSeenAlong about one line. Aim takes its points as
 * offsets from that spot, while IsSeenAlong is given a start in the world.
 */
using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game.Tests;

/// <summary>The dot means what is seen under it.</summary>
public sealed class AimTests() : YardTest("gallery_hands")
{
    static readonly Vector3 _place = new(100, 0, 100);

    static QVPfEntityBase Machine(QVType type, float x = 0)
    {
        var machine = Exhibit.Of((QVObjectPoolItemType)ObjectPoolManager.KeyOf((QVEntityTypeContainer)type));
        machine.Position = _place + new Vector3(x, 0, 0);
        var found = machine.Get<QVPfEntityBase>()!;
        found.TryToSetInteractable(true);
        return found;
    }

    /// <summary>
    /// The direction is the difference of two offsets, so _place falls out of it; only the position
    /// of the eye needs it added.
    /// </summary>
    static QVPfEntityBase? Aim(Vector3 from, Vector3 at)
    {
        var eye = Camera.Main!.Object;
        (eye.Position, eye.Rotation) = (_place + from, Maths.LookRotation(at - from));
        return QVPfUIAim.FindAt(new(960, 540), QVPfUIAim.EverythingAimable, []);
    }

    [Fact]
    public void Who_looks_past_a_pot_at_the_oven_means_the_oven()
    {
        var (pot, oven) = (Machine(QVType.Cooker_CookingPot), Machine(QVType.Cooker_Oven, 1));
        Frames(2);
        // This line passes x = 0, where the pot stands, 1.26 m high and 0.55 m before its middle,
        // and comes to the oven at x = 1 about 0.89 m high.
        Vector3 eye = new(-0.9f, 1.6f, -1), overTheWorktop = new(0.7f, 1, -0.2f);
        Assert.Same(oven, Aim(eye, overTheWorktop));
        Assert.Same(pot, Aim(eye, new(0, 1.1f, 0)));
        Assert.Same(pot, Aim(eye, new(0, 0.5f, 0)));
        // With nothing behind it there is nothing else to mean.
        oven.Object.SetActive(false);
        Frames(2);
        Assert.Same(pot, Aim(eye, overTheWorktop));
    }

    /// <summary>
    /// Goes through the whole enum, so a new type of these two kinds is tested without a change
    /// here.
    /// </summary>
    [Fact]
    public void Each_machine_is_seen_from_all_sides_and_not_beside_it()
    {
        foreach (var type in Enum.GetValues<QVType>().Where(static type => KindOf(type) is QVKind.InventoryCooker or QVKind.InventoryFarmProcessUnit))
        {
            var machine = (QVPfFarmProcessUnitBase)Machine(type);
            foreach (var side in (ReadOnlySpan<Vector3>)[new(0, 0, -1), new(0, 0, 1), new(-1, 0, 0), new(1, 0, 0)])
            {
                // The eye is 2 m out and 1.6 m up and looks down at a point 0.5 m above the foot.
                Vector3 eye = _place + side * 2 + new Vector3(0, 1.6f, 0), middle = _place + new Vector3(0, 0.5f, 0);
                Assert.True(machine.IsSeenAlong(eye, middle - eye), $"{type} from {side}");
                Assert.False(machine.IsSeenAlong(eye, eye - middle), $"{type} behind one's back");
                // The cross product with the upward axis points sideways: for the side (0, 0, -1)
                // it is (1, 0, 0), so the line ends 0.7 m to the right of the middle.
                var beside = middle + Vector3.Cross(side, Vector3.UnitY) * 0.7f;
                Assert.False(machine.IsSeenAlong(eye, beside - eye), $"{type} beside {side}");
            }
            // The next machine is built on the same spot and must not stand inside this one.
            machine.Object.Destroy();
        }
    }

    /// <summary>
    /// Raises the aim from the foot of the dish in steps of 1 cm. Wherever the dot picks the dish,
    /// the line must really meet it; a near miss is not enough.
    /// </summary>
    [Fact]
    public void No_dish_is_thrown_away_by_who_looks_past_it()
    {
        var station = (QVPfServingStationBase)Machine(QVType.ServingStation_ServingStation);
        station.SetVisibleMenus([new(77, QVMenuType.QVType.Bread)]);
        Frames(30);
        var dish = station.Object.GetBelow<QVPfMenuObjectBase>()!;
        Vector3 middle = dish.Position - _place, eye = (middle with { Y = 1.6f }) - new Vector3(0, 0, 1.2f);
        int hits = 0;
        for (float above = 0; above < 0.6f; above += 0.01f)
        {
            var at = middle + new Vector3(0, above, 0);
            if (Aim(eye, at) != dish) continue;
            hits++;
            Assert.True(dish.IsSeenAlong(_place + eye, at - eye), $"{above:0.00} m above its foot");
        }
        // Without this the test would pass even if the dish were never picked.
        Assert.True(hits > 0);
    }

    [Fact]
    public void Who_looks_over_a_chair_means_the_dishes_before_it()
    {
        var table = (QVPfTableBase)Machine(QVType.Table_TableAnd2Chair_1);
        table.CreateTrashTrayAt(0, new());
        Frames(2);
        var (dishes, chair) = (table.PeekTrayTrash(0)!, table.GetChairAt(0)!.Object.Position - _place);
        // The table stands at offset zero, so the chair's own offset points away from it. The eye
        // goes 0.6, 1.2 and 1.8 m further out on that line and looks back over the chair.
        foreach (float behind in (ReadOnlySpan<float>)[0.6f, 1.2f, 1.8f])
            Assert.Same(dishes, Aim(chair + behind * Maths.Normalised(chair) + new Vector3(0, 1.6f, 0), dishes.Position - _place));
    }

    [Fact]
    public void Who_comes_along_the_fence_of_a_pen_finds_nothing_before_the_basket()
    {
        var pen = (QVPfFarmFieldAnimal)Machine(QVType.FarmField_CageChicken);
        var basket = pen.FarmProduceBasket_Get()!.Position;
        Frames(2);
        const float Shoulder = 0.3f, Way = 3;
        // The rays start 3.3 m before the basket and are 3 m long, so they end 0.3 m short and the
        // basket itself cannot be what they hit.
        foreach (float aside in (ReadOnlySpan<float>)[-Shoulder, 0, Shoulder])
            Assert.False(Physics.Ray(basket + new Vector3(-0.3f - Way, 0.2f, aside), Vector3.UnitX, Way, out var hit, triggers: false), $"{hit.Collider?.Object.Name} {aside} m aside");
    }

    [Fact]
    public void Who_looks_over_a_calf_means_the_crate_behind_her()
    {
        var pen = FarmGallery.Bed(QVType.FarmField_CageCow, _place, QVFarmSourceType.QVType.Animal_Cow, 1, growth: 0, water: 1);
        Frames(2);
        var calf = pen.FarmSource_GetAll().Single();
        var crate = HandsGallery.Put(QVFarmProduceType.QVType.Crops_Wheat, 8, calf.Position with { Y = 0 } + new Vector3(0, 0, 2));
        Frames(2);
        // From 1 m before the calf to the crate 2 m behind her, the line passes about 1.1 m above
        // the ground where she stands.
        Vector3 here = calf.Position - _place, eye = here + new Vector3(0, 1.6f, -1);
        Assert.Same(crate, Aim(eye, crate.Position - _place + new Vector3(0, 0.15f, 0)));
        Assert.Same(calf, Aim(eye, here + new Vector3(0, 0.4f, 0)));
        // Where a grown one would be, she is not.
        Assert.NotSame(calf, Aim(eye, here + new Vector3(0, 0.95f, 0)));
    }

    [Fact]
    public void Who_looks_past_the_leaves_of_a_bed_means_what_he_sees_there()
    {
        var silo = Machine(QVType.FarmSilo_Silo);
        var corn = FarmGallery.Bed(QVType.FarmField_Crop, _place + new Vector3(0.6f, 0, -1.9f), QVFarmSourceType.QVType.Crops_Corn, 4, growth: 1, water: 9);
        Frames(2);
        // The line to the door crosses the middle of the bed's depth about 1.17 m high.
        Vector3 eye = new(0, 1.6f, -3.2f), stalk = corn.FarmSource_GetAll().First().Position - _place;
        // The dot lies above the soil of the bed, on the door behind it.
        Assert.Same(silo, Aim(eye, new(0.3f, 0.9f, -1.1f)));
        Assert.Same(corn, Aim(eye, stalk + new Vector3(0, 0.5f, 0)));
    }
}
