namespace Game;

public sealed partial class ABTestingManager
{
    public bool IsPlayerSample(string name) => GetPlayerSample() == _NameOf(name);

    /// <summary>False for a sample of an earlier version.</summary>
    public bool IsPlayerSampleContains(string name) =>
        GetPlayerSample() is var sample && sample.StartsWith(_NameOf(""), StringComparison.Ordinal)
            && sample.Contains(name, StringComparison.Ordinal);

    /// <summary>The one that was drawn; empty before.</summary>
    public string GetSample() => ADataManager.GetString(_key, "");
    public static string ConvertSample(string sample, bool allVersion) => allVersion ? sample.Trim() : _NameOf(sample);
    public float GetABPercent() => 1f / GetABSamples().Length;
}
