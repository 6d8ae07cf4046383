/*
 * Plays tweens on a scene object for a counted number of frames and compares where its values
 * stand, with delay, swing, pause, stop and overlap. The last two tests ask the easing curves
 * directly, without any frames.
 */
using System.Numerics;

namespace Engine.Tests;

public sealed class TweenTests : RunTest
{
    readonly SceneObject ball = new("ball");

    [Fact]
    public void A_tween_starts_late_swings_back_and_tells_once()
    {
        int told = 0;
        // In steps of 0.1 s: five frames of waiting, five to reach 10, then back by 2 a frame, so
        // two more give 6. The last five run past the end, where a second call of Then would show.
        ball.MoveTo(new(10, 0, 0), 0.5f).With(Ease.Linear).After(0.5f).Repeat(2, swing: true).Then(() => told++);
        Frames(5, 0.1f);
        Assert.Equal(0, ball.Position.X, 3);
        Frames(5, 0.1f);
        Assert.Equal(10, ball.Position.X, 3);
        Frames(2, 0.1f);
        Assert.Equal(6, ball.Position.X, 3);
        Frames(5, 0.1f);
        Assert.Equal(0, ball.Position.X, 3);
        Assert.Equal(1, told);
    }

    [Fact]
    public void Paused_play_stops_only_scaled_tweens_also_on_inactive_objects()
    {
        ball.SetActive(false);
        Pause.Hold(this);
        ball.MoveTo(new(1, 0, 0), 0.1f);
        ball.ScaleTo(2, 0.1f).From(0).Unscaled();
        // From takes effect at once, before any frame has run.
        Assert.Equal(Vector3.Zero, ball.LocalScale);
        Frames(10);
        Assert.Equal(0, ball.Position.X);
        Assert.Equal(2, ball.LocalScale.X);
    }

    [Fact]
    public void Stopped_from_its_own_callback_it_calls_nothing_more()
    {
        bool told = false;
        float seen = 0;
        Tweens.Value(ball, 0, 1, 0.1f, part =>
        {
            seen = part;
            // Had the tween gone on, seen would end at 1, beyond the range checked below.
            if (part > 0.3f) Tweens.StopOf(ball);
        }).Then(() => told = true);
        Frames(20);
        Assert.False(told);
        Assert.InRange(seen, 0.3f, 0.99f);
    }

    [Fact]
    public void A_thing_that_is_punched_again_meanwhile_ends_at_its_own_size()
    {
        var star = new SceneObject("Star") { LocalScale = new(2) };
        star.Punch(0.4f, 0.3f);
        Frames(5);
        // Begins in the middle of the first punch; taking the size of that moment for the star's
        // own would leave it wrong for good.
        star.Punch(0.4f, 0.3f);
        Frames(30);
        Assert.Equal(2, star.LocalScale.X, 0.001f);
    }

    /// <summary>
    /// OutQuad, for example, gives 1 - 0.5² = 0.75, and InOutCubic 4 · 0.25³ = 0.0625; OutBack goes
    /// past 1 on its way.
    /// </summary>
    [Theory]
    [InlineData(Ease.OutBack, 0.5f, 1.0877f)]
    [InlineData(Ease.OutQuad, 0.5f, 0.75f)]
    [InlineData(Ease.InOutSine, 0.25f, 0.1464f)]
    [InlineData(Ease.OutBounce, 0.5f, 0.7656f)]
    [InlineData(Ease.InOutCubic, 0.25f, 0.0625f)]
    public void Eases_have_their_shape(Ease ease, float time, float way) => Assert.Equal(way, Easing.At(ease, time), 3);

    [Fact]
    public void Every_ease_leads_from_start_to_end()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal(0, Easing.At(ease, 0), 3);
            Assert.Equal(1, Easing.At(ease, 1), 3);
        }
    }
}
