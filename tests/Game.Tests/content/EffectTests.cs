/*
 * Tries three things that come from the pool and have to behave over time: a particle effect that
 * gives itself back, the guide line to a target and the arrow above one. They are popped up below
 * a bare object, without a city round them. Time is driven by hand: Frames takes a count and,
 * where given, the length of each frame in seconds, so one long frame can stand for a whole wait.
 */
using System.Numerics;
using Engine;
using Key = Game.QVObjectPoolItemType;

namespace Game.Tests;

public sealed class EffectTests : GameTest
{
    readonly SceneObject place = new("place");

    QVPfEffectParticleAutoDestroy Pop(float seconds, bool loops, float autoDestroy)
    {
        // The template has to be registered before the pool is asked for the key, as it describes
        // what the pool hands out.
        ObjectPoolManager.RegisterTemplate(Key.QVPfEffectConfetti, root =>
        {
            var particles = root.Add<ParticleSystem>(system => system.Settings = new() { Seconds = seconds, Loops = loops, Rate = 10 });
            root.Add<QVPfEffectParticleAutoDestroy>(effect => (effect._particle, effect._autoDestroy) = (particles, autoDestroy));
        });
        return Pool.PopupObject<QVPfEffectParticleAutoDestroy>(Key.QVPfEffectConfetti, place)!;
    }

    /// <summary>
    /// The expected end lies 0.2 s after the particles' time or the given autoDestroy: 1.5 gives
    /// 1.7, and 3 gives 3.2.
    /// </summary>
    [Theory]
    [InlineData(1.5f, false, 0, 1.7f)]   // the particles' own time and a little for the last ones to fade
    [InlineData(1, true, 3, 3.2f)]
    [InlineData(1, true, 0, 0)]          // plays until its owner gives it back
    public void An_effect_goes_back_when_its_particles_are_done(float seconds, bool loops, float autoDestroy, float goneAfter)
    {
        var effect = Pop(seconds, loops, autoDestroy);
        Assert.False(effect.IsPlaying());
        effect.StartEffect();
        // Stops 0.1 s before the end, at 1.6 s for 1.7, and the two short frames below lead to 1.8
        // s. Without an end of its own the effect must outlast 19.9 s.
        Frames(1, (goneAfter > 0 ? goneAfter : 20) - 0.1f);
        Assert.False(effect.IsObjectPooled());
        if (goneAfter == 0) effect.DestroySelf();
        else Frames(2, 0.1f);
        Assert.True(effect.IsObjectPooled());
    }

    [Fact]
    public void Starting_again_begins_its_time_anew_and_the_first_wish_to_end_counts()
    {
        var effect = Pop(1.5f, loops: false, 0);
        effect.StartEffect();
        Frames(1, 1);
        effect.StartEffect();
        Frames(1, 1.6f);
        // 2.6 s after the first start, but only 1.6 s after the second: a clock left over from the
        // first would have ended it at 1.7 s.
        Assert.False(effect.IsObjectPooled());
        Frames(2, 0.1f);
        Assert.True(effect.IsObjectPooled());

        effect = Pop(1.5f, loops: false, 0);
        effect.DestroySelf(2);
        effect.DestroySelf(5);
        // 2.1 s in all: past the wish for 2 s, far from the later one for 5 s.
        Frames(2, 1.05f);
        Assert.True(effect.IsObjectPooled());
    }

    [Fact]
    public void The_guide_leads_round_what_is_in_the_way_to_the_ground_below_its_target()
    {
        var ground = new SceneObject("ground");
        ground.Add<WalkGround>().Size = new(20, 20);
        new SceneObject("wall", ground).Add<WalkObstacle>(wall => (wall.Size, wall.Kind) = (new(1, 8), GroundKind.Wall));
        Navigation.Add(ground);
        var (player, target) = (new SceneObject("player") { Position = new(-4, 0, 0) }, new SceneObject("target") { Position = new(4, 2, 0) });
        var guide = Pool.PopupObject<QVPfGuideLineToTarget>(Key.QVPfGuideLineToTarget, place)!;
        var line = guide.Object.Get<LineRibbon>()!;

        Assert.True(guide.SetLine(player, target, 0.3f));
        // The wall lies across the straight way, so two points would mean a line right through it.
        Assert.True(line.Count > 2);
        // The target hangs at 2 m, yet the line ends at 0.15 m.
        Assert.Equal((-4f, 4f, 0.15f), (line.Points[0].X, line.Points[^1].X, line.Points[^1].Y));
        player.Position = new(-5, 0, 0);
        Frames(1);
        Assert.Equal(-5, line.Points[0].X, 0.01f);
        // Off the ground of 20 by 20 m there is no way to it, and the line must vanish rather than
        // show the old one.
        target.Position = new(30, 0, 0);
        Frames(1);
        Assert.Equal(0, line.Count);
        Assert.False(guide.SetLine(player, target, 0.3f));
    }

    [Fact]
    public void The_arrow_follows_its_target_and_forgets_it_in_the_pool()
    {
        var arrow = Pool.PopupObject<QVPfTargetIndicator>(Key.QVPfTargetIndicator, place)!;
        var target = new SceneObject("box") { Position = new(1, 0, 2) };
        arrow.SetTarget(target);
        arrow.SetTargetOffset(new(0, 0.3f, 0));
        arrow.SetTargetDirection(QVDirectionType.QVDirection.Left);
        Frames(1);
        Assert.Equal(new Vector3(1, 0.3f, 2), arrow.Position);
        var tip = Vector3.Transform(-Vector3.UnitY, arrow._pivot!.Rotation);
        Assert.True(tip.X < -0.99f, $"it points to {tip}");
        arrow.DestroySelf();
        Frames(1);
        // A frame has passed since, so an arrow that still followed its target would stand at (1,
        // 0.3, 2) again.
        Assert.Equal((Vector3.Zero, Vector3.Zero), (arrow.Position, arrow._pivot.LocalEuler));
    }

}
