/*
 * Gives furniture what moves or shows by itself: an effect, a done sign and motions for machines,
 * and jets with a reach disc for sprinklers. Build stands the visible pieces first and then calls
 * Machine or Spray, which look pieces up by names such as _rotator_0 and hang components on them.
 * Effects, sign and disc are built switched off. Meshes, particle settings and the disc's material
 * are static, so an edit to one changes it for every piece of furniture that uses it.
 */
using System.Numerics;
using Engine;
using static Game.QVInteractableType;

namespace Game;

static partial class FurnitureTemplates
{
    /// <summary>Steam or sparks while it works, and a sign when something is done.</summary>
    static void Machine(SceneObject root, Plan plan)
    {
        Workplace(root, 0.5f);
        // Where the effect leaves the machine, from its root: the mill's dust just above the flour
        // at its foot, the coffee maker's steam above the chimney, whose cap ends at 1.73. Types
        // not named get the middle of their top, so the pan steams at 1.15.
        var (x, y, z) = plan.Type switch
        {
            QVType.Cooker_Oven => (0.16f, 1.6f, 0.16f),
            QVType.FarmProcessUnit_CoffeeMaker => (0.24f, 1.76f, 0.3f),
            QVType.Cooker_CoffeeMachine => (-0.17f, 1.14f, -0.05f),
            QVType.FarmProcessUnit_Mill => (0.3f, 0.3f, -0.4f),
            _ => (0, plan.Height, 0),
        };
        var effect = root.Point("_effectProcessing_0", x, z, y: y);
        effect.Add<ParticleSystem>().Settings = plan.Type == QVType.FarmProcessUnit_Mill ? flourDust : steam;
        effect.SetActive(false);
        DoneSign(root, plan.Height + 0.42f);
        // Needs the pieces already standing beneath root. The names are looked up without a check
        // for null, so renaming a piece breaks the building of its template.
        Movements(root, plan.Type);
    }

    /// <summary>Seen from afar: there is something to take out.</summary>
    static void DoneSign(SceneObject root, float y)
    {
        var done = root.Point("_visualRootForHasCompletedItem", 0, 0, y: y);
        done.Add<MeshRenderer>(renderer => (renderer.Mesh, renderer.CastsShadow) = (doneSign, false));
        done.Add<SignOverHead>(sign => sign.ComesDown = true);
        done.SetActive(false);
    }

    /// <summary>What moves while a machine works. Idle it stands still, so that its state can be told from afar.</summary>
    static void Movements(SceneObject root, QVType type)
    {
        switch (type)
        {
            case QVType.FarmProcessUnit_Mill: Turns(0, new(0, 0, 45)); break;
            case QVType.FarmProcessUnit_CheeseMaker: Turns(0, new(0, 70, 0)); break;
            case QVType.FarmProcessUnit_SausageMaker:
                Turns(0, new(-170, 0, 0));
                // Sways 0.012 to each side at an even pace, 1.4 seconds in all. That is less than
                // the nozzle's radius of 0.04, so the chain does not part from it.
                Moves((new(0.012f, 0, 0), 0.35f), (new(-0.024f, 0, 0), 0.7f), (new(0.012f, 0, 0), 0.35f));
                break;
            case QVType.FarmProcessUnit_CoffeeMaker:
                Turns(0, new(0, 0, 80));
                Turns(1, new(0, -60, 0));
                break;
            // A hop up and back, the same way down, then 0.9 seconds of rest, as default is a zero
            // offset.
            case QVType.Cooker_Pan: Moves((new(0, 0.02f, 0.02f), 0.14f), (new(0, -0.02f, -0.02f), 0.2f), (default, 0.9f)); break;
            case QVType.Cooker_Oven:
                root.Find("_scaler_0")!.Add<ObstacleScaleByOffset>(fire =>
                {
                    fire._beginAtAwake = false;
                    // These are changes of scale, not of place: the flame grows, shrinks and grows
                    // again within 0.51 seconds, most of all in height.
                    fire._frameOffset = [new(new(0.12f, 0.3f, 0.1f), 0.16f), new(new(-0.16f, -0.42f, -0.12f), 0.22f), new(new(0.08f, 0.22f, 0.04f), 0.13f)];
                });
                break;
            case QVType.Cooker_CookingPot: Moves((new(0, 0.016f, 0), 0.07f), (new(0, -0.016f, 0), 0.06f), (new(0.004f, 0.01f, 0), 0.06f), (new(-0.004f, -0.01f, 0), 0.06f), (default, 0.4f)); break;
            case QVType.Cooker_Fryer:
                // The baskets dip into the oil.
                foreach (var basket in root.FindOwnRow("_workingVisuals")) basket.Add<QVUnitWorkingVisualUpAndDown>(it => it._offsetWorking = new(0, -0.08f, 0));
                break;
            case QVType.Cooker_Juicer: Turns(0, new(0, 900, 0)); break;
            case QVType.Cooker_CoffeeMachine: Turns(0, new(0, 50, 0)); break;
        }

        // Round and round at one speed.
        void Turns(int index, Vector3 degreesPerSecond) => root.Find($"_rotator_{index}")!.Add<ObstacleRotationByOffset>(it =>
            (it._rotationFrame, it._rotationFrameIsPingPongLoop) = ([new(degreesPerSecond, 1, Curve.Line())], false));

        // The ways add up to nothing: it ends where it began.
        void Moves(params (Vector3 Way, float Seconds)[] steps) => root.Find("_mover_0")!.Add<ObstacleMoveByOffset>(it =>
            (it._frameOffset, it._isPingPongLoop, it._beginAtAwake) = ([.. steps.Select(static step => new ObstacleMoveByOffset.MovingFrameKeyOffset(step.Way, step.Seconds))], false, false));
    }

    /// <summary>
    /// Negative gravity lets it rise. At 7 a second and at most 1.7 seconds of life about 12 puffs
    /// live at once, well under the limit of 20.
    /// </summary>
    static readonly ParticleSettings steam = new()
    {
        Loops = true, Rate = 7, Most = 20, Life = (1.1f, 1.7f), Speed = (0.25f, 0.45f), Size = (0.16f, 0.26f), Spread = 14,
        Radius = 0.08f, Gravity = -0.12f,
        Colours = [new(1, 1, 1, 0), new(1, 1, 1, 0.55f), Colour.Clear], Sizes = [0.5f, 1, 1.7f],
    };

    /// <summary>
    /// Must stay below steam: static fields are set in the order they are written, and this one
    /// copies life, colours and sizes from it. Its positive gravity makes the dust settle.
    /// </summary>
    static readonly ParticleSettings flourDust = steam with
    {
        Rate = 9,
        Speed = (0.1f, 0.3f),
        Size = (0.08f, 0.16f),
        Gravity = 0.1f,
        Spread = 60,
        Radius = 0.15f,
    };

    static readonly ParticleSettings drops = new()
    {
        Loops = true, Rate = 26, Most = 40, Life = (0.6f, 0.75f), Speed = (3, 3.6f), Size = (0.05f, 0.09f), Spread = 7,
        Radius = 0.02f, Gravity = 7, Picture = Dots.Round,
        Tints = [Colour.Of(Palette.Sky), Colour.Of(Palette.Water), Colour.White],
    };

    // A flat ball with a white rim, and a tick on both sides.
    static readonly Mesh doneSign = MakeDoneSign();

    static Mesh MakeDoneSign()
    {
        // The green ball is narrower but thicker than the white one, so it covers the middle and
        // leaves the white as a rim.
        var sign = new MeshBuilder("Done")
            .Paint(Palette.White, glow: 0.5f).Ball(0, 0, 0, 0.2f, 0.2f, 0.05f, 20, 8)
            .Paint(Palette.Leaf, glow: 0.5f).Ball(0, 0, 0, 0.17f, 0.17f, 0.07f, 20, 8)
            .Paint(Palette.White, glow: 0.7f);
        foreach (float z in (ReadOnlySpan<float>)[-0.07f, 0.07f])
        {
            // Mirrors the tick on the far side: at z = -0.07 way is 1 and the short stroke starts
            // at x = -0.09, at z = 0.07 it starts at 0.09. Without this one side would show it
            // backwards.
            float way = -MathF.Sign(z);
            sign.Tube(7, (new(-0.09f * way, 0, z), 0.022f), (new(-0.025f * way, -0.07f, z), 0.026f),
                (new(-0.02f * way, -0.07f, z), 0.026f), (new(0.09f * way, 0.07f, z), 0.022f));
        }
        return sign.Build(0);
    }

    /// <summary>Three jets that turn with the head, and the disc that shows how far they reach.</summary>
    static void Spray(SceneObject root)
    {
        var head = root.Part("_rotator")!;
        for (int i = 0; i < 3; i++)
        {
            // Sine gives x and cosine z, so the jets sit at (0, 0.35), (0.30, -0.18) and (-0.30,
            // -0.18). The yaw below uses the same angle, a third of a turn for each.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 3);
            var jet = head.Point($"_rootsWateringEffect_{i}", sin * 0.35f, cos * 0.35f, y: 0.17f);
            jet.LocalEuler = new(48, i * 120, 0);
            jet.Add<ParticleSystem>().Settings = drops;
            jet.SetActive(false);
        }
        // Only after the loop, since it collects the jets by name from the head.
        head.Add<QVPfFarmSprinklerRotator>(it => it._rootsWateringEffect = [.. head.Parts("_rootsWateringEffect")]);
        var preview = root.Point("_radiusPreview", 0, 0, y: 0.03f);
        var pivot = new SceneObject("_pivot", preview);
        var disc = new SceneObject("_rootRadiusPreview", pivot);
        // The mesh is one metre across, so the scale in x and z is the diameter: 6 shows a reach
        // of 3 metres.
        disc.Add<MeshRenderer>(renderer =>
        {
            (renderer.Mesh, renderer.CastsShadow) = (reach, false);
            renderer.Materials.Add(reachColour);
        });
        // Only the pivot is hidden. The component sits on the parent, which stays active and holds
        // both objects to show and size the disc.
        pivot.SetActive(false);
        preview.Add<QVPfFarmSprinklerRadiusPreview>(it => (it._pivot, it._rootRadiusPreview) = (pivot, disc));
    }

    // One metre across at scale 1.
    static readonly Mesh reach = new MeshBuilder("Reach").Lathe(0, 0, 0, 48, (0.5f, 0), (0, 0.001f)).Build(0);
    static readonly Material reachColour = new("Reach", MaterialKind.Flat) { Colours = { [Material.BaseColour] = Colour.Of(Palette.Azure, 0.3f) } };
}
