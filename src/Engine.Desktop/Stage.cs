using System.Diagnostics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Engine.Desktop;

/// <summary>Plays a game: in a window for the player, or without one and as fast as it goes.</summary>
public sealed class Stage : IDisposable
{
    /// <summary>After a hitch or a night's sleep of the computer the game goes on where it was.</summary>
    const float LongestFrame = 0.1f;
    const int MillisecondsToSave = 4000;

    // As long as the process lives: the second hang-up of a terminal may come when all is saved.
    static readonly List<PosixSignalRegistration> registered = [];

    readonly Settings settings;
    readonly Script? script;
    readonly Task<Picture> icon;
    readonly List<string> pictures = [];
    string? costs;
    Window? window;
    FramePainter? painter;
    volatile bool isToldToEnd;
    readonly ManualResetEventSlim isAllSaved = new();

    Stage(Settings settings, Func<Picture> icon)
    {
        (this.settings, this.icon) = (settings, Task.Run(icon));
        script = settings.Script switch
        {
            null => null,
            "-" => Script.Follow(Console.In),
            var file => Script.Parse(File.ReadLines(file)),
        };
    }

    /// <summary>Runs the game until it ends. The title names the window and the folder of the player's data.</summary>
    /// <param name="icon">Drawn beside the start.</param>
    /// <param name="setUp">Registers the game's scenes and templates and loads the first scene.</param>
    /// <returns>The program's exit code.</returns>
    public static int Play(string title, string[] words, Func<Picture> icon, Action<Settings> setUp)
    {
        try
        {
            var settings = Settings.Parse(words);
            using var stage = new Stage(settings, icon);
            stage.Play(title, setUp);
            return 0;
        }
        catch (Exception error) when (WhatIsMissing(error) is { } text)
        {
            Console.Error.WriteLine(text);
            // Who starts the game by a click sees no terminal.
            if (words.Length == 0) Window.Tell(title, text);
        }
        catch (InvalidDataException error)
        {
            string text = $"One of the game's own files is damaged. Installing the game again brings it back.\n{error.Message}";
            Console.Error.WriteLine(text);
            if (words.Length == 0) Window.Tell(title, text);
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(error.Message);
        }
        return 1;
    }

    /// <summary>What this machine lacks, in words for the player; none when the error is another one.</summary>
    static string? WhatIsMissing(Exception error) => error switch
    {
        NoWindowException => $"The game needs a screen and a graphics driver with OpenGL 3.3: {error.Message.Split('\n')[0]}."
            + (OperatingSystem.IsLinux() ? "\nOn Debian and Ubuntu these packages bring what may be missing: libgl1 libegl1 libx11-6 libxext6 (and a screen, or xvfb)." : ""),
        DllNotFoundException => $"Some of the game's files are missing. All of them belong in one folder.\n{error.Message.Split(". ")[0]}.",
        // Classes that need a library can't even begin.
        TypeInitializationException { InnerException: { } cause } => WhatIsMissing(cause),
        _ => null,
    };

    void Play(string title, Action<Settings> setUp)
    {
        bool isScripted = script is not null || settings.IsFast || settings.IsHeadless;
        var options = new RunOptions(
            Saves: settings.Saves ?? (isScripted ? null : PlayersFolder(title)),
            Seed: settings.Seed ?? (isScripted ? 1 : Environment.TickCount),
            Utc: settings.Utc ?? (settings.IsFast ? new DateTime(2026, 1, 5, 8, 0, 0, DateTimeKind.Utc) : null),
            Width: settings.Width, Height: settings.Height)
        {
            Languages = settings.Language is { } language ? [language] : settings.IsHeadless ? [] : Window.Languages(),
        };
        // Before there is a window: a second copy only says that the game runs already.
        try { Run.Start(options); }
        catch (Exception error) when (!isScripted && error is IOException or UnauthorizedAccessException)
        {
            Window.Tell(title, error.Message);
            throw;
        }
        PosixSignal[] ends = [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT];
        registered.AddRange(ends.Select(signal => PosixSignalRegistration.Create(signal, EndSoon)));
        try
        {
            Script.Commands["picture"] = words => pictures.Add(words[0]);
            Script.Commands["cost"] = words => costs = words[0];
            Script.Commands["icon"] = words => ProgramIcon.Save(icon.Result, words[0]);
            // Beside the window, which takes as long.
            var ready = Task.Run(() => setUp(settings));
            if (!settings.IsHeadless)
            {
                try { OpenWindow(title, settings.Width, settings.Height, fillsScreen: !isScripted && !settings.HasSize); }
                finally { Task.WaitAny(ready); }
                var (width, height) = window!.PixelSize;
                Screen.Resize(width, height);
            }
            using var speaker = isScripted ? null : new Speaker();
            if (!isScripted)
            {
                if (window!.IsSlow) Quality.Level = 0;
                Quality.LongestFrame = window.LongestFrame;
            }
            try
            {
                ready.GetAwaiter().GetResult();
                window?.ShowIcon(icon.Result);
                if (settings.Scene is { } scene) Scenes.Load(scene);
                Loop(title);
            }
            catch (Exception error)
            {
                Log.Write(error.ToString());
                throw;
            }
            // Whatever ends the program, the game may still save.
            finally { Run.TellQuit(); }
        }
        finally
        {
            Run.End();
            isAllSaved.Set();
        }
    }

    void Loop(string title)
    {
        var watch = Stopwatch.StartNew();
        while (!Input.IsClosed && !Run.IsQuitting && !isToldToEnd)
        {
            script?.Play();
            window?.Pump();
            if (Input.IsMinimised)
            {
                // Only a script can bring a window back that nobody sees.
                if (!settings.IsFast) Thread.Sleep(50);
                watch.Restart();
                Run.Idle(settings.IsFast ? 1f / settings.Fps : 0.05f);
                continue;
            }
            float seconds = settings.IsFast ? 1f / settings.Fps : MathF.Min((float)watch.Elapsed.TotalSeconds, LongestFrame);
            watch.Restart();
            Run.Step(seconds);
            if (window is not null && !settings.IsFast || pictures.Count > 0 || costs is not null) Draw(title);
            if (settings.IsHeadless && !settings.IsFast) Thread.Sleep(1000 / settings.Fps);
        }
    }

    /// <summary>
    /// Ctrl+C, a closed terminal and the computer's shutdown: the game ends as if its window was closed. Who types a second
    /// Ctrl+C wants it to end at once; a terminal that closes tells it twice by itself.
    /// </summary>
    void EndSoon(PosixSignalContext signal)
    {
        signal.Cancel = !isToldToEnd || signal.Signal is not (PosixSignal.SIGINT or PosixSignal.SIGQUIT);
        isToldToEnd = true;
        // Windows ends the program as soon as it was told of the closed console or the shutdown.
        if (OperatingSystem.IsWindows() && signal.Signal is PosixSignal.SIGHUP or PosixSignal.SIGTERM) isAllSaved.Wait(MillisecondsToSave);
    }

    void Draw(string title)
    {
        var (width, height) = (Screen.PixelWidth, Screen.PixelHeight);
        if (window is null || window.PixelSize != (width, height) && !window.CanGrow) OpenWindow(title, width, height);
        else if (window.PixelSize != (width, height)) window.Resize(width, height);
        painter!.Draw(width, height);
        foreach (var picture in pictures) Save(picture, width, height);
        pictures.Clear();
        window!.Swap();
        if (costs is null) return;
        File.WriteAllText(costs, painter.Measure(width, height));
        costs = null;
    }

    void OpenWindow(string title, int width, int height, bool fillsScreen = false)
    {
        window?.Dispose();
        window = new Window(title, width, height, settings.IsHeadless, fillsScreen);
        painter = new FramePainter(window.Gl);
    }

    void Save(string path, int width, int height)
    {
        var rows = new byte[width * height * 4];
        window!.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        window.Gl.ReadPixels<byte>(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, rows);
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var pixels = bitmap.GetPixelSpan();
        // OpenGL begins with the lowest row.
        for (int row = 0; row < height; row++) rows.AsSpan((height - 1 - row) * width * 4, width * 4).CopyTo(pixels[(row * width * 4)..]);
        using var file = File.Create(path);
        if (path.EndsWith(".jpg", StringComparison.OrdinalIgnoreCase)) bitmap.Encode(file, SKEncodedImageFormat.Jpeg, 88);
        else bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
    }

    static string PlayersFolder(string title) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), title);

    public void Dispose() => window?.Dispose();
}
