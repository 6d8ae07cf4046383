using Engine;

namespace Game;

/// <summary>One thing that a store is rated by, with its stars.</summary>
public sealed class QVPfUIDailyReportReviewItem : Component
{
    const float SecondsPerStar = 0.5f;

    public DescriptorElement.QVStoreRatingFactorType _storeRatingFactorType;
    public Label? _textRatingFactorName;
    public QVPfUIStarProgress? _progressStar;

    public DescriptorElement.QVStoreRatingFactorType StoreRatingFactorType => _storeRatingFactorType;

    protected override void OnFirstFrame()
    {
        if (_textRatingFactorName is not null && QVLocaleHandler.HasInstance())
            _textRatingFactorName.Text = QVLocaleHandler.Instance.NameOfStoreRatingFactor(_storeRatingFactorType);
    }

    /// <summary>Even the worst day has one star.</summary>
    public void Progress_SetValue(float progressValue, bool smoothly) =>
        _progressStar?.ShowProgress(Math.Clamp(progressValue, 0, 1) * 4 + 1, smoothly ? SecondsPerStar : 0);
}
