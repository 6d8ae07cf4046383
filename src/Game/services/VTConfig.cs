namespace Game;

/// <summary>How the services are set.</summary>
public sealed class VTConfig
{
    [Flags]
    public enum VTLogCategories { None = 0, Resources = 1, Requests = 2, Mediation = 4 }

    public string gameVtId { get; init; } = "";
    /// <summary>Where play records go. Without one nothing leaves this machine.</summary>
    public string AnalyticsAddress { get; init; } = "";

    public uint ABVersion { get; init; } = 1;
    public string ABForcedSample { get; init; } = "";
    public string[] ABSamples { get; init; } = [];
    public bool ABDebugLog { get; init; } = true;

    // What has no id is never shown.
    public string InterstitialId { get; init; } = "";
    public string RewardedId { get; init; } = "Spots";
    /// <summary>Seconds, as is the first delay.</summary>
    public float InterstitialInterval { get; init; } = 20;
    public bool useCustomFirstInterDelay { get; init; }
    public float firstInterstitialDelay { get; init; } = 300;
    public bool rewardedResetDelay { get; init; }
    public bool PauseGameDuringAd { get; init; } = true;

    public VTLogCategories activeLogs { get; init; }
}
