/*
 * Adds settings fixed at creation; log categories are bits, so Requests and Mediation together
 * make 6.
 */
namespace Game;

public sealed partial class VTConfig
{
    [Flags]
    public enum VTLogCategories { None = 0, ResourceLoading = 1, Requests = 2, Mediation = 4 }

    /// <summary>What is written down beside faults.</summary>
    public VTLogCategories activeLogs { get; init; }
    public bool TransparentBannerBackground { get; init; }
}
