namespace Game;

/// <summary>Thanks for a good rating.</summary>
public static class QVRateMyApp
{
    public static void AskForNativeReviewNow() { }
}
