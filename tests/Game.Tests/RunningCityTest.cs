using Engine;

namespace Game.Tests;

/// <summary>The program has come to the running city, where things happen while nobody touches a key.</summary>
public abstract class RunningCityTest : GameTest
{
    readonly float step;

    /// <param name="step">Seconds: with longer ones a day is over sooner.</param>
    /// <param name="frames">It takes about a hundred until the city runs.</param>
    protected RunningCityTest(string scene = GameContent.FirstScene, float step = 1 / 20f, int frames = 300) : base(scene)
    {
        this.step = step;
        Frames(frames);
    }

    /// <summary>Events of a script, all at once.</summary>
    protected static void Do(params string[] events) => Script.Parse(events.Select(static line => "0 " + line)).Play();

    protected void Play(float seconds) => Frames((int)(seconds / step), step);

    /// <summary>Plays until it is so; the seconds that it took.</summary>
    protected float Comes(Func<bool> isSo, float longest = 20, string otherwise = "it never came to that")
    {
        float seconds = 0;
        for (; !isSo(); seconds += step)
        {
            if (seconds >= longest) Assert.Fail($"{otherwise}\n{Tell()}");
            Frames(1, step);
        }
        return seconds;
    }

    /// <summary>Clicks until both greetings are read and the player may walk.</summary>
    protected void ReadGreetings() => Comes(static () =>
    {
        Input.Send(InputEvent.Pointer(0, true, default));
        Input.Send(InputEvent.Pointer(0, false, default));
        Frames(1);
        return Scenes.Find<QVPfCharacterPlayer>()!._inputSimulator!.GetEnabled();
    });

    static string Tell() => string.Join('\n', (Saves.Staff.GetAllHiredStaff(QVStaffType.QVKind.None, true, true) ?? []).Keys
        .Select(static id => QVGameManager.Instance!.Staff.FindStaff(id)!).Select(static who => $"{who.StaffRole} at {who.Position}, {who.WorkState} {who.CurrentTask?.TaskType}, {who.LocomotionState}, carries {who.Carried}"));
}
