using System.Globalization;
using Engine;
using Xunit.Abstractions;

namespace Game.Tests;

public sealed class AnythingTests(ITestOutputHelper output) : GameTest(withServices: false)
{
    const float Minute = 60, MinutesBetweenLooks = 10;

    static readonly string[] riches = ["0 level 12", "0 money 3000", "0 task 59", "0 buy Cooker_Pan 2", "0 deliver", "0 cook Bread 4", "0 visit", "0 piers 2"];

    /// <summary>
    /// PLAY_HOURS says how long a child plays, else some minutes; PLAY_SAVES names the folder of a game that was begun, else it is a new one.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whatever_the_player_does_at_any_moment_nothing_breaks(int seed)
    {
        float minutes = float.TryParse(Environment.GetEnvironmentVariable("PLAY_HOURS"), CultureInfo.InvariantCulture, out float hours) ? hours * 60 : 2;
        // Each GAME_SEED has other children too.
        var child = new Child(seed + 10 * Run.Options.Seed) { Frame = 1 / 30f };
        var saves = Environment.GetEnvironmentVariable("PLAY_SAVES");
        foreach (string file in saves is null ? [] : Directory.GetFiles(saves)) File.Copy(file, Storage.PathOf(Path.GetFileName(file)), overwrite: true);
        Restart(GameContent.FirstScene);
        Play(child, 0.5f * Minute);
        child.GetFree();
        Reopen();
        var home = Scenes.Find<QVPfCharacterPlayer>()!.GetPosition();
        // Then most doors are open to him.
        if (saves is null) Script.Parse(riches).Play();
        for (float played = 0; played < minutes; played += MinutesBetweenLooks)
        {
            var had = Ledger.Read();
            Play(child, MathF.Min(minutes, MinutesBetweenLooks) * Minute);
            child.GetFree();
            output.WriteLine($"day {Clock.GetCurrentGameTime().Day}, what he has done: {string.Join("; ", had.DifferencesTo(Ledger.Read()))}");
            child.WalkHome(home);
            Reopen();
            child.GetFree();
            child.CloseDay();
        }
    }

    static void Play(Child child, float seconds)
    {
        while (!child.Play(ref seconds)) Reopen();
    }

    /// <summary>Ends the game as the program does and takes it up again: all is there, and nothing twice.</summary>
    static void Reopen()
    {
        var had = Ledger.Read();
        Assert.Empty(had.Doubled);
        Run.TellQuit();
        Restart(GameContent.FirstScene);
        for (int frames = 0; !GameState.IsGamePlaying; frames++)
        {
            Assert.True(frames < 3000, "the saved game does not begin");
            Frames(1);
        }
        Assert.Empty(had.DifferencesTo(Ledger.Read()));
    }
}
