using System.Diagnostics;
using System.Globalization;
using Engine;

namespace Game;

/// <summary>To which sample of players this one belongs. It is drawn once for all.</summary>
public sealed partial class ABTestingManager : Component
{
    const string _key = "VT_PLAYER_SAMPLE", _control = "control";

    static VTConfig Config => VTManager.Instance!.Config;

    /// <summary>As it is stored: with the version.</summary>
    internal static string _NameOf(string sample) => string.Create(CultureInfo.InvariantCulture, $"{Config.ABVersion}-{sample.Trim()}");

    public string GetPlayerSample()
    {
        if (!ADataManager.HasKey(_key)) ADataManager.SetString(_key, _Draw());
        string sample = ADataManager.GetString(_key, "");
        _Force(ref sample);
        return sample;
    }

    [Conditional("DEBUG")]
    static void _Force(ref string sample)
    {
        if (Config.ABForcedSample != "") sample = _NameOf(Config.ABForcedSample);
    }

    /// <summary>Without a name the sample is forgotten, and drawn anew.</summary>
    public void SetSample(string? name)
    {
        if (name is null) ADataManager.DeleteKey(_key);
        else ADataManager.SetString(_key, name);
    }

    public bool IsSample(string name) => GetABSamples().Contains(_NameOf(name));

    /// <summary>Empty when there is nothing to choose from.</summary>
    string _Draw() => GetABSamples() is { Length: > 0 } samples
        ? samples[Math.Min((int)(RandomGenerator.Instance.value * samples.Length), samples.Length - 1)] : "";

    public string[] GetABSamples() => Config.ABSamples.Length == 0 ? [] : [_NameOf(_control), .. Config.ABSamples.Select(_NameOf)];
}
