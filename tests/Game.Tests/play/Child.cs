using System.Numerics;
using Engine;

namespace Game.Tests;

/// <summary>A child at the keyboard: keys, clicks, turns and a lost window at any moment.</summary>
sealed class Child(int seed) : Hands
{
    const int MostScreens = 12;

    static readonly string[] keys = ["W", "W", "A", "S", "D", "Escape", "Escape", "Return", "E", "E", "Q", "R", "G", "X", "Tab", "C", "T", "F", "V", "H", "1", "7", "Backspace"];
    static readonly string[] padButtons = ["a", "b", "x", "y", "left shoulder", "right shoulder", "up", "right", "down", "left", "back", "start", "left stick"];

    readonly Random random = new(seed);

    static bool IsInCity => GameState.IsGamePlaying && Scenes.Find<QVPfCharacterPlayer>() is not null;
    static Vector2 Middle => new(Screen.Width / 2, Screen.Height / 2);
    static int Day => Clock.GetCurrentGameTime().Day;

    /// <summary>False when he has ended the game before the time was over.</summary>
    public bool Play(ref float seconds)
    {
        while (seconds > 0 && !Run.IsQuitting)
        {
            if (random.Next(4) == 0) Do();
            float frame = random.Next(50) == 0 ? 0.1f : Frame;
            Run.Step(frame);
            seconds -= frame;
        }
        return !Run.IsQuitting;
    }

    void Do()
    {
        // Half of the clicks meet the middle, where most buttons are.
        var place = new Vector2(random.NextSingle() * Screen.Width, random.NextSingle() * Screen.Height);
        if (random.Next(2) == 0) place = Vector2.Lerp(Middle, place, 0.3f);
        bool isDown = random.Next(2) == 0;
        switch (random.Next(25))
        {
            case < 6: Input.Send(InputEvent.Key(keys[random.Next(keys.Length)], isDown)); break;
            case < 14:
                Input.Send(InputEvent.Pointer(0, true, place));
                // Furniture is lifted by a button that stays down.
                if (random.Next(5) > 0) Input.Send(InputEvent.Pointer(0, false, place));
                break;
            case 14: Input.Send(InputEvent.Pointer(1 + random.Next(2), isDown, place)); break;
            case 15 or 16: Input.Send(InputEvent.Move(random.Next(3), place - Middle)); break;
            case 17: Input.Send(InputEvent.Focus(isDown)); break;
            case 18: Input.Send(InputEvent.Resize(random.Next(300, 2000), random.Next(200, 1100))); break;
            case 19: Input.Send(InputEvent.Wheel(random.Next(-3, 4))); break;
            case 20: Input.Send(InputEvent.Stick(random.Next(2), (place - Middle) / Middle)); break;
            case 21: Input.Send(InputEvent.PadButton(padButtons[random.Next(padButtons.Length)], isDown)); break;
            case 22 when IsInCity && Time.Delta > 0: LiftSomething(); break;
            case > 22 when IsInCity && !Player.IsOccupyingSomething(): ComeBy<QVPfEntityBase>(); break;
        }
    }

    /// <summary>All kinds of things, and only to where he could have walked.</summary>
    void ComeBy<T>() where T : QVPfEntityBase
    {
        var things = Shown<T>().ToList();
        var thing = things[random.Next(things.Count)];
        var beside = thing.Position - thing.Object.Forward * (random.Next(2) == 0 ? 1.7f : -1.7f);
        if (!Navigation.FindPath(Player.GetPosition(), beside, way, GroundUse.People, 3)) return;
        Player.SetPosition(way[^1]);
        Player.SetLookAt(thing.Position);
        Player.GetCharacterCamera()!.Object.Get<PanTilt>()!.Tilt = random.Next(10, 50);
    }

    /// <summary>And mostly puts it down somewhere.</summary>
    void LiftSomething()
    {
        if (Player.IsOccupyingSomething()) return;
        ComeBy<QVPfInstallableObjectBase>();
        Wait(0.2f);
        Input.Send(InputEvent.Pointer(0, true, Middle));
        Wait(2.5f);
        Input.Send(InputEvent.Pointer(0, false, Middle));
        if (!Player.IsPlacing || random.Next(4) == 0) return;
        // Near or far, or round himself.
        Player.GetCharacterCamera()!.Object.Get<PanTilt>()!.Tilt = random.Next(10, 80);
        Wait(0.3f);
        Key("E");
    }

    /// <summary>Lets everything go and leaves whatever covers the view, by Escape and by clicks, until he can walk.</summary>
    public void GetFree()
    {
        foreach (string key in keys) Input.Send(InputEvent.Key(key, false));
        for (int finger = 0; finger < 3; finger++) Input.Send(InputEvent.Pointer(finger, false, default));
        Input.Send(new(InputKind.PadGone));
        Input.Send(InputEvent.Focus(true));
        Wait(1);
        string tried = "";
        for (int tries = 0; !IsInCity || Cursor.IsFree || Player.IsOccupyingSomething(); tries++)
        {
            tried += $"\n{tries}: {Screens}{(IsInCity && Player.IsOccupyingSomething() ? ", at a place" : "")}";
            Assert.True(tries < 2 * MostScreens, $"no way out: {tried}");
            if (Scenes.Find<ControllerTitle>() is { } title && Shown<FreeCursor>().Count() == 1) Click(title._btnContinue!.Object);
            else if (tries % 4 < 3) Key("Escape");
            else Click(Middle);
            Wait(1.5f);
        }
    }

    static string Screens => string.Join(", ", Shown<FreeCursor>().Select(static screen => screen.Object.Name));

    static IEnumerable<T> Shown<T>() where T : Component => Scenes.Current.Roots.Concat(Scenes.Kept.Roots).SelectMany(static root => root.GetAllBelow<T>());

    /// <summary>To where each day begins.</summary>
    public void WalkHome(Vector3 home)
    {
        // With a mouse that he has slowed down he would turn for minutes.
        Saves.Option.Sensitivity = 0.5f;
        for (int tries = 0; !WalkTo(() => home, 2); tries++)
        {
            // Something may have come up on the way.
            Assert.True(tries < 2, $"caught at {Player.GetPosition()}");
            GetFree();
        }
    }

    public void CloseDay()
    {
        int day = Day;
        if (!Clock.IsTimeStoreClosed()) Clock.ResetGameTimeWith(Clock.GetCurrentGameTime() with { ElapsedSecond = 20.99f * 3600 });
        Assert.True(WaitUntil(Clock.IsTimeStoreClosed, 30), "the clock stands still");
        for (int tries = 0; Day == day || !IsInCity; tries++)
        {
            Assert.True(tries < MostScreens, $"day {day} can't be closed, {Screens}");
            Key("Return");
            Wait(2);
        }
    }
}
