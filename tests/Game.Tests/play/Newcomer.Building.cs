/*
 * Puts up furniture and fields, buys plots and opens counters, one step at a time. Install looks
 * at what the scene shows now, such as a floating object or an open choice, takes the next step
 * from there and returns, so it has to be called again until the thing stands. PutDown, Buy and
 * the start of a new field all go through AimAtGround, which walks from spot to spot until a given
 * test holds. SpotsOn supplies such spots lazily, and IsFree drops those too close to something
 * else.
 */
using System.Numerics;
using Engine;
using Act = Game.QVActionMenuType.QVType;

namespace Game.Tests;

/// <summary>Plots, fields and furniture.</summary>
sealed partial class Newcomer
{
    /// <summary>What floats before him until he puts it down.</summary>
    static QVPfInstallableObjectBase? Floating => Stock.RootInteractableObject.GetAllBelow<QVPfInstallableObjectBase>().FirstOrDefault(static thing =>
        thing.GetRenderVisualMode() is QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable or QVPfInteractableObjectBase.QVRendererVisualMode.IsNotInstallable);

    /// <summary>
    /// True means that a step was taken, not that the thing stands; false means that nothing could
    /// be done now. A field takes several calls: aim and press E, choose the row, then put down
    /// what floats.
    /// </summary>
    bool Install(QVEntityTypeContainer type)
    {
        // Must come first: what already floats has to be put down before anything else is begun,
        // whatever type was asked for.
        if (Floating is { } thing) return PutDown(thing);
        if (!QVInteractableType.IsTypeFarmField(type.InteractableType)) return Held?.PeekItemTypeInBox() == type ? Open() : PickUpBoxOf(type);
        if (FreeHands()) return true;
        if (Scenes.Find<QVPfUIQueryFarmFieldToInstall>() is { } choice)
        {
            // Rows are told apart by their icon; First throws if none shows the one for this type.
            var row = choice.Object.GetAllBelow<ChoiceRow>().First(row => row._icon!.Sprite == Design.Util_IconOf(type));
            Click(row._btnChoose!.Object);
            Wait(1);
            return true;
        }
        // Without room for the field the step becomes the purchase of a plot, and the field waits
        // for a later call.
        if (Ground.RoomFor(type, Here) is not ({ } room, _)) return Buy(City.FarmZone_GetNearest(Here, false, true));
        if (!AimAtGround([room], static () => Offered(Act.Farm_Choose_FarmFieldToInstall))) return false;
        Key("E");
        Wait(1);
        return true;
    }

    /// <summary>Where there is room, or else wherever the ground shows it green.</summary>
    bool PutDown(QVPfInstallableObjectBase thing)
    {
        var type = thing.EntityType.InteractableType;
        var ground = Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfInstallableArea>())
            .Where(area => area.IsAreaActivated() && area.CanInteractableTypeBeInstalled(type)).OrderBy(static area => Vector3.Distance(area.Object.Position, Here));
        var spots = SpotsOn(ground);
        // The computed place is tried before the grid, which remains as a fallback.
        if (Ground.RoomFor(thing.EntityType, Here) is ({ } room, _)) spots = spots.Prepend(room);
        if (!AimAtGround(spots, FitsTurned)) return false;
        Key("E");
        Wait(1);
        return true;

        // Tests up to four orientations and stops at the first that fits, because E then puts the
        // thing down as it is turned. This presses keys, so it is more than a plain check.
        bool FitsTurned()
        {
            for (int turn = 0; turn < 4; turn++)
            {
                if (thing.GetRenderVisualMode() == QVPfInteractableObjectBase.QVRendererVisualMode.IsInstallable) return true;
                Key("R");
                Wait(0.1f);
            }
            return false;
        }
    }

    /// <summary>
    /// Lays a grid over each area, starting half a step from the low edge: from 0 to 4 the values
    /// are 0.6, 1.8 and 3.0. Whether a spot is free is decided only when the caller gets to it, so
    /// things moved meanwhile are taken into account.
    /// </summary>
    static IEnumerable<Vector3> SpotsOn(IEnumerable<QVPfInstallableArea> ground)
    {
        const float Step = 1.2f;
        foreach (var area in ground)
        {
            var (low, high) = (area.GetWorldBounds().Low, area.GetWorldBounds().High);
            for (float x = low.X + Step / 2; x < high.X; x += Step)
                for (float z = low.Z + Step / 2; z < high.Z; z += Step)
                    if (new Vector3(x, high.Y, z) is var spot && IsFree(spot, 1.4f)) yield return spot;
        }
    }

    /// <summary>
    /// Each spot is tried from 3 units away and then from 1.5. What WalkTo returns is ignored,
    /// since the test may hold even if he did not get that near.
    /// </summary>
    bool AimAtGround(IEnumerable<Vector3> spots, Func<bool> isGood)
    {
        const float Patience = 40;
        Leave();
        double begun = Seconds;
        foreach (var spot in spots)
        {
            // From afar something may stand before it.
            foreach (float near in (ReadOnlySpan<float>)[3, 1.5f])
            {
                // Checked only between attempts, so one under way is finished even past the limit;
                // after that the remaining spots are passed over without walking.
                if (Seconds - begun > Patience) break;
                WalkTo(() => spot, near);
                LookAt(() => spot);
                Wait(0.2f);
                if (isGood()) return true;
                // Large things need the place on which he stands.
                if (Floating is null) continue;
                Key("S", 0.3f);
                LookAt(() => spot);
                Wait(0.2f);
                if (isGood()) return true;
            }
        }
        Note($"          {Seconds:0} finds no ground, aims at {Aimed?.EntityType}");
        return false;
    }

    /// <summary>
    /// Measures to each thing's position, not its edge. The floating thing is left out, or it would
    /// block the very spots it is held over.
    /// </summary>
    static bool IsFree(Vector3 spot, float room) => !Stock.RootInteractableObject.GetAllBelow<QVPfInstallableObjectBase>().Concat(Stock.FarmField_GetAll().Values)
        .Any(thing => thing != Floating && Vector3.Distance(thing.Position, spot) < room);

    bool Buy(QVPfZoneBase? plot)
    {
        if (plot is null || !CanPay(plot.EntityType)) return false;
        if (FreeHands()) return true;
        if (!AimAtGround(SpotsOn(plot.GetAllInstallableAreas()), static () => Offered(Act.Farm_Buy_Zone))) return false;
        Key("E");
        return AnswerYes();
    }

    /// <summary>
    /// True may only mean that his hands were freed; the counter is then used on a later call.
    /// </summary>
    bool Open(QVPfCounterBase counter) => CanPay(counter.EntityType) && (FreeHands() || Use(counter, Act.Counter_Occupy) && AnswerYes());

    /// <summary>
    /// The waits give the dialog time to appear and to close. The result is a constant true, so
    /// that this can end a condition; whether the purchase went through is not checked.
    /// </summary>
    bool AnswerYes()
    {
        Wait(1);
        Key("Return");
        Wait(1);
        return true;
    }
}
