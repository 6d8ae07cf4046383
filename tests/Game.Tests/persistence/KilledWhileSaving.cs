/*
 * Kills a second process of the game while it saves and checks that the files still load and agree
 * with each other. The test starts its own assembly with the save folder as argument, which leads
 * into Main. Main prints its energy only after all writes are done, so the last number read is the
 * least that must be found after the restart. Eight rounds go on from the same folder.
 */
using System.Diagnostics;
using System.Globalization;
using Engine;

namespace Game.Tests;

public sealed class KilledWhileSaving : GameTest
{
    [Fact]
    public void A_game_that_is_killed_again_and_again_while_it_saves_loses_nothing()
    {
        var random = new Random(3);
        string folder = Storage.Folder;
        for (int round = 0; round < 8; round++)
        {
            // The test's own run ends first, so that two games do not work on the folder at once.
            Run.End();
            int told = PlayAndKill(folder, lines: random.Next(1, 20), spins: random.Next(200_000));
            Restart();
            // What was saved in one frame is there together.
            float experience = Saves.Status.BusinessLevel_GetCurrentExp();
            Assert.InRange(experience, told, int.MaxValue);
            Assert.Equal(experience, Saves.Items.Energy);
            Assert.Equal(Saves.Items.Energy, Saves.Items.Money);
            Assert.Equal(Saves.Items.Energy % 300, Saves.Items.GetFertilizerCount(QVFertilizerType.QVType.SpecialFeed));
            Assert.Empty(Directory.GetFiles(folder, "*.kept"));
        }
    }

    // How much the killed game had written and said so.
    static int PlayAndKill(string folder, int lines, int spins)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(KilledWhileSaving).Assembly.Location, folder]) { RedirectStandardOutput = true })!;
        int told = 0;
        // Stops early if the game ends by itself. If it printed nothing at all, told stays 0 and
        // the check below fails.
        for (; lines > 0 && game.StandardOutput.ReadLine() is { } line; lines--) told = int.Parse(line, CultureInfo.InvariantCulture);
        // In the middle of its next saves.
        Thread.SpinWait(spins);
        game.Kill();
        game.WaitForExit();
        Assert.NotEqual(0, told);
        return told;
    }

    /// <summary>The game that is killed: it earns and saves without end.</summary>
    static void Main(string[] words)
    {
        Run.Start(new RunOptions(words[0]));
        SceneStart.BuildServices();
        var wallet = Wallet;
        while (true)
        {
            // All values are set from the energy before Run.Step, so they belong to one frame. A
            // step between them would let a kill leave them unequal.
            wallet.Energy++;
            wallet.Money = wallet.Energy;
            // Empties the stock first, so that the count afterwards is just energy % 300: 20 at an
            // energy of 320.
            wallet.ConsumeFertilizer(QVFertilizerType.QVType.SpecialFeed, int.MaxValue, false);
            wallet.AddFertilizer(QVFertilizerType.QVType.SpecialFeed, wallet.Energy % 300, true);
            Saves.Status.BusinessLevel_SetCurrentExp(wallet.Energy, true);
            Run.Step(0);
            if (wallet.Energy % 20 != 0) continue;
            Storage.WaitUntilWritten();
            Console.WriteLine(wallet.Energy.ToString(CultureInfo.InvariantCulture));
        }
    }
}
