using Engine;
using Engine.Desktop;
using Game;

/// <summary>The game after many weeks: every plot is in use, everybody hired who can be, and the store full of guests.</summary>
static class BusinessDay
{
    const float Frame = 1 / 60f;

    public static void Run()
    {
        Console.WriteLine("A late day: 55 plots, 300 placed things, 320 plants, 39 people at work, 30 guests, and passers-by");
        Engine.Run.Start(new RunOptions());
        GameContent.Register();
        // Ready before a player has come so far.
        Icons.Warm();
        Scenes.Load(LateGallery.Scene);
        UntilItRuns();
        Measure.Median("the next morning, with the frames between the staff", 5, static () =>
        {
            Scenes.Find<QVTaskMyGameMain>()!.NotifyReloadScene();
            Engine.Run.Step(Frame);
            UntilItRuns();
        });
        // A minute until everybody is where he works.
        for (int i = 0; i < 3600; i++) Engine.Run.Step(Frame);
        Measure.Median("a frame of the running city", 3600, static () => Engine.Run.Step(Frame));
        var painter = new FramePainter(IdleDriver.Open());
        Measure.Median("its picture, without the driver's part", 3600, () => painter.Draw(Screen.PixelWidth, Screen.PixelHeight), before: static () => Engine.Run.Step(Frame));
        // The first one also compiles what it takes.
        Script.Parse(["0 buy Table_TableAnd2Chair_1 1", "0 deliver", "0 buy Table_TableAnd2Chair_1 1"]).Play();
        for (int i = 0; i < 300; i++) Engine.Run.Step(Frame);
        Measure.Longest("a box that is delivered", 600, static () => Script.Parse(["0 deliver"]).Play(), static () => Engine.Run.Step(Frame));
        QVGameManager.Instance!.Staff.Util_StopAllStaffWorking();
        Measure.Median("the same while the staff stand still", 900, static () => Engine.Run.Step(Frame));
        Engine.Run.End();
    }

    static void UntilItRuns()
    {
        while (!GameState.IsGamePlaying) Engine.Run.Step(Frame);
    }
}
