namespace Game;

/// <summary>The preferences of the services; their keys have a version.</summary>
public static class ADataManager
{
    public static bool HasKey(string key) => false;
    public static void DeleteKey(string key) { }
    public static int GetInt(string key, int fallback) => fallback;
    public static void SetInt(string key, int value) { }
    public static float GetFloat(string key, float fallback) => fallback;
    public static void SetFloat(string key, float value) { }
    public static string GetString(string key, string fallback) => fallback;
    public static void SetString(string key, string value) { }
    public static bool GetBool(string key, bool fallback) => fallback;
    public static void SetBool(string key, bool value) { }
    public static void DeleteAll(bool forceDeletion) { }
}
