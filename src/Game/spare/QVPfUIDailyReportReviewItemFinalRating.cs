using Engine;

namespace Game;

/// <summary>Marks the day's own stars among those of the report.</summary>
public sealed class QVPfUIDailyReportReviewItemFinalRating : Component;
