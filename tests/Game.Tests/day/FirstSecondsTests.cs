using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>The way from the program's start into the running city, and what happens there at once.</summary>
public sealed class FirstSecondsTests : RunningCityTest
{
    public FirstSecondsTests() : base(step: Frame, frames: 0) { }

    static IEnumerable<QVPfNPCCustomer> Citizens => QVGameManager.Instance?.Object.GetAllBelow<QVPfNPCCustomer>() ?? [];

    [Fact]
    public void The_game_comes_to_the_running_city_without_a_key_press()
    {
        // The program's own start takes another second.
        Assert.InRange(Comes(static () => GameState.IsGamePlaying), 1, 2);

        var hub = QVGameManager.Instance!;
        Assert.NotNull(hub.City);
        Assert.Equal(GameState.State.Playing, GameState.gameState);
        float before = hub.DayAndNight.GetCurrentGameTime().ElapsedSecond;
        Frames(60);
        Assert.Equal(before + 60, hub.DayAndNight.GetCurrentGameTime().ElapsedSecond, 0.5);

        // The player stands on the ground and may walk, once the greeting was read.
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        Assert.False(player._inputSimulator!.GetEnabled());
        ReadGreetings();
        var start = player.GetPosition();
        Assert.Equal(0, start.Y, 0.1);
        Input.Send(InputEvent.Key("W", true));
        Frames(30);
        Assert.InRange(player.GetPosition().Z - start.Z, 1, 4);
    }

    /// <summary>The day begins before the closed door, with life on the square and nobody in the way.</summary>
    [Fact]
    public void The_first_view_of_the_day_is_lively_and_clear()
    {
        Comes(static () => Citizens.Any());
        var places = Citizens.Select(static person => person.Position).ToList();
        Assert.True(places.Count(static place => Vector3.Distance(place, CityPlan.Start) < 15) >= 5, string.Join(' ', places));
        Assert.DoesNotContain(places, static place => place is { X: > -2.5f and < 2.5f, Z: > -12 and < 0 });
        Comes(static () => GameState.IsGamePlaying);
        Frames(30);
        Assert.All(Scenes.Find<QVPfCity>()!.Object.Find("_frontDoor")!.GetAllBelow<QVStoreDoorRotator>(), static leaf => Assert.Equal(0, leaf.Object.LocalEuler.Y, 1f));
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(1.5f)]
    [InlineData(2.75f)]
    [InlineData(5)]
    public void Closed_at_any_moment_it_starts_again(float seconds)
    {
        Frames((int)(seconds / Frame));
        Run.TellQuit();
        Restart(GameContent.FirstScene);
        Comes(static () => GameState.IsGamePlaying);
        Assert.Equal(1, Clock.GetCurrentGameTime().Day);
    }

    [Theory]
    [InlineData(0.035f, 0.035f, false, 0)]
    [InlineData(0.035f, 0.016f, false, 1)]   // one level less is enough
    [InlineData(0.016f, 0.016f, false, 2)]   // fast enough
    [InlineData(0.035f, 0.016f, true, 2)]    // the player wants it so
    public void A_machine_that_cannot_keep_up_draws_less_until_it_can(float best, float less, bool isChosen, int level)
    {
        Comes(static () => GameState.IsGamePlaying);
        var option = Saves.Option;
        option.QualityLevelOverriden = isChosen;
        Quality.LongestFrame = 0.02f;
        for (float seconds = 0; seconds < 10; seconds += Quality.Level == 2 ? best : less) Frames(1, Quality.Level == 2 ? best : less);
        Assert.Equal((level, level), (Quality.Level, option.QualityLevelIndex));
        // The next start begins there.
        Assert.Equal(level, QualityWatch.LevelOfMachine);
    }

    [Fact]
    public void People_walk_round_a_player_who_stands_in_their_way()
    {
        Comes(static () => GameState.IsGamePlaying);
        // Across the street, and somebody comes along it.
        var player = Scenes.Find<QVPfCharacterPlayer>()!;
        player.SetPosition(new(16, 0, -15.7f));
        var citizen = Citizens.First();
        citizen.EnableBehaviourTree(false);
        var walker = citizen.Object.Get<WalkAgent>()!;
        walker.Warp(new(12, 0, -15.7f));
        Assert.True(walker.SetDestination(new(24, 0, -15.7f)));

        float nearest = 4;
        Comes(() =>
        {
            nearest = MathF.Min(nearest, Vector3.Distance(walker.Object.Position, player.GetPosition()));
            return walker.Object.Position.X > 20;
        });
        Assert.InRange(nearest, 0.9f, 2.9f);
    }
}
