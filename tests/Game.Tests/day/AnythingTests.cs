using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>A child at the keyboard: keys, clicks, a lost window and closing time at any moment.</summary>
public sealed class AnythingTests() : GameTest(withServices: false)
{
    static readonly string[] keys = ["W", "W", "A", "S", "D", "Escape", "Escape", "Return", "E", "E", "Q", "R", "G", "X", "Tab", "C", "T", "F", "V", "1", "7"];

    static readonly string[] riches = ["0 level 12", "0 money 3000", "0 task 60", "0 buy Cooker_Pan 2", "0 deliver", "0 cook Bread 4", "0 visit", "0 piers 2"];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Whatever_the_player_does_at_any_moment_nothing_breaks(int seed)
    {
        Buttons.Bind();
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);

        var random = new Random(seed);
        for (int i = 0; i < 4000; i++)
        {
            // Then most doors are open to him.
            if (i == 900 && Scenes.Find<QVPfCharacterPlayer>() is not null) Script.Parse(riches).Play();
            if (random.Next(4) == 0) Do(random);
            // A caught error is thrown here and fails the test.
            Frames(1, random.Next(50) == 0 ? 0.1f : 1 / 30f);
        }
    }

    static void Do(Random random)
    {
        // Half of the clicks meet the middle, where most buttons are.
        var place = new Vector2(random.Next(1920), random.Next(1080));
        if (random.Next(2) == 0) place = new Vector2(960, 540) + (place - new Vector2(960, 540)) * 0.3f;
        bool isDown = random.Next(2) == 0;
        switch (random.Next(22))
        {
            // He comes by all kinds of things.
            case > 19 when Scenes.Find<QVPfCharacterPlayer>() is { } player && !player.IsOccupyingSomething():
                var things = Scenes.Current.Roots.SelectMany(static root => root.GetAllBelow<QVPfEntityBase>()).ToList();
                var thing = things[random.Next(things.Count)];
                player.SetPosition(thing.Position - thing.Object.Forward * (random.Next(2) == 0 ? 1.7f : -1.7f));
                player.SetLookAt(thing.Position);
                player.GetCharacterCamera()!.Object.Get<PanTilt>()!.Tilt = random.Next(10, 50);
                break;
            case < 6: Input.Send(InputEvent.Key(keys[random.Next(keys.Length)], isDown)); break;
            case < 14:
                Input.Send(InputEvent.Pointer(0, true, place));
                Input.Send(InputEvent.Pointer(0, false, place));
                break;
            case 14: Input.Send(InputEvent.Pointer(1 + random.Next(2), isDown, place)); break;
            case 15 or 16: Input.Send(InputEvent.Move(random.Next(3), place - new Vector2(960, 540))); break;
            case 17: Input.Send(InputEvent.Focus(isDown)); break;
            case 18: Input.Send(InputEvent.Resize(random.Next(300, 2000), random.Next(200, 1100))); break;
            // The evening comes suddenly, so that days end too.
            case 19 when QVGameManager.Instance is not null && Clock.IsGameStarted():
                Clock.ResetGameTimeWith(Clock.GetCurrentGameTime() with { ElapsedSecond = 20.9f * 3600 });
                break;
        }
    }
}
