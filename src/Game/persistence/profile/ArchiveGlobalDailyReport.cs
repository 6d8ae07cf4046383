/*
 * Keeps one record per city in a dictionary that fills while the day runs and is emptied by
 * ResetData. The adding methods and TakeBackSales hand a small lambda to _Change, which finds or
 * creates the city's record, applies the lambda and then saves if asked. The Get methods look the
 * record up through _GetDailyReportData and answer 0 for a city without one, so asking does not
 * begin a day. _OnSave and _OnLoad move the records field by field and must keep the same order.
 */
namespace Game;

using City = DescriptorElement.QVCityType;

/// <summary>The figures of the running business day, city by city, for the report at closing time.</summary>
public sealed partial class ArchiveGlobalDailyReport : FileArchiveBase
{
    /// <summary>
    /// Written first by _OnSave and checked first by _OnLoad, which gives up before touching the
    /// dictionary when the header does not match.
    /// </summary>
    const int Signature = 0x00223C34;

    /// <summary>A checkout at which the player gave too much change.</summary>
    sealed record _QVOverpaidInfo(List<QVMenuType.QVType> PurchaseMenus, DescriptorElement.QVCustomerType CustomerType, float ChangeOverpaidAmount);

    sealed class _QVDailyReportData
    {
        // The city is the key of the entry; its own field stays 0 for days begun in play.
        public City CityType;
        /// <summary>
        /// CustomerCount is net of refunds: TakeBackSales moves guests from it to PaidBackCount, so
        /// the sum of the two stays the same.
        /// </summary>
        public int CustomerCount, CustomerCarCount, PaidBackCount;
        /// <summary>
        /// ExpenseIngredients holds more than ingredients: store sections and recipes are added to
        /// it as well, through _AddExpense.
        /// </summary>
        public float TotalIncome, ExpenseIngredients;
        public readonly List<_QVOverpaidInfo> OverpaidInfo = [];
    }

    readonly Dictionary<City, _QVDailyReportData> _dailyReportData = [];

    public void AddIncomeForSales(City cityType, float price, bool updateArchive) => _Change(cityType, updateArchive, day => day.TotalIncome += price);

    public void AddCustomerCount(City cityType, bool updateArchive) => _Change(cityType, updateArchive, static day => day.CustomerCount++);

    /// <summary>Who paid and waited in vain is no guest of the day any more, and what he got back no sale.</summary>
    public void TakeBackSales(City cityType, int customers, float money, bool updateArchive) => _Change(cityType, updateArchive, day =>
    {
        (day.CustomerCount, day.PaidBackCount) = (day.CustomerCount - customers, day.PaidBackCount + customers);
        // The difference goes through RoundMoney before it is stored, while AddIncomeForSales
        // stores its sum as it comes.
        day.TotalIncome = AfxGlobal.RoundMoney(day.TotalIncome - money);
    });

    /// <summary>Whatever was ordered.</summary>
    public void AddExpenseForIngredients(City cityType, float expenseAmount, bool updateArchive) => _AddExpense(cityType, expenseAmount, updateArchive);

    /// <summary>Sections of the store, and recipes. Land, fields and faster work are no expense.</summary>
    public void AddExpenseForExpandSection(City cityType, float expenseAmount, bool updateArchive) => _AddExpense(cityType, expenseAmount, updateArchive);

    /// <summary>
    /// Both kinds of expense meet here and land in one field, so the report cannot tell them apart
    /// afterwards.
    /// </summary>
    void _AddExpense(City cityType, float expenseAmount, bool updateArchive)
    {
        // An amount of 0 or less is dropped before _Change, so it neither begins a day for the
        // city nor causes a save.
        if (expenseAmount > 0) _Change(cityType, updateArchive, day => day.ExpenseIngredients += expenseAmount);
    }

    /// <summary>
    /// The spread copies the menu list, so the record stays as it was at checkout even if the
    /// caller reuses or empties its own list. The amount is taken as given, without a check of its
    /// sign.
    /// </summary>
    public void AddChangeOverpaidInfo(City cityType, List<QVMenuType.QVType> menus, DescriptorElement.QVCustomerType customerType, float overpaidChange, bool updateArchive) =>
        _Change(cityType, updateArchive, day => day.OverpaidInfo.Add(new([.. menus], customerType, overpaidChange)));

    public int GetCustomerCount(City cityType) => _GetDailyReportData(cityType)?.CustomerCount ?? 0;

    public int GetCustomerCarCount(City cityType) => _GetDailyReportData(cityType)?.CustomerCarCount ?? 0;

    /// <summary>
    /// With 10 guests counted and 3 of them taken back, this gives 3 and GetCustomerCount gives 7.
    /// </summary>
    public int GetPaidBackCount(City cityType) => _GetDailyReportData(cityType)?.PaidBackCount ?? 0;

    public float GetTotalIncome(City cityType) => _GetDailyReportData(cityType)?.TotalIncome ?? 0;

    public float GetTotalExpense(City cityType) => _GetDailyReportData(cityType)?.ExpenseIngredients ?? 0;

    /// <summary>
    /// Summed anew from the single checkouts on each call; a city with a record but no overpaid
    /// checkout gives 0, just like one without a record.
    /// </summary>
    public float GetTotalChangeOverpaidAmount(City cityType) => _GetDailyReportData(cityType)?.OverpaidInfo.Sum(static overpaid => overpaid.ChangeOverpaidAmount) ?? 0;

    public int GetTotalChangeOverpaidTimes(City cityType) => _GetDailyReportData(cityType)?.OverpaidInfo.Count ?? 0;

    /// <summary>Begins the next day.</summary>
    public void ResetData(bool updateArchive)
    {
        // Drops the records of all cities, not just the one being played; each comes back at its
        // next change.
        _dailyReportData.Clear();
        SaveIf(updateArchive);
    }

    /// <summary>
    /// Null for a city without a record. Unlike _Change it adds none, which keeps empty days out of
    /// the save.
    /// </summary>
    _QVDailyReportData? _GetDailyReportData(City cityType) => _dailyReportData.GetValueOrDefault(cityType);

    /// <summary>Begins the city's day when it has none yet.</summary>
    void _Change(City cityType, bool updateArchive, Action<_QVDailyReportData> change)
    {
        // None is no real city: the change is dropped and nothing is saved, even with
        // updateArchive set.
        if (cityType == City.None) return;
        if (!_dailyReportData.TryGetValue(cityType, out var day)) _dailyReportData[cityType] = day = new();
        // Must run before SaveIf, or the save would hold the figures from before the change.
        change(day);
        SaveIf(updateArchive);
    }

    protected override void _OnClear()
    {
        base._OnClear();
        _dailyReportData.Clear();
    }

    protected override bool _OnLoad(BinaryReader reader)
    {
        if (!reader.HasHeader(Signature)) return false;
        // The map is keyed by city; the callback reads only the entry. Initializers run in the
        // order written, so reordering these fields would change how the bytes are understood.
        reader.ReadMap(_dailyReportData, static reader =>
        {
            var day = new _QVDailyReportData
            {
                CityType = (City)reader.ReadInt32(),
                CustomerCount = reader.ReadInt32(),
                CustomerCarCount = reader.ReadInt32(),
                TotalIncome = reader.ReadSingle(),
                ExpenseIngredients = reader.ReadSingle(),
            };
            reader.ReadAll(day.OverpaidInfo, static reader =>
            {
                List<QVMenuType.QVType> menus = [];
                reader.ReadAll(menus);
                // Arguments are evaluated from left to right: first the customer type, then the
                // amount, as _OnSave wrote them.
                var overpaid = new _QVOverpaidInfo(menus, (DescriptorElement.QVCustomerType)reader.ReadInt32(), reader.ReadSingle());
                reader.ReadReserved(5);
                return overpaid;
            });
            // Stands after the list of overpaid checkouts, not beside the other counts, so it
            // cannot move into the initializer above.
            day.PaidBackCount = reader.ReadInt32();
            reader.ReadReserved(4);
            return day;
        });
        return true;
    }

    protected override void _OnSave(BinaryWriter writer)
    {
        writer.WriteHeader(Signature);
        writer.WriteMap(_dailyReportData, static (writer, day) =>
        {
            // This order is the file format. A change here needs the same change in _OnLoad, and
            // the reserved counts, 5 for a checkout and 4 for a day, must match too, or all that
            // follows is read from the wrong place.
            writer.Write((int)day.CityType);
            writer.Write(day.CustomerCount);
            writer.Write(day.CustomerCarCount);
            writer.Write(day.TotalIncome);
            writer.Write(day.ExpenseIngredients);
            writer.WriteAll(day.OverpaidInfo, static (writer, overpaid) =>
            {
                writer.WriteAll(overpaid.PurchaseMenus);
                writer.Write((int)overpaid.CustomerType);
                writer.Write(overpaid.ChangeOverpaidAmount);
                writer.WriteReserved(5);
            });
            writer.Write(day.PaidBackCount);
            writer.WriteReserved(4);
        });
        writer.WriteReserved(5);
    }
}
