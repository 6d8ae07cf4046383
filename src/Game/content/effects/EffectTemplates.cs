/*
 * Builds what the object pool hands out as effects: clouds of particles, tools that move for a
 * moment, and markers that point to a target. Register ties each pool key to a builder, which
 * receives a root object and fills it. Particle looks go through Particles, the two tools through
 * Played, and the others set up their components on the spot. Variants are made with "with", which
 * copies, so a variant leaves the settings it came from unchanged. Static fields are set in the
 * order they are written, so settings must stand below those they are derived from.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game;

/// <summary>The effects of the world: puffs, splashes, drops and stars.</summary>
static class EffectTemplates
{
    /// <summary>
    /// Must stay above paper, which reads it while the static fields are being set and would
    /// otherwise take null. The same holds for water and splash.
    /// </summary>
    static readonly Colour[] confetti =
    [
        Colour.Of(Palette.Coral), Colour.Of(Palette.Sun), Colour.Of(Palette.Leaf), Colour.Of(Palette.Azure), Colour.Of(Palette.Candy),
    ];
    static readonly Colour[] water = [Colour.Of(Palette.Sky), Colour.Of(Palette.Water), Colour.White];

    // Each appears all at once and fades.
    static readonly ParticleSettings puff = new()
    {
        Seconds = 1, Bursts = [(0, 16)], Most = 24, Life = (0.5f, 0.9f), Speed = (0.6f, 1.4f), Size = (0.2f, 0.4f), Spread = 90,
        Radius = 0.2f, Gravity = -0.3f, Drag = 2.5f,
        Colours = [Colour.White, new(1, 1, 1, 0.8f), Colour.Clear], Sizes = [0.6f, 1, 1.3f],
    };

    static readonly ParticleSettings stars = new()
    {
        Seconds = 1.2f, Bursts = [(0, 18)], Most = 24, Life = (0.7f, 1.1f), Speed = (1.6f, 3), Size = (0.14f, 0.26f),
        Spin = (-220, 220), Spread = 50, Radius = 0.25f, Gravity = 3.4f, Drag = 1,
        Picture = Dots.Star, Tints = [Colour.Of(Palette.Sun), Colour.Of(Palette.Honey), Colour.White], Sizes = [0.3f, 1, 0.2f],
    };

    /// <summary>
    /// The two bursts of 34 and 22 make 56 sheets, which stays below Most at 60. Three equal whites
    /// before the clear colour keep the sheets at full tint until the last stretch of their life.
    /// </summary>
    static readonly ParticleSettings paper = new()
    {
        Seconds = 1.6f, Bursts = [(0, 34), (0.12f, 22)], Most = 60, Life = (1.2f, 1.9f), Speed = (2.5f, 4.5f),
        Size = (0.08f, 0.14f), Spin = (-500, 500), Spread = 38, Radius = 0.15f, Gravity = 3.6f, Drag = 1.4f,
        Picture = Dots.Paper, Tints = confetti, Colours = [Colour.White, Colour.White, Colour.White, Colour.Clear],
    };

    static readonly ParticleSettings splash = new()
    {
        Seconds = 0.9f, Bursts = [(0, 26)], Most = 32, Life = (0.45f, 0.75f), Speed = (1.6f, 3.2f), Size = (0.06f, 0.13f),
        Spread = 34, Radius = 0.08f, Gravity = 8.5f, Picture = Dots.Round, Tints = water,
    };

    // Rings that widen flat on the water.
    static readonly ParticleSettings ripples = new()
    {
        Seconds = 0.9f, Bursts = [(0, 1), (0.2f, 1)], Most = 4, Life = (0.7f, 0.8f), Speed = (0, 0), Size = (0.9f, 1), Radius = 0,
        Gravity = 0, LiesFlat = true, Picture = Dots.Ring, Colours = [new(1, 1, 1, 0.8f), Colour.Clear], Sizes = [0.15f, 1],
    };

    /// <summary>
    /// A stream instead of a burst: 46 a second for 0.9 s gives about 41 grains, below Most at 50.
    /// Each paint passed in becomes one tint.
    /// </summary>
    static ParticleSettings Grains(params uint[] paints) => new()
    {
        Seconds = 0.9f, Rate = 46, Most = 50, Life = (0.4f, 0.6f), Speed = (0.5f, 1.1f), Size = (0.035f, 0.07f), Spread = 70,
        Radius = 0.22f, Gravity = 7, Picture = Dots.Round, Tints = [.. paints.Select(static paint => Colour.Of(paint))],
    };

    /// <summary>
    /// Rate has to be set to 0, because Grains brings a stream of 46 a second that would otherwise
    /// run beside the burst. Radius, Gravity, Most and the round picture still come from Grains.
    /// </summary>
    static readonly ParticleSettings earth = Grains(Palette.Soil, Palette.WetSoil, Palette.Bark) with
    {
        Rate = 0,
        Bursts = [(0, 26)],
        Life = (0.5f, 0.8f),
        Speed = (1.4f, 2.8f),
        Size = (0.05f, 0.13f),
        Spread = 45,
    };

    /// <summary>
    /// Bursts is emptied because puff brings one of 16, which would stay beside the steady 6 a
    /// second. Colours, Sizes and Drag are still those of puff, so a change there shows here as
    /// well.
    /// </summary>
    static readonly ParticleSettings smoke = puff with
    {
        Loops = true,
        Bursts = [],
        Rate = 6,
        Size = (0.1f, 0.2f),
        Spread = 12,
        Gravity = -0.6f,
    };

    // Hardly to be seen.
    static readonly ParticleSettings hotAir = puff with
    {
        Loops = true,
        Bursts = [],
        Rate = 4,
        Spread = 10,
        Colours = [Colour.Clear, new(1, 1, 1, 0.2f), Colour.Clear],
    };

    // Over before the pail is taken away.
    static readonly ParticleSettings milk = splash with
    {
        Seconds = 0.26f,
        Life = (0.2f, 0.24f),
        Bursts = [],
        Rate = 60,
        Speed = (0.1f, 0.3f),
        Spread = 8,
        Radius = 0.01f,
        Tints = [Colour.White, Colour.Of(Palette.Cream)],
    };

    /// <summary>
    /// The burst of splash is swapped for a steady stream, and Loops keeps it running past the 0.9
    /// s it takes from splash.
    /// </summary>
    internal static readonly ParticleSettings pouring = splash with
    {
        Loops = true,
        Bursts = [],
        Rate = 60,
        Speed = (0.2f, 0.5f),
        Spread = 25,
    };

    /// <summary>
    /// Two copies deep: Gravity 8.5 and the round picture come from splash, the looping stream from
    /// pouring. A change to either reaches the feed too.
    /// </summary>
    internal static readonly ParticleSettings feed = pouring with
    {
        Size = (0.03f, 0.06f),
        Tints = [Colour.Of(Palette.Wheat), Colour.Of(Palette.Leaf)],
    };

    /// <summary>
    /// Each key is used once here, so the order of these calls does not matter.
    /// </summary>
    public static void Register()
    {
        Particles(Key.QVPfEffectConfetti, paper);
        // Half as many as the shared looks have, 9 stars for 18 and 8 puffs for 16. The copies
        // leave the full bursts to the other effects.
        Particles(Key.QVPfEffectElementSpawned, stars with { Bursts = [(0, 9)] }, puff with { Bursts = [(0, 8)] });
        Particles(Key.QVPfEffectRepackFurniture, puff);
        Particles(Key.QVPfEffectBurgerGrillWorking, smoke);
        Particles(Key.QVPfEffectHeatDistortion, hotAir);
        // The stars start 0.1 s after the cloud, so they come out of it.
        Particles(Key.QVPfEffectSlaughterAnimal,
            puff with { Bursts = [(0, 26)], Size = (0.3f, 0.6f), Radius = 0.4f },
            stars with { Bursts = [(0.1f, 8)] });
        Particles(Key.QVPfEffectPurchaseSuccess, paper, stars);
        Particles(Key.QVPfEffectFeedForAnimalChicken, Grains(Palette.Sun, Palette.Honey, Palette.Wheat));
        Particles(Key.QVPfEffectFeedForAnimalCow, Grains(Palette.Leaf, Palette.Lime, Palette.Grass));
        Particles(Key.QVPfEffectFeedForAnimalPig, Grains(Palette.Apricot, Palette.Crust, Palette.Candy));
        Particles(Key.QVPfEffectFishHitWater, splash with { Loops = true, Bursts = [], Rate = 30 });
        Particles(Key.QVPfEffectFishHit, stars with { Bursts = [(0, 8)], Size = (0.2f, 0.34f) }, splash);
        Particles(Key.QVPfEffectFishingWaterSplash, splash with { Bursts = [(0, 34)], Speed = (2, 3.8f) }, ripples);
        Particles(Key.QVPfEffectDigUpWitheredCrop, earth, puff with { Bursts = [(0, 6)], Tints = [Colour.Of(Palette.Sand)] });
        Particles(Key.QVPfEffectMilking, milk);

        // The can swings about 26 degrees by 10 either way, so between 16 and 36, twice in its 1.4
        // s. The shift of 0.6 makes it start at about 20 degrees.
        ObjectPoolManager.RegisterTemplate(Key.QVPfVisualEffectWatering, static root =>
            Played(root, "Watering", 1.4f, static part => 26 + 10 * MathF.Sin(part * MathF.Tau * 2 - 0.6f), Goods.WateringCan, new(0.16f, 0.62f, 0),
                tip: new(-0.156f, 0.15f, 0), pouring));
        ObjectPoolManager.RegisterTemplate(Key.QVPfVisualEffectEntityFly, static root => root.Add<QVPfVisualEffectEntityFly>());
        ObjectPoolManager.RegisterTemplate(Key.QVPfVisualEffectSlaughterAnimal, static root =>
        {
            // Holds at -30 degrees for the first 0.3 of the time, swings to 80 by 0.6 and stays
            // there. Halfway, at 0.45, Ease gives 0.5 and the angle is 25.
            var cleaver = Played(root, "Cutting", 0.5f, static part => -30 + 110 * Ease((part - 0.3f) / 0.3f), Goods.Cleaver, new(0.35f, -0.1f, 0));
            // No back and no rail may hide it.
            (cleaver.Object.LocalScale, cleaver.IsInFront, cleaver.CastsShadow) = (new(1.8f), true, false);
        });
        ObjectPoolManager.RegisterTemplate(Key.QVPfTargetIndicator, static root =>
        {
            // The arrow hangs on a child of its own, which the indicator gets as its _pivot, so it
            // can be moved apart from the root.
            var arrow = new SceneObject("_pivot", root);
            arrow.Add<MeshRenderer>(renderer =>
            {
                // No awning or sign may hide half of it.
                (renderer.Mesh, renderer.CastsShadow, renderer.IsInFront) = (arrowMesh, false, true);
                renderer.Materials.Add(ownLight);
            });
            root.Add<QVPfTargetIndicator>(indicator => indicator._pivot = arrow);
        });
        ObjectPoolManager.RegisterTemplate(Key.QVPfGuideLineToTarget, static root =>
        {
            // Width and TileLength are equal, so each chevron keeps the square shape of its
            // picture; change them together.
            var line = root.Add<LineRibbon>(line =>
            {
                (line.Width, line.TileLength, line.LiesFlat, line.Material) = (0.42f, 0.42f, true, arrows);
                (line.Rounding, line.StartsAfter) = (0.35f, 0.6f);
            });
            root.Add<QVPfGuideLineToTarget>(guide => guide._lineForeground = line);
        });
    }

    // Chevrons that point along the line.
    static readonly Material arrows = new("Arrows", MaterialKind.Flat)
    {
        Colours = { [Material.BaseColour] = Colour.Of(Palette.Sun, 0.95f) },
        Textures = { [Material.BaseMap] = new(Icons.Chevron.Picture) },
    };

    // By day and night in its own colour, unlike what glows like a lamp.
    static readonly Material ownLight = new("Own light", MaterialKind.Solid) { Numbers = { ["_Glow"] = 0.4f } };

    /// <summary>Points down, its tip where it stands.</summary>
    static readonly Mesh arrowMesh = new MeshBuilder("Arrow")
        .Paint(Palette.Coral)
        .Lathe(0, 0, 0, 18, (0, 0), (0.03f, 0.01f), (0.21f, 0.22f), (0.2f, 0.26f), (0.1f, 0.27f), (0.1f, 0.42f), (0.08f, 0.45f), (0, 0.45f))
        .Paint(Palette.White).Ring(0, 0.24f, 0, 0.2f, 0.022f, 18, 6)
        .Build(0);

    /// <summary>
    /// Needs at least one settings value, as the builder reads settings[0]. That system sits under
    /// the root, and the further ones are its children.
    /// </summary>
    static void Particles(Key key, params ParticleSettings[] settings) => ObjectPoolManager.RegisterTemplate(key, root =>
    {
        // The first counts for the length; the others play with it.
        var first = new SceneObject("_particle", root) { LocalPosition = OverGround(settings[0]) };
        var system = first.Add<ParticleSystem>(particles => particles.Settings = settings[0]);
        for (int i = 1; i < settings.Length; i++)
        {
            // A fresh variable for each turn of the loop, so the lambda holds these settings and
            // not the changing i. The child's place is relative to the first, whose height is
            // therefore taken off again: a first at 0.39 and a second meant for 0 gives -0.39.
            var more = settings[i];
            new SceneObject("More", first) { LocalPosition = OverGround(more) - first.LocalPosition }.Add<ParticleSystem>(particles => particles.Settings = more);
        }
        // Only the first system is handed over, so the effect's end does not depend on the others.
        root.Add<QVPfEffectParticleAutoDestroy>(effect => effect._particle = system);
    });

    /// <summary>So high that no cloud sinks into the ground, which would cut it off in a straight line.</summary>
    public static Vector3 OverGround(ParticleSettings settings) =>
        settings.Picture == Dots.Soft ? new(0, settings.Size.Item2 * settings.Sizes.Max() / 2, 0) : default;

    /// <summary>A tool that comes up, turns by so many degrees at each part of its time and goes; what pours out of it pours from its tip.</summary>
    static MeshRenderer Played(SceneObject root, string movement, float seconds, Func<float, float> turn, Mesh tool, Vector3 place, Vector3 tip = default,
        ParticleSettings? pours = null)
    {
        // The share of the time spent growing, and again shrinking: about 0.2 s each for the
        // watering can, 0.07 s for the cleaver.
        const float Growing = 0.14f;
        var hand = new SceneObject("Tool", root) { LocalPosition = place };
        // The drops are a child of the hand, so they turn and scale with the tool, and tip is
        // measured from the tool's own origin.
        if (pours is not null)
            new SceneObject("Drops", hand) { LocalPosition = tip }.Add<ParticleSystem>(particles => particles.Settings = pours);
        var machine = new AnimationMachine();
        machine.AddLayer().Play(new AnimationClip(movement, seconds, false, (pose, time) =>
        {
            float part = time / seconds;
            // Joint 0 is the hand, the only one in Joints. The scale is multiplied, not set, so a
            // size the pose already has is kept; the two factors overlap nowhere, as one is 1
            // while the other moves.
            pose.Scales[0] *= Ease(part / Growing) * Ease((1 - part) / Growing);
            pose.Turn(0, 0, 0, turn(part));
        }));
        var animator = root.Add<Animator>(animator => (animator.Joints, animator.Machine) = ([hand], machine));
        // The state carries the same name as the clip, so both come from movement and cannot drift
        // apart.
        root.Add<QVPfVisualEffectByAnimator>(effect => (effect._animator, effect._state) = (animator, movement));
        // Returned so that the caller can still change the look, as the cleaver does with its
        // scale and shadow.
        return hand.Add<MeshRenderer>(it => it.Mesh = tool);
    }

    /// <summary>
    /// A smooth step from 0 to 1, flat at both ends: 0.5 gives 0.5, 0.25 gives about 0.16. Values
    /// outside are clamped, and the floor of 0.001 keeps a scale just above zero. The pattern
    /// matches whatever the value, and serves only to name it t.
    /// </summary>
    static float Ease(float part) => Math.Clamp(part, 0.001f, 1) is var t ? t * t * (3 - 2 * t) : 0;
}
