/*
 * Checks the way from the first scene to a running day: the content is registered, the play scene
 * is loaded, and then the city, the playing state and the clock are examined.
 */
using Engine;

namespace Game.Tests;

/// <summary>The way from the program's start into the running city.</summary>
public sealed class StartTests : GameTest
{
    public StartTests() : base(withServices: false) => Begin();

    static void Begin()
    {
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
    }

    [Fact]
    public void The_play_scene_brings_the_city_and_lets_the_day_run()
    {
        Frames(2);
        QVSceneManager.LoadPlay();
        Frames(30);

        var hub = QVGameManager.Instance!;
        Assert.NotNull(hub.City);
        Assert.True(GameState.IsGamePlaying);
        Assert.Equal(GameState.State.Playing, GameState.gameState);
        // Compares two readings: 60 frames must move the game clock on by 60 seconds, give or take
        // half a second.
        float before = hub.DayAndNight.GetCurrentGameTime().ElapsedSecond;
        Frames(60);
        Assert.Equal(before + 60, hub.DayAndNight.GetCurrentGameTime().ElapsedSecond, 0.5);
    }
}
