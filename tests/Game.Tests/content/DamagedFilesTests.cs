/*
 * Starts the game as a process of its own from a copy of the build in which one content file is
 * cut short or deleted. The game has to name that file on its error stream and end with code 1.
 * The copy is removed afterwards, even when an assertion fails.
 */
using System.Diagnostics;

namespace Game.Tests;

public sealed class DamagedFilesTests : GameTest
{
    [Theory]
    [InlineData("design/TPX_MenuInfo.json", 2000, "TPX_MenuInfo.json, line [0-9]+, ")]
    [InlineData("design/TPX_MenuInfo.json", 0, "TPX_MenuInfo.json is missing")]
    [InlineData("texts/texts.tsv", 20000, "texts/texts.tsv is not complete")]
    [InlineData("texts/texts.tsv", 0, "texts/texts.tsv is missing")]
    public void Without_one_of_its_own_files_the_game_says_which_and_ends(string file, int remaining, string told)
    {
        // Other tests and programs read the files of the build meanwhile.
        string copy = Directory.CreateTempSubdirectory("damaged-game-").FullName;
        try
        {
            foreach (string part in Directory.GetFiles(AppContext.BaseDirectory, "*", SearchOption.AllDirectories))
            {
                string path = Path.Combine(copy, Path.GetRelativePath(AppContext.BaseDirectory, part));
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                File.Copy(part, path);
            }
            string damaged = Path.Combine(copy, "content", file);
            // The file must be longer than the remaining bytes, or the range throws.
            if (remaining > 0) File.WriteAllBytes(damaged, File.ReadAllBytes(damaged)[..remaining]);
            else File.Delete(damaged);
            using var game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(copy, "farm-to-table.dll"), "--headless", "--fast", "--script", "-"])
            {
                RedirectStandardInput = true,
                RedirectStandardError = true,
            })!;
            // Should the game start in spite of the damage, this script ends it, so the test fails
            // instead of hanging.
            using (var script = game.StandardInput) script.Write("1 quit\n");
            // Reading to the end comes before waiting for the exit: a full pipe could otherwise
            // block both sides.
            Assert.Matches($"^One of the game's own files is damaged.*\n{told}", game.StandardError.ReadToEnd());
            game.WaitForExit();
            Assert.Equal(1, game.ExitCode);
        }
        finally { Directory.Delete(copy, recursive: true); }
    }
}
