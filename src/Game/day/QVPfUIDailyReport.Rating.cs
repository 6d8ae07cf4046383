using City = Game.DescriptorElement.QVCityType;
using Factor = Game.DescriptorElement.QVStoreRatingFactorType;

namespace Game;

/// <summary>How many stars the day has earned.</summary>
public sealed partial class QVPfUIDailyReport
{
    /// <summary>How good each thing was, from 0 to 1, and the stars of the city.</summary>
    sealed record _QVDailyReportResult(Dictionary<Factor, float> Progress, float StoreRatingFinalStarCount);

    readonly Dictionary<City, _QVDailyReportResult> _reportResults = [];
    City _currentCityType;
    float _finalStarCount = 1;

    void _ReCalculateResult()
    {
        _reportResults.Clear();
        _currentCityType = Saves.GlobalItems.CurrentCity;
        foreach (var type in Saves.GlobalItems.GetAllRetainedCityTypes().Prepend(_currentCityType).Distinct())
            if (Saves.CityDataOf(type) is { } city) _reportResults[type] = _Rate(type, city);
        if (_reportResults.Count > 0) _finalStarCount = Math.Clamp(_reportResults.Values.Average(static result => result.StoreRatingFinalStarCount), 1, 5);
    }

    _QVDailyReportResult _Rate(City type, ArchiveCityWrapper city)
    {
        var (rating, day) = (Design.StoreRating, Saves.DailyReport);
        var progress = new Dictionary<Factor, float>();
        foreach (var item in _reviewItems)
        {
            var factor = item.StoreRatingFactorType;
            (float Value, float PaidBack)? reached = factor switch
            {
                Factor.TotalCustomer => (day.GetCustomerCount(type) + day.GetCustomerCarCount(type), day.GetPaidBackCount(type)),
                Factor.TotalSales => (day.GetTotalIncome(type), day.GetTotalPaidBack(type)),
                Factor.MenuVariety => (QVMenuType.GetAllMenuTypes().Count(Saves.MenuPrice.IsMenuAcquired), 0),
                Factor.TableCountInCity => (city.Util_GetAllTableCount(), 0),
                _ => null,
            };
            if (reached is not var (value, paidBack)) continue;
            progress[factor] = Between(rating.GetMinValueOf(factor), rating.GetMaxValueOf(factor), value + paidBack);
            // On a full day those who were served would be enough for all stars, however many went home hungry.
            if (paidBack > 0) progress[factor] *= MathF.Max(value, 0) / (MathF.Max(value, 0) + paidBack);
        }
        return new(progress, progress.Count > 0 ? progress.Values.Average() * 4 + 1 : 0);

        static float Between(float least, float most, float value) => most > least && value > least ? MathF.Min((value - least) / (most - least), 1) : 0;
    }
}
