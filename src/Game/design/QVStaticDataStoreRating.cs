using System.Numerics;

namespace Game;

/// <summary>From which value to which a day's result earns its stars.</summary>
public sealed class QVStaticDataStoreRating : QVStaticDataBase
{
    public sealed class _QVStoreRatingFactorInfo
    {
        public DescriptorElement.QVStoreRatingFactorType RatingFactor { get; set; }
        public float MinValue { get; set; }
        public float MaxValue { get; set; } = 1;
    }

    public List<_QVStoreRatingFactorInfo?> _ratingFactor { get; set; } = [];
    /// <summary>Of those who paid, the part that has to get its food: below the first value nothing earns a star, from the second on everything does.</summary>
    public Vector2 FedShareRange { get; set; } = new(0, 1);

    _QVStoreRatingFactorInfo? _EntryOf(DescriptorElement.QVStoreRatingFactorType factor) =>
        _ratingFactor.FindLast(entry => entry?.RatingFactor == factor);

    public float GetMinValueOf(DescriptorElement.QVStoreRatingFactorType factor) => _EntryOf(factor)?.MinValue ?? 0;
    public float GetMaxValueOf(DescriptorElement.QVStoreRatingFactorType factor) => _EntryOf(factor)?.MaxValue ?? 0;
}
