using System.Diagnostics;
using Engine;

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
        string path = ContentFiles.PathOf(file), aside = path + ".whole";
        string program = Path.Combine(AppContext.BaseDirectory, "farm-to-table.dll");
        File.Move(path, aside);
        try
        {
            if (remaining > 0) File.WriteAllBytes(path, File.ReadAllBytes(aside)[..remaining]);
            using var game = Process.Start(new ProcessStartInfo("dotnet", [program, "--headless", "--fast", "--script", "-"])
            {
                RedirectStandardInput = true,
                RedirectStandardError = true,
            })!;
            using (var script = game.StandardInput) script.Write("1 quit\n");
            Assert.Matches($"^One of the game's own files is damaged.*\n{told}", game.StandardError.ReadToEnd());
            game.WaitForExit();
            Assert.Equal(1, game.ExitCode);
        }
        finally { File.Move(aside, path, overwrite: true); }
    }
}
