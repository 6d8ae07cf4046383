/*
 * Starts the built program as a process of its own and judges it by its exit code, its error
 * output and the files it leaves. Start gives each run a folder below a temporary one and hands it
 * a script there; End waits for the run and returns what it said. Dispose deletes the folders, so
 * the programs must have ended by then.
 */
using System.Diagnostics;
using Engine;

namespace Game.Tests;

/// <summary>The program as it is started from outside.</summary>
[Collection(nameof(ProgramTests))]
public sealed class ProgramTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("program-").FullName;

    public void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    Process Start(string name, string script, params string[] settings)
    {
        string place = Directory.CreateDirectory(Path.Combine(folder, name)).FullName, file = Path.Combine(place, "script.txt");
        File.WriteAllText(file, script);
        string program = Path.Combine(AppContext.BaseDirectory, "farm-to-table.dll");
        // A shell lets what it starts in the background ignore some signals, and tests may be started there.
        string[] fresh = OperatingSystem.IsLinux() ? ["env", "--default-signal", "dotnet"] : ["dotnet"];
        // Paths in scripts and settings are relative, so the working directory keeps the files of
        // each run apart.
        return Process.Start(new ProcessStartInfo(fresh[0], [.. fresh[1..], program, "--headless", "--script", file, .. settings]) { WorkingDirectory = place, RedirectStandardError = true })!;
    }

    static (int Code, string Said) End(Process program)
    {
        using (program)
        {
            // Read before waiting: a program that fills the pipe would otherwise block and never
            // exit.
            string said = program.StandardError.ReadToEnd();
            program.WaitForExit();
            return (program.ExitCode, said);
        }
    }

    [Fact]
    public void The_same_start_and_the_same_script_end_in_the_same_state_and_picture()
    {
        const string Visit = """
            6 pointer 0 down 960 540
            6.1 pointer 0 up 960 540
            7.5 pointer 0 down 960 540
            7.6 pointer 0 up 960 540
            9 key W down
            10 look 400 -20
            10 buy Cooker_Pan 24
            10 deliver
            12 key W up
            14 state state.txt
            14 picture picture.png
            14.1 quit
            """;
        // The seed and the fixed time take chance and the real clock out of both runs.
        string[] settings = ["--fast", "--seed", "7", "--utc", "2026-03-01T09:30:00Z", "--saves", "saves", "--size", "640x360"];
        var (first, second) = (Start("first", Visit, settings), Start("second", Visit, settings));
        var ends = (End(first), End(second));
        Assert.Equal(ends.Item1, ends.Item2);
        // A machine without OpenGL says so instead of drawing.
        if (ends.Item1.Code == 0) Assert.True(File.Exists(Path.Combine(folder, "first", "picture.png")));
        else Assert.Contains("The game needs a screen", ends.Item1.Said);
        string player = File.ReadLines(Path.Combine(folder, "first", "state.txt")).Single(line => line.Contains("QVPfCharacterPlayer"));
        // The look command has turned the player, so the script did reach the game. Two runs stuck
        // at the start would be equal as well.
        Assert.DoesNotContain("turned 0 0 0", player);
        foreach (string path in Directory.GetFiles(Path.Combine(folder, "first"), "*", SearchOption.AllDirectories))
            Assert.True(File.ReadAllBytes(path).AsSpan().SequenceEqual(File.ReadAllBytes(path.Replace("first", "second"))), $"{Path.GetFileName(path)} differs");
    }

    [Theory]
    [InlineData("HUP")]
    [InlineData("QUIT")]
    [InlineData("TERM")]
    public void A_closed_terminal_and_a_shutdown_cost_nothing(string signal)
    {
        if (OperatingSystem.IsWindows()) return;
        // Neither quits by its script nor runs fast, so it plays on until the signal ends it.
        using var program = Start("left", "3 state running.txt", "--saves", "saves");
        string place = Path.Combine(folder, "left"), saved = Path.Combine(place, "saves", "abadata_m_appinfo");
        // The script writes this file in its third second, which shows that the game is running
        // and can take the signal.
        Assert.True(SpinWait.SpinUntil(() => File.Exists(Path.Combine(place, "running.txt")), 60_000));
        double before = PlayedSeconds();

        // A shell passes on what its terminal has told already. It has the command in itself; as a program small systems lack it.
        for (int i = 0; i < (signal == "HUP" ? 2 : 1); i++) Process.Start("sh", ["-c", $"kill -{signal} {program.Id}"]).WaitForExit();
        Assert.True(program.WaitForExit(60_000));
        Assert.Equal(0, program.ExitCode);
        // More than was on disk before the signal, so the game has saved on its way out.
        Assert.True(PlayedSeconds() > before);

        // Reads the file anew at each call; the played seconds are the eight bytes from byte 16
        // on.
        double PlayedSeconds() => BitConverter.ToDouble(File.ReadAllBytes(saved), 16);
    }

    /// <summary>
    /// The first two lack a value and are refused by line number; the third can be read but finds
    /// nothing to tap.
    /// </summary>
    [Theory]
    [InlineData("1 picture", "line 1 of the script")]
    [InlineData("1 wheel\n1 quit", "line 1 of the script")]
    [InlineData("1 tap Nobody", "nothing shown is called Nobody")]
    public void A_script_that_can_not_be_played_is_told_in_one_line(string script, string told)
    {
        var (code, said) = End(Start("broken", script, "--fast"));
        Assert.Equal(1, code);
        Assert.Contains(told, said);
        // Trim takes off the last line break, which would count as a second line.
        Assert.Single(said.Trim().Split('\n'));
    }
}
