/*
 * Turns the day's numbers into stars. Each review row gets a progress from 0 to 1, a city's
 * average progress becomes 1 to 5 stars, and the final count is the mean over the rated cities.
 * _ReCalculateResult must run before the dialog shows or pays anything, because it sets the
 * current city, the results and the final count that the dialog reads.
 */
using City = Game.DescriptorElement.QVCityType;
using Factor = Game.DescriptorElement.QVStoreRatingFactorType;

namespace Game;

/// <summary>How many stars the day has earned.</summary>
public sealed partial class QVPfUIDailyReport
{
    /// <summary>How good each thing was, from 0 to 1, in the order of the rows, and the stars of the city.</summary>
    sealed record _QVDailyReportResult(float[] Progress, float StoreRatingFinalStarCount);

    readonly Dictionary<City, _QVDailyReportResult> _reportResults = [];
    City _currentCityType;
    float _finalStarCount = 1;

    void _ReCalculateResult()
    {
        _reportResults.Clear();
        // The current city is rated here and skipped in the loop, so it counts once even if it is
        // among the retained ones.
        _Rate(_currentCityType = Saves.GlobalItems.CurrentCity);
        foreach (var type in Saves.GlobalItems.GetAllRetainedCityTypes())
            if (type != _currentCityType) _Rate(type);
        float stars = 0;
        foreach (var (_, result) in _reportResults) stars += result.StoreRatingFinalStarCount;
        // Cities with 4 and 3 stars give 3.5. If no city could be rated, the former count stays.
        if (_reportResults.Count > 0) _finalStarCount = Math.Clamp(stars / _reportResults.Count, 1, 5);
    }

    void _Rate(City type)
    {
        // A city without data gets no entry, so it does not pull the mean down.
        if (Saves.CityDataOf(type) is not { } city) return;
        var (progress, sum) = (new float[_reviewItems.Length], 0f);
        // Progress has the order of _reviewItems, since the dialog reads both with one index.
        for (int i = 0; i < progress.Length; i++) sum += progress[i] = _ProgressOf(_reviewItems[i].StoreRatingFactorType, type, city);
        // An average progress of 0 gives 1 star, 0.5 gives 3 and 1 gives 5.
        _reportResults[type] = new(progress, sum / progress.Length * 4 + 1);
    }

    /// <summary>Whoever is paid back praises neither food nor service, however many others came.</summary>
    static float _MoodOf(City type)
    {
        float fed = _CountGuests(type), paidBack = Saves.DailyReport.GetPaidBackCount(type);
        var range = Design.StoreRating.FedShareRange;
        // With 30 fed and 10 paid back the share is 0.75, which is then placed within the range.
        // Asking for paidBack above 0 also keeps a day without guests from dividing by zero.
        return paidBack > 0 ? _Between(range.X, range.Y, fed / (fed + paidBack)) : 1;
    }

    static int _CountGuests(City type) => Saves.DailyReport.GetCustomerCount(type) + Saves.DailyReport.GetCustomerCarCount(type);

    static float _ProgressOf(Factor factor, City type, ArchiveCityWrapper city)
    {
        var rating = Design.StoreRating;
        // A factor not named here is rated by the number of tables. Only guests and sales are
        // lowered by the mood; menu and tables keep their full progress.
        return _Between(rating.GetMinValueOf(factor), rating.GetMaxValueOf(factor), factor switch
        {
            Factor.TotalCustomer => _CountGuests(type),
            Factor.TotalSales => Saves.DailyReport.GetTotalIncome(type),
            Factor.MenuVariety => QVMenuType.GetAllMenuTypes().Count(Saves.MenuPrice.IsMenuAcquired),
            _ => city.Util_GetAllTableCount(),
        }) * (factor is Factor.TotalCustomer or Factor.TotalSales ? _MoodOf(type) : 1);
    }

    /// <summary>
    /// From 10 to 50, a value of 30 gives 0.5 and 70 is held at 1. An empty or reversed range gives
    /// 0 and never divides.
    /// </summary>
    static float _Between(float least, float most, float value) => most > least && value > least ? MathF.Min((value - least) / (most - least), 1) : 0;
}
