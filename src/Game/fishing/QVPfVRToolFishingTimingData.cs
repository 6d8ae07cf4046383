namespace Game;

/// <summary>How long each part of a cast takes, in seconds.</summary>
public record struct QVPfVRToolFishingTimingData(
    float Rod_DurationUntilHitable, float Rod_DurationCasting, float Rod_DurationReeling, float Rod_DurationAfterReelToShowFish, float Rod_HitPossibleDuration,
    float Net_DurationUntilHitable, float Net_DurationCasting, float Net_DurationReeling, float Net_DurationAfterReelToShowFish)
{
    public static QVPfVRToolFishingTimingData Default => new(3, 1.84f, 2, 0.5f, 3, 3, 2.5f, 2, 0.5f);
}
