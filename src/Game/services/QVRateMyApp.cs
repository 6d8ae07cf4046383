namespace Game;

/// <summary>Thanks for a good rating. No store stands behind this game that could take it.</summary>
public static class QVRateMyApp
{
    public static void AskForNativeReviewNow() => Managers.Instance!.UtilShowInformMessageWithLocalizedKey("Rating_Thanks", 2);
}
