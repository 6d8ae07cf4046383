namespace Game;

/// <summary>How the services are set.</summary>
public sealed partial class VTConfig
{
    /// <summary>Also the code of the developers' tools.</summary>
    public string gameVtId { get; init; } = "";
    /// <summary>Where play records go. Without one nothing leaves this machine.</summary>
    public string AnalyticsAddress { get; init; } = "";

    public uint ABVersion { get; init; } = 1;
    public string ABForcedSample { get; init; } = "";
    public string[] ABSamples { get; init; } = [];

    // What has no id is never shown.
    public string InterstitialId { get; init; } = "";
    public string RewardedId { get; init; } = "Spots";
    public string BannerId { get; init; } = "";
    /// <summary>Seconds, as is the first delay.</summary>
    public float InterstitialInterval { get; init; } = 20;
    public bool useCustomFirstInterDelay { get; init; }
    public float firstInterstitialDelay { get; init; } = 300;
    public bool rewardedResetDelay { get; init; }
    public bool PauseGameDuringAd { get; init; } = true;
}
