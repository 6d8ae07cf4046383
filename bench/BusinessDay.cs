using System.Numerics;
using Engine;
using Game;
using static Game.Shortcuts;

/// <summary>What a day of a store costs that has grown: much furniture, many machines, staff and guests.</summary>
static class BusinessDay
{
    const float Frame = 1 / 60f;
    const int Things = 300;

    static readonly QVInteractableType.QVType[] kinds =
    [
        QVInteractableType.QVType.Table_TableAnd2Chair_1, QVInteractableType.QVType.BoxShelf_BoxShelf,
        QVInteractableType.QVType.Cooker_Oven,
        QVInteractableType.QVType.FarmProcessUnit_Mill, QVInteractableType.QVType.Sprinkler_Sprinkler,
    ];

    public static void Run()
    {
        Console.WriteLine($"A business day: {Things} installed things, and everybody hired who can be");
        Engine.Run.Start(new RunOptions());
        GameContent.Register();
        Scenes.Load(GameContent.FirstScene);
        UntilItRuns();
        for (int i = 0; i < Things; i++)
            CityRecord.StockEtcInCity.AddOrUpdateStock(new()
            {
                ItemID = 10000 + (ulong)i, SelfType = kinds[i % kinds.Length], Position = new(14 + i % 20 * 2.2f, 0, -10 + i / 20 * 2.2f),
                Rotation = Quaternion.Identity, LocalScale = Vector3.One,
            }, false);
        StaffGallery.LayOutFarm();
        ulong id = 20000;
        foreach (var role in QVStaffType.GetAllStaffKinds())
            for (int i = Design.StaffInfo.GetStaffMaxHireCount(role); i > 0; i--) Saves.Staff.HireStaffPermanantly(id++, role, false);
        Measure.Median("the next morning, with the frames between the staff", 5, static () =>
        {
            Scenes.Find<QVTaskMyGameMain>()!.NotifyReloadScene();
            Engine.Run.Step(Frame);
            UntilItRuns();
        });
        // A minute until everybody is where he works.
        for (int i = 0; i < 3600; i++) Engine.Run.Step(Frame);
        Measure.Median("a frame of the running city", 900, static () => Engine.Run.Step(Frame));
        QVGameManager.Instance!.Staff.Util_StopAllStaffWorking();
        Measure.Median("the same while the staff stand still", 900, static () => Engine.Run.Step(Frame));
        Engine.Run.End();
    }

    static void UntilItRuns()
    {
        while (!GameState.IsGamePlaying) Engine.Run.Step(Frame);
    }
}
