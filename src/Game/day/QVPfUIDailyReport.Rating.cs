using System.Globalization;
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
        _Rate(_currentCityType = Saves.GlobalItems.CurrentCity);
        foreach (var type in Saves.GlobalItems.GetAllRetainedCityTypes())
            if (type != _currentCityType) _Rate(type);
        float stars = 0;
        foreach (var (_, result) in _reportResults) stars += result.StoreRatingFinalStarCount;
        if (_reportResults.Count > 0) _finalStarCount = Math.Clamp(stars / _reportResults.Count, 1, 5);
    }

    void _Rate(City type)
    {
        if (Saves.CityDataOf(type) is not { } city) return;
        var (progress, sum) = (new float[_reviewItems.Length], 0f);
        for (int i = 0; i < progress.Length; i++) sum += progress[i] = _ProgressOf(_reviewItems[i].StoreRatingFactorType, type, city);
        _reportResults[type] = new(progress, sum / progress.Length * 4 + 1);
    }

    static int _CountOwned(Factor factor, ArchiveCityWrapper city) => factor switch
    {
        Factor.MenuVariety => QVMenuType.GetAllMenuTypes().Count(Saves.MenuPrice.IsMenuAcquired),
        Factor.TableCountInCity => city.Util_GetAllTableCount(),
        _ => 0,
    };

    /// <summary>How many there are, of those that make five stars; more make no more.</summary>
    static string _ShareOf(Factor factor)
    {
        float most = Design.StoreRating.GetMaxValueOf(factor);
        return string.Create(CultureInfo.InvariantCulture, $"{MathF.Min(_CountOwned(factor, CityRecord), most)} / {most}");
    }

    static float _ProgressOf(Factor factor, City type, ArchiveCityWrapper city)
    {
        var (rating, day) = (Design.StoreRating, Saves.DailyReport);
        var (value, paidBack) = factor switch
        {
            Factor.TotalCustomer => (day.GetCustomerCount(type) + day.GetCustomerCarCount(type), day.GetPaidBackCount(type)),
            Factor.TotalSales => (day.GetTotalIncome(type), day.GetTotalPaidBack(type)),
            _ => (_CountOwned(factor, city), 0f),
        };
        float progress = Between(rating.GetMinValueOf(factor), rating.GetMaxValueOf(factor), value + paidBack);
        // On a full day those who were served would be enough for all stars, however many went home hungry.
        return paidBack > 0 ? progress * MathF.Max(value, 0) / (MathF.Max(value, 0) + paidBack) : progress;

        static float Between(float least, float most, float value) => most > least && value > least ? MathF.Min((value - least) / (most - least), 1) : 0;
    }
}
