namespace Game;

/// <summary>Lines for whoever looks for a fault; nothing writes them in normal play.</summary>
public static class MyDebug
{
    public const string header = "[ MYDEBUG ] ";

    public static void Log(string str) => Engine.Log.Write(header + str);
    public static void LogWarning(string str) => Log("warning: " + str);
    public static void LogError(string str) => Log("error: " + str);
}
