namespace Engine.Tests;

/// <summary>Each test has a run of its own, in which a caught error fails the test.</summary>
public abstract class RunTest : IDisposable
{
    protected const float Frame = 1 / 60f;

    protected RunTest()
    {
        Run.Start(new RunOptions(Directory.CreateTempSubdirectory("engine-test-").FullName));
        Log.Throws = true;
    }

    public void Dispose()
    {
        string folder = Storage.Folder;
        Run.End();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static void Frames(int count, float seconds = Frame)
    {
        for (int i = 0; i < count; i++) Run.Step(seconds);
    }
}
